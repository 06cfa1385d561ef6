/*
 * Shows the wheel and runs a spin from the tap to the collected prize. The free button and a
 * finished video both end in spin, which draws the result, settles it and only then starts the
 * motion towards it. The motion ends in ShowCollectLayer, and closing the card there makes the
 * window ready for another spin. In between, spinning_ keeps showOffer from changing the offers
 * and hides the close button.
 */
#include "events/lucky_spin/spin_wheel.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "events/widgets/event_title.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/timers.h"
#include "foundation/translation.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/prize_card.h"
#include "foundation/windows/sc9_sprite.h"

namespace {

constexpr auto videoTag = "SpinVideo";
constexpr int segments = static_cast<int>(spinPrizes.size());
constexpr float segmentAngle = 360.0f / segments;
constexpr Vec2 hub{577, 270};
constexpr float prizeRadius = 124, prizeLength = 52;
constexpr Vec2 offerAt{190, 124};

}  // namespace

SpinWheel::SpinWheel() {
    Node* const plate = addEventTitle(root(), "Lucky Spin!", fonts::button);
    plate->setPosition(570, 580);
    close_ = closeButton({1081, 584});
    // This assignment replaces the whole list, so it has to come before createSpin and addOffers,
    // which append to it.
    entries_ = {{plate, 0.3f}, {close_, 0.6f}};
    createSpin();
    addOffers();
    showOffer();
    // Polling swaps the countdown for the video button soon after the wait runs out, without a
    // tap.
    every(0.2f, [this] { showOffer(); });
    awaitSpinVideo();
}

void SpinWheel::createSpin() {
    Node* const back = picture("Spin_BackPart.png", {580, 251});
    wheel_ = picture("Spin_Wheel.png", hub);
    addPrizes();
    Node* const lights = picture("NewSpin2_Light1.png", {580, 270});
    lights->run(forever(play(pictures().animation("NewSpin2_Light%d.png", 1, 2, 0.2f))));
    Node* const cap = picture("Spin_Top.png", hub + Vec2{0, 30}, 1);
    Node* const pointer = picture("Spin_Arrow.png", {578, 438}, 5);
    for (Node* part : {back, wheel_, lights, cap, pointer}) entries_.emplace_back(part, 0.4f);
}

void SpinWheel::addPrizes() {
    const Vec2 centre = middleOf(wheel_);
    for (float angle = 0; const SpinPrize& prize : spinPrizes) {
        Node* const icon = createTPSprite(wheel_, getBoostBIGImageName(prize.item), centre);
        AdjustScale1(icon, prizeLength);
        // The anchor lies below the icon on the wheel's centre, so the rotation carries the icon
        // round the hub. With a height of 52 it is 0.5 - 124 / 52, about -1.88, which puts the
        // icon's middle 124 from the centre. The height must be measured after scaling and before
        // rotating.
        icon->setAnchor({0.5f, 0.5f - prizeRadius / icon->box().size.height});
        icon->setRotation(angle);
        Node* const count =
            writeText(wheel_, std::to_string(prize.count), centre, {fonts::button, 20, {35, 30}, {113, 46, 177}});
        // The same trick with a fixed fraction: the number's middle is two of its own heights from
        // the centre, nearer to the hub than the icon.
        count->setAnchor({0.5f, -1.5f});
        count->setRotation(angle);
        angle += segmentAngle;
    }
}

void SpinWheel::addOffers() {
    const Reaction askForVideo = [this] { watchVideo(videoTag, [this] { spin(Spin::Video); }); };
    videoButton_ = button("Sc9Pop_BlueBTN.png", offerAt, "Watch Ad To Free Spin", askForVideo,
                          {.size = {325, 74}, .letters = 40, .outline = Colour{1, 81, 137}, .pace = {0, 0.5f}});
    captionOf(videoButton_)->setBox({225, 43});
    captionOf(videoButton_)->setPosition(190, 37);
    Node* const camera = createTPSprite(videoButton_, "N1_VideoICON.png", {46, 37});
    camera->setScale(0.8f);
    addVideoButtonEffect(camera);

    cooldown_ = panel("Sc9Pop_Common_BackIMG2.png", {190, 198}, {280, 60});
    createTPSprite(cooldown_, "SpinTimerIcon.png", {10, 30});
    writeLiveText(cooldown_, {153, 26}, {fonts::button, 40, {225, 43}, {127, 62, 50}}, [] {
        return MultiLanguage("Ad Will Be Available In") + " " + minutesAndSeconds(spinCooldownLeft());
    });

    spinButton_ = button("Sc9Pop_GreenBTN.png", offerAt, "Spin", [this] { spin(Spin::Free); },
                         {.size = {214, 75}, .letters = 40, .pace = atOnce});
    // The three share one corner of the window and all get an entry effect; showOffer decides
    // which of them is visible.
    entries_.insert(entries_.end(), {{spinButton_, 0.5f}, {videoButton_, 0.6f}, {cooldown_, 0.6f}});
}

void SpinWheel::showOffer() {
    close_->setVisible(!spinning_);
    if (spinning_) return;
    // A free spin goes before everything else, even while the video is cooling down. Without one,
    // either the countdown or the video button shows, never both.
    const bool free = isFreeSpinAvailable();
    const bool cooling = spinCooldownLeft() > 0;
    spinButton_->setVisible(free);
    cooldown_->setVisible(!free && cooling);
    videoButton_->setVisible(!free && !cooling);
}

// Also one that ended when the wheel was already closed.
void SpinWheel::awaitSpinVideo() {
    awaitVideo(videoTag, [this] { spin(Spin::Video); });
}

void SpinWheel::spin(Spin kind) {
    const int turnedBy = randomInt(0, segments - 1);
    const float turns = static_cast<float>(randomInt(10, 15));
    // The prize is paid before the wheel moves, so the motion and the card only present a result
    // that is already settled.
    settleSpin(kind, turnedBy);
    forgetVideo(videoTag);
    spinning_ = true;
    // Hidden by hand, because showOffer returns early during a spin and leaves the offers as they
    // are.
    videoButton_->setVisible(false);
    showOffer();

    constexpr float swing = 180;
    const float rest = segmentAngle * static_cast<float>(turnedBy);
    // The wheel swings back by 180, then forward to exactly 360 whatever angle it started from:
    // from 72 it goes to -108 and then turns by 468. The long last turn adds the remaining full
    // turns and the rest, so 3 segments and 12 turns end at 4428. Setting the rotation to 108
    // looks the same and keeps the next start angle below 360.
    const Motion turn = seq(rotateBy(-swing, 1).eased(Ease::InOut, 2),
                            both(seq(wait(0.5f), call([] { playSound("wheel spin.mp3", false); })),
                                 rotateBy(360 + swing - wheel_->rotation(), 1).eased(Ease::ExpoIn)),
                            rotateBy(360 * (turns - 1) + rest, 6).eased(Ease::ExpoOut),
                            callWith([rest](Node& wheel) { wheel.setRotation(rest); }), wait(0.3f),
                            call([this, kind, turnedBy] { ShowCollectLayer(kind, prizeAfterTurning(turnedBy)); }));
    wheel_->run(turn);
    // The motion takes 1 + 1 + 6 + 0.3 seconds; the extra tenth keeps taps out until the card has
    // been added.
    ignoreTaps(turn.seconds() + 0.1f);
}

void SpinWheel::ShowCollectLayer(Spin kind, const SpinPrize& prize) {
    const auto fly = [this, kind, prize](Node* from) {
        // settleSpin has already stamped this slot; stamping it again gives the full 300 seconds
        // from the moment of collecting.
        if (kind == Spin::Video) SaveTimeCommon(spinVideoSlot);  // the wait begins only now
        if (prize.item == diamondsItem) return DiamondAddEffect(from, this);
        ItemAddEffect(from, this, getBoosterImage(prize.item), {}, false);
    };
    add(std::make_unique<PrizeCard>(getBoostBIGImageName(prize.item), prize.count, fly), 1000)->onClosed([this] {
        // The flag must fall first, or showOffer would return before it updates the buttons. The
        // wait for a video is set up again because spin forgot the last one.
        spinning_ = false;
        showOffer();
        awaitSpinVideo();
    });
}

void SpinWheel::enter() {
    PopupIn_SFX();
    for (const auto& [part, delay] : entries_) PopupJellyEffect(part, delay);
    dimmer()->run(seq(wait(0.1f), fadeIn(0.3f)));
    ignoreTaps(0.6f);
}

float SpinWheel::leave() {
    // Closing the wheel uses up the occasion, whether or not it was spun.
    endSpinOccasion();
    return PopupExit(dimmer(), this);
}
