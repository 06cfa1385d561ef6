#pragma once

#include "trucks/kitchen/kitchen.h"

// The Pool party: meat bread from an oven with three doors, wrapped sausages and donuts from the fryers, and smoothies.
class T10_PoolParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T10_PoolParty();

private:
    void addScenery();
    void setupDrink();
    void setupPotatoSausage();
    void setupDonut();
    void setupMeatBread();
};
