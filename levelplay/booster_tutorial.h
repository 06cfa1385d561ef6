#pragma once

#include "engine/node.h"

class MSSprite;
class PTBoostTopPanel;
class PTWalkthrough;

// Teaches each in-level booster once, in the level that unlocks it: angry customers come, and the player helps them.
class BoosterTutorial {
public:
    explicit BoosterTutorial(PTBoostTopPanel& strip) : strip_(strip) {}

    void CheckForBoostHint();
    // The player tapped anywhere, or used the slot of this identity.
    void tappedAnywhere();
    void used(int slotIdentity);

private:
    void nextHintStep();
    void stageCustomers();
    void pointAtSlot();

    PTBoostTopPanel& strip_;
    NodeRef<PTWalkthrough> overlay_;
    int booster_ = 0;
    int step_ = 0;
};

// The first time that a truck, or a kind of goal, is played, the chef explains it. Null when there is nothing to say.
// The level is held until the player has read it.
PTWalkthrough* showFirstTimeHint(PTBoostTopPanel& strip);
