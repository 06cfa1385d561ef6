#pragma once

#include "foundation/windows/labels.h"

#include <string>

// The yellow number on a gift: outlined in red, and lying on a larger white copy of itself.
struct AmountLook {
    std::string font = fonts::button;
    float size = 33;
    float whiteSize = 42;
    Size box{59, 42};
    Colour colour{255, 242, 64};
    Colour outline{190, 0, 0};
    int outlineWidth = 2;
    int whiteWidth = 6;
};

// Returns the node that carries both copies, with its origin in their middle.
Node* writeOutlinedAmount(Node* parent, const std::string& amount, Vec2 position, const AmountLook& = {});
