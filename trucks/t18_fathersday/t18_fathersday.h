#pragma once

#include "trucks/kitchen/kitchen.h"

// The Father's Day party: cakes with a mustache and a bow, fried meat, jellies of three fruits, and a jug that swirls
// the cherry juice by itself.
class T18_FathersDay : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T18_FathersDay();

private:
    void addScenery();
    void addLeftDecoration();
    void addRightDecoration();
    void setupFruit();
    void setupMeat();
    void setupCake();
    void setupDrink();
};
