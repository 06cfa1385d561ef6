#pragma once

#include "trucks/kitchen/kitchen.h"

// The second truck: hot dogs, burgers and sandwiches with a cup of tea.
class T2_TeaParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T2_TeaParty();

private:
    void setUpTea();
    void setUpSandwich();
    void setupBurger();
    void setUpHotDog();

    void stationTapped(Station&) override;
};
