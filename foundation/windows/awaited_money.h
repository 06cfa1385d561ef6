#pragma once

#include "engine/node.h"

#include <vector>

// Coins or diamonds that are the player's already, but still to be seen flying in (foundation/effects/fly_effects.h).
// The counters leave them out until then, or until what was to show them is gone.
class AwaitedMoney {
public:
    void add(int amount);  // the window in front is to show it
    void add(int amount, Node& shownBy);
    // It sets out, over this layer.
    void fly(Node& layer);

    int amount() const;

private:
    struct Payment {
        int amount;
        NodeRef<> shownBy;
        bool flies = false;
    };
    std::vector<Payment> payments_;
};

inline AwaitedMoney awaitedCoins, awaitedDiamonds;
