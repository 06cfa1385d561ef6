#pragma once

#include "trucks/kitchen/kitchen.h"

// The second Dhuleti party, by the bonfire: misal and gota from the pans, malpuwa and halwa by the batch, and a jug
// that mixes jaljira by itself.
class T26_Dhuleti2 : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T26_Dhuleti2();

private:
    void addScenery();
    void setupMalpwa();
    void setupMisal();
    void setupGota();
    void setupHalwa();
    void setupJaljira();

    void cookingStarted(Station&, float seconds) override;
};
