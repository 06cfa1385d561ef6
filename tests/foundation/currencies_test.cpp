/*
 * Checks coins, diamonds and tools by the same steps, and hearts with their refill timer. Each
 * currency keeps a balance and a second number for changes, and both must be in the saved settings
 * after each step. The table of function pointers lets one test body serve the three currencies.
 * Hearts differ: they have a limit of five, and running timers can protect them.
 */
#include "foundation/progress/currencies.h"

#include "engine/system.h"
#include "foundation/progress/timers.h"
#include "tests/foundation/saved_game.h"

#include <climits>

namespace {

class Currencies : public SavedGame {};

struct Kind {
    const char* key;
    const char* deltaKey;
    void (*earn)(int);
    void (*spend)(int);
    int (*delta)();
    void (*resetDelta)();
};
const Kind kinds[] = {
    {"GameCoin", "GameCoinUpdateNew1", INCCoin, DECCoin, getPurchaseCoin, ResetPurchaseCoin},
    {"GameDiamond", "GameDiamondUpdateNew1", INCDiamond, DECDiamond, getPurchaseDiamond, ResetPurchaseDiamond},
    {"GameTools", "GameToolsUpdateNew1", INCTools, DECTools, getPurchaseTools, ResetPurchaseTools},
};

TEST_F(Currencies, BalanceAndOfflineSpendingSurviveAKillAfterEveryChange) {
    for (const auto& kind : kinds) {
        SCOPED_TRACE(kind.key);
        // Compares the saved balance and delta, and also the delta that the running game reports.
        const auto expect = [&](int balance, int delta) {
            const auto saved = afterKill();
            EXPECT_EQ(saved->getInt(kind.key), balance);
            EXPECT_EQ(saved->getInt(kind.deltaKey), delta);
            EXPECT_EQ(kind.delta(), delta);
        };
        // The delta runs against the balance: earning lowers it and spending raises it.
        kind.earn(50);
        expect(50, -50);
        kind.spend(30);
        expect(20, -20);
        IsUpdateGDataBase = false;
        kind.spend(30);  // more than there is
        // Only 20 were left, so the balance stops at 0, but the delta rises by the full 30, from
        // -20 to 10.
        expect(0, 10);
        EXPECT_TRUE(IsUpdateGDataBase);

        kind.earn(7);
        kind.spend(2);
        expect(5, 5);
        kind.resetDelta();
        expect(5, 0);
    }
}

TEST_F(Currencies, NonsenseInTheSettingsNeitherCrashesNorLocksAnything) {
    for (const auto& kind : kinds) {
        SCOPED_TRACE(kind.key);
        engine->settings.setInt(kind.key, INT_MAX);
        engine->settings.setInt(kind.deltaKey, INT_MIN);
        // Both numbers are already at their ends, and a further change must leave them there
        // without overflow.
        kind.earn(INT_MAX);
        EXPECT_EQ(engine->settings.getInt(kind.key), INT_MAX);
        EXPECT_EQ(kind.delta(), INT_MIN);

        // A negative or unreadable balance counts as 0, so earning 3 gives 3.
        for (const char* nonsense : {"-5", "soup"}) {
            engine->settings.setString(kind.key, nonsense);
            kind.earn(3);
            EXPECT_EQ(engine->settings.getInt(kind.key), 3);
        }
    }
    engine->settings.setInt("HGameHearts", 2'000'000'000);
    EXPECT_EQ(getHearts(), 5);
    engine->settings.setInt("HGameHearts", -5);
    INCHearts(1);
    EXPECT_EQ(getHearts(), 1);
}

TEST_F(Currencies, HeartsStayBetweenNoneAndFive) {
    INCHearts(4);
    INCHearts(3);
    EXPECT_EQ(getHearts(), 5);
    DECHearts(9);
    EXPECT_EQ(getHearts(), 0);
}

TEST_F(Currencies, OnlyTheFirstHeartTakenFromAFullStockStartsTheRefill) {
    std::time_t now = 1'700'000'000;
    setWallClock([&] { return now; });
    INCHearts(5);
    DECHearts(1);
    now += 100;
    DECHearts(1);
    // 100 seconds since the first heart was taken. Had the second one restarted the refill, this
    // would be 0.
    EXPECT_EQ(getSavedTimeCommon(heartRefillSlot), 100);
}

TEST_F(Currencies, UnlimitedHeartsAreOnlyTakenWhenGivenAway) {
    for (const int slot : {unlimitedHeartsSlot, dailyHeartsSlot}) {
        INCHearts(5);
        SaveTimeCommon(slot);
        DECHearts(1);
        EXPECT_EQ(getHearts(), 5);
        EXPECT_FALSE(getTimerStatus(heartRefillSlot));
        // The second argument marks a heart that is given away, and such a heart is taken even
        // while a timer makes hearts unlimited.
        DECHearts(1, true);
        EXPECT_EQ(getHearts(), 4);
        // Both timers are stopped so that the second slot is tested alone and the check of the
        // refill starts from a stopped timer.
        setTimerStatus(slot, false);
        setTimerStatus(heartRefillSlot, false);
    }
}

}  // namespace
