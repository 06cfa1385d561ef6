#pragma once

#include "trucks/kitchen/kitchen.h"

// The first truck: fried eggs with this and that, and a frozen drink, between snow and lanterns.
class T1_Winter : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T1_Winter();

private:
    void addScenery();
    void setupEGG();
    void setupJuice();
};
