#pragma once

#include "events/mystery_box/mystery_gift.h"
#include "foundation/windows/window.h"

// The two cards that rise from the opened mystery box. They only show what has been paid, and go with the box's popup.
class MysteryReveal : public Window {
public:
    explicit MysteryReveal(MysteryGift);

private:
    Node* addCard(int item, int amount, float turn, const Motion& aside);
    void enter() override;
    float leave() override { return 0; }
};
