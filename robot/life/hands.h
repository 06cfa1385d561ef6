#pragma once

#include "robot/eyes.h"

#include <initializer_list>
#include <string>

// Taps at a person's pace: each drags the thing into sight if it lies in a list, taps it, and watches what that does.
// All are false when there is no such thing.
bool press(Node*);
bool press(Node& on, const std::string& textOrPicture);
bool pressAny(Node& on, std::initializer_list<const char*>);  // the first of these that is there
bool pressCross(Node& on);

// A screen or a window, as the diary calls it: by its class.
std::string nameOf(const Node&);

// The frontmost thing of this class.
template <class Thing>
Thing* seeA(Node& on) {
    return static_cast<Thing*>(seeOn(on, [](const Node& node) { return dynamic_cast<const Thing*>(&node); }));
}
