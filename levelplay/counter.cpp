/*
 * Runs the places at the counter: one bubble for each, one layer for the figures, and the queue of
 * orders. bring joins them: it takes a figure and the next order, then starts bubble and figure
 * with the same walking time. Customers in again_ go before those in CustOrder.
 */
#include "levelplay/counter.h"

#include "engine/random.h"
#include "foundation/globals.h"
#include "levelplay/pt_cust_popup.h"
#include "levelplay/pt_customer_layer.h"

#include <algorithm>

// Drawn once for each counter. Either way the two middle places, 1 and 2, fill before the outer
// ones.
Counter::Counter() : placeOrder_(random32() % 2 ? std::array{1, 2, 0, 3} : std::array{2, 1, 3, 0}) {
    customers_ = add(std::make_unique<PTCustomerLayer>(), 50);
    Layer* const orders = add(std::make_unique<Layer>(), 100);
    for (int place = 0; place < 4; ++place) {
        PTCustPopup* const bubble = orders->add(PTCustPopup::createWithScene(place), 3, place);
        bubble->setPosition(bubblePosition(place));
        bubbles_[static_cast<std::size_t>(place)] = bubble;
    }
}

// Places lie 211 apart: x is 295, 506, 717 and 928.
Vec2 Counter::bubblePosition(int place) { return {295.0f + 211 * static_cast<float>(place), 477}; }

std::vector<PTCustPopup*> Counter::waiting() const {
    std::vector<PTCustPopup*> waiting;
    std::copy_if(bubbles_.begin(), bubbles_.end(), std::back_inserter(waiting), [](auto* b) { return b->isWaiting(); });
    // Stable, so customers with equal time left stay in the order of their places.
    std::stable_sort(waiting.begin(), waiting.end(), [](const PTCustPopup* a, const PTCustPopup* b) {
        return a->getCutomerRemainingTime() < b->getCutomerRemainingTime();
    });
    return waiting;
}

int Counter::getEmptySpace() const {
    const auto free =
        std::find_if(placeOrder_.begin(), placeOrder_.end(), [this](int place) { return at(place).isFree(); });
    return free == placeOrder_.end() ? -1 : *free;
}

void Counter::comeAgain(const std::vector<int>& customers) {
    again_.insert(again_.end(), customers.begin(), customers.end());
}

bool Counter::outOfOrders() const {
    // An empty entry in CustOrder ends the orders just as the end of the list does.
    return again_.empty() && (nextOrder_ >= CustOrder.size() || CustOrder[nextOrder_].empty());
}

int Counter::nextCustomer() {
    // Checks nothing itself: outOfOrders must have been false just before.
    if (again_.empty()) return static_cast<int>(nextOrder_++);
    const int customer = again_.front();
    again_.erase(again_.begin());
    return customer;
}

bool Counter::bring(int place, bool onFoot) {
    // The range is tested first, because at() indexes the array unchecked. The figure is also
    // asked for before nextCustomer, so that no order is lost when there is none.
    if (place < 0 || place > 3 || at(place).occupied() || outOfOrders()) return false;
    const int figure = customers_->getNextCharacter();
    if (figure < 0) return false;
    walkOut(place);  // a tutorial doesn't wait until the last one has gone
    const float seconds = onFoot ? PTCustomerLayer::walkSeconds(place) : 0;
    const int customer = nextCustomer();
    at(place).activatePopup(CustOrder.at(static_cast<std::size_t>(customer)), seconds, customer);
    customers_->createCustomer(figure, place, seconds);
    ++came_;
    return true;
}

void Counter::walkOut(int place) { customers_->CustomerOut(place); }

void Counter::changeMood(int place, int mood) { customers_->changeCustMood(place, mood); }
