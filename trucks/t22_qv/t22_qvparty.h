#pragma once

#include "trucks/kitchen/kitchen.h"

// The QV party: smoothies from the fridge, burgers with fries, and three machines full of drinks.
class T22_QVParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T22_QVParty();

private:
    void setupRaspberry();
    void setupSlush();
    void setupSmoothie();
    void setupOrangeJuice();
    void setupBurger();
};
