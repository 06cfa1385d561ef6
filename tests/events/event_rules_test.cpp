/*
 * Checks when timed events start, end and start again, and how their counters and gifts behave at
 * the limits. The fixture fixes the random seed and lets the wall clock read a member that the
 * tests move forward. A typical test opens a number of trucks, lets days pass, opens the map again
 * and looks at the settings. Where it matters that something was really stored, the test reads it
 * through afterKill() or after launch().
 */
#include "engine/random.h"
#include "engine/system.h"
#include "events/activation.h"
#include "events/aquarium/orders.h"
#include "events/delivery_box/pots.h"
#include "events/dice_board/dice_board.h"
#include "events/event_registry.h"
#include "events/gift_box_draw.h"
#include "events/ice_cream/bpe_pa_popup.h"
#include "events/ice_cream/flowers.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/trucks.h"
#include "tests/foundation/saved_game.h"

#include <climits>
#include <set>

namespace {

constexpr int day = 24 * 3600;

class EventRules : public SavedGame {
protected:
    EventRules() {
        seedRandom(1);
        setWallClock([this] { return now; });
    }
    // The clock function holds a pointer to this fixture, so it has to be removed before the
    // fixture goes.
    ~EventRules() override { setWallClock({}); }

    // The first trucks of TruckSequence are opened and the rest are closed again, so the count may
    // also go down: the loop over the timed events passes from seven trucks to five. Status is set
    // for the whole sequence before activateEvents() looks at it.
    static void enterMapWith(int trucks) {
        for (int place = 0; const int truck : TruckSequence) setTruckStatus(truck, place++ < trucks);
        activateEvents();
    }
    static std::vector<int> stocks() {
        std::vector<int> all;
        for (int kind = 1; kind <= aquariumKinds; ++kind) all.push_back(MEventGetItemValue(kind));
        return all;
    }

    std::time_t now = 1'700'000'000;
};

TEST_F(EventRules, ATimedEventRunsItsDaysAndComesBackWithAFurtherTruck) {
    const struct {
        int id, trucks, days;
        const char* progress;
    } cases[] = {{event::signatureDish, 4, 6, "SDEIngredientDone2"},
                 {event::iceCream, 6, 25, "BPEventFlowerScore"},
                 {event::diceBoard, 7, 20, "RDPlayerPos"},
                 {event::aquarium, 9, 6, "MEventOrdersServed"}};
    for (const auto& [id, trucks, days, progress] : cases) {
        SCOPED_TRACE(id);
        // Thirty days are longer than the longest run in the table, 25 days, so nothing started by
        // the case before is still running.
        now += 30 * day;
        setEventActive(id, false);
        enterMapWith(trucks - 1);
        EXPECT_FALSE(isEventActive(id, false));
        enterMapWith(trucks);
        EXPECT_EQ(eventTimeLeft(id), days * day);

        // A truck that comes during the run is no reason to start again, then or later.
        settings().setInt(progress, 7);
        // The 7 just stored is a marker. A new start would overwrite it, so finding it later
        // proves that the event did not begin again.
        enterMapWith(trucks + 1);
        now += days * day;
        enterMapWith(trucks + 1);
        EXPECT_FALSE(isEventActive(id, true));
        EXPECT_EQ(settings().getInt(progress), 7);

        // This truck comes after the end, unlike the one before it, which came during the run.
        // Only now may the marker disappear.
        enterMapWith(trucks + 2);
        EXPECT_NE(settings().getInt(progress), 7);
        // Nobody has looked since the time ran out.
        now += days * day;
        enterMapWith(trucks + 3);
        EXPECT_EQ(eventTimeLeft(id), days * day);
    }
}

TEST_F(EventRules, CountersStayWithinTheirEnds) {
    // A 2 given to the setter reads back as 4, and INT_MAX ends at 200 instead of overflowing on
    // the way.
    setSDEIngredientValue(3, 2);
    EXPECT_EQ(getSDEIngredientValue(3), 4);
    setSDEIngredientValue(3, INT_MAX);
    EXPECT_EQ(getSDEIngredientValue(3), 200);
    DeliveryBoxScoreINC(1, -5);
    EXPECT_EQ(DeliveryBoxScoreGet(1), 0);
    // 0 and 5 are the ids on either side of the pots 1 to 4. Writing to them must be harmless and
    // opening them must give an empty list.
    for (const int unknown : {0, 5}) {
        setSDEIngredientValue(unknown, 400);
        DeliveryBoxScoreINC(unknown, 200);
        EXPECT_TRUE(openIngredientGift(unknown).empty());
        EXPECT_TRUE(openPot(unknown).empty());
    }
    // With 900 flowers the score is no obstacle, so the collected counter alone decides: 9 leaves
    // no box to open, while -3 must still lead to a box with two gifts.
    BPEventSetScore(900);
    settings().setInt("BPEventGiftBoxCollected", 9);
    EXPECT_TRUE(openNextIceCreamBox().empty());
    settings().setInt("BPEventGiftBoxCollected", -3);
    EXPECT_EQ(openNextIceCreamBox().size(), 2u);
}

TEST_F(EventRules, WhatIsUsedUpIsSavedWithWhatItGives) {
    enterMapWith(9);
    setSDEIngredientValue(1, 400);
    DeliveryBoxScoreINC(3, 200);
    BPEventSetScore(10);
    settings().setInt("MEventOrdersServed", 9);
    const struct {
        std::vector<Gift> (*open)();
        const char* key;
        int value;
    } cases[] = {{[] { return openIngredientGift(1); }, "SDEIngredientDone1", 1},
                 {[] { return openPot(3); }, "DeliveryBox3Score", 0},
                 {openNextIceCreamBox, "BPEventGiftBoxCollected", 1},
                 {[] { return serveAquariumOrder(12); }, "MEventTotalOrders", 20}};
    for (const auto& [open, key, value] : cases) {
        const int diamonds = getDiamond();
        // The returned gifts are dropped here, so open() has to pay them itself. The second call
        // below finds nothing left and must not pay again, which the check for exactly five more
        // diamonds also covers.
        open();
        EXPECT_EQ(afterKill()->getInt(key, -1), value) << key;
        EXPECT_TRUE(open().empty()) << key;
        launch();
        EXPECT_EQ(getDiamond(), diamonds + 5) << key;
    }
}

TEST_F(EventRules, GiftsThatNobodyOpenedLapseWhenTheirEventBeginsAnew) {
    enterMapWith(7);
    setSDEIngredientValue(1, 400);
    BPEventSetScore(60);
    for (const int corner : {6, 12, 18, 24}) RD_SetRewardCollected(corner);
    // Long enough for the dish, the ice cream and the dice board, which run 6, 25 and 20 days. The
    // same seven trucks then start nothing, so the unopened gifts outlive the run itself.
    now += 25 * day;
    enterMapWith(7);
    EXPECT_TRUE(isAnyIngredientGiftReady() && isNextIceCreamBoxReady());

    const int diamonds = getDiamond();
    // The eighth truck restarts the events. Ready gifts and the four corner keys vanish without
    // being paid, hence the unchanged diamonds.
    enterMapWith(8);
    EXPECT_FALSE(isAnyIngredientGiftReady() || isNextIceCreamBoxReady());
    EXPECT_EQ(GetMiddleKeyCollected(), 0);
    EXPECT_EQ(getDiamond(), diamonds);
}

TEST_F(EventRules, APotGivesTicketsOnlyForOthersAndIngredientsWhileTheDishRuns) {
    DeliveryBoxScoreINC(4, 200);
    const std::vector<Gift> largest{{11, 10}, {7, 1}, {8, 1}, {12, 200}, {8, 1}, {6, 1}, {5, 2}};
    EXPECT_EQ(openPot(4), largest);

    enterMapWith(4);
    setSDEIngredientValue(1, 400);
    std::set<int> second, third;
    for (int i = 0; i < 200; ++i) {
        // Opening a pot sets its score back to 0, so it must be filled before each draw.
        DeliveryBoxScoreINC(1, 200);
        const std::vector<Gift> gifts = openPot(1);
        second.insert(gifts[1].code);
        third.insert(gifts[2].code);
    }
    // Code 17 is missing because it belongs to pot 1 itself, while 18 to 20 belong to pots 2 to 4.
    // In the third place 13 still turns up although ingredient 1 has been filled, so a pot does
    // not pass over a full ingredient.
    EXPECT_EQ(second, (std::set{2, 18, 19, 20}));
    EXPECT_EQ(third, (std::set{13, 14}));
}

TEST_F(EventRules, AGiftBoxOffersOnlyWhatThereIsRoomFor) {
    enterMapWith(4);
    for (const int pot : {1, 2, 4}) DeliveryBoxScoreINC(pot, 200);
    setSDEIngredientValue(1, 400);
    std::set<int> drawn[5];
    for (int i = 0; i < 200; ++i) {
        // grantGiftBox() pays what it draws, so pot 3 and ingredient 4 are emptied each time.
        // Otherwise they would fill up during the 200 draws and drop out of the offer.
        DeliveryBoxResetScore(3);
        settings().setInt("SDEIngredientValue4", 0);
        for (int card = 0; const Gift& one : grantGiftBox(5, {1, 4})) drawn[card++].insert(one.code);
    }
    // Pots 1, 2 and 4 are full, which leaves 19, the ticket for pot 3. Likewise 16, for ingredient
    // 4, appears in the fourth place but 13, for the full ingredient 1, does not.
    EXPECT_EQ(drawn[0], (std::set{1, 6, 19}));
    EXPECT_EQ(drawn[3], (std::set{16, 7}));
    EXPECT_EQ(drawn[4], (std::set{2, 5}));
}

TEST_F(EventRules, NoFlowersComeAfterTheIceCreamsLastDay) {
    enterMapWith(6);
    startIceCream();
    for (const bool inTime : {true, false}) {
        // The first turn stops one second before the end and the second adds that second. At
        // exactly 25 days the event is already over.
        now += inTime ? 25 * day - 1 : 1;
        enterMapWith(6);
        EXPECT_EQ(customersBringFlowers(), inTime);
    }
}

TEST_F(EventRules, TheIceCreamsBarMeetsEachBoxAtItsTarget) {
    // The bar is not in proportion to the 900 flowers: 125 of 900 would be about 14 percent, yet
    // the bar has to stand at 41 there.
    for (const auto& [flowers, percent] : {std::pair{0, 0}, {7, 7}, {10, 10}, {125, 41}, {400, 75}, {900, 100}}) {
        EXPECT_NEAR(iceCreamBarPercent(flowers), percent, 0.01) << flowers;
    }
}

TEST_F(EventRules, TheAquariumTopsUpEmptyTanksAndServesOnlyWholeOrders) {
    for (int kind = 1; const int stock : {0, 1, 3, 0, 5}) MEventINCItemValue(kind++, stock);
    // Starting the aquarium raises only the empty tanks, kinds 1 and 4, to 2. Kind 2 keeps its
    // single item.
    enterMapWith(9);
    EXPECT_EQ(stocks(), (std::vector{2, 1, 3, 2, 5}));
    EXPECT_TRUE(isEventExclamation(event::aquarium));

    settings().forget("MEventTotalOrders");
    // This order takes one item each of kinds 2 and 3 and is counted, though it gives no gifts.
    EXPECT_TRUE(serveAquariumOrder(3).empty());
    EXPECT_EQ(stocks(), (std::vector{2, 0, 2, 2, 5}));
    // Kind 2 is now empty. An order that cannot be met in full must leave the other tanks and the
    // count of served orders as they were.
    serveAquariumOrder(6);
    EXPECT_EQ(stocks(), (std::vector{2, 0, 2, 2, 5}));
    EXPECT_EQ(MEventGetOrdersServed(), 1);
    EXPECT_FALSE(isEventExclamation(event::aquarium));
}

}  // namespace
