/*
 * Resets the stored flags for items, offer and spin when isNewDay() reports a new day, and
 * otherwise changes nothing.
 */
#include "frontend/daily_offers.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/progress/timers.h"

void renewDailyOffers() {
    constexpr int items = 30;
    constexpr int lastOfferDay = 8;
    if (!isNewDay("CurrentDay")) return;

    for (int item = 1; item <= items; ++item) settings().setBool(formatted("Item%d", item), false);
    settings().setBool("IsOfferAvailed", false);
    settings().setBool("IsSpinAvailable", true);
    settings().setBool("RemindFreeSpine", false);
    // The counter goes round from 1 to 8: 0 becomes 1, 7 becomes 8, and 8 becomes 1 again.
    const int offerDay = settings().getInt("OffereDayCounter");
    settings().setInt("OffereDayCounter", offerDay < lastOfferDay ? offerDay + 1 : 1);
    settings().flush();
}
