#pragma once

#include "foundation/windows/window.h"

// Asks for a rating in the store, and offers a letter to the makers to those who would rather complain.
class RateUS : public Window {
public:
    // The very first request for a rating goes to the store's own dialog. True when it is this window's turn.
    static bool requestRating();
    // The map asks by itself once, when the second truck is open, unless the player has declined. True as above.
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
