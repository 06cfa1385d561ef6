#pragma once

#include "engine/node.h"
#include "trucks/kitchen/plan.h"

class Kitchen;
class PTWalkthrough;
class Station;

// Teaches a new dish by the hand that points: one step after the other, each waiting for the player to do it.
class RecipeTutorial {
public:
    explicit RecipeTutorial(Kitchen& kitchen) : kitchen_(kitchen) {}

    // Starts the tutorial that this level brings, once for ever, or lets the level begin.
    void checkForHint();

    // The player used this station, and something came of it.
    void used(const Station&);
    // The food on it is done.
    void done(const Station&, bool startedByTap);

private:
    const Tutorial* due() const;
    void nextHintStep();
    void show(const Step&);
    void finish();
    bool waitsForCooking() const;

    Kitchen& kitchen_;
    const Tutorial* running_ = nullptr;
    std::size_t next_ = 0;  // the step after the one that is shown
    NodeRef<PTWalkthrough> overlay_;
};
