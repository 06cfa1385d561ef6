#pragma once

#include "trucks/kitchen/plan.h"

#include <vector>

class Kitchen;
class Station;

// How one kind of food gets to a row of holders or stocks.
struct Way {
    const std::vector<Station*>* stations;  // where it comes from
    const Station* source;                  // what starts them, if anything does
    const std::vector<Station*>* targets;
    const std::vector<Food>* food;

    const Row& row() const;
    const Row& targetRow() const;
    bool leadsTo(const Row& other) const { return &targetRow() == &other; }
    bool bringsOneOf(Layers) const;

    // Tapping this starts one more cooker or machine, or brews a stock. Null when nothing would come of it.
    const Station* starter() const;
    int onTheFire() const;  // portions of this food, raw or done
    // Tapping this gives the food at once. Null while there is none.
    const Station* giver() const;

    int room() const;                // how many of its targets could take the food now
    const Station* landsOn() const;  // the first of those; null without any
    bool fitsEveryDish() const;      // it would land on a holder, and all that is made there has it
};

// All that the kitchen's tables tell of, as far as the player owns them.
std::vector<Way> waysOf(const Kitchen&);
// Whether what lies on a holder of this row can still be made into that.
bool canBecome(const std::vector<Way>&, const Row& holders, Layers now, Layers wanted);
