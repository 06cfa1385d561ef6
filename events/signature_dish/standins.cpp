#include "events/signature_dish/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

// DishStove centres each layer on the plate, so all have the plate's size and only the emoji's
// place sets them apart. The tomato, at {0.36, 0.64} of 230 by 170, lies near (83, 109).
constexpr Size plate{230, 170};
// The pot's two pictures and the raw food are put on one spot, and the common size makes them line
// up.
constexpr Size pot{170, 150};
// As wide as the introduction's steps lie apart; their captions are centred on 112, half of it.
constexpr Size step{224, 250};
// The info popup sets ingredients 50 apart, which leaves 6 between two of these.
constexpr Size item{44, 44};
constexpr Colour cream{255, 244, 220};
constexpr Colour stepBlue{70, 130, 210};

// An ingredient keeps its emoji in the plate's layers and the info popup: 1 tomato, 2 corn, 3
// cheese, 4 broccoli. Rows with Nothing and no emoji draw nothing, but still give their name a
// size.
const StandIn rows[] = {
    {"SDE_PopupHint.png", {52, 52}, Disc, {60, 140, 225}, "", "i", 0.7f},
    {"SDE_TimerBack.png", {110, 36}, Panel, cream},
    character("SDE_TimerIcon.png", {42, 42}, "⏰"),
    {"SDE_IngredientBack.png", {184, 190}, Panel, {252, 214, 156}},
    {"SDE_IngredientBtnFind.png", {110, 42}, Round, {60, 140, 225}},
    character("SDE_IngredientBtnFindGlass.png", {28, 28}, "🔍"),
    {"SDE_IngredientProgressBack.png", {150, 20}, Panel, {130, 84, 60}},
    {"SDE_IngredientProgress.png", {144, 14}, Panel, {110, 220, 84}},
    character("SDE_IngredientGift*.png", {42, 42}, "🎁", 0.95f),
    character("FB_BS_RightMark.png", {34, 34}, "✅", 0.95f),
    {"SDE_FindInfoTag.png", {240, 84}, Panel, {255, 255, 255}},
    {"SDE_PlateBase.png", {370, 300}, Panel, {206, 150, 96}},
    {"SDE_PlateStovePot0.png", pot, Pot, {170, 180, 196}},
    layer("SDE_PlateStovePot1_#.png", {130, 60}, {240, 150, 50}, {{0.26f, 0.4f}, {0.74f, 0.5f}}),
    {"SDE_PlateStovePot2.png", pot, Nothing},
    character("SDE_StoveFood_Raw.png", pot, "🥕", 0.28f, {0.5f, 0.72f}),
    {"SDE_IngrediantPlate0.png", plate, Plate, {250, 250, 255}},
    character("SDE_IngrediantPlate1.png", plate, "🍅", 0.36f, {0.36f, 0.64f}),
    character("SDE_IngrediantPlate2.png", plate, "🌽", 0.36f, {0.62f, 0.66f}),
    character("SDE_IngrediantPlate3.png", plate, "🧀", 0.36f, {0.36f, 0.44f}),
    character("SDE_IngrediantPlate4.png", plate, "🥦", 0.36f, {0.64f, 0.44f}),
    character("SDE_IngrediantPlate5.png", plate, "🌿", 0.26f, {0.5f, 0.58f}),
    {"SDE_IngrediantPlate6.png", plate, Nothing},
    character("SDE_CookBtnGift1.png", {60, 60}, "🎁"),
    character("SDE_CookBtnGift2.png", {60, 60}, "🎁 🔒"),
    {"SDE_HintHeader1.png", {620, 96}, Ribbon, {238, 88, 40}},
    {"SDE_HintHeader2.png", {400, 96}, Ribbon, {238, 88, 40}},
    {"SDE_HintSteps0.png", step, Panel, stepBlue, "🚚 ⭐", "", 0.55f},
    {"SDE_HintSteps1.png", step, Panel, stepBlue, "🍅 🌽 🧀 🥦", "", 0.55f},
    {"SDE_HintSteps2.png", step, Panel, stepBlue, "🥘", "", 0.55f},
    {"SDE_HintSteps3.png", step, Panel, stepBlue, "🎁", "", 0.55f},
    {"SDE_HintBtn_Start.png", {250, 86}, Round, {86, 190, 74}},
    {"SDE_InfoPopupMenuBox.png", {58, 246}, Panel, cream},
    {"SDE_InfoPopupLiveTag.png", {60, 28}, Panel, {214, 255, 190}},
    character("SDE_InfoPopupItem1_1.png", item, "🍅"),
    character("SDE_InfoPopupItem1_2.png", item, "🌽"),
    character("SDE_InfoPopupItem1_3.png", item, "🧀"),
    character("SDE_InfoPopupItem1_4.png", item, "🥦"),
};

}  // namespace

void addSignatureDishStandIns() { addStandIns(rows); }
