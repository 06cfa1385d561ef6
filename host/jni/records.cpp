/*
 * Receives the app's reports on profiles, friends, players, teams and chat, and passes them on to
 * the game's callbacks. Each function turns its Java arrays into C++ texts first, so the callbacks
 * see no JNI types, and then calls the callback of the same name on the thread Java called from.
 * Records with ids share one conversion, delivery, which bundles ids, field names and field
 * values. Java finds these functions by their exported names, made of package, class and method,
 * so a renaming must be done on both sides.
 */
#include "cloud/record_callbacks.h"
#include "host/jni/java_text.h"
#include "teams/fb_helper_static.h"

namespace {

// Ids and rows keep their Java positions: a null id becomes an empty text, and a row without
// usable pairs stays as an empty row. The rows stop at the shorter of keys and values, so three
// ids with two rows of each give three ids and two rows.
Delivery delivery(JNIEnv* env, jobjectArray ids, jobjectArray keys, jobjectArray values) {
    auto [names, fields] = tableOfPairs(env, keys, values);
    return {texts(env, ids), std::move(names), std::move(fields)};
}

}  // namespace

// The app reports the player's profile and friends, and the records of players, teams and chat.
extern "C" {

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_FBUserDetails(JNIEnv* env, jclass, jobjectArray keys,
                                                                jobjectArray values) {
    // A field with a null name or value is left out, so the two lists have the same length and
    // match by index.
    const auto [names, fields] = pairs(env, keys, values);
    callbacks::FBUserDetails(names, fields);
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_FBFriendUserDetails(JNIEnv* env, jclass, jobjectArray friends) {
    // Each friend is one row of texts that ends before its first null; a null row becomes a friend
    // with no texts.
    callbacks::FBFriendUserDetails(table(env, friends));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBUserDetails(JNIEnv* env, jclass, jobjectArray ids,
                                                                jobjectArray keys, jobjectArray values) {
    callbacks::LBUserDetails(delivery(env, ids, keys, values));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBTeamDetails(JNIEnv* env, jclass, jobjectArray ids,
                                                                jobjectArray keys, jobjectArray values) {
    callbacks::LBTeamDetails(delivery(env, ids, keys, values));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBUserUpdateDetails(JNIEnv* env, jclass, jobjectArray ids,
                                                                      jobjectArray keys, jobjectArray values) {
    callbacks::LBUserUpdateDetails(delivery(env, ids, keys, values));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBTeamUpdateDetails(JNIEnv* env, jclass, jobjectArray ids,
                                                                      jobjectArray keys, jobjectArray values) {
    callbacks::LBTeamUpdateDetails(delivery(env, ids, keys, values));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBTeamRemoveDetails(JNIEnv* env, jclass, jobjectArray ids) {
    // A removal brings ids alone, so there are no fields to pair. A null id arrives as an empty
    // text.
    callbacks::LBTeamRemoveDetails(texts(env, ids));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBChatDetails(JNIEnv* env, jclass, jobjectArray ids,
                                                                jobjectArray keys, jobjectArray values) {
    callbacks::LBChatDetails(delivery(env, ids, keys, values));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBChatUpdateDetails(JNIEnv* env, jclass, jobjectArray ids,
                                                                      jobjectArray keys, jobjectArray values) {
    callbacks::LBChatUpdateDetails(delivery(env, ids, keys, values));
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBChatReadAllHeartReqest(JNIEnv* env, jclass, jobjectArray ids,
                                                                           jobjectArray keys, jobjectArray values) {
    callbacks::LBChatReadAllHeartReqest(delivery(env, ids, keys, values));
}

// This report and the failing one below carry no data, so there is nothing to convert.
void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBDataUpdateSuccessCB(JNIEnv*, jclass) {
    callbacks::LBDataUpdateSuccessCB();
}

void Java_com_drovemallik_vexbrane_jni_AndroidJNI_LBDataUpdateFailCB(JNIEnv*, jclass) {
    callbacks::LBDataUpdateFailCB();
}
}
