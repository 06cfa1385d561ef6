/*
 * Checks the reports that the app sends to the game. A report is queued and takes effect in the
 * next step, so the tests send it, let 0.1 pass and then look at globals, settings or the message
 * box. The question whether a sound file exists is answered at once instead. The last test works
 * on a saved game and looks at what would be on the disk if the game were killed in the middle of
 * a report.
 */
#include "foundation/app/host_callbacks.h"

#include "engine/system.h"
#include "foundation/app/host_app.h"
#include "foundation/app/truck_packs.h"
#include "foundation/globals.h"
#include "foundation/upward.h"
#include "tests/foundation/saved_game.h"

#include <filesystem>
#include <fstream>
#include <map>

namespace {

class HostCallbacks : public GameTest {
protected:
    HostCallbacks() { connectHost(nullptr); }
};

TEST_F(HostCallbacks, changeNothingBeforeTheNextStepAndWorkWhilePaused) {
    // The pause comes first, so that the country reports below have to get through while the stage
    // stands still.
    callbacks::PauseView();
    pass(0.1f);
    EXPECT_TRUE(stage().paused());

    callbacks::setUserCountry("India");
    // Both reports wait for the same step and are carried out in the order they came, so the later
    // one stays.
    callbacks::setUserCountry("Peru");
    EXPECT_EQ(UserCountry, "");
    pass(0.1f);
    EXPECT_EQ(UserCountry, "Peru");

    callbacks::ResumeView();
    pass(0.1f);
    EXPECT_FALSE(stage().paused());
}

// What the host says can be a flag, but never one that the player's progress hangs on.
TEST_F(HostCallbacks, textsBecomeFlagsOfTheirOwnKindOnly) {
    // Each text would be a settings key if it were taken as it is. "GameCoin" would overwrite the
    // balance, " YES" has a space before the prefix, one pack lies past the last truck and one
    // name leads out of the folder.
    const std::vector<std::string> nonsense = {
        "", "GameCoin", "isFirstStart", "yes", " YES", getZipFileName(lastTruck + 1), "../x.zip"};
    settings().setInt("GameCoin", 500);
    for (const auto& text : nonsense) {
        callbacks::InAppPurchased(text);
        callbacks::downloadFIleSuccess(text);
    }
    // Both texts are valid, but each is sent to the other's callback: a pack as a purchase and a
    // product as a download.
    callbacks::InAppPurchased("ReTrRes_5.zip");
    callbacks::downloadFIleSuccess("YEScom.zelvinorath.tamberlouxin1.d250");
    callbacks::getReward(1);  // nobody asked for a video
    pass(0.1f);
    EXPECT_EQ(settings().getInt("GameCoin"), 500);
    // "GameCoin" is there because the test set it above, and its amount was checked to be
    // unchanged.
    for (const auto& text : nonsense) EXPECT_EQ(settings().has(text), text == "GameCoin") << text;
    for (const char* key : {"ReTrRes_5.zip", "YEScom.zelvinorath.tamberlouxin1.d250", "isFileDownloadSuccess"}) {
        EXPECT_FALSE(settings().has(key)) << key;
    }

    // The same kinds of text through the right callbacks do become flags, and the download also
    // sets isFileDownloadSuccess.
    const std::string offer = "YEScom.zelvinorath.tamberlouxin.offer4";
    callbacks::InAppPurchased(offer);
    callbacks::downloadFIleSuccess("ReTrRes_5.zip");
    pass(0.1f);
    for (const std::string& key : {offer, std::string("ReTrRes_5.zip"), std::string("isFileDownloadSuccess")}) {
        EXPECT_TRUE(settings().getBool(key)) << key;
    }
}

TEST_F(HostCallbacks, tellThePlayerHowAPurchaseWent) {
    std::string shown;
    // The handler refers to the local variable above, so it may be called just while this test
    // runs.
    setSystemHandlers({.messageBox = [&](const std::string&, const std::string& text) { shown = text; }, .link = {}});
    // A product's own id brings no message. Every result here is also kept as a flag, the failures
    // included.
    const std::map<std::string, std::string> messages = {
        {"purchaseFailed", "Purchase failed!"},
        {"purchaseSucceed", "Purchased successfully!"},
        {"productRestored", "Product restored successfully!"},
        {"alreadyPurchased", "Product already purchased."},
        {"productRestoreFailed", "No previously purchased items to restore."},
        {"YEScom.zelvinorath.tamberlouxin1.d250", ""},
    };
    for (const auto& [result, message] : messages) {
        // Cleared in each round so that a message can't be taken for the answer to the next
        // result.
        shown.clear();
        callbacks::InAppPurchased(result);
        pass(0.1f);
        EXPECT_EQ(shown, message) << result;
        EXPECT_TRUE(settings().getBool(result)) << result;
    }
}

TEST_F(HostCallbacks, readNumbersFromTexts) {
    // The number at the start of the text counts, after any spaces. It is kept within 0 and 100,
    // and a text without a number gives 0.
    const std::map<std::string, int> percentages = {{"45%", 45}, {" 7", 7}, {"abc", 0},
                                                    {"", 0},     {"-3", 0}, {"900", 100}};
    for (const auto& [text, percentage] : percentages) {
        callbacks::getDownloadPercentage(text);
        pass(0.1f);
        EXPECT_EQ(DW_Percentage, percentage) << text;
    }
    // Reading stops at the comma, so "2,5" gives 2. What is not a number, or is too large for a
    // float, gives 0.
    const std::map<std::string, float> levels = {{"1.5", 1.5f}, {"2,5", 2}, {"nan", 0}, {"1e99", 0}, {"hard", 0}};
    for (const auto& [text, level] : levels) {
        callbacks::RemoteLevelHardness(text);
        pass(0.1f);
        // The default of -1 tells a stored 0 from a value that was never written.
        EXPECT_EQ(settings().getFloat("RemoteLevelHardnessUD", -1), level) << text;
    }
}

TEST_F(HostCallbacks, keepPricesBesideTheirProducts) {
    // "c" comes without a price at first. The second report must put "3 €" at the same index as
    // "c" and must not list the product twice.
    callbacks::InAppPriceListCallback({"a", "b", "c"}, {"1 €", "2 €"});
    callbacks::InAppPriceListCallback({"c"}, {"3 €"});
    pass(0.1f);
    EXPECT_EQ(InAppIDList, (std::vector<std::string>{"YESa", "YESb", "YESc"}));
    EXPECT_EQ(InAppPriceList, (std::vector<std::string>{"1 €", "2 €", "3 €"}));
}

TEST_F(HostCallbacks, findRealFilesInThePackageAndInTheMountedFolderAtAnyTime) {
    const TemporaryFolder package, mounted;
    std::filesystem::create_directory(mounted.path() + "/QLM");
    // A file with the same name lies in both folders, and its content tells which folder was
    // searched first.
    for (const char* name : {"/packaged.dat", "/both.dat"}) std::ofstream(package.path() + name) << "package";
    for (const char* name : {"/QLM/song.dat", "/QLM/both.dat"}) std::ofstream(mounted.path() + name) << "mounted";
    files().addSearchFolder(package.path());
    connectHost(nullptr);
    EXPECT_TRUE(callbacks::isSoundFIleExist("packaged.dat"));
    EXPECT_FALSE(callbacks::isSoundFIleExist("song.dat"));
    ASSERT_TRUE(files().exists("food burn.mp3"));
    EXPECT_FALSE(callbacks::isSoundFIleExist("food burn.mp3")) << "a stand-in tone is no file";

    callbacks::getMountFilePath(mounted.path());
    // No step has passed since the folder was reported, yet the sound question knows it already.
    // What the game itself reads is checked after a step.
    EXPECT_TRUE(callbacks::isSoundFIleExist("song.dat"));
    EXPECT_TRUE(callbacks::isSoundFIleExist("packaged.dat"));
    pass(0.1f);
    EXPECT_EQ(files().read("packaged.dat"), "package");
    EXPECT_EQ(files().read("both.dat"), "mounted");
    EXPECT_TRUE(settings().getBool("isObbLoaded"));
}

using SavedHostCallbacks = SavedGame;

TEST_F(SavedHostCallbacks, writeAllThatOneReportChangesTogether) {
    connectHost(nullptr);
    settings().setString("TempItem", "SpinVideo");
    // The request is on the disk before the report comes, so whatever a copy lacks later is a
    // change made by the report.
    settings().flush();
    // This runs in the middle of the report. The flag is already set in memory, but a copy of the
    // save folder doesn't have it yet.
    upward().addAchievementWatchAds = [&] {
        EXPECT_TRUE(settings().getBool("SpinVideo"));
        EXPECT_FALSE(afterKill()->getBool("SpinVideo"));
        settings().setInt("videos", 1);
        settings().flush();
    };

    callbacks::getReward(1);
    // One step carries out the whole report, and after it the flag and the hook's own value are
    // both on the disk.
    engine->step(0.1f);
    const auto kept = afterKill();
    EXPECT_TRUE(kept->getBool("SpinVideo"));
    EXPECT_EQ(kept->getInt("videos"), 1);
}

}  // namespace
