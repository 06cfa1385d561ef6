/*
 * Paints a described picture into a surface. paintStandIn pastes the lower layers first, then
 * paints a backdrop or a shape with its characters, then the caption, and the marks at last, so
 * what comes later covers what came before. paintedPart says which part of the picture needs
 * pixels and pixelsPerPoint how fine they are; both must be known before the Paper is made. The
 * painters of single shapes work in points and build their look from stacked fills, each a little
 * smaller than the one beneath.
 */
#include "engine/sdl/standin_painter.h"

#include "engine/sdl/backdrops.h"
#include "engine/sdl/fonts.h"
#include "engine/sdl/kitchenware.h"

#include <algorithm>
#include <cctype>
#include <cmath>
#include <sstream>
#include <vector>

using namespace painting;

namespace {

constexpr Colour black{20, 10, 30, 255};
constexpr float shadow = 8;       // how far it may reach around a shape
constexpr float largeSide = 500;  // from here on one pixel a point is sharp enough

// A negative distance widens the rectangle: 100 points inset by -8 become 116.
Rect inset(const Rect& rect, float by) {
    return {rect.origin + Vec2{by, by}, {rect.size.width - 2 * by, rect.size.height - 2 * by}};
}

void paintButton(Paper& paper, Rect rect, Colour colour) {
    const float corner = std::min(rect.size.width, rect.size.height) * 0.28f;
    // Leaves 5 points free at the low edge and 2 at the high one, because the shadow and the base
    // are moved down by 2 and 3. A height of 60 gives a face from 5 to 58.
    const Rect face{rect.origin + Vec2{2, 5}, {rect.size.width - 4, rect.size.height - 7}};
    const Shape body = box(face, corner);
    paper.blur(moved(body, {0, -2}), faded(black, 0.35f), 5);
    // The body joined with a copy of itself 3 points further down makes a dark base, which stays
    // visible around the smaller face painted over it.
    paper.fill(body + moved(body, {0, -3}), darker(colour, 0.45f));
    paper.fill(grown(body, -2), lighter(colour, 0.28f), darker(colour, 0.08f));
    paper.fill(rim(grown(body, -2), 1.6f), faded(lighter(colour, 0.6f), 0.7f), faded(colour, 0));
}

void paintDisc(Paper& paper, Rect rect, Colour colour) {
    const Shape body = oval({rect.origin + Vec2{3, 5}, {rect.size.width - 6, rect.size.height - 8}});
    paper.blur(moved(body, {0, -2}), faded(black, 0.35f), 5);
    paintBody(paper, body, colour);
}

void paintGlow(Paper& paper, Rect rect, Colour colour) {
    // The oval shrinks by half the fringe on each side, to leave room for the blur. At 100 x 100
    // the fringe is 36 and the oval 64 across.
    const float fringe = std::min(rect.size.width, rect.size.height) * 0.36f;
    paper.blur(oval(inset(rect, fringe / 2)), colour, fringe);
}

void paintFrame(Paper& paper, Rect rect, Colour colour) {
    const float corner = std::min(rect.size.width, rect.size.height) * 0.2f;
    const Shape border = box(inset(rect, 3), corner);
    paper.blur(moved(border, {0, -1}), faded(black, 0.5f), 5);
    paper.fill(border, darker(colour, 0.4f));
    paper.fill(grown(border, -2), lighter(colour, 0.3f), darker(colour, 0.1f));
    // The width of the coloured band follows the corner: a frame of 200 x 200 has a corner of 40
    // and a band of 14.4 points, measured from the border's outer edge.
    const Shape inside = grown(border, -corner * 0.36f);
    paper.fill(inside, darker(colour, 0.3f));
    paper.fill(grown(inside, -1.5f), {255, 250, 232, 255}, {255, 236, 202, 255});
}

// Sunk into what lies around it: boxes for numbers, bars, inner frames.
void paintPanel(Paper& paper, Rect rect, Colour colour) {
    const Shape panel = box(inset(rect, 1), 20);
    paper.fill(panel, darker(colour, 0.35f), darker(colour, 0.12f));
    // The darker colour comes first here and the lighter one second, the reverse of a button's
    // face, which makes the panel look sunk and not raised.
    paper.fill(moved(grown(panel, -1.5f), {0, -1}), darker(colour, 0.04f), lighter(colour, 0.12f));
}

void paintRibbon(Paper& paper, Rect rect, Colour colour) {
    const auto [width, height] = rect.size;
    const auto at = [&](float x, float y) { return rect.origin + Vec2{x * width, y * height}; };
    // The part of the width that each end takes: half the height, but no more than 12%. A ribbon
    // of 400 x 60 gets 0.075, which is 30 points.
    const float end = std::min(0.12f, height / width * 0.5f);
    for (const bool right : {false, true}) {
        // Mirrors the tail for the right side, so that 0.01 becomes 0.99.
        const auto x = [&](float part) { return right ? 1 - part : part; };
        // The last point is the notch, halfway between 0.05 and 0.72. The tail reaches in to one
        // and a half ends while the body starts at one, so the body, painted later, covers the
        // seam.
        const Shape tail = polygon({at(x(0.01f), 0.05f), at(x(end * 1.5f), 0.05f), at(x(end * 1.5f), 0.72f),
                                    at(x(0.01f), 0.72f), at(x(end * 0.5f), 0.385f)});
        paintBody(paper, tail, darker(colour, 0.25f));
    }
    const Shape body = box({at(end, 0.16f), {width * (1 - 2 * end), height * 0.80f}}, height * 0.14f);
    paper.blur(moved(body, {0, -2}), faded(black, 0.4f), 5);
    paintBody(paper, body, colour);
}

// What the guest to its left says.
void paintBubble(Paper& paper, Rect rect, Colour colour) {
    const auto [width, height] = rect.size;
    const Vec2 tip = rect.origin + Vec2{1, height * 0.66f};
    // The triangle's base lies 13 points from the left and the box starts at 7, so the two overlap
    // and join into one outline without a gap.
    const Shape cloud = box({rect.origin + Vec2{7, 5}, {width - 10, height - 8}}, 20) +
                        polygon({tip, tip + Vec2{12, 12}, tip + Vec2{12, -8}}, 1.5f);
    paper.blur(moved(cloud, {0, -2}), faded(black, 0.4f), 6);
    paper.fill(cloud, darker(colour, 0.35f));
    paper.fill(grown(cloud, -2.5f), lighter(colour, 0.6f), colour);
}

void paintCoin(Paper& paper, Rect rect, Colour colour) {
    const Shape coin = oval(inset(rect, 2));
    // Taken from the width alone; the rim and the star expect a square box.
    const float radius = rect.size.width / 2 - 2;
    paper.fill(coin, darker(colour, 0.45f));
    paper.fill(grown(coin, -1.5f), lighter(colour, 0.45f), darker(colour, 0.08f));
    const Shape face = grown(coin, -radius * 0.24f);
    paper.fill(face, darker(colour, 0.28f));
    paper.fill(moved(grown(face, -1), {0, -1}), darker(colour, 0.05f), lighter(colour, 0.25f));
    std::vector<Vec2> star;
    for (int i = 0; i < 10; ++i) {
        // A tenth of a full turn. Even points are the star's tips and odd ones its notches: on a
        // coin 44 points wide the radius is 20, with tips at 9.2 and notches at 4.4.
        const float angle = static_cast<float>(i) * 0.62832f;
        star.push_back(rect.centre() + Vec2{std::sin(angle), std::cos(angle)} * (radius * (i % 2 ? 0.22f : 0.46f)));
    }
    paper.fill(polygon(star, 1), {255, 250, 215, 255}, {255, 232, 150, 255});
}

// Splits at white space. Several spaces count as one, and an empty text gives no words.
std::vector<std::string> wordsOf(const std::string& text) {
    std::istringstream stream(text);
    std::vector<std::string> words;
    for (std::string word; stream >> word;) words.push_back(word);
    return words;
}

void paintShape(Paper& paper, StandIn::Shape shape, Rect where, Colour colour) {
    const Rect all = paper.all();
    switch (shape) {
        using enum StandIn::Shape;
        case Nothing:
            return;
        case Box:  // one that fills the picture has no soft edge in it
            // Growing by one pixel pushes the soft edge out of the picture; at 2 pixels a point
            // that is half a point.
            return paper.fill(where == all ? grown(box(all), 1 / paper.density()) : box(where), colour);
        case Round:
            return paintButton(paper, where, colour);
        case Disc:  // one that can be seen through is a glow
            return colour.a < 255 ? paintGlow(paper, where, colour) : paintDisc(paper, where, colour);
        case Bunting:
            return paintBunting(paper, where, colour);
        case Counter:
        case Checks:
        case Dots:
        case Tiles:
            return paintWorkTop(paper, shape, where, colour);
        case Frame:
            return paintFrame(paper, where, colour);
        case Panel:
            return paintPanel(paper, where, colour);
        case Ribbon:
            return paintRibbon(paper, where, colour);
        case Bubble:
            return paintBubble(paper, where, colour);
        case Ring:
            // The ring is 17% of the width thick, up to 13 points, which it reaches at a width of
            // about 76.
            return paper.fill(rim(oval(inset(where, 1)), std::min(where.size.width * 0.17f, 13.0f)),
                              lighter(colour, 0.2f), colour);
        case Coin:
            return paintCoin(paper, where, colour);
        default:
            return paintKitchenware(paper, shape, where, colour);
    }
}

void paintCharacters(Paper& paper, const StandIn& look) {
    const auto characters = wordsOf(look.emoji);
    const auto [width, height] = paper.all().size;
    const float large = look.emojiPart * std::min(width, height);
    const Vec2 middle{look.emojiAt.x * width, look.emojiAt.y * height};
    const auto paste = [&](const std::string& character, Vec2 at, float side) {
        // The characters' pictures are a little wider than high.
        paper.paste(emojiPixels(character), {at - Vec2{side * 0.55f, side / 2}, {side * 1.1f, side}}, look.emojiTurn);
    };
    for (std::size_t i = 0; i < characters.size(); ++i) {
        const float small = large * 0.5f;
        // The first character is the large one; the others stand in a row centred on it at half
        // the size. With three characters the second gets -0.5 and the third 0.5; with two, the
        // second gets 0.
        const float beside = static_cast<float>(i) - static_cast<float>(characters.size()) / 2;
        if (i == 0)
            paste(characters[i], middle, large);
        else
            paste(characters[i], middle + Vec2{beside * small * 0.95f, -large * 0.34f}, small);
    }
}

float pixelsPerPoint(const StandIn& look) {
    // Marks may cover far less than the whole picture, so the part that gets painted decides.
    const Size size = look.marks.empty() ? look.size : paintedPart(look).size;
    const float longest = std::max(size.width, size.height);
    const bool plain = look.shape == StandIn::Shape::Box && (look.emoji + look.caption).empty() && look.marks.empty();
    // A single colour has no detail to lose, so 8 pixels along the longest side are enough: 400
    // points get 0.02 pixels each.
    if (plain) return 8 / longest;
    return longest < largeSide ? 2 : 1;
}

// Puts the last run of digits in the picture's name in place of the first #. "Level #" with
// "map_012_big" becomes "Level 012"; leading zeros stay. Without a # or without digits the caption
// is returned as it is.
std::string withNumber(std::string caption, const std::string& pictureName) {
    const auto mark = caption.find('#');
    const auto last = pictureName.find_last_of("0123456789");
    if (mark == std::string::npos || last == std::string::npos) return caption;
    const auto before = pictureName.find_last_not_of("0123456789", last);
    // Nothing but digits before the last one means that the number starts the name.
    const auto first = before == std::string::npos ? 0 : before + 1;
    return caption.replace(mark, 1, pictureName, first, last + 1 - first);
}

// As large as the box allows.
void paintCaption(Paper& paper, const std::string& caption, Vec2 middle, Size box) {
    // The line's width at a size of one point. The lower limit keeps the division below from
    // failing on an empty line.
    const float letters = std::max(widthOfLine(caption, ""), 0.1f);
    const float points = std::min(box.height, box.width * 0.84f / letters);
    // Half a letter's size is added on either side and the height is doubled, so that the outline
    // isn't cut off.
    const Size size{letters * points + points, points * 2};
    const WrittenLine line{caption, {points / 2, points * 0.65f}};
    const Lettering lettering{
        .points = points, .outline = {60, 30, 60, 255}, .outlineWidth = std::max(1.0f, points / 14)};
    const Vec2 corner{middle.x - size.width / 2, middle.y - points};
    paper.paste(writeLines(size, paper.density(), {&line, 1}, lettering), {corner, size});
}

// The wash's alpha is its strength: 51 of 255 mixes in a fifth of it. The colour keeps its own
// alpha, so clear pixels stay clear.
Colour washed(Colour colour, Colour wash) {
    return mix(colour, {wash.r, wash.g, wash.b, colour.a}, static_cast<float>(wash.a) / 255);
}

// A character takes the mark's wash and its opacity.
void tint(SDL_Surface& character, const StandIn::Mark& mark) {
    for (int y = 0; y < character.h; ++y) {
        for (std::uint32_t& pixel : pixelRow(character, y)) {
            Colour own;
            SDL_GetRGBA(pixel, character.format, &own.r, &own.g, &own.b, &own.a);
            own = faded(washed(own, mark.wash), static_cast<float>(mark.colour.a) / 255);
            pixel = SDL_MapRGBA(character.format, own.r, own.g, own.b, own.a);
        }
    }
}

void paintMark(Paper& paper, const StandIn::Mark& mark) {
    paintShape(paper, mark.shape, mark.box, washed(mark.colour, mark.wash));
    if (mark.character.empty()) return;
    // A first byte that is an ASCII letter means text; others are looked up as an emoji. The cast
    // is needed because the bytes of an emoji can be negative as char, which isalpha doesn't
    // accept.
    if (std::isalpha(static_cast<unsigned char>(mark.character.front())))
        return paintCaption(paper, mark.character, mark.box.centre(), mark.box.size);
    const Pixels character = emojiPixels(mark.character);
    // Tinting visits each pixel, so it is skipped where neither wash nor opacity would change one.
    if (character && (mark.wash.a > 0 || mark.colour.a < 255)) tint(*character, mark);
    paper.paste(character, mark.box);
}

// Rounds outwards, so nothing is cut: 3.2 to 7.5 becomes 3 to 8.
Rect inWholePoints(Rect part) {
    const Vec2 low{std::floor(part.origin.x), std::floor(part.origin.y)};
    return {low, {std::ceil(part.maxX()) - low.x, std::ceil(part.maxY()) - low.y}};
}

}  // namespace

Rect paintedPart(const StandIn& look) {
    const Rect all{{0, 0}, look.size};
    const bool onlyMarks = look.shape == StandIn::Shape::Nothing && (look.emoji + look.caption + look.layers).empty();
    // Marks alone are measured by their bounds, with room for shadows, and may lie outside the
    // look's size. Together with something else the whole picture is kept.
    if (!look.marks.empty()) return onlyMarks ? inWholePoints(inset(boundsOf(look.marks), -shadow)) : all;
    if (look.shape != StandIn::Shape::Nothing || look.emoji.empty() || !(look.caption + look.layers).empty())
        return all;
    const float large = look.emojiPart * std::min(look.size.width, look.size.height);
    // An upright character reaches 0.55 of its size sideways, so 0.6 holds it. The corners of a
    // turned one lie at about 0.74, and several characters spread further, so these get 1.
    const float reach = large * (look.emojiTurn == 0 && look.emoji.find(' ') == std::string::npos ? 0.6f : 1.0f);
    const Vec2 middle{look.emojiAt.x * look.size.width, look.emojiAt.y * look.size.height};
    return inWholePoints(all.overlap({middle - Vec2{reach, reach}, {2 * reach, 2 * reach}}));
}

SDL_Surface* paintStandIn(const StandIn& look, const std::string& pictureName) {
    if (!look.shows()) return nullptr;
    Paper paper(look.size, pixelsPerPoint(look), paintedPart(look));
    for (const std::string& layer : wordsOf(look.layers)) {
        const StandIn* const lower = standInFor(layer);
        // A layer that names this very look would have it paint itself without end.
        if (!lower || lower == &look) continue;
        const Rect part = paintedPart(*lower);
        // The lower picture is fitted by width. One 200 points wide under a look of 100 is halved,
        // and so is the origin of its painted part.
        const float scale = look.size.width / lower->size.width;
        paper.paste(Pixels(paintStandIn(*lower, layer)),
                    {part.origin * scale, {part.size.width * scale, part.size.height * scale}});
    }
    const auto [width, height] = look.size;
    // The look gives its area as parts of its size; here it becomes points.
    const Rect area{{look.area.origin.x * width, look.area.origin.y * height},
                    {look.area.size.width * width, look.area.size.height * height}};
    if (isBackdrop(look.shape) && area.size.width + area.size.height == width + height) {
        paintBackdrop(paper, look, wordsOf(look.emoji));
    } else if (isBackdrop(look.shape)) {
        // A backdrop fills the whole paper it gets, so one for a smaller area is painted on a
        // paper of its own and pasted.
        Paper smaller(area.size, pixelsPerPoint(look), {{0, 0}, area.size});
        paintBackdrop(smaller, look, wordsOf(look.emoji));
        paper.paste(smaller.take(), area);
    } else {
        paintShape(paper, look.shape, area, look.colour);
        paintCharacters(paper, look);
    }
    // The caption shares its place and its part of the height with the characters.
    if (!look.caption.empty()) {
        paintCaption(paper, withNumber(look.caption, pictureName), {look.emojiAt.x * width, look.emojiAt.y * height},
                     {width, height * look.emojiPart});
    }
    for (const StandIn::Mark& mark : look.marks) paintMark(paper, mark);
    // The caller owns the surface from here on.
    return paper.take().release();
}
