#pragma once

#include "foundation/globals.h"

#include <array>
#include <string>

class CloudFile;

// Looks at what the player has. Whatever doesn't add up is a Fault.

void checkBalances();

struct Money {
    int coins = 0;
    int diamonds = 0;
    bool operator==(const Money&) const = default;
};
Money money();
// `after` is what has happened since the money was as expected.
void checkMoney(const Money& expected, const char* after);

// The money that a launch finds saved, and what is still open. On the way to the map only that may be settled.
class OpeningBalance {
public:
    OpeningBalance();  // after the first frame, which brings the purchases that wait
    void check(CloudFile&) const;

private:
    Money saved_;
    bool hadLoginGift_;
    bool wasTeamPaidFor_;
    std::string teamsSentOff_;
    int inOffers_;
};

// For each truck, by its id: what the player has achieved there, which nothing may take away.
struct Achieved {
    int open = 0;
    int reach = 0;
    int stars = 0;
    int upgrades = 0;
};
using Career = std::array<Achieved, lastTruck + 1>;
// Compares it with what it was, and brings it up to date.
void checkProgress(Career& known);
