/*
 * Plays the truck map by taps and reads the result from the nodes on the stage and from the saved
 * progress. A map is built anew by each enter(), so tests first set stars, trucks, money or timers
 * and then enter to see what the map makes of them. find() looks a thing up by its text or
 * picture, and press() taps it and gives the map time to react. The setting
 * isLevelAutoOpenComplete tells the map that the player comes from a level.
 */
#include "engine/sprite.h"
#include "engine/system.h"
#include "engine/text.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/aleart_msg_common.h"
#include "levelscreen/connect_level_screen.h"
#include "tests/support/game.h"
#include "truckmap/connect_truckmap.h"
#include "truckmap/truck_selection.h"
#include "trucks/all_trucks.h"

#include <string_view>

// The map as a player uses it. Trucks 35, 3, 4 and 2 stand first, with 10, 20, 30 and 30 levels.
class TruckMapTest : public GameTest {
protected:
    TruckMapTest() {
        setWallClock([this] { return now; });
        addSharedStandIns();
        connectTruckMap();
        addAllTrucks();
        connectLevelScreen();
        // Stands in for the main screen, so that leaving the map can be told by the scene's name.
        upward().MainScreen = [] {
            auto menu = std::make_unique<Scene>();
            menu->setName("Menu");
            return menu;
        };
        setTruckStatus(35, 1);
    }
    ~TruckMapTest() override { setWallClock({}); }

    void enter(int truck = 35) {
        stage().show(upward().TruckMap(truck));
        pass(0.1f);
    }
    // The map must be the scene's first child, or the cast throws. The reference is good only
    // until the next enter().
    static TruckSelection& map() { return dynamic_cast<TruckSelection&>(*stage().scene()->children().front()); }
    static Node* levels() { return map().child(12317); }

    // Three stars on a level earn its key. The reached level is one further, so 3 keys lead to
    // level 4, and 10 keys on a truck with 10 levels mean that it is finished.
    static void winKeys(int truck, int keys) {
        for (int level = 1; level <= keys; ++level) setNumberOfStar(truck, level, 3);
        setReachLevel(truck, keys + 1);
    }

    // What carries this text, or the picture of this name.
    static Node* find(std::string_view what, const Node* below = stage().scene()) {
        for (const auto& part : below->children()) {
            const auto* text = dynamic_cast<const Text*>(part.get());
            if (text && text->text().find(what) != std::string::npos) return part->parent();
            const auto* sprite = dynamic_cast<const Sprite*>(part.get());
            if (sprite && sprite->picture().name == what) return part.get();
            if (Node* const found = find(what, part.get())) return found;
        }
        return nullptr;
    }
    void press(std::string_view what) {
        Node* const button = find(what);
        ASSERT_TRUE(button) << what;
        tap(*button);
        pass(0.8f);
    }

    std::time_t now = 1'700'000'000;
};

TEST_F(TruckMapTest, AnOpenTruckShowsItsLevels) {
    winKeys(35, 3);
    // Another truck to begin with, so that the 35 checked later must come from the tap.
    RunningTruck = 5;
    enter();
    Node* const sign = find("Winter Wonder");
    tap(*sign);
    // The second tap comes before the levels have opened and must not disturb the first.
    tap(*sign);
    pass(1);
    ASSERT_TRUE(levels());
    EXPECT_EQ(RunningTruck, 35);
    EXPECT_EQ(WhichLevel, 4);
    press("NWRateClose.png");
    pass(1);
    EXPECT_FALSE(levels());
}

TEST_F(TruckMapTest, TheLastKeyOpensTheNextTruck) {
    // Nine keys of ten are not enough: the next truck stays closed and a tap on it shows no
    // levels.
    winKeys(35, 9);
    enter();
    pass(2);
    EXPECT_EQ(getTruckStatus(3), 0);
    press("Tea Party");
    press("NWRateClose.png");
    EXPECT_FALSE(levels());

    winKeys(35, 10);
    settings().setBool("isLevelAutoOpenComplete", true);
    enter();
    EXPECT_EQ(getTruckStatus(3), 1) << "it is the player's before the lock falls";
    EXPECT_EQ(getTruckStatus(4), 0);
    pass(3);
    EXPECT_FALSE(levels()) << "the new truck is to be seen";
    press("Tea Party");
    EXPECT_TRUE(levels());
    EXPECT_EQ(RunningTruck, 3);
}

TEST_F(TruckMapTest, DiamondsOpenTheNextTruckOnce) {
    const int price = getEarlyUnlockDaimond(3);
    // One diamond short, so no amount of tapping may open the truck or take anything.
    INCDiamond(price - 1);
    enter();
    const auto hammerOnPrice = [&] {
        press("Tea Party");
        const Node* const offer = map().child(12318);
        ASSERT_TRUE(offer);
        const Node* const button = find(std::to_string(price), offer);
        const Vec2 place = button->worldPoint({button->size().width / 2, button->size().height / 2});
        // Taps the same place 90 times, once a frame for a second and a half. The place is worked
        // out beforehand because the button may be gone after the first tap.
        for (int i = 0; i < 90; ++i) {
            tap(place);
            pass(1.0f / 60);
        }
    };
    hammerOnPrice();
    EXPECT_EQ(getDiamond(), price - 1);
    EXPECT_EQ(getTruckStatus(3), 0);
    EXPECT_TRUE(find("You do not have enough diamond."));

    // Now there is exactly enough for truck 3 and truck 4. If a later tap bought again, the
    // diamonds would fall below the price of truck 4.
    INCDiamond(1 + getEarlyUnlockDaimond(4));
    enter();
    hammerOnPrice();
    EXPECT_EQ(getDiamond(), getEarlyUnlockDaimond(4));
    EXPECT_EQ(getTruckStatus(3), 1);
    EXPECT_EQ(getTruckStatus(4), 0);
    pass(2);
    press("Tea Party");
    EXPECT_TRUE(levels());
}

TEST_F(TruckMapTest, TwoFingersOpenOnePopup) {
    enter();
    const Rect stand = find("Tea Party")->toWorld().box({100, 50});
    // Both fingers are down before either is lifted, so each could open a popup. Closing one must
    // leave none behind it.
    for (const int finger : {0, 1}) stage().touchBegan(finger, stand.centre());
    for (const int finger : {0, 1}) stage().touchEnded(finger, stand.centre());
    pass(1);
    ASSERT_TRUE(map().child(12318));
    press("NWRateClose.png");
    EXPECT_FALSE(map().child(12318));
}

TEST_F(TruckMapTest, SelectsWhereThePlayerGoesOn) {
    struct Case {
        std::vector<int> open, finished;
        int selected;
    };
    // Progress is not reset between the cases. In the last one truck 4 is still finished from the
    // case before, so with 35 and 3 finished too the choice moves on to truck 2.
    for (const Case& c :
         {Case{{35}, {}, 35}, Case{{35, 3, 4}, {}, 4}, Case{{35, 3, 4}, {4}, 3}, Case{{35, 3}, {35, 3}, 2}}) {
        for (const int truck : c.open) setTruckStatus(truck, 1);
        for (const int truck : c.finished) winKeys(truck, getTruckLevels(truck));
        enter();
        pass(2);
        for (const int truck : {35, 3, 4, 2}) {
            // Of these four pictures, just that of the selected truck may move.
            EXPECT_EQ(find(formatted("MapTruck%d.png", truck))->moving(), truck == c.selected) << truck;
        }
    }
}

TEST_F(TruckMapTest, TellsWhereMissingKeysAre) {
    enter();
    press("MapKey.png");
    EXPECT_TRUE(find("Win levels to earn keys."));

    // With one star on each level there are stars still to win. The hint names places as level and
    // part: 6-2 is part 2 of level 6.
    for (int level = 1; level <= 10; ++level) setNumberOfStar(35, level, 1);
    setReachLevel(35, 10);
    enter();
    press("MapKey.png");
    EXPECT_TRUE(find("Winter Wonder\n6-2  7-2  8-2  9-3"));
    press("OK");
    press("Winter Wonder");
    EXPECT_EQ(WhichLevel, 6) << "Play leads to the first of them";
}

TEST_F(TruckMapTest, ALevelLeadsBackToTheLevels) {
    setTruckStatus(3, 1);
    winKeys(35, 5);
    enter();
    press("Winter Wonder");
    // Together with the setting, this is what the map finds after a level of truck 35.
    WhichLevel = 2;
    settings().setBool("isLevelAutoOpenComplete", true);
    enter();
    pass(1);
    EXPECT_TRUE(levels());
    EXPECT_EQ(RunningTruck, 35);
    EXPECT_EQ(WhichLevel, 2) << "as the results left it";
    // The setting is used up by the first entry, so entering once more shows the map without
    // levels.
    enter();
    pass(1);
    EXPECT_FALSE(levels());

    EXPECT_EQ(RunningTruck, 3) << "without a level before, the selected truck is the running one";

    // With the truck's last key the next one is to be played.
    press("Winter Wonder");
    // The tenth key opens the next truck, so the levels of truck 35 must not come up even after a
    // level.
    winKeys(35, 10);
    settings().setBool("isLevelAutoOpenComplete", true);
    enter();
    pass(1);
    EXPECT_FALSE(levels());
}

TEST_F(TruckMapTest, HeartsGrowBackInSight) {
    INCHearts(mostHearts);
    DECHearts(2);
    enter();
    EXPECT_TRUE(find("30:00"));
    // A heart takes 30 minutes, or 1800 seconds; after 1750 of them 50 are left.
    now += 1750;
    pass(1);
    EXPECT_TRUE(find("00:50"));
    press("NWUTPHeart.png");
    EXPECT_TRUE(find("Time To Next Energy 00:50"));
    press("OK");
    // The 1800 seconds are full: 5 hearts less 2 plus 1 make 4, and the countdown starts again for
    // the last one.
    now += 50;
    pass(1);
    EXPECT_EQ(getHearts(), 4);
    EXPECT_TRUE(find("30:00"));

    SaveTimeCommon(unlimitedHeartsSlot);
    // Unlimited hearts last 1800 seconds as well, so 10 remain here, and the timer must end when
    // they are over.
    now += 1790;
    pass(1);
    EXPECT_TRUE(find("00:10"));
    now += 10;
    pass(1);
    EXPECT_FALSE(getTimerStatus(unlimitedHeartsSlot));

    // The clock is not moved this time; the 1800 given here makes the time already over when the
    // map opens.
    SaveTimeCommon(unlimitedHeartsSlot, 1800);
    enter();
    EXPECT_FALSE(find("∞")) << "they ran out while the player was away";
}

TEST_F(TruckMapTest, TheBackKeyLeadsHome) {
    enter();
    press("Winter Wonder");
    // The first press of the back key only closes the levels; the second one leaves the map.
    stage().backKey();
    pass(1.5f);
    EXPECT_FALSE(levels());
    stage().backKey();
    pass(1);
    EXPECT_EQ(stage().scene()->name(), "Menu");
}

TEST_F(TruckMapTest, APopupTakesThePlaceOfTheLevelsForAWhile) {
    enter();
    press("Winter Wonder");
    map().OpenPopup(popup::update);
    // The second request must not stack another popup, as a single close has to bring the levels
    // back.
    map().OpenPopup(popup::update);
    pass(1);
    EXPECT_FALSE(levels());
    EXPECT_TRUE(map().child(popup::update));
    press("NWRateClose.png");
    pass(1);
    EXPECT_FALSE(map().child(popup::update));
    EXPECT_TRUE(levels());
}

TEST_F(TruckMapTest, TheRoadGoesOnOnASecondPage) {
    enter();
    EXPECT_TRUE(find("Carnival Party"));
    EXPECT_FALSE(find("Coconut Party"));
    // Truck 21 stands on the second page, so entering with it opens the map there.
    enter(21);
    EXPECT_TRUE(find("Coconut Party"));
    EXPECT_TRUE(find("Hawaii Party"));
    const Node* const sign = find("TruckMapSignpost.png");
    tap(sign->worldPoint({sign->size().width / 2, -22}));  // the words below it
    pass(0.8f);
    EXPECT_TRUE(find("Winter Wonder"));
}
