#pragma once

#include "trucks/kitchen/kitchen.h"

// The second Valentine party, by the water: waffles, cupcakes with juice, and one oven for pies and cookies.
class T25_Valentine2 : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T25_Valentine2();

private:
    void addWater();
    void addGarlands();
    void setupCupcake();
    void setupPie();
    void setupWaffle();
};
