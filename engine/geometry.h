#pragma once

#include <algorithm>
#include <cmath>
#include <cstdint>

// Points, sizes and colours of the stage. The y axis points up; lengths are points of the design space.

struct Vec2 {
    float x = 0;
    float y = 0;

    Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
    Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
    Vec2 operator*(float s) const { return {x * s, y * s}; }
    Vec2& operator+=(Vec2 o) { return *this = *this + o; }
    Vec2& operator-=(Vec2 o) { return *this = *this - o; }
    bool operator==(const Vec2&) const = default;
    float length() const { return std::hypot(x, y); }
};

struct Size {
    float width = 0;
    float height = 0;

    bool operator==(const Size&) const = default;
};

struct Rect {
    Vec2 origin;  // the lower left corner
    Size size;

    float maxX() const { return origin.x + size.width; }
    float maxY() const { return origin.y + size.height; }
    Vec2 centre() const { return {origin.x + size.width / 2, origin.y + size.height / 2}; }
    bool contains(Vec2 p) const { return p.x >= origin.x && p.x <= maxX() && p.y >= origin.y && p.y <= maxY(); }
    // What both have in common; with a side of 0 or less, nothing.
    Rect overlap(const Rect& o) const {
        const Vec2 low{std::max(origin.x, o.origin.x), std::max(origin.y, o.origin.y)};
        return {low, {std::min(maxX(), o.maxX()) - low.x, std::min(maxY(), o.maxY()) - low.y}};
    }
    bool empty() const { return !(size.width > 0 && size.height > 0); }
    bool operator==(const Rect&) const = default;
};

struct Colour {
    std::uint8_t r = 255;
    std::uint8_t g = 255;
    std::uint8_t b = 255;
    std::uint8_t a = 255;

    bool operator==(const Colour&) const = default;
};

// x' = a*x + c*y + tx, y' = b*x + d*y + ty
struct Affine {
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    Vec2 apply(Vec2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    // First `inner`, then this.
    Affine operator*(const Affine& inner) const;
    // Of a flattened node (a scale of 0) there is no inverse; every point then maps to its origin.
    Affine inverse() const;
    // The upright box around what lies at (0, 0) with this size.
    Rect box(Size) const;
};
