#pragma once

#include "trucks/kitchen/kitchen.h"

// The Coconut party: fish, meat and shrimp under swaying palms, and a knife that opens coconuts by itself.
class T21_Coconut : public Kitchen {
public:
    static std::unique_ptr<Scene> createScene();

    T21_Coconut();

private:
    void addBeach();
    void setupCoconut();
    void setupShrimp();
    void setupFishMeat();

    void cookingStarted(Station&, float seconds) override;
    void cookingEnded(Station&) override;
    void foodLanded(Station& target, const Station& from) override;

    Node& makerPart(int number) const;
    void cut(std::size_t nth);
    void CoconutTapEffect(bool jumps);

    float cutting_ = 0;  // seconds for all four cuts
};
