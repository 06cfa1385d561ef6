/*
 * Fills a rectangle with one colour, without a texture; Solid does so over its own size, in the
 * colour that shade gives for it.
 */
#include "engine/solid.h"

#include "engine/canvas.h"
#include "engine/sprite.h"

#include <array>

void fillBox(Canvas& canvas, const Rect& box, Colour colour) {
    const auto corner = [&](float x, float y) { return Canvas::Corner{canvas.place().apply({x, y}), {}, colour}; };
    const auto lowerRight = corner(box.maxX(), box.origin.y), upperLeft = corner(box.origin.x, box.maxY());
    // Two triangles that share the diagonal from lower right to upper left.
    const std::array corners{corner(box.origin.x, box.origin.y), lowerRight, upperLeft,
                             corner(box.maxX(), box.maxY()),     lowerRight, upperLeft};
    canvas.triangles(nullptr, corners);
}

void Solid::draw(Canvas& canvas) { fillBox(canvas, {{0, 0}, size()}, shade(*this)); }
