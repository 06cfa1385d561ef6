/*
 * Writes an amount twice on one node, so that both copies move and scale together.
 */
#include "foundation/windows/outlined_amount.h"

Node* writeOutlinedAmount(Node* parent, const std::string& amount, Vec2 position, const AmountLook& look) {
    constexpr Colour white{255, 255, 255};
    Node* const both = parent->add(std::make_unique<Node>());
    both->setPosition(position);
    // The white copy is added first to lie underneath; its outline is white too, which thickens it
    // into a rim.
    writeText(both, amount, {}, {look.font, look.whiteSize, look.box, white, white, look.whiteWidth});
    writeText(both, amount, {}, {look.font, look.size, look.box, look.colour, look.outline, look.outlineWidth});
    return both;
}
