/*
 * Checks the events that live on the map: the strip of event rows, their popups, and the gifts of
 * the pots, the signature dish, the ice cream and the aquarium. The tests fill an event by setting
 * its counters, open its row and tap the gift. The rule behind most checks is that a gift is paid
 * at the tap, before any box opens or anything flies, so belongings are compared before and after
 * the animation. Event ends are reached by moving now.
 */
#include "engine/sprite.h"
#include "events/achievements/achievements.h"
#include "events/aquarium/orders.h"
#include "events/delivery_box/pots.h"
#include "events/dice_board/dice_board.h"
#include "events/ice_cream/flowers.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/taps.h"
#include "results/level_complete.h"
#include "tests/game/event_map.h"

namespace {

constexpr auto finished = "You have finished this event and will open again when you unlock new restaurant.";

// Counts the visible sprites below a node whose picture name starts with the given text, through
// all levels of children.
int countPictures(const std::string& beginning, const Node& below) {
    int found = 0;
    for (const auto& part : below.children()) {
        // Skips the whole branch, so children of a hidden or fully narrowed node don't count
        // either.
        if (!part->visible() || part->scaleX() == 0) continue;
        const auto* const sprite = dynamic_cast<const Sprite*>(part.get());
        found += (sprite && sprite->picture().name.starts_with(beginning)) + countPictures(beginning, *part);
    }
    return found;
}
int countPictures(const std::string& beginning) { return countPictures(beginning, *stage().scene()); }

std::vector<int> aquariumStocks() {
    std::vector<int> stocks;
    for (int kind = 1; kind <= aquariumKinds; ++kind) stocks.push_back(MEventGetItemValue(kind));
    return stocks;
}

class MapEvents : public EventMap {
protected:
    // Waits for the gift box to open, counts its cards and collects them, which pays nothing more.
    int collectGiftBox() {
        // Noted before the box opens, so the caller must already have tapped the gift. Any change
        // after this point would be a second payment.
        const std::vector<int> paid = belongings();
        EXPECT_TRUE(passUntil([] { return find(Window::frontmost(), "Collect") != nullptr; }, 8));
        pass(0.3f);
        const Node& popup = *Window::frontmost();
        // The cards have to be counted before "Collect" is pressed, while the box still shows
        // them.
        const int cards = countPictures("AEGift_", popup) + countPictures("DeliveryBE_Card", popup) +
                          countPictures("SDE_Ingredients", popup);
        press("Collect", 0.3f);
        // The result is ignored on purpose: a second tap may find nothing, and if it does it must
        // not pay again.
        tapText("Collect");
        pass(2);
        EXPECT_FALSE(seeText("REWARD!"));
        EXPECT_EQ(belongings(), paid);
        return cards;
    }
};

TEST_F(MapEvents, TheStripGrowsWithTheTrucksAndCountsDown) {
    enter(2);
    EXPECT_EQ(countPictures("AllEventListScroll_Icon"), 0);
    enter(3);
    EXPECT_TRUE(seePicture(GetEventIconImage(event::deliveryBox)));
    EXPECT_FALSE(seePicture(GetEventIconImage(event::signatureDish)));
    EXPECT_FALSE(seePicture("AllEventListScrollTimer.png"));

    enter(4);
    // The signature dish runs for six days from this entry. The loop then sets the clock back from
    // that end: one second less than a day left shows as 23:59.
    const std::time_t end = now + 6 * day;
    for (const auto& [left, shown] : {std::pair{day, "1d 0h"}, {day - 1, "23:59"}, {0, "Finished"}}) {
        now = end - left;
        pass(0.3f);
        EXPECT_TRUE(seeText(shown)) << shown;
    }
    openRow(event::signatureDish);
    EXPECT_TRUE(seeText(finished));
    dropWindows();

    // A gift that was earned in time is marked, and can still be fetched.
    EXPECT_FALSE(seePicture("AllEventListScroll_Exclamation.png"));
    // The event is over, but this ingredient is now full, so the row gets its mark and opens the
    // popup again.
    setSDEIngredientValue(2, 300);
    pass(1);
    EXPECT_TRUE(seePicture("AllEventListScroll_Exclamation.png"));
    openRow(event::signatureDish);
    EXPECT_EQ(front(), popup::signatureDish);
    dropWindows();

    for (const int ingredient : {1, 2, 3, 4}) {
        setSDEIngredientValue(ingredient, 400);
        openIngredientGift(ingredient);
    }
    // With all four gifts fetched nothing is left to claim, and cooking is not possible after the
    // end.
    openRow(event::signatureDish);
    EXPECT_TRUE(seeText(finished)) << "the dish comes too late";
}

TEST_F(MapEvents, NeitherStripNorSidePanelCoversASignpost) {
    enter(21);
    for (const char* const beyond : {"Coconut Party", "Carnival Party"}) {
        dropWindows();
        press("TruckMapSignpost.png", 5);
        ASSERT_TRUE(seeText(beyond));
    }
}

TEST_F(MapEvents, TheRoadIsPulledAlongBesideTheRowsToo) {
    enter(6);
    const Node& truck = *seePicture(formatted("MapTruck%d.png", TruckSequence[5]));
    // At the height of the row but near the screen's edge, so the touch falls beside the icon.
    const Vec2 beside{5, middleOnStage(*seePicture(GetEventIconImage(event::signatureDish))).y};
    const float before = truck.worldPosition().x;
    engine.stage.touchBegan(0, beside);
    engine.stage.touchMoved(0, beside + Vec2{60, 0});
    EXPECT_NEAR(truck.worldPosition().x, before + 60, 1);
}

TEST_F(MapEvents, TheStripKeepsTapsFromTheTruckBeneathAndARowOpensOnePopup) {
    enter(6);
    // Each round pulls the road 60 further, so different parts of it, trucks included, come to lie
    // beneath the strip.
    for (int x = 0; x < 300; x += 60) {  // wherever the road stands
        engine.stage.touchBegan(0, {600, 100});
        engine.stage.touchMoved(0, {660, 100});
        pass(0.5f);
        engine.stage.touchEnded(0, {660, 100});
        pass(1);
        const Node* const second = seePicture(GetEventIconImage(event::deliveryBox));
        tapAt({5, middleOnStage(*second).y});
        pass(1);
        ASSERT_EQ(front(), 0) << "beside the row";
        // Without waiting the popup isn't up yet, and the other row is tapped in that gap. Only
        // the first tapped row may open.
        press(GetEventIconImage(event::signatureDish), 0);
        ASSERT_EQ(front(), 0);
        tapOn(*second);
        pass(1);
        ASSERT_EQ(front(), popup::signatureDish);
        dropWindows();
    }
}

TEST_F(MapEvents, AWonLevelFeedsEveryEventAndALostOneNone) {
    enter(9);
    for (int i = 1; i <= 4; ++i) {
        // The first pot and the first ingredient are just short of full, 198 of 200 and 395 of
        // 400; the others are full already and can take nothing more.
        DeliveryBoxScoreINC(i, i == 1 ? 198 : 200);
        setSDEIngredientValue(i, i == 1 ? 395 : 300);
    }
    // Sets by hand what a level has gathered: three flowers and three pieces of aquarium item 2.
    const auto playLevel = [] {
        BPE_UserScoreCounter = 3;
        MEvent_UserItemCounter[2] = MEvent_UserScoreCounter = 3;
    };

    // Going straight back to the map without LevelComplete stands for a lost level: what was
    // gathered is dropped, and the stock stays at 2.
    playLevel();
    enterWithTutorial(9);
    EXPECT_EQ(countPictures("MEventOrderIcon"), 0);
    EXPECT_EQ(MEventGetItemValue(2), 2);
    EXPECT_EQ(BPEventGetScore(), 0);

    playLevel();
    now += 30 * day;  // all of them run out during the level
    // The results credit the level even though the events have ended meanwhile. Pot and ingredient
    // stop at 200 and 400, and the aquarium stock grows from 2 to 5.
    emptyScene().add(std::make_unique<LevelComplete>(LevelComplete::LevelValues(10)));
    EXPECT_EQ(DeliveryBoxScoreGet(1), 200);
    EXPECT_EQ(getSDEIngredientValue(1), 400);
    EXPECT_EQ(BPEventGetScore(), 3);
    EXPECT_EQ(MEventGetItemValue(2), 5);
    EXPECT_GE(RD_GetEarnToken(), 31);
    EXPECT_LE(RD_GetEarnToken(), 33);
    pass(2);
    for (const auto* shown : {"DeliveryBE_Card1.png", "SDE_Ingredients1_1.png", "AEGift_PlantFlower.png"}) {
        EXPECT_TRUE(seePicture(shown)) << shown;
    }
    enterWithTutorial(9);
    // The three pieces credited by the won level now appear on the map; after the lost one there
    // were none.
    EXPECT_EQ(countPictures("MEventOrderIcon1.png"), 3);

    // All are full or over now.
    EXPECT_TRUE(LevelComplete::LevelValues(10).eventItems.empty());
    // Building the level's values once more has credited nothing.
    EXPECT_EQ(MEventGetItemValue(2), 5);
}

TEST_F(MapEvents, TheSignatureDishPaysFourGiftsAndTheCookedOne) {
    enter(4);
    setSDEIngredientValue(1, 400);
    openRow(event::signatureDish);
    const int diamonds = getDiamond();
    // Only the first ingredient is full, so neither the second nor "Cook" may pay yet.
    press("SDE_Ingredients1_2.png");
    press("Cook");
    EXPECT_EQ(getDiamond(), diamonds);

    // The window is gone before the box opens: the gift stays paid, and doesn't come again.
    press("SDE_Ingredients1_1.png", 0.1f);
    EXPECT_EQ(getDiamond(), diamonds + 5);
    dropWindows();
    for (int i = 2; i <= 4; ++i) setSDEIngredientValue(i, 300);
    openRow(event::signatureDish);
    // This gift was already taken before its window was closed, so the tap pays nothing.
    press("SDE_Ingredients1_1.png");
    EXPECT_EQ(getDiamond(), diamonds + 5);

    // The gifts can be fetched in any order, here the last one first.
    for (const int i : {4, 2, 3}) {
        press(formatted("SDE_Ingredients1_%d.png", i), 0.1f);
        EXPECT_EQ(collectGiftBox(), 2);
    }
    press("Cook", 0.1f);
    EXPECT_EQ(collectGiftBox(), 3);
    // Five came from the first ingredient, so the other three and the cooked dish bring 20
    // together.
    EXPECT_EQ(getDiamond(), diamonds + 25);
    EXPECT_EQ(unlimitedHeartsLeft(), 1800);
    EXPECT_FALSE(getTimerStatus(20));
    EXPECT_TRUE(find(Window::frontmost(), "Finished"));
    EXPECT_FALSE(seeText("Cook"));
    press("NWRateClose.png");
    openRow(event::signatureDish);
    EXPECT_TRUE(seeText(finished));
}

TEST_F(MapEvents, APotPaysAtTheTapAndComesBackEmpty) {
    enter(3);
    DeliveryBoxScoreINC(4, 200);
    openRow(event::deliveryBox);
    const int coins = getCoin();
    // The wait is so short that only the tap itself has been handled; the coins are there and the
    // pot is empty before the box opens.
    press("Collect", 0.05f);
    EXPECT_EQ(getCoin(), coins + 200);
    EXPECT_EQ(DeliveryBoxScoreGet(4), 0);
    const std::vector<int> paid = belongings();
    // Six seconds of impatient tapping during the animation. Whether a tap hits anything doesn't
    // matter, as long as nothing is paid again.
    for (int i = 0; i < 12; ++i) {
        tapText("Collect");
        tapPicture("NWRateClose.png");
        pass(0.5f);
    }
    pass(1.5f);
    EXPECT_EQ(belongings(), paid);
    EXPECT_EQ(front(), popup::deliveryBox);
    EXPECT_EQ(countPictures("DeliveryBE_CollectBack.png"), 4);
}

TEST_F(MapEvents, TheCountersShowAGiftWhenItHasFlown) {
    settings().setBool("isShowAchivementHint", true);
    // Each entry receives its gift without waiting at the end, so that the loop below can catch
    // the moment at which the diamonds start to fly.
    const std::pair<const char*, std::function<void()>> gifts[] = {
        {"a pot",
         [this] {
             DeliveryBoxScoreINC(3, DBTargetScore);
             openRow(event::deliveryBox);
             press("Collect", 0);
         }},
        {"an achievement",
         [this] {
             for (int i = 0; i < 50; ++i) addAchievementServeCustomer();
             press("SideAchievements.png");
             press("Claim", 0);
         }},
        {"a purchase",
         [this] {
             press("NWUTPDiamond.png");
             press("$ 1.99", 0);
         }},
        {"the login gift",
         [] {
             settings().setBool("GiveLoginReward", true);
             stage().show(upward().TruckMap(35));
         }},
    };
    for (const auto& [name, receive] : gifts) {
        SCOPED_TRACE(name);
        enter(4);
        // As text, because the counters on the screen are compared by what they show.
        const auto balances = [] { return std::pair{std::to_string(getCoin()), std::to_string(getDiamond())}; };
        const auto before = balances();
        receive();
        ASSERT_TRUE(passUntil([] { return seePicture("UIlDiamondEffect.png"); }, 9));
        EXPECT_NE(balances(), before) << "it is paid before it is shown";
        pass(0.5f);
        // Half a second into the flight the counters still show the old balances although the new
        // ones are stored; 0.4 seconds later they have caught up.
        EXPECT_TRUE(seeText(before.first) && seeText(before.second));
        pass(0.4f);
        EXPECT_TRUE(seeText(balances().first) && seeText(balances().second));
    }
}

TEST_F(MapEvents, TheIceCreamsBoxesOpenInOrderAndTheLastEndsIt) {
    enter(6);
    EXPECT_FALSE(customersBringFlowers());
    openRow(event::iceCream);
    press("Start");
    EXPECT_EQ(front(), popup::iceCream);
    EXPECT_TRUE(customersBringFlowers());
    press("BPE_PAInfoBTN.png", 1);
    press("Tap To Continue", 1.2f);  // too early
    press("Tap To Continue");
    EXPECT_EQ(front(), popup::iceCream);
    press("NWRateClose.png");

    BPEventSetScore(900);
    // With a score of 900 nothing is left to gather, so customers stop bringing flowers.
    EXPECT_FALSE(customersBringFlowers());
    openRow(event::iceCream);
    press("BPE_PAGiftBox1_0.png");
    // The tapped box wasn't the one in turn, so none counts as collected.
    EXPECT_EQ(BPEventIsGiftCollected(), 0);
    // The boxes stand 94 apart, so y goes 130, 224, 318, 412, 506, and each is opened in its turn.
    for (float y = 130; const int cards : {2, 2, 2, 3, 5}) {
        tapAt({914, y});
        y += 94;
        pass(0.1f);
        EXPECT_EQ(collectGiftBox(), cards);
    }
    EXPECT_EQ(countPictures("BPE_PAGiftBox_Cake"), 8);
    press("NWRateClose.png");
    openRow(event::iceCream);
    EXPECT_TRUE(seeText(finished));
}

TEST_F(MapEvents, AnAquariumOrderIsSettledAtTheTap) {
    enter(9);
    openRow(event::aquarium);
    press("Play");
    ASSERT_EQ(front(), popup::aquarium);
    // Two orders short of the goal of 10, so the first tap brings 9/10 and the next one that
    // counts earns the gift.
    settings().setInt("MEventOrdersServed", 8);
    const int diamonds = getDiamond();

    // While the trolley is away no other order counts.
    tapAt({255, 515});
    pass(1);
    tapAt({530, 515});
    pass(1.2f);
    EXPECT_TRUE(seeText("9/10"));
    tapAt({530, 515});
    pass(0.1f);
    // A tenth of a second after the tap the reward is already there, long before the box opens.
    EXPECT_EQ(getDiamond(), diamonds + 5);
    EXPECT_EQ(collectGiftBox(), 2);
    EXPECT_TRUE(seeText("10/20"));

    // This empties the stock of all kinds, so the next order can't be served and the number of
    // orders stays at 10.
    for (int kind = 1; kind <= aquariumKinds; ++kind) MEventINCItemValue(kind, -2);
    tapAt({804, 515});
    pass(2.5f);
    EXPECT_EQ(aquariumStocks(), std::vector<int>(aquariumKinds));
    EXPECT_EQ(MEventGetOrdersServed(), 10);
}

TEST_F(MapEvents, NothingOpensOverWhatFliesToTheAquarium) {
    enter(9);
    for (const bool withLoginGift : {false, true}) {
        SCOPED_TRACE(withLoginGift);
        MEvent_UserItemCounter[2] = MEvent_UserScoreCounter = 3;
        creditLevelAquariumItems();
        settings().setBool("isLevelAutoOpenComplete", true);
        settings().setBool("GiveLoginReward", withLoginGift);
        stage().show(upward().TruckMap(35));
        // The level popup may come up only when the items have landed. At that moment the flying
        // icon must lie on the aquarium's row, within 1 in both directions.
        ASSERT_TRUE(passUntil([] { return front() == popup::levels; }, 15));
        const Node* const item = find(stage().scene(), "MEventOrderIcon1.png");
        ASSERT_TRUE(item);
        const Vec2 way = middleOnStage(*item) - middleOnStage(*seePicture(GetEventIconImage(event::aquarium)));
        EXPECT_NEAR(way.x, 0, 1);
        EXPECT_NEAR(way.y, 0, 1);
    }
}

TEST_F(MapEvents, EachNewEventIsShownOnce) {
    const struct {
        int trucks;
        std::vector<int> steps;
    } cases[] = {
        {3, {2028, 2035, 2011}},
        {4, {2030, 2011, 2037, 2038, 2039}},
        {6, {2031, 2011, 2040, 2011, 2041}},
        {9, {2034, 2045, 2011, 2046, 2047}},
    };
    // The truck numbers grow, so each case adds just one new event to those already shown.
    // Entering again with the same number must start no tutorial.
    for (const auto& [trucks, steps] : cases) {
        enterWithTutorial(trucks);
        EXPECT_EQ(followTutorial(), steps);
        enterWithTutorial(trucks);
        EXPECT_FALSE(WalkThroughHint::running());
    }
    // The aquarium tutorial has the player serve this order, so its steps act on real progress.
    EXPECT_EQ(MEventGetOrdersServed(), 1);
    EXPECT_FALSE(isPotFull(1));
    EXPECT_GE(getBooster(5002), 1);  // from the pot that the tutorial filled
}

}  // namespace
