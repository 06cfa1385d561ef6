/*
 * Describes simple drawings under the file names that the ice-cream windows ask for, and registers
 * them in one call. Parts of the ice cream go through a helper that turns a place measured from
 * their common point into fractions of the picture; the other rows are written out directly.
 */
#include "events/ice_cream/standins.h"

#include "engine/standins.h"

#include <string>

namespace {

using enum StandIn::Shape;

constexpr Size step{220, 200};
constexpr Size box{76, 76};
constexpr Colour cream{255, 244, 220};
constexpr Colour pink{250, 150, 190};

// All parts of the ice cream stand on one point, each by an anchor of its own; `place` is measured from that point.
StandIn part(int number, Vec2 anchor, Rect place, StandIn::Shape shape, Colour colour, const std::string& emoji = "") {
    constexpr Size size{320, 600};
    // The anchor tells where the common point lies within the picture, so adding it turns a
    // distance from that point into a position in the picture. Part 0 starts at -100, -40 with the
    // anchor 0.5, 0.25, which gives about 0.19 across and 0.18 up.
    const auto inParts = [&](Vec2 point) { return Vec2{point.x / size.width, point.y / size.height} + anchor; };
    // The area's size is only scaled, as it needs no shift by the anchor. The emoji is measured by
    // the place's height against the picture's width: 56 of 320 makes 0.175 for the cherries.
    return {.pattern = "BPE_PAGiftBox_Cake" + std::to_string(number) + ".png",
            .size = size,
            .shape = shape,
            .colour = colour,
            .emoji = emoji,
            .emojiPart = place.size.height / size.width,
            .emojiAt = inParts(place.centre()),
            .area = {inParts(place.origin), {place.size.width / size.width, place.size.height / size.height}}};
}

// Number and anchor of each part must agree with the iceCream list of the popup, which sets the
// same anchor on the node; otherwise the part would be drawn away from the common point. The panel
// marked on the progress background has its centre at 124 + 17 = 141 and 80 + 224 = 304, just
// where the popup puts the bar. The row with # in its name serves the opened boxes of both kinds.
const StandIn rows[] = {
    {"BPE_StartPopupBack.png", {1480, 1066}, Dots, {255, 208, 224}},
    {"BPE_StartPopupBoard.png", {370, 210}, Panel, {170, 110, 70}},
    {"BPE_StartPopupTitleBack.png", {520, 76}, Ribbon, {226, 80, 150}},
    {"BPE_StartPopupCharUp.png", {1480, 640}, Counter, {130, 214, 204}, "", "", 0, {}, {{0, 0}, {1, 0.6f}}},
    character("BPE_StartPopupLight1.png", {340, 300}, "✨", 0.16f, {0.1f, 0.7f}),
    character("BPE_StartPopupLight2.png", {340, 300}, "✨", 0.16f, {0.16f, 0.56f}),
    character("BPE_StartPopupDecoration.png", {130, 130}, "🍦 🌸"),
    {"BPE_StartPopupTimerBack.png", {210, 48}, Panel, cream},
    character("BPE_StartPopupTimerClock.png", {56, 56}, "⏰"),
    {"BPE_PAInfoBTN.png", {52, 52}, Disc, {60, 140, 225}, "", "i", 0.7f},
    part(0, {0.5f, 0.25f}, {{-100, -40}, {200, 120}}, Bowl, {250, 226, 170}),
    part(1, {0.5f, 0.5f}, {{-52, 36}, {104, 90}}, Blob, {255, 250, 226}),
    part(2, {0.6f, 0.6f}, {{-4, 84}, {96, 86}}, Blob, pink),
    part(3, {0.4f, 0.6f}, {{-88, 88}, {96, 86}}, Blob, {140, 86, 56}),
    part(4, {0.52f, 0.52f}, {{-46, 146}, {96, 86}}, Blob, {160, 226, 150}),
    part(5, {0.68f, 0.52f}, {{-24, 214}, {56, 56}}, Nothing, {}, "🍒"),
    part(6, {0.6f, 0.8f}, {{40, 40}, {56, 56}}, Nothing, {}, "🍓"),
    part(7, {0.5f, 0.5f}, {{-94, 40}, {54, 54}}, Nothing, {}, "🍪"),
    {.pattern = "BPE_PAProgressBack.png",
     .size = {250, 560},
     .shape = Panel,
     .colour = cream,
     .marks = {{Panel, {{124, 80}, {34, 448}}, {226, 196, 170}}, {Nothing, {{113, 16}, {56, 56}}, {}, "🌸"}}},
    {"BPE_PAProgress.png", {26, 440}, Panel, {236, 80, 160}},
    {"BPE_PAProgressPoint.png", {38, 8}, Panel, {139, 53, 18}},
    character("BPE_PAGiftBox1_0.png", {92, 92}, "🎁 ⭐"),
    character("BPE_PAGiftBox2_0.png", box, "🎁"),
    character("BPE_PAGiftBox#_1.png", box, "✅", 0.7f),
    {"BPE_HintPic0.png", step, Panel, cream, "🙋 🌸"},
    {"BPE_HintPic1.png", step, Panel, cream, "🍨"},
    {"BPE_HintPic2.png", step, Panel, cream, "🎁"},
    character("BPE_HintArraw0.png", {90, 90}, "↗️"),
    character("BPE_HintArraw1.png", {90, 90}, "↘️"),
};

}  // namespace

void addIceCreamStandIns() { addStandIns(rows); }
