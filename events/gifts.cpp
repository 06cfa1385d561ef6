/*
 * Turns gift codes into pictures, into payments and into flying effects. The codes form three
 * ranges, goods from 1, then ingredients, then tickets, and the functions test the highest range
 * first. Paying and showing are separate: grant changes what the player owns, DBAddGifts starts
 * the effect, and a caller that wants both calls both.
 */
#include "events/gifts.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/delivery_box/pots.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/windows/awaited_money.h"

#include <algorithm>
#include <array>

namespace {

struct Goods {
    int itemCode;
    const char* picture;
};

// By gift code, from 1.
constexpr std::array<Goods, gift::coins> goods{{
    {booster::extraCustomers, "AEGift_ExtraCustomer.png"},
    {booster::extraTime, "AEGift_ExtraTime.png"},
    {booster::extraChance, "AEGift_ExtraChance.png"},
    {booster::instaCook, "AEGift_InstaCook.png"},
    {booster::noBurn, "AEGift_NoBurn.png"},
    {booster::doubleCoins, "AEGift_DoubleCoin.png"},
    {booster::instaServe, "AEGift_InstaServe.png"},
    {booster::magicServe, "AEGift_MagicServe.png"},
    {booster::lollipop, "AEGift_Candy.png"},
    {unlimitedHeartsItem, "AEGift_InfinityHeart.png"},
    {diamondsItem, "AEGift_Diamond.png"},
    {coinsItem, "AEGift_Coin.png"},
}};

bool isGift(int code) { return code >= 1 && code <= gift::tickets(deliveryPots); }
// The table starts at 0 and the codes at 1. Ingredients and tickets aren't in it, so they must be
// sorted out before; at() throws for them.
const Goods& goodsOf(int code) { return goods.at(static_cast<std::size_t>(code - 1)); }

}  // namespace

std::string DBGetGiftImage(int code) {
    if (!isGift(code)) return "UITopPanelDiamond.png";
    // Taking away the code for number 0 leaves the number of the card, counted from 1.
    if (code >= gift::tickets(1)) return formatted("DeliveryBE_Card%d.png", code - gift::tickets(0));
    if (code >= gift::ingredient(1)) return formatted("SDE_Ingredients1_%d.png", code - gift::ingredient(0));
    return goodsOf(code).picture;
}

int giftCodeOf(int itemCode) {
    constexpr int heartsInOffers = 323;
    if (itemCode == heartsInOffers) return gift::unlimitedHearts;
    const auto found = std::ranges::find(goods, itemCode, &Goods::itemCode);
    // The lollipop is ninth in the table, at index 8, and gives code 9. An item that isn't there
    // gives 0, which isGift turns down.
    return found == goods.end() ? 0 : static_cast<int>(found - goods.begin()) + 1;
}

void grant(Gift given) {
    const auto [code, amount] = given;
    // A code outside the ranges is passed over silently, so nothing is paid for it.
    if (!isGift(code)) return;
    if (code >= gift::tickets(1)) return DeliveryBoxScoreINC(code - gift::tickets(0), amount);
    if (code >= gift::ingredient(1)) return setSDEIngredientValue(code - gift::ingredient(0), amount);
    if (code == gift::coins) {
        INCCoin(amount);
        return awaitedCoins.add(amount);
    }
    if (code == gift::diamonds) {
        INCDiamond(amount);
        return awaitedDiamonds.add(amount);
    }
    // The amount plays no part for hearts: the timer of their slot is started, and a gift of 30
    // does the same as a gift of 1.
    if (code == gift::unlimitedHearts) return SaveTimeCommon(unlimitedHeartsSlot);
    addBooster(goodsOf(code).itemCode, amount);
}

void grantAll(const std::vector<Gift>& gifts) {
    // Declared before the loop so that it spans the saving of all the gifts in the list.
    const OneFlush together;
    for (const Gift& one : gifts) grant(one);
}

void DBAddGifts(int code, Node* from, Node* popup) {
    if (!isGift(code)) return;
    if (code == gift::coins) return CoinAddEffectNEW(from, popup);
    if (code == gift::diamonds) return DiamondAddEffectNEW(from, popup);
    // Ingredients, tickets and boosters share one effect and differ only in the picture.
    ItemAddEffect(from, popup, DBGetGiftImage(code), {}, false);
}
