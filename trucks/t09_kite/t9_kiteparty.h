#pragma once

#include "trucks/kitchen/kitchen.h"

// The Kite party: puranpoli rolled out and flipped on the tawa, laddoos with little kites, a pot of pongal, and a press
// for sugarcane juice.
class T9_KiteParty : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T9_KiteParty();

private:
    void addScenery();
    void createSugercanJuice();
    void createPuranPoli();
    void createPongal();
    void createLaddu();

    void cookingStarted(Station&, float seconds) override;
    void RotiRawBaseAction();
};
