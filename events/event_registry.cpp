#include "events/event_registry.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/achievements.h"
#include "events/daily_tasks.h"
#include "events/lollipop_storage.h"
#include "foundation/progress/timers.h"
#include "foundation/upward.h"

#include <map>

namespace {

const std::map<int, int> timerSlots = {{1, 20}, {2, 22}, {6, 23}, {7, 24}, {9, 25}};
constexpr int levelsEvent = 4;
constexpr int miniGameEvent = 5;

std::string activeKey(int event) { return formatted("IsEvent%d_Activated", event); }

bool isRunning(int event) {
    if (event == miniGameEvent) return settings().getInt("MiniGame_Button_TotalSeconds") > 0;
    const auto slot = timerSlots.find(event);
    return slot == timerSlots.end() || getTimerStatus(slot->second);
}

}  // namespace

bool isEventActive(int event, bool withTimer) {
    return settings().getBool(activeKey(event)) && (!withTimer || isRunning(event));
}

void setEventActive(int event, bool active) {
    settings().setBool(activeKey(event), active);
    settings().flush();
}

int BPEventGetScore() { return settings().getInt("BPEventFlowerScore"); }

void connectEvents() {
    auto& table = upward();
    table.incDailyChallangeValue = incDailyChallangeValue;
    table.addAchievementWatchAds = addAchievementWatchAds;
    table.getCandyStorage = getCandyStorage;
    table.atLaunch.push_back([] {
        CreateNewDailyChallange();
        setEventActive(levelsEvent, true);
    });
}
