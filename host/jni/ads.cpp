/*
 * Hands what the Java side reports about ads on to the game's callbacks, and keeps nothing itself.
 * The runtime finds these functions by name, made of package, class and method, so even an odd
 * spelling must stay the same on both sides.
 */
#include "foundation/app/host_callbacks.h"

#include <jni.h>

// The app reports what became of ads.
extern "C" {

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_getReward(JNIEnv*, jclass, jint code) { callbacks::getReward(code); }

// Leaves only a note with a fixed text; no reward code goes along.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_videoFailCallback(JNIEnv*, jclass) {
    callbacks::note("Reward Video Fail Callback");
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_isIntertialAdReadyToDisplay(JNIEnv*, jclass, jboolean shown) {
    callbacks::isIntertialAdReadyToDisplay(shown);
}

// Nothing is done here, yet the function is needed: calling a native method that has none throws
// UnsatisfiedLinkError in Java.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_FullAdClosedCallback(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_BannerAdShowFlag(JNIEnv*, jclass) { callbacks::BannerAdShowFlag(); }

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_BannerAdHideFlag(JNIEnv*, jclass) { callbacks::BannerAdHideFlag(); }

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_isAdLoadFirstTimeAtLevelFromService(JNIEnv*, jclass, jboolean is) {
    callbacks::isAdLoadFirstTimeAtLevelFromService(is);
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_isRewardedVideoAdDisplayFromService(JNIEnv*, jclass, jboolean is) {
    callbacks::isRewardedVideoAdDisplayFromService(is);
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_isAdColonyAdAvailable(JNIEnv*, jclass) {
    callbacks::isAdColonyAdAvailable();
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_AdColonyVideoShown(JNIEnv*, jclass) {
    callbacks::AdColonyVideoShown();
}
}
