#include "trucks/t02_teaparty/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour iron{112, 120, 142, 255};
constexpr Colour china{255, 248, 240, 255};
constexpr Colour brownTea{178, 104, 44, 255};
constexpr Colour bread{232, 178, 102, 255};

constexpr Size tray{124, 96};
constexpr Size burgerPlate{118, 92};
constexpr Size hotDogPlate{134, 92};
constexpr Size hotDogPan{116, 92};
constexpr Size pan{112, 150};
constexpr Size cup{62, 66};
constexpr Size oven{184, 142};
constexpr Size icon{100, 100};

const StandIn scenery[] = {
    {.pattern = "T2_BG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {252, 196, 206, 255},
     .emoji = "🌸 🌳 🎀 🌷 🌳",
     .ground = {190, 226, 150, 255}},
    {"T2Base1.png", {1500, 90}, Counter, {236, 178, 160, 255}},
    {"T2Base2.png", {1500, 290}, Counter, {214, 146, 134, 255}},
    {"T2Dustbeen.png", {70, 60}, Bin, {168, 120, 130, 255}, "♻️", "", 0.3f, {0.5f, 0.38f}},
};

const StandIn teaAndToast[] = {
    {"T2_TeaPotStand.png", {60, 40}, Nothing},
    {"T2_TeaPot.png", {140, 110}, Nothing, {}, "🫖", "", 1.0f},
    {"T2_TeaCup1.png", cup, Cup, china},
    {"T2_TeaCup2.png", cup, Blob, brownTea, "", "", 0, {}, {{0.16f, 0.66f}, {0.68f, 0.24f}}},
    {"T2_TeaCup3.png", cup, Nothing},
    {"T2_OvenPart0.png", oven, Oven, {226, 98, 104, 255}},
    character("T2_SW_OvenItem1.png", oven, "🥪", 0.4f, {0.45f, 0.45f}),
    {"T2_OvenLight.png", oven, Nothing},
    {"T2_OvenPart#.png", oven, Nothing},
    {"T2_SW_OvenItem#.png", oven, Nothing},
    {"T2_SandwichUsePlate0.png", {110, 82}, Plate, china},
    character("T2_SandwichUsePlate1.png", {110, 82}, "🥪", 0.85f, {0.5f, 0.6f}),
    {"T2_SandwichUsePlate2.png", {110, 82}, Nothing},
};

const StandIn burger[] = {
    {"T2_BurgerStorage0.png", tray, Tray, {214, 90, 84, 255}},
    {"T2_BurgerBread0.png", tray, Tray, {246, 214, 150, 255}},
    {"T2_CabageStorage0.png", tray, Bowl, {140, 206, 110, 255}},
    {"T2_BurgerUsePlate0.png", burgerPlate, Plate, china},
    {"T2_BurgerUsePlate1.png", burgerPlate, Blob, bread, "", "", 0, {}, {{0.26f, 0.36f}, {0.48f, 0.26f}}},
    {"T2_BurgerUsePlate2.png", burgerPlate, Blob, {112, 190, 76, 255}, "", "", 0, {}, {{0.22f, 0.54f}, {0.56f, 0.14f}}},
    {"T2_BurgerUsePlate3.png", burgerPlate, Blob, {122, 68, 44, 255}, "", "", 0, {}, {{0.24f, 0.46f}, {0.52f, 0.16f}}},
    {"T2_BurgerUsePlate4.png", burgerPlate, Blob, {226, 160, 82, 255}, "", "", 0, {}, {{0.25f, 0.60f}, {0.50f, 0.30f}}},
    {"T2_BR_Stove.png", {120, 90}, Nothing},
    {"T2_BR_StovePan.png", pan, Pan, iron, "", "", 0, {}, {{0, 0.28f}, {1, 0.56f}}},
    {"T2_BR_StovePanGravy.png", pan, Nothing},
    {"T2_BR_StovePanMeatWhite#.png", {22, 18}, Blob, {150, 92, 60, 255}},
    {"T2_BR_StovePanMeatBurn#.png", {22, 18}, Blob, {56, 40, 36, 255}},
    {"T2_BR_StovePanMeat#.png", {22, 18}, Blob, {236, 120, 120, 255}},
};

const StandIn hotDog[] = {
    {"T2_HotdogStorage0.png", tray, Tray, {232, 120, 96, 255}},
    {"T2_HotdogBread0.png", tray, Tray, {248, 222, 160, 255}},
    {"T2_HotdogCream0.png", {70, 92}, Jug, {255, 236, 190, 255}, "🥛", "", 0.4f},
    {"T2_HotdogCream#.png", {70, 92}, Nothing},
    {"T2_HotdogPickle0.png", {78, 80}, Glass, {160, 206, 120, 255}, "🥒", "", 0.6f, {0.5f, 0.5f}},
    {"T2_HotdogPickle#.png", {78, 80}, Nothing},
    {"T2_HotdogStove.png", hotDogPan, Grill, iron},
    {"T2_SausageOil.png", hotDogPan, Nothing},
    {"T2_SausageOnPanRaw.png", hotDogPan, Blob, {240, 150, 140, 255}, "", "", 0, {}, {{0.2f, 0.42f}, {0.6f, 0.2f}}},
    {"T2_SausageOnPanReady.png", hotDogPan, Blob, {196, 84, 48, 255}, "", "", 0, {}, {{0.2f, 0.42f}, {0.6f, 0.2f}}},
    {"T2_HDUsePlate0.png", hotDogPlate, Plate, china},
    {"T2_HDUsePlate1.png", hotDogPlate, Blob, bread, "", "", 0, {}, {{0.16f, 0.38f}, {0.68f, 0.34f}}},
    {"T2_HDUsePlate2.png", hotDogPlate, Blob, {196, 84, 48, 255}, "", "", 0, {}, {{0.12f, 0.50f}, {0.76f, 0.18f}}},
    {"T2_HDUsePlate3.png", hotDogPlate, Blob, {226, 160, 82, 255}, "", "", 0, {}, {{0.16f, 0.36f}, {0.68f, 0.20f}}},
    {"T2_HDUsePlate4.png", hotDogPlate, Blob, {255, 250, 230, 255}, "", "", 0, {}, {{0.22f, 0.58f}, {0.56f, 0.08f}}},
    character("T2_HDUsePlate5.png", hotDogPlate, "🥒", 0.36f, {0.5f, 0.66f}),
    {"T2_HDUsePlate6.png", hotDogPlate, Nothing},
};

const StandIn dishes[] = {
    stack("T2_R_Tea.png", cup, "T2_TeaCup1.png T2_TeaCup2.png"),
    stack("T2_R_Burger.png", burgerPlate,
          "T2_BurgerUsePlate0.png T2_BurgerUsePlate1.png T2_BurgerUsePlate3.png T2_BurgerUsePlate4.png"),
    stack("T2_R_BurgerCabage.png", burgerPlate,
          "T2_BurgerUsePlate0.png T2_BurgerUsePlate1.png T2_BurgerUsePlate3.png T2_BurgerUsePlate2.png "
          "T2_BurgerUsePlate4.png"),
    stack("T2_R_HotDog.png", hotDogPlate, "T2_HDUsePlate0.png T2_HDUsePlate1.png T2_HDUsePlate2.png T2_HDUsePlate3.png"),
    stack("T2_R_HotDogCream.png", hotDogPlate,
          "T2_HDUsePlate0.png T2_HDUsePlate1.png T2_HDUsePlate2.png T2_HDUsePlate3.png T2_HDUsePlate4.png"),
    stack("T2_R_HotDogCreamPickle.png", hotDogPlate,
          "T2_HDUsePlate0.png T2_HDUsePlate1.png T2_HDUsePlate2.png T2_HDUsePlate3.png T2_HDUsePlate5.png "
          "T2_HDUsePlate4.png"),
    stack("T2_R_Sandwich.png", {110, 82}, "T2_SandwichUsePlate0.png T2_SandwichUsePlate1.png"),
};

const StandIn items[] = {
    {"T2_M_HotDogPan.png", {110, 84}, Grill, iron},
    {"T2_M_BurgerPan.png", {110, 84}, Pan, iron},
    character("T2_M_TeaJug.png", icon, "🫖"),
    {"T2_M_TeaCup.png", {90, 90}, Cup, china},
    {"T2_M_SandwichOven.png", {110, 84}, Oven, {226, 98, 104, 255}},
    {"T2_M_*Plate.png", {110, 74}, Plate, china},
    character("T2_S_HotDogBread.png", icon, "🥖"),
    character("T2_S_BurgerBread.png", icon, "🍞"),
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
    addStandIns(pieces("T2_BurgerStorage#.png", 1, 4, tray, "🥩", 0.5f, 2));
    addStandIns(pieces("T2_BurgerBread#.png", 1, 3, tray, "🍞", 0.5f, 3));
    addStandIns(pieces("T2_CabageStorage#.png", 1, 4, tray, "🥬", 0.5f, 2));
    addStandIns(burger);
    addStandIns(pieces("T2_HotdogStorage#.png", 1, 2, tray, "🌭", 0.62f, 2));
    addStandIns(pieces("T2_HotdogBread#.png", 1, 3, tray, "🥖", 0.5f, 3));
    addStandIns(hotDog);
    addStandIns(dishes);
    addStandIns(items);
}
