#pragma once

#include "engine/geometry.h"

#include <functional>

struct Touch {
    int finger = 0;
    Vec2 at;        // in the coordinates of the stage
    Vec2 previous;  // where it was at the last report
    Vec2 start;
    bool isTapTaken = false;  // by something in front: it may still drag what lies behind, but presses no Button there
};

// Who wants to hear of touches. A touch is offered to one listener after the other: first those with a priority below
// 0, then those without one, the topmost drawn node first, then those above 0. Who claims it (`began` answers true)
// hears of its moves and its end. Who is held or out of sight hears nothing, but `cancelled` of what it had claimed.
struct TouchListener {
    std::function<bool(const Touch&)> began;
    std::function<void(const Touch&)> moved;
    std::function<void(const Touch&)> ended;
    std::function<void(const Touch&)> cancelled;  // without one, `ended` hears of it
    bool swallows = false;                        // a claimed touch goes to nobody after this listener
    bool takesTap = false;                        // or only as one that drags
    int priority = 0;
    bool enabled = true;
};
