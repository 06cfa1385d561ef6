/*
 * Holds the table of booster packs and sells them, either as a present that is given once or for
 * diamonds. Whether a present was taken is kept in the settings, so isFree changes its answer
 * after the first successful buy.
 */
#include "shop/booster_packs.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/windows/hint_targets.h"

#include <algorithm>

namespace {

// Saves know a pack by its place here.
constexpr BoosterPack packs[] = {
    {booster::extraCustomers, "More Customer", "Give you 3 more customer", 150},
    {booster::extraTime, "Extra Time", "Give you 30 more seconds", 150},
    {booster::extraChance, "Extra Chance", "Give you a second chance to make things right", 150},
    {booster::instaCook, "Insta Cook", "Cook dish instantly", 100, true, hint::instaCookPack},
    {booster::noBurn, "No Burn", "Food won't get overcooked anymore", 100, true, hint::noBurnPack},
    {booster::doubleCoins, "Price Doubler", "Double the coins you earned for on level", 100, true,
     hint::doubleCoinsPack},
    {booster::instaServe, "Insta Serve", "Serve all the waiting customers at once", 100, true, hint::instaServePack},
    {booster::magicServe, "Magic Serve", "Serve any one customer", 100, true, hint::magicServePack},
};

// The place is found by the booster, so the pack must be one from the table. Insta Cook stands at
// index 3 and gets "BoosterFreeCollect3".
std::string collectedKey(const BoosterPack& pack) {
    return formatted("BoosterFreeCollect%td", std::ranges::find(packs, pack.booster, &BoosterPack::booster) - packs);
}

}  // namespace

std::span<const BoosterPack> boosterPacks() { return packs; }

bool isFree(const BoosterPack& pack) { return pack.firstIsFree && !settings().getBool(collectedKey(pack)); }

bool buy(const BoosterPack& pack) {
    // Refused before anything is changed. Exactly the price is enough: 100 diamonds buy a pack for
    // 100.
    if (!isFree(pack) && getDiamond() < pack.price) return false;
    // Lives until the return, so it spans both the payment and the boosters that are handed out.
    const OneFlush together;
    if (isFree(pack)) {
        settings().setBool(collectedKey(pack), true);
    } else {
        DECDiamond(pack.price);
    }
    addBooster(pack.booster, BoosterPack::size);
    return true;
}
