#include "trucks/t23_halloween/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour iron{96, 98, 118, 255};
constexpr Colour china{250, 240, 255, 255};
constexpr Colour violet{148, 92, 206, 255};
constexpr Colour slime{136, 214, 72, 255};
constexpr Colour sponge{206, 140, 84, 255};
constexpr Colour whipped{255, 250, 240, 255};
constexpr Colour burnt{52, 38, 40, 255};
constexpr Colour glassDoor{255, 200, 120, 80};

constexpr Size tray{124, 80};
constexpr Size bowl{98, 80};
constexpr Size pan{142, 98};
constexpr Size sausagePlate{112, 78};
constexpr Size oven{102, 98};
constexpr Size allOvens{320, 100};
constexpr Size pumpkinPlate{130, 92};
constexpr Size cakePlate{146, 124};
constexpr Size mixer{148, 116};
constexpr Size glass{62, 84};
constexpr Size icon{100, 100};

const StandIn scenery[] = {
    {.pattern = "T23N_BG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {92, 70, 150, 255},
     .emoji = "🎃 🌲 🦇 🏰 🕸️",
     .ground = {84, 96, 116, 255}},
    {.pattern = "T23N_Base1.png",
     .size = {1500, 740},
     .shape = Counter,
     .colour = {132, 104, 150, 255},
     .area = {{0, 0.05f}, {1, 0.51f}}},
    character("Skeleton Left.skel", {130, 160}, "💀", 0.5f, {0.25f, 0.5f}),
    character("Ghost1 Right Decoration.skel", {90, 90}, "👻"),
    character("T23N_Candle1.png", {34, 44}, "🕯️", 1.1f),
    {"T23N_BGUpPart.png", {10, 10}, Nothing},
    {"T23N_Base#.png", {10, 10}, Nothing},
    {"T23N_Candle2.png", {10, 10}, Nothing},
    {"T23N_Pillar.png", {10, 10}, Nothing},
    {"T23N_Pumking.png", {10, 10}, Nothing},
    {"T23N_LD.png", {10, 10}, Nothing},
    {"T23N_Pumpkin_OvenBack.png", {10, 10}, Nothing},
    {"T23N_Pumpkin_OvenUP*", {10, 10}, Nothing},
};

const StandIn sausage[] = {
    {"T23N_Sausage_Raw1.png", tray, Tray, {226, 108, 92, 255}},
    {"T23N_Sausage_Dip1.png", bowl, Bowl, {240, 120, 84, 255}},
    layer("T23N_Sausage_Dip2.png", bowl, {255, 196, 92, 255}, {{0.16f, 0.58f}, {0.68f, 0.30f}}),
    {"T23N_Sausage_Dip#.png", bowl, Nothing},
    {"T23N_Sausage_Cheese1.png", bowl, Bowl, {120, 190, 214, 255}},
    {"T23N_Sausage_Pan1.png", pan, Pan, iron},
    character("T23N_Sausage_Pan3.png", pan, "🌭", 0.36f, {0.62f, 0.68f}),
    character("T23N_Sausage_Pan4.png", pan, "🌭", 0.56f, {0.62f, 0.68f}),
    layer("T23N_Sausage_Pan5.png", pan, burnt, {{0.42f, 0.56f}, {0.42f, 0.26f}}),
    {"T23N_Sausage_Pan*", pan, Nothing},
    {"T23N_Sausage_Plate1.png", sausagePlate, Plate, china},
    layer("T23N_Sausage_Plate2.png", sausagePlate, {255, 186, 72, 255}, {{0.10f, 0.26f}, {0.44f, 0.42f}}),
    character("T23N_Sausage_Plate7.png", sausagePlate, "🧀", 0.50f, {0.76f, 0.70f}),
    character("T23N_Sausage_Plate10.png", sausagePlate, "🌭", 0.84f, {0.48f, 0.58f}),
    {"T23N_Sausage_Plate#.png", sausagePlate, Nothing},
};

// Doors reach over all three ovens; each shows at its own.
const StandIn pumpkin[] = {
    {"T23N_Pumpkin_Raw1.png", tray, Tray, {170, 120, 82, 255}},
    layer("T23N_Pumpkin_OvenFood1.png", oven, violet, {{0, 0.20f}, {1, 0.80f}}, Oven),
    character("T23N_Pumpkin_OvenFood2.png", oven, "🎃", 0.30f, {0.5f, 0.50f}),
    character("T23N_Pumpkin_OvenFood3.png", oven, "🎃", 0.42f, {0.5f, 0.52f}),
    layer("T23N_Pumpkin_OvenFood4.png", oven, burnt, {{0.32f, 0.34f}, {0.36f, 0.34f}}),
    layer("T23N_Pumpkin_OvenDoor1_2.png", allOvens, glassDoor, {{0.04f, 0.02f}, {0.25f, 0.44f}}, Panel),
    layer("T23N_Pumpkin_OvenDoor2_2.png", allOvens, glassDoor, {{0.385f, 0.02f}, {0.25f, 0.44f}}, Panel),
    layer("T23N_Pumpkin_OvenDoor3_2.png", allOvens, glassDoor, {{0.71f, 0.02f}, {0.25f, 0.44f}}, Panel),
    {"T23N_Pumpkin_OvenDoor#_#.png", allOvens, Nothing},
    {"T23N_PumpkinOvenLock.png",
     {102, 118},
     Oven,
     {110, 104, 128, 255},
     "🔒",
     "",
     0.36f,
     {0.5f, 0.60f},
     {{0, 0.33f}, {1, 0.67f}}},
    {"T23N_Pumpkin_Noodles1.png", bowl, Bowl, {230, 120, 130, 255}},
    character("T23N_Pumpkin_Noodles2.png", bowl, "🍝", 0.8f, {0.5f, 0.70f}),
    {"T23N_Pumpkin_Noodles#.png", bowl, Nothing},
    character("T23N_Pumpkin_Sauce1.png", {74, 84}, "🥫", 1.0f),
    {"T23N_Pumpkin_Sauce#.png", {74, 84}, Nothing},
    {"T23N_Pumpkin_Kiwi1.png", bowl, Bowl, {214, 196, 120, 255}},
    {"T23N_Pumpkin_Pumpkin1.png", pumpkinPlate, Plate, china},
    character("T23N_Pumpkin_Pumpkin24.png", pumpkinPlate, "🎃", 0.88f, {0.5f, 0.62f}),
    character("T23N_Pumpkin_Pumpkin25.png", pumpkinPlate, "🍝", 0.52f, {0.24f, 0.42f}),
    character("T23N_Pumpkin_Pumpkin26.png", pumpkinPlate, "🥝", 0.48f, {0.78f, 0.42f}),
    layer("T23N_Pumpkin_Pumpkin27.png", pumpkinPlate, {206, 44, 40, 255}, {{0.36f, 0.80f}, {0.28f, 0.18f}}),
    {"T23N_Pumpkin_Pumpkin#.png", pumpkinPlate, Nothing},
};

StandIn slab(const char* picture, Colour colour, float bottom, float height) {
    return layer(picture, cakePlate, colour, {{0.22f, bottom}, {0.56f, height}}, Panel);
}

const StandIn cake[] = {
    {"T23N_Cake_Raw1.png", {120, 88}, Tray, {250, 214, 160, 255}},
    {"T23N_Cake_Strawberry1.png", bowl, Bowl, {150, 206, 130, 255}},
    {"T23N_BeaterMachine0.png", mixer, Bowl, {160, 200, 226, 255}},
    character("T23N_BeaterMachineRound.png", {60, 60}, "🥄", 1.0f),
    character("T23N_BeaterMachine6_1.png", mixer, "🍦", 0.46f, {0.28f, 0.80f}),
    character("T23N_BeaterMachine6_2.png", mixer, "🍦", 0.46f, {0.50f, 0.80f}),
    character("T23N_BeaterMachine6.png", mixer, "🍦", 0.46f, {0.72f, 0.80f}),
    {"T23N_BeaterMachine9.png", mixer, Nothing, {}, "", "Cream"},
    {"T23N_BeaterMachine#.png", mixer, Nothing},
    layer("T23N_Cake_Plate1.png", cakePlate, china, {{0, 0}, {1, 0.60f}}, Plate),
    slab("T23N_Cake_Plate2.png", sponge, 0.26f, 0.22f),
    slab("T23N_Cake_Plate4.png", whipped, 0.36f, 0.12f),
    slab("T23N_Cake_Plate5.png", sponge, 0.43f, 0.26f),
    slab("T23N_Cake_Plate6.png", whipped, 0.54f, 0.12f),
    slab("T23N_Cake_Plate7.png", sponge, 0.64f, 0.26f),
    slab("T23N_Cake_Plate8.png", whipped, 0.74f, 0.12f),
    character("T23N_Cake_Plate9.png", cakePlate, "🍓", 0.22f, {0.32f, 0.875f}),
    character("T23N_Cake_Plate10.png", cakePlate, "🍓", 0.22f, {0.50f, 0.875f}),
    character("T23N_Cake_Plate11.png", cakePlate, "🍓", 0.22f, {0.68f, 0.875f}),
    {"T23N_Cake_Plate#.png", cakePlate, Nothing},
};

const StandIn mocktail[] = {
    {"T23N_Mocktail_Machine1.png", {110, 144}, Machine, violet, "💀", "", 0.56f, {0.5f, 0.45f}},
    {"T23N_Mocktail_Machine#.png", {110, 144}, Nothing},
    {"T23N_Mocktail_Glass1.png", glass, Glass, {226, 238, 250, 255}},
    {"T23N_Mocktail_Glass2.png", glass, Glass, slime},
    character("T23N_Mocktail_Glass8.png", glass, "🍒", 0.5f, {0.3f, 0.9f}),
    {"T23N_Mocktail_Glass#.png", glass, Nothing},
};

// Strawberries on an order, as high as its cake.
StandIn berries(const char* picture, float height) {
    return character(picture, cakePlate, "🍓🍓🍓", 0.66f, {0.5f, height});
}

const StandIn dishes[] = {
    berries("T23N_R_Berries1.png", 0.57f),
    berries("T23N_R_Berries2.png", 0.64f),
    berries("T23N_R_Berries3.png", 0.76f),
    stack("T23N_R_Pumkin.png", pumpkinPlate, "T23N_Pumpkin_Pumpkin#.png", {1, 24}),
    stack("T23N_R_PumkinNoodles.png", pumpkinPlate, "T23N_Pumpkin_Pumpkin#.png", {1, 24, 25}),
    stack("T23N_R_PumkinNoodlesSauce.png", pumpkinPlate, "T23N_Pumpkin_Pumpkin#.png", {1, 24, 25, 27}),
    stack("T23N_R_PumkinNoodlesKiwi.png", pumpkinPlate, "T23N_Pumpkin_Pumpkin#.png", {1, 24, 25, 26}),
    stack("T23N_R_Mocktail.png", glass, "T23N_Mocktail_Glass#.png", {1, 2, 8}),
    stack("T23N_R_Sausage.png", sausagePlate, "T23N_Sausage_Plate#.png", {1, 10}),
    stack("T23N_R_SausageDip.png", sausagePlate, "T23N_Sausage_Plate#.png", {1, 2, 10}),
    stack("T23N_R_SausageCheese.png", sausagePlate, "T23N_Sausage_Plate#.png", {1, 7, 10}),
    stack("T23N_R_SausageBoth.png", sausagePlate, "T23N_Sausage_Plate#.png", {1, 2, 7, 10}),
    stack("T23N_R_Cake1.png", cakePlate, "T23N_Cake_Plate#.png", {1, 2}),
    stack("T23N_R_Cake1Cream.png", cakePlate, "T23N_Cake_Plate#.png", {1, 2, 4}),
    stack("T23N_R_Cake1Straw.png", cakePlate, "T23N_R_Cake1.png T23N_R_Berries1.png"),
    stack("T23N_R_Cake1Combo.png", cakePlate, "T23N_R_Cake1Cream.png T23N_R_Berries1.png"),
    stack("T23N_R_Cake2.png", cakePlate, "T23N_Cake_Plate#.png", {1, 2, 5}),
    stack("T23N_R_Cake2Cream.png", cakePlate, "T23N_Cake_Plate#.png", {1, 2, 4, 5, 6}),
    stack("T23N_R_Cake2Straw.png", cakePlate, "T23N_R_Cake2.png T23N_R_Berries2.png"),
    stack("T23N_R_Cake2Combo.png", cakePlate, "T23N_R_Cake2Cream.png T23N_R_Berries3.png"),
    stack("T23N_R_Cake3.png", cakePlate, "T23N_Cake_Plate#.png", {1, 2, 5, 7}),
    stack("T23N_R_Cake3Cream.png", cakePlate, "T23N_Cake_Plate#.png", {1, 2, 4, 5, 6, 7, 8}),
    stack("T23N_R_Cake3Straw.png", cakePlate, "T23N_R_Cake3.png T23N_R_Berries3.png"),
    stack("T23N_R_Cake3Combo.png", cakePlate, "T23N_Cake_Plate#.png", {1, 2, 4, 5, 6, 7, 8, 9, 10, 11}),
};

const StandIn items[] = {
    {"T23N_I_PumpkinOven.png", {110, 104}, Oven, violet},
    {"T23N_I_SausagePan.png", {110, 84}, Pan, iron},
    {"T23N_I_MocktailMachine.png", {84, 104}, Machine, violet, "💀", "", 0.5f, {0.5f, 0.45f}},
    {"T23N_I_MocktailGlass.png", {70, 92}, Glass, slime},
    {"T23N_I_CakeCreamMachine.png", {110, 88}, Bowl, {160, 200, 226, 255}, "🍦", "", 0.5f, {0.5f, 0.78f}},
    {"T23N_I_*Plate.png", {110, 76}, Plate, china},
    character("T23N_I_SausageERaw.png", icon, "🌭"),
    character("T23N_I_SausageCheese.png", icon, "🧀"),
    {"T23N_I_SausageDip.png", {100, 84}, Bowl, {240, 120, 84, 255}, "🟠", "", 0.4f, {0.5f, 0.72f}},
    character("T23N_I_PumpkinRaw.png", icon, "🎃"),
    character("T23N_I_PumpkinNoodles.png", icon, "🍝"),
    character("T23N_I_PumpkinSauce.png", icon, "🥫"),
    character("T23N_I_PumpkinKiwi.png", icon, "🥝"),
    character("T23N_I_CakeRaw.png", icon, "🍰"),
    character("T23N_I_CakeCream.png", icon, "🍦"),
    character("T23N_I_CakeStrawberry.png", icon, "🍓"),
};

}  // namespace

void addHalloweenStandIns() {
    addStandIns(scenery);
    addStandIns(pieces("T23N_Sausage_Raw#.png", 2, 5, tray, "🌭", 0.46f, 4, {{0.16f, 0.56f}, {0.68f, 0}}));
    addStandIns(pieces("T23N_Sausage_Cheese#.png", 2, 5, bowl, "🧀", 0.40f, 4, {{0.18f, 0.72f}, {0.64f, 0}}));
    addStandIns(sausage);
    addStandIns(pieces("T23N_Pumpkin_Raw#.png", 2, 3, tray, "🎃", 0.66f, 2, {{0.30f, 0.62f}, {0.40f, 0}}));
    addStandIns(pieces("T23N_Pumpkin_Kiwi#.png", 2, 5, bowl, "🥝", 0.40f, 4, {{0.18f, 0.72f}, {0.64f, 0}}));
    addStandIns(pumpkin);
    addStandIns(pieces("T23N_Cake_Raw#.png", 2, 4, {120, 88}, "🍰", 0.50f, 3, {{0.22f, 0.58f}, {0.56f, 0}}));
    addStandIns(pieces("T23N_Cake_Strawberry#.png", 2, 6, bowl, "🍓", 0.38f, 5, {{0.16f, 0.72f}, {0.68f, 0}}));
    addStandIns(cake);
    addStandIns(mocktail);
    addStandIns(dishes);
    addStandIns(items);
}
