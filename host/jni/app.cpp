/*
 * Passes reports on sign-in, country, version and pausing to the game's callbacks, after turning
 * Java's strings into the game's own. GetAccessModifier alone gives something back to Java.
 */
#include "foundation/app/host_callbacks.h"
#include "host/jni/java_text.h"
#include "teams/fb_helper_static.h"

// The app reports who plays, and how the app itself is.
extern "C" {

// Empty, but kept so that Java's call finds a function.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_SigninSetupDone(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_SignInSuccessfully(JNIEnv*, jclass) {
    callbacks::SignInSuccessfully();
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_SignOutSuccessfully(JNIEnv*, jclass) {
    callbacks::SignOutSuccessfully();
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_GetSignedInAccountName(JNIEnv* env, jclass, jstring id) {
    // Java may pass null for a string; then the callback isn't called at all, and the same holds
    // for the country and the version.
    if (id) callbacks::GetSignedInAccountName(text(env, id));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_setUserCountry(JNIEnv* env, jclass, jstring country) {
    if (country) callbacks::setUserCountry(text(env, country));
}

// Goes straight to the callback. Device::rest is reached through GameModule's enterBackground
// instead.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_PauseView(JNIEnv*, jclass) { callbacks::PauseView(); }

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_ResumeView(JNIEnv*, jclass) { callbacks::ResumeView(); }

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_IsUpdateCompulsory(JNIEnv*, jclass, jboolean is) {
    callbacks::IsUpdateCompulsory(is);
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_GetCurrentVersion(JNIEnv* env, jclass, jstring version) {
    if (version) callbacks::GetCurrentVersion(text(env, version));
}

// The answer is fixed, so it doesn't depend on whether the game has started.
jstring Java_com_drovemallik_vexbrane_jni_AndroidJNI_GetAccessModifier(JNIEnv* env, jclass) {
    return javaText(env, "pub");
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_ScaleMyView(JNIEnv*, jclass) {}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_relauchApp(JNIEnv*, jclass) {}
}
