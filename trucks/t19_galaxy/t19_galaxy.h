#pragma once

#include "trucks/kitchen/kitchen.h"

// The Galaxy party: steaks and rice from their shelves, fried dough, cookies by the tray, and a machine that mixes the
// rainbow juice by itself.
class T19_Galaxy : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T19_Galaxy();

private:
    void addScenery();
    void setupJuice();
    void setupCookie();
    void setupDough();
    void setupMeat();
};
