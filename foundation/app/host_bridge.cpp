/*
 * Translates the game's requests into calls of the host's methods by name and Java signature.
 * Yes-or-no questions are answered by the call itself, while for videos and purchases the settings
 * are the shared state, read back by the small query methods. Values that go with a request are
 * stored and flushed before the call. Where the app or the method is absent, commands do nothing.
 */
#include "foundation/app/host_bridge.h"

#include "engine/engine.h"
#include "engine/trace.h"
#include "foundation/app/host_app.h"
#include "foundation/app/host_inbox.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/upward.h"
#include "foundation/windows/hub.h"

#include <algorithm>
#include <map>
#include <vector>

namespace {

// Products by the number that the screens know them by. The numbers between them have no product yet.
const std::map<int, std::string> products = {
    {1, "com.zelvinorath.tamberlouxin1.d250"},          {2, "com.zelvinorath.tamberlouxin1.d800"},
    {3, "com.zelvinorath.tamberlouxin1.d1500"},         {4, "com.zelvinorath.tamberlouxin1.d15000"},
    {5, "com.zelvinorath.tamberlouxin1.d5000"},         {6, "com.zelvinorath.tamberlouxin1.d40000"},
    {7, "com.zelvinorath.tamberlouxin1.d500000"},       {9, "com.zelvinorath.tamberlouxin1.bundleoffer1"},
    {10, "com.zelvinorath.tamberlouxin1.bundleoffer2"}, {11, "com.zelvinorath.tamberlouxin1.bundleoffer3"},
    {12, "com.zelvinorath.tamberlouxin1.bundleoffer4"}, {13, "com.zelvinorath.tamberlouxin1.bundleoffer5"},
    {14, "com.zelvinorath.tamberlouxin1.bundleoffer6"}, {17, "com.zelvinorath.tamberlouxin.offer3"},
    {18, "com.zelvinorath.tamberlouxin.offer4"},        {19, "com.zelvinorath.tamberlouxin.offer5"},
    {25, "com.zelvinorath.tamberlouxin.secondchance1"}, {26, "com.zelvinorath.tamberlouxin.secondchance2"},
    {27, "com.zelvinorath.tamberlouxin.secondchance3"}, {30, "com.zelvinorath.tamberlouxin.heartpopup1"},
};
// The upper limit for getInApp, set above the last number in the table, so a number within it may
// still have no product.
constexpr int highestProduct = 35;

// A method that doesn't exist reads as no, so a missing feature looks like one that isn't
// available. Where the difference matters, callHost is compared directly instead.
bool asks(const std::string& method) { return callHost(method, "()Z").value_or(false); }

void tells(const std::string& method, const std::string& text) { callHost(method, "(Ljava/lang/String;)V", {text}); }

// Some apps show the ads of one network only and have methods of their own for them.
void callAds(const std::string& method, const std::string& methodOfOneNetwork) {
    // The setting is read at each call, so a change of it takes effect with the next ad.
    callHost(settings().getBool("IsOnlyISAds") ? methodOfOneNetwork : method);
}

std::vector<std::string> missingPacks() {
    std::vector<std::string> packs;
    // Trucks count from 1 and lastTruck is included. The list is built anew each time and so
    // follows downloads that have finished since.
    for (int truck = 1; truck <= lastTruck; ++truck) {
        if (!isTruckDownloaded(truck)) packs.push_back(getZipFileName(truck));
    }
    return packs;
}

}  // namespace

bool demoClass::CheckInternetConnection() { return asks("isInternetConnected"); }
void demoClass::ShowInternetMsg() { callHost("showInternetMsg"); }
void demoClass::ShowInternetMsg(Node* popupParent) {
    // Shows nothing without a parent or when no InternetError popup is provided; there is no
    // fallback to the host's own message.
    if (popupParent && upward().InternetError) popupParent->add(upward().InternetError(), 10000, popup::noConnection);
}
void demoClass::ShowExitGameMsg() { callHost("showexitmsg"); }
void demoClass::ExitGame() {
    upward().saveInCloud();  // the app may end the process on the spot
    callHost("exitgame");
}

void demoClass::signIn() { callHost("FBSignIn"); }
void demoClass::signOut() { callHost("FBSignOut"); }
void demoClass::FBrequest() { callHost("FacebookRequest"); }
void demoClass::openFacebook(const std::string& link) { tells("newFacebookIntent", link); }

void demoClass::showVideoAd(const std::string& tag) {
    // The tag is stored before the ad is asked for, since the call itself carries no arguments and
    // can't name the reward.
    settings().setString("TempItem", tag);
    settings().flush();
    callAds("showVideoAd", "showISVideoAd");
}
void demoClass::loadRewardVideo() { callAds("loadRewardVideo", "setupISVideoAd"); }
bool demoClass::isRewardVideoAvail() { return asks("isRewardVideoAvailable"); }
bool demoClass::isItemUnlock(const std::string& tag) { return settings().getBool(tag); }
void demoClass::ShowFullScreenAd() {
    callAds("showInterstitialAd", "showISInterstitialAd");
    // Hears the host at once instead of at the next step, so that the caller can look at the
    // outcome right after this returns.
    hearHost();
}
void demoClass::loadInterstitialCPP() { callAds("loadInterstitialWhenNeeded", "loadISInterstitialWhenNeeded"); }

void demoClass::getInApp(int product) {
    // Offline, the player gets the message and neither the quantity nor the store is touched.
    if (!CheckInternetConnection()) return ShowInternetMsg();
    // Written before the range check, so even a number that is then refused leaves the quantity at
    // 1.
    settings().setInt("InAppQuantity", 1);
    settings().flush();
    if (product < 1 || product > highestProduct) return;
    traceLine("Subscription");
    tells("OpenSubscriptionStore", purchaseKey(product));
}
std::string demoClass::purchaseKey(int product) {
    const auto found = products.find(product);
    // Product 9 gives "YES" followed by its id, the same text that getInApp sends to the store and
    // checkInApp looks up. Changing the form here changes both.
    return found == products.end() ? "Temp" : "YES" + found->second;
}
int demoClass::getInAppQuantity() { return settings().getInt("InAppQuantity"); }
bool demoClass::checkInApp(const std::string& key) { return settings().getBool(key); }
void demoClass::InAppReviewOpen() { callHost("InAppReviewApp"); }
void demoClass::OpenEmailComposer() { callHost("OpenEmailComposer"); }

void demoClass::setMapUpdateCount(const std::string& key) {
    // Stores the name of a counter, not a count. The number that isMapUpdateCount reads lies under
    // that name itself.
    settings().setString("MapValueUpdate", key);
    settings().flush();
}
int demoClass::isMapUpdateCount(const std::string& key) { return settings().getInt(key); }

void demoClass::DownloadFileFromURL(const std::string& packName) { tells("downloadFilesFromURL", packName); }
bool demoClass::downloadAllTruck(bool countOnly) {
    const auto packs = missingPacks();
    for (const auto& pack : packs) traceLine("%s", pack.c_str());
    // All missing packs go out in one call as an array. The result tells only that some were
    // missing, not that the host has begun to load them.
    if (!countOnly && !packs.empty()) callHost("downloadAllFilesFromURL", "([Ljava/lang/String;)V", {packs});
    return !packs.empty();
}
bool demoClass::isDownloadRunning() { return asks("isDownloadAllRunning"); }
float demoClass::getDownloadingPercentage() { return static_cast<float>(DW_Percentage); }
// Comparing the optional with false, rather than negating it, matters: an app that can't tell
// gives an empty answer, which equals neither false nor true. Both this and isUpdateOffered are
// then false, so one is not the opposite of the other.
bool demoClass::isNewVersionOfAppInstalled() { return callHost("CheckInstalledAppVersion", "()Z") == false; }
bool demoClass::isUpdateOffered() { return callHost("CheckInstalledAppVersion", "()Z") == true; }

void demoClass::checkUserBaseCountry() {
    const std::string country = settings().getString("userCountry");
    // Finds the name anywhere in the setting and minds capitals: "United States of America"
    // matches, "germany" doesn't.
    const auto named = [&](const char* name) { return country.find(name) != std::string::npos; };
    const auto countries = {"United States", "USA", "United Kingdom", "UK", "Europe", "Germany", "Canada", "Japan"};
    // Without a match nothing is written, so a tier and intervals stored by an earlier match stay
    // as they are.
    if (std::none_of(countries.begin(), countries.end(), named)) return;
    settings().setInt("UserCountryTier", 2);
    settings().setInt("InterstialDisplayTime", 1800);
    settings().setInt("InterstitialAdInterval", 1800);
    settings().flush();
}
int demoClass::getUserBaseCountry() { return settings().getInt("UserCountryTier"); }
