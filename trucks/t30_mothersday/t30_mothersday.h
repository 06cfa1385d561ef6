#pragma once

#include "trucks/kitchen/kitchen.h"

// The Mother's Day party: meat with soup poured over it, bread and waffles for all plates at once, and a mixer for the
// drinks.
class T30_MothersDay : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T30_MothersDay();

private:
    void addScenery();
    void setupDrink();
    void setupWaffle();
    void setupMeat();
    void setupBread();
};
