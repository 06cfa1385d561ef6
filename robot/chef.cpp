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
float impatient() { return isLikeCustomer || forbidden(Goal::NoLostCustomer) ? 100 : 45; }

bool cookedAndGood(const Station* s) { return s->free() && s->getIsItemReady() && !s->getIsBurned(); }

const Recipe* recipeFor(const Row& row, int dish) {
    const auto found = std::find_if(row.recipes.begin(), row.recipes.end(), [dish](const Recipe& r) { return r.dish == dish; });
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

bool Chef::serve(int dish) {
    for (const auto& row : kitchen_.rows()) {
        for (const Station* const holder : row) {
            if (holder->row().kind != Kind::Holder || !holder->free() || holder->getReceipe() != dish) continue;
            tapOn(*holder);
            return true;
        }
    }
    return false;
}

// Several dishes quickly after one another pay extra: it waits until there are three, or until somebody gets restless.
bool Chef::serveRow(const std::vector<int>& orders) {
    std::vector<int> ready;
    std::vector<int> open = orders;
    for (const auto& row : kitchen_.rows()) {
        for (const Station* const holder : row) {
            if (holder->row().kind != Kind::Holder || !holder->free() || !holder->getIsItemReady()) continue;
            const auto order = std::find(open.begin(), open.end(), holder->getReceipe());
            if (order == open.end()) continue;
            ready.push_back(*order);
            open.erase(order);
        }
    }
    if (ready.empty()) return false;
    const auto customers = kitchen_.panel().counter().waiting();
    const bool running = stage().seconds() - lastServed_ < comboWindow - 0.5f;
    const bool urgent = customers.front()->getCustPercentage() < impatient();
    if (ready.size() < 3 && !open.empty() && !running && !urgent) return false;
    // The most impatient customer's dish first.
    const auto first = std::find_if(orders.begin(), orders.end(),
                                    [&](int dish) { return std::find(ready.begin(), ready.end(), dish) != ready.end(); });
    lastServed_ = stage().seconds();
    return serve(*first);
}

bool Chef::prepare(const std::vector<int>& dishes) {
    taken_.clear();
    inTheWay_ = nullptr;
    std::vector<int> open;
    for (const int dish : dishes) {
        const Station* done = nullptr;
        for (const auto& row : kitchen_.rows()) {
            for (const Station* const holder : row) {
                const bool free = !isTaken(holder);
                if (!done && free && holder->row().kind == Kind::Holder && holder->getReceipe() == dish) done = holder;
            }
        }
        if (done) {
            taken_.push_back({done, done->layers()});
        } else {
            open.push_back(dish);
        }
    }
    for (const int dish : open) {
        if (bringNext(dish)) return true;
    }
    return clearUp();
}

// One step towards the dish: the next layer on the holder that is nearest to it.
bool Chef::bringNext(int dish) {
    for (const auto& holders : kitchen_.rows()) {
        const Recipe* const recipe = recipeFor(holders.front()->row(), dish);
        if (!recipe) continue;
        const Station* best = nullptr;
        for (const Station* const holder : holders) {
            const bool fits = holder->free() && !(holder->layers() & ~recipe->layers) &&
                              !isTaken(holder);
            if (fits && (!best || std::popcount(holder->layers()) > std::popcount(best->layers()))) best = holder;
        }
        if (!best) continue;
        taken_.push_back({best, recipe->layers});

        for (const auto& row : kitchen_.rows()) {
            const Row& from = row.front()->row();
            if (from.onto != holders.front()->getIdentity() || from.food.empty() || from.kind == Kind::Holder) continue;
            const Food* const food = best->fitting(from.food);
            if (!food || (food->adds & ~recipe->layers)) continue;
            // Food lands on the first holder that it fits; if that isn't this one, it must not spoil that one.
            const auto first = std::find_if(holders.begin(), holders.end(), [&](const Station* h) {
                return h->free() && h->fitting(from.food);
            });
            if (!wouldSpoil(**first, *(*first)->fitting(from.food))) {
                if (bring(row)) return true;
            } else if ((*first)->getIsItemReady()) {
                inTheWay_ = *first;
            }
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
            const auto cooking = std::find_if(row.begin(), row.end(), [this](const Station* s) {
                return s->getIsBusy() && !isTaken(s);
            });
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
        default: return false;
    }
}

bool Chef::fill(int stockedRow) {
    for (const auto& row : kitchen_.rows()) {
        if (row.front()->row().kind == Kind::Cooker && row.front()->row().onto == stockedRow) return bring(row);
    }
    return false;
}

// Food that can wait is made before anybody asks for it.
bool Chef::stockUp() {
    for (const auto& row : kitchen_.rows()) {
        const Station* const stock = row.front();
        const Row& what = stock->row();
        if (what.stock == Stock::Delivered && stock->portions() < what.holds && fill(stock->getIdentity())) return true;
        if (what.stock != Stock::Brewed || !stock->free() || stock->portions()) continue;
        tapOn(*stock);
        return true;
    }
    return false;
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
        const bool full = what.kind == Kind::Holder && what.throwable &&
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
