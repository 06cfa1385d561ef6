/*
 * Checks heart refills, timer slots and new-day detection against a clock that the tests move by
 * hand. The fixture routes the wall clock to its member now, so a test saves a time, changes now
 * and reads the elapsed seconds. The same slots are also read after the clock, the time zone or
 * the stored values have been tampered with.
 */
#include "foundation/progress/timers.h"

#include "engine/system.h"
#include "foundation/progress/currencies.h"
#include "tests/support/game.h"

#include <cstdlib>

namespace {

constexpr std::time_t start = 1'700'000'000;
constexpr int hour = 3600;
constexpr int day = 24 * hour;
constexpr int year = 365 * day;

class Timers : public GameTest {
protected:
    Timers() {
        setWallClock([this] { return now; });
    }
    std::time_t now = start;
};

TEST_F(Timers, HeartsGrowBackOneEveryHalfHour) {
    struct Case {
        int hearts;
        int after;
        int expected;
        float secondsLeft;
    };
    // One heart is due per 1800 s. After 4000 s two hearts are handed out, and the remaining 400 s
    // are dropped, so the countdown is back at 1800. Five hearts are the limit, where a countdown
    // that was already full reads 0. A clock set back an hour gives nothing and starts again at
    // 1800.
    const Case cases[] = {
        {2, 1799, 2, 1}, {2, 1800, 3, 1800},  {2, 4000, 4, 1800},      {2, year, 5, 1800}, {4, 1900, 5, 1800},
        {5, 4000, 5, 0}, {2, -hour, 2, 1800}, {2, 60 * year, 5, 1800}, {0, 0, 0, 1800},
    };
    for (const auto& [hearts, after, expected, secondsLeft] : cases) {
        SCOPED_TRACE(testing::Message() << hearts << " hearts, " << after << " s later");
        now = start;
        engine.settings.setInt("HGameHearts", hearts);
        SaveTimeCommon(heartRefillSlot);
        now = start + after;
        EXPECT_EQ(InitEnergyTimer(), secondsLeft);
        EXPECT_EQ(getHearts(), expected);
        InitEnergyTimer();  // nothing is handed out twice
        EXPECT_EQ(getHearts(), expected);
    }
}

TEST_F(Timers, AClockSetBackStartsTheCountdownAnewButNeverWakesAStoppedOne) {
    SaveTimeCommon(7);
    now -= hour;
    // Reading the slot also moves its start to the earlier time, which is why ten seconds later it
    // reads 10 and not 0.
    EXPECT_EQ(getSavedTimeCommon(7), 0);
    now += 10;
    EXPECT_EQ(getSavedTimeCommon(7), 10);

    SaveTimeCommon(unlimitedHeartsSlot);
    setTimerStatus(unlimitedHeartsSlot, false);
    now -= year;
    // Reading a stopped slot after a step back gives 0 as well, but must leave its status off.
    EXPECT_EQ(getSavedTimeCommon(unlimitedHeartsSlot), 0);
    EXPECT_FALSE(getTimerStatus(unlimitedHeartsSlot));
}

TEST_F(Timers, AnotherTimeZoneChangesNothing) {
    // In this notation plus means behind UTC, so local time jumps by 25 hours between the two
    // settings, yet only 60 s have passed.
    setenv("TZ", "UTC+11", 1);
    tzset();
    SaveTimeCommon(7);
    setenv("TZ", "UTC-14", 1);
    tzset();
    now += 60;
    EXPECT_EQ(getSavedTimeCommon(7), 60);
}

TEST_F(Timers, ASlotWithoutATimeStampCountsFromItsDate) {
    SaveTimeCommon(7);
    engine.settings.forget("SaveTimerSavedTimeStamp7");
    now += 90;
    EXPECT_EQ(getSavedTimeCommon(7), 90);

    // This is above 2'147'483'647, the largest 32-bit int, so the saved date has to carry the time
    // alone.
    now = 3'000'000'000;  // too late for a time stamp
    SaveTimeCommon(7);
    now += 90;
    EXPECT_EQ(getSavedTimeCommon(7), 90);
}

TEST_F(Timers, EveryDateIsANewDayOnce) {
    const struct {
        const char* when;
        int days;
        bool isNew;
    } visits[] = {
        {"at first", 0, true},           {"on the same day", 0, false},
        {"on the next", 1, true},        {"while the clock is put right", -1, false},
        {"on that day again", 1, false}, {"a month later", 30, true},
        {"a year later", 365, true},     {"after the clock was a year ahead", -365, true},
    };
    for (const auto& [when, days, isNew] : visits) {
        now += days * day;
        EXPECT_EQ(isNewDay("Day"), isNew) << when;
        EXPECT_FALSE(wasLastAskedYesterday("Day")) << when;
    }
    now += day;
    EXPECT_TRUE(wasLastAskedYesterday("Day"));
}

TEST_F(Timers, ADayThatAnEarlyVersionHasSeenIsNotNew) {
    // With 0 the day number is gone and only the day of the month is left to compare. With 3 an
    // outdated number is still there, and the matching day of the month must win.
    for (const int daysBefore : {0, 3}) {
        isNewDay("Day");
        now += daysBefore * day;
        engine.settings.setInt("Day", localTime(now).tm_mday);
        if (daysBefore == 0) engine.settings.forget("DayNumber");
        EXPECT_FALSE(isNewDay("Day"));
        // Thirty days after the first date in November falls on the same day of the month, so here
        // the day number has to tell them apart.
        now += 30 * day;
        EXPECT_TRUE(isNewDay("Day"));
    }
    engine.settings.forget("DayNumber");
    now += day;
    EXPECT_TRUE(wasLastAskedYesterday("Day"));
}

TEST_F(Timers, ASlotThatWasNeverStartedOrHoldsNonsenseIsLongOver) {
    EXPECT_GT(getSavedTimeCommon(7), year);
    SaveTimeCommon(8);
    engine.settings.setString("SaveTimerSavedTimeStamp8", "soup");
    // A year this far off would overflow careless date arithmetic. The result must still be large,
    // yet fit an int.
    engine.settings.setInt("SaveTimerSavedYear8", -2'000'000'000);
    EXPECT_GT(getSavedTimeCommon(8), year);
    EXPECT_LE(static_cast<int>(getSavedTimeCommon(8)), 1'000'000'000);
}

}  // namespace
