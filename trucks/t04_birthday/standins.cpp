#include "trucks/t04_birthday/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour iron{112, 120, 142, 255};
constexpr Colour china{250, 250, 255, 255};
constexpr Colour dough{250, 226, 176, 255};
constexpr Colour berry{236, 66, 96, 255};
constexpr Colour chutneyGreen{132, 178, 72, 255};
constexpr Colour charcoal{70, 52, 46, 255};
constexpr Colour ovenPurple{150, 104, 196, 255};
constexpr Colour ovenDark{62, 40, 62, 255};

constexpr Size tray{118, 88};
constexpr Size plate{126, 88};
constexpr Size pan{150, 100};
constexpr Size glass{52, 70};
constexpr Size oven{200, 380};
constexpr Size door{184, 150};
constexpr Size icon{100, 100};
constexpr Size besideTheStage{300, 160};
constexpr Rect inTray{{0.22f, 0.44f}, {0.56f, 0.28f}};

const StandIn scenery[] = {
    {.pattern = "T2NBG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {120, 202, 240, 255},
     .emoji = "🎈 🌳 🎁 🌼 🎪",
     .ground = {160, 218, 130, 255}},
    layer("T2NBase1.png", {1500, 640}, {255, 226, 160, 255}, {{0, 0.47f}, {1, 0.1f}}, Counter),
    {"T2NBase3.png", {1500, 412}, Counter, {124, 196, 206, 255}},
    {"T2NBase#.png", {1500, 640}, Nothing},
    character("T2NDecorRLine2.png", besideTheStage, "🎀", 0.42f, {0.85f, 0.72f}),
    character("T2NDecorRLine3.png", besideTheStage, "🎀", 0.42f, {0.45f, 0.62f}),
    character("T2NDecorRLine4.png", besideTheStage, "🎀", 0.42f, {0.14f, 0.72f}),
    character("T2NDecorRBln2.png", {200, 330}, "🎈", 0.50f, {0.34f, 0.74f}),
    character("T2NDecorRBln3.png", {200, 330}, "🎈", 0.42f, {0.62f, 0.58f}),
    character("T2NDecorLFLower.png", {70, 80}, "💐", 0.95f),
    character("T2NDecorRBox.png", {110, 110}, "🎁", 0.95f),
    {"T2NDecor*", besideTheStage, Nothing},
    {.pattern = "T4N_DUSTBIN.png",
     .size = {84, 190},
     .shape = Bin,
     .colour = {236, 152, 90, 255},
     .emoji = "♻️",
     .emojiPart = 0.26f,
     .emojiAt = {0.5f, 0.66f},
     .area = {{0, 0.52f}, {1, 0.46f}}},
};

const StandIn juice[] = {
    {"T2NJuicer1.png", {124, 112}, Jug, berry, "🍓", "", 0.34f, {0.42f, 0.34f}},
    {"T2NJuicer*", {124, 112}, Nothing},
    {"T2NJCPlate1.png", glass, Glass, {222, 236, 246, 255}},
    {"T2NJCPlate2.png", glass, Glass, berry},
    character("T2NJCPlate5.png", glass, "🍓", 0.46f, {0.22f, 0.84f}),
    {"T2NJCPlate#.png", glass, Nothing},
};

const StandIn meat[] = {
    {"T4NCKNRaw1.png", tray, Tray, {206, 226, 236, 255}},
    {"T4NCKNChips1.png", tray, Tray, {240, 196, 96, 255}},
    {"T4NCKNSauce1.png", tray, Bowl, {240, 244, 226, 255}},
    layer("T4NCKNSauce2.png", tray, chutneyGreen, {{0.14f, 0.56f}, {0.72f, 0.36f}}),
    {"T4NCKNSauce#.png", tray, Nothing},
    layer("T4NCKNPanBase1.png", {270, 330}, {150, 160, 182, 255}, {{0, 0.10f}, {0.9f, 0.80f}}, Panel),
    {"T4NCKNPanBase2.png", pan, Nothing},
    {"T4NCKNPan1.png", pan, Pan, iron},
    character("T4NCKNPan3.png", pan, "🥩", 0.52f, {0.63f, 0.68f}),
    character("T4NCKNPan4.png", pan, "🍖", 0.54f, {0.63f, 0.68f}),
    layer("T4NCKNPan5.png", pan, charcoal, {{0.46f, 0.50f}, {0.34f, 0.34f}}),
    {"T4NCKNPan*", pan, Nothing},
    {"T4NCKNPlate1.png", plate, Plate, china},
    character("T4NCKNPlate2.png", plate, "🍟", 0.56f, {0.26f, 0.64f}),
    character("T4NCKNPlate3.png", plate, "🍖", 0.70f, {0.50f, 0.58f}),
    layer("T4NCKNPlate4.png", plate, chutneyGreen, {{0.62f, 0.26f}, {0.28f, 0.32f}}, Bowl),
};

// The oven's doors hang lower than its openings: an open one shows its handle, a shut one glass.
const StandIn cake[] = {
    {"T2NCKRaw1.png", tray, Bowl, {196, 160, 226, 255}},
    {"T2NCKRaw2.png", tray, Blob, dough, "🥄", "", 0.5f, {0.66f, 0.74f}, {{0.12f, 0.58f}, {0.76f, 0.28f}}},
    {"T2NCKRaw#.png", tray, Nothing},
    layer("T2NCKOven1.png", oven, ovenPurple, {{0, 0.05f}, {1, 0.72f}}, Round),
    layer("T2NCKOven2.png", oven, ovenDark, {{0.08f, 0.118f}, {0.84f, 0.174f}}, Panel),
    layer("T2NCKOven3.png", oven, ovenDark, {{0.08f, 0.313f}, {0.84f, 0.174f}}, Panel),
    layer("T2NCKOven4.png", oven, ovenDark, {{0.08f, 0.497f}, {0.84f, 0.174f}}, Panel),
    {"T2NCKOven#.png", oven, Nothing},
    character("T2NCKItem1.png", {84, 60}, "🫓", 0.9f),
    character("T2NCKItem2.png", {84, 60}, "🥮", 1.0f),
    layer("T2NCKItem3.png", {84, 60}, charcoal, {{0.2f, 0.05f}, {0.6f, 0.8f}}),
    layer("T2NCKOvenDoor1_1.png", door, {255, 176, 80, 110}, {{0.044f, 0.49f}, {0.912f, 0.44f}}, Panel),
    layer("T2NCKOvenDoor#_1.png", door, {255, 176, 80, 110}, {{0.044f, 0.45f}, {0.912f, 0.44f}}, Panel),
    layer("T2NCKOvenDoor1_2.png", door, {226, 206, 240, 255}, {{0.1f, 0.44f}, {0.8f, 0.07f}}, Panel),
    layer("T2NCKOvenDoor#_2.png", door, {226, 206, 240, 255}, {{0.1f, 0.40f}, {0.8f, 0.07f}}, Panel),
    character("T2NCKOvenDoorLock.png", {60, 140}, "🔒", 0.8f, {0.5f, 0.69f}),
    {"T2NCKTopping1_1.png", tray, Bowl, {255, 206, 216, 255}},
    {"T2NCKTopping2_1.png", tray, Tray, {150, 200, 246, 255}},
    {"T2NCKPlate1.png", plate, Plate, china},
    character("T2NCKPlate2.png", plate, "🥮", 0.74f, {0.5f, 0.56f}),
    character("T2NCKPlate3.png", plate, "🍓", 0.40f, {0.5f, 0.80f}),
    character("T2NCKPlate4.png", plate, "🕯️", 0.44f, {0.38f, 0.78f}),
    character("T2NCKPlate5.png", plate, "🕯️", 0.44f, {0.62f, 0.78f}),
};

const StandIn dishes[] = {
    stack("T4N_R_Cake.png", plate, "T2NCKPlate1.png T2NCKPlate2.png"),
    stack("T4N_R_CakePink.png", plate, "T2NCKPlate1.png T2NCKPlate2.png T2NCKPlate3.png"),
    stack("T4N_R_CakeBlue.png", plate, "T2NCKPlate1.png T2NCKPlate2.png T2NCKPlate4.png T2NCKPlate5.png"),
    stack("T4N_R_CakePinkBlue.png", plate,
          "T2NCKPlate1.png T2NCKPlate2.png T2NCKPlate3.png T2NCKPlate4.png T2NCKPlate5.png"),
    stack("T4N_R_Juice.png", glass, "T2NJCPlate2.png T2NJCPlate5.png"),
    stack("T4N_R_Meat.png", plate, "T4NCKNPlate1.png T4NCKNPlate3.png"),
    stack("T4N_R_MeatChips.png", plate, "T4NCKNPlate1.png T4NCKNPlate2.png T4NCKNPlate3.png"),
    stack("T4N_R_MeatChutney.png", plate, "T4NCKNPlate1.png T4NCKNPlate3.png T4NCKNPlate4.png"),
    stack("T4N_R_MeatChipsChutney.png", plate, "T4NCKNPlate1.png T4NCKNPlate2.png T4NCKNPlate3.png T4NCKNPlate4.png"),
};

const StandIn items[] = {
    {"T4N_S_CakeOven.png", {110, 84}, Oven, ovenPurple},
    {"T4N_S_MeatPan.png", {110, 76}, Pan, iron},
    {"T4N_S_*Plate.png", {110, 76}, Plate, china},
    character("T4N_S_CakeTPink.png", icon, "🍓"),
    character("T4N_S_CakeTBlue.png", icon, "🕯️"),
    character("T4N_S_MeatChips.png", icon, "🍟"),
    stack("T4N_S_CakeRaw.png", {110, 82}, "T2NCKRaw1.png T2NCKRaw2.png"),
    character("T4N_S_MeatRaw.png", icon, "🥩"),
    {"T4N_S_JuiceMaker.png", {110, 100}, Jug, berry, "🍓", "", 0.34f, {0.42f, 0.34f}},
    stack("T4N_S_MEatChutney.png", {110, 82}, "T4NCKNSauce1.png T4NCKNSauce2.png"),
    {"T4N_S_JucieGlass.png", {66, 90}, Glass, berry},
};

}  // namespace

void addBirthdayStandIns() {
    addStandIns(scenery);
    addStandIns(juice);
    addStandIns(pieces("T4NCKNRaw#.png", 2, 10, tray, "🥩", 0.36f, 5, inTray));
    addStandIns(pieces("T4NCKNChips#.png", 2, 6, tray, "🍟", 0.48f, 3, inTray));
    addStandIns(meat);
    addStandIns(pieces("T2NCKTopping1_#.png", 2, 3, tray, "🍓", 0.52f, 2, {{0.34f, 0.72f}, {0.32f, 0}}));
    addStandIns(pieces("T2NCKTopping2_#.png", 2, 3, tray, "🕯️", 0.58f, 2, {{0.34f, 0.60f}, {0.32f, 0}}));
    addStandIns(cake);
    addStandIns(dishes);
    addStandIns(items);
}
