#pragma once

#include "trucks/kitchen/kitchen.h"

// The BBQ party: skewers of chicken and of vegetables over the embers, brinjal that is cut before the player's eyes,
// pizza from the oven, and a pot that ladles out soup by itself.
class T33_BBQParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T33_BBQParty();

private:
    void addScenery();
    void setUpSoup();
    void setUpChickenBBQ();
    void setUpVegBBQ();
    void setUpPizza();

    void cookingStarted(Station&, float seconds) override;
    void ladleSoup(float seconds);
    void BrinajalCutAction();
};
