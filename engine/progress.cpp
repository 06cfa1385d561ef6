/*
 * Shows a picture up to a percentage. At 0 nothing is drawn and at 100 the whole picture; between
 * them a bar cuts out a rectangle, and a pie is built from triangles around its middle. Both rely
 * on the picture's geometry to find the right pixels in a trimmed or turned sheet frame.
 */
#include "engine/progress.h"

#include "engine/canvas.h"
#include "engine/sprite.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace {

constexpr float fullTurn = 2 * std::numbers::pi_v<float>;

// Clockwise from the top.
Vec2 direction(float angle) { return {std::sin(angle), std::cos(angle)}; }

// Where a ray from a point inside the box leaves it.
Vec2 edge(const Rect& box, Vec2 from, Vec2 way) {
    // The distances to the two sides that the ray is heading for.
    const float x = way.x > 0 ? box.maxX() - from.x : from.x - box.origin.x;
    const float y = way.y > 0 ? box.maxY() - from.y : from.y - box.origin.y;
    const float across = std::abs(way.x), up = std::abs(way.y);
    // The nearer side stops the ray. Comparing products instead of quotients avoids dividing by 0:
    // an upright ray has across = 0 and takes y / up.
    return from + way * (x * up < y * across ? x / across : y / up);
}

}  // namespace

Progress::Progress(Kind kind, const Picture& picture) : kind_(kind) {
    setAnchor({0.5f, 0.5f});
    setPicture(picture);
}

void Progress::setPercent(float percent) { percent_ = std::clamp(percent, 0.0f, 100.0f); }

void Progress::setPicture(const Picture& picture) {
    picture_ = picture;
    setSize(picture.size);
}

void Progress::draw(Canvas& canvas) {
    if (!picture_ || percent_ <= 0) return;
    if (percent_ >= 100)
        canvas.picture(picture_, {{0, 0}, picture_.size}, shade(*this));
    else if (kind_ == Kind::Bar)
        drawBar(canvas);
    else
        drawPie(canvas);
}

void Progress::drawBar(Canvas& canvas) const {
    // A rate of 0 leaves the full length, 1 leaves the percentage, and 0.5 at 30 percent leaves 1
    // - 0.5 * 0.7 = 0.65.
    const auto part = [&](float rate) { return 1 - std::clamp(rate, 0.0f, 1.0f) * (1 - percent_ / 100); };
    const Size whole = picture_.size;
    const Size shown{whole.width * part(changeRate_.x), whole.height * part(changeRate_.y)};
    const Vec2 start = reversed_ ? Vec2{1, 1} - midpoint_ : midpoint_;
    // The midpoint shares out the hidden rest: at 30 percent of a width of 100, 0.5 starts at 35
    // and shows up to 65, while 0 starts at the left edge.
    const Rect where{{start.x * (whole.width - shown.width), start.y * (whole.height - shown.height)}, shown};
    canvas.picture(picture_.piece(where), where, shade(*this));
}

void Progress::drawPie(Canvas& canvas) const {
    const Rect box = picture_.kept();
    // Kept inside the box, which edge() requires.
    const Vec2 middle{std::clamp(midpoint_.x * picture_.size.width, box.origin.x, box.maxX()),
                      std::clamp(midpoint_.y * picture_.size.height, box.origin.y, box.maxY())};

    // The pie's rim turns at the corners of the box.
    const float end = fullTurn * percent_ / 100;
    std::vector<float> angles{0, end};
    for (const Vec2 corner :
         {Vec2{box.maxX(), box.maxY()}, Vec2{box.maxX(), box.origin.y}, box.origin, Vec2{box.origin.x, box.maxY()}}) {
        const Vec2 way = corner - middle;
        // With x before y, atan2 measures clockwise from the top. The left half comes out negative
        // and gets a full turn added.
        const float angle = std::atan2(reversed_ ? -way.x : way.x, way.y);
        const float along = angle < 0 ? angle + fullTurn : angle;
        // In a square at 50 percent the corners at 45 and 135 degrees join 0 and 180, which makes
        // three triangles.
        if (along < end) angles.push_back(along);
    }
    std::ranges::sort(angles);

    std::vector<Canvas::Corner> corners;
    const auto add = [&](Vec2 point) {
        corners.push_back({canvas.place().apply(point), picture_.inTexture(point), shade(*this)});
    };
    // The corners were measured mirrored for a reversed pie, so the angle is mirrored back here.
    const auto rim = [&](float angle) { return edge(box, middle, direction(reversed_ ? -angle : angle)); };
    for (std::size_t i = 1; i < angles.size(); ++i) {
        add(middle);
        add(rim(angles[i - 1]));
        add(rim(angles[i]));
    }
    canvas.triangles(picture_.texture.get(), corners);
}
