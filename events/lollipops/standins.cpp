/*
 * Describes the pictures of the lollipop popup and its storage ladder as coloured panels and
 * emoji, and hands the table over in one call. The file names are the link to the windows, which
 * ask for their pictures by the same names.
 */
#include "events/lollipops/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Size page{510, 250};
constexpr Size tab{60, 200};
constexpr Colour cream{255, 240, 210};
constexpr Colour peach{252, 214, 160};
constexpr Colour pink{244, 110, 180};
constexpr Colour dark{84, 56, 120};

// Each bar is 8 smaller than its back in both directions, for example 392 by 36 on 400 by 44, so a
// centred bar leaves a rim of 4 all round.
const StandIn pictures[] = {
    {"PT_LollipopUpBTN.png", tab, Panel, cream},
    {"PT_LollipopBackBTN.png", tab, Panel, {210, 104, 40}},
    {"PT_LollipopFreePanel.png", page, Panel, {120, 196, 250}, "🍭", "", 0.52f, {0.5f, 0.68f}},
    {"PT_LollipopFreeProgressBack.png", {400, 44}, Panel, dark},
    {"PT_LollipopFreeProgress.png", {392, 36}, Panel, pink},
    {"PT_LollipopYouHave.png", {170, 56}, Panel, peach},
    character("PT_LollipopYouhaveLollipop.png", {58, 58}, "🍭", 0.95f),
    character("PT_LollipopDiamond.png", {54, 54}, "💎", 0.95f),
    {"PT_LollipopProgressBackPenal.png", page, Panel, {240, 216, 250}},
    {"PT_LollipopStorageProgressBack.png", {453, 44}, Panel, dark},
    {"PT_LollipopStorageProgress.png", {445, 36}, Panel, {170, 130, 200}},
    {"PT_LollipopProgress.png", {445, 36}, Panel, pink},
    {"PT_LollipopProgressPart.png", {445, 44}, Nothing},
    {"PT_LollipopNowProgressBack.png", {340, 50}, Panel, dark},
    {"PT_LollipopNowProgress.png", {332, 42}, Panel, pink},
    {"PT_LollipopNowPanel1.png", {120, 120}, Panel, {252, 226, 180}},
    {"PT_LollipopNowBox.png", {116, 58}, Panel, peach},
};

}  // namespace

void addLollipopStandIns() { addStandIns(pictures); }
