#pragma once

#include "trucks/kitchen/kitchen.h"

// St Patrick's party: eggs and pineapple buns share the stoves and the plates, beside a pan of cabbage rolls and a
// mixer for shakes.
class T12_PatrickParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T12_PatrickParty();

private:
    void addScenery();
    void setupShake();
    void setupRoll();
    void setupBreakfast();
};
