/*
 * Plays a present's opening as a chain of timed steps. The constructor builds everything, cards
 * included, with the button and the second backdrop still unseen; enter pops up the pieces and
 * opens the box, whose end calls reveal, and reveal brings in the button. Collecting sends the
 * cards off and closes the window a second later, which leads to leave.
 */
#include "events/widgets/gift_popup.h"

#include "engine/system.h"
#include "events/widgets/gift_cards.h"
#include "foundation/effects/gift_box.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/outlined_amount.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"
#include "leveldata/confetti.h"

namespace {

// Positions by number of cards, in the order of the gifts. Four gifts use the first four of the
// five places, and a sixth gift would make places.at throw in the constructor.
std::vector<Vec2> placesOf(std::size_t cards) {
    if (cards <= 1) return {{571, 490}};
    if (cards == 2) return {{691, 460}, {451, 460}};
    if (cards == 3) return {{751, 465}, {571, 522}, {391, 465}};
    return {{851, 350}, {751, 435}, {571, 522}, {391, 435}, {291, 350}};
}

}  // namespace

// Members are initialised in the order of their declaration, so the second backdrop joins the root
// before the heading and the box do.
SignatureDish_GiftPopup::SignatureDish_GiftPopup(const std::vector<Gift>& gifts, const std::string& heading)
    : secondDimmer_(createBackdrop(root(), "Complete_PopupBg.png")),
      heading_(text(heading, {568, 600}, {fonts::button, 65, {430, 87}, {255, 255, 255}, {113, 38, 174}, 2})),
      box_(root()->add(std::make_unique<GiftBox>())) {
    secondDimmer_->setOpacity(0);
    countersInCorner();
    Node* const back = box_->pieces().front();
    createTPSprite(back, "Gift_IconRays.png", middleOf(back), -1)->run(forever(seq(scaleTo(1.15f, 1), scaleTo(1, 1))));

    const std::vector<Vec2> places = placesOf(gifts.size());
    for (std::size_t i = 0; i < gifts.size(); ++i) addCard(gifts[i], places.at(i));

    collect_ = button("Sc9Pop_GreenBTN.png", {568, 139}, "Collect", [this] { collect(); },
                      {.size = {230, 80}, .letters = 65, .pace = {0, 1}});
    // Hidden as well as shrunk: reveal starts the pulse at once but makes the button visible only
    // when its first beat is due.
    collect_->setVisible(false);
    collect_->setScale(0);
}

void SignatureDish_GiftPopup::addCard(Gift shown, Vec2 place) {
    Node* const card = box_->addItem(DBGetGiftImage(shown.code), place);
    const Vec2 corner{card->size().width - 20, card->size().height / 2 - 20};
    // Hearts are counted in minutes, so 60 reads "60 Min" and needs a wider box than a plain
    // number.
    if (shown.code == gift::unlimitedHearts) {
        writeOutlinedAmount(card, formatted("%d Min", shown.amount), corner, {.box = {150, 42}});
    } else {
        writeOutlinedAmount(card, std::to_string(shown.amount), corner);
    }
    cards_.push_back({shown, card});
}

void SignatureDish_GiftPopup::enter() {
    PopupIn_SFX();
    PopupJellyEffect(heading_, 0.1f);
    for (Node* const piece : box_->pieces()) PopupJellyEffect(piece, 0.2f);
    // The box waits 1.2 seconds for the pieces to finish popping up. The backdrops are in after
    // 0.4 seconds, and that is when the confetti starts.
    root()->run(seq(wait(1.2f), call([this] { box_->GiftOpenAction([this] { reveal(); }); })));
    dimmer()->run(seq(wait(0.1f), fadeIn(0.3f), call([this] { LevelCompleteParticle(this, 100); })));
    secondDimmer_->run(seq(wait(0.1f), fadeIn(0.3f)));
}

void SignatureDish_GiftPopup::reveal() {
    constexpr float pause = 1.75f;
    playSound("level complete sparkle.mp3", false);
    collect_->run(collectPulse(pause));
    // The same pause as in the pulse, so the button appears just as it begins to grow. The back
    // key is tied to it only now and can't collect before the box is open.
    after(pause, [this] {
        collect_->setVisible(true);
        backKeyPresses(collect_);
    });
}

void SignatureDish_GiftPopup::collect() {
    // The pulse never ends by itself. It is stopped and the scale put back to 1, or the tap effect
    // would begin from the middle of a beat.
    collect_->stopMotions();
    collect_->setScale(1);
    TapEffect(collect_);
    for (const auto& [shown, picture] : cards_) DBAddGifts(shown.code, picture, this);
    // The second's delay leaves the card pictures and this window in place while the gifts set
    // off.
    root()->run(seq(wait(1), call([this] { close(); })));
}

float SignatureDish_GiftPopup::leave() {
    const float seconds = PopupExit(dimmer(), this);
    // PopupExit gets only the window's own dimmer, so the second backdrop is faded here over the
    // same time.
    secondDimmer_->run(fadeOut(seconds));
    return seconds;
}
