/*
 * Describes simple drawings, a shape or an emoji each, under the file names that the happiness
 * windows ask for, and registers them in one call. The panel's height also places a row's
 * contents, which CHHappinessGoal centres at half of it.
 */
#include "events/happiness/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

constexpr Size icon{100, 100};

const StandIn pictures[] = {
    character("NWHPIcon_1.png", icon, "🧘"),
    character("NWHPIcon_2.png", icon, "🙏"),
    character("NWHPIcon_3.png", icon, "😂"),
    character("NWHPIcon_4.png", icon, "🤗"),
    character("NWHPIcon_5.png", icon, "👪"),
    character("NWHPIcon_6.png", icon, "🍕"),
    character("NWHPIcon_7.png", icon, "💞"),
    character("NWHPIcon_8.png", icon, "💪"),
    {"NWHPMainPanel.png", {736, 136}, Panel, {252, 226, 180}},
    {"NWHPCoinICON.png", {48, 48}, Coin, {255, 190, 40}},
    character("NWHTTClock.png", {96, 96}, "⏱️"),
};

}  // namespace

void addHappinessStandIns() { addStandIns(pictures); }
