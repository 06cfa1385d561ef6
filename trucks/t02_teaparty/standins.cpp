#include "trucks/t02_teaparty/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour iron{112, 120, 142, 255};
constexpr Colour china{255, 248, 240, 255};
constexpr Colour brownTea{178, 104, 44, 255};
constexpr Colour lowerBun{224, 160, 84, 255};
constexpr Colour upperBun{238, 172, 88, 255};
constexpr Colour rawSausage{255, 138, 128, 255};
constexpr Colour friedSausage{190, 76, 44, 255};
constexpr Colour burntMeat{62, 44, 40, 255};

constexpr Size tray{118, 88};
constexpr Size burgerPlate{118, 92};
constexpr Size hotDogPlate{134, 92};
constexpr Size sandwichPlate{110, 82};
constexpr Size hotDogPan{116, 92};
constexpr Size pan{112, 150};
constexpr Size cup{62, 66};
constexpr Size oven{150, 112};
constexpr Size icon{100, 100};
constexpr Rect inTray{{0.26f, 0.46f}, {0.48f, 0.24f}};

const StandIn scenery[] = {
    {.pattern = "T2_BG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {252, 196, 206, 255},
     .emoji = "🌸 🌳 🎀 🌷 🌳",
     .ground = {190, 226, 150, 255}},
    // Both are as large as the stage: the work top up to the customers, and the ledge in front of it.
    {.pattern = "T2Base1.png",
     .size = {1500, 640},
     .shape = Counter,
     .colour = {240, 176, 178, 255},
     .area = {{0, 0}, {1, 0.57f}}},
    {.pattern = "T2Base2.png",
     .size = {1500, 640},
     .shape = Box,
     .colour = {196, 112, 124, 255},
     .area = {{0, 0}, {1, 0.012f}}},
    {.pattern = "T2Dustbeen.png",
     .size = {84, 150},
     .shape = Bin,
     .colour = {168, 120, 130, 255},
     .emoji = "♻️",
     .emojiPart = 0.26f,
     .emojiAt = {0.5f, 0.64f},
     .area = {{0, 0.47f}, {1, 0.53f}}},
};

const StandIn teaAndToast[] = {
    character("T2_TeaPot.png", {140, 110}, "🫖", 1.0f),
    {"T2_TeaPotPour.png", {8, 60}, Panel, brownTea},
    {"T2_TeaPot*", {140, 110}, Nothing},
    {"T2_TeaCup1.png", cup, Cup, china},
    {"T2_TeaCup2.png", cup, Blob, brownTea, "", "", 0, {}, {{0.10f, 0.68f}, {0.58f, 0.22f}}},
    {"T2_TeaCup3.png", cup, Nothing},
    {"T2_OvenPart0.png", oven, Oven, {226, 98, 104, 255}},
    character("T2_SW_OvenItem1.png", oven, "🥪", 0.48f, {0.5f, 0.42f}),
    {"T2_Oven*", oven, Nothing},
    {"T2_SW_Oven*", oven, Nothing},
    {"T2_SandwichUsePlate0.png", sandwichPlate, Plate, china},
    character("T2_SandwichUsePlate1.png", sandwichPlate, "🥪", 0.85f, {0.5f, 0.62f}),
    {"T2_SandwichUsePlate2.png", sandwichPlate, Nothing},
};

// The upper half of the bun lies 20 lower while there is nothing between the halves.
const StandIn burger[] = {
    {"T2_BurgerStorage0.png", tray, Tray, {214, 90, 84, 255}},
    {"T2_BurgerBread0.png", tray, Tray, {246, 214, 150, 255}},
    {"T2_CabageStorage0.png", tray, Bowl, {150, 212, 120, 255}},
    {"T2_BurgerUsePlate0.png", burgerPlate, Plate, china},
    layer("T2_BurgerUsePlate1.png", burgerPlate, lowerBun, {{0.21f, 0.24f}, {0.58f, 0.30f}}),
    layer("T2_BurgerUsePlate2.png", burgerPlate, {112, 190, 76, 255}, {{0.16f, 0.44f}, {0.68f, 0.24f}}),
    layer("T2_BurgerUsePlate3.png", burgerPlate, {122, 68, 44, 255}, {{0.19f, 0.35f}, {0.62f, 0.24f}}),
    layer("T2_BurgerUsePlate4.png", burgerPlate, upperBun, {{0.20f, 0.46f}, {0.60f, 0.44f}}),
    {"T2_BR_StovePan.png", pan, Pan, iron, "", "", 0, {}, {{0, 0.28f}, {1, 0.56f}}},
    {"T2_BR_StovePanMeatWhite#.png", {22, 18}, Blob, {150, 92, 60, 255}},
    {"T2_BR_StovePanMeatBurn#.png", {22, 18}, Blob, burntMeat},
    {"T2_BR_StovePanMeat#.png", {22, 18}, Blob, {236, 120, 120, 255}},
    {"T2_BR_Stove*", pan, Nothing},
};

const StandIn hotDog[] = {
    {"T2_HotdogStorage0.png", tray, Tray, {176, 206, 226, 255}},
    layer("T2_HotdogStorage1.png", tray, rawSausage, {{0.18f, 0.40f}, {0.64f, 0.22f}}, Panel),
    layer("T2_HotdogStorage2.png", tray, rawSausage, {{0.18f, 0.62f}, {0.64f, 0.22f}}, Panel),
    {"T2_HotdogBread0.png", tray, Tray, {248, 222, 160, 255}},
    {"T2_HotdogCream0.png", {70, 92}, Jug, {255, 236, 190, 255}},
    {"T2_HotdogCream#.png", {70, 92}, Nothing},
    {"T2_HotdogPickle0.png", {78, 80}, Glass, {160, 206, 120, 255}, "🥒", "", 0.6f, {0.5f, 0.4f}},
    {"T2_HotdogPickle#.png", {78, 80}, Nothing},
    {"T2_HotdogStove.png", hotDogPan, Grill, iron},
    layer("T2_SausageOnPanRaw.png", hotDogPan, rawSausage, {{0.16f, 0.42f}, {0.68f, 0.24f}}, Panel),
    layer("T2_SausageOnPanReady.png", hotDogPan, friedSausage, {{0.16f, 0.42f}, {0.68f, 0.24f}}, Panel),
    {"T2_SausageO*", hotDogPan, Nothing},
    {"T2_HDUsePlate0.png", hotDogPlate, Plate, china},
    layer("T2_HDUsePlate1.png", hotDogPlate, lowerBun, {{0.16f, 0.40f}, {0.68f, 0.38f}}),
    layer("T2_HDUsePlate2.png", hotDogPlate, friedSausage, {{0.12f, 0.50f}, {0.76f, 0.20f}}, Panel),
    layer("T2_HDUsePlate3.png", hotDogPlate, upperBun, {{0.16f, 0.34f}, {0.68f, 0.26f}}),
    layer("T2_HDUsePlate4.png", hotDogPlate, {255, 250, 226, 255}, {{0.20f, 0.58f}, {0.60f, 0.09f}}, Panel),
    character("T2_HDUsePlate5.png", hotDogPlate, "🥒", 0.34f, {0.5f, 0.70f}),
    {"T2_HDUsePlate6.png", hotDogPlate, Nothing},
};

const StandIn dishes[] = {
    stack("T2_R_Tea.png", cup, "T2_TeaCup1.png T2_TeaCup2.png"),
    stack("T2_R_Burger.png", burgerPlate,
          "T2_BurgerUsePlate0.png T2_BurgerUsePlate1.png T2_BurgerUsePlate3.png T2_BurgerUsePlate4.png"),
    stack("T2_R_BurgerCabage.png", burgerPlate,
          "T2_BurgerUsePlate0.png T2_BurgerUsePlate1.png T2_BurgerUsePlate3.png T2_BurgerUsePlate2.png "
          "T2_BurgerUsePlate4.png"),
    stack("T2_R_HotDog.png", hotDogPlate,
          "T2_HDUsePlate0.png T2_HDUsePlate1.png T2_HDUsePlate2.png T2_HDUsePlate3.png"),
    stack("T2_R_HotDogCream.png", hotDogPlate,
          "T2_HDUsePlate0.png T2_HDUsePlate1.png T2_HDUsePlate2.png T2_HDUsePlate3.png T2_HDUsePlate4.png"),
    stack("T2_R_HotDogCreamPickle.png", hotDogPlate,
          "T2_HDUsePlate0.png T2_HDUsePlate1.png T2_HDUsePlate2.png T2_HDUsePlate3.png T2_HDUsePlate5.png "
          "T2_HDUsePlate4.png"),
    stack("T2_R_Sandwich.png", sandwichPlate, "T2_SandwichUsePlate0.png T2_SandwichUsePlate1.png"),
};

const StandIn items[] = {
    {"T2_M_HotDogPan.png", {110, 84}, Grill, iron},
    {"T2_M_BurgerPan.png", {110, 84}, Pan, iron},
    character("T2_M_TeaJug.png", icon, "🫖"),
    stack("T2_M_TeaCup.png", {85, 90}, "T2_TeaCup1.png T2_TeaCup2.png"),
    {"T2_M_SandwichOven.png", {110, 84}, Oven, {226, 98, 104, 255}},
    {"T2_M_*Plate.png", {110, 74}, Plate, china},
    character("T2_S_HotDogBread.png", icon, "🥖"),
    character("T2_S_BurgerBread.png", icon, "🥯"),
    character("T2_S_HotDogSauasage.png", icon, "🌭"),
    character("T2_S_BurgerMeat.png", icon, "🥩"),
    character("T2_S_HotDogCream.png", icon, "🥛"),
    character("T2_S_HotDogPickle.png", icon, "🥒"),
    character("T2_S_BurgerCabage.png", icon, "🥬"),
};

}  // namespace

void addTeaPartyStandIns() {
    addStandIns(scenery);
    addStandIns(teaAndToast);
    addStandIns(pieces("T2_BurgerStorage#.png", 1, 4, tray, "🥩", 0.42f, 2, inTray));
    addStandIns(pieces("T2_BurgerBread#.png", 1, 3, tray, "🥯", 0.46f, 3, inTray));
    addStandIns(pieces("T2_CabageStorage#.png", 1, 4, tray, "🥬", 0.40f, 4, {{0.24f, 0.70f}, {0.52f, 0.06f}}));
    addStandIns(burger);
    addStandIns(pieces("T2_HotdogBread#.png", 1, 3, tray, "🥖", 0.48f, 3, inTray));
    addStandIns(hotDog);
    addStandIns(dishes);
    addStandIns(items);
}
