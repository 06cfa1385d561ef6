/*
 * Describes plain shapes and characters for the achievement window's pictures and hands the table
 * to addStandIns. The names have to match those that the window asks for.
 */
#include "events/achievements/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Size row{600, 102};
// The fill of 304 by 20 leaves a rim of 3 at the sides and 2 above and below.
constexpr Size bar{310, 24};

const StandIn pictures[] = {
    {"ACH_PanelBack1.png", row, Panel, {226, 206, 250}},
    {"ACH_PanelBack2.png", row, Panel, {190, 226, 255}},
    {"ACH_PanelBack3.png", row, Panel, {200, 240, 190}},
    character("ACH_Icon1.png", {80, 80}, "🎯"),
    character("ACH_Icon2.png", {80, 80}, "🏅"),
    character("ACH_Diamond#.png", {56, 56}, "💎", 0.95f),
    {"ACH_ProgressBack.png", bar, Panel, {36, 84, 160}},
    {"ACH_ProgressBack2.png", bar, Panel, {130, 104, 170}},
    {"ACH_ProgressFill.png", {304, 20}, Panel, {96, 214, 84}},
    {"ACH_ClaimBTN.png", {116, 46}, Round, {250, 150, 50}},
    {"ACH_ClaimedImg.png", {140, 56}, Panel, {30, 130, 60}},
};

}  // namespace

void addAchievementStandIns() { addStandIns(pictures); }
