/*
 * Builds the small countdown window and queues the whole countdown as one chain of motions on the
 * seconds label. No clock is read: stopping that label's motions stops everything, the payment
 * included.
 */
#include "events/happiness/happiness_timer.h"

#include "foundation/effects/popup_effects.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

HappinessTimer::HappinessTimer(const HappinessGoal& goal, Reaction finished) {
    Node* const back = frame("Sc9Pop_BG.png", {490, 395});
    createSC9Sprite(back, "Sc9Pop_Common_BackIMG.png", middleOf(back, {0, -75}))->setScale9PrefSize({350, 100});
    text(goal.text, {568, 380}, {.font = fonts::light, .box = {350, 175}});
    picture("NWHTTClock.png", {511, 245})->setScale(0.8f);
    seconds_ = text(std::to_string(goal.seconds), {626, 245}, {.size = 40, .box = {120, 41}, .colour = {1, 107, 1}});
    Node* const cross = picture("NWMultiClose.png", {778, 496});
    onTap(
        cross, [this] { close(); }, atOnce);
    backKeyPresses(cross);

    std::vector<Motion> countdown;
    // For a goal of 10 the label starts at 10, shows 9 after one second and 0 after ten; finished
    // follows after eleven.
    for (int left = goal.seconds - 1; left >= 0; --left) {
        countdown.push_back(seq(wait(1), call([this, left] { seconds_->setText(std::to_string(left)); })));
    }
    seconds_->run(seq(seq(countdown), wait(1), call(std::move(finished)), call([this] { remove(); })));
}

float HappinessTimer::leave() {
    // Without this the chain could still reach finished while the window is on its way out, and
    // pay for a goal that was given up.
    seconds_->stopMotions();
    return PopupExit(dimmer(), this);
}
