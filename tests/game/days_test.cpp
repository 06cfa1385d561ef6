/*
 * Runs a chain of game launches on one save folder and checks which daily gifts are still open at
 * each point. Time moves only through launchTime: between launches, or while the app is in the
 * background. takeGifts both reports the open gifts and uses them up, so each call sees only what
 * has come back since the last one.
 */
#include "events/daily_tasks/daily_tasks.h"
#include "events/event_registry.h"
#include "events/happiness/happiness_goals.h"
#include "events/lucky_spin/lucky_spin.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/window.h"
#include "tests/game/launches.h"

namespace {

constexpr int hour = 3600;

// A player who takes whatever the day brings.
class Days : public Launches {
protected:
    Days() {
        // tm_mon counts from zero and tm_year from 1900, so 10 is November and 123 is 2023. The -1
        // leaves it to mktime whether summer time applies.
        std::tm noon{.tm_hour = 12, .tm_mday = 14, .tm_mon = 10, .tm_year = 123, .tm_isdst = -1};
        launchTime = std::mktime(&noon);
    }

    static void openMap() {
        press("MainPlayBTN1.png", 3);
        watch(1);
        while (Window* const window = Window::frontmost()) window->remove();
    }

    // The app stays alive meanwhile.
    void rest(int hours) {
        GameApplication().applicationDidEnterBackground();
        // This runs in the forked child, so only the child's copy of launchTime moves. The parent
        // has to add the hours again for the next launch.
        launchTime += hours * hour;
        GameApplication().applicationWillEnterForeground();
        watch(1.5f);
        while (Window* const window = Window::frontmost()) window->remove();
    }

    static std::string takeGifts() {
        std::string gifts;
        if (timeLeft(dailyHeartsSlot, hour) > 0) gifts += "hearts ";
        if (isFreeSpinAvailable()) gifts += "spin ";
        if (isPlatesFreePlayAvailable()) gifts += "plates ";
        if (todaysTasks.doneCount() == 0) gifts += "tasks ";
        if (todaysHappiness.doneCount() == 0) gifts += "happiness";
        // Taking starts only after the report is complete, or a gift would be missing from it.
        setTimerStatus(dailyHeartsSlot, false);
        settleSpin(Spin::Free, 0);
        PPEventFreePlayEnable(false);
        todaysTasks.markDone(0);
        finishHappinessGoal(0);
        return gifts;
    }

    TemporaryFolder phone;
};

// The date changes while the game goes on, and some hours later it is started anew.
TEST_F(Days, BeginWithALaunchWhereverThePlayerWasAtMidnight) {
    const struct {
        const char* name;
        std::function<void()> go;
    } places[] = {
        {"in the menu", [] {}},
        {"on the map", openMap},
        {"in the store",
         [] {
             openMap();
             press("NWUTPDiamond.png", 2);
         }},
        {"in a level",
         [] {
             openMap();
             press("Play", 2);
             press("Play", 5);
         }},
    };
    launch(phone, [] {
        setEventActive(event::pickPlate, true);
        takeGifts();
    });
    for (const auto& [name, go] : places) {
        SCOPED_TRACE(name);
        // Each round starts and ends at noon: the launch is at 14:00, the rest ends at 03:00 the
        // next day, the new launch is at 04:00, and 8 hours more make it noon again.
        launchTime += 2 * hour;
        launch(phone, [&] {
            go();
            EXPECT_EQ(takeGifts(), "");
            rest(13);
            EXPECT_EQ(takeGifts(), "plates ");
        });
        launchTime += 14 * hour;
        // The plates are missing because the launch before already took them at 03:00.
        launch(phone, [] { EXPECT_EQ(takeGifts(), "hearts spin tasks happiness"); });
        launchTime += 8 * hour;
    }
    launchTime += 24 * hour;
    launch(phone, [] { EXPECT_EQ(takeGifts(), "hearts spin plates tasks happiness"); });
}

}  // namespace
