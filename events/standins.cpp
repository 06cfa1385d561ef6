#include "events/standins.h"

#include "engine/standins.h"

#include <string>
#include <utility>

namespace {

using enum StandIn::Shape;

// Most gifts share this size, so one can stand in another's place without a change of layout.
constexpr Size card{100, 100};
constexpr Colour gold{255, 190, 40};

// Boosters all get the same blue disc, and only the emoji tells them apart. The double coin isn't
// built here, since its "×2" is a text and this leaves the text empty.
StandIn booster(std::string pattern, std::string emoji) {
    return {std::move(pattern), card, Disc, {110, 190, 250}, std::move(emoji), "", 0.62f};
}

// Its colour tells the pot: a number on it would be read together with the amount.
StandIn ticket(int pot, Colour colour) {
    // The pot's number goes into the name alone: ticket(2, ...) makes DeliveryBE_Card2.png. A mark
    // is a corner and a size: the coloured one starts at 8 and is 64 high, which leaves 8 of the
    // 80 beyond it.
    return {.pattern = "DeliveryBE_Card" + std::to_string(pot) + ".png",
            .size = {80, 80},
            .shape = Nothing,
            .marks = {{Round, {{0, 8}, {80, 64}}, colour}, {Nothing, {{14, 16}, {52, 52}}, {}, "🎟️"}}};
}

// Takes just the part of the name that varies: "Level" makes AllEventListScroll_IconLevel.png.
StandIn icon(const std::string& name, Colour colour, std::string emoji) {
    return {"AllEventListScroll_Icon" + name + ".png", {84, 84}, Disc, colour, std::move(emoji), "", 0.62f};
}

const StandIn gifts[] = {
    booster("AEGift_ExtraCustomer.png", "👥 ✨"),
    booster("AEGift_ExtraTime.png", "⏰ ✨"),
    booster("AEGift_ExtraChance.png", "🎁"),
    booster("AEGift_InstaCook.png", "🍳 ⚡"),
    booster("AEGift_NoBurn.png", "🧯"),
    {"AEGift_DoubleCoin.png", card, Coin, gold, "", "×2", 0.5f},
    booster("AEGift_InstaServe.png", "🛎️"),
    booster("AEGift_MagicServe.png", "🍽️ ✨"),
    character("AEGift_Candy.png", card, "🍭"),
    {"AEGift_InfinityHeart.png", {124, 124}, Nothing, {}, "❤️", "", 0.75f, {0.6f, 0.66f}},
    character("AEGift_Diamond.png", card, "💎"),
    {"AEGift_Coin.png", card, Coin, gold},
    character("AEGift_PlantFlower.png", card, "🌸"),
    character("UITopPanelDiamond.png", {46, 46}, "💎", 0.95f),
    character("SDE_Ingredients1_1.png", card, "🍅"),
    character("SDE_Ingredients1_2.png", card, "🌽"),
    character("SDE_Ingredients1_3.png", card, "🧀"),
    character("SDE_Ingredients1_4.png", card, "🥦"),
    ticket(1, {86, 190, 74}),
    ticket(2, {60, 140, 225}),
    ticket(3, {150, 84, 205}),
    ticket(4, {240, 150, 30}),
    {"DeliveryBE_GiftCounter.png", {46, 28}, Panel, {255, 244, 190}},
};

// The cup's icon is written out because it needs a second mark: a strip 36 wide that starts at 24,
// and so is centred in the 84.
const StandIn icons[] = {
    icon("SDish", {232, 72, 66}, "🥘"),
    {.pattern = "AllEventListScroll_IconChefTRM.png",
     .size = {84, 84},
     .shape = Disc,
     .colour = {150, 84, 205},
     .marks = {{Nothing, {{16, 20}, {52, 52}}, {}, "🏆"},
               {Panel, {{24, 5}, {36, 19}}, {255, 244, 190}}}},  // for the rank
    icon("ChefDB", {240, 150, 30}, "📦"),
    icon("Level", {86, 190, 74}, "🚚"),
    icon("Minigame", {250, 200, 60}, "🎪"),
    icon("BPEvent", {244, 120, 180}, "🍦"),
    icon("RDEvent", {60, 170, 110}, "🎲"),
    icon("PPEvent", {120, 110, 220}, "🍽️"),
    icon("MEvent", {40, 150, 220}, "🐠"),
    {"AllEventListScroll_IconGlow.png", {124, 124}, Disc, {255, 226, 110, 230}},
    {"AllEventListScroll_IconLine.png", {70, 4}, Panel, {255, 255, 255, 130}},
    {"AllEventListScroll_Exclamation.png", {32, 32}, Disc, {232, 40, 40}, "", "!", 0.8f},
    {"AllEventListScrollTimer.png", {92, 30}, Panel, {86, 190, 74}},
    {"TRMLeagueListPanel.png", {150, 585}, Panel, {60, 50, 130, 130}},
};

}  // namespace

// Each table needs its own call here; a new one without it would never be handed over.
void addEventStandIns() {
    addStandIns(gifts);
    addStandIns(icons);
}
