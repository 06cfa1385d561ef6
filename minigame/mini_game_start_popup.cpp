/*
 * Shows what the running carnival level asks and costs, and leads to its play area. The
 * constructor reads the level into level_, from which the customers, the progress bar and the
 * price are worked out. A free play, a payment and a watched video all end in goToPlay. The video
 * button exists only when play is not free, and then a timer brings it and its lock up to date
 * once a second.
 */
#include "minigame/mini_game_start_popup.h"

#include "engine/engine.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/globals.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "minigame/carnival_progress.h"
#include "minigame/mini_game_play_area.h"

namespace {

constexpr auto videoFlag = "MiniGamePlayWithVideo";
constexpr Colour white{255, 255, 255};
constexpr float buttonsY = 122;
const ButtonLook buttonLook{.size = {234, 72}, .letters = 40, .pace = atOnce};

// Makes room at the right end of a button.
void narrowCaption(Node* button, float width) {
    // The box is placed by its centre, so half the width is added to keep the left edge at 14. A
    // width of 118 gives a centre of 73 and a right edge of 132, short of the diamond at 153.
    captionOf(button)->setBox({width, 50});
    captionOf(button)->setPosition(14 + width / 2, 38);
}

}  // namespace

MiniGame_StartPopup::MiniGame_StartPopup() {
    // The reset has to come before the level is read, or the window would show and charge for the
    // level from before it.
    resetCarnivalOnce();
    level_ = getMiniGameRunningLevel();
    picture("MGS_Popup.png", middle)->setScale(1.15f);
    addTitle();
    addBoard();
    addProgress();
    addPlayButton();
    if (!isCarnivalFree()) addVideoButton();
    closeButton_ = closeButton({915, 560}, "MGS_Close.png");
    // The next play area then begins with the tutorial; startPlay clears the flag again.
    onClosed([] { isMiniGameHintRunning = true; });
}

void MiniGame_StartPopup::addTitle() {
    constexpr Vec2 at{568, 572};
    if (LanguageID == 0) {
        picture("MGS_Title.png", at);
        return;
    }
    text("Food Carnival", at,
         {.size = 40, .box = {300, 50}, .colour = {255, 247, 137}, .outline = {124, 58, 4}, .outlineWidth = 2});
}

void MiniGame_StartPopup::addBoard() {
    const TextLook slogan{.font = fonts::title,
                          .size = 36,
                          .box = {150, 44},
                          .colour = white,
                          .outline = {124, 58, 4},
                          .outlineWidth = 2};
    picture("MGS_Board.png", {608, 370});
    picture("MGS_Character.png", {325, 350});
    text("Play Fast", {505, 475}, slogan);
    picture("MGS_PlaySmall.png", {608, 475});
    text("Win Fast", {711, 475}, slogan);
    text("Serve Atleast", {608, 412}, {.size = 36, .box = {320, 42}});
    picture("MGS_CustomerIcon.png", {565, 345});
    text(std::to_string(MiniGameLevelCharacters(level_)), {650, 345},
         {.font = fonts::title, .size = 44, .box = {80, 55}});
    text("To Win Exciting Rewards", {608, 272}, {.size = 32, .box = {340, 40}, .colour = {82, 82, 82}});
}

void MiniGame_StartPopup::addProgress() {
    MSSprite* const track = picture("MGS_Progress1.png", {852, 360});
    const auto [width, height] = track->size();
    // The bar and the stars use the same partOfCarnival, so the fill reaches a star when the level
    // reaches its milestone. A part of 0.25 fills a quarter of the bar and puts a star a quarter
    // of the way up the track.
    createBar(track, "MGS_Progress2.png", {width / 2, height / 2}, BarFills::upwards)
        ->setPercent(100 * partOfCarnival(level_));
    for (const int milestone : MiniGameWinRatio) {
        createTPSprite(track, "MGS_Progress_Star.png", {width / 2, height * partOfCarnival(milestone)});
    }
}

void MiniGame_StartPopup::addPlayButton() {
    const bool free = isCarnivalFree();
    // A free play has one button at 568. Otherwise this one moves to 436 and the video button
    // stands at 700, so that the pair is still centred on 568.
    playButton_ = button(
        "Sc9Pop_GreenBTN.png", {free ? 568.0f : 436.0f, buttonsY}, free ? "Play" : "Play With", [this] { pay(); },
        buttonLook);
    if (free) return;
    narrowCaption(playButton_, 118);
    createTPSprite(playButton_, "MGS_PlayBtnDiamond.png", {153, 38});
    writeText(playButton_, std::to_string(carnivalPrice(level_)), {197, 38},
              {.font = fonts::button, .box = {50, 44}, .colour = white, .outline = {3, 96, 14}, .outlineWidth = 2});
}

void MiniGame_StartPopup::addVideoButton() {
    constexpr float x = 700;
    videoButton_ = button(
        "Sc9Pop_BlueBTN.png", {x, buttonsY}, "Play With", [this] { watch(); }, buttonLook);
    narrowCaption(videoButton_, 145);
    addVideoButtonEffect(createTPSprite(videoButton_, "MGS2_VideoBtn_Ad.png", {192, 38}));

    lock_ = picture("MGS_VideoTimerPanel.png", {x, buttonsY + 66});
    lock_->run(forever(seq(scaleTo(0.9f, 2), scaleTo(1, 2))));
    const auto [width, height] = lock_->size();
    const TextLook look{.size = 24, .box = {width - 70, 26}, .colour = white};
    createTPSprite(lock_, "MGS_VideoTimerPanel_Lock.png", {32, height / 2});
    writeText(lock_, "Come back in", {width / 2 + 22, height / 2 + 13}, look);
    writeCountdown(lock_, {width / 2 + 22, height / 2 - 13}, look, videoLockLeft, hoursMinutesAndSeconds, "00:00:00");
    // The first call sets the right state without a second's delay. It uses lock_ and
    // videoButton_, so both must be there by now.
    StartTimer();
    every(1, [this] { StartTimer(); });
}

void MiniGame_StartPopup::StartTimer() {
    const bool locked = videoLockLeft() > 0;
    lock_->setVisible(locked);
    enable(videoButton_, !locked);
    // The picture and caption on the button are nodes of their own, so each is tinted along with
    // the button. Opacity is set after enable, which leaves a locked button grey but not
    // see-through.
    std::vector<Node*> parts = videoButton_->childList();
    parts.push_back(videoButton_);
    for (Node* const part : parts) {
        part->setOpacity(255);
        part->setColour(locked ? Colour{150, 150, 150} : white);
    }
}

void MiniGame_StartPopup::enter() {
    dimmer()->setOpacity(255);
    // The video button is left out and stands at full size from the start.
    for (Node* const button : {closeButton_, playButton_}) {
        button->setScale(0);
        button->run(seq(wait(0.25f), scaleTo(1, 0.1f).eased(Ease::BackIn)));
    }
}

void MiniGame_StartPopup::pay() {
    const Checkout straightToShop{.shortText = "", .shopTab = 1, .fliesSlowly = true};
    if (isCarnivalFree()) {
        useFreePlay();
    } else if (!payDiamonds(carnivalPrice(level_), playButton_, straightToShop)) {
        // Without the payment the window stays open and nothing has changed.
        return;
    }
    goToPlay();
}

void MiniGame_StartPopup::watch() {
    settings().setBool(videoFlag, false);
    settings().flush();
    watchVideo(videoFlag, [this] {
        // The lock starts before StartTimer is called, so the button turns grey now and not at the
        // next tick.
        startVideoLock();
        StartTimer();
        goToPlay();
    });
}

void MiniGame_StartPopup::goToPlay() {
    forgetVideo(videoFlag);
    // Two seconds outlast the wait of 0.4 and the fade of 0.2, so a second tap cannot pay or start
    // the level again.
    ignoreTaps(2);
    after(0.4f, [] { stage().fadeTo(MiniGame_PlayArea::createScene(), 0.2f); });
}
