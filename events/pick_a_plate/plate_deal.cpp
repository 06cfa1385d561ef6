/*
 * Gathers the gift codes that a run can bring, and draws four of them with their amounts for a
 * round.
 */
#include "events/pick_a_plate/plate_deal.h"

#include "engine/random.h"
#include "events/pick_a_plate/plate_run.h"
#include "events/signature_dish/ingredients.h"
#include "events/substitution.h"

namespace {

int drawAmount(int code) {
    if (code == gift::coins) return randomInt(10, 30);
    // Ticket codes lie above the ingredient codes, so they have to be caught before the ingredient
    // test below, which they would pass too.
    if (code == gift::diamonds || code >= gift::tickets(1)) return randomInt(1, 2);
    return code >= gift::ingredient(1) ? getSDEIngredientEarnable(code - gift::ingredient(0)) : 1;
}

}  // namespace

std::vector<int> platesPool() {
    std::vector<int> pool;
    for (int code = gift::extraCustomers; code <= gift::coins; ++code) {
        if (code != gift::unlimitedHearts) pool.push_back(code);
    }
    for (const int ingredient : ingredientsToGive({1, 2})) pool.push_back(gift::ingredient(ingredient));
    for (const int pot : potsToFill()) pool.push_back(gift::tickets(pot));
    return pool;
}

PlateDeal dealPlates(std::vector<int> pool, bool continued) {
    shuffle(pool);
    PlateDeal deal;
    // The first four of a shuffled pool, so no entry is dealt twice. With fewer than four entries,
    // at() throws.
    for (std::size_t i = 0; i < deal.size(); ++i) deal[i] = {pool.at(i), drawAmount(pool.at(i))};
    const int round = PPEventGetLevel();
    if (round > 1 && round % 5 != 0 && !continued) deal[random32() % deal.size()] = emptyGift;
    return deal;
}
