#pragma once

#include "trucks/kitchen/kitchen.h"

// The Hollywood party: meatballs and their sauce from two rows of cookers, grilled sandwiches, an oven for corn, and
// beer on tap.
class T13_HollywoodParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T13_HollywoodParty();

private:
    void addScenery();
    void setupBeer();
    void setupCorn();
    void setupSandwich();
    void setupMeatBall();
};
