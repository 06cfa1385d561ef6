/*
 * Describes the pictures of the mystery box and its reveal as panels, a disc and emoji, and
 * registers them together.
 */
#include "events/mystery_box/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

// Box and lid have the same size, so a lid centred on the box lines up with it.
const StandIn pictures[] = {
    {"MysteryBackPenal.png", {420, 270}, Panel, {150, 96, 220}},
    character("MysteryGiftBack.png", {220, 230}, "🎁", 0.85f, {0.5f, 0.55f}),
    character("MysteryGiftTop.png", {220, 230}, "❓", 0.3f, {0.9f, 0.82f}),
    {"MysteryBoxRewBack.png", {280, 58}, Panel, {255, 240, 210}},
    {"MysteryGift_IconRays.png", {480, 480}, Disc, {255, 214, 90, 190}},
    {"MysteryGiftReward.png", {170, 240}, Panel, {255, 244, 220}},
};

}  // namespace

void addMysteryBoxStandIns() { addStandIns(pictures); }
