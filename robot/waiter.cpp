#include "robot/waiter.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "leveldata/goals.h"
#include "levelplay/combo.h"
#include "levelplay/counter.h"
#include "levelplay/pt_cust_popup.h"
#include "robot/eyes.h"
#include "trucks/kitchen/station.h"

#include <algorithm>
#include <functional>

namespace {
// In seconds.
constexpr float lastMoment = Combo::window - 0.4f;  // for the next dish of a combo
constexpr float closeCall = 2;                      // before something is lost
constexpr float perQueuedDish = 3;                  // more, for each further dish that waits for the same machine

constexpr int keptAgainstTheClock = 2;  // dishes
constexpr float tipsUntil = 20;         // percent of patience
constexpr float likesUntil = 50;

bool counts(Goal::Kind kind) { return std::ranges::count(LevelGoalType, kind) > 0; }

// Until a tip, a like or the customer is lost. Every dish but the last makes them patient again.
float secondsLeft(const PTCustPopup& customer) {
    const float patience = customer.getCustPercentage();
    const bool likeAtStake = counts(Goal::Likes) && customer.getActivityList().size() == 1 && patience >= likesUntil;
    const float least = likeAtStake ? likesUntil : counts(Goal::Coins) ? tipsUntil : 0;
    return (patience - least) / 100 * CustWaitTime;
}

const Ticket* firstThat(const std::vector<Ticket>& tickets, const std::function<bool(const Ticket&)>& holds) {
    const auto found = std::ranges::find_if(tickets, holds);
    return found == tickets.end() ? nullptr : &*found;
}

// The ready dish whose going helps the kitchen most.
const Ticket* mostInTheWay(const std::vector<Ticket>& tickets) {
    if (const Ticket* const ticket = firstThat(tickets, &Ticket::queue)) return ticket;
    if (const Ticket* const ticket = firstThat(tickets, &Ticket::inTheWay)) return ticket;
    return firstThat(tickets, &Ticket::ready);
}
}  // namespace

bool Ticket::ready() const { return holder && holder->getReceipe() == dish; }

// Against the clock a short order goes first: it makes room for the next customer.
std::vector<Ticket> Waiter::takeOrders() const {
    const float secondsPerDish = counts(Goal::Seconds) ? 8 : 0;
    std::vector<PTCustPopup*> customers = counter_.waiting();
    std::ranges::stable_sort(customers, {}, [=](const PTCustPopup* customer) {
        return secondsLeft(*customer) + secondsPerDish * static_cast<float>(customer->getActivityList().size());
    });
    std::vector<Ticket> tickets;
    for (const PTCustPopup* const customer : customers) {
        for (const int dish : customer->getActivityList()) tickets.push_back({customer, dish});
    }
    return tickets;
}

bool Waiter::serve(const std::vector<Ticket>& tickets) {
    if (sinceLastDish() >= Combo::window || inRow_ == Combo::longest) inRow_ = 0;
    const Ticket* next = firstThat(tickets, &Ticket::ready);
    if (next && counts(Goal::Coins)) next = forCoins(tickets);
    if (next && counts(Goal::Likes)) next = forLikes(tickets);
    if (!next) return false;
    ++inRow_;
    lastServed_ = stage().seconds();
    tapOn(*next->holder);
    return true;
}

// A combo begins when the kitchen is as full as it gets. Then each dish is kept until the last moment, which gives
// the next one time to cook. Against the clock only a few are kept, and nobody waits for a combo to begin.
const Ticket* Waiter::forCoins(const std::vector<Ticket>& tickets) const {
    const Ticket* const urgent = firstThat(tickets, &Ticket::ready);
    const float seconds = secondsLeft(*urgent->customer);
    const Ticket* const next = seconds > Combo::window ? mostInTheWay(tickets) : urgent;
    const auto ready = std::ranges::count_if(tickets, &Ticket::ready);

    const float forQueue = perQueuedDish * static_cast<float>(std::max(0, next->queue - 1));
    if (seconds < closeCall + forQueue || inRow_ + ready >= Combo::longest) return next;
    if (counts(Goal::Seconds) && (inRow_ == 0 || ready > keptAgainstTheClock)) return urgent;
    if (inRow_ > 0) return sinceLastDish() > lastMoment ? next : nullptr;
    const bool enoughOrdered = std::ssize(tickets) >= Combo::longest || !moreWillCome();
    return enoughOrdered && !firstThat(tickets, &Ticket::underWay) ? next : nullptr;
}

// Only the wait for a customer's last dish decides on their like, so the last two go together.
const Ticket* Waiter::forLikes(const std::vector<Ticket>& tickets) const {
    const std::vector<PTCustPopup*> waiting = counter_.waiting();
    return firstThat(tickets, [&](const Ticket& ticket) {
        if (!ticket.ready()) return false;
        const PTCustPopup* const taker =
            *std::ranges::find_if(waiting, [&](const PTCustPopup* customer) { return customer->wants(ticket.dish); });
        const auto missing = [=](const Ticket& other) { return other.customer == taker && !other.ready(); };
        const bool waitsForTheLast = taker->getActivityList().size() == 2 && firstThat(tickets, missing);
        return !waitsForTheLast || ticket.inTheWay || secondsLeft(*taker) < closeCall;
    });
}

// Without anybody being served first.
bool Waiter::moreWillCome() const {
    const bool allCame = counts(Goal::Customers) && counter_.came() >= LevelGoalValue[1];
    return std::ranges::any_of(counter_.places(), [=](const PTCustPopup* place) {
        return !place->isWaiting() && (place->occupied() || !allCame);
    });
}

float Waiter::sinceLastDish() const { return stage().seconds() - lastServed_; }
