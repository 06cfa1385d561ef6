/*
 * Runs the first start and later starts of the game and checks what the settings hold afterwards.
 * splash() performs the two startup steps, launch() followed by splash() stands for starting
 * again, and afterKill() hands back a settings object to compare with. The tests share one
 * pattern: start, change something, start again, then look for gifts handed out twice or progress
 * that got lost.
 */
#include "foundation/app/startup.h"

#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "tests/foundation/saved_game.h"

namespace {

class Startup : public SavedGame {
protected:
    void splash() {
        InitDefaultConfiguration();
        LoadCommonPlists();
    }
};

TEST_F(Startup, ANewPlayerGetsTheFirstBelongingsAndTheFirstTruck) {
    splash();
    const auto saved = afterKill();
    const std::pair<const char*, int> expected[] = {
        {"GameCoin", 50},          {"GameDiamond", 10},       {"GameTools", 100},        {"HGameHearts", 5},
        {"GameCoinUpdateNew1", 0}, {"LanguageID", 0},         {"HCandyStorage", 1},      {"NumOfCandy", 5},
        {"Power_Counter_5005", 3}, {"Power_Counter_5006", 3}, {"Power_Counter_5007", 3}, {"UDReachTruckNew", 35},
    };
    for (const auto& [key, value] : expected) EXPECT_EQ(saved->getInt(key), value) << key;
    // Truck 35 alone starts open, while every truck in the sequence starts at reached level 1.
    for (const int truck : TruckSequence) {
        EXPECT_EQ(getTruckStatus(truck), truck == 35 ? 1 : 0);
        EXPECT_EQ(getReachLevel(truck), 1);
    }
}

TEST_F(Startup, TheSecondLaunchGivesNothingAndKeepsEverything) {
    splash();
    DECCoin(20);
    DECHearts(1);
    setReachLevel(35, 4);
    setTruckStatus(3, 1);
    engine->settings.setInt("UDTopLevelNew", 4);
    engine->settings.setBool("SpinVideo", true);

    launch();
    splash();
    // 50 coins less 20 leave 30, and 5 hearts less 1 leave 4. A repeated gift would show up in
    // either sum.
    EXPECT_EQ(getCoin(), 30);
    EXPECT_EQ(getHearts(), 4);
    EXPECT_EQ(getBooster(5005), 3);
    EXPECT_EQ(getReachLevel(35), 4);
    EXPECT_EQ(getTruckStatus(3), 1);
    EXPECT_EQ(engine->settings.getInt("UDTopLevelNew"), 4);
    EXPECT_FALSE(engine->settings.getBool("SpinVideo"));
    EXPECT_EQ(getPurchaseCoin(), 20) << "or the cloud would bring them back";
}

TEST_F(Startup, AKillInTheMiddleLosesNothingAndGivesNothingTwice) {
    std::unique_ptr<Settings> between;
    // The hook runs inside splash(). The snapshot must already have isFirstStart off and the 50
    // coins in it, but not the coin added just before.
    upward().atLaunch = {[&] {
        INCCoin(1);
        between = afterKill();
    }};
    splash();
    EXPECT_FALSE(between->getBool("isFirstStart"));
    EXPECT_EQ(between->getInt("GameCoin"), 50);

    // Without this the second splash() would run the lambda again and add another coin.
    upward().atLaunch.clear();
    launch();
    engine->settings.setBool("isFirstStart", false);  // as the kill left it
    splash();
    EXPECT_EQ(getCoin(), 50);
    EXPECT_EQ(getBooster(5005), 3);
}

TEST_F(Startup, VolumesOfTheLastGameComeBackWithinTheirRange) {
    engine->settings.setFloat("MusicUserPref", 0.25f);
    // Text that reads as not-a-number slips through plain comparisons against a range, so the
    // volume has to end at 1 instead.
    engine->settings.setString("SoundUserPref", "nan");
    splash();
    EXPECT_EQ(music, 0.25f);
    EXPECT_EQ(MusicVolume, 0.25f);
    EXPECT_EQ(EffectVolume, 1);
}

}  // namespace
