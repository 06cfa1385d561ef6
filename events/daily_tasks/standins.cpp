/*
 * Describes the pictures of the daily tasks by name, size, shape or emoji, and colour, and
 * registers the whole table in one call.
 */
#include "events/daily_tasks/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Size icon{72, 72};
constexpr Colour purple{130, 76, 190};
constexpr Colour dark{74, 44, 116};
constexpr Colour green{96, 214, 84};

// The names must equal those used where the pictures are shown, such as the icons in the table of
// daily_tasks.cpp. Sizes belong together too: the fill of 210 by 22, centred in its back of 216 by
// 28, leaves a rim of 3 all round.
const StandIn pictures[] = {
    character("RE_DCIcon1.png", icon, "👥"),
    character("RE_DCIcon2.png", icon, "💰"),
    character("RE_DCIcon3.png", icon, "🍭"),
    character("RE_DCIcon4.png", icon, "🚀"),
    character("RE_DCIcon5.png", icon, "🍽️"),
    character("RE_DCIcon6.png", icon, "🌟"),
    character("RE_DCIcon7.png", icon, "🛒"),
    character("RE_DCIcon8.png", icon, "🪙 👍"),
    {"NWDCTaskPanel.png", {574, 132}, Panel, {252, 226, 180}},
    {"NWDCCoinicon.png", {34, 34}, Coin, {255, 190, 40}},
    {"NWDCProgrBack.png", {216, 28}, Panel, {130, 84, 60}},
    {"NWDCProgrFill.png", {210, 22}, Panel, green},
    character("NWDCRefreshDiamond.png", {48, 48}, "💎", 0.95f),
    character("DLCWatchAd.png", {46, 46}, "🎬", 0.95f),
    {"NWDCGift_BG.png", {230, 408}, Panel, purple},
    character("NWDCGift_Gift.png", {152, 180}, "🎁", 0.95f),
    {"NWDCGift_Shadow.png", {150, 30}, Pool, dark},
    {"NWDCGift_Timer.png", {170, 48}, Panel, dark},
    {"NWDCGift_Progress.png", {216, 30}, Panel, dark},
    {"NWDCGift_ProgressDot.png", {30, 30}, Disc, green},
};

}  // namespace

void addDailyTaskStandIns() { addStandIns(pictures); }
