#pragma once

#include "engine/sdl/painting.h"
#include "engine/standins.h"

namespace painting {

// Where things lie is told in parts of the rectangle they fill.
struct Parts {
    Rect rect;

    Vec2 at(float x, float y) const { return rect.origin + Vec2{x * rect.size.width, y * rect.size.height}; }
    Rect part(float x, float y, float width, float height) const {
        return {at(x, y), {width * rect.size.width, height * rect.size.height}};
    }
    float across(float part) const { return part * rect.size.width; }
    float upright(float part) const { return part * rect.size.height; }
};

}  // namespace painting

// Pans, plates, glasses, machines: seen a little from above, as they stand on the counter, each filling `where`.
void paintKitchenware(painting::Paper&, StandIn::Shape, Rect where, Colour);

// A body as all things of the game have it: a soft shadow, a dark edge, lighter at the top.
void paintBody(painting::Paper&, const painting::Shape&, Colour);
void shadowBelow(painting::Paper&, const painting::Shape&);
