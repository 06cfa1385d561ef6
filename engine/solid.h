#pragma once

#include "engine/node.h"

// A plain rectangle in its colour.
class Solid : public Node {
public:
    Solid(Size size, Colour colour) {
        Node::setSize(size);
        Node::setColour(colour);
    }

    void draw(Canvas&) override;
};

void fillBox(Canvas&, const Rect&, Colour);
