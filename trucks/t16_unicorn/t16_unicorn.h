#pragma once

#include "trucks/kitchen/kitchen.h"

// The Unicorn party: donuts with rainbows and horns, noodles, bento boxes and a pot of lemonade.
class T16_Unicorn : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T16_Unicorn();

private:
    void addScenery();
    void setupJuice();
    void setupNoodle();
    void setupDonut();
    void setupBento();
};
