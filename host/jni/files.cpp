/*
 * Hands the progress and outcome of downloads to the game's callbacks, and answers whether a sound
 * file exists. Strings are converted on the way in; nothing is kept.
 */
#include "foundation/app/host_callbacks.h"
#include "host/jni/java_text.h"

// The app reports on downloads, and asks for files.
extern "C" {

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_downloadFIleSuccess(JNIEnv* env, jclass, jstring pack) {
    callbacks::downloadFIleSuccess(text(env, pack));
}

// The percentage comes as text and goes on as text, so reading a number from it is left to the
// callback.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_getDownloadPercentage(JNIEnv* env, jclass, jstring percentage) {
    callbacks::getDownloadPercentage(text(env, percentage));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_downLoadCancelCallback(JNIEnv*, jclass) {
    callbacks::downLoadCancelCallback();
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_DownloadFinishCallback(JNIEnv*, jclass) {
    callbacks::DownloadFinishCallback();
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_getMountFilePath(JNIEnv* env, jclass, jstring folder) {
    callbacks::getMountFilePath(text(env, folder));
}

// The only one here that Java gets an answer from.
jboolean Java_com_drovemallik_vexbrane_jni_AndroidJNI_isSoundFIleExist(JNIEnv* env, jclass, jstring path) {
    return callbacks::isSoundFIleExist(text(env, path));
}
}
