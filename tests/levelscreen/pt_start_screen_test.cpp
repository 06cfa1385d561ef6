/*
 * Plays the level screen by pressing nodes found by their text or picture, then checks what is
 * shown and which globals and progress are left for the kitchen. A test sets progress,
 * RunningTruck and WhichLevel first and then calls open(), since the screen starts from them. The
 * choice of a level and its part comes first, then boosters and hearts at Play, and last the
 * upgrade cards and their payment in coins or diamonds.
 */
#include "engine/system.h"
#include "engine/text.h"
#include "events/achievements/achievements.h"
#include "events/daily_tasks/daily_tasks.h"
#include "foundation/progress/items.h"
#include "foundation/progress/timers.h"
#include "leveldata/goals.h"
#include "leveldata/ptglv.h"
#include "levelplay/play_scene.h"
#include "levelscreen/upgrade_card.h"
#include "tests/levelscreen/level_screen_game.h"

// A truck's levels, boosters and kitchen as a player uses them.
class PTStartScreenTest : public LevelScreenGame {
protected:
    static const Scene* shown() { return stage().scene(); }
    static bool inKitchen() { return dynamic_cast<const PlayScene*>(shown()->children().front().get()) != nullptr; }
    void scrollToTheFirstLevels() {
        // One finger drags from y 400 to y 100 in a single move, and the wait lets the list come
        // to rest before a button is pressed.
        stage().touchBegan(0, {300, 400});
        stage().touchMoved(0, {300, 100});
        stage().touchEnded(0, {300, 100});
        pass(1.5f);
    }
    // Every booster is open, and the tea party has come to its eleventh level.
    void goFar() {
        // Call this before open(). The eleventh level of truck 3 is numbered 21 on the screen,
        // beyond the 15 at which boosters unlock.
        setTruckStatus(3, 1);
        setReachLevel(35, 10);
        setReachLevel(3, 11);
        setTruckStatus(4, 1);
        setReachLevel(4, 9);
        RunningTruck = 3;
        WhichLevel = 11;
    }
};

TEST_F(PTStartScreenTest, ANewPlayerTapsPlayAndIsInTheKitchen) {
    const Node& screen = open();
    EXPECT_TRUE(find(&screen, "Level 1-1"));
    EXPECT_TRUE(find(&screen, "28 Coins"));
    for (const auto& [locked, levelsBefore] : {std::pair{"2", "1"}, {"5", "1 - 4"}}) {
        press(&screen, locked);
        pass(1);
        EXPECT_TRUE(find(&screen, std::string("Complete Levels: ") + levelsBefore));
        press(&screen, "OK");
        pass(1);
    }
    EXPECT_TRUE(find(&screen, "Level 1-1"));
    press(&screen, "Play");
    // A second tap lands while the first is still on its way to the kitchen, which appears within
    // the next second.
    tap(*find(&screen, "Play"));
    EXPECT_FALSE(inKitchen());
    pass(1);
    ASSERT_TRUE(inKitchen());
    EXPECT_EQ(LevelGoalValue, (std::vector{28, 5}));
    EXPECT_EQ(getHearts(), mostHearts) << "playing costs none";
}

TEST_F(PTStartScreenTest, ChoosesThePartThatComesNext) {
    goFar();
    for (int level = 1; level <= 10; ++level) setNumberOfStar(3, level, 3);
    // The part follows the stars already won: one star leads to part 2, two stars to part 3, and
    // more stay at 3. With two stars level 7 is hard while level 8 is not. With three stars level
    // 9 has an extra shift while level 10 has none, and a fourth star ends it.
    const struct {
        int level, stars, subLevel;
        bool hard, extraShift;
    } cases[] = {
        {1, 1, 2, false, false}, {7, 2, 3, true, false},  {8, 2, 3, false, false},
        {9, 3, 3, false, true},  {9, 4, 3, false, false}, {10, 3, 3, false, false},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(testing::Message() << "level " << c.level << " with " << c.stars << " stars");
        // The setting is written directly, for level 7 under Truck_3_Level_7. The round ends by
        // restoring three stars and level 11, so that the next one starts from the same progress.
        settings().setInt(formatted("Truck_3_Level_%d", c.level), c.stars);
        const Node& screen = open();
        EXPECT_EQ(WhichLevel, 11) << "where the map or the results left it";
        scrollToTheFirstLevels();
        press(&screen, std::to_string(10 + c.level));
        EXPECT_EQ(WhichLevel, c.level);
        EXPECT_EQ(WhichSubLevel, c.subLevel);
        EXPECT_EQ(IsHardLevelEnable, c.hard);
        EXPECT_EQ(IsExtraShiftEnable, c.extraShift);
        EXPECT_TRUE(find(&screen, formatted("Level %d-%d", 10 + c.level, c.subLevel)));
        settings().setInt(formatted("Truck_3_Level_%d", c.level), 3);
        WhichLevel = 11;
    }
}

TEST_F(PTStartScreenTest, TickedBoostersAreSpentAtPlay) {
    const Node* screen = &open();
    press(screen, "PT_NSSLSBoostLock.png");
    EXPECT_TRUE(find(screen, "Boosters Will Be Unlocked At Level 15"));

    goFar();
    for (const int booster : {5002, 5008}) addBooster(booster, 2);
    screen = &open();
    const char* const noBurning = "PT_NSSLSBoost1_1.png";
    const char* const doubleCoins = "PT_NSSLSBoost3_1.png";
    // The first tile is ticked, unticked and ticked again, so it ends up last in the list: 5008
    // comes before 5002.
    for (const char* const tile : {noBurning, doubleCoins, noBurning, noBurning}) press(screen, tile);
    EXPECT_EQ(getBooster(5002), 2) << "until the level begins";
    press(screen, "Play");
    pass(1);
    ASSERT_TRUE(inKitchen());
    EXPECT_EQ(PTGLV::instance().getEnableBoosters(), (std::vector{5008, 5002}));
    EXPECT_EQ(getBooster(5002), 1);
    EXPECT_EQ(getBooster(5008), 1);
    constexpr int fiveTimes = 6;
    EXPECT_EQ(getAchievementPercentage(fiveTimes), 0) << "only what is used in a level counts for the truck's rewards";
}

TEST_F(PTStartScreenTest, AnEmptyBoosterLeadsToTheShop) {
    goFar();
    INCDiamond(100);
    settings().setBool("BoosterFreeCollect3", true);
    const Node& screen = open();
    press(&screen, "PT_NSSLSBoost2_1.png");
    pass(0.6f);
    // Going up from the name to its parent keeps the price search on that booster's card.
    press(find(&screen, "Insta Cook")->parent(), "100");
    pass(0.3f);
    press(&screen, "NWDCClose.png");
    pass(0.5f);
    EXPECT_TRUE(find(find(&screen, "PT_NSSLSBoost2_1.png"), "3"));
    // The first press led to the shop because there was nothing to tick. Now there are three, so
    // this one ticks the tile and Play leaves two.
    press(&screen, "PT_NSSLSBoost2_1.png");
    press(&screen, "Play");
    EXPECT_EQ(getBooster(5003), 2);
}

TEST_F(PTStartScreenTest, WithoutHeartsThePlayerWaits) {
    std::time_t now = 1'700'000'000;
    setWallClock([&now] { return now; });
    DECHearts(mostHearts);
    // Ten minutes have gone and 20:00 remain, so a heart takes 30 minutes. The clock reads this
    // variable and stands still during pass().
    now += 600;
    const Node& screen = open();
    press(&screen, "Play");
    pass(1);
    EXPECT_TRUE(find(screen.child(12356), "20:00"));
    press(&screen, "NWHG_Close.png");
    pass(1.5f);
    EXPECT_FALSE(inKitchen());
    setTimerStatus(dailyHeartsSlot, true);
    press(&screen, "Play");
    pass(1);
    EXPECT_TRUE(inKitchen());
}

TEST_F(PTStartScreenTest, ACardShowsTheNextLevelOrWhenItOpens) {
    CMNCfgOnLevelScreen(RunningTruck = 8);
    const struct {
        int item, level;
        const char* text;
    } cases[] = {
        {1, 1, "Cooking Speed 5 s\nPlaces 2\nBurning Speed 19 s"},
        {1, 2, "Cooking Speed 3 s\nPlaces 3\nBurning Speed 18 s"},
        {1, 3, "MAX"},
        {3, 1, "Cooking Speed 5 s\nPlaces 2"},  // juice doesn't burn
        {7, 1, "Coins 9"},
        {7, 1, "Upgrade will be available at level 204"},
        {1, 0, "Upgrade will be available at level 203"},
    };
    for (const auto& [id, level, text] : cases) {
        Item item = CMNGetItemDetails(id);
        item.level = level;
        // The card lives until the end of this expression, long enough as the macro keeps just
        // whether something was found.
        EXPECT_TRUE(find(std::make_unique<UpgradeCard>(item, [] {}).get(), text)) << item.name << " " << level;
    }
}

TEST_F(PTStartScreenTest, EveryWordOnACardIsLargeEnoughToRead) {
    // A lambda cannot name itself, so it is handed in as self. Nodes that are not Text count as
    // 100 points, so the result is the smallest text in the whole subtree, or 100 at most.
    const auto smallest = [](const auto& self, const Node& node) -> float {
        const auto* const text = dynamic_cast<const Text*>(&node);
        float points = text ? text->shownPoints() : 100;
        for (const auto& part : node.children()) points = std::min(points, self(self, *part));
        return points;
    };
    for (const int truck : TruckSequence) {
        // CMNGetItemDetails takes an id alone, so the truck is configured before its items are
        // read.
        CMNCfgOnLevelScreen(RunningTruck = truck);
        for (int id = ItemStart; id <= ItemEnd; ++id) {
            Item item = CMNGetItemDetails(id);
            for (item.level = 0; item.level <= item.highestLevel(); ++item.level) {
                const UpgradeCard card(item, [] {});
                EXPECT_GE(smallest(smallest, card), 15) << item.name << " " << item.level << " of truck " << truck;
            }
        }
    }
}

TEST_F(PTStartScreenTest, AnUpgradeIsPaidOnceAndCountsAtOnce) {
    setReachLevel(35, 4);
    INCCoin(500);
    INCDiamond(3);
    const Node& screen = open();
    EXPECT_TRUE(find(&screen, "UpgradeMark.png"));
    press(&screen, "Upgrade");
    EXPECT_EQ(find(&screen, "698"), nullptr) << "the sausage comes later";

    Node* const eggs = find(&screen, "198");
    ASSERT_TRUE(eggs);
    // Taken once, before buying, because the price may vanish with the upgrade while the taps go
    // on at the same place.
    const Vec2 price = eggs->worldPoint({eggs->size().width / 2, eggs->size().height / 2});
    for (int i = 0; i < 60; ++i) {
        tap(price);
        pass(1.0f / 60);
    }
    EXPECT_EQ(getItemLevel(35, 0), 2);
    EXPECT_EQ(CMNGetItemDetails(0).price(), 7);
    EXPECT_EQ(getCoin(), 302);
    EXPECT_TRUE(find(&screen, "MAX"));
}

TEST_F(PTStartScreenTest, DiamondsStandInForMissingCoins) {
    setReachLevel(35, 4);
    INCCoin(257);
    INCDiamond(6);
    const Node& screen = open();
    press(&screen, "Upgrade");
    press(&screen, "397");  // 140 coins are missing: 7 diamonds
    EXPECT_TRUE(find(&screen, "You do not have enough diamond."));
    pass(1);
    press(&screen, "OK");
    pass(1.5f);
    press(screen.child(1217), "NWDCClose.png");
    pass(0.5f);
    EXPECT_EQ(getCoin(), 257);

    press(find(&screen, "Egg Fry Plate"), "UpgradeButtonDiamond.png");  // 41 coins are missing
    EXPECT_EQ(getItemLevel(35, 1), 2);
    EXPECT_EQ(getCoin(), 0);
    EXPECT_EQ(getDiamond(), 4);
    // Counted are the 257 coins really spent, not the price of 298; the missing 41 cost two of the
    // six diamonds.
    EXPECT_EQ(getDailyChallangeValue(6), 257);
}

TEST_F(PTStartScreenTest, OneMissingCoinCostsAWholeDiamond) {
    setReachLevel(35, 4);
    INCCoin(197);
    INCDiamond(3);
    const Node& screen = open();
    press(&screen, "Upgrade");
    press(&screen, "UpgradeButtonDiamond.png");  // the eggs cost 198
    EXPECT_EQ(getItemLevel(35, 0), 2);
    EXPECT_EQ(getDiamond(), 2);
}
