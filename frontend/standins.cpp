/*
 * Describes drawn substitutes for the pictures of the main menu and the loading overlay. Simple
 * pictures take one row, while the truck and the pan are stacks that name their layers, each of
 * which has a row of its own. The truck's stripes are computed, the rest stands in constant
 * tables, and one function enters them all. A layer's name must be spelled the same in the stack
 * and in its own row.
 */
#include "frontend/standins.h"

#include "engine/standins.h"

#include <string>
#include <vector>

namespace {

using enum StandIn::Shape;

constexpr Colour red{236, 78, 74, 255};
constexpr Colour yellow{255, 204, 64, 255};
constexpr Colour purple{150, 84, 205, 255};
constexpr Colour green{84, 196, 84, 255};
constexpr Colour cream{255, 240, 210, 255};
constexpr Colour steel{150, 160, 182, 255};
constexpr Colour white{255, 255, 255, 255};

// Larger than the stage on the widest and on the tallest screen.
constexpr Size wholeScreen{1480, 1066};

constexpr Size truck{700, 420};
constexpr Size letter{76, 120};
// Canvas of the loading pan. The bowl ends at 0.62 of the width and the handle begins at 0.55, so
// they overlap by about 29 points and no gap shows between them.
constexpr Size pan{420, 100};

// In the truck, heights count from the bottom. The body begins at 0.12, so about 50 points of the
// wheels show below it. The awning covers 0.68 to 0.81 and hides the top of the window, which ends
// at 0.78; the shelf covers the window's lower edge in the same way. Moving one layer means
// checking its neighbours.
const StandIn menu[] = {
    {.pattern = "MainBG.png",
     .size = wholeScreen,
     .shape = Scene,
     .colour = {92, 186, 250, 255},
     .emoji = "🌳 🎪 🌴 🎡 🌳 🎈",
     .emojiPart = 0.12f,
     .ground = {120, 196, 96, 255}},
    character("MainBackLight1.png", {120, 120}, "🪩"),
    // The truck behind the chef, put together from the back to the front.
    stack("MainBackBorad.png", truck,
          "MenuTruckWheel1 MenuTruckWheel2 MenuTruckBody MenuTruckWindow MenuTruckShelf MenuTruckFood "
          "MenuTruckAwning MenuTruckStripe1 MenuTruckStripe2 MenuTruckStripe3 MenuTruckStripe4 MenuTruckStripe5"),
    layer("MenuTruckWheel1", truck, {70, 62, 92, 255}, {{0.12f, 0}, {0.17f, 0.283f}}, Disc),
    layer("MenuTruckWheel2", truck, {70, 62, 92, 255}, {{0.72f, 0}, {0.17f, 0.283f}}, Disc),
    layer("MenuTruckBody", truck, {255, 116, 110, 255}, {{0, 0.12f}, {1, 0.88f}}, Panel),
    layer("MenuTruckWindow", truck, {255, 206, 120, 255}, {{0.05f, 0.42f}, {0.9f, 0.36f}}, Panel),
    layer("MenuTruckShelf", truck, cream, {{0.03f, 0.34f}, {0.94f, 0.1f}}, Round),
    layer("MenuTruckAwning", truck, red, {{0.03f, 0.68f}, {0.94f, 0.13f}}, Round),
    {"MenuTruckFood", truck, Nothing, {}, "", "🍔🌭🍟🍕🌮", 0.11f, {0.425f, 0.89f}},
    character("MainBackSpeaker.png", {200, 200}, "🎵", 0.24f, {0.14f, 0.8f}),
    character("MainBGFlower1.png", {130, 130}, "🌷"),
    character("MainBGFlower2.png", {120, 120}, "🌼"),
    character("MainBGFlower3.png", {360, 300}, "🌺", 0.4f, {0.75f, 0.72f}),
    character("MainCharacter1.png", {300, 580}, "👩‍🍳", 0.7f, {0.6f, 0.735f}),
    layer("MainStove1.png", {440, 250}, steel, {{0, 0}, {1, 0.74f}}, Oven),
    {"MainStove3.png", {260, 170}, Pan, {70, 74, 92, 255}},
    {"MainStove#.png", {440, 250}, Nothing},
    character("MainNoodles1.png", {110, 90}, "🍝"),
    {"MainPlayBTN1.png", {190, 190}, Disc, green, "", "▶", 0.6f},
    {"MainPlayBTN2.png", {214, 214}, Ring, yellow},
    {"MainTitleFrame21.png", {470, 116}, Ribbon, purple, "", "Tamber Louxin", 0.42f},
    {"MainTitleFrameI.png", {20, 60}, Nothing},
    character("MainTitleCherry.png", {52, 52}, "🍒"),
    {"MainTitleParty1.png", {180, 190}, Nothing, {}, "", "P", 0.6f, {0.8f, 0.51f}},
    {"MainTitleParty2.png", letter, Nothing, {}, "", "A", 0.95f},
    {"MainTitleParty3.png", letter, Nothing, {}, "", "R", 0.95f},
    {"MainTitleParty4.png", {150, 120}, Nothing, {}, "", "TY", 0.95f},
    character("MainTitlePartyCap.png", {100, 150}, "🎉", 0.6f, {0.35f, 0.7f}),
    {"MainMultiTitle_#.png", {600, 130}, Ribbon, purple, "", "Tamber Louxin", 0.36f},
};

// The fill of the progress bar is 12 smaller than its back both ways, which leaves a rim of 6 when
// centred. The fourteen CLPanObj pictures match the fourteen places in the tossing pan, which
// numbers its food from 1; another place there needs another row here.
const StandIn loading[] = {
    {"LDBG.png", {1600, 1200}, Box, white},
    {"LDProBack.png", {420, 38}, Panel, {84, 50, 130, 255}},
    {"LDProFill.png", {408, 26}, Panel, yellow},
    character("LDHeart.png", {26, 26}, "❤️"),
    stack("CLPanBack.png", pan, "LoadingPanHandle LoadingPanBowl"),
    layer("LoadingPanHandle", pan, {190, 100, 60, 255}, {{0.55f, 0.52f}, {0.45f, 0.24f}}, Round),
    layer("LoadingPanBowl", pan, steel, {{0, 0}, {0.62f, 1}}, Bowl),
    {"CLPanUp.png", pan, Nothing},
    character("CLPanGlitter.png", {50, 50}, "✨"),
    character("CLPanObj1.png", {52, 52}, "🍅"),
    character("CLPanObj2.png", {52, 52}, "🍤"),
    character("CLPanObj3.png", {52, 52}, "🥕"),
    character("CLPanObj4.png", {52, 52}, "🧅"),
    character("CLPanObj5.png", {52, 52}, "🌽"),
    character("CLPanObj6.png", {52, 52}, "🍄"),
    character("CLPanObj7.png", {52, 52}, "🫑"),
    character("CLPanObj8.png", {52, 52}, "🥦"),
    character("CLPanObj9.png", {52, 52}, "🍋"),
    character("CLPanObj10.png", {52, 52}, "🌶️"),
    character("CLPanObj11.png", {52, 52}, "🥚"),
    character("CLPanObj12.png", {52, 52}, "🍆"),
    character("CLPanObj13.png", {52, 52}, "🧀"),
    character("CLPanObj14.png", {52, 52}, "🥓"),
    {"CLTitle1.png", {470, 116}, Ribbon, purple, "", "Tamber Louxin", 0.42f},
    {"CLTitle2.png", {430, 130}, Nothing, {}, "", "PARTY", 0.95f},
    character("CLTitleCap.png", {80, 110}, "🎉", 0.85f, {0.5f, 0.85f}),
    character("CLTitlecheery.png", {60, 60}, "🍒"),
};

// The white stripes of the truck's awning.
std::vector<StandIn> stripes() {
    // The awning, 0.94 of the truck's width starting at 0.03, is cut into eleven equal strips, and
    // five of them are painted white so that red shows between them and at both ends.
    std::vector<StandIn> rows;
    for (int number = 1; number <= 5; ++number) {
        // The factor 2 * number - 1 skips every other strip. Stripe 1 starts one strip in, at
        // about 0.115; stripe 5 starts nine strips in, at about 0.799, and ends near 0.885,
        // leaving the last red strip up to 0.97.
        const float x = 0.03f + 0.94f / 11 * static_cast<float>(2 * number - 1);
        // These names are the ones listed in the stack for MainBackBorad.png, so the number of
        // stripes has to agree with that list. The height, 0.68 and 0.13, repeats the awning's.
        rows.push_back(
            layer("MenuTruckStripe" + std::to_string(number), truck, white, {{x, 0.68f}, {0.94f / 11, 0.13f}}, Round));
    }
    return rows;
}

}  // namespace

void addFrontendStandIns() {
    addStandIns(stripes());
    addStandIns(menu);
    addStandIns(loading);
}
