#pragma once

#include "engine/node.h"

struct LevelState;

// What the chosen level asks for: its target, the limit, and the rule that must not be broken.
class GoalCard : public Node {
public:
    explicit GoalCard(Size);

    // The goals are those that the configuration has filled in.
    void show(const LevelState&);
};
