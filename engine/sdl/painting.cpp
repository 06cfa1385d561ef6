/*
 * Draws shapes and pictures onto surfaces in memory. A shape is a rectangle that bounds it and a
 * function for the distance of a point from its edge, below zero inside; the operators build new
 * functions out of those of other shapes. Paper asks the function at points of its area, makes
 * coverage out of the distance and lays the colour over what is there, so later things cover
 * earlier ones. Shapes are in points with y upwards, surfaces in pixels with y downwards, and
 * toPixels leads from one to the other.
 */
#include "engine/sdl/painting.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace {

constexpr float degree = std::numbers::pi_v<float> / 180;

// Faster than std::hypot, which guards against numbers that no picture has.
float length(float x, float y) { return std::sqrt(x * x + y * y); }

// Opacity in the highest byte, then red, green and blue: 0x80FF0000 is red at an opacity of 128.
// This holds for ARGB8888 surfaces alone.
Colour colourOf(std::uint32_t pixel) {
    return {static_cast<std::uint8_t>(pixel >> 16), static_cast<std::uint8_t>(pixel >> 8),
            static_cast<std::uint8_t>(pixel), static_cast<std::uint8_t>(pixel >> 24)};
}

// Widened before the shift, since an opacity of 128 or more would not fit into an int at that
// place.
std::uint32_t pixelOf(Colour c) {
    return std::uint32_t{c.a} << 24 | std::uint32_t{c.r} << 16 | std::uint32_t{c.g} << 8 | c.b;
}

// Rounds to the nearest. The limits come before the conversion, which is undefined for numbers
// that don't fit.
std::uint8_t byte(float value) { return static_cast<std::uint8_t>(std::clamp(value + 0.5f, 0.0f, 255.0f)); }

// Colours are not multiplied by their opacity, so the mix is divided by the opacity of both. An
// opacity of 128 over another 128 gives 0.502 + 0.25 = 0.752, stored as 192, with the upper colour
// counting about two thirds. The early return for a clear colour also keeps this divisor above
// zero.
void layOver(std::uint32_t& pixel, Colour colour) {
    if (colour.a == 0) return;
    if (colour.a == 255 || pixel >> 24 == 0) {
        pixel = pixelOf(colour);
        return;
    }
    const Colour below = colourOf(pixel);
    const float above = static_cast<float>(colour.a) / 255;
    const float rest = static_cast<float>(below.a) / 255 * (1 - above);
    const float both = above + rest;
    const auto mixed = [&](std::uint8_t a, std::uint8_t b) {
        return byte((static_cast<float>(a) * above + static_cast<float>(b) * rest) / both);
    };
    pixel = pixelOf({mixed(colour.r, below.r), mixed(colour.g, below.g), mixed(colour.b, below.b), byte(both * 255)});
}

// Sums colours by their opacity, so that a clear pixel doesn't darken its neighbours.
struct Average {
    float r = 0, g = 0, b = 0, a = 0;
    int count = 0;

    void add(Colour c) {
        const auto weight = static_cast<float>(c.a);
        r += static_cast<float>(c.r) * weight;
        g += static_cast<float>(c.g) * weight;
        b += static_cast<float>(c.b) * weight;
        a += weight;
        // Clear samples count as well and lower the opacity: two opaque red ones and two clear
        // ones give full red at 128.
        ++count;
    }
    Colour colour() const {
        if (a <= 0) return {0, 0, 0, 0};
        return {byte(r / a), byte(g / a), byte(b / a), byte(a / static_cast<float>(count))};
    }
};

Rect around(const Rect& a, const Rect& b) {
    const Vec2 low{std::min(a.origin.x, b.origin.x), std::min(a.origin.y, b.origin.y)};
    return {low, {std::max(a.maxX(), b.maxX()) - low.x, std::max(a.maxY(), b.maxY()) - low.y}};
}

// A negative number makes it smaller.
Rect widened(const Rect& rect, float by) {
    return {rect.origin - Vec2{by, by}, {rect.size.width + 2 * by, rect.size.height + 2 * by}};
}

}  // namespace

// A new surface, at least one pixel wide and high. SDL fills it with zeros, so it begins clear.
Pixels clearPixels(int width, int height) {
    return Pixels(
        SDL_CreateRGBSurfaceWithFormat(0, std::max(width, 1), std::max(height, 1), 32, SDL_PIXELFORMAT_ARGB8888));
}

void layOver(SDL_Surface& onto, SDL_Surface& picture, int x, int y) {
    // Starts at the first row that lies on the target. With x at -3 the columns begin at 3, which
    // lands on 0.
    for (int row = std::max(0, -y); row < picture.h && row + y < onto.h; ++row) {
        const auto from = pixelRow(picture, row);
        const auto to = pixelRow(onto, row + y);
        for (int column = std::max(0, -x); column < picture.w && column + x < onto.w; ++column) {
            layOver(to[column + x], colourOf(from[column]));
        }
    }
}

// Goes through the pixels of the target and looks up for each where it lies in the picture, so
// turning leaves no gaps. Positive degrees turn clockwise on the screen, as they do in turned. The
// box needs a width and a height above zero, because the scale divides by them.
void layOver(SDL_Surface& onto, SDL_Surface& picture, Vec2 middle, Size box, float degrees) {
    const float scaleX = static_cast<float>(picture.w) / box.width;
    const float scaleY = static_cast<float>(picture.h) / box.height;
    // Samples along each side of a pixel: at 2.4 picture pixels to one there are 3, so that
    // shrinking skips none. At least 2 keep turned edges smooth, and at most 8 limit the work.
    const int samples = std::clamp(static_cast<int>(std::ceil(std::max(scaleX, scaleY))), 2, 8);
    const float sine = std::sin(degrees * degree);
    const float cosine = std::cos(degrees * degree);
    // Half the diagonal, which no corner can pass at any angle.
    const float reach = degrees == 0 ? 0 : length(box.width, box.height) / 2;
    const float reachX = std::max(reach, box.width / 2);
    const float reachY = std::max(reach, box.height / 2);

    const auto sampleAt = [&](float x, float y) -> Colour {
        const Vec2 from = Vec2{x, y} - middle;
        const float column = (from.x * cosine + from.y * sine + box.width / 2) * scaleX;
        const float row = (from.y * cosine - from.x * sine + box.height / 2) * scaleY;
        // Tested before the conversion, which would turn -0.4 into 0 and so widen the picture's
        // edge.
        if (column < 0 || row < 0) return {0, 0, 0, 0};
        const int c = static_cast<int>(column), r = static_cast<int>(row);
        return c < picture.w && r < picture.h ? colourOf(pixelRow(picture, r)[c]) : Colour{0, 0, 0, 0};
    };

    const int right = std::min(onto.w - 1, static_cast<int>(middle.x + reachX) + 1);
    const int bottom = std::min(onto.h - 1, static_cast<int>(middle.y + reachY) + 1);
    for (int y = std::max(0, static_cast<int>(middle.y - reachY) - 1); y <= bottom; ++y) {
        for (int x = std::max(0, static_cast<int>(middle.x - reachX) - 1); x <= right; ++x) {
            Average average;
            for (int i = 0; i < samples * samples; ++i) {
                const auto step = static_cast<float>(samples);
                // The middles of equal parts of the pixel: with two samples a side they are at
                // 0.25 and 0.75.
                average.add(sampleAt(static_cast<float>(x) + (static_cast<float>(i % samples) + 0.5f) / step,
                                     static_cast<float>(y) + (static_cast<float>(i / samples) + 0.5f) / step));
            }
            layOver(pixelRow(onto, y)[x], average.colour());
        }
    }
}

namespace painting {

Shape box(Rect rect, float cornerRadius) {
    // The corners lie within the rectangle, so the radius can't be more than half of the shorter
    // side.
    const float radius = std::min({cornerRadius, rect.size.width / 2, rect.size.height / 2});
    const Vec2 middle = rect.centre();
    const Vec2 half{rect.size.width / 2 - radius, rect.size.height / 2 - radius};
    return {rect, [=](Vec2 p) {
                const float x = std::abs(p.x - middle.x) - half.x;
                const float y = std::abs(p.y - middle.y) - half.y;
                // The first part counts outside the inner rectangle, the second within it. For 100
                // by 40 with a radius of 10, the middle gives 0 - 10 - 10 = -20, and a point 55 to
                // the right of it 15 + 0 - 10 = 5.
                return length(std::max(x, 0.0f), std::max(y, 0.0f)) + std::min(std::max(x, y), 0.0f) - radius;
            }};
}

Shape oval(Rect rect) {
    const Vec2 middle = rect.centre();
    const Vec2 radii{rect.size.width / 2, rect.size.height / 2};
    const float smaller = std::min(radii.x, radii.y);
    return {rect, [=](Vec2 p) {
                const Vec2 from = p - middle;
                const float part = length(from.x / radii.x, from.y / radii.y);
                const float slope = length(from.x / (radii.x * radii.x), from.y / (radii.y * radii.y));
                // Exact for a circle, near enough around the edge of other ovals. Deep inside a
                // long one it claims too much: with radii of 50 and 10 a point 25 to the side
                // would get -25, though the edge is less than 10 away. The limit matters to Paper,
                // which fills whole tiles by this number.
                return slope <= 0 ? -smaller : std::max(part * (part - 1) / slope, -smaller);
            }};
}

Shape disc(Vec2 middle, float radius) {
    return {{middle - Vec2{radius, radius}, {2 * radius, 2 * radius}},
            [=](Vec2 p) { return length(p.x - middle.x, p.y - middle.y) - radius; }};
}

// With round ends that reach half the width beyond both points.
Shape line(Vec2 from, Vec2 to, float width) {
    const Rect ends = around({from, {}}, {to, {}});
    const Vec2 way = to - from;
    // Two equal points would divide by zero; this way they give a dot.
    const float squared = std::max(way.x * way.x + way.y * way.y, 1e-6f);
    return {widened(ends, width / 2), [=](Vec2 p) {
                const Vec2 own = p - from;
                // The nearest place on the line, from 0 at the start to 1 at the end. From 0, 0 to
                // 10, 0 with a width of 4, the point 13, 4 is held at 1, is 5 away from the end
                // and so has a distance of 3.
                const float part = std::clamp((own.x * way.x + own.y * way.y) / squared, 0.0f, 1.0f);
                const Vec2 aside = own - way * part;
                return length(aside.x, aside.y) - width / 2;
            }};
}

// Needs at least one corner. The radius swells the form beyond its corners, unlike that of box,
// which stays within the rectangle.
Shape polygon(std::vector<Vec2> corners, float cornerRadius) {
    Rect bounds{corners.front(), {}};
    for (const Vec2 corner : corners) bounds = around(bounds, {corner, {}});
    return {widened(bounds, cornerRadius), [corners = std::move(corners), cornerRadius](Vec2 p) {
                float nearest = 1e9f;
                bool inside = false;
                // The second index runs one behind and begins at the last corner, which closes the
                // outline.
                for (std::size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
                    const Vec2 a = corners[i], b = corners[j];
                    nearest = std::min(nearest, line(a, b, 0).distance(p));
                    // Counts the edges to the right of the point: an odd number means inside. The
                    // first comparison leaves out level edges, for which the division would have
                    // no result.
                    if ((a.y > p.y) != (b.y > p.y) && p.x < (b.x - a.x) * (p.y - a.y) / (b.y - a.y) + a.x)
                        inside = !inside;
                }
                return (inside ? -nearest : nearest) - cornerRadius;
            }};
}

// The rectangle limits where it is painted, not the distance. Straight up or down is farther than
// the nearest way to a sloping edge; where that rises 3 in 4, the nearest is 0.8 of it.
Shape under(std::function<float(float)> height, Rect rect) {
    return {rect, [height = std::move(height)](Vec2 p) { return (p.y - height(p.x)) * 0.8f; }};
}

// Shrinking by more than the shape's depth leaves nothing: where the deepest point has -10, a
// change of -12 makes it 2, which is outside.
Shape grown(Shape shape, float by) {
    return {widened(shape.bounds, by), [=, distance = std::move(shape.distance)](Vec2 p) { return distance(p) - by; }};
}

// The ring lies within the old edge, so the outline doesn't grow.
Shape rim(const Shape& shape, float width) { return shape - grown(shape, -width); }

Shape moved(const Shape& shape, Vec2 way) {
    // The point goes back by the same way, and the old function answers for it.
    return {{shape.bounds.origin + way, shape.bounds.size},
            [=, distance = shape.distance](Vec2 p) { return distance(p - way); }};
}

Shape turned(const Shape& shape, float degrees, Vec2 around) {
    const float sine = std::sin(degrees * degree);
    const float cosine = std::cos(degrees * degree);
    const Vec2 middle = shape.bounds.centre();
    const Vec2 from = middle - around;
    const Vec2 newMiddle = around + Vec2{from.x * cosine + from.y * sine, from.y * cosine - from.x * sine};
    // A square with half the diagonal on each side has room for the shape at any angle. Paper
    // spreads its two colours over this height, not over that of the shape.
    const float reach = length(shape.bounds.size.width, shape.bounds.size.height) / 2;
    return {{newMiddle - Vec2{reach, reach}, {2 * reach, 2 * reach}}, [=, distance = shape.distance](Vec2 p) {
                const Vec2 own = p - around;
                // The reverse turn, which takes the point to where it was in the shape before.
                return distance(around + Vec2{own.x * cosine - own.y * sine, own.y * cosine + own.x * sine});
            }};
}

Shape operator+(const Shape& a, const Shape& b) {
    return {around(a.bounds, b.bounds), [a = a.distance, b = b.distance](Vec2 p) { return std::min(a(p), b(p)); }};
}

// What is taken away doesn't make the bounds smaller, so the shading still runs over the full
// height of the first shape.
Shape operator-(const Shape& a, const Shape& b) {
    return {a.bounds, [a = a.distance, b = b.distance](Vec2 p) { return std::max(a(p), -b(p)); }};
}

// The bounds are those of the first shape, so the order of the two matters: they set the area that
// is searched and the height of the shading.
Shape operator&(const Shape& a, const Shape& b) {
    return {a.bounds, [a = a.distance, b = b.distance](Vec2 p) { return std::max(a(p), b(p)); }};
}

Colour mix(Colour a, Colour b, float part) {
    const auto mixed = [part](std::uint8_t x, std::uint8_t y) {
        return byte(static_cast<float>(x) + (static_cast<float>(y) - static_cast<float>(x)) * part);
    };
    return {mixed(a.r, b.r), mixed(a.g, b.g), mixed(a.b, b.b), mixed(a.a, b.a)};
}

// Opacity stays. A channel of 100 lightened by 0.35 becomes 100 + 155 * 0.35, about 154.
Colour lighter(Colour colour, float part) { return mix(colour, {255, 255, 255, colour.a}, part); }

// Towards a dark violet, not black, so channels below its values go up.
Colour darker(Colour colour, float part) { return mix(colour, {30, 10, 40, colour.a}, part); }

Colour faded(Colour colour, float part) {
    colour.a = byte(static_cast<float>(colour.a) * part);
    return colour;
}

// The surface holds this part of the paper alone, while positions keep counting from the corner of
// the whole.
Paper::Paper(Size size, float pixelsPerPoint, Rect part)
    : size_(size),
      density_(pixelsPerPoint),
      corner_(part.origin),
      pixels_(clearPixels(static_cast<int>(std::ceil(part.size.width * pixelsPerPoint)),
                          static_cast<int>(std::ceil(part.size.height * pixelsPerPoint)))) {}

Vec2 Paper::toPixels(Vec2 point) const {
    const Vec2 own = (point - corner_) * density_;
    // With two pixels to a point, a part that begins at 10, 0 and a surface 100 high, the point
    // 15, 20 is at the pixel 10, 60.
    return {own.x, static_cast<float>(pixels_->h) - own.y};
}

// An edge one pixel wide, whatever the density, so it looks smooth but not blurred.
void Paper::fill(const Shape& shape, Colour top, Colour bottom) { paint(shape, top, bottom, 1 / density_); }

void Paper::blur(const Shape& shape, Colour colour, float softness) { paint(shape, colour, colour, softness); }

// Works in tiles of 8 by 8 pixels and asks for the distance in the middle of each first. Tiles far
// outside are skipped and those deep inside filled without further questions, which holds as long
// as distances are not overstated.
void Paper::paint(const Shape& shape, Colour top, Colour bottom, float softness) {
    constexpr int tile = 8;
    const Rect area = widened(shape.bounds, softness);
    // The lower edge in points is the larger y in pixels, so the rows run from the upper right
    // corner's to the lower left's.
    const Vec2 lowerLeft = toPixels(area.origin), upperRight = toPixels({area.maxX(), area.maxY()});
    const int left = std::max(0, static_cast<int>(lowerLeft.x)),
              right = std::min(pixels_->w, static_cast<int>(upperRight.x) + 1);
    const int first = std::max(0, static_cast<int>(upperRight.y)),
              last = std::min(pixels_->h, static_cast<int>(lowerLeft.y) + 1);
    const auto pointAt = [&](float x, float y) {
        return corner_ + Vec2{x, static_cast<float>(pixels_->h) - y} * (1 / density_);
    };
    // No pixel of a tile is farther from the tile's middle than this.
    const float reach = static_cast<float>(tile) * 0.71f / density_;

    for (int tileY = first; tileY < last; tileY += tile) {
        for (int tileX = left; tileX < right; tileX += tile) {
            const float middle =
                shape.distance(pointAt(static_cast<float>(tileX + tile / 2), static_cast<float>(tileY + tile / 2)));
            if (middle > reach + softness) continue;
            const bool inside = middle < -reach - softness;
            for (int y = tileY; y < std::min(tileY + tile, last); ++y) {
                // One colour for the whole row. It is held to the ends because the soft edge
                // reaches beyond the bounds.
                const float fromTop =
                    (shape.bounds.maxY() - pointAt(0, static_cast<float>(y)).y) / shape.bounds.size.height;
                const Colour colour = mix(top, bottom, std::clamp(fromTop, 0.0f, 1.0f));
                const auto row = pixelRow(*pixels_, y);
                for (int x = tileX; x < std::min(tileX + tile, right); ++x) {
                    if (inside) {
                        layOver(row[x], colour);
                        continue;
                    }
                    const float distance =
                        shape.distance(pointAt(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f));
                    // One half on the edge itself, full at half the softness inside, nothing at
                    // half of it outside. The curve in the next line eases both ends: 0.25 becomes
                    // 0.0625 * 2.5, about 0.16.
                    const float covered = std::clamp(0.5f - distance / softness, 0.0f, 1.0f);
                    if (covered > 0) layOver(row[x], faded(colour, covered * covered * (3 - 2 * covered)));
                }
            }
        }
    }
}

void Paper::paste(const Pixels& picture, Rect where, float degrees) {
    if (!picture) return;
    const auto width = static_cast<float>(picture->w), height = static_cast<float>(picture->h);
    // The largest size that fits without stretching. A picture of 200 by 100 in 50 by 50 points,
    // at two pixels to a point, gets 0.25 * 2 = 0.5 and so is 100 by 50 pixels.
    const float scale = std::min(where.size.width / width, where.size.height / height) * density_;
    const Vec2 middle = toPixels(where.centre());
    // Almost at its own size it is copied pixel by pixel, which keeps it sharp; sampling would
    // blur it slightly.
    if (degrees == 0 && std::abs(scale - 1) < 0.02f) {
        const Vec2 corner = middle - Vec2{width / 2, height / 2};
        layOver(*pixels_, *picture, static_cast<int>(std::lround(corner.x)), static_cast<int>(std::lround(corner.y)));
        return;
    }
    layOver(*pixels_, *picture, middle, {width * scale, height * scale}, degrees);
}

}  // namespace painting
