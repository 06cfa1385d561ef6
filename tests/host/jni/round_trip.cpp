/*
 * Gives a Java class named RoundTrip a way to act in the running game and to read its state back.
 * The functions are plain C symbols named after the class and method, which is how the Java
 * machine finds them. Text is converted on the way in and out. Requests such as a sync or a join
 * return nothing, and their outcome is read through the other functions.
 */
#include "cloud/data_save.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "engine/typing.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "host/jni/java_text.h"
#include "shop/till.h"
#include "teams/chat/chat_lines.h"
#include "teams/friend_data.h"

// What RoundTrip.java does and sees inside the running game.
namespace {

// Outlives the calls: the typing callbacks change it later, and it is not emptied when a line is
// asked for again.
std::string line;

}  // namespace

extern "C" {

void Java_RoundTrip_askForLine(JNIEnv*, jclass) {
    startTyping({.add = [](const std::string& letters) { line += letters; }, .eraseLast = [] { line.pop_back(); }});
}

jstring Java_RoundTrip_line(JNIEnv* env, jclass) { return javaText(env, line); }

void Java_RoundTrip_followLink(JNIEnv* env, jclass, jstring address) { openLink(text(env, address)); }

void Java_RoundTrip_buy(JNIEnv*, jclass, jint product) { demoClass::getInApp(product); }

jboolean Java_RoundTrip_flag(JNIEnv* env, jclass, jstring key) { return settings().getBool(text(env, key)); }

void Java_RoundTrip_openPage(JNIEnv* env, jclass, jstring link) { demoClass::openFacebook(text(env, link)); }

void Java_RoundTrip_showVideo(JNIEnv* env, jclass, jstring tag) { demoClass::showVideoAd(text(env, tag)); }

jstring Java_RoundTrip_userId(JNIEnv* env, jclass) { return javaText(env, UserID); }

jint Java_RoundTrip_number(JNIEnv* env, jclass, jstring key) { return settings().getInt(text(env, key)); }

void Java_RoundTrip_sync(JNIEnv*, jclass, jboolean write) {
    write ? DataSave::writeAllData() : DataSave::readAllData();
}

void Java_RoundTrip_joinTeam(JNIEnv* env, jclass, jstring team) {
    demoClass::setMapUpdateCount("Joined");
    DataSave::LBJoinTeam(text(env, team), UserID);
}

jstring Java_RoundTrip_lastFriend(JNIEnv* env, jclass) {
    // With no friends the answer is an empty text, since back needs at least one entry.
    return javaText(env, FriendDetails.empty() ? "" : FriendDetails.back().name);
}

jstring Java_RoundTrip_lastChatLine(JNIEnv* env, jclass) {
    // The last entry is the one with the highest key. With no chat the answer is a single space,
    // the one between two empty parts.
    const ChatEntry last = LBTChatTemp.empty() ? ChatEntry{} : LBTChatTemp.rbegin()->second;
    return javaText(env, last.poster + " " + last.text);
}

jboolean Java_RoundTrip_lastChatLineHasItsTime(JNIEnv*, jclass) {
    // The emptiness check must stay first, because rbegin of an empty map cannot be read.
    return !LBTChatTemp.empty() && !timeOfPost(LBTChatTemp.rbegin()->first).empty();
}

void Java_RoundTrip_askForRecords(JNIEnv*, jclass) { DataSave::LBSetBothListener(); }

jstring Java_RoundTrip_ownField(JNIEnv* env, jclass, jstring name) {
    // Looks in the records the game holds at this moment and does not ask for new ones.
    return javaText(env, fieldOf(LBUserDetailsNew, UserID, text(env, name)));
}

jstring Java_RoundTrip_prices(JNIEnv* env, jclass) {
    std::string all;
    // The two lists are read side by side, so an id and its price must share an index. Each pair
    // ends in a semicolon.
    for (std::size_t i = 0; i < InAppIDList.size(); ++i) all += InAppIDList[i] + " " + InAppPriceList[i] + ";";
    return javaText(env, all);
}

jstring Java_RoundTrip_priceOf(JNIEnv* env, jclass, jint product) { return javaText(env, priceOf(productOf(product))); }
}
