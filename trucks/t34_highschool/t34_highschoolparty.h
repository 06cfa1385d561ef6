#pragma once

#include "trucks/kitchen/kitchen.h"

// The High-school party: hot dogs in fresh bread, steamed bagels, waffles, and watermelon juice with lemon and straw.
class T34_HighSchoolParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T34_HighSchoolParty();

private:
    void addScenery();
    void setUpWaffle();
    void setUpHotDog();
    void setUpWMJuice();
    void setUpBagel();
};
