#pragma once

#include "trucks/kitchen/kitchen.h"

// The Chicken party on a farm: grilled chicken with four side dishes, meat and popcorn that are made by the batch, and
// a pot of soup that fills its cups by itself.
class T17_ChickenP : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T17_ChickenP();

private:
    void addFarm();
    void addCounter();
    void setupSoup();
    void setupPopcorn();
    void setupChicken();
    void setupMeat();
    void SoupProcess();
};
