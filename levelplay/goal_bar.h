#pragma once

#include "engine/node.h"

#include <array>
#include <vector>

class MSSprite;
class Particles;
class Progress;
class Text;

// The strip at the top of a level: how far the goal is, what is left of the time or the customers, the rule that must
// not be broken, and the running combo.
class GoalBar : public Layer {
public:
    // The goal kinds of the level: target, limit, restriction.
    explicit GoalBar(const std::vector<int>& kinds);

    void updateTargetLbl(int reached, int target);
    void bounceGoal();  // something was added
    void showLeft(int left);
    // The last seconds: the number turns red and the clock shakes.
    void warnOfTime();
    void calmTime();

    void showCombo(int dishes);
    void startComboTime(float seconds);

    Vec2 goalPosition() const;         // on the stage
    Vec2 restrictionPosition() const;  // on the stage
    // The rule's icon flies there, and back.
    void pointAtRestriction(Vec2 onStage);

private:
    void celebrate();  // the goal is reached

    MSSprite* back_;
    Progress* fill_;
    Text* progressText_;
    MSSprite* goalIcon_;
    Particles* spark_;  // at the end of the fill
    std::array<Particles*, 2> trails_{};
    std::array<Particles*, 2> stars_{};
    Particles* sparkle_;
    Progress* comboFill_;
    Progress* comboTime_;
    MSSprite* limitIcon_ = nullptr;
    Text* limitText_ = nullptr;
    MSSprite* restriction_ = nullptr;
    MSSprite* restrictionIcon_ = nullptr;
    float goalScale_ = 1;
    bool reachedShown_ = false;
};
