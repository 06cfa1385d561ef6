/*
 * Paints the large areas of a scene from plain shapes and emoji: the backdrop, the work top and a
 * string of flags. y grows upwards, so the ground starts at 0 and the sky lies at the far end of
 * the height. paintBackdrop first covers the whole paper with wall, water or sky, then adds what
 * stands further back, and ends with the front ground and the characters on it; this order is what
 * hides the foot of the houses and hills. Variation comes from scatter or from remainders of a
 * counter, so the same input gives the same picture.
 */
#include "engine/sdl/backdrops.h"

#include "engine/sdl/fonts.h"

#include <algorithm>
#include <cmath>

using namespace painting;

namespace {

constexpr Colour white{255, 255, 255, 255};
constexpr Colour lamp{255, 232, 150, 255};

using Skyline = std::function<float(float x)>;

// Looks like chance, from 0 to 1, and is the same every time.
float scatter(int number, int kind) {
    // Keeps the part after the decimal point, which jumps about for neighbouring numbers: number 1
    // and kind 0 give 38 * 0.618034 = 23.485, so 0.485. Different kinds keep the place and size of
    // one item from moving together. Number 0 gives 0 for any kind, and a negative number would
    // give a negative result.
    return std::fmod(static_cast<float>(number * number * (7 + kind) + number * 31) * 0.618034f, 1.0f);
}

// The sum runs from 0 to 765 and alpha does not count: {40, 40, 90} makes 170 and is night, {120,
// 190, 240} makes 550 and is day.
bool isNight(Colour sky) { return sky.r + sky.g + sky.b < 340; }

Skyline waves(float level, float swing, float shift) {
    // Two waves of different length hide the repetition. The height stays within 1.6 * swing of
    // the level, and a swing of 0 gives a flat line. The values are captured by copy because the
    // function outlives this call.
    return [=](float x) {
        return level + swing * std::sin(x / 130 + shift) + swing * 0.6f * std::sin(x / 57 + shift * 2);
    };
}

void paintSky(Paper& paper, Colour sky) {
    const auto [width, height] = paper.all().size;
    const Vec2 light{width * (isNight(sky) ? 0.82f : 0.70f), height * (isNight(sky) ? 0.72f : 0.76f)};
    paper.fill(box(paper.all()), sky, lighter(sky, 0.65f));
    if (isNight(sky)) {
        // Stars keep to the top third of the paper. Place across, height and size use different
        // kinds, or the stars would line up.
        for (int i = 0; i < 120; ++i)
            paper.fill(disc({width * scatter(i, 0), height * (0.66f + 0.34f * scatter(i, 5))}, 1 + scatter(i, 2)),
                       lamp);
        paper.blur(disc(light, 30), faded(lamp, 0.4f), 70);
        // A second disc, shifted to the right and up, bites the crescent out of the first.
        return paper.fill(disc(light, 26) - disc(light + Vec2{12, 7}, 23), lighter(lamp, 0.4f));
    }
    paper.blur(disc(light, 60), {255, 250, 215, 130}, 150);
    for (int i = 0; i < 7; ++i) {
        const float x = width * (0.06f + 0.15f * static_cast<float>(i));
        // i * 5 % 7 runs through 0, 5, 3, 1, 6, 4, 2, so neighbouring clouds hang at clearly
        // different heights.
        const float y = height * (0.76f + 0.04f * static_cast<float>(i * 5 % 7));
        paper.blur(oval({{x, y}, {150, 26}}) + oval({{x + 36, y + 8}, {74, 34}}), faded(white, 0.75f), 12);
    }
}

void paintSea(Paper& paper, float horizon) {
    const float width = paper.all().size.width;
    paper.fill(box({{0, horizon - 110}, {width, 110}}), {40, 140, 210, 255}, {120, 226, 230, 255});
    for (int i = 0; i < 40; ++i) {
        const Vec2 at{width * scatter(i, 1), horizon - 8 - 56 * scatter(i, 4)};
        paper.fill(line(at, at + Vec2{26, 0}, 2), faded(white, 0.5f));
    }
}

void paintHouses(Paper& paper, float street, Colour sky) {
    const Colour wall = mix(sky, {70, 60, 110, 255}, 0.45f);
    float x = 0;
    for (int i = 0; x < paper.all().size.width; ++i) {
        // From 58 to 98 wide and from 90 to 190 high.
        const Rect house{{x, street}, {58 + 40 * scatter(i, 3), 90 + 100 * scatter(i, 1)}};
        paper.fill(box(house), darker(wall, 0.25f * scatter(i, 6)), wall);
        // paintBackdrop puts the street 20 below the front ground's edge, so the lowest windows,
        // 34 above the street, still show 14 above the ground.
        for (float y = street + 34; y < house.maxY() - 20; y += 24) {
            for (float left = x + 10; left < house.maxX() - 16; left += 18) {
                // The remainder keeps the number small: scatter squares it, and a large one would
                // overflow or leave no exact fraction in a float.
                const bool lit = scatter(static_cast<int>(left + y) % 97, 2) > 0.45f;
                paper.fill(box({{left, y}, {9, 13}}), faded(lamp, lit ? 0.85f : 0.15f));
            }
        }
        x = house.maxX() + 3;
    }
}

// Striped paper over a panelled foot, and windows.
void paintWall(Paper& paper, float floor, Colour wall) {
    const auto [width, height] = paper.all().size;
    paper.fill(box(paper.all()), wall, lighter(wall, 0.3f));
    for (float x = 0; x < width; x += 64) paper.fill(box({{x, floor}, {28, height - floor}}), faded(white, 0.14f));
    // Reaches 20 below the floor line, where the ground painted later covers it, so no gap can
    // show between the two.
    paper.fill(box({{0, floor - 20}, {width, 56}}), lighter(wall, 0.6f), lighter(wall, 0.4f));
    paper.fill(box({{0, floor + 34}, {width, 4}}), darker(wall, 0.2f));
    for (float x = 210; x < width; x += 480) {
        const Rect window{{x, floor + 60}, {104, 100}};
        const Vec2 middle = window.centre();
        paper.fill(grown(box(window, 6), 6), lighter(wall, 0.8f));
        paper.fill(box(window, 4), mix({110, 180, 240, 255}, wall, 0.3f), mix({210, 236, 255, 255}, wall, 0.3f));
        // The bars reach 52 and 50 from the middle, half of the window's 104 by 100, so these
        // sizes have to change together.
        paper.fill(
            line(middle - Vec2{52, 0}, middle + Vec2{52, 0}, 4) + line(middle - Vec2{0, 50}, middle + Vec2{0, 50}, 4),
            lighter(wall, 0.8f));
    }
}

void paintWater(Paper& paper, Colour water) {
    const auto [width, height] = paper.all().size;
    paper.fill(box(paper.all()), lighter(water, 0.3f), darker(water, 0.5f));
    for (float x = 100; x < width; x += 230)
        paper.blur(line({x, height}, {x - 110, height * 0.66f}, 40), faded(white, 0.12f), 30);
    for (int i = 0; i < 60; ++i) {
        const Vec2 at{width * scatter(i, 0), height * (0.62f + 0.38f * scatter(i, 5))};
        paper.fill(rim(disc(at, 3 + 7 * scatter(i, 2)), 1.5f), faded(white, 0.55f));
    }
}

void paintPattern(Paper& paper, StandIn::Shape shape, Rect top, Colour colour) {
    // Cutting each stripe to the top's area keeps the last one from running over the edge.
    const auto upright = [&](float step, float width, Colour stroke) {
        for (float x = top.origin.x + 46; x < top.maxX(); x += step)
            paper.fill(box(top.overlap({{x, top.origin.y}, {width, top.size.height}})), stroke);
    };
    const auto across = [&](float step, float height, Colour stroke) {
        for (float y = top.origin.y + 12; y < top.maxY(); y += step)
            paper.fill(box(top.overlap({{top.origin.x, y}, {top.size.width, height}})), stroke);
    };
    const Colour joint = faded(darker(colour, 0.5f), 0.22f), thread = faded(white, 0.13f);
    if (shape == StandIn::Shape::Counter || shape == StandIn::Shape::Tiles) upright(118, 2, joint);
    if (shape == StandIn::Shape::Tiles) across(88, 2, joint);
    // The bands are half as wide as their step, 44 of 88 and 34 of 68. Being see-through, they
    // look denser where they cross, which makes the checks.
    if (shape == StandIn::Shape::Checks) {
        upright(88, 44, thread);
        across(68, 34, thread);
    }
    if (shape != StandIn::Shape::Dots) return;
    float shift = 0;
    // The shift flips between 0 and 40, half the distance of 80, so every other row sits in the
    // gaps of the one before. Dots are not cut to the area, hence the loops stop short of its
    // edges.
    for (float y = top.origin.y + 14; y < top.maxY() - 24; y += 40, shift = 40 - shift) {
        for (float x = top.origin.x + shift; x < top.maxX() - 18; x += 80)
            paper.fill(oval({{x, y}, {18, 13}}), faded(white, 0.22f));
    }
}

}  // namespace

// Relies on the order in the enum: whatever is declared from Scene to Deep counts as a backdrop.
bool isBackdrop(StandIn::Shape shape) { return shape >= StandIn::Shape::Scene && shape <= StandIn::Shape::Deep; }

void paintBackdrop(Paper& paper, const StandIn& look, const std::vector<std::string>& characters) {
    using enum StandIn::Shape;
    const float width = paper.all().size.width, height = paper.all().size.height;
    const bool level = look.shape == Town || look.shape == Room;
    const Skyline back = waves(height * 0.66f, 15, 1), front = waves(height * 0.60f, level ? 0 : 9, 4);
    const Rect ground{{0, 0}, {width, height * 0.70f}};

    std::vector<Pixels> standing;
    // Drawn once up front, as one character may be pasted many times.
    for (const std::string& character : characters) standing.push_back(emojiPixels(character));
    const auto stand = [&](const Skyline& hill, float size, float step, std::size_t next) {
        if (standing.empty()) return;
        // next picks the character and also varies distance and size: gaps are 0.8 to 1.2 of the
        // step, sides 0.85 to 1.15 of the size. The step must be above 0 or the loop would not
        // end.
        for (float x = step * 0.3f; x < width; x += step * (0.8f + 0.1f * static_cast<float>(next * 3 % 5)), ++next) {
            const float side = size * (0.85f + 0.1f * static_cast<float>(next * 7 % 4));
            paper.paste(standing[next % standing.size()], {{x, hill(x + side / 2) - side * 0.12f}, {side, side}});
        }
    };

    if (look.shape == Room)
        paintWall(paper, front(0), look.colour);
    else if (look.shape == Deep)
        paintWater(paper, look.colour);
    else
        paintSky(paper, look.colour);
    if (look.shape == Shore) paintSea(paper, height * 0.68f);
    if (look.shape == Town) paintHouses(paper, front(0) - 20, look.colour);
    // The far hills and their small characters come before the front ground, which can then
    // overlap them.
    if (look.shape == Scene) {
        paper.fill(under(back, ground), mix(look.ground, look.colour, 0.25f), mix(look.ground, look.colour, 0.45f));
        stand(back, 46, 74, 0);
    }
    // The same outline, 5 larger, goes under the ground, so that only a rim of foam stays visible.
    if (look.shape == Shore) paper.fill(grown(under(front, ground), 5), faded(white, 0.8f));
    paper.fill(under(front, ground), look.ground, mix(look.ground, look.colour, 0.2f));
    // Standing a little below the edge puts the characters on the ground instead of on its
    // outline. Starting at 1 makes the first one differ from the first on the far hills if there
    // are several.
    stand([&](float x) { return front(x) - (level ? 30 : 14); }, 74, look.shape == Scene ? 190 : 140, 1);
}

void paintWorkTop(Paper& paper, StandIn::Shape shape, Rect rect, Colour colour) {
    const auto [width, height] = rect.size;
    // A height of 60 gives a lip of 9.6; from 100 upwards it stays at 16.
    const float lip = std::min(16.0f, height * 0.16f);
    const Rect top{rect.origin + Vec2{0, lip}, {width, height - lip}};
    paper.fill(box(top), lighter(colour, 0.30f), colour);
    // Comes before the lip and the bright edges, which are painted over the pattern's ends.
    paintPattern(paper, shape, top, colour);
    paper.fill(box({{rect.origin.x, rect.maxY() - 4}, {width, 4}}), lighter(colour, 0.65f));
    paper.fill(box({rect.origin, {width, lip}}), darker(colour, 0.22f), darker(colour, 0.48f));
    paper.fill(box({{rect.origin.x, top.origin.y - 1}, {width, 3}}), lighter(colour, 0.5f));
}

void paintBunting(Paper& paper, Rect rect, Colour colour) {
    constexpr float step = 37, swag = 8 * step;
    // Half of the height is for the sagging cord and half for the flag: the cord hangs from the
    // top edge, drops by flag after four steps, and a flag there ends at about the lower edge.
    const float flag = rect.size.height / 2;
    const auto cord = [&](float x) {
        return Vec2{rect.origin.x + x, rect.maxY() - flag * std::abs(std::sin(x / swag * 3.1416f))};
    };
    // The third colour is the given one with its channels swapped round, so it changes along with
    // it.
    const Colour colours[] = {colour, white, {colour.b, colour.r, colour.g, 255}, lamp};
    std::size_t next = 0;
    for (float x = 0; x < rect.size.width; x += step) {
        const Vec2 left = cord(x + 3), right = cord(x + step - 3);
        paper.fill(polygon({left, right, (left + right) * 0.5f - Vec2{0, flag}}), colours[next++ % std::size(colours)]);
        paper.fill(line(cord(x), cord(x + step), 2), white);
    }
}
