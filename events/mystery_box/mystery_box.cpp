/*
 * Offers a gift that is drawn once, when the window is constructed, and shown on a strip below the
 * closed box. The claim button asks for a video, whose reward is unwrap: it pays the gift, opens
 * the box and puts a MysteryReveal on top. The box's own content then fades from use, and closing
 * the reveal closes this window too.
 */
#include "events/mystery_box/mystery_box.h"

#include "events/gifts.h"
#include "events/mystery_box/mystery_reveal.h"
#include "events/widgets/event_title.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/confetti.h"

namespace {

void addAmount(Node* strip, float x, int item, int amount) {
    const float y = strip->size().height / 2;
    Node* const icon = createTPSprite(strip, getBoosterImage(item), {x, y});
    icon->setScale(0.5f);
    // The left-hand anchor keeps the number 4 to the right of the scaled icon, however many digits
    // it has.
    writeText(strip, std::to_string(amount), {icon->box().maxX() + 4, y},
              {fonts::button, 35, {}, {255, 242, 64}, {194, 56, 20}, 3})
        ->setAnchor({0, 0.5f});
}

}  // namespace

MysteryBox::MysteryBox() : frame_(frame("Sc9Pop_BG.png", {509, 549}, {568, 285})) {
    addEventTitle(frame_, "Mystery Box", fonts::button);
    parts_ = {addBox(), text("You got a gift from customer, open it now!", {568, 172}, {.size = 40, .box = {380, 60}}),
              addClaimButton(), closeButton({790, 550})};
    countersInCorner(100);
}

Node* MysteryBox::addBox() {
    Node* const shelf = picture("MysteryBackPenal.png", {568, 362});
    const float centre = shelf->size().width / 2;
    box_ = createTPSprite(shelf, "MysteryGiftBack.png", {centre, 25});
    // Standing on its bottom edge, the box squashes and stretches against the shelf instead of
    // about its middle. The lid is its child and follows.
    box_->setAnchor({0.5f, 0});
    box_->run(forever(seq(scaleTo(1.075f, 0.97f, 0.2f), scaleTo(0.97f, 1.075f, 0.2f), scaleTo(1, 0.2f), wait(0.25f))));
    lid_ = createTPSprite(box_, "MysteryGiftTop.png", middleOf(box_));

    Node* const strip = createTPSprite(shelf, "MysteryBoxRewBack.png", {centre, 20});
    addAmount(strip, 40, diamondsItem, gift_.diamonds);
    addAmount(strip, strip->size().width / 2 + 10, coinsItem, gift_.coins);
    return shelf;
}

Node* MysteryBox::addClaimButton() {
    const Reaction watch = [this] { watchVideo("CH_MysteryBoxVideo", [this] { unwrap(); }); };
    Node* const claim =
        button("Sc9Pop_GreenBTN.png", {568, 88}, "Claim", watch, {.size = {249, 82}, .pace = {0, 0.4f}});
    captionOf(claim)->setBox({124, 60});
    captionOf(claim)->setPosition(middleOf(claim, {-24, -2}));
    addVideoButtonEffect(createTPSprite(claim, "N1_VideoICON.png", middleOf(claim, {80, 3})));
    return claim;
}

void MysteryBox::unwrap() {
    // Paid before anything is shown, so the reveal needs no part in the payment and gets the gift
    // only to display it.
    grantAll({{gift::diamonds, gift_.diamonds}, {gift::coins, gift_.coins}});
    box_->stopMotions();
    // The endless motion can be stopped at any point of its squash, so the scale is put back by
    // hand.
    box_->setScale(1);
    lid_->setVisible(false);
    // Only the content under root() is hidden, after half a second. The window itself must stay,
    // since it holds the reveal and waits for it to close.
    root()->run(seq(wait(0.5f), hide()));
    add(std::make_unique<MysteryReveal>(gift_), 100)->onClosed([this] { close(); });
}

void MysteryBox::enter() {
    PopupIn_SFX();
    PopupItemEffect(frame_, 0.1f);
    // The delay grows before it is used: the parts start at 0.3, 0.4, 0.5 and 0.6 seconds, after
    // the frame at 0.1.
    for (float delay = 0.2f; Node* const part : parts_) PopupItemEffect(part, delay += 0.1f);
    ignoreTaps(0.6f);
    dimmer()->run(seq(wait(0.1f), fadeIn(0.3f), call([this] { LevelCompleteParticle(this, 100); })));
}

float MysteryBox::leave() { return PopupExit(dimmer(), this); }
