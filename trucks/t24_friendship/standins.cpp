#include "trucks/t24_friendship/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour iron{104, 108, 122, 255};
constexpr Colour china{255, 250, 244, 255};
constexpr Colour grape{176, 92, 214, 255};
constexpr Colour steel{176, 186, 204, 255};
constexpr Colour burnt{60, 44, 40, 255};

constexpr Size tray{130, 92};
constexpr Size bowl{104, 88};
constexpr Size pan{126, 112};
constexpr Size waffleIron{122, 98};
constexpr Size plate{130, 88};
constexpr Size oven{98, 86};
constexpr Size pancakePlates{174, 128};
constexpr Size juiceTap{54, 92};
constexpr Size glass{74, 92};
constexpr Rect underTheTap{{0.12f, 0.02f}, {0.66f, 0.58f}};
constexpr Size icon{100, 100};

const StandIn scenery[] = {
    {.pattern = "T24N_FSBGBack1.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {150, 190, 255, 255},
     .emoji = "🌳 🎈 🌻 🎡 🌷",
     .ground = {170, 216, 128, 255}},
    character("T24N_FSBGCloud#.png", {120, 70}, "☁️", 1.2f),
    {.pattern = "T24N_Base1.png",
     .size = {1500, 510},
     .shape = Counter,
     .colour = {244, 196, 138, 255},
     .area = {{0, 0.25f}, {1, 0.75f}}},
    {"T24N_FSBG*", {10, 10}, Nothing},
    {"T24N_Base2.png", {10, 10}, Nothing},
    {"T24N_*Deco#.png", {10, 10}, Nothing},
    {"T24N_Box1.png", {10, 10}, Nothing},
    {"T24N_OvenBack#.png", {10, 10}, Nothing},
    {"T24N_PanCakePlateBack.png", {10, 10}, Nothing},
    {"T24N_DMachineBack1.png", {10, 10}, Nothing},
    {"T24N_DMachineUp1.png", {10, 10}, Nothing},
};

const StandIn tikki[] = {
    {"T24N_TikkiRaw1.png", tray, Tray, {236, 142, 84, 255}},
    {"T24N_Spinach1.png", bowl, Bowl, {214, 164, 108, 255}},
    {"T24N_Mayo1.png", {84, 92}, Jug, {255, 244, 206, 255}, "", "Mayo"},
    {"T24N_Mayo#.png", {84, 92}, Nothing},
    {"T24N_TikkiPan1.png", pan, Pot, iron},
    {"T24N_TikkiOil#.png", pan, Nothing},
    character("T24N_TikkiPan3.png", pan, "🧆", 0.34f, {0.5f, 0.80f}),
    character("T24N_TikkiPan7.png", pan, "🧆", 0.40f, {0.36f, 0.80f}),
    character("T24N_TikkiPan8.png", pan, "🧆", 0.40f, {0.64f, 0.80f}),
    layer("T24N_TikkiPan11.png", pan, burnt, {{0.26f, 0.68f}, {0.48f, 0.26f}}),
    {"T24N_TikkiPan#.png", pan, Nothing},
    {"T24N_TikkiPlate1.png", plate, Plate, china},
    character("T24N_TikkiPlate2.png", plate, "🥬", 0.56f, {0.24f, 0.62f}),
    character("T24N_TikkiPlate3.png", plate, "🥬", 0.56f, {0.78f, 0.62f}),
    character("T24N_TikkiPlate9.png", plate, "🧆", 0.60f, {0.40f, 0.58f}),
    character("T24N_TikkiPlate10.png", plate, "🧆", 0.60f, {0.62f, 0.52f}),
    layer("T24N_TikkiPlate13.png", plate, {255, 250, 226, 255}, {{0.36f, 0.58f}, {0.32f, 0.20f}}),
    {"T24N_TikkiPlate#.png", plate, Nothing},
};

const StandIn waffle[] = {
    {"T24N_WaffleRaw1.png", tray, Bowl, {150, 196, 236, 255}},
    {"T24N_WaffleRaw2.png",
     tray,
     Blob,
     {250, 226, 160, 255},
     "🥄",
     "",
     0.5f,
     {0.66f, 0.80f},
     {{0.12f, 0.58f}, {0.76f, 0.28f}}},
    {"T24N_WaffleRaw#.png", tray, Nothing},
    {"T24N_Strawberry1.png", bowl, Bowl, {150, 206, 130, 255}},
    {"T24N_IceCream1.png", bowl, Bowl, {250, 190, 210, 255}},
    {"T24N_WaffleMachine1.png", waffleIron, Grill, {206, 92, 104, 255}},
    layer("T24N_WaffleMachine3.png", waffleIron, {250, 230, 170, 255}, {{0.22f, 0.26f}, {0.56f, 0.52f}}),
    character("T24N_WaffleMachine5.png", waffleIron, "🧇", 0.74f, {0.5f, 0.54f}),
    layer("T24N_WaffleMachine7.png", waffleIron, burnt, {{0.22f, 0.26f}, {0.56f, 0.52f}}),
    character("T24N_WaffleMachine13.png", waffleIron, "🥄", 0.62f, {0.62f, 0.72f}),
    {"T24N_WaffleMachine#.png", waffleIron, Nothing},
    {"T24N_WafflePlate1.png", plate, Plate, china},
    character("T24N_WafflePlate2.png", plate, "🧇", 0.86f, {0.48f, 0.58f}),
    character("T24N_WafflePlate4.png", plate, "🍓", 0.42f, {0.30f, 0.50f}),
    character("T24N_WafflePlate5.png", plate, "🍨", 0.56f, {0.52f, 0.74f}),
    character("T24N_WafflePlate6.png", plate, "🍓", 0.42f, {0.70f, 0.44f}),
    {"T24N_WafflePlate#.png", plate, Nothing},
};

// The three plates share one picture's room: two behind, one in front.
const StandIn pancake[] = {
    {"T24N_Oven#.png", oven, Oven, {120, 160, 224, 255}},
    character("T24N_OvenItem2.png", oven, "🥞", 0.56f, {0.46f, 0.42f}),
    character("T24N_OvenItem4.png", oven, "🥄", 0.62f),
    {"T24N_OvenItem#.png", oven, Nothing},
    layer("T24N_PanCakePlate0_1.png", pancakePlates, china, {{0.50f, 0.46f}, {0.50f, 0.46f}}, Plate),
    layer("T24N_PanCakePlate1_1.png", pancakePlates, china, {{0, 0.46f}, {0.50f, 0.46f}}, Plate),
    layer("T24N_PanCakePlate2_1.png", pancakePlates, china, {{0.25f, 0.04f}, {0.50f, 0.46f}}, Plate),
    character("T24N_PanCakePlate0_2.png", pancakePlates, "🥞", 0.44f, {0.75f, 0.74f}),
    character("T24N_PanCakePlate1_2.png", pancakePlates, "🥞", 0.44f, {0.25f, 0.74f}),
    character("T24N_PanCakePlate2_2.png", pancakePlates, "🥞", 0.44f, {0.50f, 0.32f}),
};

const StandIn drink[] = {
    {"T24N_DMachine1.png", juiceTap, Machine, steel, "🍇", "", 0.6f, {0.5f, 0.68f}, {{0, 0.36f}, {1, 0.64f}}},
    {"T24N_DMachine2.png", juiceTap, Nothing},
    layer("T24N_DrinkGlass1.png", glass, {226, 238, 250, 255}, underTheTap, Glass),
    layer("T24N_DrinkGlass2.png", glass, grape, underTheTap, Glass),
    {"T24N_DrinkGlass#.png", glass, Nothing},
    {"T24N_DrinkPourIMG.png", {6, 40}, Panel, grape},
};

const StandIn dishes[] = {
    stack("T24N_CP_Waffle.png", plate, "T24N_WafflePlate#.png", {1, 2}),
    stack("T24N_CP_WaffleStrawberry.png", plate, "T24N_WafflePlate#.png", {1, 2, 4, 6}),
    stack("T24N_CP_WaffleIceCream.png", plate, "T24N_WafflePlate#.png", {1, 2, 5}),
    stack("T24N_CP_WaffleCombo.png", plate, "T24N_WafflePlate#.png", {1, 2, 4, 5, 6}),
    stack("T24N_CP_Tikki.png", plate, "T24N_TikkiPlate#.png", {1, 9, 10}),
    stack("T24N_CP_TikkiMayo.png", plate, "T24N_TikkiPlate#.png", {1, 9, 10, 13}),
    stack("T24N_CP_TikkiSpinach.png", plate, "T24N_TikkiPlate#.png", {1, 2, 3, 9, 10}),
    stack("T24N_CP_TikkiCombo.png", plate, "T24N_TikkiPlate#.png", {1, 2, 3, 9, 10, 13}),
    {"T24N_CP_Drink.png", {68, 84}, Glass, grape},
    {"T24N_CP_PanCake.png", {110, 74}, Plate, china, "🥞", "", 0.9f, {0.5f, 0.6f}},
};

const StandIn items[] = {
    {"T24N_M_WaffleMachine.png", {110, 84}, Grill, {206, 92, 104, 255}},
    {"T24N_M_TikkiPan.png", {110, 90}, Pot, iron},
    {"T24N_M_DrinkMachine.png", {74, 94}, Machine, steel, "🍇", "", 0.6f, {0.5f, 0.46f}},
    {"T24N_M_DrinkGlass.png", {74, 90}, Glass, grape},
    {"T24N_M_Oven.png", {110, 94}, Oven, {120, 160, 224, 255}},
    {"T24N_M_*Plate.png", {110, 74}, Plate, china},
    {"T24N_M_Mayo.png", {84, 92}, Jug, {255, 244, 206, 255}, "", "Mayo"},
    character("T24N_M_TikkiRaw.png", icon, "🧆"),
    character("T24N_M_WaffleRaw.png", icon, "🧇"),
    character("T24N_M_Strawberry.png", icon, "🍓"),
    character("T24N_M_Spinach.png", icon, "🥬"),
    character("T24N_M_IceCream.png", icon, "🍨"),
};

}  // namespace

void addFriendshipStandIns() {
    addStandIns(scenery);
    addStandIns(pieces("T24N_TikkiRaw#.png", 2, 7, tray, "🧆", 0.40f, 3, {{0.24f, 0.40f}, {0.52f, 0.34f}}));
    addStandIns(pieces("T24N_Spinach#.png", 2, 5, bowl, "🥬", 0.46f, 4, {{0.18f, 0.72f}, {0.64f, 0.10f}}));
    addStandIns(tikki);
    addStandIns(pieces("T24N_Strawberry#.png", 2, 6, bowl, "🍓", 0.38f, 5, {{0.16f, 0.70f}, {0.68f, 0.10f}}));
    addStandIns(pieces("T24N_IceCream#.png", 2, 4, bowl, "🍨", 0.46f, 3, {{0.22f, 0.72f}, {0.56f, 0}}));
    addStandIns(waffle);
    addStandIns(pancake);
    addStandIns(drink);
    addStandIns(dishes);
    addStandIns(items);
}
