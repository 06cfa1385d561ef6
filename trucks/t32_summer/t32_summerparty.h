#pragma once

#include "trucks/kitchen/kitchen.h"

// The Summer party: grilled fish, french fries, a watermelon under the knife, candy from the fridge and coconut water.
class T32_SummerParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T32_SummerParty();

private:
    void addScenery();
    void setupDrink();
    void setupFruit();
    void setupCandy();
    void setupFrechFries();
    void setupFish();
};
