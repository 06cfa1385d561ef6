#include "trucks/t31_fathersday2/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour iron{104, 108, 122, 255};
constexpr Colour hotPlate{96, 84, 84, 255};
constexpr Colour china{240, 246, 252, 255};
constexpr Colour orange{255, 158, 40, 255};
constexpr Colour glass{226, 238, 250, 255};
constexpr Colour burnt{60, 44, 40, 255};
constexpr Colour forTikki{236, 142, 84, 255};
constexpr Colour forRice{206, 186, 240, 255};
constexpr Colour forFish{112, 184, 226, 255};
constexpr Colour forCheese{250, 216, 110, 255};

constexpr Size tray{108, 82};
constexpr Size bowl{96, 84};
constexpr Size store{106, 68};
constexpr Size grill{110, 94};
constexpr Size pan{122, 100};
constexpr Size fryer{196, 170};
constexpr Size basket{66, 60};
constexpr Size mixer{126, 206};
constexpr Size tumbler{58, 78};
constexpr Size sizzler{150, 104};
constexpr Size churroPlate{126, 86};
constexpr Size icon{100, 100};

const StandIn scenery[] = {
    {.pattern = "T31N_BG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {128, 200, 240, 255},
     .emoji = "🌳 👔 🎈 🌳 ⚽",
     .ground = {150, 208, 122, 255}},
    {.pattern = "T31N_Base1.png",
     .size = {1500, 740},
     .shape = Counter,
     .colour = {214, 166, 114, 255},
     .area = {{0, 0.05f}, {1, 0.51f}}},
    {"T31N_Base#.png", {10, 10}, Nothing},
    {"T31N_UpBase.png", {10, 10}, Nothing},
    {"T31N_LD#.png", {10, 10}, Nothing},
    {"T31N_RD#.png", {10, 10}, Nothing},
};

const StandIn juice[] = {
    {"T31N_Juice_Mixer1.png", mixer, Jug, orange},
    character("T31N_Juice_Mixer7.png", {44, 44}, "🍊", 0.95f),
    character("T31N_Juice_Mixer8.png", {44, 44}, "🍊", 0.95f),
    character("T31N_Juice_Mixer9.png", {44, 44}, "🍊", 0.95f),
    {"T31N_Juice_Mixer#*", mixer, Nothing},
    {"T31N_MixerRawAnim#.png", mixer, Nothing},
    {"T31N_MixerReadyAnim#.png", mixer, Nothing},
    {"T31N_Juice_Cream1.png", bowl, Bowl, {250, 214, 224, 255}, "🍦", "", 0.6f, {0.5f, 0.68f}},
    {"T31N_Juice_Cream#.png", bowl, Nothing},
    {"T31N_Juice_Strawberry1.png", bowl, Bowl, {150, 206, 130, 255}},
    {"T31N_Juice_Glass1.png", tumbler, Glass, glass},
    {"T31N_Juice_Glass2.png", tumbler, Glass, orange},
    character("T31N_Juice_Glass6.png", tumbler, "🍦", 0.66f, {0.42f, 0.94f}),
    character("T31N_Juice_Glass7.png", tumbler, "🍓", 0.56f, {0.74f, 0.72f}),
    {"T31N_Juice_Glass#.png", tumbler, Nothing},
};

const StandIn baskets[] = {
    {"T31N_Churro_FryerItem#_1.png", basket, Tray, {176, 186, 200, 255}},
    character("T31N_Churro_FryerItem#_2.png", basket, "🥖", 0.7f, {0.5f, 0.56f}),
    character("T31N_Churro_FryerItem#_3.png", basket, "🥖", 0.9f, {0.5f, 0.56f}),
    layer("T31N_Churro_FryerItem#_4.png", basket, burnt, {{0.2f, 0.34f}, {0.6f, 0.40f}}),
};

const StandIn churro[] = {
    {"T31N_Churro_Raw1.png", {130, 90}, Tray, {244, 206, 146, 255}},
    {"T31N_Churro_Fryer2.png", fryer, Tray, {236, 178, 62, 255}},
    // Of baskets that the player doesn't own.
    character("T31N_Churro_Fryer9.png", fryer, "🔒", 0.24f, {0.67f, 0.73f}),
    character("T31N_Churro_Fryer10.png", fryer, "🔒", 0.24f, {0.29f, 0.57f}),
    {"T31N_Churro_Fryer*", {10, 10}, Nothing},
    {"T31N_Churro_Gems1.png", bowl, Bowl, {150, 190, 240, 255}},
    {"T31N_Churro_Choco1.png", bowl, Jug, {112, 66, 40, 255}, "🍫", "", 0.4f, {0.4f, 0.4f}},
    {"T31N_Churro_Choco#.png", bowl, Nothing},
    {"T31N_Churro_Plate1.png", churroPlate, Plate, china},
    character("T31N_Churro_Plate3.png", churroPlate, "🥖", 0.62f, {0.34f, 0.62f}),
    character("T31N_Churro_Plate4.png", churroPlate, "🥖", 0.62f, {0.52f, 0.56f}),
    character("T31N_Churro_Plate5.png", churroPlate, "🥖", 0.62f, {0.68f, 0.50f}),
    layer("T31N_Churro_Plate6.png", churroPlate, {92, 52, 32, 255}, {{0.30f, 0.44f}, {0.44f, 0.24f}}),
    character("T31N_Churro_Plate9.png", churroPlate, "🍬", 0.34f, {0.30f, 0.36f}),
    character("T31N_Churro_Plate10.png", churroPlate, "🍬", 0.34f, {0.50f, 0.70f}),
    character("T31N_Churro_Plate11.png", churroPlate, "🍬", 0.34f, {0.72f, 0.40f}),
    {"T31N_Churro_Plate#.png", churroPlate, Nothing},
};

const StandIn sizzling[] = {
    {"T31N_SZTikkiRaw1.png", tray, Tray, forTikki},
    {"T31N_SZRiceRaw1.png", tray, Bowl, forRice},
    character("T31N_SZRiceRaw3.png", tray, "🌾", 0.66f, {0.5f, 0.72f}),
    {"T31N_SZRiceRaw#.png", tray, Nothing},
    {"T31N_SZFishRaw1.png", tray, Tray, forFish},
    {"T31N_SZCheeseRaw1.png", {100, 82}, Tray, forCheese},

    {"T31N_SZTikkiGriller1.png", grill, Grill, iron},
    character("T31N_SZTikkiGriller5.png", grill, "🧆", 0.44f),
    character("T31N_SZTikkiGriller6.png", grill, "🧆", 0.62f),
    layer("T31N_SZTikkiGriller7.png", grill, burnt, {{0.26f, 0.30f}, {0.48f, 0.44f}}),
    {"T31N_SZTikkiGriller#.png", grill, Nothing},
    {"T31N_SZFishGriller1.png", grill, Grill, iron},
    character("T31N_SZFishGriller5.png", grill, "🐟", 0.50f),
    character("T31N_SZFishGriller6.png", grill, "🐟", 0.72f),
    layer("T31N_SZFishGriller7.png", grill, burnt, {{0.20f, 0.32f}, {0.60f, 0.40f}}),
    {"T31N_SZFishGriller#.png", grill, Nothing},
    {"T31N_SZCheesePan1.png", pan, Pot, {206, 96, 76, 255}},
    character("T31N_SZCheesePan3.png", pan, "🧀", 0.34f, {0.5f, 0.80f}),
    character("T31N_SZCheesePan5.png", pan, "🧀", 0.42f, {0.36f, 0.80f}),
    character("T31N_SZCheesePan6.png", pan, "🧀", 0.42f, {0.64f, 0.80f}),
    layer("T31N_SZCheesePan7.png", pan, burnt, {{0.28f, 0.68f}, {0.44f, 0.26f}}),
    {"T31N_SZCheesePan*", pan, Nothing},
    {"T31N_SZRicePan1.png", pan, Pan, iron},
    character("T31N_SZRicePan3_#.png", {90, 44}, "🌾", 0.8f, {0.62f, 0.5f}),
    character("T31N_SZRicePan4_#.png", {90, 44}, "🍚", 1.1f, {0.62f, 0.5f}),
    layer("T31N_SZRicePan5.png", pan, burnt, {{0.42f, 0.48f}, {0.42f, 0.32f}}),
    {"T31N_SZRicePan#.png", pan, Nothing},
    {"CH1T31_Mix*Lock.png", {76, 64}, Tray, {150, 160, 176, 255}, "🔒", "", 0.5f},

    // Each in the colour of its raw food.
    {"T31N_SZTikkiStorage1.png", store, Tray, forTikki},
    {"T31N_SZRiceStorage1.png", store, Tray, forRice},
    {"T31N_SZFishStorage1.png", store, Tray, forFish},
    {"T31N_SZCheeseStorage1.png", store, Tray, forCheese},

    {"T31N_SZPlate1.png", sizzler, Plate, hotPlate},
    character("T31N_SZPlate2.png", sizzler, "🐟", 0.52f, {0.50f, 0.76f}),
    character("T31N_SZPlate3.png", sizzler, "🧀", 0.40f, {0.72f, 0.62f}),
    character("T31N_SZPlate4.png", sizzler, "🧀", 0.40f, {0.80f, 0.48f}),
    character("T31N_SZPlate5.png", sizzler, "🧆", 0.50f, {0.26f, 0.54f}),
    character("T31N_SZPlate6.png", sizzler, "🍚", 0.56f, {0.52f, 0.42f}),
};

const StandIn dishes[] = {
    stack("T31N_R_SZRice.png", sizzler, "T31N_SZPlate#.png", {1, 6}),
    stack("T31N_R_SZCheese.png", sizzler, "T31N_SZPlate#.png", {1, 3, 4}),
    stack("T31N_R_SZTikki.png", sizzler, "T31N_SZPlate#.png", {1, 5}),
    stack("T31N_R_SZFish.png", sizzler, "T31N_SZPlate#.png", {1, 2}),
    stack("T31N_R_SZRiceCheese.png", sizzler, "T31N_SZPlate#.png", {1, 3, 4, 6}),
    stack("T31N_R_SZFishCheese.png", sizzler, "T31N_SZPlate#.png", {1, 2, 3, 4}),
    stack("T31N_R_SZFishTikki.png", sizzler, "T31N_SZPlate#.png", {1, 2, 5}),
    stack("T31N_R_SZFishRice.png", sizzler, "T31N_SZPlate#.png", {1, 2, 6}),
    stack("T31N_R_SZTikkiCheese.png", sizzler, "T31N_SZPlate#.png", {1, 3, 4, 5}),
    stack("T31N_R_SZRiceTikki.png", sizzler, "T31N_SZPlate#.png", {1, 5, 6}),
    stack("T31N_R_SZFishRiceCheese.png", sizzler, "T31N_SZPlate#.png", {1, 2, 3, 4, 6}),
    stack("T31N_R_SZTikkiFishRice.png", sizzler, "T31N_SZPlate#.png", {1, 2, 5, 6}),
    stack("T31N_R_SZTikkiRiceCheese.png", sizzler, "T31N_SZPlate#.png", {1, 3, 4, 5, 6}),
    stack("T31N_R_SZFishTikkiCheese.png", sizzler, "T31N_SZPlate#.png", {1, 2, 3, 4, 5}),
    stack("T31N_R_SZAll.png", sizzler, "T31N_SZPlate#.png", {1, 2, 3, 4, 5, 6}),
    stack("T31N_R_Juice.png", tumbler, "T31N_Juice_Glass#.png", {1, 2}),
    stack("T31N_R_JuiceStrawberry.png", tumbler, "T31N_Juice_Glass#.png", {1, 2, 7}),
    stack("T31N_R_JuiceCream.png", tumbler, "T31N_Juice_Glass#.png", {1, 2, 6}),
    stack("T31N_R_JuiceCreamStrawberry.png", tumbler, "T31N_Juice_Glass#.png", {1, 2, 6, 7}),
    stack("T31N_R_Churro.png", churroPlate, "T31N_Churro_Plate#.png", {1, 3, 4, 5}),
    stack("T31N_R_ChurroChoco.png", churroPlate, "T31N_Churro_Plate#.png", {1, 3, 4, 5, 6}),
    stack("T31N_R_ChurroGrms.png", churroPlate, "T31N_Churro_Plate#.png", {1, 3, 4, 5, 9, 10, 11}),
    stack("T31N_R_ChurroChocoGemss.png", churroPlate, "T31N_Churro_Plate#.png", {1, 3, 4, 5, 6, 9, 10, 11}),
};

const StandIn items[] = {
    character("T31N_I_ChurroChoco.png", icon, "🍫"),
    character("T31N_I_ChurroGems.png", icon, "🍬"),
    character("T31N_I_ChurroRaw.png", icon, "🥖"),
    {"T31N_I_ChurroFryer.png", {110, 84}, Machine, {150, 160, 176, 255}, "🥖", "", 0.4f, {0.5f, 0.44f}},
    {"T31N_I_ChurroPlate.png", {110, 74}, Plate, china},
    character("T31N_I_JuiceStrawberry.png", icon, "🍓"),
    character("T31N_I_JuiceCream.png", icon, "🍦"),
    {"T31N_I_JuiceMixure.png", {70, 106}, Jug, orange},
    {"T31N_I_JuiceGlass.png", {68, 90}, Glass, orange},
    character("T31N_I_SZTikkiRaw.png", icon, "🧆"),
    character("T31N_I_SZRiceRaw.png", icon, "🍚"),
    character("T31N_I_SZFishRaw.png", icon, "🐟"),
    character("T31N_I_SZCheeseRaw.png", icon, "🧀"),
    {"T31N_I_SZ*Grill.png", {110, 84}, Grill, iron},
    {"T31N_I_SZ*Pan.png", {110, 84}, Pan, iron},
};

}  // namespace

void addFathersDay2StandIns() {
    addStandIns(scenery);
    addStandIns(pieces("T31N_Juice_Strawberry#.png", 2, 6, bowl, "🍓", 0.36f, 5, {{0.16f, 0.70f}, {0.68f, 0.10f}}));
    addStandIns(juice);
    addStandIns(pieces("T31N_Churro_Raw#.png", 2, 3, {130, 90}, "🥖", 0.62f, 2, {{0.30f, 0.56f}, {0.40f, 0}}));
    addStandIns(pieces("T31N_Churro_Gems#.png", 2, 7, bowl, "🍬", 0.32f, 3, {{0.22f, 0.66f}, {0.56f, 0.16f}}));
    addStandIns(baskets);
    addStandIns(churro);
    addStandIns(pieces("T31N_SZTikkiRaw#.png", 2, 7, tray, "🧆", 0.38f, 3, {{0.24f, 0.40f}, {0.52f, 0.34f}}));
    addStandIns(pieces("T31N_SZFishRaw#.png", 2, 5, tray, "🐟", 0.46f, 2, {{0.32f, 0.40f}, {0.36f, 0.34f}}));
    addStandIns(pieces("T31N_SZCheeseRaw#.png", 2, 5, {100, 82}, "🧀", 0.40f, 2, {{0.32f, 0.42f}, {0.36f, 0.32f}}));
    addStandIns(pieces("T31N_SZTikkiStorage#.png", 2, 4, store, "🧆", 0.52f, 3, {{0.22f, 0.56f}, {0.56f, 0}}));
    addStandIns(pieces("T31N_SZFishStorage#.png", 2, 4, store, "🐟", 0.52f, 3, {{0.22f, 0.56f}, {0.56f, 0}}));
    addStandIns(pieces("T31N_SZRiceStorage#.png", 2, 4, store, "🍚", 0.52f, 3, {{0.22f, 0.56f}, {0.56f, 0}}));
    addStandIns(pieces("T31N_SZCheeseStorage#.png", 2, 7, store, "🧀", 0.42f, 6, {{0.16f, 0.56f}, {0.68f, 0}}));
    addStandIns(sizzling);
    addStandIns(dishes);
    addStandIns(items);
}
