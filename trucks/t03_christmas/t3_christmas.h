#pragma once

#include "trucks/kitchen/kitchen.h"

// The third truck: cakes, pizzas, cupcakes and coffee on a snowy evening, while the reindeer wait.
class T3_Christmas : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T3_Christmas();

private:
    void addScenery();
    void createCoffee();
    void setupCupCake();
    void setupCake();
    void setupPizza();
};
