#pragma once

#include "engine/node.h"

// Tells a double tap, which throws food away, from two single ones: the second comes within 0.4 s and close to the
// first.
class TapWatch {
public:
    explicit TapWatch(Node& timekeeper) : timekeeper_(timekeeper) {}

    void began(Vec2 at);  // sets IsDoubleTap
    void resetDoubleTap();

private:
    Node& timekeeper_;
    Node::Timer pending_ = 0;
    Vec2 first_;
    bool waiting_ = false;
};
