/*
 * Plays a reward by itself, from the opening of a gift box to its own closing. The constructor
 * lays everything out with the rays hidden and the amounts at scale zero, and books both rewards
 * as awaited money. enter() then starts a chain in which each step sets off the next:
 * GiftOpenAction(), showAmounts(), CollectReward() and close().
 */
#include "teams/fb_login_gift.h"

#include "foundation/effects/fly_effects.h"
#include "foundation/effects/gift_box.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/awaited_money.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "teams/login_reward.h"

namespace {

constexpr Vec2 insideTheBox{569, 280};

// The plate is anchored at its lower right corner, so it grows up and to the left from there when
// showAmounts() scales it from 0 to 1.
Node* createAmount(Node* parent, int amount, Vec2 rightEnd) {
    MSSprite* const plate = createTPSprite(parent, "Gift_CounterBG.png", rightEnd, 1);
    plate->setAnchor({1, 0});
    plate->setScale(0);
    writeText(plate, std::to_string(amount), middleOf(plate),
              {.font = fonts::title,
               .size = 28,
               .box = {plate->size().width - 12, plate->size().height - 8},
               .colour = {255, 255, 255}});
    return plate;
}

}  // namespace

FBLoginGift::FBLoginGift() {
    titlePlate_ = picture("Gift_TitleBG.png", {568, 565});
    writeText(titlePlate_, "CONGRATS!", middleOf(titlePlate_) + Vec2{0, 6}, titleLook);
    rays_ = picture("Gift_IconRays.png", insideTheBox);
    rays_->setScale(0.2f);
    rays_->setVisible(false);
    box_ = root()->add(
        std::make_unique<GiftBox>(GiftBoxLook{.foot = {572, 225}, .sparks = {572, 380}, .itemsFrom = insideTheBox}));
    coins_ = box_->addItem("NWGiftIcon1.png", {521, 394}, 0.8f);
    diamonds_ = box_->addItem("NWGiftIcon2.png", {621, 394}, 0.8f);
    amounts_ = {createAmount(root(), loginCoins, {516, 407}), createAmount(root(), loginDiamonds, {616, 407})};
    text("Facebook Login Reward", {568, 160},
         {.font = fonts::title, .size = 44, .box = {560, 55}, .colour = {255, 255, 255}});
    // These are the same constants that the plates show, so the sum booked and the sum on display
    // can't differ.
    awaitedCoins.add(loginCoins, *this);
    awaitedDiamonds.add(loginDiamonds, *this);
    countersInCorner();
}

void FBLoginGift::enter() {
    PopupEntry(dimmer(), root());
    PopupItemEntryScale(titlePlate_, 0.3f, 1);
    PopupItemEntryShow(box_, 0.3f);
    after(0.5f, [this] { GiftOpenAction(); });
}

float FBLoginGift::leave() { return PopupExit(dimmer(), this); }

void FBLoginGift::GiftOpenAction() {
    box_->GiftOpenAction([this] {
        playSound("gift box open_qv.mp3", false);
        playSound("gift sparkle_qv.mp3", false);
        // The rays grow from 0.2 to 2 while they rise out of the box; the amounts wait for the end
        // of this motion.
        const Motion rise = both(scaleTo(2, 0.4f), moveTo(GiftBox::above, 0.4f)).eased(Ease::SineOut);
        rays_->run(seq(show(), rise, call([this] { showAmounts(); })));
    });
}

void FBLoginGift::showAmounts() {
    // The pulse has no end of its own. The separate timers go on beside it: 2 seconds until
    // collecting, then 2 more until the window closes.
    rays_->run(forever(seq(scaleTo(1.5f, 1), scaleTo(1.8f, 1))));
    for (Node* const amount : amounts_) amount->run(scaleTo(1, 0.5f));
    after(2, [this] { CollectReward(); });
}

// The closing is timed from the start of the two effects, which don't report their end here, so a
// longer effect needs a longer delay.
void FBLoginGift::CollectReward() {
    CoinAddEffectNEW(coins_, this);
    DiamondAddEffectNEW(diamonds_, this);
    after(2, [this] { close(); });
}
