#pragma once

#include "engine/geometry.h"
#include "engine/sdl/surface.h"

#include <functional>
#include <vector>

// All pixels here are ARGB8888, their colours not multiplied by their opacity.
Pixels clearPixels(int width, int height);
// Lays `picture` over `onto`, its upper left corner at (x, y), in pixels from the top left.
void layOver(SDL_Surface& onto, SDL_Surface& picture, int x, int y);
// The same, scaled smoothly to a box around `middle` and turned clockwise.
void layOver(SDL_Surface& onto, SDL_Surface& picture, Vec2 middle, Size box, float degrees = 0);

// The paint box for pictures that have no artwork: a few soft-edged shapes, filled one over the other.
// Lengths are points of the picture, and the y axis points up, as on the stage.
namespace painting {

// A shape is known by its distance from any point: below 0 inside, above 0 outside.
struct Shape {
    Rect bounds;
    std::function<float(Vec2)> distance;
};

Shape box(Rect, float cornerRadius = 0);
Shape oval(Rect);
Shape disc(Vec2 middle, float radius);
Shape line(Vec2 from, Vec2 to, float width);  // with round ends
Shape polygon(std::vector<Vec2> corners, float cornerRadius = 0);
Shape under(std::function<float(float x)> height, Rect);  // what lies below a curve: hills, waves

Shape grown(Shape, float by);          // below 0: shrunk
Shape rim(const Shape&, float width);  // only the edge, inwards
Shape moved(const Shape&, Vec2 way);
Shape turned(const Shape&, float degrees, Vec2 around);  // clockwise
Shape operator+(const Shape&, const Shape&);
Shape operator-(const Shape&, const Shape&);
Shape operator&(const Shape&, const Shape&);

Colour mix(Colour, Colour, float part);
Colour lighter(Colour, float part);
Colour darker(Colour, float part);
Colour faded(Colour, float part);

// What a stand-in is painted on.
class Paper {
public:
    explicit Paper(Size size, float pixelsPerPoint = 1) : Paper(size, pixelsPerPoint, {{0, 0}, size}) {}
    // Of the whole picture only this part is kept.
    Paper(Size, float pixelsPerPoint, Rect part);

    Rect all() const { return {{0, 0}, size_}; }
    float density() const { return density_; }
    void fill(const Shape& shape, Colour colour) { fill(shape, colour, colour); }
    void fill(const Shape&, Colour top, Colour bottom);
    // With an edge that many points soft: a shadow, a glow.
    void blur(const Shape&, Colour, float softness);
    // Fits the pixels into the middle of `where`, keeping their proportions. Without any it does nothing.
    void paste(const Pixels&, Rect where, float degrees = 0);

    Pixels take() { return std::move(pixels_); }

private:
    void paint(const Shape&, Colour top, Colour bottom, float softness);
    Vec2 toPixels(Vec2 point) const;  // from the top left

    Size size_;
    float density_;
    Vec2 corner_;  // the lower left one of what is kept
    Pixels pixels_;
};

}  // namespace painting
