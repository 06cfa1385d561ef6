/*
 * Runs the kitchen scene: sets up the stations of the lines that the player owns, finds the
 * station meant by a tap and starts what its kind does. A tap goes from the touch listener through
 * tapped(), stationAt() and startAction(), and the tutorial hears of it if something came of it.
 * Stations are kept twice, by row in rows_ and by id in stations_; setupLine() fills both, so it
 * has to run before startAutoActions() and before taps can hit anything. Serving, taking off and
 * throwing away all end in resetItem(), which also lets machines fill an emptied holder again.
 */
#include "trucks/kitchen/kitchen.h"

#include "engine/engine.h"
#include "foundation/effects/level_sounds.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/windows/rehearsal.h"
#include "foundation/windows/taps.h"
#include "leveldata/goals.h"
#include "leveldata/kitchen_effects.h"
#include "leveldata/kitchen_taps.h"
#include "levelplay/pt_pa_top_panel.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/kitchen/station_clock.h"

#include <algorithm>
#include <utility>

namespace {
constexpr Vec2 bin{1450, 115};  // on the stage, right of every screen

Vec2 middleOf(const Node& node) { return node.worldPoint({node.size().width / 2, node.size().height / 2}); }

// Has a dish to serve, or a portion to give.
bool isReady(const Station* station) {
    return station->free() && station->visible() && (station->getIsItemReady() || station->portions() > 0);
}

// Dishes that share a place lie on one tray, each at a spot of its own: a finger anywhere on it means all of them.
bool touches(Vec2 finger, const Station& station, const std::vector<Station*>& row) {
    // The station is in its own row, so one that shares its place with no other is tested by its
    // own area.
    return std::ranges::any_of(row, [&](const Station* other) {
        return other->home().at == station.home().at && other->touchArea().contains(finger);
    });
}

std::vector<std::string> soundsOf(const Plan& plan) {
    // Goes through all lines of the plan, also those whose dish the player doesn't own. Names may
    // repeat or be empty.
    std::vector<std::string> sounds = {plan.thrown};
    const auto addThoseOf = [&](const std::vector<Act>& acts) {
        for (const Act& act : acts) sounds.push_back(act.sound);
    };
    for (const Line* const line : plan.lines) {
        for (const Row& row : line->rows) {
            sounds.insert(sounds.end(), {row.starting, row.working, row.ending, row.adding, row.emptied, row.served});
            for (const auto* const acts : {&row.landing, &row.shakes, &row.whenDone}) addThoseOf(*acts);
            for (const Part& part : row.parts) {
                addThoseOf(part.acts);
                addThoseOf(part.work);
            }
        }
    }
    return sounds;
}

// The first picture of the scenery is the farthest.
Node* backdropOf(const Node& scenery) {
    // Searches depth first, so a sprite inside the first child comes before a second child that is
    // a sprite itself.
    for (Node* const part : scenery.childList()) {
        if (dynamic_cast<Sprite*>(part)) return part;
        if (Node* const found = backdropOf(*part)) return found;
    }
    return nullptr;
}

// The kitchen keeps its place at the foot of a tall screen. A picture that was drawn for a lower one grows to its top.
void fillScreen(Node* backdrop) {
    if (!backdrop || backdrop->size().width <= 0 || backdrop->size().height <= 0) return;
    const auto [width, height] = backdrop->size();
    const float above = IPAD_HEIGHT - middleOf(*backdrop).y;
    // Counts on growth from the middle, where half the height has to reach the top. With a screen
    // 1200 high, a middle at 400 and a height of 800, 800 are needed above, which makes 2 * 800 /
    // 800 = 2. The 1 keeps a large picture from shrinking.
    backdrop->setScale(std::max({1.0f, IPAD_WIDTH / width, 2 * above / height}));
}

void lift(Node& node, float globalZ) {
    node.setGlobalZ(globalZ);
    for (Node* const child : node.childList()) lift(*child, globalZ);
}
}  // namespace

Kitchen::Kitchen(const Plan& plan) : plan_(plan), taps_(*this), tutorial_(*this) {
    play_ = add(std::make_unique<Layer>(), 10);
    add(std::make_unique<Props>(StationClock::laterPictures()));
    // Looked up when the motion runs: this constructor adds no scenery of its own that could be
    // searched at once.
    run(call([this] { fillScreen(backdropOf(*this)); }));
    after(0.2f, [this] {
        playMusic(plan_.music);
        preloadSound(soundsOf(plan_));
        preloadSound(getPlayAreaCommonSoundList());
    });
    // The finger going down is noted by taps_, but the station acts when it is lifted.
    TouchListener& touches = listen({
        .began =
            [this](const Touch& touch) {
                taps_.began(ownPoint(touch.at));
                return true;
            },
        .ended = [this](const Touch& touch) { tapped(ownPoint(touch.at)); },
        .enabled = false,
    });
    // Touches count after the first second. The listener is held by reference, so it has to last
    // until then.
    after(1, [&touches] { touches.enabled = true; });
}

Kitchen::~Kitchen() { unloadLevelSounds(); }

void Kitchen::checkForHint() { tutorial_.checkForHint(); }

bool Kitchen::owns(const Line& line) { return line.dish == Line::always || getItemLevel(RunningTruck, line.dish) > 0; }

// What lies under the stations is added before them and what lies over them after. For a dish that
// isn't owned nothing is set up, so station() gives null and row() an empty list for its ids.
bool Kitchen::setupLine(const Line& line) {
    if (!owns(line)) return false;
    decorate(*play_, line.under);
    for (const Row& row : line.rows) {
        std::vector<Station*>& stations = rows_.emplace_back();
        for (int index = 0; const Place& place : row.places) {
            Station* const station = play_->add(std::make_unique<Station>(row, index++), place.z);
            station->dress(*play_);
            stations.push_back(station);
            stations_[place.id] = station;
        }
    }
    decorate(*play_, line.over);
    return true;
}

Station* Kitchen::station(int id) const {
    const auto found = stations_.find(id);
    return found == stations_.end() ? nullptr : found->second;
}

// Finds a row by the id of its first station; the id of a later one gives an empty list.
std::vector<Station*> Kitchen::row(int firstId) const {
    for (const std::vector<Station*>& stations : rows_) {
        if (stations.front()->getIdentity() == firstId) return stations;
    }
    return {};
}

void Kitchen::startAutoActions() {
    // The machines get this start once. Later ones come from refill(), when a holder or a topping
    // has given something away.
    if (autoStarted_) return;
    autoStarted_ = true;
    for (const std::vector<Station*>& stations : rows_) {
        const Row& machines = stations.front()->row();
        if (machines.kind == Kind::Machine && machines.start == Start::ByItself) startMachines(machines, false);
    }
    for (const int id : plan_.highlights) {
        Station* const shining = station(id);
        if (shining && shining->usable()) HintForItems(this, shining);
    }
}

void Kitchen::tapped(Vec2 at) {
    Station* const hit = stationAt(at);
    // A tap beside all stations counts as a change too, so it also breaks up a double tap.
    if (std::exchange(lastTapped_, hit) != hit) IsDoubleTap = false;  // cream, and quickly the glass beside it
    if (!hit) return;
    hit->trace("tapped");
    Sound_CommonTap();
    if (!hit->row().builtIn) TapEffect(hit);
    stationTapped(*hit);
    if (startAction(*hit)) tutorial_.used(*hit);
}

Station* Kitchen::stationAt(Vec2 at) const {
    // The order of the lists is their rank: a hit in an earlier one wins, even if a station of a
    // later one is nearer to the finger.
    for (const Taps& list : plan_.taps) {
        if (Station* const hit = underFinger(list, at)) return hit;
    }
    return nullptr;
}

Station* Kitchen::underFinger(const Taps& list, Vec2 at) const {
    // Stations stand close together: of several under the finger, the one whose middle is nearest is meant.
    const Vec2 finger = worldPoint(at);
    Station* hit = nullptr;
    float nearest = 0;
    for (const int first : list.rows) {
        const std::vector<Station*> stations = row(first);
        for (Station* const station : stations) {
            const bool counts = station->usable() && station->visible() && touches(finger, *station, stations);
            // Stations that the hint rules out are passed over here, so they can't take the tap
            // from a neighbour that is allowed.
            if (!counts || !checkForHintTap(station->getIdentity())) continue;
            const float distance = (station->touchArea().centre() - finger).length();
            // Of two at the same distance the earlier one stays.
            if (hit && distance >= nearest) continue;
            hit = station;
            nearest = distance;
        }
    }
    // Null sends stationAt() on to the next list instead of ending the search.
    if (hit && list.notBusy && hit->getIsBusy()) return nullptr;
    // Hit takes the station as it is; HitOrReady keeps it if it is ready. Otherwise its whole row
    // is searched: a tap on an empty first pan means the third if that is the first ready one.
    if (!hit || list.takes == Taps::Takes::Hit || (list.takes == Taps::Takes::HitOrReady && isReady(hit))) return hit;

    std::vector<Station*> stations = row(hit->row().places.front().id);
    if (list.backwards) std::ranges::reverse(stations);
    const auto ready = std::ranges::find_if(stations, isReady);
    if (ready != stations.end()) return *ready;
    // With nothing ready, HitOrReady falls back to the station under the finger, which can still
    // be started by the tap.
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
    // The double tap is asked for last, so just for a holder that has something to throw. The
    // first of the two taps has already tried to serve.
    if (holder.row().throwable && holder.layers() && checkIsDoubleTap()) {
        dustbinAction(holder, holder);
        return false;
    }
    // Nothing is changed before a customer has taken the dish; otherwise it stays in the holder.
    if (!panel().ServeCustomer(&holder)) return false;
    taps_.resetDoubleTap();
    resetItem(holder);
    playSound(holder.row().served, false);
    TapEffect(&holder);
    return true;
}

void Kitchen::dustbinAction(Node& food, Station& from) {
    from.trace("thrown away");
    // Comes before the flight, because it notes where the food is now.
    checkRestriction(Goal::NoDustbin, food, 0.4f);
    Vec2 target = food.parent()->ownPoint(bin);
    // The place of such a node is its lower left corner: one of 60 by 40 aims 30 to the left and
    // 20 below, so that its middle meets the bin.
    if (food.ignoresAnchor()) target -= Vec2{food.size().width / 2, food.size().height / 2};

    // Busy keeps taps from using the station during the flight, and the stopped clock can't finish
    // or burn food that is on its way out.
    from.setIsBusy(true);
    if (from.clock()) from.clock()->stop();
    // Keeps the present z, so it must be built before setZ(100) below.
    const Motion landed = call([this, &food, &from, z = food.z()] {
        lift(food, 0);
        food.setZ(z);
        resetItem(from);
    });
    lift(food, 1);
    food.setZ(100);
    // Must come before run(), or it would end the flight as well.
    food.stopMotions();
    food.run(seq(both(jumpTo(target, 100, 0.2f), scaleTo(0.5f, 0.2f)), hide(), landed));
    // The flight takes 0.2 s, so the sound comes just before the food lands.
    after(0.15f, [this] { playSound(plan_.thrown, false); });
}

void Kitchen::resetItem(Station& station) {
    // Comes before refill(), which looks for holders with room.
    station.clear();
    if (station.clock()) station.clock()->stop();
    stationCleared(station);
    if (station.row().kind != Kind::Holder) return;
    playSound(station.row().emptied, false);
    refill(station.row());
}

// On the scene's own time: nothing that the player does in between undoes it.
void Kitchen::checkRestriction(int kind, const Node& food, float seconds) {
    // The rule is the third goal of a level, so shorter lists have none. While a report is
    // waiting, further breaches are dropped: two dishes that burn within 0.2 s are reported once.
    if (LevelGoalType.size() < 3 || LevelGoalType[2] != kind || ruleBroken_) return;
    ruleBroken_ = true;
    // The spot is worked out now, since the food may be gone when the panel is told.
    after(seconds, [this, spot = middleOf(food)] {
        ruleBroken_ = false;
        panel().SpecialTargetFail(spot);
    });
}
