/*
 * Draws a random gift, an ingredient or tickets, from the numbers the caller allows. Both draws
 * first narrow the list: nothing is left while the event isn't active, and full ones drop out when
 * room is needed. The gift is just returned; no progress changes here.
 */
#include "events/substitution.h"

#include "engine/random.h"
#include "events/delivery_box/pots.h"
#include "events/event_registry.h"
#include "events/signature_dish/ingredients.h"

#include <utility>

namespace {

// Needs at least one number, since a remainder by 0 is undefined; both draws return early on an
// empty list.
int oneOf(const std::vector<int>& numbers) { return numbers[random32() % numbers.size()]; }

}  // namespace

std::vector<int> ingredientsToGive(std::vector<int> candidates, Room room) {
    if (!isEventActive(event::signatureDish, true)) return {};
    if (room == Room::needed) std::erase_if(candidates, isIngredientFull);
    return candidates;
}

std::vector<int> potsToFill(std::vector<int> candidates, Room room) {
    if (!isEventActive(event::deliveryBox, false)) return {};
    if (room == Room::needed) std::erase_if(candidates, isPotFull);
    return candidates;
}

std::optional<Gift> drawIngredient(std::vector<int> candidates, Room room) {
    const std::vector<int> ingredients = ingredientsToGive(std::move(candidates), room);
    if (ingredients.empty()) return {};
    const int drawn = oneOf(ingredients);
    // The amount is what a won level brings, such as 7 for ingredient 1.
    return Gift{gift::ingredient(drawn), getSDEIngredientEarnable(drawn)};
}

std::optional<Gift> drawTickets(const TicketDraw& draw) {
    const std::vector<int> pots = potsToFill(draw.pots, draw.room);
    if (pots.empty()) return {};
    return Gift{gift::tickets(oneOf(pots)), randomInt(draw.least, draw.most)};
}

bool oneInFour() { return randomInt(1, 4) == 1; }
