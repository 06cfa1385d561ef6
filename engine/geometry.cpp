/*
 * Joins, reverses and measures the transforms that place things on the stage.
 */
#include "engine/geometry.h"

#include <algorithm>

Affine Affine::operator*(const Affine& inner) const {
    return {a * inner.a + c * inner.b, b * inner.a + d * inner.b,        a * inner.c + c * inner.d,
            b * inner.c + d * inner.d, a * inner.tx + c * inner.ty + tx, b * inner.tx + d * inner.ty + ty};
}

Affine Affine::inverse() const {
    const float determinant = a * d - b * c;
    if (determinant == 0) return {0, 0, 0, 0, 0, 0};
    const float s = 1 / determinant;
    // The shift is undone in the scaled space: a scale of 2 with tx = 10 gives s = 1/4 and a new
    // tx of -20 / 4 = -5, so 10 maps back to 0.
    return {d * s, -b * s, -c * s, a * s, (c * ty - d * tx) * s, (b * tx - a * ty) * s};
}

Rect Affine::box(Size size) const {
    // Once turned or mirrored, any corner may be the outermost.
    const Vec2 corners[] = {apply({0, 0}), apply({size.width, 0}), apply({0, size.height}),
                            apply({size.width, size.height})};
    const auto [left, right] = std::ranges::minmax(corners, {}, &Vec2::x);
    const auto [bottom, top] = std::ranges::minmax(corners, {}, &Vec2::y);
    return {{left.x, bottom.y}, {right.x - left.x, top.y - bottom.y}};
}
