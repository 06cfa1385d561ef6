#include "engine/solid.h"

#include "engine/canvas.h"

#include <array>

void Solid::draw(Canvas& canvas) {
    Colour shown = colour();
    shown.a = static_cast<std::uint8_t>(opacity());
    const auto corner = [&](float x, float y) {
        return Canvas::Corner{canvas.place().apply({x * size().width, y * size().height}), {}, shown};
    };
    const std::array corners{corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 0), corner(1, 1), corner(0, 1)};
    canvas.triangles(nullptr, corners);
}
