#pragma once

#include "foundation/windows/window.h"

// Asks for a rating in the store, and offers a letter to the makers to those who would rather complain.
class RateUS : public Window {
public:
    // The very first request for a rating goes to the store's own dialog. True when it is this window's turn.
    static bool requestRating();
    // The map asks by itself at the second truck and at every fifth after it, until the player has rated or declined.
    // True as above.
    static bool takeOccasion();

    RateUS();

private:
    void addQuestion();
    void addTickBox();
    void complain();
    void rate();
    float leave() override;

    bool rated_ = false;
};
