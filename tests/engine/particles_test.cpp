/*
 * Watches particles by drawing them on the small black stage and reading single points. Most tests
 * use still, whose one particle does not travel, so that a single point tells whether it is there.
 * It lives for one second, and waits of 1.1 s are meant to outlast it.
 */
#include "engine/particles.h"

#include "engine/random.h"
#include "tests/engine/drawing.h"

#include <limits>

namespace {

// One red particle that stays where it is born for a second.
Value still() {
    return Value::Dictionary{{"maxParticles", 1},        {"particleLifespan", 1}, {"startParticleSize", 20},
                             {"finishParticleSize", -1}, {"startColorGreen", 0},  {"startColorBlue", 0},
                             {"finishColorGreen", 0},    {"finishColorBlue", 0}};
}

TEST_F(DrawingTest, ParticlesHangWhereTheirMovementSays) {
    // Free stays at 50, Relative goes along with the parent to 50 + 30 = 80, and Grouped sticks to
    // the emitter at 90 + 30 = 120. The particle is 20 wide, so it can't cover two of these
    // points.
    const struct {
        Particles::Movement movement;
        float x;  // after the emitter went from 50 to 90 in a parent that went on by 30
    } cases[] = {
        {Particles::Movement::Free, 50}, {Particles::Movement::Relative, 80}, {Particles::Movement::Grouped, 120}};
    for (const auto& [movement, x] : cases) {
        Node* const parent = emptyScene().add(std::make_unique<Node>());
        auto* const particles = parent->add(std::make_unique<Particles>(still()));
        particles->setMovement(movement);
        particles->setPosition(50, 50);
        // Waits only until the particle shows, so that it is still alive after the moves below.
        EXPECT_TRUE(passUntil(
            [&] {
                look();
                return at(50, 50).r > 200;
            },
            1.1f));
        particles->setPosition(90, 50);
        parent->setPosition(30, 0);
        look();
        for (const float place : {50.0f, 80.0f, 120.0f})
            EXPECT_EQ(at(place, 50).r > 200, place == x) << x << " " << place;
    }
}

TEST_F(DrawingTest, AStoppedEmitterLetsItsParticlesEnd) {
    Scene& scene = emptyScene();
    auto* const particles = scene.add(std::make_unique<Particles>(still()));
    particles->setPosition(50, 50);
    // Stopped before any time has passed, it must give off nothing.
    particles->stop();
    pass(2);
    look();
    EXPECT_EQ(at(50, 50), black);
    particles->start();
    pass(1.1f);
    particles->stop();
    look();
    // Stopping ends the births only; a living particle stays until its second is over.
    EXPECT_GT(at(50, 50).r, 200);
    pass(1.1f);
    look();
    EXPECT_EQ(at(50, 50), black);
}

TEST_F(DrawingTest, AnEmitterWithADurationStopsByItself) {
    Value::Dictionary description = still().asDictionary();
    description["duration"] = 0.5;
    Scene& scene = emptyScene();
    auto* const particles = scene.add(std::make_unique<Particles>(Value(description)));
    pass(0.4f);
    EXPECT_TRUE(particles->emitting());
    pass(0.2f);
    EXPECT_FALSE(particles->emitting());
}

TEST_F(DrawingTest, ParticlesLeaveTheGamesChanceAlone) {
    seedRandom(7);
    const auto expected = random32();
    seedRandom(7);
    emptyScene().add(std::make_unique<Particles>("Steam.plist"))->setPosition(50, 10);
    pass(1);
    // The same number as without particles: they must take their chance from elsewhere, or they
    // would change the course of a seeded game.
    EXPECT_EQ(random32(), expected);
    look();
    int lit = 0;
    // Shows that the emitter really ran; one that gave off nothing would leave the chance alone as
    // well.
    for (float y = 10; y < 90; ++y) lit += at(50, y) != black;
    EXPECT_GT(lit, 10);
}

TEST_F(DrawingTest, AbsurdNumbersInADescriptionDoNoHarm) {
    // Each value goes into all the keys at once. Nothing is expected of the picture; the test
    // passes if nothing crashes or hangs.
    for (const Value& number : {Value(1e300), Value(-1e300), Value("nan"), Value(0), Value(-1), Value("many")}) {
        Value::Dictionary description;
        for (const char* key :
             {"maxParticles", "duration", "particleLifespan", "particleLifespanVariance", "angle", "speed", "gravityx",
              "startParticleSize", "finishParticleSize", "startColorRed", "sourcePositionVariancex"}) {
            description[key] = number;
        }
        emptyScene().add(std::make_unique<Particles>(Value(description)));
        pass(0.5f);
        look();
    }
}

}  // namespace
