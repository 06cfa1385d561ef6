#pragma once

#include "trucks/kitchen/kitchen.h"

// The friendship party: tikki and waffles by hand, while pancakes and juice make themselves.
class T24_Friendship : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T24_Friendship();

private:
    void addScenery();
    void setupTikki();
    void setupWaffle();
    void setupPanCake();
    void setupDrink();
};
