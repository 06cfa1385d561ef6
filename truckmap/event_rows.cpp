/*
 * Holds the table of events for the map's strip, each with the function that opens it. The queries
 * of EventRow send the tournament to its own functions and all other ids to the common event
 * functions, so the strip can treat its rows alike.
 */
#include "truckmap/event_rows.h"

#include "events/activation.h"
#include "events/aquarium/orders.h"
#include "events/event_registry.h"
#include "events/ice_cream/flowers.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "tournament/entrance.h"
#include "tournament/milestones.h"
#include "tournament/standing.h"

namespace {

// After its end an event still opens for a gift that was earned in time.
void openWhileItLasts(Hub& map, int id, int popupId) {
    if (eventTimeLeft(id) > 0 || isEventExclamation(id)) return map.OpenPopup(popupId);
    map.tell("You have finished this event and will open again when you unlock new restaurant.");
}

void openIceCream(Hub& map) {
    // An event that hasn't been started leads to its start popup, under the same time limit as the
    // event itself.
    openWhileItLasts(map, event::iceCream, isIceCreamStarted() ? popup::iceCream : popup::iceCreamStart);
}

void openAquarium(Hub& map) {
    // While a tutorial is running the start popup is chosen, even if the aquarium has already been
    // started.
    const bool playing = isAquariumStarted() && !WalkThroughHint::running();
    openWhileItLasts(map, event::aquarium, playing ? popup::aquarium : popup::aquariumStart);
}

// The delivery box and the plates open without a look at the time left. Lambdas here can't capture
// anything, as they have to convert to plain function pointers.
constexpr EventRow rows[] = {
    {event::deliveryBox, hint::deliveryRow, [](Hub& map) { map.OpenPopup(popup::deliveryBox); }},
    {event::signatureDish, hint::dishRow,
     [](Hub& map) { openWhileItLasts(map, event::signatureDish, popup::signatureDish); }},
    {event::tournament, hint::tournamentRow, openTournament},
    {event::iceCream, hint::iceCreamRow, openIceCream},
    {event::diceBoard, hint::diceRow, [](Hub& map) { openWhileItLasts(map, event::diceBoard, popup::diceBoard); }},
    {event::pickPlate, hint::platesRow, [](Hub& map) { map.OpenPopup(popup::platesStart); }},
    {event::aquarium, hint::aquariumRow, openAquarium},
};

}  // namespace

bool EventRow::isListed() const { return id == event::tournament ? isTournamentListed() : isEventActive(id, false); }
double EventRow::timeLeft() const { return id == event::tournament ? tournamentTimeLeft() : eventTimeLeft(id); }
bool EventRow::callsOut() const { return id == event::tournament ? isAnyMilestoneBoxReady() : isEventExclamation(id); }

// The table lasts as long as the program, so callers may keep references to its rows.
std::span<const EventRow> eventRows() { return rows; }
