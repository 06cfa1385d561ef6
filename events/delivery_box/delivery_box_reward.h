#pragma once

#include "events/gifts.h"
#include "foundation/windows/window.h"

#include <vector>

class GiftCards;
class Skeleton;

Skeleton* createPot(Node* parent, int pot, Vec2 foot, float scale);

// A collected pot bursts open, its gifts fly into an arch above it and on to the player, and the popup goes again by
// itself. It only shows: the gifts were granted with the tap on Collect.
class DeliveryBox_Reward : public Window {
public:
    DeliveryBox_Reward(int pot, const std::vector<Gift>&);

private:
    void enter() override;
    float leave() override;
    void addSparkle(Node* figure, float rim);

    GiftCards* cards_;
    float opening_;  // seconds
};
