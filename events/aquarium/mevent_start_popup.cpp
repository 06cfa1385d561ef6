/*
 * Builds the invitation with its tank, countdown and Play button, and leads from there to the
 * board. Play saves that the aquarium has started and then asks the map around this window to open
 * the aquarium popup.
 */
#include "events/aquarium/mevent_start_popup.h"

#include "events/aquarium/orders.h"
#include "events/aquarium/tanks.h"
#include "events/event_registry.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"

MEvent_StartPopup::MEvent_StartPopup() {
    constexpr Colour brown{161, 104, 63};
    picture("MEventStartPopup.png", middle);
    text("Aquarium", {583, 553}, {fonts::button, 50, {262, 49}, {255, 255, 255}, {178, 42, 4}, 2});
    closeButton({950, 526});
    picture("MEventStartTree1.png", {65, 65})->setAnchor({});
    picture("MEventStartTree2.png", {908, 99})->setAnchor({});
    addStartTank(root());
    text("Win levels to prepare and get exciting rewards!", {768, 398},
         {.size = 35, .box = {302, 130}, .colour = brown});

    Node* const timer = picture("MEventStartTimerBG.png", {759, 276});
    // Passed as a function rather than a number, so the remaining time can be asked for again.
    const auto left = [] { return eventTimeLeft(event::aquarium); };
    writeCountdown(timer, {92, timer->size().height / 2}, {.size = 40, .box = {100, 35}, .colour = brown, .bold = true},
                   left, daysOrHours, "00:00")
        ->setAnchor({0, 0.5f});

    button("Sc9Pop_GreenBTN.png", {568, 121}, "Play", [this] { start(); },
           {.size = {230, 90}, .letters = 50, .outline = Colour{13, 94, 16}})
        ->setIdentity(hint::aquariumStart);
}

// While a walk-through hint is running the usual entrance is skipped and the dimmer is set to full
// opacity directly.
void MEvent_StartPopup::enter() {
    if (!WalkThroughHint::running()) return Window::enter();
    dimmer()->setOpacity(255);
}

void MEvent_StartPopup::start() {
    // Saved before the map is looked for, so the start counts even when no map is around to open
    // the board.
    startAquarium();
    if (Hub* const map = Hub::around(*this)) map->OpenPopup(popup::aquarium);
}
