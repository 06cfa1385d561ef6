/*
 * Halts the run after the empty gift. Giving up closes the plates without a claim; paying diamonds
 * or watching a video both lead to goOn, which deals the round again and closes this window. The
 * video button is there only while the run still has its video.
 */
#include "events/pick_a_plate/pick_plate_fail_popup.h"

#include "events/pick_a_plate/pick_plate_pa_popup.h"
#include "events/pick_a_plate/plate_looks.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"

namespace {

constexpr float buttonsY = 50;
constexpr Size smallButton{219, 84};

Motion throb() { return seq(scaleTo(1.1f, 0.1f), scaleTo(1, 0.1f)); }

}  // namespace

PickPlate_FailPopup::PickPlate_FailPopup(PickPlate_PAPopup& plates) : plates_(plates) {
    addEmptyPlate();
    addPlatesSummary(root(), {.at = {567, 424},
                              .title = "Game Over",
                              .heading = "You got the empty gift!",
                              .headingLook = {fonts::button, 32, {450, 32}, {173, 68, 24}},
                              .advice = "Rewards will be lost if you give up!"});
    // Decides the layout: three buttons at x 310, 567 and 826 with the video, or two at 415 and
    // 710 without it.
    const bool withVideo = isPlatesVideoAvailable();
    giveUp_ = button("Sc9Pop_RedBTN.png", {withVideo ? 310.0f : 415.0f, buttonsY}, "Give up",
                     [this] { plates_.close(); }, {.size = smallButton});
    paid_ = addPaidPlayButton(root(), {withVideo ? 567.0f : 710.0f, buttonsY}, platesContinuePrice(), {13, 94, 16});
    // A payment that fails changes nothing here, so the popup stays open for another answer.
    const Reaction pay = [this] {
        if (payDiamonds(platesContinuePrice(), paid_, {shortOfDiamondsToPlay})) goOn();
    };
    onTap(paid_, pay, atOnce);
    if (withVideo) addVideoButton();
    countersInCorner();
}

void PickPlate_FailPopup::addEmptyPlate() {
    picture("PPE_FailFoodRays.png", {568, 187})->run(forever(rotateBy(-360, 7)));
    picture("PPE_FailFood.png", {568, 177})->run(forever(seq(wait(2), throb())));
}

void PickPlate_FailPopup::addVideoButton() {
    Node* const video = createButton(root(), "Sc9Pop_BlueBTN.png", {826, buttonsY}, "Play",
                                     {.size = smallButton, .outline = Colour{6, 60, 99}});
    captionOf(video)->setBox({90, 40});
    captionOf(video)->setPosition(85, 42);
    Node* const camera = createTPSprite(video, "PPE_FailAdsIcon.png", {170, 42});
    // Throb and tilt both take 0.2 seconds, so the camera is upright and at its own size again
    // before it rests.
    camera->run(forever(seq(both(throb(), seq(rotateTo(-5, 0.05f), rotateTo(5, 0.1f), rotateTo(0, 0.05f))), wait(2))));

    // The video is marked as used before the run goes on, and the two buttons that remain close
    // the gap. Only the reset at the start of a run brings it back.
    const Reaction watched = [this, video] {
        usePlatesVideo();
        video->setVisible(false);
        giveUp_->setPosition(440, buttonsY);
        paid_->setPosition(695, buttonsY);
        goOn();
    };
    onTap(
        video, [this, watched] { watchVideo("PPEventAdPlay", watched); }, atOnce);
}

// The popup is busy from here to its end, so it is answered once.
void PickPlate_FailPopup::goOn() {
    // The round has not been raised, and a continued deal holds no empty gift, so the player is
    // sure of a gift in the round that failed.
    const auto deal = [this] {
        plates_.resetPlates(true);
        close();
    };
    root()->run(seq(wait(1), call(deal)));
}
