#pragma once

#include "trucks/kitchen/kitchen.h"

// The Valentine party, by candlelight: stacks of pancakes, donuts with melted chocolate, a roast and juice.
class T6_Valentine : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T6_Valentine();

private:
    void addScenery();
    void setupJuice();
    void createPanCake();
    void setupMeat();
    void setupDonut();

    void cookingStarted(Station&, float seconds) override;
    void cookingEnded(Station&) override;
    void showRestingLadle();
};
