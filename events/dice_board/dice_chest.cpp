/*
 * Plays the opening of the chest and hands its gifts over. The cards and the Collect button are
 * made at once, but they wait until the chest is half open. Collect pays through claimChest first
 * and then shows the cards leaving, so the payment doesn't hang on the animation.
 */
#include "events/dice_board/dice_chest.h"

#include "engine/particles.h"
#include "engine/skeleton.h"
#include "events/dice_board/dice_roll.h"
#include "events/widgets/gift_cards.h"
#include "foundation/effects/skeleton_slots.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"

#include <array>

namespace {

constexpr Vec2 chestAt{568, 100};
constexpr std::array<Vec2, 5> places{{{891, 350}, {751, 435}, {571, 522}, {391, 435}, {251, 350}}};

}  // namespace

DiceChest::DiceChest(const std::vector<Gift>& gifts)
    : cards_(root()->add(std::make_unique<GiftCards>(Vec2{568, 150}), 10)),
      collect_(button("Sc9Pop_GreenBTN.png", {568, 70}, "Collect", [this, gifts] { collect(gifts); },
                      {.size = {220, 90}, .letters = 75, .pace = atOnce})) {
    // There are five places, and at() throws for a sixth gift.
    for (std::size_t i = 0; i < gifts.size(); ++i) cards_->addCard(gifts[i], places.at(i), 1.1f);
    collect_->setZ(12);
    collect_->setScale(0);
}

void DiceChest::enter() {
    dimmer()->setOpacity(220);
    Skeleton* const chest = root()->add(std::make_unique<Skeleton>("EventChest.skel", "EventChest.atlas"));
    chest->setPosition(chestAt);
    chest->addAnimation("KeyAnimation", false, 0.1f);
    chest->addAnimation("BoxOpen", false);
    // The burst comes halfway through BoxOpen, after the whole of KeyAnimation.
    const float opening = GetAnimationDuration(chest, "KeyAnimation") + GetAnimationDuration(chest, "BoxOpen") / 2;
    const auto burst = [this] {
        playSound("level complete sparkle.mp3", false);
        root()->add(std::make_unique<Particles>("RDE_PrtclKeyBoxOpen.plist"), 5)->setPosition(chestAt + Vec2{-15, 70});
        cards_->spread();
        collect_->run(collectPulse(0.5f));
    };
    root()->run(seq(wait(opening), call(burst), wait(0.5f)));
}

void DiceChest::collect(const std::vector<Gift>& gifts) {
    // Paying deals the board anew and so takes the keys away; a second call would find too few of
    // them and pay nothing.
    claimChest(gifts);
    // The pulse has to stop before the scale is set, or it would go on changing it.
    collect_->stopMotions();
    collect_->setScale(1);
    TapEffect(collect_);
    collect_->run(seq(wait(0.2f), hide()));
    cards_->handOver(parent());
    root()->run(seq(wait(2), call([this] { close(); })));
}

float DiceChest::leave() { return vanish(); }
