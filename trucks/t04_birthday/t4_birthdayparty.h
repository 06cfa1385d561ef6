#pragma once

#include "trucks/kitchen/kitchen.h"

// The fourth truck: decorated cakes out of three ovens, roast meat and strawberry juice, among balloons.
class T4_BirthdayParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T4_BirthdayParty();

private:
    void addScenery();
    void setupJuice();
    void setupChicken();
    void setupCake();
};
