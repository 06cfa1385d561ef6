#pragma once

#include "events/gifts.h"
#include "foundation/windows/window.h"

#include <vector>

class GiftCards;

// The chest that the four keys open, over the board. Until Collect is tapped the keys stay, and it comes again.
class DiceChest : public Window {
public:
    explicit DiceChest(const std::vector<Gift>&);

private:
    void enter() override;
    float leave() override;
    void collect(const std::vector<Gift>&);

    GiftCards* cards_;
    Node* collect_;
};
