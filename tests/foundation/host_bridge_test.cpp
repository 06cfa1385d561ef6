/*
 * Checks what the game asks of the app around it: the store, ads, downloads and the version. A
 * NotingHost takes the place of the app, gives prepared answers to yes-or-no questions and writes
 * every other call down as a line of text. The tests call demoClass and compare those lines. Two
 * of them also send a report back through the callbacks, one after the call and one in the middle
 * of it.
 */
#include "foundation/app/host_bridge.h"

#include "foundation/app/host_app.h"
#include "foundation/app/host_callbacks.h"
#include "foundation/globals.h"
#include "tests/support/game.h"

#include <map>

namespace {

// An app with the methods that the test names. It notes what it is asked for.
class NotingHost : public HostApp {
public:
    // Keyed by method name. A name that is missing here stands for a method the app doesn't have,
    // which is not the same as the answer false.
    std::map<std::string, bool> answers;
    std::vector<std::string> asked;  // "method text text ..."
    // Runs inside a noted call, before it returns, like an app that reports back at once.
    std::function<void()> duringCall = [] {};

    std::optional<bool> call(const std::string& classPath, const std::string& method, const std::string& signature,
                             const Arguments& arguments) override {
        EXPECT_EQ(classPath, "org/vexbrane/cpp/AppActivity");
        const auto answer = answers.find(method);
        // A signature that ends in Z returns a boolean in JNI, so the call is a question. It is
        // answered and not written down, which keeps connection checks out of the expected lists.
        if (signature.ends_with("Z")) return answer == answers.end() ? std::nullopt : std::optional(answer->second);
        std::string line = method;
        for (const auto& argument : arguments) {
            if (const auto* text = std::get_if<std::string>(&argument)) line += " " + *text;
            if (const auto* list = std::get_if<std::vector<std::string>>(&argument)) {
                for (const auto& text : *list) line += " " + text;
            }
        }
        asked.push_back(line);
        duringCall();
        return false;
    }
    bool hasPacks() override { return true; }
};

class HostBridge : public GameTest {
protected:
    HostBridge() {
        auto noting = std::make_unique<NotingHost>();
        // connectHost takes the ownership, so this pointer is good just as long as the same host
        // stays connected.
        host = noting.get();
        connectHost(std::move(noting));
    }

    using Asked = std::vector<std::string>;
    NotingHost* host;
};

TEST_F(HostBridge, asksTheStoreForTheProductOfANumber) {
    // Without this answer the game takes itself to be offline and shows a message instead of
    // opening the store.
    host->answers["isInternetConnected"] = true;
    const std::map<int, std::string> texts = {
        {1, "YEScom.zelvinorath.tamberlouxin1.d250"},
        {4, "YEScom.zelvinorath.tamberlouxin1.d15000"},
        {5, "YEScom.zelvinorath.tamberlouxin1.d5000"},
        {14, "YEScom.zelvinorath.tamberlouxin1.bundleoffer6"},
        {17, "YEScom.zelvinorath.tamberlouxin.offer3"},
        {27, "YEScom.zelvinorath.tamberlouxin.secondchance3"},
        {30, "YEScom.zelvinorath.tamberlouxin.heartpopup1"},
        {8, "Temp"},
        {35, "Temp"},
    };
    for (const auto& [product, text] : texts) {
        host->asked.clear();
        demoClass::getInApp(product);
        EXPECT_EQ(host->asked, Asked{"OpenSubscriptionStore " + text});
    }

    host->asked.clear();
    // Product 36 doesn't open the store. The quantity starts at 0 so that the 1 below must come
    // from this call.
    settings().setInt("InAppQuantity", 0);
    demoClass::getInApp(36);
    EXPECT_EQ(host->asked, Asked{});
    EXPECT_EQ(demoClass::getInAppQuantity(), 1);
}

TEST_F(HostBridge, sellsNothingWithoutAConnection) {
    // The first round has no such method and the second has one that says no. Both count as
    // offline.
    for (const bool methodExists : {false, true}) {
        if (methodExists) host->answers["isInternetConnected"] = false;
        host->asked.clear();
        demoClass::getInApp(5);
        EXPECT_EQ(host->asked, Asked{"showInternetMsg"});
        EXPECT_EQ(demoClass::getInAppQuantity(), 0);
    }
}

TEST_F(HostBridge, onlyAnAppThatSaysNoOffersNoNewerVersion) {
    // There are three cases: a missing method and the answer true both give false, and just a
    // clear false from the app gives true.
    EXPECT_FALSE(demoClass::isNewVersionOfAppInstalled());
    host->answers["CheckInstalledAppVersion"] = true;
    EXPECT_FALSE(demoClass::isNewVersionOfAppInstalled());
    host->answers["CheckInstalledAppVersion"] = false;
    EXPECT_TRUE(demoClass::isNewVersionOfAppInstalled());
}

TEST_F(HostBridge, aVideoPaysTheLastOneWhoAsked) {
    demoClass::showVideoAd("SpinVideo");
    // This setting sends the second request through another method, but both requests share one
    // memory of who asked, so the later one replaces the earlier.
    settings().setBool("IsOnlyISAds", true);
    demoClass::showVideoAd("DoubleCoins");
    EXPECT_EQ(host->asked, (Asked{"showVideoAd", "showISVideoAd"}));

    callbacks::getReward(7);
    // The reward is handed out in the next step, not inside the callback.
    pass(0.1f);
    EXPECT_FALSE(demoClass::isItemUnlock("SpinVideo"));
    EXPECT_TRUE(demoClass::isItemUnlock("DoubleCoins"));
}

TEST_F(HostBridge, whetherAnInterstitialCameIsKnownRightAfterTheCall) {
    // The flag is read with no step in between, so this report can't wait for the next step as
    // others do.
    host->duringCall = [] { callbacks::isIntertialAdReadyToDisplay(true); };
    demoClass::ShowFullScreenAd();
    EXPECT_TRUE(IsFullAdDisplayed);
}

TEST_F(HostBridge, downloadsThePacksThatAreMissing) {
    // With every pack marked as loaded there is nothing to fetch, and the answer is false.
    for (int truck = 1; truck <= lastTruck; ++truck) settings().setBool("ResLoaded_" + std::to_string(truck), true);
    EXPECT_FALSE(demoClass::downloadAllTruck(false));

    // The keys are cleared with 12 before 5, yet the request below lists the packs by rising
    // number.
    for (const char* key : {"ResLoaded_12", "ResLoaded_5"}) settings().setBool(key, false);
    // With true the call just tells whether packs are missing. With false it also starts the
    // download.
    EXPECT_TRUE(demoClass::downloadAllTruck(true));
    EXPECT_EQ(host->asked, Asked{});
    EXPECT_TRUE(demoClass::downloadAllTruck(false));
    EXPECT_EQ(host->asked, Asked{"downloadAllFilesFromURL ReTrRes_5.zip ReTrRes_12.zip"});
}

TEST_F(HostBridge, someCountriesSeeFewerInterstitials) {
    // The country is looked for inside the text, so "Tokyo, Japan" counts. Upper and lower case
    // matter, so "japan" doesn't, and "Ukraine" must not pass for "UK".
    const std::map<std::string, int> tiers = {{"", 1}, {"Ukraine", 1}, {"UK", 2}, {"Tokyo, Japan", 2}, {"japan", 1}};
    for (const auto& [country, tier] : tiers) {
        // Tier 2 doubles the display time, 900 to 1800, so the values are set anew in every round
        // and none is left over from the country before.
        settings().setInt("UserCountryTier", 1);
        settings().setInt("InterstialDisplayTime", 900);
        settings().setString("userCountry", country);
        demoClass::checkUserBaseCountry();
        EXPECT_EQ(demoClass::getUserBaseCountry(), tier) << country;
        EXPECT_EQ(settings().getInt("InterstialDisplayTime"), tier * 900) << country;
    }
}

}  // namespace
