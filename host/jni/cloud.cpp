/*
 * Carries documents between the Java side and the game's cloud callbacks. In one direction Java
 * asks for a document's name, keys and values, either of the global one or by a truck's number; in
 * the other it delivers what was read, or reports that a read or write has ended or failed. Java's
 * strings and arrays are converted on the way, and no state is kept here.
 */
#include "cloud/document_callbacks.h"
#include "cloud/pull_callbacks.h"
#include "host/jni/java_text.h"

// The app fetches the player's documents, and reports what the cloud holds.
extern "C" {

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LoadData(JNIEnv*, jclass) { callbacks::LoadData(); }

jstring Java_com_drovemallik_vexbrane_jni_AndroidJNI_getGlobalDocumentName(JNIEnv* env, jclass) {
    return javaText(env, callbacks::getGlobalDocumentName());
}

jobjectArray Java_com_drovemallik_vexbrane_jni_AndroidJNI_getGlobalKeyName(JNIEnv* env, jclass) {
    return javaTexts(env, callbacks::getGlobalKeyName());
}

// Names and numbers need a call each, since a native method returns a single object. A jintArray
// holds signed numbers of 32 bits, so 2147483647 is the largest that can pass.
jintArray Java_com_drovemallik_vexbrane_jni_AndroidJNI_getGlobalKeyValue(JNIEnv* env, jclass) {
    return javaNumbers(env, callbacks::getGlobalKeyValue());
}

jint Java_com_drovemallik_vexbrane_jni_AndroidJNI_getTotalTrucksNum(JNIEnv*, jclass) {
    return callbacks::getTotalTrucksNum();
}

// The number goes on as it came, here and in the functions below, so which trucks exist is for the
// callbacks to say.
jboolean Java_com_drovemallik_vexbrane_jni_AndroidJNI_checkTruckLoadedOnce(JNIEnv*, jclass, jint truck) {
    return callbacks::checkTruckLoadedOnce(truck);
}

jstring Java_com_drovemallik_vexbrane_jni_AndroidJNI_getTruckDocumentName(JNIEnv* env, jclass, jint truck) {
    return javaText(env, callbacks::getTruckDocumentName(truck));
}

jobjectArray Java_com_drovemallik_vexbrane_jni_AndroidJNI_getKeyName(JNIEnv* env, jclass, jint truck) {
    return javaTexts(env, callbacks::getKeyName(truck));
}

jintArray Java_com_drovemallik_vexbrane_jni_AndroidJNI_getKeyValue(JNIEnv* env, jclass, jint truck) {
    return javaNumbers(env, callbacks::getKeyValue(truck));
}

// This and the next three mirror the four functions above, with callbacks of their own. A change
// in how documents are handed over has to be made in both sets.
jboolean Java_com_drovemallik_vexbrane_jni_AndroidJNI_checkTruckScoreLoadedOnce(JNIEnv*, jclass, jint truck) {
    return callbacks::checkTruckScoreLoadedOnce(truck);
}

jstring Java_com_drovemallik_vexbrane_jni_AndroidJNI_getTruckScoreDocumentName(JNIEnv* env, jclass, jint truck) {
    return javaText(env, callbacks::getTruckScoreDocumentName(truck));
}

jobjectArray Java_com_drovemallik_vexbrane_jni_AndroidJNI_getScoreKeyName(JNIEnv* env, jclass, jint truck) {
    return javaTexts(env, callbacks::getScoreKeyName(truck));
}

jintArray Java_com_drovemallik_vexbrane_jni_AndroidJNI_getScoreKeyValue(JNIEnv* env, jclass, jint truck) {
    return javaNumbers(env, callbacks::getScoreKeyValue(truck));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_readDataCallback(JNIEnv* env, jclass, jstring user, jstring document,
                                                                   jobjectArray keys, jintArray values) {
    // Everything is converted before the callback runs, so the game's side needs neither the
    // JNIEnv nor Java's objects.
    callbacks::readDataCallback(text(env, user), text(env, document), texts(env, keys), numbers(env, values));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_readDataCallbackMAP(JNIEnv* env, jclass, jstring user,
                                                                      jobjectArray documents, jobjectArray keys,
                                                                      jobjectArray values) {
    // Several documents come at once, and their values as objects instead of the plain numbers of
    // readDataCallback. Keys and values are therefore read together into two tables, which go on
    // beside the list of documents.
    const auto [names, stored] = tableOfPairs(env, keys, values);
    callbacks::readDataCallbackMAP(text(env, user), texts(env, documents), names, stored);
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_readDataFailCallback(JNIEnv*, jclass) {
    callbacks::readDataFailCallback();
}

// Unlike readDataFailCallback, this one tells which document it is about.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_readDataFailNoDocCallback(JNIEnv* env, jclass, jstring document) {
    callbacks::readDataFailNoDocCallback(text(env, document));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_readDataAllDoneCallback(JNIEnv*, jclass) {
    callbacks::readDataAllDoneCallback();
}

// Neither this nor the failure below says which document was written, so the callback hears only
// the outcome.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_writeDataCallbackDone(JNIEnv*, jclass) {
    callbacks::writeDataCallbackDone();
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_writeDataCallbackFail(JNIEnv*, jclass) {
    callbacks::writeDataCallbackFail();
}
}
