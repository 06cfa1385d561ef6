#pragma once

#include "trucks/kitchen/kitchen.h"

// The New Year party: steaks that flip on the grill, shrimps, noodles, and a jug that swirls its fruit.
class T7_NewYear : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T7_NewYear();

private:
    void addScenery();
    void setupJuice();
    void setupShrimp();
    void setupSteak();
    void setupNoodle();

    void foodLanded(Station& target, const Station& from) override;
};
