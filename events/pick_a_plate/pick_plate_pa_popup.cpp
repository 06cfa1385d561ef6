/*
 * Plays the run round by round. A tap opens all four plates; a gift is added to the run and flies
 * to the grid, and then new plates are dealt, while the empty gift brings up the fail popup, which
 * calls resetPlates itself if the run goes on. The round is kept in plate_run, so it must be
 * raised before the next deal, which reads it from there.
 */
#include "events/pick_a_plate/pick_plate_pa_popup.h"

#include "engine/clip.h"
#include "events/pick_a_plate/gift_plate.h"
#include "events/pick_a_plate/pick_plate_exit_popup.h"
#include "events/pick_a_plate/pick_plate_fail_popup.h"
#include "events/pick_a_plate/pick_plate_win_popup.h"
#include "events/pick_a_plate/plate_deal.h"
#include "events/pick_a_plate/plate_gift_grid.h"
#include "events/pick_a_plate/plate_looks.h"
#include "events/pick_a_plate/plate_run.h"
#include "events/pick_a_plate/round_track.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

PickPlate_PAPopup::PickPlate_PAPopup() : pool_(platesPool()) {
    // Has to come before the rest: the deal, the grid and the track all read the stored run and
    // would show the previous one. The pool is filled once, above, and serves every deal of this
    // run.
    PPEventResetValues();
    addPlates();
    addRewardBox();  // its Exit reaches over the plates, and answers first
    addTrack();
}

void PickPlate_PAPopup::addRewardBox() {
    addPlatesFrame(root(), {496, 432}, {877, 355}, "Pick Your Gift", 5);
    panel("Sc9Pop_LBScrollClip.png", {386, 417}, {580, 205});
    Clip* const clip = root()->add(std::make_unique<Clip>(MSSprite::create("PPE_PARewardBoxClip.png")));
    clip->setAlphaThreshold(0.7f);
    clip->setPosition(390, 416);
    rewards_ = clip->add(std::make_unique<PlateGiftGrid>(Size{578, 200}, 93, 70));
    rewards_->setPosition(-289, -99);

    text("Exit to claim rewards", {795, 455}, {.size = 44, .box = {180, 80}});
    backKeyPresses(button("Sc9Pop_RedBTN.png", {791, 349}, "Exit", [this] { show<PickPlate_ExitPopup>(); },
                          {.size = {214, 92}, .letters = 40, .outline = Colour{23, 90, 0}, .pace = {0, 2}}));
}

void PickPlate_PAPopup::addPlates() {
    constexpr int inFront = 1;
    picture("PPE_PARewardBox.png", {495, 41}, inFront);
    const PlateDeal deal = dealPlates(pool_, false);
    // The plates stand 230 apart, at x 161, 391, 621 and 851.
    for (std::size_t i = 0; i < plates_.size(); ++i) {
        GiftPlate* const plate = plates_[i] = root()->add(std::make_unique<GiftPlate>(deal[i]), inFront);
        plate->setPosition(161 + 230 * static_cast<float>(i), 78);
        onTap(
            plate->touchArea(), [this, plate] { plateOpenEffect(*plate); }, atOnce);
    }
    plates_.front()->touchArea()->setIdentity(hint::firstPlate);
}

void PickPlate_PAPopup::addTrack() {
    Node* const jackpot = picture("PPE_PALevelJacpotTag.png", {1049, 571});
    const Vec2 centre = middleOf(jackpot);
    writeText(jackpot, "Jackpot Round", centre + Vec2{0, 20},
              {.font = fonts::button, .size = 25, .box = {125, 50}, .colour = {203, 113, 64}, .bold = true});
    writeText(jackpot, std::to_string(platesJackpotRound), {centre.x, 23},
              {fonts::button, 40, {120, 40}, {195, 75, 11}});
    track_ = root()->add(std::make_unique<RoundTrack>(), 5);
    track_->setPosition(1052, 267);
    track_->showRound(PPEventGetLevel());
}

void PickPlate_PAPopup::resetPlates(bool continued) {
    const PlateDeal deal = dealPlates(pool_, continued);
    for (std::size_t i = 0; i < plates_.size(); ++i) {
        // The plate that held the empty gift stays open and out of play while the other three get
        // new gifts; its share of the deal goes unused. The next deal that is not continued closes
        // it again with the rest.
        if (continued && plates_[i]->gift() == emptyGift) {
            plates_[i]->clearAway();
        } else {
            plates_[i]->closeOver(deal[i]);
        }
    }
    track_->showRound(PPEventGetLevel());
    // The old gifts need 0.43 seconds to shrink and be swapped. A tap before that would open a
    // plate whose gift is still on its way out.
    ignoreTaps(0.5f);
}

void PickPlate_PAPopup::plateOpenEffect(const GiftPlate& picked) {
    playSound("OFFER POPUP SPARKLE.mp3", false);
    for (GiftPlate* const plate : plates_) plate->open(plate == &picked);
    if (picked.gift() != emptyGift) return rewardAddEffect(picked);
    root()->run(seq(wait(0.8f), call([this] { show<PickPlate_FailPopup>(); })));
}

void PickPlate_PAPopup::rewardAddEffect(const GiftPlate& plate) {
    // A copy, because the steps below run long after this call and must all speak of the same
    // gift.
    const Gift gift = plate.gift();
    // Runs at 0.95 seconds, just after the picked gift has reached full size at 0.9. From here the
    // stored sum includes the gift, while the grid holds back the new total until it arrives.
    const auto setOut = [this, gift, &plate] {
        PPEventINCGiftCollected(gift.code, gift.amount);
        PPEventINCLevel();
        ItemAddEffect2(plate.reward(), root(), DBGetGiftImage(gift.code), rewards_->makeRoomFor(gift.code), false);
    };
    // The round was raised when the gift set out, so it is the gift of round 39 that reaches 40
    // and brings up the claim.
    const auto arrive = [this, gift] {
        rewards_->showTotal(gift.code);
        if (PPEventGetLevel() == platesJackpotRound) show<PickPlate_WinPopup>();
    };
    root()->run(
        seq(wait(0.95f), call(setOut), wait(0.85f), call(arrive), wait(0.5f), call([this] { resetPlates(false); })));
}

float PickPlate_PAPopup::leave() { return vanish(); }
