/*
 * Keeps the tickets of each pot in the settings, from 0 to 200, and turns a full pot into gifts.
 * Opening settles the gifts first, partly by chance, then empties the pot and grants them
 * together.
 */
#include "events/delivery_box/pots.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/event_registry.h"
#include "events/substitution.h"
#include "foundation/progress/sums.h"

#include <algorithm>
#include <ranges>

namespace {

// The second and third entries are defaults that openPot may replace, so each list needs at least
// three.
const std::vector<Gift> contents[deliveryPots] = {
    {{gift::noBurn, 1}, {gift::extraTime, 1}, {gift::candy, 1}},
    {{gift::coins, 200}, {gift::instaCook, 1}, {gift::candy, 1}},
    {{gift::diamonds, 5}, {gift::instaCook, 1}, {gift::magicServe, 1}},
    {{gift::diamonds, 10},
     {gift::instaServe, 1},
     {gift::magicServe, 1},
     {gift::coins, 200},
     {gift::magicServe, 1},
     {gift::doubleCoins, 1},
     {gift::noBurn, 2}},
};

std::string keyOf(int pot) { return formatted("DeliveryBox%dScore", pot); }

// All writes of tickets pass through here. With 190 in the pot, 25 more make 200.
void fill(int pot, int tickets) {
    if (pot < 1 || pot > deliveryPots) return;
    settings().setInt(keyOf(pot), std::clamp(tickets, 0, DBTargetScore));
    settings().flush();
}

}  // namespace

int DeliveryBoxScoreGet(int pot) { return std::clamp(settings().getInt(keyOf(pot)), 0, DBTargetScore); }

void DeliveryBoxScoreINC(int pot, int tickets) { fill(pot, sumOf(DeliveryBoxScoreGet(pot), tickets)); }

void DeliveryBoxResetScore(int pot) { fill(pot, 0); }

bool isPotFull(int pot) { return DeliveryBoxScoreGet(pot) == DBTargetScore; }

bool isAnyPotFull() { return std::ranges::any_of(std::views::iota(1, deliveryPots + 1), isPotFull); }

std::vector<Gift> openPot(int pot) {
    // The range is checked before contents is indexed.
    if (pot < 1 || pot > deliveryPots || !isPotFull(pot)) return {};
    std::vector<Gift> gifts = contents[pot - 1];
    // If the draw yields nothing, the default stays.
    gifts[2] = drawIngredient({1, 2}, Room::ignored).value_or(gifts[2]);
    TicketDraw forOthers{.room = Room::ignored};
    // The pot is emptied before the grant, so tickets for itself would land in it again. The popup
    // also counts on this, refreshing only the others early.
    std::erase(forOthers.pots, pot);
    if (oneInFour()) gifts[1] = drawTickets(forOthers).value_or(gifts[1]);

    const OneFlush together;
    DeliveryBoxResetScore(pot);
    grantAll(gifts);
    return gifts;
}

void activateDBEvent() { introduceEventIfDue(event::deliveryBox); }
