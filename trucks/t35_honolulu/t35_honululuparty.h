#pragma once

#include "trucks/kitchen/kitchen.h"

// The Honolulu party, between swaying leaves and a parrot: grilled chicken with up to two extras, noodles, musubi and
// pineapple juice.
class T35_HonululuParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T35_HonululuParty();

private:
    void addScenery();
    void setupNoodles();
    void setupChicken();
    void setupMusubi();
    void setupPineappleJuice();
};
