#pragma once

#include "trucks/kitchen/kitchen.h"

// The Halloween party: stuffed pumpkins from the oven, sausages, cakes layer by layer, and a machine that shakes skulls
// for the mocktails.
class T23_HalloweenParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T23_HalloweenParty();

private:
    void addScenery();
    void setUpSausage();
    void setUpCake();
    void setUpPumpkin();
    void setupJuice();
};
