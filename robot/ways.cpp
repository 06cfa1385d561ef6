/*
 * Turns the rows of a kitchen into ways, each a food with the stations that yield it and the row
 * that takes it, and tells which station to tap to start or get that food. The ways point into the
 * kitchen's rows and tables and own nothing, so the kitchen must outlive them. The methods look at
 * the stations anew at each call, so a list of ways can be kept while the cooking goes on.
 */
#include "robot/ways.h"

#include "trucks/kitchen/kitchen.h"
#include "trucks/kitchen/station.h"

#include <algorithm>

namespace {
// The first station speaks for its whole row: its identity names the row, and if it isn't usable
// the row counts as absent.
const std::vector<Station*>* usableRow(const Kitchen& kitchen, int id) {
    const auto found =
        std::ranges::find(kitchen.rows(), id, [](const auto& row) { return row.front()->getIdentity(); });
    return found != kitchen.rows().end() && found->front()->usable() ? &*found : nullptr;
}

// The food lists are compared by address, not by content. A cooker therefore counts for the way
// whose list it was started with, even if another way shares the same stations.
bool carries(const Station& cooker, const std::vector<Food>* food) {
    return (cooker.getIsBusy() || cooker.getIsItemReady()) && !cooker.getIsBurned() && &cooker.gives() == food;
}
}  // namespace

const Row& Way::row() const { return stations->front()->row(); }

const Row& Way::targetRow() const { return targets->front()->row(); }

// One food is enough, but all the layers it adds must be among the given ones: with layers 0b011,
// a food adding 0b010 passes and one adding 0b110 doesn't.
bool Way::bringsOneOf(Layers layers) const {
    return std::ranges::any_of(*food, [=](const Food& one) { return !(one.adds & ~layers); });
}

const Station* Way::starter() const {
    const Row& what = row();
    const auto idle = std::ranges::find_if(
        *stations, [](const Station* s) { return s->free() && !s->getIsItemReady() && !s->portions(); });
    if (idle == stations->end()) return nullptr;
    if (what.kind == Kind::Topping) return what.stock == Stock::Brewed ? *idle : nullptr;
    if (what.kind == Kind::Machine) {
        // With Reach::First the machine at index 2 needs more than two targets with room, so that
        // the machines before it have theirs too. Any other machine held to this rule needs one.
        // The machine at index 0 may run without room, unless needsRoom or Reach::Each forbids it.
        const bool onlyForRoom = what.needsRoom || what.reach == Reach::Each || (*idle)->getIndex() > 0;
        if (onlyForRoom && room() <= (what.reach == Reach::First ? (*idle)->getIndex() : 0)) return nullptr;
    }
    if (source) return source;
    return what.start == Start::ByTap ? *idle : nullptr;
}

int Way::onTheFire() const {
    return static_cast<int>(std::ranges::count_if(*stations, [this](const Station* s) { return carries(*s, food); }));
}

const Station* Way::giver() const {
    if (row().kind == Kind::Machine) return nullptr;
    const auto found = std::ranges::find_if(*stations, [this](const Station* s) {
        if (!s->free()) return false;
        return row().kind == Kind::Cooker ? carries(*s, food) : row().stock == Stock::Endless || s->portions() > 0;
    });
    return found == stations->end() ? nullptr : *found;
}

int Way::room() const {
    return static_cast<int>(std::ranges::count_if(*targets, [this](const Station* s) { return s->hasRoom(*food); }));
}

const Station* Way::landsOn() const {
    const auto first = std::ranges::find_if(*targets, [this](const Station* s) { return s->hasRoom(*food); });
    return first == targets->end() ? nullptr : *first;
}

bool Way::fitsEveryDish() const {
    const Station* const holder = landsOn();
    const Food* const next = holder ? holder->fitting(*food) : nullptr;
    return next &&
           std::ranges::all_of(targetRow().recipes, [=](const Recipe& dish) { return dish.layers & next->adds; });
}

std::vector<Way> waysOf(const Kitchen& kitchen) {
    std::vector<Way> ways;
    for (const auto& stations : kitchen.rows()) {
        const Station* const first = stations.front();
        const Row& row = first->row();
        if (!first->usable() || row.kind == Kind::Holder) continue;
        if (row.kind != Kind::Source) {
            // Stations that are fed get their way from the source row that feeds them, so a way of
            // their own would list them twice.
            const bool fed = row.kind == Kind::Cooker ? row.start != Start::ByTap : row.start == Start::BySource;
            if (!fed) ways.push_back({&stations, nullptr, usableRow(kitchen, row.onto), &row.food});
        } else if (const auto* const fed = usableRow(kitchen, row.feeds)) {
            const Row& cookers = fed->front()->row();
            // What the source row itself says about target and food goes before what the cookers'
            // row says.
            ways.push_back({fed, first, usableRow(kitchen, row.onto ? row.onto : cookers.onto),
                            row.food.empty() ? &cookers.food : &row.food});
        }
    }
    // From here on each way has targets, which the methods rely on when they dereference them
    // unchecked.
    std::erase_if(ways, [](const Way& way) { return !way.targets; });
    return ways;
}

// Layers are added and not taken away, so one that isn't wanted settles it: 0b101 can't become
// 0b011, while 0b001 can if some way brings 0b010. Otherwise each fitting food is tried in turn,
// and the search goes on from what it would make.
bool canBecome(const std::vector<Way>& ways, const Row& holders, Layers now, Layers wanted) {
    if (now & ~wanted) return false;
    return now == wanted || std::ranges::any_of(ways, [&](const Way& way) {
               const Food* const food = way.leadsTo(holders) ? fittingFood(*way.food, now) : nullptr;
               return food && canBecome(ways, holders, now | food->adds, wanted);
           });
}
