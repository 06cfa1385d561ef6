/*
 * Turns reports from the app around the game into closures that wait in the inbox and run on the
 * game's thread, where they change globals, settings or what is on the stage. The closures copy
 * their text arguments, because the caller's strings may be gone by the time they run.
 * InAppPurchased and isSoundFIleExist also answer their caller: a result that starts with "YES"
 * goes straight to keepPurchase instead of waiting in memory, and a file is looked up at once.
 * Text that would name a flag is first compared with the known store words or pack names.
 */
#include "foundation/app/host_callbacks.h"

#include "engine/engine.h"
#include "engine/numbers.h"
#include "engine/system.h"
#include "engine/trace.h"
#include "foundation/app/application.h"
#include "foundation/app/host_inbox.h"
#include "foundation/app/host_purchases.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/upward.h"

#include <algorithm>
#include <map>

namespace {

// Called only from inside queued reports, so the settings change on the game's thread. hearHost
// holds a OneFlush around each report, so several flags set by one report are still written
// together.
void setFlag(const std::string& key, bool value = true) {
    settings().setBool(key, value);
    settings().flush();
}

void reportFlag(const std::string& key, bool value) {
    fromHost([=] { setFlag(key, value); });
}

// The target is captured by reference and written later, so it must be a variable that outlives
// the queue, as a global does. Never pass a local here.
void reportGlobal(bool& global, bool value) {
    fromHost([&global, value] { global = value; });
}

// A report of its own, so that what came before it is kept while the box waits for the player.
void say(const std::string& title, const std::string& text) {
    fromHost([=] { showMessageBox(title, text); });
}

// The number that a text begins with.
template <class Number>
Number leading(const std::string& text) {
    std::string_view rest = text;
    // For text that is empty or all spaces the search gives npos; std::min turns that into the
    // full length, so the view becomes empty instead of being cut past its end. With "  42" two
    // spaces go and "42" is left to read.
    rest.remove_prefix(std::min(rest.find_first_not_of(' '), rest.size()));
    Number number = 0;
    takeNumber(rest, number);
    return number;
}

// The text is parsed when the report is heard, not when it arrives. Text without a number stores 0
// over whatever the key held before.
void reportInt(const std::string& key, const std::string& number) {
    fromHost([=] {
        settings().setInt(key, leading<int>(number));
        settings().flush();
    });
}

void reportFloat(const std::string& key, const std::string& number) {
    fromHost([=] {
        settings().setFloat(key, leading<float>(number));
        settings().flush();
    });
}

// The keys serve twice: InAppPurchased sets a flag in the settings under the word itself, and
// shows the text beside it to the player.
const std::map<std::string, std::string> purchaseWords = {
    {"purchaseFailed", "Purchase failed!"},
    {"purchaseSucceed", "Purchased successfully!"},
    {"productRestored", "Product restored successfully!"},
    {"alreadyPurchased", "Product already purchased."},
    {"productRestoreFailed", "No previously purchased items to restore."},
};

// What the game asks the store for when a number has no product, or a word about how a purchase went.
bool isStoreWord(const std::string& result) { return result == "Temp" || purchaseWords.contains(result); }

// Compares with the zip names of trucks 1 to lastTruck, so that downloadFIleSuccess can't set a
// flag of any other name.
bool isPack(const std::string& name) {
    for (int truck = 1; truck <= lastTruck; ++truck) {
        if (getZipFileName(truck) == name) return true;
    }
    return false;
}

}  // namespace

namespace callbacks {

bool InAppPurchased(const std::string& result) {
    // This has to come before the queueing: the return value must say whether the purchase is
    // already kept, which a report that runs later couldn't tell.
    if (result.starts_with("YES")) return keepPurchase(result);
    fromHost([=] {
        // Leaves the closure before any flag is set. The caller has long had its answer by then,
        // since the check runs only when the report is heard.
        if (!isStoreWord(result)) return logLine("Not a purchase: \"%s\"", result.c_str());
        logLine("%s ==> Purchased", result.c_str());
        setFlag(result);
        // "Temp" passes the check but has no text, so its flag is set without a box. The box is
        // queued from inside a running report and so appears in the next step, after this flag has
        // been written.
        if (const auto word = purchaseWords.find(result); word != purchaseWords.end()) say("", word->second);
    });
    return true;
}

void InAppPriceListCallback(const std::vector<std::string>& products, const std::vector<std::string>& prices) {
    fromHost([=] {
        traceLine("Billing CPP");
        // A product without a price is left out, so that the two lists stay beside each other.
        for (std::size_t i = 0; i < std::min(products.size(), prices.size()); ++i) {
            // The prefix gives the name the form that InAppPurchased hands to keepPurchase: a
            // product "abc" is listed as "YESabc". Names and prices are appended in pairs, so the
            // same index fits both lists.
            InAppIDList.push_back("YES" + products[i]);
            InAppPriceList.push_back(prices[i]);
        }
    });
}

void IsStoreSAMSUNG(bool isSamsung) {
    fromHost([=] {
        isStoreSamsung = isSamsung;
        traceLine("isStoreSamsung Demo==%d", isSamsung);
    });
}

void getReward(int code) {
    fromHost([=] {
        traceLine("Reward getReward : %d", code);
        // The flag to set is whatever name "TempItem" holds when the report is heard. If it is
        // empty no flag is set, but the watched ad still counts for the achievement; the code is
        // only traced.
        if (const std::string tag = settings().getString("TempItem"); !tag.empty()) setFlag(tag);
        upward().addAchievementWatchAds();
    });
}

void isIntertialAdReadyToDisplay(bool shown) { reportGlobal(IsFullAdDisplayed, shown); }
void BannerAdShowFlag() { reportGlobal(BannerAdDisplay, true); }
void BannerAdHideFlag() { reportGlobal(BannerAdDisplay, false); }
void isAdLoadFirstTimeAtLevelFromService(bool is) { reportFlag("isAdLoadFirstTimeAtLevelFromService", is); }
void isRewardedVideoAdDisplayFromService(bool is) { reportFlag("IsRewardedVideoDisplayFromService", is); }

void isAdColonyAdAvailable() {
    reportFlag("isAdColonyAdAvailable", true);
    say("AdColony ad Available", "AdColony ad Available");
}

void AdColonyVideoShown() {
    reportFlag("isAdColonyAdAvailable", false);
    say("AdColony Video Compelte", "AdColony Video Compelte");
}

void SignInSuccessfully() {
    // Goes through fromCloud, so it is held back while the splash screen still has its CloudWaits.
    // A sign-in therefore can't take effect before the saved progress is ready.
    fromCloud([] {
        traceLine("SignIn");
        isSignIn_OutCalled = true;
        isSignIn = true;
    });
}

void SignOutSuccessfully() { note("SignOut"); }

void setUserCountry(const std::string& country) {
    fromCloud([=] {
        UserCountry = country;
        traceLine("The player's country: %s", country.c_str());
    });
}

void PauseView() {
    fromHost([] { stage().pause(); });
}
void ResumeView() {
    fromHost([] {
        // Asked when the report is heard, not when it was sent, so a stage stays paused if the app
        // is in the background by then.
        if (!GameApplication::isInBackground()) stage().resume();
    });
}
void IsUpdateCompulsory(bool is) { reportGlobal(IsUpdateCompulsary, is); }
void GetCurrentVersion(const std::string& version) {
    fromHost([=] { CurrentVersion = version; });
}

void RemoteCustomerExtraPatience(const std::string& number) { reportInt("RemoteCustomerExtraPatienceUD", number); }
void RemoteLevelHardness(const std::string& number) { reportFloat("RemoteLevelHardnessUD", number); }
void RemoteTruckUnlockStar(const std::string& number) { reportFloat("RemoteTruckUnlockStarUD", number); }
void RemoteTruckUnlockDiamond(const std::string& number) { reportFloat("RemoteTruckUnlockDiamondUD", number); }
void CustomerEntryInterval(const std::string& number) { reportFloat("RemoteCustEntryIntervalUD", number); }
void EasyTruckUnlockStarBy(const std::string& number) { reportInt("RemoteEasyStarUnlockUD", number); }
void UpdatePriceChange(const std::string& number) { reportInt("RemoteUpdatePriceIncUD", number); }

void downloadFIleSuccess(const std::string& pack) {
    fromHost([=] {
        if (!isPack(pack)) return logLine("Not a truck pack: \"%s\"", pack.c_str());
        logLine("%s ==> Downloaded", pack.c_str());
        setFlag(pack);
        // Set beside the pack's own flag to say that some download succeeded. forgetLastLaunch
        // clears this one at the next launch, while the pack's flag isn't among those it clears.
        setFlag("isFileDownloadSuccess");
    });
}

void getDownloadPercentage(const std::string& percentage) {
    // "57" gives 57, "130" is cut to 100, and text without a number gives 0.
    fromHost([=] { DW_Percentage = std::clamp(leading<int>(percentage), 0, 100); });
}

void downLoadCancelCallback() {
    fromHost([] {
        // Both globals change in one report, so the game's step never sees a cancelled download
        // that still counts as started.
        isDownloadStart = false;
        isDownloadCancel = true;
    });
}

void DownloadFinishCallback() { reportGlobal(isDownloadStart, false); }

void getMountFilePath(const std::string& folder) {
    if (folder.empty()) return fromHost([] { logLine("The app mounted no folder."); });
    // Must come before the report below: it queues the mount first, so "isObbLoaded" is set only
    // after mountPackage has run. hostFindsFile can look in the folder from this moment on.
    hostMounts(folder + "/QLM");
    fromHost([=] {
        logLine("getMountFilePath : %s", folder.c_str());
        setFlag("isObbLoaded");
    });
}

bool isSoundFIleExist(const std::string& path) { return hostFindsFile(path); }

void note(const std::string& line) {
    // The line is passed as an argument and not as the format, so a percent sign in it is printed
    // as it stands.
    fromHost([=] { traceLine("%s", line.c_str()); });
}

}  // namespace callbacks
