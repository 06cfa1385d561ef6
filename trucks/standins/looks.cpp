#include "trucks/standins/looks.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/standins/ware.h"

#include <algorithm>
#include <sstream>

namespace {

constexpr Size backdropSize{1480, 1066};
constexpr float topOfStage = 853;  // in the backdrop

// Field and Value are separate types so that a plain colour or box can go into an optional field.
template <class Look, class Field, class Value>
Look with(Look look, Field Look::*field, Value value) {
    look.*field = std::move(value);
    return look;
}

// The marks are placed from the picture's middle.
StandIn around(std::string picture, Marks marks) {
    // The marks can reach beyond this size; it only fixes the middle, 5 points from each side, to
    // which they are shifted.
    constexpr Size small{10, 10};
    return drawing(std::move(picture), small, moved(std::move(marks), {small.width / 2, small.height / 2}));
}

}  // namespace

FoodLook FoodLook::raw(std::string other) const { return with(*this, &FoodLook::rawCharacter, std::move(other)); }
FoodLook FoodLook::raw(Colour batter) const { return with(*this, &FoodLook::rawColour, batter); }
// Makes the done character the raw one too, which replaces what an earlier raw(character) set.
FoodLook FoodLook::seared() const { return with(raw(character), &FoodLook::browns, true); }
FoodLook FoodLook::cut() const { return with(*this, &FoodLook::hasCorners, true); }
FoodLook FoodLook::on(std::string picture) const { return with(*this, &FoodLook::holderPicture, std::move(picture)); }
FoodLook FoodLook::soldAs(std::string picture) const {
    return with(*this, &FoodLook::upgradePicture, std::move(picture));
}
FoodLook FoodLook::at(float x, float y, float width, float height) const {
    return with(*this, &FoodLook::spot, centred({x, y}, {width, height}));
}

// These functions fill FoodLook by position: layer, form, character, colour. Its first four fields
// must keep that order.
FoodLook asPiece(Layers layer, std::string character) { return {layer, FoodLook::Form::Piece, std::move(character)}; }
FoodLook asBits(Layers layer, std::string character) { return {layer, FoodLook::Form::Bits, std::move(character)}; }
FoodLook asStick(Layers layer, Colour colour) { return {layer, FoodLook::Form::Stick, {}, colour}; }
FoodLook asPatty(Layers layer, Colour colour) { return {layer, FoodLook::Form::Patty, {}, colour}; }
FoodLook asSauce(Layers layer, Colour colour, std::string character) {
    return {layer, FoodLook::Form::Sauce, std::move(character), colour};
}
FoodLook asDip(Layers layer, Colour colour, std::string character) {
    return {layer, FoodLook::Form::Dip, std::move(character), colour};
}
FoodLook asSlice(Layers layer, Colour colour, std::string character) {
    return {layer, FoodLook::Form::Slice, std::move(character), colour};
}
FoodLook asDrink(Layers layer, Colour colour, std::string character) {
    return {layer, FoodLook::Form::Drink, std::move(character), colour};
}

RowLook RowLook::sign(std::string character) const {
    return with(*this, &RowLook::signCharacter, std::move(character));
}
RowLook RowLook::within(std::vector<Rect> parts) const { return with(*this, &RowLook::areas, std::move(parts)); }

StandIn backdrop(std::string picture, Shape shape, Colour sky, Colour ground, std::string standing,
                 const std::string& hanging) {
    StandIn look{.pattern = std::move(picture),
                 .size = backdropSize,
                 .shape = shape,
                 .colour = sky,
                 .emoji = std::move(standing),
                 .ground = ground};
    std::vector<std::string> characters;
    std::istringstream words(hanging);
    for (std::string word; words >> word;) characters.push_back(word);
    constexpr std::size_t inTheAir = 9;
    for (std::size_t i = 0; i < inTheAir && !characters.empty(); ++i) {
        // Nine places 168 apart, from 70 to 1414 of the 1480 across, at 0, 51, 34 and 17 above 741
        // in turn. Fewer than nine characters are repeated, and those after the ninth are left
        // out.
        const Vec2 at{70 + 168 * static_cast<float>(i), topOfStage - 112 + 17 * static_cast<float>(i * 3 % 4)};
        look.marks.push_back(characterIn(centred(at, {44, 44}), characters[i % characters.size()]));
    }
    return look;
}

StandIn withBunting(StandIn look, Colour colour) {
    look.marks.push_back({Shape::Bunting, {{0, topOfStage - 96}, {backdropSize.width, 56}}, colour});
    return look;
}

StandIn hungAt(Vec2 at, StandIn look) {
    const Vec2 off = at - middle;
    // Pads one side of each axis so that the painted part still falls in the middle of the stage.
    // With off.x = -100 a width of 1480 becomes 1680 and the painting starts at 200: its centre,
    // 940, is 100 to the right of the picture's, 840, which makes up for off.
    const Vec2 corner{std::abs(off.x) - off.x, std::abs(off.y) - off.y};
    const Size painted = look.size;
    look.size = {painted.width + 2 * std::abs(off.x), painted.height + 2 * std::abs(off.y)};
    look.area = {{corner.x / look.size.width, corner.y / look.size.height},
                 {painted.width / look.size.width, painted.height / look.size.height}};
    for (StandIn::Mark& mark : look.marks) mark.box.origin += corner;
    return look;
}

StandIn workTop(std::string picture, Vec2 at, Shape shape, Colour colour) {
    return fixture(std::move(picture), at, shape, colour, {{-182, -16}, {1500, 381}});
}

StandIn dustbin(std::string picture, Vec2 at, Colour colour) {
    // Raised where needed to keep its foot at 2 or higher in the kitchen: at.y = 20 puts the
    // centre 26 up, at 46, and half the height is 44.
    const Rect bin = centred({0, std::max(0.0f, 46 - at.y)}, {82, 88});
    return around(std::move(picture), {{Shape::Bin, bin, colour},
                                       characterIn(partOf(bin, centred({0.5f, 0.38f}, {0.34f, 0.34f})), "♻️")});
}

StandIn fixture(std::string picture, Vec2 at, Shape shape, Colour colour, Rect inKitchen) {
    // The same `at` as in the scene is needed here, or the shape is off by the difference: a box
    // from 250 with the picture at 300 starts 50 left of its middle.
    return around(std::move(picture), {{shape, {inKitchen.origin - at, inKitchen.size}, colour}});
}

StandIn fixture(std::string picture, Vec2 at, std::string character, Rect inKitchen) {
    return around(std::move(picture), {characterIn({inKitchen.origin - at, inKitchen.size}, std::move(character))});
}

StandIn prop(std::string picture, std::string character, float height, Vec2 away) {
    return around(std::move(picture), {characterIn(centred(away, {height * 1.1f, height}), std::move(character))});
}
