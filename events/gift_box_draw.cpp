/*
 * Draws the cards of a gift box from a pool of six boosters, and grants them before returning them
 * for display. Event gifts take the place of single boosters in a copy of the pool, so the next
 * box starts from the plain six.
 */
#include "events/gift_box_draw.h"

#include "engine/random.h"
#include "events/substitution.h"

#include <array>

namespace {

using Pool = std::array<Gift, 6>;

constexpr Pool boosters{{{gift::extraCustomers, 1},
                         {gift::doubleCoins, 1},
                         {gift::instaCook, 1},
                         {gift::instaServe, 1},
                         {gift::extraTime, 1},
                         {gift::noBurn, 1}}};

Gift drawFrom(const Pool& pool, int first, int last) { return pool[static_cast<std::size_t>(randomInt(first, last))]; }

}  // namespace

Gift drawBoxBooster() { return drawFrom(boosters, 0, 5); }

std::vector<Gift> grantGiftBox(int cards, const std::vector<int>& ingredients) {
    Pool pool = boosters;
    // The ingredient takes place 2, which a box of five can reach only with its fourth card;
    // smaller boxes draw their first card from all six places.
    pool[2] = drawIngredient(ingredients).value_or(pool[2]);
    if (oneInFour()) pool[1] = drawTickets({.least = 1, .most = 2}).value_or(pool[1]);

    // The three draws of the largest box each have a pair of their own.
    std::vector<Gift> gifts{drawFrom(pool, 0, cards == 5 ? 1 : 5),
                            {gift::diamonds, 5},
                            {gift::unlimitedHearts, 30},
                            drawFrom(pool, 2, 3),
                            drawFrom(pool, 4, 5)};
    // Five gifts are always drawn and the surplus is cut from the end, so 3 cards are a booster,
    // the diamonds and the hearts.
    gifts.resize(static_cast<std::size_t>(cards));
    grantAll(gifts);
    return gifts;
}
