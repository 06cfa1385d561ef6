/*
 * Gives bodies to native methods that need no work from the game. Java looks them up by their
 * exported names, and a call to one that is not there would raise an UnsatisfiedLinkError, so even
 * the empty ones have to stay as long as the app calls them.
 */
#include "foundation/app/host_callbacks.h"

#include <jni.h>

// Reports that the app still makes and the game has no use for.
extern "C" {

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_RemoteFullAdInterval(JNIEnv*, jclass, jstring) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_CamaraCallback(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_SingleGalleryCallback(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_CamaraCloseCallback(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_saveShareCallback(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_getMorePath(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_isMoreAppShowFromService(JNIEnv*, jclass) {}

// This one and the two below leave a fixed text with callbacks::note; no data comes from Java.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_getMoreAppImgPath(JNIEnv*, jclass) { callbacks::note("img Path"); }

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_getMoreAppBtnImgPath(JNIEnv*, jclass) {
    callbacks::note("img Path getMoreAppBtnImgPath");
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_getMoreAppExtras(JNIEnv*, jclass) {
    callbacks::note("img Path getMoreAppExtras");
}
}
