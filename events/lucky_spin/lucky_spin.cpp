/*
 * Keeps the rules of the spin apart from its window: which prize a turn yields, what a spin uses
 * up, and whether the wheel should be offered. Its state lives in two settings flags and one timer
 * slot.
 */
#include "events/lucky_spin/lucky_spin.h"

#include "engine/engine.h"
#include "events/gifts.h"
#include "foundation/progress/timers.h"

namespace {

constexpr auto freeSpinKey = "IsSpinAvailable";
constexpr auto occasionKey = "SpinWheelOpenSecondTime";

}  // namespace

const SpinPrize& prizeAfterTurning(int segments) {
    const std::size_t all = spinPrizes.size();
    // Turning clockwise brings earlier prizes to the top: 3 segments give index 7. The outer
    // remainder turns 10 into 0 when nothing was turned.
    return spinPrizes[(all - static_cast<std::size_t>(segments) % all) % all];
}

void settleSpin(Spin spin, int segments) {
    const OneFlush together;
    if (spin == Spin::Free) {
        settings().setBool(freeSpinKey, false);
    } else {
        SaveTimeCommon(spinVideoSlot);
    }
    const auto [item, count] = prizeAfterTurning(segments);
    grant({giftCodeOf(item), count});
}

bool isFreeSpinAvailable() { return settings().getBool(freeSpinKey); }

double spinCooldownLeft() { return timeLeft(spinVideoSlot, 300); }

bool takeSpinOccasion() {
    // A wheel that is still cooling down uses the occasion up, so the read below gives false.
    if (spinCooldownLeft() > 0) endSpinOccasion();
    return settings().getBool(occasionKey);
}

void endSpinOccasion() {
    settings().setBool(occasionKey, false);
    settings().flush();
}
