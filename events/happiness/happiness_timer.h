#pragma once

#include "events/happiness/happiness_goals.h"
#include "foundation/windows/window.h"

// Counts down the seconds of a happiness goal. Closing it earlier gives the goal up.
class HappinessTimer : public Window {
public:
    // `finished` is heard a second after it has shown 0.
    HappinessTimer(const HappinessGoal&, Reaction finished);

private:
    void enter() override { enterUnfolding(); }
    float leave() override;

    Text* seconds_ = nullptr;
};
