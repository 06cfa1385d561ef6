#include "robot/chef.h"

#include "foundation/globals.h"
#include "leveldata/goals.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/eyes.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/kitchen/station.h"

#include <algorithm>
#include <array>
#include <bit>

namespace {
bool forbidden(Goal::Kind restriction) { return LevelGoalType.size() > 2 && LevelGoalType[2] == restriction; }

// No layers when this row doesn't make the dish.
Layers recipeFor(const Row& holders, int dish) {
    const auto found = std::ranges::find(holders.recipes, dish, &Recipe::dish);
    return found == holders.recipes.end() ? 0 : found->layers;
}

// Whether the dish still lacks this food.
bool needs(const Ticket& ticket, const Way& way) {
    const Row& holders = way.targetRow();
    if (ticket.holder && !way.leadsTo(ticket.holder->row())) return false;
    return way.bringsOneOf(recipeFor(holders, ticket.dish) & ~(ticket.holder ? ticket.holder->layers() : 0));
}
}  // namespace

Chef::Chef(Kitchen& kitchen) : kitchen_(kitchen), ways_(waysOf(kitchen)), waiter_(kitchen.panel().counter()) {}

void Chef::act() {
    tickets_ = waiter_.takeOrders();
    for (Ticket& ticket : tickets_) ticket.holder = nearestTo(ticket.dish);
    for (Ticket& ticket : tickets_) {
        if (!ticket.ready()) seeWhatHoldsUp(ticket);
    }
    if (waiter_.serve(tickets_)) return;
    if (const Station* const waste = toThrowAway()) {
        tapOn(*waste);
        return tapOn(*waste);
    }
    constexpr std::array byUrgency{&Chef::toStart, &Chef::toAdd,       &Chef::toFreeAFire,
                                   &Chef::toStock, &Chef::toCookAhead, &Chef::toPlateAhead};
    for (const auto purpose : byUrgency) {
        if (const Station* const next = (this->*purpose)()) return tapOn(*next);
    }
}

bool Chef::followHand() {
    if (!isHintAvailable || !kitchen_.station(HintIdentity)) return false;
    const Node* hand = seePicture("HintHand1.png");
    if (!hand) hand = seePicture("HintHand2.png");
    if (hand) tapAt(hand->worldPoint({0, hand->size().height}));  // the tip of its finger
    return true;
}

// Of the holders that aren't spoken for. Toppings land on the first that they fit, so of ready ones it is the last.
const Station* Chef::nearestTo(int dish) const {
    const Station* best = nullptr;
    for (const auto& holders : kitchen_.rows()) {
        const Layers wanted = recipeFor(holders.front()->row(), dish);
        if (!wanted) continue;
        for (const Station* const holder : holders) {
            const Layers has = holder->layers();
            if (!holder->free() || ticketOn(holder) || !canBecome(ways_, holder->row(), has, wanted)) continue;
            if (!best || has == wanted || std::popcount(has) > std::popcount(best->layers())) best = holder;
        }
    }
    return best;
}

const Ticket* Chef::ticketOn(const Station* holder) const {
    const auto found = std::ranges::find(tickets_, holder, &Ticket::holder);
    return found == tickets_.end() ? nullptr : &*found;
}

// Food lands on the first holder that it fits. This is that holder, if it was meant to become something else.
const Station* Chef::spoiledBy(const Way& way) const {
    const Station* const first = way.landsOn();
    const Ticket* const ticket = first ? ticketOn(first) : nullptr;
    if (!ticket) return nullptr;
    const Layers then = first->layers() | first->fitting(*way.food)->adds;
    return canBecome(ways_, first->row(), then, recipeFor(first->row(), ticket->dish)) ? nullptr : first;
}

// A dish waits for another that has its holder, or that its next topping would land on.
void Chef::seeWhatHoldsUp(Ticket& ticket) {
    ticket.underWay = ticket.holder != nullptr;
    for (const Way& way : ways_) {
        if (!needs(ticket, way)) continue;
        const Station* const spoiled = ticket.holder && ticket.holder->fitting(*way.food) ? spoiledBy(way) : nullptr;
        if (!ticket.holder && way.onTheFire() && !way.giver()) ticket.underWay = true;
        for (Ticket& other : tickets_) {
            if (!other.ready()) continue;
            const bool blocks = ticket.holder ? other.holder == spoiled : way.leadsTo(other.holder->row());
            if (!blocks) continue;
            other.inTheWay = true;
            if (way.row().kind == Kind::Machine) ++other.queue;
            if (ticket.holder) ticket.underWay = false;
        }
    }
}

// What takes time is begun for every order, whether that has a holder yet or not.
const Station* Chef::toStart() const {
    std::vector<int> ordered(ways_.size());
    for (const Ticket& ticket : tickets_) {
        for (std::size_t k = 0; k < ways_.size(); ++k) {
            const Way& way = ways_[k];
            if (!needs(ticket, way)) continue;
            const int runs = way.row().reach == Reach::First ? ++ordered[k] : 1;  // or one run serves several
            if (way.row().kind == Kind::Cooker && way.onTheFire() >= runs) continue;
            if (way.row().kind == Kind::Machine && spoiledBy(way)) continue;
            const Station* const next = way.row().stock == Stock::Delivered ? toRefill(way) : way.starter();
            if (next) return next;
        }
    }
    return nullptr;
}

const Station* Chef::toRefill(const Way& bowl) const {
    const auto supply = std::ranges::find_if(ways_, [&](const Way& way) { return way.leadsTo(bowl.row()); });
    if (supply == ways_.end() || bowl.giver()) return nullptr;
    return supply->onTheFire() ? supply->giver() : supply->starter();
}

// The next layer of the most urgent dish that can have one.
const Station* Chef::toAdd() const {
    for (const Ticket& ticket : tickets_) {
        if (!ticket.holder) continue;
        const Station& holder = *ticket.holder;
        for (const Way& way : ways_) {
            const Food* const food = way.leadsTo(holder.row()) ? holder.fitting(*way.food) : nullptr;
            const bool helps = food && canBecome(ways_, holder.row(), holder.layers() | food->adds,
                                                 recipeFor(holder.row(), ticket.dish));
            if (!helps || !way.giver()) continue;
            // Two holders with the same on them may swap their orders.
            if (way.landsOn()->layers() == holder.layers() || !spoiledBy(way)) return way.giver();
        }
    }
    return nullptr;
}

// Food that nobody has asked for goes on a spare holder when it mustn't burn, or when other food needs its place.
const Station* Chef::toFreeAFire() const {
    for (const Way& way : ways_) {
        if (way.row().kind != Kind::Cooker || !way.giver() || !way.room()) continue;
        const bool blocks = std::ranges::any_of(ways_, [&](const Way& other) {
            return other.stations == way.stations && !other.onTheFire() &&
                   std::ranges::any_of(tickets_, [&](const Ticket& t) { return t.holder && needs(t, other); });
        });
        if ((blocks || forbidden(Goal::NoBurning)) && !spoiledBy(way)) return way.giver();
    }
    return nullptr;
}

// Food that can wait is made before anybody asks for it.
const Station* Chef::toStock() const {
    for (const Way& way : ways_) {
        const bool toBowl = way.targetRow().kind == Kind::Topping;
        if (toBowl && way.room() && way.giver()) return way.giver();
        const bool keeps = way.row().kind != Kind::Cooker || (toBowl && way.onTheFire() < way.room());
        const bool hasAPlace = way.row().stock == Stock::Brewed || way.room();
        if (keeps && hasAPlace && way.starter() && !spoiledBy(way)) return way.starter();
    }
    return nullptr;
}

// Spare holders get what all their dishes have in common.
const Station* Chef::toPlateAhead() const {
    for (const Way& way : ways_) {
        if (way.fitsEveryDish() && way.giver() && !spoiledBy(way)) return way.giver();
    }
    return nullptr;
}

// A fire that cooks one kind of food never rests. Where nothing may burn, it cooks no more than can be taken off.
const Station* Chef::toCookAhead() const {
    const bool careful = forbidden(Goal::NoBurning) || forbidden(Goal::NoDustbin);
    for (const Way& way : ways_) {
        if (way.row().kind != Kind::Cooker || !way.starter()) continue;
        if (std::ranges::count(ways_, way.stations, &Way::stations) > 1) continue;
        if (!careful || (way.fitsEveryDish() && way.onTheFire() < way.room())) return way.starter();
    }
    return nullptr;
}

// Burnt food always goes; a dish that nobody wants only when such dishes keep an order from all its holders.
const Station* Chef::toThrowAway() const {
    if (forbidden(Goal::NoDustbin)) return nullptr;
    for (const auto& stations : kitchen_.rows()) {
        const Row& row = stations.front()->row();
        const auto shutOut = [&](const Ticket& ticket) { return !ticket.holder && recipeFor(row, ticket.dish); };
        const bool clogged = row.throwable && std::ranges::any_of(tickets_, shutOut) &&
                             std::ranges::none_of(stations, [this](const Station* s) { return ticketOn(s); });
        for (const Station* const station : stations) {
            if (station->free() && (station->getIsBurned() || (clogged && station->layers()))) return station;
        }
    }
    return nullptr;
}
