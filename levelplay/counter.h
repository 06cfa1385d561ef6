#pragma once

#include "engine/node.h"

#include <array>
#include <vector>

class PTCustomerLayer;
class PTCustPopup;

// The four places at the counter: who stands there, what they want, and who comes next.
class Counter : public Layer {
public:
    Counter();

    PTCustPopup& at(int place) const { return *bubbles_[static_cast<std::size_t>(place)]; }
    const std::array<PTCustPopup*, 4>& places() const { return bubbles_; }
    // Those who wait for dishes, the most impatient first.
    std::vector<PTCustPopup*> waiting() const;
    int getEmptySpace() const;  // the next place to be taken, or -1

    // The level's next customer comes to this place, on foot or at once. False when nobody can come just now.
    bool bring(int place, bool onFoot);
    int came() const { return came_; }
    // From the first order again.
    void repeatOrders() { nextOrder_ = 0; }
    // These, by their places in CustOrder, come once more before the others.
    void comeAgain(const std::vector<int>& customers);
    bool outOfOrders() const;

    void walkOut(int place);  // the figure only; the bubble has its own time
    void changeMood(int place, int mood);

    static Vec2 bubblePosition(int place);

private:
    int nextCustomer();  // their place in CustOrder

    PTCustomerLayer* customers_;
    std::array<PTCustPopup*, 4> bubbles_{};
    std::array<int, 4> placeOrder_;
    std::size_t nextOrder_ = 0;  // in CustOrder
    std::vector<int> again_;     // who comes once more, before that one
    int came_ = 0;
};
