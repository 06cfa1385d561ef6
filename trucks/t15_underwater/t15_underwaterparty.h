#pragma once

#include "trucks/kitchen/kitchen.h"

// The Under-water party, on the bottom of the sea: hummus crabs, grilled bread ships with salmon, a plate of sea
// creatures that needs no cooking, and mocktails.
class T15_UnderWaterParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T15_UnderWaterParty();

private:
    void addSea();
    void addSeaBed();
    void setupMocktail();
    void setupShips();
    void setupMixDish();
    void setupLemony();
};
