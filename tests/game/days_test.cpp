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
        setTimerStatus(dailyHeartsSlot, false);
        settleSpin(Spin::Free, 0);
        PPEventFreePlayEnable(false);
        todaysTasks.markDone(0);
        finishHappinessGoal(0);
        return gifts;
    }

    static constexpr auto all = "hearts spin plates tasks happiness";
    TemporaryFolder phone, tablet;
};

TEST_F(Days, EachBringsItsGiftsOnceThoughTheGameIsNeverClosed) {
    constexpr int days = 32;
    launch(phone, [this] {
        signInOnTheMenu();
        watch(2);
        setEventActive(event::pickPlate, true);
        openMap();
        takeGifts();
        for (int day = 0; day < days; ++day) {
            rest(20);
            EXPECT_EQ(takeGifts(), all) << day;
            rest(4);
            EXPECT_EQ(takeGifts(), "") << day;
        }
    });
    launchTime += days * 24 * hour;
    launch(tablet, [] {
        signInOnTheMenu();
        awaitSync();
    });
    launch(phone, [] {
        openMap();
        EXPECT_EQ(takeGifts(), "") << "though it is a new launch";
    });
}

}  // namespace
