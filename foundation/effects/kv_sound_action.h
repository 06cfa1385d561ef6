#pragma once

#include "engine/motion.h"

#include <string>

// A sound as a step of a motion: heard for exactly as long as the step lasts, so that a mixer hums while it mixes.
class KvSoundAction : public MotionStep {
public:
    static Motion create(const std::string& fileName, float duration, bool loop = false);

    KvSoundAction(std::string fileName, float duration, bool loop);
    void begin(Node&) override;
    void end(Node&) override;

private:
    std::string fileName_;
    bool loop_;
    int soundId_ = -1;
};
