#include "trucks/t01_winter/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour iron{112, 120, 142, 255};
constexpr Colour china{236, 242, 250, 255};
constexpr Colour wood{196, 136, 84, 255};
constexpr Colour iceBlue{84, 182, 246, 255};
constexpr Colour eggWhite{250, 250, 246, 255};

constexpr Size tray{158, 104};
constexpr Size pan{165, 125};
constexpr Size plate{160, 105};
constexpr Size besideTheStage{300, 280};
constexpr Size icon{100, 100};

const StandIn scenery[] = {
    {.pattern = "T0_BG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {92, 168, 236, 255},
     .emoji = "🌲 🏠 🌲 ⛄ 🌲",
     .ground = {244, 249, 255, 255}},
    {"T0_Base1.png", {1500, 90}, Counter, {150, 190, 222, 255}},
    {"T0_Base2.png", {1500, 290}, Counter, {126, 168, 206, 255}},
    character("T0_DecoL2.png", besideTheStage, "🎄", 0.42f, {0.46f, 0.69f}),
    character("T0_DecoR2.png", besideTheStage, "⛄", 0.32f, {0.58f, 0.82f}),
    character("T0_DecoLLamp2.png", {60, 90}, "🏮", 1.1f),
    {"T0_DecoLLamp#.png", {60, 90}, Nothing},
    {"T0_Deco*", besideTheStage, Nothing},
    {"T0_Dustbin.png", {100, 112}, Bin, {112, 150, 176, 255}, "♻️", "", 0.3f, {0.5f, 0.38f}},
};

const StandIn stations[] = {
    {"T0EggRaw1.png", tray, Tray, {246, 208, 120, 255}},
    {"T0EggSausage1.png", tray, Tray, {226, 108, 92, 255}},
    {"T0EggSausage#.png", tray, Nothing},
    {"T0EggGreenSauce1.png", tray, Bowl, {122, 196, 90, 255}},
    character("T0EggGSauceAnim#.png", {100, 56}, "🥬", 1.0f),
    character("T0EggGreenSauce3.png", tray, "🍅", 0.34f, {0.32f, 0.70f}),
    character("T0EggGreenSauce4.png", tray, "🥒", 0.38f, {0.72f, 0.72f}),
    {"T0EggGreenSauce#.png", tray, Nothing},
    {"T0EggBean1.png", tray, Pot, {206, 84, 70, 255}},
    character("T0EggBeanAnim#.png", {112, 54}, "🫘", 1.0f),
    character("T0EggBean4.png", tray, "🫘", 0.42f, {0.33f, 0.80f}),
    character("T0EggBean5.png", tray, "🫘", 0.42f, {0.67f, 0.80f}),
    {"T0EggBean#.png", tray, Nothing},
    {"T0EggSpinach1.png", tray, Bowl, wood},
    {"T0EggSpinach#.png", tray, Nothing},
};

// The pan's egg pictures lie with their lower left corner at (54, 68); the burnt one is as large as the pan.
const StandIn frying[] = {
    {"T0EggPan#_1.png", pan, Pan, iron},
    {"T0EggPan#_2.png", pan, Nothing},
    {"T0EggPanItem3.png",
     pan,
     Blob,
     {72, 46, 38, 255},
     "🟤",
     "",
     0.16f,
     {0.63f, 0.70f},
     {{0.33f, 0.54f}, {0.59f, 0.29f}}},
    {"T0EggReadyAnim#.png", {98, 36}, Blob, eggWhite, "🟡", "", 0.56f, {0.5f, 0.58f}},
    {"T0EggRawAnim#.png", {98, 36}, Blob, {236, 240, 226, 190}, "🟠", "", 0.5f, {0.5f, 0.58f}},
    {"T0EggPanEgg3.png", {10, 66}, Panel, {255, 244, 214, 230}},
    character("T0EggPanEgg#.png", {36, 42}, "🥚", 1.0f),
};

const StandIn plates[] = {
    {"T0EggPlate1.png", plate, Plate, china},
    {"T0EggPlate2.png", plate, Blob, eggWhite, "🟡", "", 0.28f, {0.42f, 0.60f}, {{0.10f, 0.24f}, {0.72f, 0.64f}}},
    character("T0EggPlate3.png", plate, "🥬", 0.50f, {0.72f, 0.68f}),
    character("T0EggPlate4.png", plate, "🍅", 0.36f, {0.80f, 0.42f}),
    character("T0EggPlate5.png", plate, "🥒", 0.36f, {0.62f, 0.36f}),
    character("T0EggPlate6.png", plate, "🫘", 0.44f, {0.72f, 0.68f}),
    character("T0EggPlate7.png", plate, "🫘", 0.44f, {0.82f, 0.46f}),
    character("T0EggPlate8.png", plate, "🫘", 0.44f, {0.62f, 0.38f}),
    character("T0EggPlate9.png", plate, "🌭", 0.58f, {0.27f, 0.40f}),
    {"T0EggPlate10.png", plate, Nothing},
    character("T0EggPlate11.png", plate, "🌿", 0.58f, {0.26f, 0.42f}),
};

// The jug's ladle (3), what it holds (4) and the stream that pours from it (5).
const StandIn juice[] = {
    {"T0DrinkJar1.png", {192, 146}, Bowl, iceBlue, "🧊", "", 0.28f, {0.5f, 0.74f}},
    character("T0DrinkJar3.png", {80, 80}, "🥄", 1.0f),
    {"T0DrinkJar5.png", {10, 84}, Panel, iceBlue},
    {"T0DrinkJar#.png", {192, 146}, Nothing},
    // The glass stands at its lower left.
    {.pattern = "T0DrinkGlass1.png",
     .size = {110, 60},
     .shape = Plate,
     .colour = {150, 196, 232, 255},
     .area = {{0.06f, 0}, {0.63f, 0.48f}}},
    {"T0DrinkGlass2.png", {86, 44}, Nothing},
    {"T0DrinkGlass3.png", {50, 66}, Glass, iceBlue},
};

const StandIn dishes[] = {
    {"T0_R_Drink.png", {68, 90}, Glass, iceBlue},
    stack("T0_R_Omlet.png", plate, "T0EggPlate1.png T0EggPlate2.png"),
    stack("T0_R_OmletSalad.png", plate,
          "T0EggPlate1.png T0EggPlate2.png T0EggPlate3.png T0EggPlate4.png T0EggPlate5.png"),
    stack("T0_R_OmletSaladSausage.png", plate,
          "T0EggPlate1.png T0EggPlate2.png T0EggPlate3.png T0EggPlate4.png T0EggPlate5.png T0EggPlate9.png"),
    stack("T0_R_OmletBeans.png", plate,
          "T0EggPlate1.png T0EggPlate2.png T0EggPlate6.png T0EggPlate7.png T0EggPlate8.png"),
    stack("T0_R_OmletBeansSpinach.png", plate,
          "T0EggPlate1.png T0EggPlate2.png T0EggPlate6.png T0EggPlate7.png T0EggPlate8.png T0EggPlate11.png"),
};

const StandIn items[] = {
    character("T0_S_Egg.png", icon, "🥚"),
    character("T0_S_Salad.png", icon, "🥬 🍅"),
    character("T0_S_Sausage.png", icon, "🌭"),
    character("T0_S_Beans.png", icon, "🫘"),
    character("T0_S_Spinach.png", icon, "🌿"),
    {"T0_M_Pan.png", {110, 84}, Pan, iron},
    {"T0_M_EggPlate.png", {110, 74}, Plate, china},
    {"T0_M_Jar.png", {110, 84}, Bowl, iceBlue, "🧊", "", 0.28f, {0.5f, 0.74f}},
    {"T0_M_Glass.png", {68, 90}, Glass, iceBlue},
};

}  // namespace

void addWinterStandIns() {
    addStandIns(scenery);
    addStandIns(pieces("T0EggRaw#.png", 2, 11, tray, "🥚", 0.40f, 5));
    addStandIns(pieces("T0EggSausage#.png", 2, 7, tray, "🌭", 0.44f, 3, {{0.22f, 0.34f}, {0.56f, 0.42f}}));
    addStandIns(pieces("T0EggSpinach#.png", 2, 10, tray, "🌿", 0.46f, 5, {{0.18f, 0.70f}, {0.64f, 0.10f}}));
    addStandIns(stations);
    addStandIns(frying);
    addStandIns(plates);
    addStandIns(juice);
    addStandIns(dishes);
    addStandIns(items);
}
