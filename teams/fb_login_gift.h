#pragma once

#include "foundation/windows/window.h"

#include <array>

class GiftBox;

// Shows the reward for the first sign-in (teams/login_reward.h): a present opens, coins and diamonds fly to their
// counters, and the window leaves, all without a tap.
class FBLoginGift : public Window {
public:
    FBLoginGift();

private:
    void enter() override;
    float leave() override;
    void GiftOpenAction();
    void showAmounts();
    void CollectReward();

    Node* titlePlate_;
    Node* rays_;
    GiftBox* box_;
    Node* coins_;
    Node* diamonds_;
    std::array<Node*, 2> amounts_;
};
