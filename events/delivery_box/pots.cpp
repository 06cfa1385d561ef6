#include "events/delivery_box/pots.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/progress/sums.h"

#include <algorithm>

namespace {

std::string keyOf(int pot) { return formatted("DeliveryBox%dScore", pot); }

void fill(int pot, int tickets) {
    if (pot < 1 || pot > deliveryPots) return;
    settings().setInt(keyOf(pot), std::clamp(tickets, 0, DBTargetScore));
    settings().flush();
}

}  // namespace

int DeliveryBoxScoreGet(int pot) { return std::clamp(settings().getInt(keyOf(pot)), 0, DBTargetScore); }

void DeliveryBoxScoreINC(int pot, int tickets) { fill(pot, sumOf(DeliveryBoxScoreGet(pot), tickets)); }

void DeliveryBoxResetScore(int pot) { fill(pot, 0); }
