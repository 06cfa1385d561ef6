/*
 * Prepares the shared pictures, the volumes and the saved progress for a launch, mostly by writing
 * the tables of keys and values at the top into the settings. InitDefaultConfiguration has to run
 * before LoadCommonPlists: it knows a new player by the missing "isFirstStart", which
 * LoadCommonPlists then sets. LoadDefaultPlistOnce lets LoadCommonPlists do its work once in a
 * run, and also tells mountPackage whether artwork and texts were already loaded and must be asked
 * for again.
 */
#include "foundation/app/startup.h"

#include "engine/engine.h"
#include "engine/mount.h"
#include "engine/particles.h"
#include "engine/system.h"
#include "foundation/app/truck_packs.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"

#include <utility>

namespace {

using Number = std::pair<const char*, int>;

// Written over whatever the settings hold, unlike onceForEveryone, which only fills in keys that
// are absent. So giving these to a player who has progress resets the balances listed here.
constexpr Number firstBelongings[] = {
    {"GameCoin", 50},          {"GameDiamond", 10},       {"GameTools", 100},        {"HGameHearts", mostHearts},
    {"Power_Counter_5005", 3}, {"Power_Counter_5006", 3}, {"Power_Counter_5007", 3}, {"HCandyStorage", 1},
    {"UserForRedesign5", 2},  // no early version's levels to carry over
};

// The flags are stored as the number 1. Having "isFirstResetSync" set from the start keeps
// welcomeBack from ever running its three resets for a player who began with this table.
constexpr Number firstLaunch[] = {{"OffereDayCounter", 1}, {"ActiveDailyChallenge", true}, {"isFirstResetSync", true}};
constexpr const char* dayOfFirstLaunch[] = {"InstallDate", "ChangeDailyReward", "PrevDaySaveDailyReward"};

// What friends see of the player, and the lollipops, for players who don't have them yet.
constexpr Number onceForEveryone[] = {
    {"UDTopLevelNew", 1}, {"UDReachTruckNew", 35}, {"UDReachTruckLevelNew", 1},
    {"NumOfCandy", 5},    {"CandyLevelCommon", 1},
};

// What only means something until the game is closed.
constexpr const char* offAtLaunch[] = {
    "isSavedUserData",
    "SecondChanceVideo",
    "RoundReward",
    "isFileDownloadSuccess",
    "DailyRewardDouble",
    "VideoForReward",
    "isRewardValueset",
    "VideoForHeart",
    "DoubleCoins",
    "VideoForInApp",
    "VideoFor2x",
    "SpinVideo",
    "FreePlay",
    "CheckIsNewVersionOfAppInstalled",
    "isReadyForDailyReward",
    "RecommendOnFailCount",
    "isStartAutoOpenComplete",
    "isStartAutoOpenFail",
    "LevelPlayCount",
    "RateUSLevelCount",
    "onSharedSuccessCB",
    "FBInitOnce",
    "AutoVideoDiamondOnce",
    "AutoVideoCoinOnce",
    "isReadAllOnc",
    "FullADRequest",
    "IsAllEventResLoad",
    "SecondChanceVideoCompleteCounter",
    "PlayedLevelForMystery",
    "PlayedLevelForOffer",
    "IsAdLoadReqFirstTime",
};
constexpr Number everyLaunch[] = {{"isFirstTimePlay", true}, {"UserCountryTier", 1}, {"InterstialDisplayTime", 900},
                                  {"DifficultyMode", 1},     {"Scale_Ratio", 1},     {"Ad_Gravity_Bottom", true},
                                  {"AdScaleRatio", 1}};

template <class Table>
void write(const Table& numbers) {
    for (const auto& [key, value] : numbers) settings().setInt(key, value);
}

// Answers true the first time it is asked on this installation.
bool isFirstTime(const std::string& key) {
    // Asking also marks the key, so a second call answers false even if the caller did nothing
    // with the first answer.
    if (settings().getBool(key)) return false;
    settings().setBool(key, true);
    return true;
}

void welcomeNewPlayer() {
    write(firstLaunch);
    // Only the day of the month is kept, 1 to 31, without month or year.
    const int today = localTime(wallClock()).tm_mday;
    for (const auto* key : dayOfFirstLaunch) settings().setInt(key, today);
}

void welcomeBack() {
    // The value 2 comes with the first belongings and is left alone; anything else, a missing
    // value included, becomes 1.
    if (settings().getInt("UserForRedesign5") != 2) settings().setInt("UserForRedesign5", 1);
    if (!isFirstTime("isFirstResetSync")) return;
    ResetPurchaseCoin();
    ResetPurchaseDiamond();
    ResetPurchaseTools();
}

void completeBelongings() {
    for (const auto& [key, value] : onceForEveryone) {
        // Tests whether the key exists, not its value, so a player who has used up the lollipops
        // and stands at 0 isn't given 5 again.
        if (!settings().has(key)) settings().setInt(key, value);
    }
    setTruckStatus(TruckSequence.front(), 1);
}

void restartOldTimers() {
    for (int slot = 1; slot <= 4; ++slot) {
        if (getTimerStatus(slot)) SaveTimeCommon(slot);
    }
}

void forgetLastLaunch() {
    for (const auto* key : offAtLaunch) settings().setBool(key, false);
    // These flags have one key for each truck, so they are built here instead of standing in the
    // table.
    for (int truck = 1; truck <= lastTruck; ++truck) {
        settings().setBool(formatted("isResLoadedForTruck_%d", truck), false);
    }
    write(everyLaunch);
}

void loadSharedSheets() {
    for (const auto* sheet : {"MainScreen1-1.plist", "NW_UI-1.plist", "NW_UI-2.plist"}) loadSheet(sheet);
}

void loadKitchenArtwork() {
    DHCommonSteam = Particles::describe("DHCommonSteam.plist");
    DHCommonSteamBurn = Particles::describe("DHCommonSteamBurn.plist");
    CMNSteam = Particles::describe("CMNSteam.plist");
    CMNBurn = Particles::describe("CMNBurn.plist");
    loadSheet("ReTruck35-1.plist");
}

}  // namespace

void InitDefaultConfiguration() {
    loadSharedSheets();
    forgetLoadedPacks();
    readVolumes();
    // Either flag marks a player who has started before; only when both are unset are the
    // belongings given.
    if (!settings().getBool("isFirstStart") && !settings().getBool("isFirstStart2")) giveFirstBelongings();
}

void giveFirstBelongings() {
    // Gathers the flushes of everything called below into one write.
    const OneFlush together;
    write(firstBelongings);
    completeBelongings();
    settings().flush();
    IsUpdateGDataBase = true;
}

void LoadCommonPlists() {
    // Tests and sets the guard in one go. From here on mountPackage also loads again what a newly
    // mounted folder may replace.
    if (std::exchange(LoadDefaultPlistOnce, true)) return;
    loadKitchenArtwork();

    const OneFlush together;
    // The answer picks the branch and sets the flag, so the next launch takes the other one. The
    // new player's coins and tools were already given by InitDefaultConfiguration.
    if (isFirstTime("isFirstStart")) {
        welcomeNewPlayer();
    } else {
        welcomeBack();
    }
    LanguageID = settings().getInt("LanguageID");
    DifficultyMode = 1;
    if (isFirstTime("isFirstNewYear")) restartOldTimers();
    forgetLastLaunch();
    completeBelongings();
    // The hooks run after the old flags are cleared and the missing belongings filled in, so they
    // see this launch's values; the flush below covers their changes too.
    for (const auto& launch : upward().atLaunch) launch();
    settings().flush();
    // The last game may have ended before its changes reached the cloud.
    IsUpdateGDataBase = IsUpdateTDataBase = true;
}

void loadTranslations() { Multi2 = files().readPropertyList("MultiLanguage.plist"); }

void mountPackage(const std::string& folder) {
    mount(folder);
    // Before the first loading the mount is enough, since the start-up has yet to read its files.
    // Afterwards the shared sheets, the steam and the texts are asked for again, and the trucks'
    // loaded flags are cleared so that loadTruckResource asks for their sheets again as well.
    if (!LoadDefaultPlistOnce) return;
    loadSharedSheets();
    loadKitchenArtwork();
    loadTranslations();
    forgetLoadedPacks();
}
