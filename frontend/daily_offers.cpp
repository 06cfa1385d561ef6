#include "frontend/daily_offers.h"

#include "engine/engine.h"
#include "engine/system.h"

void renewDailyOffers() {
    constexpr int items = 30;
    constexpr int lastOfferDay = 8;
    const int today = localTime(wallClock()).tm_mday;
    if (settings().getInt("CurrentDay") == today) return;

    settings().setInt("CurrentDay", today);
    for (int item = 1; item <= items; ++item) settings().setBool(formatted("Item%d", item), false);
    settings().setBool("IsOfferAvailed", false);
    settings().setBool("IsSpinAvailable", true);
    settings().setBool("RemindFreeSpine", false);
    const int offerDay = settings().getInt("OffereDayCounter");
    settings().setInt("OffereDayCounter", offerDay < lastOfferDay ? offerDay + 1 : 1);
    settings().flush();
}
