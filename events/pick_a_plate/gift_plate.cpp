/*
 * A box, the gift inside it and an unseen touch area, moved along by three calls. open lets the
 * gift grow out of the box, closeOver stores the next gift and shuts the box, and clearAway only
 * shrinks the gift that is out. The visibility of the touch area doubles as the closed state, so a
 * plate that is open ignores another open until closeOver has run.
 */
#include "events/pick_a_plate/gift_plate.h"

#include "engine/skeleton.h"
#include "events/pick_a_plate/plate_deal.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"

GiftPlate::GiftPlate(Gift first)
    : gift_(first),
      box_(add(std::make_unique<Skeleton>("Gift Box.skel", "Gift Box.atlas"))),
      touchArea_(createTPSprite(this, "PPE_BoxTouch.png", {0, 109})),
      reward_(createTPSprite(this, "PPE_PlateRewardFood.png", {0, 130}, 2)),
      glow_(createTPSprite(reward_, "PPE_PlateRewardGlow.png", {}, -1)),
      badge_(createTPSprite(reward_, "PPE_PlateRewardCounter.png", {})),
      amount_(writeText(badge_, "", middleOf(badge_), {fonts::text, 35, {45, 35}, {}, {30, 0, 106}, 2})) {
    box_->setScale(0.75f);
    box_->setSkin("Box4");
    box_->setAnimation("Idle", true);
    touchArea_->setScale(0.75f);
    // Transparent and not hidden, because open reads the visibility to tell whether the box is
    // closed.
    touchArea_->setOpacity(0);
    reward_->setScale(0);
    showGift();
}

Node* GiftPlate::reward() const { return reward_; }

void GiftPlate::showGift() {
    reward_->setTexture(gift_ == emptyGift ? "PPE_PlateRewardFood.png" : DBGetGiftImage(gift_.code));
    reward_->setVisible(false);
    glow_->stopMotions();
    glow_->setRotation(0);
    glow_->setVisible(false);
    glow_->setPosition(middleOf(reward_));
    badge_->setVisible(gift_ != emptyGift);
    badge_->setPosition(0.8f * reward_->size().width, 20);
    amount_->setText(std::to_string(gift_.amount));
}

void GiftPlate::open(bool picked) {
    if (!touchArea_->visible()) return;
    touchArea_->setVisible(false);
    const float delay = picked ? 0 : 0.2f;
    after(delay, [this] { box_->setAnimation("Box Open", false); });
    // The picked gift grows from 0.6 to 0.9 seconds after the tap, the others from 0.8 to 1.1.
    reward_->run(seq(wait(delay + 0.6f), show(), scaleTo(1, 0.3f)));
    if (!picked) return;
    glow_->setVisible(true);
    glow_->run(forever(rotateBy(360, 3)));
}

void GiftPlate::closeOver(Gift next) {
    gift_ = next;
    touchArea_->setVisible(true);
    box_->setAnimation("Box Close", false);
    box_->addAnimation("Idle", true);
    clearAway();
}

void GiftPlate::clearAway() {
    // The picture is swapped last, at scale 0, so the player never sees one gift turn into
    // another.
    reward_->run(seq(wait(0.33f), scaleTo(0, 0.1f), call([this] { showGift(); })));
}
