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

bool cookedAndGood(const Station* s) { return s->free() && s->getIsItemReady() && !s->getIsBurned(); }

const Recipe* recipeFor(const Row& row, int dish) {
    const auto found =
        std::find_if(row.recipes.begin(), row.recipes.end(), [dish](const Recipe& r) { return r.dish == dish; });
    return found == row.recipes.end() ? nullptr : &*found;
}
}  // namespace

bool Chef::isTaken(const Station* station) const {
    return std::any_of(taken_.begin(), taken_.end(), [=](const Taken& taken) { return taken.station == station; });
}

bool Chef::wouldSpoil(const Station& holder, const Food& food) const {
    return std::any_of(taken_.begin(), taken_.end(),
                       [&](const Taken& taken) { return taken.station == &holder && food.adds & ~taken.wanted; });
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
    if (serveRow(orders) || prepare(orders) || stockUp()) return;
    if (inTheWay_) tapOn(*inTheWay_);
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
            const bool fits = holder->free() && !(holder->layers() & ~recipe->layers) && !isTaken(holder);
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
    if (!holder) return false;
    const int id = holder->row().places.front().id;
    const std::vector<Station*> holders = kitchen_.row(id);
    const Layers wanted = recipeFor(holder->row(), dish)->layers;
    for (const auto& row : kitchen_.rows()) {
        const Row& from = row.front()->row();
        const Food* const food = from.onto == id ? holder->fitting(from.food) : nullptr;
        if (!food || (food->adds & ~wanted)) continue;
        // Food lands on the first holder that it fits; if that isn't this one, it must not spoil that one.
        const auto first = std::find_if(holders.begin(), holders.end(),
                                        [&](const Station* h) { return h->free() && h->fitting(from.food); });
        if (!wouldSpoil(**first, *(*first)->fitting(from.food))) {
            if (bring(row)) return true;
        } else if ((*first)->getIsItemReady()) {
            inTheWay_ = *first;
        }
    }
    return false;
}

bool Chef::bring(const std::vector<Station*>& row) {
    const Row& from = row.front()->row();
    const int id = row.front()->getIdentity();
    switch (from.kind) {
        case Kind::Cooker: {
            const auto ready = std::find_if(row.begin(), row.end(), cookedAndGood);
            if (ready != row.end()) {
                tapOn(**ready);
                return true;
            }
            // What is cooking already is for somebody.
            const auto cooking = std::find_if(row.begin(), row.end(),
                                              [this](const Station* s) { return s->getIsBusy() && !isTaken(s); });
            if (cooking == row.end()) return start(id);
            taken_.push_back({*cooking});
            return false;
        }
        case Kind::Machine:
            if (from.start == Start::BySource) return start(id);
            if (from.start == Start::ByItself || !row.front()->free()) return false;
            tapOn(*row.front());
            return true;
        case Kind::Topping:
            for (const Station* const topping : row) {
                if (!topping->free()) continue;
                if (from.stock == Stock::Delivered && topping->portions() == 0) return fill(id);
                tapOn(*topping);
                return true;
            }
            return false;
        default:
            return false;
    }
}

bool Chef::fill(int stockedRow) {
    for (const auto& row : kitchen_.rows()) {
        if (row.front()->row().kind == Kind::Cooker && row.front()->row().onto == stockedRow) return bring(row);
    }
    return false;
}

// Food that can wait is made before anybody asks for it, and the fire never rests.
bool Chef::stockUp() {
    for (const auto& row : kitchen_.rows()) {
        const Station* const stock = row.front();
        const Row& what = stock->row();
        if (what.stock == Stock::Delivered && stock->portions() < what.holds && fill(stock->getIdentity())) return true;
        if (what.stock != Stock::Brewed || !stock->free() || stock->portions()) continue;
        tapOn(*stock);
        return true;
    }
    if (forbidden(Goal::NoBurning) || forbidden(Goal::NoDustbin)) return false;  // some of it burns
    return std::any_of(kitchen_.rows().begin(), kitchen_.rows().end(), [this](const auto& row) {
        return row.front()->row().kind == Kind::Cooker && start(row.front()->getIdentity());
    });
}

bool Chef::start(int cookingRow) {
    const std::vector<Station*> cookers = kitchen_.row(cookingRow);
    const auto idle = std::find_if(cookers.begin(), cookers.end(), [](const Station* s) {
        return s->free() && !s->getIsItemReady() && !s->getIsBurned();
    });
    if (idle == cookers.end()) return false;
    for (const auto& row : kitchen_.rows()) {
        const Station* const source = row.front();
        if (source->row().kind != Kind::Source || source->row().feeds != cookingRow || !source->free()) continue;
        tapOn(*source);
        return true;
    }
    return false;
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
