#include "engine/sdl/standin_painter.h"

#include "engine/sdl/fonts.h"
#include "engine/sdl/kitchenware.h"

#include <algorithm>
#include <cmath>
#include <sstream>
#include <vector>

using namespace painting;

namespace {

constexpr Colour white{255, 255, 255, 255};
constexpr Colour black{20, 10, 30, 255};
constexpr float largeSide = 500;  // from here on one pixel a point is sharp enough

Rect inset(const Rect& rect, float by) {
    return {rect.origin + Vec2{by, by}, {rect.size.width - 2 * by, rect.size.height - 2 * by}};
}

void paintButton(Paper& paper, Rect rect, Colour colour) {
    const float corner = std::min(rect.size.width, rect.size.height) * 0.28f;
    const Rect face{rect.origin + Vec2{2, 5}, {rect.size.width - 4, rect.size.height - 7}};
    const Shape body = box(face, corner);
    paper.blur(moved(body, {0, -2}), faded(black, 0.35f), 5);
    paper.fill(body + moved(body, {0, -3}), darker(colour, 0.45f));
    paper.fill(grown(body, -2), lighter(colour, 0.28f), darker(colour, 0.08f));
    paper.fill(rim(grown(body, -2), 1.6f), faded(lighter(colour, 0.6f), 0.7f), faded(colour, 0));
}

void paintDisc(Paper& paper, Rect rect, Colour colour) {
    const Shape body = oval({rect.origin + Vec2{3, 5}, {rect.size.width - 6, rect.size.height - 8}});
    paper.blur(moved(body, {0, -2}), faded(black, 0.35f), 5);
    paintBody(paper, body, colour);
}

void paintFrame(Paper& paper, Rect rect, Colour colour) {
    const float corner = std::min(rect.size.width, rect.size.height) * 0.2f;
    const Shape border = box(inset(rect, 3), corner);
    paper.blur(moved(border, {0, -1}), faded(black, 0.5f), 5);
    paper.fill(border, darker(colour, 0.4f));
    paper.fill(grown(border, -2), lighter(colour, 0.3f), darker(colour, 0.1f));
    const Shape inside = grown(border, -corner * 0.36f);
    paper.fill(inside, darker(colour, 0.3f));
    paper.fill(grown(inside, -1.5f), {255, 250, 232, 255}, {255, 236, 202, 255});
}

// Sunk into what lies around it: boxes for numbers, bars, inner frames.
void paintPanel(Paper& paper, Rect rect, Colour colour) {
    const Shape panel = box(inset(rect, 1), 20);
    paper.fill(panel, darker(colour, 0.35f), darker(colour, 0.12f));
    paper.fill(moved(grown(panel, -1.5f), {0, -1}), darker(colour, 0.04f), lighter(colour, 0.12f));
}

void paintRibbon(Paper& paper, Rect rect, Colour colour) {
    const auto [width, height] = rect.size;
    const auto at = [&](float x, float y) { return rect.origin + Vec2{x * width, y * height}; };
    const float end = std::min(0.12f, height / width * 0.5f);
    for (const bool right : {false, true}) {
        const auto x = [&](float part) { return right ? 1 - part : part; };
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
    const Shape cloud = box({rect.origin + Vec2{7, 5}, {width - 10, height - 8}}, 20) +
                        polygon({tip, tip + Vec2{12, 12}, tip + Vec2{12, -8}}, 1.5f);
    paper.blur(moved(cloud, {0, -2}), faded(black, 0.4f), 6);
    paper.fill(cloud, darker(colour, 0.35f));
    paper.fill(grown(cloud, -2.5f), lighter(colour, 0.6f), colour);
}

void paintCoin(Paper& paper, Rect rect, Colour colour) {
    const Shape coin = oval(inset(rect, 2));
    const float radius = rect.size.width / 2 - 2;
    paper.fill(coin, darker(colour, 0.45f));
    paper.fill(grown(coin, -1.5f), lighter(colour, 0.45f), darker(colour, 0.08f));
    const Shape face = grown(coin, -radius * 0.24f);
    paper.fill(face, darker(colour, 0.28f));
    paper.fill(moved(grown(face, -1), {0, -1}), darker(colour, 0.05f), lighter(colour, 0.25f));
    std::vector<Vec2> star;
    for (int i = 0; i < 10; ++i) {
        const float angle = static_cast<float>(i) * 0.62832f;
        star.push_back(rect.centre() + Vec2{std::sin(angle), std::cos(angle)} * (radius * (i % 2 ? 0.22f : 0.46f)));
    }
    paper.fill(polygon(star, 1), {255, 250, 215, 255}, {255, 232, 150, 255});
}

// A work top seen from above, with the edge towards the cook below it.
void paintCounter(Paper& paper, Rect rect, Colour colour) {
    const auto [width, height] = rect.size;
    const float lip = std::min(16.0f, height * 0.16f);
    const Rect top{rect.origin + Vec2{0, lip}, {width, height - lip}};
    paper.fill(box(top), lighter(colour, 0.30f), colour);
    for (float x = 46; x < width; x += 118) {
        paper.fill(box({{rect.origin.x + x, top.origin.y}, {2, top.size.height}}), faded(darker(colour, 0.5f), 0.25f));
    }
    paper.fill(box({{rect.origin.x, rect.maxY() - 4}, {width, 4}}), lighter(colour, 0.65f));
    paper.fill(box({rect.origin, {width, lip}}), darker(colour, 0.22f), darker(colour, 0.48f));
    paper.fill(box({{rect.origin.x, top.origin.y - 1}, {width, 3}}), lighter(colour, 0.5f));
}

std::vector<std::string> wordsOf(const std::string& text) {
    std::istringstream stream(text);
    std::vector<std::string> words;
    for (std::string word; stream >> word;) words.push_back(word);
    return words;
}

// A sky with soft clouds over two rows of hills; the characters stand along the hills like trees.
void paintScene(Paper& paper, const StandIn& look, Rect rect) {
    const auto [width, height] = rect.size;
    paper.fill(box(rect), look.colour, lighter(look.colour, 0.65f));
    paper.blur(disc({width * 0.70f, height * 0.78f}, 60), {255, 250, 215, 130}, 150);
    for (int i = 0; i < 7; ++i) {
        const float x = width * (0.06f + 0.15f * static_cast<float>(i));
        const float y = height * (0.76f + 0.04f * static_cast<float>(i * 5 % 7));
        paper.blur(oval({{x, y}, {150, 26}}) + oval({{x + 36, y + 8}, {74, 34}}), faded(white, 0.75f), 12);
    }
    const auto hills = [=](float level, float swing, float shift) {
        return [=](float x) {
            return height * level + swing * std::sin(x / 130 + shift) + swing * 0.6f * std::sin(x / 57 + shift * 2);
        };
    };
    const auto back = hills(0.66f, 15, 1), front = hills(0.60f, 9, 4);
    const Rect ground{rect.origin, {width, height * 0.70f}};
    paper.fill(under(back, ground), mix(look.ground, look.colour, 0.25f), mix(look.ground, look.colour, 0.45f));

    std::vector<Pixels> characters;
    for (const std::string& character : wordsOf(look.emoji)) characters.push_back(emojiPixels(character));
    const auto stand = [&](const std::function<float(float)>& hill, float size, float step, std::size_t first) {
        if (characters.empty()) return;
        std::size_t next = first;
        for (float x = step * 0.3f; x < width; x += step * (0.8f + 0.1f * static_cast<float>(next * 3 % 5)), ++next) {
            const float side = size * (0.85f + 0.1f * static_cast<float>(next * 7 % 4));
            paper.paste(characters[next % characters.size()], {{x, hill(x + side / 2) - side * 0.12f}, {side, side}});
        }
    };
    stand(back, 46, 74, 0);
    paper.fill(under(front, ground), look.ground, mix(look.ground, look.colour, 0.2f));
    stand([&](float x) { return front(x) - 14; }, 74, 190, 1);
}

void paintShape(Paper& paper, const StandIn& look) {
    const Rect all = paper.all();
    const Rect where{{look.area.origin.x * all.size.width, look.area.origin.y * all.size.height},
                     {look.area.size.width * all.size.width, look.area.size.height * all.size.height}};
    switch (look.shape) {
        using enum StandIn::Shape;
        case Nothing:
            return;
        case Box:  // one that fills the picture has no soft edge in it
            return paper.fill(where == all ? grown(box(all), 1 / paper.density()) : box(where), look.colour);
        case Round:
            return paintButton(paper, where, look.colour);
        case Disc:
            return paintDisc(paper, where, look.colour);
        case Counter:
            return paintCounter(paper, where, look.colour);
        case Scene:
            return paintScene(paper, look, where);
        case Frame:
            return paintFrame(paper, where, look.colour);
        case Panel:
            return paintPanel(paper, where, look.colour);
        case Ribbon:
            return paintRibbon(paper, where, look.colour);
        case Bubble:
            return paintBubble(paper, where, look.colour);
        case Ring:
            return paper.fill(rim(oval(inset(where, 1)), std::min(where.size.width * 0.17f, 13.0f)),
                              lighter(look.colour, 0.2f), look.colour);
        case Coin:
            return paintCoin(paper, where, look.colour);
        default:
            return paintKitchenware(paper, look.shape, where, look.colour);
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
        const float beside = static_cast<float>(i) - static_cast<float>(characters.size()) / 2;
        if (i == 0)
            paste(characters[i], middle, large);
        else
            paste(characters[i], middle + Vec2{beside * small * 0.95f, -large * 0.34f}, small);
    }
}

float pixelsPerPoint(const StandIn& look) {
    const float longest = std::max(look.size.width, look.size.height);
    if (look.shape == StandIn::Shape::Box && look.emoji.empty() && look.caption.empty()) return 8 / longest;  // plain
    return longest < largeSide ? 2 : 1;
}

std::string withNumber(std::string caption, const std::string& pictureName) {
    const auto mark = caption.find('#');
    const auto last = pictureName.find_last_of("0123456789");
    if (mark == std::string::npos || last == std::string::npos) return caption;
    const auto before = pictureName.find_last_not_of("0123456789", last);
    const auto first = before == std::string::npos ? 0 : before + 1;
    return caption.replace(mark, 1, pictureName, first, last + 1 - first);
}

void paintCaption(Paper& paper, const StandIn& look, const std::string& caption) {
    const auto [width, height] = paper.all().size;
    const float letters = std::max(widthOfLine(caption, ""), 0.1f);
    const float points = std::min(height * look.emojiPart, width * 0.84f / letters);
    const Size size{letters * points + points, points * 2};
    const WrittenLine line{caption, {points / 2, points * 0.65f}};
    const Lettering lettering{
        .points = points, .outline = {60, 30, 60, 255}, .outlineWidth = std::max(1.0f, points / 14)};
    const Vec2 corner{look.emojiAt.x * width - size.width / 2, look.emojiAt.y * height - points};
    paper.paste(writeLines(size, paper.density(), {&line, 1}, lettering), {corner, size});
}

}  // namespace

Rect paintedPart(const StandIn& look) {
    const Rect all{{0, 0}, look.size};
    if (look.shape != StandIn::Shape::Nothing || look.emoji.empty() || !(look.caption + look.layers).empty())
        return all;
    const float large = look.emojiPart * std::min(look.size.width, look.size.height);
    const float reach = large * (look.emojiTurn == 0 && look.emoji.find(' ') == std::string::npos ? 0.6f : 1.0f);
    const Vec2 middle{look.emojiAt.x * look.size.width, look.emojiAt.y * look.size.height};
    const Rect part = all.overlap({middle - Vec2{reach, reach}, {2 * reach, 2 * reach}});
    const Vec2 low{std::floor(part.origin.x), std::floor(part.origin.y)};
    return {low, {std::ceil(part.maxX()) - low.x, std::ceil(part.maxY()) - low.y}};
}

SDL_Surface* paintStandIn(const StandIn& look, const std::string& pictureName) {
    const bool shows = look.shape != StandIn::Shape::Nothing || !(look.emoji + look.caption + look.layers).empty();
    if (!shows) return nullptr;
    Paper paper(look.size, pixelsPerPoint(look), paintedPart(look));
    for (const std::string& layer : wordsOf(look.layers)) {
        const StandIn* const lower = standInFor(layer);
        if (!lower || lower == &look) continue;
        const Rect part = paintedPart(*lower);
        const float scale = look.size.width / lower->size.width;
        paper.paste(Pixels(paintStandIn(*lower, layer)),
                    {part.origin * scale, {part.size.width * scale, part.size.height * scale}});
    }
    paintShape(paper, look);
    if (look.shape != StandIn::Shape::Scene) paintCharacters(paper, look);
    if (!look.caption.empty()) paintCaption(paper, look, withNumber(look.caption, pictureName));
    return paper.take().release();
}
