#pragma once

#include "engine/engine.h"

#include <string>
#include <vector>

// A picture or a text that the player can see.
struct Thing {
    const Node* node;
    Vec2 at;  // its middle, on the stage
};
// In drawing order.
std::vector<Thing> thingsInSight(const Node& below);
std::string lookOf(const Thing&);  // the name of the picture, or the text

// The window in front, or else the whole screen.
const Node& whatIsInFront();
std::string describeScreen();

// The running screen, if it is of this kind.
template <class Screen>
Screen* showing() {
    for (const auto& child : stage().scene()->children()) {
        if (auto* const screen = dynamic_cast<Screen*>(child.get())) return screen;
    }
    return nullptr;
}
