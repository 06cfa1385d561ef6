#pragma once

#include "trucks/kitchen/kitchen.h"

// The second Father's Day party: a plate for everything from the grill, churros, and orange juice.
class T31_FathersDay : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T31_FathersDay();

private:
    void addScenery();
    void setupJuice();
    void setupChurro();
    void setupSizzler();
};
