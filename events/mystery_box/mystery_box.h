#pragma once

#include "events/mystery_box/mystery_gift.h"
#include "foundation/windows/window.h"

#include <vector>

// A customer's gift, still closed. It shows what is in it, and a video opens it.
class MysteryBox : public Window {
public:
    MysteryBox();

private:
    Node* addBox();
    Node* addClaimButton();
    void unwrap();
    void enter() override;
    float leave() override;

    const MysteryGift gift_ = drawMysteryGift();
    Node* box_ = nullptr;
    Node* lid_ = nullptr;
    Node* frame_;
    std::vector<Node*> parts_;  // in the order in which they come in, after the frame
};
