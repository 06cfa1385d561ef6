#pragma once

#include <vector>

class Counter;
class PTCustPopup;
class Station;

// A dish that somebody waits for, and how far the kitchen is with it.
struct Ticket {
    const PTCustPopup* customer = nullptr;
    int dish = 0;
    const Station* holder = nullptr;  // on which it is ready or begun, or could be; null while all are in use
    bool underWay = false;            // it isn't ready, but the kitchen is getting on with it
    bool inTheWay = false;            // it is ready, and another dish can't get on until it is served
    int queue = 0;                    // how many of those dishes a machine has yet to make

    bool ready() const;
};

// The chef's eye for the counter: whose dishes come first, and when a dish that is ready is best handed over. That
// depends on what the level counts.
class Waiter {
public:
    explicit Waiter(const Counter& counter) : counter_(counter) {}

    std::vector<Ticket> takeOrders() const;  // the most urgent first
    // Taps one dish. False when none is ready, or all are better kept for now.
    bool serve(const std::vector<Ticket>&);

private:
    const Ticket* forCoins(const std::vector<Ticket>&) const;
    const Ticket* forLikes(const std::vector<Ticket>&) const;
    bool moreWillCome() const;
    float sinceLastDish() const;

    const Counter& counter_;
    int inRow_ = 0;  // dishes of the combo that is running
    float lastServed_ = 0;
};
