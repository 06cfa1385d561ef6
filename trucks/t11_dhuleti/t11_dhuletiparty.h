#pragma once

#include "trucks/kitchen/kitchen.h"

// Dhuleti, the feast of colours: vadas with four toppings, kachoris by the batch, and a fryer that keeps the ghughras
// coming by itself.
class T11_DhuletiParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T11_DhuletiParty();

private:
    void addScenery();
    void setupGhughra();
    void setupKachori();
    void setupDahivada();
};
