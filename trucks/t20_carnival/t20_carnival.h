#pragma once

#include "trucks/kitchen/kitchen.h"

// The Carnival: tacos and skewers in front of the big wheel, with corn dogs and lemonade on the side.
class T20_Carnival : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T20_Carnival();

private:
    void addFairground();
    void setupDrink();
    void setupCornDog();
    void setupTacos();
    void setupKebab();
};
