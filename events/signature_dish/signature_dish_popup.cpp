/*
 * Runs the event's main window: taps on a slot or on Cook go to the functions that save progress
 * and grant gifts, and reveal shows what they return. The window then redraws from the saved
 * state, removing the old slots and button and building new ones. slots_ stays in ingredient
 * order, so ingredient n is at n - 1. While the walk-through runs, enter lays the introduction
 * over the window instead of playing the entrance.
 */
#include "events/signature_dish/signature_dish_popup.h"

#include "engine/system.h"
#include "events/event_registry.h"
#include "events/signature_dish/dish_introduction.h"
#include "events/signature_dish/dish_stove.h"
#include "events/signature_dish/ingredient_slot.h"
#include "events/signature_dish/ingredients.h"
#include "events/signature_dish/signature_dish_info_popup.h"
#include "events/widgets/event_title.h"
#include "events/widgets/gift_popup.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"
#include "foundation/windows/walk_through_hint.h"

#include <utility>

namespace {

constexpr Vec2 slotPlaces[dishIngredients] = {{292, 373}, {495, 373}, {292, 154}, {495, 154}};
constexpr int abovePopup = 1000;

// Cuts off to whole hours: 100000 s is 27 hours, shown as 1d 3h, and the last hour reads 0d 0h.
std::string daysAndHours(double seconds) {
    const int hours = static_cast<int>(seconds) / 3600;
    return formatted("%dd %dh", hours / 24, hours % 24);
}

}  // namespace

SignatureDish_Popup::SignatureDish_Popup() {
    Node* const board = frame("Sc9Pop_BG.png", {880, 580}, {586, 303});
    panel("Sc9Pop_Common_InnerBox.png", {393, 273}, {415, 455});
    addEventTitle(board, "Signature Dish");
    close_ = closeButton({999, 570});
    MSSprite* const info = picture("SDE_PopupHint.png", {200, 528});
    info->setIdentity(hint::dishInfo);
    onTap(info, [this] { add(std::make_unique<SignatureDish_InfoPopup>(), abovePopup); }, {0, 0.5f});
    addTimer();
    stove_ = root()->add(std::make_unique<DishStove>());
    showIngredients();
    showCookButton();
}

void SignatureDish_Popup::addTimer() {
    Node* const back = picture("SDE_TimerBack.png", {571, 525});
    Node* const clock = createTPSprite(back, "SDE_TimerIcon.png", {-10, back->size().height / 2 + 2});
    // Does two jobs: each call tells the time left and also shows or hides the clock, which
    // disappears once no time remains.
    const auto left = [clock] {
        const double seconds = eventTimeLeft(event::signatureDish);
        clock->setVisible(seconds > 0);
        return seconds;
    };
    writeCountdown(back, middleOf(back), {fonts::button, 25, {80, 25}, {161, 104, 63}}, left, daysAndHours, "Finished");
}

void SignatureDish_Popup::showIngredients() {
    // exchange leaves slots_ empty, so the new slots start again at index 0.
    for (Node* const slot : std::exchange(slots_, {})) slot->remove();
    for (int ingredient = 1; ingredient <= dishIngredients; ++ingredient) {
        IngredientSlot* const slot = root()->add(std::make_unique<IngredientSlot>(ingredient));
        slot->setPosition(slotPlaces[ingredient - 1]);
        slots_.push_back(slot);
        // An opened slot takes no taps, neither for its gift nor for its sources.
        if (isIngredientGiftOpened(ingredient)) continue;
        const Reaction showSources = [this, slot] {
            // Goes through all the slots, so opening one list closes the others.
            for (IngredientSlot* const other : slots_) other->showSources(other == slot);
        };
        onTap(
            slot, [this, ingredient] { openIngredient(ingredient); }, atOnce);
        onTap(slot->findButton(), showSources, atOnce);
    }
}

// Has three outcomes: no button once the dish is cooked, a grey one without a tap while a gift is
// still unopened, and a pulsing green one when all four are open.
void SignatureDish_Popup::showCookButton() {
    if (cook_) cook_->remove();
    if (isDishCooked()) return;
    const bool ready = canCookDish();
    Node* const shown = panel(ready ? "Sc9Pop_GreenBTN.png" : "Sc9Pop_GrayBTN.png", {803, 120}, {278, 86});
    cook_ = shown;
    shown->setZ(2);
    createSC9Sprite(shown, ready ? "SDE_CookBtnGift1.png" : "SDE_CookBtnGift2.png", {278 - 70, 43}, 1);
    const Colour outline = ready ? Colour{6, 95, 0} : Colour{84, 84, 96};
    writeText(shown, "Cook", middleOf(shown, {-30, 0}), {fonts::button, 45, {140, 45}, {255, 255, 255}, outline, 1});
    if (!ready) return shown->setOpacity(250);
    shown->run(forever(seq(scaleTo(1.1f, 0.3f), scaleTo(1, 0.3f))));
    onTap(
        shown, [this] { cook(); }, atOnce);
}

// A slot that isn't ready yields no gifts, and the tap does nothing. Otherwise the tap effect must
// come after showIngredients, which has just replaced the slot it plays on. The gifts appear after
// 0.5 s, when the stove's layers have popped in: that takes 0.2 s, or 0.3 s with the garnish.
void SignatureDish_Popup::openIngredient(int ingredient) {
    const std::vector<Gift> gifts = openIngredientGift(ingredient);
    if (gifts.empty()) return;
    stove_->addToDish(ingredient);
    showIngredients();
    showCookButton();
    TapEffect(slots_.at(static_cast<std::size_t>(ingredient - 1)));
    root()->run(seq(wait(0.5f), call([this, gifts] { reveal(gifts); })));
}

void SignatureDish_Popup::cook() {
    // The capture calls cookDish right here, so the gifts are granted before the 0.2 s wait; just
    // the button's removal and the reveal come after it.
    const auto serve = [this, gifts = cookDish()] {
        showCookButton();
        reveal(gifts);
    };
    root()->run(seq(wait(0.2f), call(serve)));
}

void SignatureDish_Popup::reveal(const std::vector<Gift>& gifts) {
    add(std::make_unique<SignatureDish_GiftPopup>(gifts), abovePopup);
    ignoreTaps(2);
}

void SignatureDish_Popup::enter() {
    if (WalkThroughHint::running()) {
        dimmer()->setOpacity(250);
        add(std::make_unique<DishIntroduction>(), 10);
        return;
    }
    PopupIn_SFX();
    PopupJellyEffect(root(), 0.1f);
    // The slots follow one another at 0.2, 0.3, 0.4 and 0.5 s, then the close button at 0.6 s,
    // which is also how long taps are ignored.
    for (float delay = 0.1f; Node* const slot : slots_) PopupJellyEffect(slot, delay += 0.1f);
    PopupJellyEffect(close_, 0.6f);
    ignoreTaps(0.6f);
    dimmer()->run(seq(wait(0.1f), fadeIn(0.3f)));
}

float SignatureDish_Popup::leave() { return vanish(); }
