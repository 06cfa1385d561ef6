/*
 * Holds the price table and turns purchases reported by the app into goods. For a product whose
 * flag is set, deliver takes the purchases, multiplies the goods by the number bought, grants them
 * and, where the product has hearts, fills those up and starts the unlimited ones. Writing the
 * result out is a separate step, savePurchases.
 */
#include "shop/till.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "events/gifts.h"
#include "foundation/app/host_bridge.h"
#include "foundation/app/host_purchases.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/timers.h"

#include <algorithm>
#include <stdexcept>

namespace {

using namespace booster;

std::vector<Boosters> each(int count, std::initializer_list<int> ids) {
    std::vector<Boosters> all;
    for (const int id : ids) all.push_back({id, count});
    return all;
}

// clang-format off
const Product products[] = {
    {1,  "$ 0.99",  250},
    {2,  "$ 1.99",  800},
    {3,  "$ 2.99",  1500},
    {4,  "$ 12.99", 15000},
    {5,  "$ 6.99",  5000},
    {6,  "$ 24.99", 40000},
    {7,  "$ 99.99", 500000},
    {9,  "$ 1.99",  100,   0,      each(1,  {extraCustomers, extraTime, extraChance, instaCook})},
    {10, "$ 6.99",  700,   0,      each(2,  {extraCustomers, extraTime, extraChance, noBurn})},
    {11, "$ 14.99", 1600,  0,
     each(3,  {extraCustomers, extraTime, extraChance, noBurn, instaCook, doubleCoins})},
    {12, "$ 24.99", 4500,  0,
     each(4,  {extraCustomers, extraTime, extraChance, magicServe, instaServe, noBurn, instaCook, doubleCoins})},
    {13, "$ 49.99", 5500,  10000,
     each(8,  {extraCustomers, extraTime, extraChance, lollipop, instaServe, instaCook, noBurn})},
    {14, "$ 99.99", 15000, 100000,
     each(20, {extraCustomers, extraTime, extraChance, lollipop, instaServe, instaCook, noBurn, doubleCoins,
               magicServe})},
    {18, "$ 2.99",  150,   0,      {{noBurn, 5}, {instaServe, 6}, {instaCook, 7}}, true},
    {19, "$ 3.99",  400,   0,
     each(5,  {noBurn, instaServe, instaCook, extraCustomers, extraTime, extraChance}), true},
    {30, "$ 1.99",  100,   0,      each(3,  {noBurn, instaServe, instaCook, doubleCoins}), true},
};
// clang-format on

// A purchase that reaches a fresh installation comes without a quantity.
int quantity() { return std::max(demoClass::getInAppQuantity(), 1); }

// The 1LL makes the multiplication run in 64 bits before sumOf sees it: 5000 packs of 500000
// diamonds are 2,500,000,000, more than an int holds.
int times(int count, int amount) { return sumOf(0, 1LL * count * amount); }

}  // namespace

const Product& productOf(int index) {
    const auto found = std::ranges::find(products, index, &Product::index);
    // An index that isn't in the table, such as 8, throws instead of selling something else.
    if (found == std::end(products)) throw std::out_of_range("no such product");
    return *found;
}

std::string priceOf(const Product& sold) {
    const std::string key = demoClass::purchaseKey(sold.index);
    // Ids and prices are parallel lists, so the shorter one sets the limit. The test comes before
    // the decrement: three entries are read as 2, 1, 0, and with an empty list the default price
    // is returned.
    for (std::size_t i = std::min(InAppIDList.size(), InAppPriceList.size()); i-- > 0;) {  // the newest list is last
        if (InAppIDList[i] == key) return InAppPriceList[i];
    }
    return sold.defaultPrice;
}

bool isBought(const Product& sold) { return demoClass::checkInApp(demoClass::purchaseKey(sold.index)); }

bool deliver(const Product& sold) {
    if (!isBought(sold)) return false;
    const OneFlush together;
    // Two purchases with a quantity of 3 count as 6, so a product with 100 diamonds grants 600.
    const int bought = times(takePurchases(demoClass::purchaseKey(sold.index)), quantity());
    grant({gift::diamonds, times(bought, sold.diamonds)});
    grant({gift::coins, times(bought, sold.coins)});
    for (const auto [id, count] : sold.boosters) addPaidBooster(id, times(bought, count));
    if (sold.hearts) {
        // Only the missing hearts are added, however many packs were bought: a player with 2 of 5
        // gets 3.
        INCHearts(mostHearts - getHearts());
        SaveTimeCommon(unlimitedHeartsSlot);
    }
    return true;
}

void deliverAll() {
    for (const Product& sold : products) deliver(sold);
}

void forgetEmptyPurchase() {
    if (demoClass::checkInApp("Temp")) takePurchases("Temp");
}

void savePurchases() {
    DataSave::SaveGlobalData();
    DataSave::SaveInAppData();
}
