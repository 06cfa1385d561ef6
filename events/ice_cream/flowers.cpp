/*
 * Keeps the event's progress in three settings: whether it was started, the score and the number
 * of opened boxes. A won level's flowers go from a global counter into the score, and the score is
 * compared with the next box's target. Since boxes open strictly in order, the number of opened
 * ones is also the index of the next.
 */
#include "events/ice_cream/flowers.h"

#include "engine/engine.h"
#include "events/event_registry.h"
#include "events/gift_box_draw.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"

#include <algorithm>
#include <utility>

namespace {

constexpr auto startedKey = "BPEventStarted";
constexpr auto scoreKey = "BPEventFlowerScore";
constexpr auto boxesKey = "BPEventGiftBoxCollected";
constexpr std::array<int, iceCreamBoxes> cardsInBox{2, 2, 2, 3, 5};
constexpr int dishIngredient = 4;  // the only one that is found here

// Past the end of the arrays once all boxes are open, so rule out isIceCreamDone before using it
// as an index.
std::size_t nextBox() { return static_cast<std::size_t>(BPEventIsGiftCollected()); }

void BPEventSetGiftCollected() {
    settings().setInt(boxesKey, BPEventIsGiftCollected() + 1);
    settings().flush();
}

}  // namespace

bool isIceCreamStarted() { return settings().getBool(startedKey); }

void startIceCream() {
    settings().setBool(startedKey, true);
    settings().flush();
}

bool customersBringFlowers() {
    return isEventActive(event::iceCream, true) && isIceCreamStarted() &&
           BPEventGetScore() < BPEventFlowerTarget.back();
}

int BPEventGetScore() { return std::max(settings().getInt(scoreKey), 0); }

void BPEventSetScore(int flowers) {
    settings().setInt(scoreKey, sumOf(BPEventGetScore(), flowers));
    settings().flush();
}

int creditLevelFlowers() {
    // Taking the counter and clearing it in one step keeps a second call from crediting the same
    // flowers twice.
    const int flowers = std::exchange(BPE_UserScoreCounter, 0);
    if (flowers > 0) BPEventSetScore(flowers);
    return flowers;
}

int BPEventIsGiftCollected() { return std::clamp(settings().getInt(boxesKey), 0, iceCreamBoxes); }
bool isIceCreamDone() { return BPEventIsGiftCollected() == iceCreamBoxes; }
bool isNextIceCreamBoxReady() { return !isIceCreamDone() && BPEventGetScore() >= BPEventFlowerTarget[nextBox()]; }

std::vector<Gift> openNextIceCreamBox() {
    if (!isNextIceCreamBoxReady()) return {};
    // Has to be read before BPEventSetGiftCollected, which moves nextBox on to the following box.
    const int cards = cardsInBox[nextBox()];
    const OneFlush together;
    BPEventSetGiftCollected();
    return grantGiftBox(cards, {dishIngredient});
}

void BPEventResetValues() {
    settings().setInt(scoreKey, 0);
    settings().setInt(boxesKey, 0);
    settings().setBool(startedKey, false);
    settings().flush();
}

void activateBPEvent() { startEventIfDue(event::iceCream, BPEventResetValues); }
