#pragma once

#include "robot/waiter.h"
#include "robot/ways.h"

#include <vector>

// Plays any truck as a person would: it looks at the counter and the stations, and taps. It knows the recipes from the
// kitchen's tables (ways.h), and leaves it to its waiter when a dish is served.
class Chef {
public:
    explicit Chef(Kitchen&);

    // Thinks, and taps at most once (twice for the bin). Call it a few times a second.
    void act();
    // In a tutorial: taps where its hand points. False when that waits for no tap.
    bool followHand();

private:
    const Station* nearestTo(int dish) const;
    const Ticket* ticketOn(const Station* holder) const;
    const Station* spoiledBy(const Way&) const;
    void seeWhatHoldsUp(Ticket&);

    // Each of these tells what to tap next for its purpose; null when there is nothing to do for it.
    const Station* toStart() const;
    const Station* toRefill(const Way& bowl) const;
    const Station* toAdd() const;
    const Station* toFreeAFire() const;
    const Station* toStock() const;
    const Station* toPlateAhead() const;
    const Station* toCookAhead() const;
    const Station* toThrowAway() const;

    Kitchen& kitchen_;
    std::vector<Way> ways_;
    Waiter waiter_;
    std::vector<Ticket> tickets_;  // of this thought
};
