#include "events/pick_a_plate/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Colour night{70, 60, 140};
// Shared by both states of the gift box, so the plate lies in the same spot in either: 10 from the
// left and 260 wide, it leaves 10 of the 280 on the right.
constexpr Size box{280, 400};  // it stands on its origin
// One size for the three thumbs, so swapping one for another leaves the layout as it is.
constexpr Size rung{76, 42};

const StandIn pictures[] = {
    {"PPE_StartBanner.png", {450, 316}, Panel, night, "🎁 💎 🍭 💰 🧯", "", 0.5f, {0.5f, 0.42f}},
    character("PPE_FailDiamond.png", {50, 50}, "💎", 0.95f),
    character("PPE_FailAdsIcon.png", {54, 54}, "🎬", 0.95f),
    character("PPE_FailFood.png", {170, 170}, "🍽️", 0.95f),
    {"PPE_FailFoodRays.png", {260, 260}, Disc, {255, 214, 90, 190}},
    {"PPE_PARewardBox.png", {960, 84}, Counter, {206, 150, 96}},
    {"PPE_PARewardBoxClip.png", {578, 200}, Box},
    {.pattern = "Gift Box.skel:Box Open",
     .size = box,
     .shape = Nothing,
     .marks = {{Plate, {{10, 160}, {260, 90}}, {250, 250, 255}}}},
    {.pattern = "Gift Box.skel",
     .size = box,
     .shape = Nothing,
     .marks = {{Plate, {{10, 160}, {260, 90}}, {250, 250, 255}}, {Nothing, {{45, 195}, {190, 190}}, {}, "🎁"}}},
    {"PPE_BoxTouch.png", {270, 330}, Nothing},
    character("PPE_PlateRewardFood.png", {92, 92}, "🚫"),
    {"PPE_PlateRewardGlow.png", {160, 160}, Disc, {255, 214, 90, 190}},
    {"PPE_PlateRewardCounter.png", {48, 44}, Disc, {150, 84, 205}},
    {"PPE_PALevelJacpotTag.png", {150, 104}, Panel, {255, 226, 120}},
    {"PPE_PALevelPanel.png", {166, 500}, Panel, night},
    {"PPE_PALevelPanelUp.png", {150, 40}, Nothing},
    {"PPE_PALevelThumb0.png", rung, Panel, {110, 100, 180}},
    {"PPE_PALevelThumb1.png", rung, Panel, {86, 170, 74}},
    {"PPE_PALevelThumb2.png", rung, Panel, {240, 120, 45}},
    {"PPE_PALevelSideArrow.png", {18, 18}, Disc, {255, 226, 120}},
};

}  // namespace

void addPickAPlateStandIns() { addStandIns(pictures); }
