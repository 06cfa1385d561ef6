#pragma once

#include "engine/geometry.h"
#include "engine/value.h"

#include <string>

// How the particles of one emitter are born, fly and fade. Lengths are points, times seconds; an angle of 90 is up.
// What is born differs from the given numbers by up to the variance.
struct ParticleLook {
    int most = 25;       // in the air at once
    float seconds = -1;  // how long it emits; below 0 for ever
    float life = 0.9f, lifeVariance = 0.3f;
    float angle = 90, angleVariance = 180;
    float speed = 35, speedVariance = 15;
    Vec2 gravity;
    Vec2 spread{12, 12};  // how far from the emitter they are born
    float startSize = 14, startSizeVariance = 5;
    float endSize = 3, endSizeVariance = 0;  // below 0: as at the start
    Colour start, end;
    bool glows = false;  // adds its light to what lies behind
};

// Reads a property list of the usual kind. One without particles in it, which has at most a "name", gets a plain look
// that suits the name.
ParticleLook particleLook(const Value& description);
