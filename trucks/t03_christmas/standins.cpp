#include "trucks/t03_christmas/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour red{206, 56, 62, 255};
constexpr Colour green{60, 140, 92, 255};
constexpr Colour china{250, 248, 240, 255};
constexpr Colour dough{250, 228, 180, 255};
constexpr Colour whippedCream{255, 252, 244, 255};
constexpr Colour tomato{226, 62, 44, 255};
constexpr Colour charcoal{70, 52, 46, 255};
constexpr Colour coffeeBrown{112, 66, 38, 255};

constexpr Size tray{118, 88};
constexpr Size plate{126, 88};
constexpr Size cup{60, 62};
constexpr Size oven{150, 104};
constexpr Size pizzaPan{152, 84};
constexpr Size machine{122, 116};
constexpr Size icon{100, 100};
constexpr Size stage{1500, 640};
constexpr Rect inTray{{0.22f, 0.44f}, {0.56f, 0.28f}};

const StandIn scenery[] = {
    {.pattern = "T4N_BG.png",
     .size = {1480, 1066},
     .shape = Scene,
     .colour = {44, 62, 128, 255},
     .emoji = "🎄 🏠 🌲 🎄 ⛄",
     .ground = {226, 236, 250, 255}},
    character("T4N_Deer1_2.png", {90, 90}, "🦌", 0.9f),
    character("T4N_Deer2_2.png", {70, 70}, "🦌", 0.9f),
    // The logs under the fire hang at the lower end of the lit windows.
    character("T4NBGLight#.png", {150, 250}, "🪵", 0.3f, {0.42f, 0.10f}),
    {"T4N_BG_TreeLight.png", {100, 100}, Nothing},
    {"T4N_Deer#_#.png", {90, 90}, Nothing},
    {"CP_BG_Base3.png", {100, 100}, Nothing},
    {.pattern = "T4NBase1.png",
     .size = stage,
     .shape = Counter,
     .colour = {224, 232, 240, 255},
     .area = {{0, 0.47f}, {1, 0.1f}}},
    {"T4NBase2.png", {1500, 322}, Counter, {176, 58, 66, 255}},
    {"T4NBase#.png", stage, Nothing},
    {.pattern = "T4NDustbeen.png",
     .size = {84, 130},
     .shape = Bin,
     .colour = {92, 140, 120, 255},
     .emoji = "♻️",
     .emojiPart = 0.26f,
     .emojiAt = {0.5f, 0.52f},
     .area = {{0, 0.30f}, {1, 0.66f}}},
};

const StandIn drinksAndCupcakes[] = {
    {"T4N_CFMachine1.png", machine, Machine, red},
    character("T4N_CFMachine2.png", machine, "☕", 0.44f, {0.5f, 0.44f}),
    {"T4N_CFMachine#.png", machine, Nothing},
    {"T4N_CFPlate1.png", cup, Cup, china},
    layer("T4N_CFPlate2.png", cup, coffeeBrown, {{0.10f, 0.68f}, {0.58f, 0.22f}}),
    {"T4N_CFPlate#.png", cup, Nothing},
    {"T4N_CCOven1.png", oven, Oven, green},
    layer("T4N_CCOven3.png", {56, 76}, dough, {{0.2f, 0.4f}, {0.6f, 0.3f}}),
    character("T4N_CCOven4.png", {56, 76}, "🧁", 0.85f),
    {"T4N_CCOven#.png", oven, Nothing},
    {"T4N_CCPlate1.png", plate, Plate, china},
    character("T4N_CCPlate3.png", plate, "🧁", 0.72f, {0.38f, 0.62f}),
    character("T4N_CCPlate4.png", plate, "🧁", 0.72f, {0.64f, 0.56f}),
    {"T4N_CCPlate#.png", plate, Nothing},
};

const StandIn cake[] = {
    {"T4N_CKRaw1.png", tray, Bowl, {196, 140, 100, 255}},
    {"T4N_CKRaw2.png", tray, Blob, dough, "🥄", "", 0.5f, {0.66f, 0.74f}, {{0.12f, 0.58f}, {0.76f, 0.28f}}},
    {"T4N_CKCream1.png", tray, Bowl, {150, 190, 230, 255}},
    layer("T4N_CKCream2.png", tray, whippedCream, {{0.16f, 0.58f}, {0.68f, 0.40f}}),
    {"T4N_CKCream3.png", tray, Nothing},
    {"T4N_CKTree1.png", tray, Tray, {240, 214, 170, 255}},
    {"T4N_CKOven1.png", oven, Oven, red},
    layer("T4N_CKOven4.png", {50, 40}, dough, {{0, 0.1f}, {1, 0.5f}}),
    character("T4N_CKOven5.png", {50, 40}, "🥮", 1.0f),
    layer("T4N_CKOven6.png", {50, 40}, charcoal, {{0.05f, 0.1f}, {0.9f, 0.8f}}),
    {"T4N_CKOven#.png", oven, Nothing},
    {"T4N_CKPlate1.png", plate, Plate, china},
    character("T4N_CKPlate2.png", plate, "🥮", 0.74f, {0.5f, 0.58f}),
    layer("T4N_CKPlate3.png", plate, whippedCream, {{0.26f, 0.62f}, {0.48f, 0.32f}}),
};

// A pizza with something beside it lies further to the left.
const StandIn pizza[] = {
    {"T4N_PZRaw1.png", tray, Tray, {198, 170, 134, 255}},
    {"T4N_PZSauce1.png", {104, 84}, Pot, {150, 156, 172, 255}},
    {"T4N_PZSauce2.png", {104, 84}, Blob, tomato, "🍅", "", 0.44f, {0.5f, 0.84f}, {{0.20f, 0.62f}, {0.60f, 0.30f}}},
    {"T4N_PZSauce#.png", {104, 84}, Nothing},
    {"T4N_PZFries1.png", {104, 84}, Tray, {240, 196, 96, 255}},
    {"T4N_PZOvenBox1.png", {250, 336}, Machine, {120, 78, 74, 255}},
    {"T4N_PZOvenBox#.png", {250, 336}, Nothing},
    character("T4N_PZOvenLock2.png", {250, 336}, "🔒", 0.2f, {0.57f, 0.38f}),
    character("T4N_PZOvenLock3.png", {250, 336}, "🔒", 0.2f, {0.48f, 0.13f}),
    {"T4N_PZOvenPan1.png", pizzaPan, Tray, {132, 138, 152, 255}},
    character("T4N_PZOvenPan2.png", pizzaPan, "🫓", 0.72f, {0.5f, 0.58f}),
    character("T4N_PZOvenPan3.png", pizzaPan, "🍕", 0.80f, {0.5f, 0.58f}),
    layer("T4N_PZOvenPan4.png", pizzaPan, charcoal, {{0.32f, 0.32f}, {0.36f, 0.5f}}),
    {"T4N_PZOvenPan#.png", pizzaPan, Nothing},
    {"T4N_PZOvenPlate1.png", plate, Plate, china},
    character("T4N_PZOvenPlate2.png", plate, "🍕", 0.80f, {0.5f, 0.58f}),
    character("T4N_PZOvenPlate3.png", plate, "🍟", 0.62f, {0.72f, 0.58f}),
    {"T4N_PZOvenPlate4.png", plate, Bowl, tomato, "", "", 0, {}, {{0.56f, 0.34f}, {0.32f, 0.34f}}},
    character("T4N_PZOvenPlate5.png", plate, "🍟", 0.56f, {0.76f, 0.70f}),
    {"T4N_PZOvenPlate6.png", plate, Bowl, tomato, "", "", 0, {}, {{0.56f, 0.22f}, {0.30f, 0.32f}}},
    character("T4N_PZOvenPlate7.png", plate, "🍕", 0.74f, {0.34f, 0.58f}),
    character("T4N_PZOvenPlate8.png", plate, "🍕", 0.74f, {0.34f, 0.58f}),
    {"T4N_PZOvenPlate#.png", plate, Nothing},
};

const StandIn dishes[] = {
    stack("T3N_R_Pizza.png", plate, "T4N_PZOvenPlate1.png T4N_PZOvenPlate2.png"),
    stack("T3N_R_PizzaChutney.png", plate, "T4N_PZOvenPlate1.png T4N_PZOvenPlate4.png T4N_PZOvenPlate7.png"),
    stack("T3N_R_PizzaChips.png", plate, "T4N_PZOvenPlate1.png T4N_PZOvenPlate3.png T4N_PZOvenPlate7.png"),
    stack("T3N_R_PizzaChutneyChips.png", plate,
          "T4N_PZOvenPlate1.png T4N_PZOvenPlate5.png T4N_PZOvenPlate6.png T4N_PZOvenPlate8.png"),
    stack("T3N_R_Coffee.png", cup, "T4N_CFPlate1.png T4N_CFPlate2.png"),
    stack("T3N_R_Cupcake.png", plate, "T4N_CCPlate1.png T4N_CCPlate3.png T4N_CCPlate4.png"),
    stack("T3N_R_Cake.png", plate, "T4N_CKPlate1.png T4N_CKPlate2.png"),
    stack("T3N_R_Cream.png", plate, "T4N_CKPlate1.png T4N_CKPlate2.png T4N_CKPlate3.png"),
    stack("T3N_R_CreamTree.png", plate,
          "T4N_CKPlate1.png T4N_CKPlate2.png T4N_CKPlate3.png T4N_CKPlate4.png T4N_CKPlate5.png T4N_CKPlate6.png "
          "T4N_CKPlate7.png"),
};

const StandIn items[] = {
    {"T3N_M_PizzaOven.png", {110, 62}, Tray, {132, 138, 152, 255}},
    {"T3N_M_CakeOven.png", {110, 78}, Oven, red},
    {"T3N_M_CoffeeMachine.png", {96, 92}, Machine, red, "☕", "", 0.44f, {0.5f, 0.44f}},
    {"T3N_M_PizzaPlate.png", {110, 76}, Plate, china},
    {"T3N_M_CakePLate.png", {110, 76}, Plate, china},
    character("T3N_M_PizzaRaw.png", icon, "🫓"),
    stack("T3N_M_CakeRaw.png", {110, 82}, "T4N_CKRaw1.png T4N_CKRaw2.png"),
    stack("T3N_M_CakeCream.png", {110, 82}, "T4N_CKCream1.png T4N_CKCream2.png"),
    stack("T3N_M_PIzzaChutney.png", {110, 88}, "T4N_PZSauce1.png T4N_PZSauce2.png"),
    {"T3N_M_CupCakeOven.png", {110, 78}, Oven, green},
    character("T3N_M_CakeTree.png", icon, "🎄"),
    character("T3N_M_PizzaChips.png", icon, "🍟"),
    character("T3N_M_CupCake.png", icon, "🧁"),
    stack("T3N_M_Coffee.png", {87, 90}, "T4N_CFPlate1.png T4N_CFPlate2.png"),
};

}  // namespace

void addChristmasStandIns() {
    addStandIns(scenery);
    addStandIns(drinksAndCupcakes);
    addStandIns(pieces("T4N_CKTree#.png", 2, 5, tray, "🎄", 0.46f, 4, {{0.20f, 0.58f}, {0.60f, 0}}));
    addStandIns(pieces("T4N_CKPlate#.png", 4, 7, plate, "🎄", 0.32f, 4, {{0.32f, 0.84f}, {0.36f, 0}}));
    addStandIns(cake);
    addStandIns(pieces("T4N_PZRaw#.png", 2, 8, tray, "🫓", 0.40f, 4, inTray));
    addStandIns(pieces("T4N_PZFries#.png", 2, 8, {104, 84}, "🍟", 0.46f, 4, {{0.20f, 0.44f}, {0.60f, 0.32f}}));
    addStandIns(pizza);
    addStandIns(dishes);
    addStandIns(items);
}
