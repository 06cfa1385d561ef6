#include "events/connect_events.h"

#include "events/achievements.h"
#include "events/daily_tasks.h"
#include "events/event_registry.h"
#include "events/lollipop_storage.h"
#include "events/standins.h"
#include "foundation/upward.h"

void connectEvents() {
    addEventStandIns();

    auto& table = upward();
    table.incDailyChallangeValue = incDailyChallangeValue;
    table.addAchievementWatchAds = addAchievementWatchAds;
    table.getCandyStorage = getCandyStorage;
    table.atLaunch.push_back([] {
        CreateNewDailyChallange();
        setEventActive(event::levels, true);
    });
}
