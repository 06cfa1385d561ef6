/*
 * Gives six events their chance to start, one after the other and within one OneFlush, and tells
 * whether an event has something waiting for the player. The answer comes from the event's own
 * tests and changes nothing here.
 */
#include "events/activation.h"

#include "engine/engine.h"
#include "events/aquarium/orders.h"
#include "events/delivery_box/pots.h"
#include "events/dice_board/dice_board.h"
#include "events/event_registry.h"
#include "events/ice_cream/flowers.h"
#include "events/pick_a_plate/plate_run.h"
#include "events/signature_dish/ingredients.h"

namespace {

void activateRDEvent() { startEventIfDue(event::diceBoard, startDiceBoard); }

}  // namespace

void activateEvents() {
    const OneFlush together;
    activateSDishEvent();
    activateDBEvent();
    activateBPEvent();
    activateRDEvent();
    activatePPEvent();
    activateMEvent();
}

bool isEventExclamation(int id) {
    switch (id) {
        case event::signatureDish:
            return isAnyIngredientGiftReady();
        case event::deliveryBox:
            return isAnyPotFull();
        case event::iceCream:
            return isNextIceCreamBoxReady();
        case event::diceBoard:
            // The dice and the aquarium must also pass isEventActive; the other three rest on
            // their own test alone. An id that isn't listed answers no.
            return canRollDice() && isEventActive(id, true);
        case event::aquarium:
            return hasEveryAquariumItem() && isEventActive(id, true);
        default:
            return false;
    }
}
