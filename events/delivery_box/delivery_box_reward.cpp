/*
 * Plays the opening of a pot from start to end without any input. The constructor sets up the
 * figure, its sparkle and the gift cards, and enter runs the timeline: the pot opens, the cards
 * spread into an arch, go to the player, and the window closes. The length of the opening
 * animation, read from the skeleton, times both the sparkle and the cards.
 */
#include "events/delivery_box/delivery_box_reward.h"

#include "engine/particles.h"
#include "engine/skeleton.h"
#include "engine/system.h"
#include "events/delivery_box/pots.h"
#include "events/widgets/gift_cards.h"
#include "foundation/effects/skeleton_slots.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/ms_sprite.h"

#include <cmath>

namespace {

constexpr Vec2 foot{578, 60};

struct Build {
    float scale;
    float rim;  // how high it is open
};
// By pot number less 1, so the pot must be from 1 to 4.
constexpr Build builds[deliveryPots] = {{0.95f, 25}, {0.9f, 25}, {0.9f, 110}, {0.8f, 110}};

const std::vector<Vec2> smallArch{{300, 347}, {561, 456}, {800, 347}};
// Seven places, as many as the fourth pot has gifts. More would make arch.at throw.
const std::vector<Vec2> largeArch{{320, 367}, {460, 500}, {620, 520}, {780, 500}, {870, 380}, {697, 328}, {501, 332}};

// The second control point lies 30 above a higher target, so a card swings over its place and
// sinks into it. From (578, 140) to (300, 347) the control points are about (439, 244) and (346,
// 377).
Motion arc(Vec2 from, Vec2 to) {
    const float across = to.x - from.x;
    const float up = std::abs(to.y - from.y);
    return bezierTo(from + Vec2{across / 2, up / 2}, from + Vec2{across / 1.2f, up + 30}, to, 1).eased(Ease::BackInOut);
}

}  // namespace

// Shared with the main popup, so that the pot on the shelf and the one that bursts look alike. The
// parent owns the figure.
Skeleton* createPot(Node* parent, int pot, Vec2 at, float scale) {
    Skeleton* const figure = parent->add(std::make_unique<Skeleton>("Pot.skel", "Pot.atlas"));
    figure->setSkin(formatted("Pot%d", pot));
    figure->setPosition(at);
    figure->setScale(scale);
    return figure;
}

DeliveryBox_Reward::DeliveryBox_Reward(int pot, const std::vector<Gift>& gifts) {
    const auto [scale, rim] = builds[pot - 1];
    countersInCorner();
    Skeleton* const figure = createPot(root(), pot, foot, scale);
    figure->setAnimation("Box Open", false);
    // Has to be known before addSparkle, which delays its change by this time.
    opening_ = GetAnimationDuration(figure, "Box Open");
    addSparkle(figure, rim);

    cards_ = root()->add(std::make_unique<GiftCards>(foot + Vec2{0, rim + 55}));
    // Three gifts use the small arch, and from four on the large one.
    const std::vector<Vec2>& arch = gifts.size() > smallArch.size() ? largeArch : smallArch;
    for (std::size_t i = 0; i < gifts.size(); ++i) cards_->addCard(gifts[i], arch.at(i))->setScale(1.4f);
}

// Glow and stars lie behind the pot while it opens. At the end of the opening they are removed and
// the smoke, held back until then, starts in front.
void DeliveryBox_Reward::addSparkle(Node* figure, float rim) {
    Node* const glow = createTPSprite(figure, "DeliveryBE_BagOpenGlow.png", {0, rim + 30}, -1);
    glow->run(forever(seq(fadeTo(150, 0.5f), fadeTo(255, 0.5f))));
    Particles* const stars = figure->add(std::make_unique<Particles>("Prtcl_DBEventGiftBagStars.plist"), -1);
    stars->setPosition(0, 120);
    Particles* const smoke = figure->add(std::make_unique<Particles>("Prtcl_DBEventGiftBagOpenSmoke.plist"), 10);
    smoke->setPosition(0, rim + 150);
    smoke->stop();
    after(opening_, [glow, stars, smoke] {
        glow->remove();
        stars->remove();
        playSound("ALL CUSTOMER BOOSTER SPARKLE.mp3", false);
        smoke->start();
    });
}

void DeliveryBox_Reward::enter() {
    dimmer()->setOpacity(255);
    // The 1.5 seconds must outlast an arc, which takes 1. In all the window starts to close 3
    // seconds after the opening ends.
    root()->run(seq(wait(opening_ + 0.1f), call([this] { cards_->spread(arc); }), wait(1.5f),
                    call([this] { cards_->handOver(this); }), wait(1.4f), call([this] { close(); })));
}

float DeliveryBox_Reward::leave() { return vanish(); }
