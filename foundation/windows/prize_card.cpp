/*
 * Shows a prize before pulsing rays, with or without an amount and a button to collect it. The
 * shorter constructor places rays and prize; the longer one builds on it and adds the rest. A tap
 * on the button hands the prize to the caller's function and closes the card half a second later,
 * and leave then shrinks it away.
 */
#include "foundation/windows/prize_card.h"

#include "foundation/effects/popup_effects.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/outlined_amount.h"
#include "foundation/windows/sc9_sprite.h"

PrizeCard::PrizeCard(const std::string& raysPicture, const std::string& prizePicture, Vec2 at)
    : rays_(picture(raysPicture, at)), prize_(picture(prizePicture, at)) {}

PrizeCard::PrizeCard(const std::string& prizePicture, int amount, std::function<void(Node*)> collected)
    : PrizeCard("Gift_IconRays.png", prizePicture, {568, 437}) {
    writeOutlinedAmount(prize_, std::to_string(amount), {prize_->size().width + 20, 10},
                        {fonts::text, 85, 90, {100, 100}, {252, 241, 81}, {195, 57, 7}, 2, 8});
    const Reaction collect = [this, collected = std::move(collected)] {
        // Hiding the button first keeps a second tap from collecting again during the half second
        // before the card closes.
        collect_->setVisible(false);
        collected(prize_);
        after(0.5f, [this] { close(); });
    };
    collect_ = button("Sc9Pop_GreenBTN.png", {568, 208}, "Collect", collect,
                      {.size = {204, 90}, .letters = 40, .pace = {0.3f, 1}});
}

void PrizeCard::enter() {
    dimmer()->run(seq(wait(0.5f), fadeIn(1)));
    rays_->run(forever(seq(scaleTo(1.15f, 1), scaleTo(1, 1))));
    PopupItemEntryScale(prize_, 0.5f, 1);
    // A card made without an amount has no button, and its entrance ends here.
    if (!collect_) return;
    PopupItemEntryScale(collect_, 0.9f, 1);
    // The entrance and the pulse both change the button's scale, so the pulse waits.
    collect_->after(1.1f, [this] { collect_->run(forever(seq(scaleTo(1.1f, 0.2f), scaleTo(1, 0.2f)))); });
    ignoreTaps(1);
}

float PrizeCard::leave() {
    constexpr float shrinking = 0.5f;
    // The dimmer may still be waiting or fading in if the card closes within 1.5 s of entering;
    // that motion would work against the fade-out.
    dimmer()->stopMotions();
    dimmer()->run(fadeOut(0.2f));
    // The card removes itself once it has shrunk, and the returned time is the length of that
    // motion.
    root()->run(seq(scaleTo(0, shrinking).eased(Ease::BounceOut), call([this] { remove(); })));
    return shrinking;
}
