#pragma once

#include "engine/motion.h"

// Brings a node to the front or sends it back in the middle of a motion.
class KvZorderLocal : public MotionStep {
public:
    static Motion create(int z);

    explicit KvZorderLocal(int z) : MotionStep(0), z_(z) {}
    void begin(Node&) override;

private:
    int z_;
};
