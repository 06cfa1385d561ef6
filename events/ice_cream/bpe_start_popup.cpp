/*
 * Lays out the invitation with the event's remaining time and a Start button. Pressing that saves
 * the start and then asks the surrounding hub for the event's own popup, so this window hands over
 * without knowing the next one's class.
 */
#include "events/ice_cream/bpe_start_popup.h"

#include "events/event_registry.h"
#include "events/ice_cream/flowers.h"
#include "events/ice_cream/parlour.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"

BPE_StartPopup::BPE_StartPopup() {
    addParlourWall(root());
    picture("BPE_StartPopupBoard.png", {448, 376});
    closeButton({1090, 601});
    addParlourCounter(root(), {809, 164}, true);
    text("Beat levels to Complete Icecream and get cool rewards!", {450, 360},
         {fonts::text, 50, {305, 142}, {255, 254, 193}, {126, 67, 19}, 2});

    Node* const timer = picture("BPE_StartPopupTimerBack.png", {568, 522}, 1);
    const float half = timer->size().height / 2;
    createTPSprite(timer, "BPE_StartPopupTimerClock.png", {10, half});
    // Passed as a function, so that the clock can ask for the time anew instead of keeping the
    // value from the opening.
    const auto left = [] { return eventTimeLeft(event::iceCream); };
    writeCountdown(timer, {50, half}, {fonts::text, 40, {150, 40}, {139, 53, 20}}, left, daysOrHours, "00:00")
        ->setAnchor({0, 0.5f});

    button("Sc9Pop_GreenBTN.png", {568, 164}, "Start", [this] { start(); },
           {.size = {260, 99}, .letters = 50, .outline = Colour{20, 86, 0}})
        ->setIdentity(hint::iceCreamStart);
}

// The start is saved first, so the popup that opens next already finds the event started. Without
// a hub around this window the event starts all the same, but nothing opens.
void BPE_StartPopup::start() {
    startIceCream();
    if (Hub* const map = Hub::around(*this)) map->OpenPopup(popup::iceCream);
}
