#pragma once

#include "trucks/kitchen/kitchen.h"

// The Baby shower: waffles with a tiki between their halves, donuts with two creams, a plate of jelly and fruit, and a
// machine that pours juice by itself.
class T27_BabyShower : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T27_BabyShower();

private:
    void addScenery();
    void setupJuice();
    void setupWaffle();
    void setupDonut();
    void setupFruit();

    void cookingStarted(Station&, float seconds) override;
};
