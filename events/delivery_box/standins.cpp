/*
 * Describes the delivery box pictures by name, size and look, and registers them together.
 */
#include "events/delivery_box/standins.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

// Layout depends on these sizes: with a plate 44 high, addPot puts the ticket at 44 / 2 + 5 = 27.
const StandIn rows[] = {
    {"DeliveryBE_PopupBack.png", {760, 490}, Panel, {190, 228, 250}},
    {"DeliveryBE_CharacterTable.png", {270, 90}, Counter, {206, 150, 96}},
    {"DeliveryBE_Desc.png", {280, 124}, Panel, {255, 255, 255}},
    {"DeliveryBE_CollectBack.png", {140, 44}, Panel, {255, 240, 210}},
    {"DeliveryBE_BagOpenGlow.png", {380, 300}, Disc, {255, 214, 90, 190}},
    character("Pot.skel", {240, 440}, "🏺", 0.9f, {0.5f, 0.73f}),  // it stands on its origin
    character("NSS_LSUpEffect#.png", {180, 180}, "✨"),
};

}  // namespace

void addDeliveryBoxStandIns() { addStandIns(rows); }
