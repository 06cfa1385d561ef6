/*
 * Plays the opening of the box as a timed sequence: a burst and two cards at half a second, the
 * cards moving apart at one second, and a button that begins to pulse shortly after. The button
 * sends coins and diamonds flying from their cards and then closes the window. Nothing is granted
 * here.
 */
#include "events/mystery_box/mystery_reveal.h"

#include "engine/particles.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

namespace {

constexpr Vec2 opening{578, 396};
constexpr Colour purple{113, 38, 174};
constexpr float cardsRise = 0.5f;  // seconds from the start

}  // namespace

MysteryReveal::MysteryReveal(MysteryGift gift) {
    picture("MysteryGift_IconRays.png", {568, 417})->run(forever(seq(scaleTo(1.15f, 1), scaleTo(1, 1))));
    PopupItemEntryScale(text("REWARDS!", {583, 584}, {fonts::button, 70, {383, 73}, {}, purple, 2}), 0.3f, 1);
    after(cardsRise, [this] { root()->add(std::make_unique<Particles>("GiftOpenPart1.plist"))->setPosition(opening); });
    // Both cards start on the same spot, tilted by 10 and -10 degrees. The diamonds move to the
    // left and the coins to the right while each tilts the other way.
    Node* const diamonds =
        addCard(diamondsItem, gift.diamonds, 10, both(rotateTo(-5, 0.25f), moveTo({475, 396}, 0.25f)));
    Node* const coins = addCard(coinsItem, gift.coins, -10, both(rotateTo(12, 0.25f), moveTo({664, 382}, 0.25f)));

    // Built after the cards because it captures them as the starting points of the two effects.
    const Reaction handOver = [this, diamonds, coins] {
        CoinAddEffectNEW(coins, this);
        DiamondAddEffectNEW(diamonds, this);
        // The window stays for one second more, which gives the effects time to be seen before it
        // closes.
        root()->run(seq(wait(1), call([this] { close(); })));
    };
    Node* const collect =
        button("Sc9Pop_GreenBTN.png", {568, 198}, "Collect", handOver, {.size = {239, 82}, .pace = atOnce});
    // The back key acts as a tap on the button, so leaving that way also plays the effects.
    backKeyPresses(collect);
    PopupItemEntryScale(collect, 0.9f, 1);
    // The pulse waits until the entry effect, which starts at 0.9 and works on the scale too, has
    // had time to run.
    collect->after(1.1f, [collect] { collect->run(forever(seq(scaleTo(1.1f, 0.2f), scaleTo(1, 0.2f)))); });
    countersInCorner(100);
}

Node* MysteryReveal::addCard(int item, int amount, float turn, const Motion& aside) {
    Node* const card = picture("MysteryGiftReward.png", opening, 1);
    Node* const goods = createTPSprite(card, getBoostBIGImageName(item), middleOf(card, {0, 20}));
    AdjustScale1(goods, 96);
    addGliter(goods, {middleOf(goods, {-30, 20}), middleOf(goods, {30, 30}), middleOf(goods, {5, -25})}, 1.5f);
    writeText(card, std::to_string(amount), {card->size().width / 2, 80},
              {.size = 30, .box = {144, 34}, .colour = purple});
    card->setRotation(turn);
    PopupItemEntryScale(card, cardsRise, 1);
    // The card first rises where it is and moves aside half a second later, at one second from the
    // start.
    card->run(seq(wait(cardsRise + 0.5f), aside));
    return card;
}

void MysteryReveal::enter() {
    dimmer()->run(seq(wait(0.5f), fadeIn(1)));
    ignoreTaps(1);
}
