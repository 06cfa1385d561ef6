#pragma once

#include "trucks/kitchen/kitchen.h"

// The Beach party: hot dogs and marshmallows from two grills, moon fills from a little oven, and a jug that pours the
// juice by itself.
class T8_BeachParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T8_BeachParty();

private:
    void addScenery();
    void setupDrink();
    void setupMoonFill();
    void setupMarsh();
    void setupHotDog();

    void cookingEnded(Station&) override;
    void foodLanded(Station& target, const Station& from) override;
    void stopJugAction();
};
