#pragma once

#include "trucks/kitchen/kitchen.h"

// The Pajama party: tacos from the grill, french fries by the batch, and strawberry shakes that fill glass by glass.
class T5_PajamaParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T5_PajamaParty();

private:
    void addScenery();
    void setupStrawberryShake();
    void setupFrenchFries();
    void setupTacco();
};
