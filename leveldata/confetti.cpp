/*
 * Throws confetti into a scene from both lower corners. For each number a particle description is
 * read from its file or made up here, and the same description then serves both sides, mirrored
 * for the right one. A finished level uses four of the numbers and a gift all six, with two
 * particle nodes for each.
 */
#include "leveldata/confetti.h"

#include "engine/particles.h"
#include "engine/system.h"
#include "foundation/globals.h"

namespace {

// Without its artwork the confetti is plain paper, of another colour for each file.
Value::Dictionary confetti(int number) {
    const auto description = Particles::describe(formatted("ComParticleLeft%d.plist", number));
    // A description without maxParticles counts as not there, and the one below takes its place.
    if (!description["maxParticles"].empty()) return description.asDictionary();
    // One colour part is full and the other two are equally weaker. Number 1 gives 0.4, 0.4 and
    // 1.0, a blue; number 3 gives 1.0, 0.6 and 0.6, a red.
    const auto shade = [&](int part) { return (number + part) % 3 == 0 ? 1.0 : 0.3 + 0.1 * number; };
    return {{"maxParticles", 45},
            {"duration", 1.5},
            {"particleLifespan", 2.2},
            {"angle", 67},
            {"angleVariance", 27},
            {"speed", 620},
            {"speedVariance", 220},
            {"gravityx", 269},
            {"gravityy", -292},
            {"startParticleSize", 14},
            {"finishParticleSize", 9},
            {"startColorRed", shade(0)},
            {"startColorGreen", shade(1)},
            {"startColorBlue", shade(2)},
            {"finishColorRed", shade(0)},
            {"finishColorGreen", shade(1)},
            {"finishColorBlue", shade(2)}};
}

void throwConfetti(Node* parent, int z, Vec2 corner, const Value::Dictionary& description) {
    parent->add(std::make_unique<Particles>(Value(description)), z)->setPosition(corner);
}

void throwFromBothCorners(Node* parent, int z, int number) {
    Value::Dictionary description = confetti(number);
    // Each corner gets ten fewer than described, so 45 becomes 35.
    description["maxParticles"] = description["maxParticles"].asInt() - 10;
    throwConfetti(parent, z, {-10 - WidthAdjust, -10}, description);
    // The mirror image of the plain paper's throw: 180 - 67 = 113, with the sideways pull
    // reversed. These values also replace what a file says for the right side.
    description["angle"] = 113;
    description["angleVariance"] = 27;
    description["gravityx"] = -269;
    description["gravityy"] = -292;
    throwConfetti(parent, z, {1146 + WidthAdjust, -10}, description);
}

}  // namespace

void LevelCompleteParticle(Node* parent, int z) {
    for (const int number : {1, 3, 5, 6}) throwFromBothCorners(parent, z, number);
}

void GiftConfetti(Node* parent, int z) {
    for (int number = 1; number <= 6; ++number) throwFromBothCorners(parent, z, number);
}
