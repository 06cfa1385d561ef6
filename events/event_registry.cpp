/*
 * Holds the table of side activities and decides when they start and whether they still run. Two
 * saved facts work together for a timed event: a flag that the player has met it, and a timer in
 * its slot. startEventIfDue sets both after the caller's reset, while introduceEventIfDue sets the
 * flag alone.
 */
#include "events/event_registry.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/ice_cream/flowers.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/progress/timers.h"
#include "leveldata/progress.h"

#include <algorithm>

namespace {

constexpr int day = 24 * 3600;

struct Entry {
    int id = 0;
    const char* icon = "";
    int firstTrucks = 3;
    int slot = 0;
    int length = 0;
    const char* trucksSeenKey = "";
    bool (*wonAll)() = nullptr;
};

constexpr Entry entries[] = {
    {event::signatureDish, "AllEventListScroll_IconSDish.png", 4, signatureDishSlot, 6 * day, "SDishActivateTruck",
     isDishCooked},
    {event::tournament, "AllEventListScroll_IconChefTRM.png", 5, tournamentSlot, 20 * day},  // goes by the calendar
    {event::deliveryBox, "AllEventListScroll_IconChefDB.png", 3},
    {event::levels, "AllEventListScroll_IconLevel.png", 3},
    {event::miniGame, "AllEventListScroll_IconMinigame.png", 3},
    {event::iceCream, "AllEventListScroll_IconBPEvent.png", 6, iceCreamSlot, 25 * day, "BPEventActivateTruck",
     isIceCreamDone},
    {event::diceBoard, "AllEventListScroll_IconRDEvent.png", 7, diceBoardSlot, 20 * day, "RDEventActivateTruck"},
    {event::pickPlate, "AllEventListScroll_IconPPEvent.png", 8},
    {event::aquarium, "AllEventListScroll_IconMEvent.png", 9, aquariumSlot, 6 * day, "MEventActivateTruck"},
};

// An unknown id gives a default entry: no icon, three trucks and slot 0, which counts as having no
// timer.
Entry entryOf(int id) {
    const auto found = std::ranges::find(entries, id, &Entry::id);
    return found == std::end(entries) ? Entry{} : *found;
}

std::string activeKey(int id) { return formatted("IsEvent%d_Activated", id); }

bool isRunning(int id) {
    // The mini game has no slot in the table, so it must be tested before the rule that slot 0 is
    // always running.
    if (id == event::miniGame) return settings().getInt("MiniGame_Button_TotalSeconds") > 0;
    return eventTimerSlot(id) == 0 || getTimerStatus(eventTimerSlot(id));
}

}  // namespace

bool isEventActive(int id, bool withTimer) {
    return settings().getBool(activeKey(id)) && (!withTimer || isRunning(id));
}

void setEventActive(int id, bool active) {
    settings().setBool(activeKey(id), active);
    settings().flush();
}

int GetEventUnlockTruckNum(int id) { return entryOf(id).firstTrucks; }
std::string GetEventIconImage(int id) { return entryOf(id).icon; }
int eventTimerSlot(int id) { return entryOf(id).slot; }

double eventTimeLeft(int id) {
    const Entry entry = entryOf(id);
    // Here 0 also stands for an event without an end, so it doesn't mean that the event is over.
    if (entry.slot == 0) return 0;
    // A won event is asked about with a length of 0, so no time is left, however recently it
    // began.
    return timeLeft(entry.slot, entry.wonAll && entry.wonAll() ? 0 : entry.length);
}

void startEventIfDue(int id, const std::function<void()>& reset) {
    const Entry entry = entryOf(id);
    const int trucks = getReachTruckGlobal();
    const OneFlush together;
    // The dice board needs 7 trucks. If it ends while the player is still at 7, the saved count is
    // 7 too, and it waits for the eighth.
    if (eventTimeLeft(id) <= 0 && trucks >= entry.firstTrucks && trucks != settings().getInt(entry.trucksSeenKey)) {
        reset();
        SaveTimeCommon(entry.slot);
        setEventActive(id, true);
    }
    // Saved whether or not the event started. A truck reached while it runs is thereby used up:
    // with 8 saved during the run, the next start needs 9.
    settings().setInt(entry.trucksSeenKey, trucks);
    settings().flush();
}

void introduceEventIfDue(int id) {
    if (getReachTruckGlobal() >= GetEventUnlockTruckNum(id)) setEventActive(id, true);
}
