#pragma once

#include "foundation/windows/window.h"

#include <string>

// One prize, large and in front of rays, over the window in which it was won. It only shows what has been paid.
class PrizeCard : public Window {
public:
    // With its amount and "Collect". `collected` may let the prize fly; half a second later the card goes.
    PrizeCard(const std::string& prizePicture, int amount, std::function<void(Node* prize)> collected);

protected:
    // Only rays and prize, for a card with buttons and an entry of its own.
    PrizeCard(const std::string& raysPicture, const std::string& prizePicture, Vec2 at);

    Node* rays() const { return rays_; }
    Node* prize() const { return prize_; }

    void enter() override;
    float leave() override;

private:
    Node* rays_;
    Node* prize_;
    Node* collect_ = nullptr;
};
