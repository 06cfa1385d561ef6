/*
 * Takes settings from Java as texts and hands each to the callback of the same name. The
 * conversion is the same for all of them: the text becomes UTF-8, and nothing is parsed here, so a
 * number travels on as its digits.
 */
#include "foundation/app/host_callbacks.h"
#include "host/jni/java_text.h"

// The app hands on values that the makers of the game set from afar.
extern "C" {

// The Java text "12" reaches the callback as "12", and a null as an empty text, so the callback
// can't tell a null from an empty text.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_RemoteCustomerExtraPatience(JNIEnv* env, jclass, jstring number) {
    callbacks::RemoteCustomerExtraPatience(text(env, number));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_RemoteLevelHardness(JNIEnv* env, jclass, jstring number) {
    callbacks::RemoteLevelHardness(text(env, number));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_RemoteTruckUnlockStar(JNIEnv* env, jclass, jstring number) {
    callbacks::RemoteTruckUnlockStar(text(env, number));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_RemoteTruckUnlockDiamond(JNIEnv* env, jclass, jstring number) {
    callbacks::RemoteTruckUnlockDiamond(text(env, number));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_CustomerEntryInterval(JNIEnv* env, jclass, jstring number) {
    callbacks::CustomerEntryInterval(text(env, number));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_EasyTruckUnlockStarBy(JNIEnv* env, jclass, jstring number) {
    callbacks::EasyTruckUnlockStarBy(text(env, number));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_UpdatePriceChange(JNIEnv* env, jclass, jstring number) {
    callbacks::UpdatePriceChange(text(env, number));
}
}
