/*
 * Describes simple drawn pictures for everything the aquarium shows. Fixed pictures are rows of a
 * table, while those that depend on a kind or a combination are computed by items() and order().
 * Both take their emoji from the same list of kinds, so a fish, its loose item, its place in the
 * trolley and the orders that ask for it look alike.
 */
#include "events/aquarium/standins.h"

#include "engine/standins.h"
#include "engine/system.h"
#include "events/aquarium/orders.h"

#include <algorithm>
#include <vector>

namespace {

using enum StandIn::Shape;

constexpr Size step{220, 200};
// Shared by the trolley's parts and its items, which are all centred on one another and line up
// only if their sizes are equal.
constexpr Size trolley{200, 120};
constexpr Colour cream{255, 244, 220};
constexpr Colour water{110, 200, 245};
constexpr Colour wood{206, 150, 96};

// What swims in the tank of each kind is what the orders ask for.
struct Kind {
    const char* emoji;
    const char* fish;
};
// Indexed by kind minus 1. The fish must agree with the tanks on the board: the tank at x 922
// holds Fish15, and the stock of kind 2 lies there at x 935.
constexpr Kind kinds[aquariumKinds] = {
    {"🐠", "Fish16.skel"}, {"🐡", "Fish15.skel"}, {"🐢", "Fish19.skel"}, {"🐟", "Fish2.skel"}, {"🐙", "Fish1.skel"}};

// The tanks' pictures don't all lie on the middle of their water.
StandIn tank(const char* pattern, Vec2 toWater) {
    constexpr Size size{200, 260};
    // Water of 0.86 by 0.66 of the picture leaves margins of about 14 and 45, so a zero offset
    // centres it. For the first tank, {-9, -32} gives the corner {5, 13}, passed on as the
    // fractions 0.025 and 0.05.
    const Vec2 corner = toWater + Vec2{14, 45};
    return layer(pattern, size, water, {{corner.x / size.width, corner.y / size.height}, {0.86f, 0.66f}}, Panel);
}

// A # takes the place of a number. Where a picture has its own row as well as such a pattern, its
// own row stands first. Of each tank's stack only layer 1 is drawn and the others show nothing,
// since they would otherwise cover it and each other.
const StandIn rows[] = {
    {.pattern = "MEventBG.png",
     .size = {1480, 1066},
     .shape = Deep,
     .colour = {60, 160, 220},
     .emoji = "🪸 🐚 🌿",
     .ground = {236, 208, 150}},
    layer("MEventTBackPart.png", {950, 290}, {36, 70, 110}, {{0, 0.04f}, {1, 0.72f}}, Panel),
    {"MEventTUPPart.png", {950, 290}, Nothing},
    tank("MEventOther1_1.png", {-9, -32}),
    tank("MEventOther2_1.png", {-6, -32}),
    tank("MEventOther3_1.png", {-12, -31}),
    tank("MEventOther4_1.png", {1, -2}),
    tank("MEventOther5_1.png", {13, -32}),
    {"MEventOther#_#.png", {2, 2}, Nothing},
    {"MEventWaterAni#_#.png", {150, 8}, Panel, {255, 255, 255, 120}},
    {"MEventTableNumberPlate0.png", {84, 48}, Panel, {255, 255, 255}},
    {"MEventOrderBack.png", {900, 340}, Panel, wood},
    {"MEventOrderBox.png", {190, 160}, Round, {86, 190, 74}},
    {"MEventOrderItemBox.png", {62, 52}, Panel, cream},
    {"MEventScoreBack.png", {120, 46}, Panel, cream},
    {"MEventScoreProgressBack.png", {44, 70}, Panel, {36, 70, 110}},
    {"MEventScoreProgress.png", {34, 60}, Panel, {110, 220, 84}},
    character("MEventGiftBox.png", {56, 56}, "🎁"),
    {"MEventBoxTable.png", {330, 90}, Counter, wood},
    {"MEventBoxPart0.png", trolley, Bowl, {190, 230, 250}},
    {"MEventBoxPart#.png", trolley, Nothing},
    {"MEvent_HintPic0.png", step, Panel, cream, "🙋 🐠"},
    {"MEvent_HintPic1.png", step, Panel, water, "🐠 🐢 🐡"},
    {"MEvent_HintPic2.png", step, Panel, cream, "🎁"},
    character("MEvent_HintArraw0.png", {90, 90}, "↗️"),
    {.pattern = "MEventStartPopup.png",
     .size = {860, 580},
     .shape = Nothing,
     .marks = {{Panel, {{10, 20}, {840, 500}}, {40, 150, 220}},
               {Panel, {{26, 36}, {808, 468}}, cream},
               {Ribbon, {{255, 476}, {380, 88}}, {238, 88, 40}}}},
    character("MEventStartTree1.png", {190, 190}, "🌴"),
    character("MEventStartTree2.png", {150, 150}, "🌴"),
    {"MEventStartFish1.png", {320, 230}, Panel, water, "🌿", "", 0.3f, {0.85f, 0.2f}},
    {"MEventStartFish#.png", {2, 2}, Nothing},
    {"MEventStartTimerBG.png", {220, 56}, Panel, {252, 222, 172}, "⏰", "", 0.75f, {0.2f, 0.5f}},
};

// Its items side by side in a small tank.
StandIn order(int combination) {
    constexpr Size size{160, 122};
    const std::vector<int>& wanted = kindsOfOrder(combination);
    const float count = static_cast<float>(wanted.size());
    // One item gets a side of 90, two get 75 and three get 50, so a row is never wider than 150 of
    // the 160.
    const float side = std::min(150 / count, 90.0f);
    StandIn shown{formatted("MEventOrdersComb%d.png", combination), size, Panel, water};
    // Starts where the row is centred. For three items that is {5, 36}, and each further one
    // begins 50 to the right.
    for (Vec2 corner{(size.width - side * count) / 2, (size.height - side) / 2}; const int kind : wanted) {
        shown.marks.push_back({Nothing, {corner, {side, side}}, {}, kinds[kind - 1].emoji});
        corner.x += side;
    }
    return shown;
}

std::vector<StandIn> items() {
    std::vector<StandIn> all;
    for (int index = 0; const auto& [emoji, fish] : kinds) {
        all.push_back(character(fish, {70, 70}, emoji));
        all.push_back(character(formatted("MEventTableItem_Single%d.png", index), {70, 70}, emoji));
        // Spreads the five kinds from 0.2 to 0.8 of the trolley's width, so that items carried
        // together don't cover each other.
        const Vec2 seat{0.2f + 0.15f * static_cast<float>(index), 0.72f};
        // The index moves on in this last use, after the other names and the seat have been made
        // from it.
        all.push_back(character(formatted("MEventBoxItem%d.png", index++), trolley, emoji, 0.45f, seat));
    }
    // Goes through every number that drawAquariumOrder can return, so each order has its picture.
    for (int combination = 0; combination < aquariumCombinations; ++combination) all.push_back(order(combination));
    return all;
}

}  // namespace

void addAquariumStandIns() {
    addStandIns(rows);
    addStandIns(items());
}
