#include "trucks/kitchen/kitchen.h"

#include "engine/engine.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/effects/motions.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/windows/taps.h"
#include "leveldata/goals.h"
#include "leveldata/kitchen_effects.h"
#include "leveldata/kitchen_taps.h"
#include "leveldata/ptglv.h"
#include "leveldata/trucks.h"
#include "levelplay/pt_pa_top_panel.h"
#include "trucks/kitchen/station.h"
#include "trucks/kitchen/station_clock.h"

#include <algorithm>

namespace {
constexpr int neverBurns = 5002;
constexpr int cooksAtOnce = 5003;
constexpr Vec2 bin{1450, 115};  // on the stage, right of every screen

Vec2 middleOf(const Node& node) { return node.worldPoint({node.size().width / 2, node.size().height / 2}); }

bool placeUsable(const Row& row, int index) {
    if (row.item == Row::noItem) return true;
    const Item& item = CMNGetItemDetails(row.item);
    return item.owned() && (item.count.empty() || index < item.places());
}

float cookingSeconds(const Row& row) {
    if (PTGLV::instance().isBoosterEnable(cooksAtOnce)) return 0.1f;
    const auto own = static_cast<float>(CMNGetItemDetails(row.item).cookSeconds());
    if (!isHintAvailable) return own;
    return row.halfTimeToLearn ? own / 2 : 1;
}

int roomFor(const Row& stock) { return stock.holds ? stock.holds : CMNGetItemDetails(stock.item).places(); }

bool holdsReadyDish(const Station& station) { return station.free() && station.visible() && station.getIsItemReady(); }

bool emptyCooker(const Station& cooker) { return cooker.free() && !cooker.getIsItemReady() && !cooker.getIsBurned(); }
}  // namespace

Kitchen::Kitchen(const Plan& plan) : plan_(plan), taps_(*this), tutorial_(*this) {
    play_ = add(std::make_unique<Layer>(), 10);
    after(0.2f, [this] { playMusic(plan_.music); });
    TouchListener& touches = listen({
        .began =
            [this](const Touch& touch) {
                taps_.began(ownPoint(touch.at));
                return true;
            },
        .ended = [this](const Touch& touch) { tapped(ownPoint(touch.at)); },
        .enabled = false,
    });
    after(1, [&touches] { touches.enabled = true; });
}

Kitchen::~Kitchen() { unloadSound(plan_.sounds); }

void Kitchen::checkForHint() { tutorial_.checkForHint(); }

bool Kitchen::setupLine(const Line& line) {
    if (getItemLevel(RunningTruck, line.dish) < 1) return false;
    for (const Row& row : line.rows) {
        std::vector<Station*>& stations = rows_.emplace_back();
        for (int index = 0; index < static_cast<int>(row.places.size()); ++index) {
            const Place& place = row.places[static_cast<std::size_t>(index)];
            Station* const station =
                play_->add(std::make_unique<Station>(row, index, placeUsable(row, index)), place.z);
            StationClock* const clock = play_->add(std::make_unique<StationClock>(), 110);
            clock->setPosition(place.clock);
            station->setClock(clock);
            stations.push_back(station);
            stations_[place.id] = station;
        }
    }
    return true;
}

Station* Kitchen::station(int id) const {
    const auto found = stations_.find(id);
    return found == stations_.end() ? nullptr : found->second;
}

std::vector<Station*> Kitchen::row(int firstId) const {
    for (const std::vector<Station*>& stations : rows_) {
        if (stations.front()->getIdentity() == firstId) return stations;
    }
    return {};
}

void Kitchen::startAutoActions() {
    if (autoStarted_) return;
    autoStarted_ = true;
    for (const std::vector<Station*>& stations : rows_) {
        const Row& machines = stations.front()->row();
        if (machines.kind == Kind::Machine && machines.start == Start::ByItself) startMachines(machines, false);
    }
    for (const Highlight& highlight : plan_.highlights) {
        Station* const shining = station(highlight.station);
        if (shining && getItemLevel(RunningTruck, highlight.item) > 0) HintForItems(this, shining);
    }
}

void Kitchen::tapped(Vec2 at) {
    Station* const hit = stationAt(at);
    if (!hit) return;
    Sound_CommonTap();
    TapEffect(hit);
    if (startAction(*hit)) tutorial_.used(*hit);
}

Station* Kitchen::stationAt(Vec2 at) const {
    for (const Taps& list : plan_.taps) {
        if (Station* const hit = underFinger(list, at)) return hit;
    }
    return nullptr;
}

Station* Kitchen::underFinger(const Taps& list, Vec2 at) const {
    // Stations stand close together: of several under the finger, the one whose middle is nearest is meant.
    Station* hit = nullptr;
    float nearest = 0;
    for (const int first : list.rows) {
        for (Station* const station : row(first)) {
            const bool counts = station->usable() && station->visible() && isTapped(this, station, at);
            if (!counts || !checkForHintTap(station->getIdentity())) continue;
            const float distance = (ownPoint(middleOf(*station)) - at).length();
            if (hit && distance >= nearest) continue;
            hit = station;
            nearest = distance;
        }
    }
    if (!hit || list.takes == Taps::Takes::Hit || (list.takes == Taps::Takes::HitOrReady && holdsReadyDish(*hit)))
        return hit;

    const std::vector<Station*> stations = row(hit->row().places.front().id);
    const auto ready = std::find_if(stations.begin(), stations.end(), [](Station* s) { return holdsReadyDish(*s); });
    if (ready != stations.end()) return *ready;
    return list.takes == Taps::Takes::HitOrReady ? hit : nullptr;
}

// Whether anything came of it.
bool Kitchen::startAction(Station& station) {
    switch (station.row().kind) {
        case Kind::Source:
            return startCookers(station);
        case Kind::Cooker:
            return takeOff(station);
        case Kind::Machine:
            return station.row().start == Start::ByTap && startMachines(station.row(), true);
        case Kind::Topping:
            return useTopping(station);
        case Kind::Holder:
            return serve(station);
    }
    return false;
}

bool Kitchen::serve(Station& holder) {
    if (holder.getIsBusy()) {
        IsDoubleTap = false;
        return false;
    }
    if (holder.row().throwable && holder.layers() && checkIsDoubleTap()) {
        dustbinAction(holder, holder);
        return false;
    }
    if (!panel().ServeCustomer(&holder)) return false;
    taps_.resetDoubleTap();
    resetItem(holder);
    return true;
}

void Kitchen::dustbinAction(Node& food, Station& from) {
    const Vec2 spot = middleOf(food);
    const int z = food.z();
    const auto raise = [&food](float globalZ) {
        food.setGlobalZ(globalZ);
        for (Node* const child : food.childList()) child->setGlobalZ(globalZ);
    };
    Vec2 target = food.parent()->ownPoint(bin);
    if (food.ignoresAnchor()) target -= Vec2{food.size().width / 2, food.size().height / 2};

    from.setIsBusy(true);
    from.clock().stop();
    raise(1);
    food.setZ(100);
    food.stopMotions();
    food.run(seq(both(jumpTo(target, 100, 0.2f), scaleTo(0.5f, 0.2f)), hide(), call([this, &food, &from, raise, z] {
                     raise(0);
                     food.setZ(z);
                     resetItem(from);
                 })));
    after(0.15f, [] { playSound("DUSTBIN THROW_COMMON.mp3", false); });
    after(0.4f, [this, spot] { checkRestriction(Goal::NoDustbin, spot); });
}

void Kitchen::resetItem(Station& station) {
    station.clear();
    station.clock().stop();
    stationCleared(station);
    const Row& row = station.row();
    if (row.kind != Kind::Holder) return;
    playSound(row.emptied, false);
    for (const std::vector<Station*>& stations : rows_) {
        const Row& machines = stations.front()->row();
        const bool fillsIt = machines.kind == Kind::Machine && machines.onto == row.places.front().id;
        if (fillsIt && machines.start == Start::ByItself) startMachines(machines, false);
    }
}

bool Kitchen::startCookers(Station& source) {
    const std::vector<Station*> cookers = row(source.row().feeds);
    if (cookers.empty()) return false;
    bool started = false;
    if (cookers.front()->row().kind == Kind::Machine) {
        started = startMachines(cookers.front()->row(), true);
    } else {
        for (Station* const cooker : cookers) {
            if (!emptyCooker(*cooker)) continue;
            startItemProgress(*cooker, true);
            started = true;
            if (!source.row().feedsAll) break;
        }
    }
    if (started) JumpAllChildNew(&source, 0.01f);
    return started;
}

void Kitchen::startItemProgress(Station& station, bool byTap) {
    const float seconds = cookingSeconds(station.row());
    station.setIsBusy(true);
    station.showCooking(seconds);
    station.showWork(true);
    station.showDoor(true);
    playSound(station.row().starting, false);
    run(KvSoundAction::create(station.row().working, seconds));
    cookingStarted(station, seconds);
    station.clock().cook(seconds, [this, &station, byTap] { cooked(station, byTap); });
}

void Kitchen::cooked(Station& station, bool byTap) {
    const Row& row = station.row();
    const bool mayBurn = row.burns && !isHintAvailable && !PTGLV::instance().isBoosterEnable(neverBurns);
    station.setIsBusy(false);
    station.showWork(false);
    station.showDoor(mayBurn);
    cookingEnded(station);
    if (row.kind == Kind::Machine) {
        ShiftItemToPlate(station);
        station.clear();
    } else if (row.kind == Kind::Topping) {
        station.setPortions(roomFor(row));
    } else {
        station.setIsItemReady(true);
        if (mayBurn) {
            const auto seconds = static_cast<float>(CMNGetItemDetails(row.item).burnSeconds());
            station.showBurning(seconds);
            station.clock().burn(seconds, [this, &station] { burnt(station); });
        }
    }
    tutorial_.done(station, byTap);
}

void Kitchen::burnt(Station& station) {
    station.setIsBurned(true);
    station.showBurnt();
    // On the scene's own time: throwing the food away now doesn't undo that it burned.
    after(0.2f, [this, spot = middleOf(station)] { checkRestriction(Goal::NoBurning, spot); });
}

bool Kitchen::takeOff(Station& cooker) {
    if (cooker.getIsBusy()) IsDoubleTap = false;
    if (!cooker.free() || !cooker.getIsItemReady()) return false;
    if (cooker.getIsBurned()) {
        if (checkIsDoubleTap()) dustbinAction(*cooker.burntFood(), cooker);
        return false;
    }
    if (!ShiftItemToPlate(cooker)) return false;
    resetItem(cooker);
    return true;
}

bool Kitchen::startMachines(const Row& machines, bool byTap) {
    if (machines.reach == Reach::Each) return fillOnOwnClocks(machines);
    const std::vector<Station*> holders = row(machines.onto);
    const auto fits = [&](const Station* holder) { return holder->free() && holder->fitting(machines.food); };
    const auto empty = static_cast<std::size_t>(std::count_if(holders.begin(), holders.end(), fits));
    if (!empty && machines.needsRoom) return false;

    bool started = false;
    const std::vector<Station*> stations = row(machines.places.front().id);
    for (std::size_t i = 0; i < stations.size(); ++i) {
        if (machines.reach == Reach::First && i >= empty) break;
        if (!stations[i]->free()) continue;
        startItemProgress(*stations[i], byTap);
        started = true;
    }
    return started;
}

bool Kitchen::fillOnOwnClocks(const Row& machines) {
    bool started = false;
    const float seconds = cookingSeconds(machines);
    for (Station* const holder : row(machines.onto)) {
        const Food* const food = holder->free() ? holder->fitting(machines.food) : nullptr;
        if (!food) continue;
        started = true;
        holder->setIsBusy(true);
        holder->showCooking(seconds);
        holder->showWork(true);
        run(KvSoundAction::create(machines.working, seconds));
        cookingStarted(*holder, seconds);
        holder->clock().cook(seconds, [this, &machines, holder, food] {
            holder->setIsBusy(false);
            holder->showWork(false);
            showPouring(machines);
            holder->addLayers(food->adds);
        });
    }
    showPouring(machines);
    return started;
}

void Kitchen::showPouring(const Row& machines) {
    const auto busy = [](const Station* holder) { return holder->getIsBusy(); };
    const std::vector<Station*> holders = row(machines.onto);
    const std::vector<Station*> stations = row(machines.places.front().id);
    if (stations.size() == 1) return stations[0]->showWork(std::any_of(holders.begin(), holders.end(), busy));
    for (std::size_t i = 0; i < holders.size(); ++i) stations[i]->showWork(busy(holders[i]));
}

bool Kitchen::useTopping(Station& station) {
    const Row& row = station.row();
    if (station.getIsBusy()) {
        IsDoubleTap = false;
        return false;
    }
    if (row.stock != Stock::Endless && station.portions() == 0) {
        if (row.stock == Stock::Brewed) startItemProgress(station, true);
        return row.stock == Stock::Brewed;
    }
    if (!ShiftItemToPlate(station)) return false;
    if (row.stock != Stock::Endless) station.setPortions(station.portions() - 1);
    JumpAllChildNew(&station, 0.02f);
    return true;
}

int Kitchen::ShiftItemToPlate(Station& from) {
    const Row& source = from.row();
    int reached = 0;
    for (Station* const target : row(source.onto)) {
        if (!target->free()) continue;
        if (target->row().kind == Kind::Topping) {
            if (target->portions() >= roomFor(target->row())) continue;
            target->setPortions(target->portions() + 1);
        } else {
            const Food* const food = target->fitting(source.food);
            if (!food) continue;
            target->addLayers(food->adds, 0.1f * static_cast<float>(reached));
            target->run(plateSquash());
        }
        ++reached;
        if (source.reach == Reach::First) break;
    }
    if (reached) playSound(source.adding, false);
    return reached;
}

void Kitchen::checkRestriction(int kind, Vec2 spot) {
    if (LevelGoalType.size() > 2 && LevelGoalType[2] == kind) panel().SpecialTargetFail(spot);
}
