#include "events/connect_events.h"

#include "events/achievements/achievements.h"
#include "events/achievements/standins.h"
#include "events/aquarium/standins.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/daily_tasks/standins.h"
#include "events/delivery_box/standins.h"
#include "events/dice_board/standins.h"
#include "events/event_registry.h"
#include "events/happiness/standins.h"
#include "events/ice_cream/standins.h"
#include "events/lollipops/lollipop_storage.h"
#include "events/lollipops/standins.h"
#include "events/lucky_spin/standins.h"
#include "events/mystery_box/standins.h"
#include "events/pick_a_plate/standins.h"
#include "events/signature_dish/standins.h"
#include "events/standins.h"
#include "foundation/upward.h"

void connectEvents() {
    addEventStandIns();
    addSignatureDishStandIns();
    addDeliveryBoxStandIns();
    addIceCreamStandIns();
    addAquariumStandIns();
    addLuckySpinStandIns();
    addPickAPlateStandIns();
    addDiceBoardStandIns();
    addMysteryBoxStandIns();
    addLollipopStandIns();
    addAchievementStandIns();
    addDailyTaskStandIns();
    addHappinessStandIns();

    auto& table = upward();
    table.incDailyChallangeValue = incDailyChallangeValue;
    table.addAchievementWatchAds = addAchievementWatchAds;
    table.achievementCounters = achievementCounters;
    table.getCandyStorage = getCandyStorage;
    // Appended, unlike the entries above, which are simply replaced. A second call of
    // connectEvents would therefore queue this work twice. It is only queued here, so neither the
    // day's tasks nor the levels event is touched until the launch list is run.
    table.atLaunch.push_back([] {
        CreateNewDailyChallange();
        setEventActive(event::levels, true);
    });
}
