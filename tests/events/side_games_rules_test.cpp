/*
 * Covers the lucky spin, the plates, the dice board and what these games give towards the
 * signature dish and the delivery box. Tests settle a result directly, without a scene, and then
 * look at the saved settings to see that the reward and the used-up chance were stored together.
 * Draws that depend on chance are repeated many times under a fixed seed and collected in sets.
 */
#include "engine/random.h"
#include "engine/system.h"
#include "events/delivery_box/pots.h"
#include "events/dice_board/dice_roll.h"
#include "events/event_registry.h"
#include "events/lucky_spin/lucky_spin.h"
#include "events/pick_a_plate/plate_deal.h"
#include "events/pick_a_plate/plate_run.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "tests/foundation/saved_game.h"

#include <algorithm>
#include <set>

namespace {

class SideGameRules : public SavedGame {
protected:
    SideGameRules() {
        seedRandom(1);
        // The clock stands still, so a cooldown that has just begun reads exactly 300 seconds.
        setWallClock([] { return 1'700'000'000; });
    }
    ~SideGameRules() override { setWallClock({}); }

    static void runDishAndDelivery() {
        setEventActive(event::signatureDish, true);
        // The dish is a timed event and needs its slot running besides the flag. The delivery box
        // gets only the flag.
        SaveTimeCommon(eventTimerSlot(event::signatureDish));
        setEventActive(event::deliveryBox, true);
    }
    static int boostersIn(const Settings& saved) {
        int all = 0;
        for (int id = 5000; id <= 5009; ++id) all += saved.getInt(formatted("Power_Counter_%d", id));
        return all;
    }
};

TEST_F(SideGameRules, ASpinPaysWhatStopsUnderThePointerAndIsUsedUpWithIt) {
    settings().setBool("IsSpinAvailable", true);
    settleSpin(Spin::Video, 0);
    EXPECT_EQ(afterKill()->getInt("GameDiamond"), 5);
    EXPECT_EQ(spinCooldownLeft(), 300);
    EXPECT_TRUE(isFreeSpinAvailable());

    // With the video cooldown switched off, the 0 checked at the end shows that a free spin does
    // not start one.
    setTimerStatus(spinVideoSlot, false);
    settleSpin(Spin::Free, 3);
    const auto saved = afterKill();
    EXPECT_EQ(saved->getInt("Power_Counter_5002"), 2);
    EXPECT_FALSE(saved->getBool("IsSpinAvailable"));
    EXPECT_EQ(spinCooldownLeft(), 0);
}

TEST_F(SideGameRules, OnlyRiskyRoundsHaveAnEmptyPlateAndGoingOnGetsDearer) {
    PPEventResetValues();
    std::vector<int> prices;
    // The stored level has to go up together with round, because platesContinuePrice() takes no
    // round and reads the level itself.
    for (int round = 1; round < platesJackpotRound; ++round, PPEventINCLevel()) {
        const PlateDeal deal = dealPlates(platesPool(), false);
        // Round 1 and each fifth round are without risk, the others have exactly one empty plate.
        // With true as second argument there is none in these rounds either.
        EXPECT_EQ(std::ranges::count(deal, emptyGift), round == 1 || round % 5 == 0 ? 0 : 1) << round;
        EXPECT_EQ(std::ranges::count(dealPlates(platesPool(), true), emptyGift), 0);
        EXPECT_EQ((std::set{deal[0].code, deal[1].code, deal[2].code, deal[3].code}).size(), 4u);
        if (round == 2 || round == 6 || round == 39) prices.push_back(platesContinuePrice());
    }
    EXPECT_EQ(prices, (std::vector{20, 35, 125}));
    // The loop has already brought the level to the jackpot round, so one more step must leave it
    // at 40.
    PPEventINCLevel();
    EXPECT_EQ(PPEventGetLevel(), 40);
}

TEST_F(SideGameRules, PlatesHoldWhatOtherEventsStillNeedAndPayTheirTotalsOnce) {
    EXPECT_EQ(platesPool(), (std::vector{1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12}));
    runDishAndDelivery();
    setSDEIngredientValue(1, 1000);
    DeliveryBoxScoreINC(3, 1000);
    // 13 is missing because ingredient 1 is full, and 19 because pot 3 is. Before the two events
    // ran, none of their codes were in the pool.
    EXPECT_EQ(platesPool(), (std::vector{1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 14, 17, 18, 20}));

    PPEventResetValues();
    for (const Gift won : {Gift{gift::coins, 20}, {gift::noBurn, 1}, {gift::coins, 15}}) {
        PPEventINCGiftCollected(won.code, won.amount);
    }
    // The two wins of coins share one entry, 20 + 15 = 35, and the list keeps the order in which
    // the codes were first won. Nothing is paid before the claim.
    EXPECT_EQ(PPEventGlobalRewardList, (std::vector<int>{gift::coins, gift::noBurn}));
    EXPECT_EQ(getCoin(), 0);
    claimPlateGifts();
    claimPlateGifts();
    EXPECT_EQ(afterKill()->getInt("GameCoin"), 35);
    EXPECT_EQ(getBooster(5002), 1);
}

TEST_F(SideGameRules, ARollIsSettledAtOnceAndASquarePaysOnce) {
    startDiceBoard();
    RD_SetEarnToken(-20);
    settings().setInt("RDPlayerPos", 20);
    const DiceRoll roll = settleRoll(3, 4);
    EXPECT_EQ(roll.found, SquareHolds::Surprise);
    const auto saved = afterKill();
    EXPECT_EQ(saved->getInt("RDTotalTokens", -1), 0);
    // From square 20 a roll of 3 and 4 leads to 27, which is square 3 after a round of 24.
    EXPECT_EQ(saved->getInt("RDPlayerPos"), 3);
    EXPECT_EQ(saved->getInt("RDRewardsInBox3"), 100);
    EXPECT_GT(roll.gift.amount, 0);
    // No other event runs here, so the surprise is coins, diamonds or a booster. Whichever it was,
    // the three balances together must have grown by its amount.
    EXPECT_EQ(saved->getInt("GameCoin") + saved->getInt("GameDiamond") + boostersIn(*saved), roll.gift.amount);

    // 1 + 1 + 1 leads to square 3 again, which has already paid and so gives the empty gift. The
    // next roll goes from there to square 5, where the stored 10 selects the coin value.
    settings().setInt("RDPlayerPos", 1);
    EXPECT_EQ(settleRoll(1, 1).gift, Gift{});
    settings().setInt("RDRewardsInBox5", 10);
    EXPECT_EQ(settleRoll(1, 1).gift, (Gift{gift::coins, RDEventRewardValue[10]}));

    for (const auto& [stored, square] : {std::pair{0, 1}, {-7, 1}, {99, 24}}) {
        settings().setInt("RDPlayerPos", stored);
        EXPECT_EQ(RD_GETPlayerPos(), square);
    }
}

TEST_F(SideGameRules, SurprisesPassOverWhatIsFullButTheChestDoesNot) {
    runDishAndDelivery();
    setSDEIngredientValue(3, 1000);
    for (const int pot : {1, 2, 3}) DeliveryBoxScoreINC(pot, 1000);
    std::set<int> surprises, inChest;
    for (int round = 0; round < 100; ++round) {
        // A new board each time, so that the same roll finds the surprise on square 3 unpaid.
        startDiceBoard();
        surprises.insert(settleRoll(1, 1).gift.code);
        std::vector<Gift> chest = drawChestGifts();
        addEventGiftsTo(chest);
        inChest.insert({chest[1].code, chest[3].code});
    }
    // Codes up to coins are cut off because they do not depend on the events. What remains is
    // ingredient 4 and pot 4, the ones with room, while the chest below also gives 15 and 17 to
    // 19, which are full.
    EXPECT_EQ(std::set(surprises.upper_bound(gift::coins), surprises.end()), (std::set{16, 20}));
    EXPECT_EQ(inChest, (std::set{15, 16, 17, 18, 19, 20}));
}

TEST_F(SideGameRules, TheChestTakesFourKeysAndDealsTheBoardAnew) {
    startDiceBoard();
    const std::vector<Gift> chest = drawChestGifts();
    // Of these squares only 6, 12 and 18 are corners with a key, so the first claim has three keys
    // and must pay nothing.
    for (const int square : {3, 5, 6, 12, 18}) RD_SetRewardCollected(square);
    claimChest(chest);
    EXPECT_EQ(boostersIn(settings()), 0);

    RD_SetRewardCollected(24);
    // Moves the player off the first square, so that finding square 1 later proves the new deal.
    RD_INCPlayerPos(23);
    claimChest(chest);
    claimChest(chest);
    const auto saved = afterKill();
    EXPECT_EQ(boostersIn(*saved), 6);
    // Of each pair the chest gives exactly one booster, which makes four. The other two of the six
    // are of the kinds not named here.
    for (const auto& [one, other] : {std::pair{5006, 5005}, {5007, 5003}, {5002, 5008}, {5000, 5009}}) {
        EXPECT_EQ(getBooster(one) + getBooster(other), 1);
    }
    EXPECT_EQ(saved->getInt("RDPlayerPos"), 1);
    for (int square = 1; square <= boardSquares; ++square) EXPECT_NE(whatSquareHolds(square), SquareHolds::Nothing);
}

}  // namespace
