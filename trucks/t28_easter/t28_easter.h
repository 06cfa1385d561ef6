#pragma once

#include "trucks/kitchen/kitchen.h"

// The Easter party: grilled fish with rice, cabbage and egg, carrots with chocolate or meat, cakes from the oven, and a
// jug that pours coffee by itself.
class T28_Easter : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T28_Easter();

private:
    void setupCake();
    void setupCarrot();
    void setupCoffee();
    void setupFish();

    void cookingStarted(Station&, float seconds) override;
    void cookingEnded(Station&) override;
    void stationCleared(Station&) override;

    Node* stream_ = nullptr;  // of coffee, from the jug into its cup
};
