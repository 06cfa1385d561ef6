/*
 * Picks which of two bundles is on offer, decides when it may be shown unasked, and delivers
 * whichever was paid for. The state lies in the settings, where the flag set on delivery makes
 * takeOfferOccasion refuse.
 */
#include "shop/offer.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "shop/till.h"

namespace {
constexpr auto boughtToday = "isOfferPopupInaapPurchased";
}

const Product& todaysOffer() {
    return productOf(settings().getInt("OfferPopupCounter") == 1 ? product::smallOffer : product::largeOffer);
}

bool takeOfferOccasion() {
    constexpr int levelsBetween = 15;
    constexpr int notShownYet = 1, shown = 2;
    const bool due =
        settings().getInt("OfferOnce") == notShownYet || settings().getInt("PlayedLevelForOffer") >= levelsBetween;
    if (!due || settings().getBool(boughtToday) || getTruckStatus(TruckSequence[1]) != 1) return false;
    // A yes uses the occasion up: with OfferOnce at 2 and the level count at 0, an immediate
    // second call returns false.
    settings().setInt("OfferOnce", shown);
    settings().setInt("PlayedLevelForOffer", 0);
    settings().flush();
    return true;
}

bool deliverOffers() {
    bool delivered = false;
    // Both are tried even after the first was delivered, so two waiting purchases are handed over
    // in one call.
    for (const int offer : {product::smallOffer, product::largeOffer}) {
        if (!isBought(productOf(offer))) continue;
        const OneFlush together;
        settings().setBool(boughtToday, true);
        DataSave::updateInAppData(demoClass::purchaseKey(offer));
        delivered |= deliver(productOf(offer));
    }
    return delivered;
}
