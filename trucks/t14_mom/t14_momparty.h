#pragma once

#include "trucks/kitchen/kitchen.h"

// The Mom party: little pancakes on a skewer with melted chocolate, pies from the oven, wontons and pudding.
class T14_MomParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T14_MomParty();

private:
    void addScenery();
    void setUpDrink();
    void setUpPie();
    void setUpSkewer();
    void setUpWonton();

    // The batter is stirred whenever a pan gets some.
    void cookingStarted(Station&, float seconds) override;

    Motion stirring_;
};
