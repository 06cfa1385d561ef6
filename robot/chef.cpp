#include "robot/chef.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "leveldata/goals.h"
#include "levelplay/counter.h"
#include "levelplay/pt_cust_popup.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/eyes.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/kitchen/station.h"

#include <algorithm>
#include <bit>

namespace {
constexpr float comboWindow = 3;

bool forbidden(Goal::Kind restriction) { return LevelGoalType.size() > 2 && LevelGoalType[2] == restriction; }

// In percent: from here on there is no more waiting for a row of dishes. Every dish makes a customer patient again, so
// nobody waits where patience is what counts.
float impatient() { return LevelGoalType.front() == Goal::Coins ? 45 : 100; }

int rowOf(const Station& station) { return station.row().places.front().id; }

bool cookedAndGood(const Station* s) { return s->free() && s->getIsItemReady() && !s->getIsBurned(); }

const Recipe* recipeFor(const Row& row, int dish) {
    const auto found =
        std::find_if(row.recipes.begin(), row.recipes.end(), [dish](const Recipe& r) { return r.dish == dish; });
    return found == row.recipes.end() ? nullptr : &*found;
}
}  // namespace

Chef::Chef(Kitchen& kitchen) : kitchen_(kitchen) {
    for (const auto& stations : kitchen.rows()) {
        const Station* const first = stations.front();
        const Row& row = first->row();
        if (!first->usable() || row.kind == Kind::Holder) continue;
        if (row.kind != Kind::Source) {
            const bool fed = row.kind == Kind::Cooker ? row.start != Start::ByTap : row.start == Start::BySource;
            if (!fed) ways_.push_back({&stations, nullptr, row.onto, &row.food});
            continue;
        }
        const auto fed = std::ranges::find(kitchen.rows(), row.feeds,
                                           [](const auto& other) { return other.front()->getIdentity(); });
        if (fed == kitchen.rows().end() || !fed->front()->usable()) continue;
        const Row& cookers = fed->front()->row();
        ways_.push_back(
            {&*fed, first, row.onto ? row.onto : cookers.onto, row.food.empty() ? &cookers.food : &row.food});
    }
}

// Whether what lies on a holder of this row can still be made into that.
bool Chef::canBecome(int holders, Layers now, Layers wanted) const {
    if (now & ~wanted) return false;
    return now == wanted || std::ranges::any_of(ways_, [&](const Way& way) {
               const Food* const food = way.onto == holders ? fittingFood(*way.food, now) : nullptr;
               return food && canBecome(holders, now | food->adds, wanted);
           });
}

const Row& Chef::Way::row() const { return stations->front()->row(); }

bool Chef::isTaken(const Station* station) const {
    return std::any_of(taken_.begin(), taken_.end(), [=](const Taken& taken) { return taken.station == station; });
}

// Spoken for, and with all on it that is wanted.
bool Chef::isFinished(const Station* holder) const {
    return std::ranges::any_of(taken_, [=](const Taken& taken) {
        return taken.station == holder && taken.wanted && taken.wanted == holder->layers();
    });
}

bool Chef::wouldSpoil(const Station& holder, const Food& food) const {
    return std::any_of(taken_.begin(), taken_.end(), [&](const Taken& taken) {
        return taken.station == &holder && !canBecome(rowOf(holder), holder.layers() | food.adds, taken.wanted);
    });
}

std::vector<int> Chef::wanted() const {
    std::vector<int> dishes;
    for (const PTCustPopup* const customer : kitchen_.panel().counter().waiting()) {
        dishes.insert(dishes.end(), customer->getActivityList().begin(), customer->getActivityList().end());
    }
    return dishes;
}

void Chef::act() {
    const std::vector<int> orders = wanted();
    if (serveRow(orders) || prepare(orders)) return;
    if (inTheWay_) return tapOn(*inTheWay_);
    stockUp();
}

bool Chef::followHand() {
    const Station* const shown = isHintAvailable ? kitchen_.station(HintIdentity) : nullptr;
    if (shown) tapOn(*shown);
    return shown;
}

// Several dishes quickly after one another pay extra: it waits until there are three, or until somebody gets restless.
bool Chef::serveRow(const std::vector<int>& orders) {
    taken_.clear();
    std::vector<const Station*> ready;
    for (const int dish : orders) {
        if (const Station* const holder = finished(dish)) {
            ready.push_back(holder);
        } else {
            nearestTo(dish);  // what is begun for this customer isn't given to another
        }
    }
    if (ready.empty()) return false;
    const bool running = stage().seconds() - lastServed_ < comboWindow - 0.5f;
    const bool urgent = kitchen_.panel().counter().waiting().front()->getCustPercentage() < impatient();
    if (ready.size() < 3 && ready.size() < orders.size() && !running && !urgent) return false;
    lastServed_ = stage().seconds();
    tapOn(*ready.front());
    return true;
}

// The most impatient customer's dishes come first.
bool Chef::prepare(const std::vector<int>& dishes) {
    taken_.clear();
    inTheWay_ = nullptr;
    for (const int dish : dishes) {
        if (!finished(dish) && bringNext(dish)) return true;
    }
    return clearUp();
}

// A dish that is ready and not spoken for; now it is.
const Station* Chef::finished(int dish) {
    for (const auto& row : kitchen_.rows()) {
        for (const Station* const holder : row) {
            const bool fits = holder->row().kind == Kind::Holder && holder->free() && holder->getReceipe() == dish;
            if (!fits || isTaken(holder)) continue;
            taken_.push_back({holder, holder->layers()});
            return holder;
        }
    }
    return nullptr;
}

// The holder on which the dish is begun, or could be; now it is spoken for.
const Station* Chef::nearestTo(int dish) {
    for (const auto& holders : kitchen_.rows()) {
        const Recipe* const recipe = recipeFor(holders.front()->row(), dish);
        if (!recipe) continue;
        const Station* best = nullptr;
        for (const Station* const holder : holders) {
            const bool fits =
                holder->free() && !isTaken(holder) && canBecome(rowOf(*holder), holder->layers(), recipe->layers);
            if (fits && (!best || std::popcount(holder->layers()) > std::popcount(best->layers()))) best = holder;
        }
        if (!best) continue;
        taken_.push_back({best, recipe->layers});
        return best;
    }
    return nullptr;
}

// One step towards the dish: its next layer.
bool Chef::bringNext(int dish) {
    const Station* const holder = nearestTo(dish);
    if (!holder) {
        for (const Taken& taken : taken_) {
            if (isFinished(taken.station) && recipeFor(taken.station->row(), dish)) inTheWay_ = taken.station;
        }
        return false;
    }
    const int id = rowOf(*holder);
    const std::vector<Station*> holders = kitchen_.row(id);
    const Layers wanted = recipeFor(holder->row(), dish)->layers;
    for (const Way& way : ways_) {
        const Food* const food = way.onto == id ? holder->fitting(*way.food) : nullptr;
        if (!food || !canBecome(id, holder->layers() | food->adds, wanted)) continue;
        // Food lands on the first holder that it fits; if that isn't this one, it must not spoil that one.
        const Station* const first =
            *std::ranges::find_if(holders, [&](const Station* h) { return h->hasRoom(*way.food); });
        if (!wouldSpoil(*first, *first->fitting(*way.food))) {
            if (bring(way)) return true;
        } else if (isFinished(first)) {
            inTheWay_ = first;
        }
    }
    // What comes later and takes time is begun now.
    return std::ranges::any_of(ways_, [&](const Way& way) {
        const bool comesLater =
            way.onto == id && !holder->fitting(*way.food) && way.food->front().adds & wanted & ~holder->layers();
        return comesLater && way.row().kind == Kind::Cooker && !forbidden(Goal::NoBurning) && !speakFor(way) &&
               start(way);
    });
}

bool Chef::bring(const Way& way) {
    const Row& from = way.row();
    if (from.kind == Kind::Machine) return start(way);
    if (from.kind == Kind::Cooker) return bringCooked(way);
    for (const Station* const topping : *way.stations) {
        const bool empty = from.stock == Stock::Delivered && topping->portions() == 0;
        if (!topping->free() || empty) continue;
        tapOn(*topping);
        return true;
    }
    return from.stock == Stock::Delivered && fill(from.places.front().id);
}

bool Chef::bringCooked(const Way& way) {
    for (const Station* const cooker : *way.stations) {
        if (!cookedAndGood(cooker) || &cooker->gives() != way.food) continue;
        tapOn(*cooker);
        return true;
    }
    if (speakFor(way)) return false;
    if (start(way)) return true;
    // Every place is taken, perhaps by food of another kind that only needs a plate.
    for (const Station* const cooker : *way.stations) {
        const auto takesIt = [&](const Station* holder) {
            return holder->hasRoom(cooker->gives()) && !isTaken(holder);
        };
        const bool blocks = cookedAndGood(cooker) && &cooker->gives() != way.food;
        if (blocks && std::ranges::any_of(kitchen_.row(cooker->onto()), takesIt)) inTheWay_ = cooker;
    }
    return false;
}

// Food of this kind that is on the fire already, and for nobody yet, is for this dish now.
bool Chef::speakFor(const Way& way) {
    for (const Station* const cooker : *way.stations) {
        const bool comes = (cooker->getIsBusy() || cookedAndGood(cooker)) && &cooker->gives() == way.food;
        if (!comes || isTaken(cooker)) continue;
        taken_.push_back({cooker});
        if (cooker->row().reach != Reach::First) taken_.pop_back();  // one run serves several
        return true;
    }
    return false;
}

bool Chef::fill(int stockedRow) {
    return std::ranges::any_of(ways_, [&](const Way& way) { return way.onto == stockedRow && bring(way); });
}

bool Chef::hasRoom(const Way& way) const {
    return std::ranges::any_of(kitchen_.row(way.onto),
                               [&](const Station* target) { return target->hasRoom(*way.food); });
}

// Food that can wait is made before anybody asks for it, and the fire never rests.
bool Chef::stockUp() {
    for (const Way& way : ways_) {
        const Row& what = way.row();
        const Station* const target = kitchen_.station(way.onto);
        const bool keeps = what.kind == Kind::Machine || (target && target->row().kind == Kind::Topping);
        if (keeps && hasRoom(way) && bring(way)) return true;
        const Station* const first = way.stations->front();
        if (what.stock != Stock::Brewed || !first->free() || first->portions()) continue;
        tapOn(*first);
        return true;
    }
    if (forbidden(Goal::NoBurning) || forbidden(Goal::NoDustbin)) return false;  // some of it burns
    return std::ranges::any_of(ways_, [this](const Way& way) {
        const bool oneFood = way.food == &way.row().food;
        return way.row().kind == Kind::Cooker && oneFood && start(way);
    });
}

bool Chef::start(const Way& way) {
    const Row& what = way.row();
    const auto idle =
        std::ranges::find_if(*way.stations, [](const Station* s) { return s->free() && !s->getIsItemReady(); });
    if (idle == way.stations->end() || (!way.source && what.start != Start::ByTap)) return false;
    tapOn(way.source ? *way.source : **idle);
    return true;
}

// Burnt food always goes; a dish that nobody wants only when it is in the way.
bool Chef::clearUp() {
    if (forbidden(Goal::NoDustbin)) return false;
    for (const auto& row : kitchen_.rows()) {
        const Row& what = row.front()->row();
        const bool full =
            what.kind == Kind::Holder && what.throwable &&
            std::all_of(row.begin(), row.end(), [](const Station* s) { return !s->usable() || s->layers(); });
        for (const Station* const station : row) {
            const bool burnt = station->free() && station->getIsBurned();
            const bool useless = full && station->free() && !isTaken(station);
            if (!burnt && !useless) continue;
            tapOn(*station);
            tapOn(*station);
            return true;
        }
    }
    // Cooked food that nobody wants any more mustn't stay on the fire where burning is forbidden.
    for (const auto& row : kitchen_.rows()) {
        const auto forgotten = std::find_if(row.begin(), row.end(), cookedAndGood);
        if (!forbidden(Goal::NoBurning) || row.front()->row().kind != Kind::Cooker || forgotten == row.end()) continue;
        tapOn(**forgotten);
        return true;
    }
    return false;
}
