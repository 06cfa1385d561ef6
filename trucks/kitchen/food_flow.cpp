// The kitchen's way of food: from a source to the fire, and from there, a machine or a bowl onto a holder.

#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "leveldata/goals.h"
#include "leveldata/item.h"
#include "leveldata/kitchen_taps.h"
#include "leveldata/ptglv.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/kitchen/station.h"
#include "trucks/kitchen/station_clock.h"

#include <algorithm>

namespace {
using Phase = Station::Phase;

// The booster comes before the lesson: food of 8 s takes 0.1 s with it, otherwise 4 s or 1 s in a
// lesson, and 8 s outside of one.
float cookingSeconds(const Row& row) {
    if (PTGLV::instance().isBoosterEnable(booster::instaCook)) return 0.1f;
    const auto own = static_cast<float>(itemDetails(row.item).cookSeconds());
    if (!isHintAvailable) return own;
    return row.halfTimeToLearn ? own / 2 : 1;
}

// A cooker with a finished dish is no longer busy, so its ready flag has to be asked as well.
bool emptyCooker(const Station& cooker) { return cooker.free() && !cooker.getIsItemReady(); }

int mostReached(const Row& row) {
    constexpr int all = 99;
    if (row.reach == Reach::First) return 1;
    return row.reach == Reach::AsManyAsPlaces ? itemDetails(row.item).places() : all;
}
}  // namespace

// Returns whether anything began to cook. A row that isn't set up comes back empty from row() and
// ends it here, before front() is used.
bool Kitchen::startCookers(Station& source) {
    const Row& tray = source.row();
    const std::vector<Station*> cookers = row(tray.feeds);
    if (cookers.empty()) return false;
    bool started = false;
    if (cookers.front()->row().kind == Kind::Machine) {
        started = startMachines(cookers.front()->row(), true, &tray);
    } else {
        for (Station* const cooker : cookers) {
            if (!emptyCooker(*cooker)) continue;
            startItemProgress(*cooker, true, &tray);
            started = true;
            // Cookers that were skipped don't count: without feedsAll, one tap fills the first
            // empty cooker behind them.
            if (!tray.feedsAll) break;
        }
    }
    if (started) source.hop();
    return started;
}

void Kitchen::startItemProgress(Station& station, bool byTap, const Row* source) {
    station.setSource(source);
    startSounds(station);
    const bool mayBurn = station.row().burns && !isHintAvailable;  // never what began to cook in a lesson
    // mayBurn is settled now and kept in the callback, so a lesson that ends while the food cooks
    // changes nothing for it.
    startClock(station, station.row(), [this, &station, byTap, mayBurn] { cooked(station, byTap, mayBurn); });
}

void Kitchen::startSounds(const Station& maker) {
    const Row& row = maker.row();
    playSound(row.starting, false);
    // Runs on the kitchen, not on the station. With 5 s of cooking and a range from 0.2 to 1 the
    // hum begins after 1 s and lasts 4 s.
    run(sounding(maker.hum(), row.heard.from, row.heard.to)({.seconds = cookingSeconds(row), .at = {}}));
}

// The maker gives the time: the station's own row, or the machines over a holder.
void Kitchen::startClock(Station& station, const Row& maker, std::function<void()> done) {
    // Worked out once, so that the phase, the effects and the clock go by the same time.
    const float seconds = cookingSeconds(maker);
    station.setIsBusy(true);
    station.enter(Phase::Cooking, seconds);
    cookingStarted(station, seconds);
    station.clock()->setVisible(!isHintAvailable || !plan_.lessonsHideRings);
    station.clock()->cook(seconds, std::move(done));
}

void Kitchen::cooked(Station& station, bool byTap, bool mayBurn) {
    const Row& row = station.row();
    // Busy ends before the branches below, which hand the station on in its next state.
    station.setIsBusy(false);
    playSound(row.ending, false);
    if (row.kind == Kind::Machine) {
        cookingEnded(station);
        // Has to come before clear(), which empties the machine. Holders are looked for now, not
        // when the machine started.
        ShiftItemToPlate(station);
        station.clear();
    } else if (row.kind == Kind::Topping) {
        station.enter(Phase::Empty);
        station.setPortions(station.room());
        cookingEnded(station);
    } else {
        // Needs both answers: that of the start, about the lesson, and that of this moment, about
        // the booster.
        const bool burns = mayBurn && !PTGLV::instance().isBoosterEnable(booster::noBurn);
        const auto seconds = static_cast<float>(itemDetails(row.item).burnSeconds());
        station.setIsItemReady(true);
        station.enter(burns ? Phase::Burning : Phase::Done, seconds);
        cookingEnded(station);
        if (burns) startBurning(station, seconds);
    }
    tutorial_.done(station, byTap);
}

void Kitchen::startBurning(Station& station, float seconds) {
    station.clock()->setVisible(true);
    station.clock()->burn(seconds, [this, &station] { burnt(station); });
}

void Kitchen::spareFood(float seconds) {
    for (const std::vector<Station*>& stations : rows_) {
        for (Station* const station : stations) {
            // Lengthens, but doesn't shorten: with 5 s, food that has 2 s left gets 5 s, and food
            // that has 7 s left keeps them.
            if (!station->burning() || station->clock()->secondsLeft() >= seconds) continue;
            station->burnAnew(seconds);
            startBurning(*station, seconds);
        }
    }
}

void Kitchen::burnt(Station& station) {
    // The ready flag isn't taken back here; takeOff() asks for it first and gets to burnt food
    // only past that question.
    station.setIsBurned(true);
    station.enter(Phase::Burnt);
    checkRestriction(Goal::NoBurning, station, 0.2f);
}

bool Kitchen::takeOff(Station& cooker) {
    if (cooker.getIsBusy()) {
        IsDoubleTap = false;
        return false;
    }
    if (!cooker.getIsItemReady()) {
        if (cooker.row().start == Start::ByTap) startItemProgress(cooker, true);
        // startItemProgress() makes the cooker busy, so this is true just when the tap has started
        // it.
        return cooker.getIsBusy();
    }
    if (cooker.getIsBurned()) {
        // The first tap on burnt food does nothing. The result is false even when the food is
        // thrown away, so the tutorial doesn't count it as a use.
        if (checkIsDoubleTap()) dustbinAction(cooker.row().thrownWhole ? cooker : cooker.burntFood(), cooker);
        return false;
    }
    // Without a holder that has room the dish stays on the cooker, and a later tap can try again.
    if (!ShiftItemToPlate(cooker)) return false;
    resetItem(cooker);
    return true;
}

void Kitchen::refill(const Row& emptied) {
    for (const std::vector<Station*>& stations : rows_) {
        const Row& machines = stations.front()->row();
        // A machine names its target row by the id of that row's first place, hence the comparison
        // with places.front().
        const bool fillsIt = machines.kind == Kind::Machine && machines.onto == emptied.places.front().id;
        if (fillsIt && machines.start == Start::ByItself) startMachines(machines, false);
    }
}

bool Kitchen::startMachines(const Row& machines, bool byTap, const Row* source) {
    if (machines.reach == Reach::Each) return fillOnOwnClocks(machines, byTap);
    // A source may bring its own food and its own target row; where it doesn't, those of the
    // machines hold.
    const std::vector<Food>& foods = source && !source->food.empty() ? source->food : machines.food;
    const std::vector<Station*> targets = row(source && source->onto ? source->onto : machines.onto);
    const auto empty = std::ranges::count_if(targets, [&](const Station* target) { return target->hasRoom(foods); });
    if (!empty && machines.needsRoom) return false;

    bool started = false;
    for (Station* const machine : row(machines.places.front().id)) {
        // Such a machine fills one holder, so no more start than there are holders with room: with
        // two, machines 0 and 1 may start and machine 2 ends the loop. Machine 0 is exempt;
        // whether it needs room was settled above.
        if (machines.reach == Reach::First && machine->getIndex() > 0 && machine->getIndex() >= empty) break;
        if (!machine->free()) continue;
        startItemProgress(*machine, byTap, source);
        started = true;
    }
    return started;
}

// Here the clock belongs to the holder and the machine just shows its phase, so one machine can
// serve several holders that end at different times.
bool Kitchen::fillOnOwnClocks(const Row& machines, bool byTap) {
    bool started = false;
    for (Station* const holder : row(machines.onto)) {
        Station& machine = machineOver(*holder, machines);
        // Asks usable() and not free(), since the machine may already be pouring for another
        // holder.
        if (!machine.usable() || !holder->hasRoom(machines.food)) continue;
        machine.enter(Phase::Cooking, cookingSeconds(machines));
        if (!started) startSounds(machine);  // once for all that start together
        startClock(*holder, machines, [this, holder, &machine, byTap] { filled(*holder, machine, byTap); });
        started = true;
    }
    return started;
}

Station& Kitchen::machineOver(const Station& holder, const Row& machines) const {
    // With several machines each stands over the holder of the same index, so there must be no
    // fewer machines than holders. A single one serves them all.
    const std::size_t index = machines.places.size() > 1 ? static_cast<std::size_t>(holder.getIndex()) : 0;
    return *station(machines.places[index].id);
}

void Kitchen::filled(Station& holder, Station& machine, bool byTap) {
    // Must come before the search below, or this holder would count itself as still being filled.
    holder.setIsBusy(false);
    holder.enter(Phase::Done);
    const bool stillPours = std::ranges::any_of(row(machine.onto()), [&](const Station* other) {
        // A holder with layers can be busy too, on its way to the bin, and isn't waiting for this
        // machine.
        return other->getIsBusy() && !other->layers() && &machineOver(*other, machine.row()) == &machine;
    });
    if (!stillPours) machine.enter(Phase::Empty);
    cookingEnded(holder);
    land(holder, machine, 0);
    playSound(machine.row().adding, false);
    tutorial_.done(holder, byTap);
}

bool Kitchen::useTopping(Station& station) {
    const Row& row = station.row();
    if (station.getIsBusy()) {
        IsDoubleTap = false;
        return false;
    }
    if (row.stock != Stock::Endless && station.portions() == 0) {
        if (row.stock == Stock::Brewed) startItemProgress(station, true);
        // An empty brewed topping uses the tap to start the next brew, which counts as an action;
        // other stocks give nothing.
        return row.stock == Stock::Brewed;
    }
    if (!ShiftItemToPlate(station)) return false;
    if (row.stock != Stock::Endless) {
        // One portion goes per tap, however many holders it reached.
        station.setPortions(station.portions() - 1);
        playSound(row.emptied, false);
        refill(row);
    }
    station.hop();
    return true;
}

int Kitchen::ShiftItemToPlate(Station& from) {
    int reached = 0;
    for (Station* const target : row(from.onto())) {
        if (reached == mostReached(from.row())) break;
        // The delay grows with the holders reached, not with those passed over: with 0.1 s apart,
        // three of them get the food after 0, 0.1 and 0.2 s.
        if (target->hasRoom(from.gives())) land(*target, from, from.row().apart * static_cast<float>(reached++));
    }
    if (reached) playSound(from.row().adding, false);
    return reached;
}

void Kitchen::land(Station& target, const Station& from, float delay) {
    target.take(from, delay);
    foodLanded(target, from);
}
