#pragma once

#include "trucks/kitchen/kitchen.h"

// The Eid party: skewers from the grill, kababs, a pot of korma for all plates, and a jug that pours rose mehalabya.
class T29_Eid : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T29_Eid();

private:
    void addScenery();
    void setupJuice();
    void setupKorma();
    void setupBBQ();
    void setupKabab();

    void cookingStarted(Station&, float seconds) override;
};
