/*
 * Holds the measures of each kind of ware and turns a food's look into marks that fit it.
 * serving() draws one portion in a box, servings() arranges several in lines, contents() shows a
 * food filling or lying in its ware, and supply() chooses between the last two for a stock. They
 * take their space from the ware's bed, given as shares of the body, so a body of any size works.
 * What the fire does is settled by uncooked(), which changes the look, and by washed(), which
 * tints the finished marks.
 */
#include "trucks/standins/ware.h"

#include "engine/engine.h"

#include <algorithm>

namespace {

using Form = FoodLook::Form;
using enum Ware::Holds;

// In points, not a share of the box, so a stick stays equally thick in any ware.
constexpr float stickWidth = 9;

// The last one serves for all other shapes.
constexpr Ware wares[] = {
    {Shape::Pan, {146, 104}, paint::iron, Flat, {{0.36f, 0.42f}, {0.53f, 0.52f}}},
    {Shape::Pot, {120, 96}, paint::iron, Heap, {{0.17f, 0.66f}, {0.66f, 0.26f}}},
    {Shape::Bowl, {110, 86}, paint::blue, Heap, {{0.08f, 0.54f}, {0.84f, 0.36f}}},
    {Shape::Basket, {116, 86}, paint::crust, Heap, {{0.09f, 0.55f}, {0.82f, 0.34f}}},
    {Shape::Cup, {64, 66}, paint::china, Heap, {{0.09f, 0.68f}, {0.60f, 0.22f}}},
    {Shape::Plate, {130, 90}, paint::china, Flat, {{0.14f, 0.24f}, {0.72f, 0.66f}}},
    {Shape::Tray, {122, 88}, paint::steel, Flat, {{0.08f, 0.24f}, {0.84f, 0.68f}}},
    {Shape::Board, {126, 86}, paint::wood, Flat, {{0.08f, 0.22f}, {0.84f, 0.68f}}},
    {Shape::Grill, {116, 90}, paint::iron, Flat, {{0.14f, 0.22f}, {0.72f, 0.64f}}},
    {Shape::Fryer, {116, 94}, paint::steel, Flat, {{0.14f, 0.30f}, {0.72f, 0.58f}}},
    {Shape::Glass, {58, 78}, clearGlass, Liquid, {{0.2f, 0.2f}, {0.6f, 0.42f}}},
    {Shape::Goblet, {62, 82}, clearGlass, Liquid, {{0.22f, 0.38f}, {0.56f, 0.36f}}},
    {Shape::Jug, {96, 110}, clearGlass, Liquid, {{0.17f, 0.16f}, {0.48f, 0.42f}}},
    {Shape::Bottle, {62, 100}, paint::red, Liquid, {{0.18f, 0.17f}, {0.64f, 0.38f}}},
    {Shape::Blender, {100, 140}, clearGlass, Liquid, {{0.29f, 0.35f}, {0.42f, 0.32f}}},
    {Shape::Machine, {112, 116}, paint::red, Inside, {{0.16f, 0.19f}, {0.68f, 0.50f}}},
    {Shape::Oven, {140, 102}, paint::red, Inside, {{0.16f, 0.14f}, {0.68f, 0.52f}}},
    {Shape::Door, {140, 84}, paint::red, Inside, {{0.16f, 0.14f}, {0.68f, 0.62f}}},
    {Shape::Fridge, {120, 96}, paint::china, Inside, {{0.14f, 0.16f}, {0.62f, 0.66f}}},
    {Shape::Slab, {7, 140}, paint::dough, Flat, {{-3.5f, 0.42f}, {8, 0.4f}}},  // a skewer
    {Shape::Nothing, {100, 96}, paint::steel, Flat, {{0.15f, 0.2f}, {0.7f, 0.66f}}},
};

bool flows(const FoodLook& food) {
    return food.form == Form::Sauce || food.form == Form::Dip || food.form == Form::Drink;
}

// What a drink in this ware looks like without it.
Shape fillOf(Shape ware) {
    if (ware == Shape::Glass) return Shape::GlassFill;
    return ware == Shape::Goblet ? Shape::GobletFill : ware;
}

// The food as it is before the fire.
FoodLook uncooked(FoodLook food) {
    // A raw colour goes before a raw character. Slices and patties keep their form with it, while
    // other foods turn into a sauce. A food with neither comes back unchanged, and washed() makes
    // it pale instead.
    if (food.rawColour && (food.form == Form::Slice || food.form == Form::Patty))
        return {food.layer, food.form, {}, *food.rawColour};
    if (food.rawColour) return asSauce(food.layer, *food.rawColour, food.rawCharacter);
    return food.rawCharacter.empty() ? food : asPiece(food.layer, food.rawCharacter);
}

// `food` must be the look as it was before uncooked(), since its raw colour and raw character tell
// whether the marks look raw already or need the pale wash.
Marks washed(Marks marks, const FoodLook& food, Done done) {
    constexpr Colour pale{255, 236, 226, 120}, brown{196, 116, 36, 175}, charred{36, 26, 24, 215};
    const bool looksRaw = food.rawColour || !food.rawCharacter.empty();
    for (StandIn::Mark& mark : marks) {
        if (done == Done::Cooked && food.browns) mark.wash = brown;
        if (done == Done::Burnt) mark.wash = charred;
        if (done == Done::Raw && !looksRaw) mark.wash = pale;
    }
    return marks;
}

// Food stands out of an opening.
Rect roomIn(const Ware& ware, Rect body) {
    const Rect bed = partOf(body, ware.bed);
    if (ware.holds != Heap) return bed;
    // For a pot of 120 by 96 the bed starts at height 63.4. The room starts 2 points lower, at
    // 61.4, and is 51.8 high, so food reaches 113.2, well above the rim.
    return {bed.origin - Vec2{0, 2}, {bed.size.width, body.size.height * 0.54f}};
}

}  // namespace

bool hasArtwork(const std::string& picture) { return pictures().frame(picture) || pictures().file(picture); }

Rect centred(Vec2 middle, Size size) { return {middle - Vec2{size.width / 2, size.height / 2}, size}; }

// The shares may lie outside 0 to 1. The skewer is 7 wide, and its bed starts at -3.5 with a width
// of 8, which gives -24.5 to 31.5: food much wider than the stick, with the same middle.
Rect partOf(Rect whole, Rect parts) {
    const auto [width, height] = whole.size;
    return {whole.origin + Vec2{parts.origin.x * width, parts.origin.y * height},
            {parts.size.width * width, parts.size.height * height}};
}

StandIn::Mark characterIn(Rect box, std::string character) { return {.box = box, .character = std::move(character)}; }

// Scales about the origin first and moves afterwards, so `way` is in the measures of the result.
Marks moved(Marks marks, Vec2 way, float scale) {
    for (StandIn::Mark& mark : marks)
        mark.box = {mark.box.origin * scale + way, {mark.box.size.width * scale, mark.box.size.height * scale}};
    return marks;
}

// `more` must be another list than `marks`, as a vector can't insert a range of itself.
void append(Marks& marks, const Marks& more) { marks.insert(marks.end(), more.begin(), more.end()); }

StandIn drawing(std::string picture, Size size, Marks marks) {
    return {.pattern = std::move(picture), .size = size, .shape = Shape::Nothing, .marks = std::move(marks)};
}

StandIn spoon(std::string picture, Size size, Vec2 bowl) {
    constexpr float length = 50;
    // The middle lies 50 * 0.36 = 18 points from `bowl` in both directions. It is passed on as a
    // share of the size, and the length as a share of the shorter side: 50 / 80 = 0.625 for 100 by
    // 80. Neither side may be zero.
    const Vec2 middle = bowl + Vec2{length, length} * 0.36f;
    StandIn look = character(std::move(picture), size, "🥄", length / std::min(size.width, size.height),
                             {middle.x / size.width, middle.y / size.height});
    look.emojiTurn = 270;
    return look;
}

// The search stops before the last entry and so returns that one when nothing fits. The result is
// never missing, but a new ware must be entered above the last.
const Ware& wareOf(Shape shape) {
    return *std::find_if(std::begin(wares), std::end(wares) - 1,
                         [shape](const Ware& ware) { return ware.shape == shape; });
}

Marks serving(const FoodLook& look, Rect box, Done done) {
    const FoodLook food = done == Done::Raw ? uncooked(look) : look;
    const auto part = [&](float x, float y, float width, float height) {
        return partOf(box, centred({x, y}, {width, height}));
    };
    Marks marks;
    switch (food.form) {
        case Form::Piece:
            marks = {characterIn(box, food.character)};
            break;
        case Form::Bits:
            for (const Vec2 at : {Vec2{0.5f, 0.68f}, Vec2{0.27f, 0.34f}, Vec2{0.73f, 0.34f}})
                marks.push_back(characterIn(part(at.x, at.y, 0.7f, 0.7f), food.character));
            break;
        // A slice is kept flat, at most 0.42 of its width: in a box of 100 by 80 it is 42 high.
        case Form::Slice:
            marks = {{food.hasCorners ? Shape::Slice : Shape::Slab,
                      centred(box.centre(), {box.size.width, std::min(box.size.height, box.size.width * 0.42f)}),
                      food.colour}};
            break;
        case Form::Stick:
            marks = {{Shape::Slab, centred(box.centre(), {stickWidth, box.size.height}), food.colour}};
            for (const float y : {0.25f, 0.5f, 0.75f})
                marks.push_back({Shape::Box, centred(part(0.5f, y, 0, 0).centre(), {stickWidth - 3, 4}), paint::china});
            break;
        case Form::Dip:
            marks = {{Shape::Bowl, part(0.5f, 0.5f, 0.9f, 0.8f), paint::china},
                     {Shape::Pool, part(0.5f, 0.68f, 0.8f, 0.36f), food.colour}};
            break;
        // The glass keeps its proportions whichever side is short: a box of 100 by 100 gives 74 by
        // 100, and one of 37 by 100 gives 37 by 50.
        case Form::Drink:
            marks = {{Shape::Glass,
                      centred(box.centre(), {std::min(box.size.width, 0.74f * box.size.height),
                                             std::min(box.size.height, box.size.width / 0.74f)}),
                      food.colour}};
            break;
        case Form::Patty:
        case Form::Sauce:
            marks = {{Shape::Blob, part(0.5f, 0.5f, 1, 0.8f), food.colour}};
            if (!food.character.empty()) marks.push_back(characterIn(part(0.48f, 0.54f, 0.42f, 0.42f), food.character));
    }
    return washed(std::move(marks), look, done);
}

std::vector<Marks> servings(const FoodLook& look, Shape shape, Rect body, int count, Done done) {
    const Ware& ware = wareOf(shape);
    const Rect room = roomIn(ware, body);
    FoodLook food = look;
    // Each portion is to be a single character here, not three bits or a plain slab.
    if (food.form == Form::Bits || (food.form == Form::Slice && !food.character.empty())) food.form = Form::Piece;
    // One line or two, the longer one in front. The portions overlap a little, and in a heap more.
    const bool heap = ware.holds == Heap;
    // Five in a heap make 3 in front and 2 behind. Each is 1.4 / 3 = 0.47 of the room wide, and
    // the step is 0.53 / 2 = 0.27, so the front line has its middles at 0.23, 0.5 and 0.77 and
    // just fills the room.
    const int lines = count > 3 ? 2 : 1;
    const int inFront = (count + lines - 1) / lines;
    const float width = std::min(1.0f, (heap ? 1.4f : 1.15f) / static_cast<float>(inFront));
    const float height = lines == 1 ? 1 : heap ? 0.72f : 0.58f;
    const float step = (1 - width) / static_cast<float>(std::max(1, inFront - 1));
    std::vector<Marks> all;
    const auto layLine = [&](int portions, float y) {
        for (int i = 0; i < portions; ++i) {
            const float fromMiddle = static_cast<float>(i) - static_cast<float>(portions - 1) / 2;
            const Rect box = centred({0.5f + fromMiddle * step, y}, {width, height});
            all.push_back(serving(food, partOf(room, box), done));
        }
    };
    // The back line comes first in the result, so the front one is added over it. Callers that
    // take the first few portions get the back ones.
    layLine(count - inFront, 1 - height / 2);
    layLine(inFront, height / 2);
    return all;
}

Marks contents(const FoodLook& look, Shape shape, Rect body, Done done) {
    // raw("") has to lead to a look that no longer passes the test below, or the calls wouldn't
    // end.
    const Ware& ware = wareOf(shape);
    // An egg is cracked before it is fried.
    if (flows(look) && !look.rawColour && !look.rawCharacter.empty()) return contents(look.raw(""), shape, body, done);
    const FoodLook food = done == Done::Raw ? uncooked(look) : look;
    // `look` is passed on, not `food`, because serving() does the uncooking and washing itself.
    // The width is held to 1.7 times the height, so a room of 150 by 40 gives a serving 68 wide.
    if (!flows(food) || ware.holds == Flat || ware.holds == Inside) {
        const Rect room = roomIn(ware, body);
        return serving(
            look, centred(room.centre(), {std::min(room.size.width, 1.7f * room.size.height), room.size.height}), done);
    }
    const Rect bed = partOf(body, ware.bed);
    Marks marks = {ware.holds == Heap ? StandIn::Mark{Shape::Pool, bed, food.colour}
                                      : StandIn::Mark{fillOf(shape), body, food.colour}};
    const Rect afloat = ware.holds == Heap ? partOf(roomIn(ware, body), centred({0.5f, 0.46f}, {0.6f, 0.76f})) : bed;
    if (!food.character.empty()) marks.push_back(characterIn(afloat, food.character));
    return washed(std::move(marks), look, done);
}

std::vector<Marks> supply(const FoodLook& look, Shape shape, Rect body, Done done) {
    FoodLook food = done == Done::Raw ? uncooked(look) : look;
    const Ware::Holds holds = wareOf(shape).holds;
    // A batter shows what it will be.
    if (flows(food) && food.character.empty()) food.character = look.character;
    // Ware for liquids already has the colour of what flows in it, from DrawnRow::ware(), so here
    // the food is only a character on the bed. Without a character there is nothing to add, and
    // the list is empty.
    if (holds == Liquid) food.form = food.form == Form::Slice || flows(food) ? Form::Piece : food.form;
    if (holds == Liquid && food.character.empty()) return {};
    // The raw look was chosen above, so Done::Cooked keeps the calls below from uncooking it
    // again. The single entry here makes fill() draw on the station instead of spreading pieces
    // over its pictures.
    if (flows(food) || holds == Liquid || holds == Inside) return {contents(food, shape, body, Done::Cooked)};
    const bool slabs = food.form == Form::Slice && food.character.empty();
    return servings(food, shape, body, holds == Heap ? 5 : slabs ? 4 : 6, Done::Cooked);
}
