/*
 * Puts the Winter scene together: the base class receives the plan, then the constructor adds the
 * scenery and sets up the egg and juice lines. Scenery consists of numbered pictures placed on the
 * play node, some with snow or an endless motion attached; the backdrop alone hangs on the scene
 * itself. How the stations look and behave is not decided here but in the lines that are passed to
 * setupLine.
 */
#include "trucks/t01_winter/t1_winter.h"

#include "engine/particles.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t01_winter/stations.h"

namespace {
MSSprite* decoration(Node& play, const char* name, int number, Vec2 at, int z = 1) {
    return createTPSprite(&play, numbered(name, number), at, z);
}

// The decoration owns the flakes, and the pointer serves just to place them. The point is counted
// within the decoration, so the snow stays with it if it is moved.
void snowOn(MSSprite* decoration, const Value& snow, Vec2 at, float degrees) {
    Particles* const flakes = decoration->add(std::make_unique<Particles>(snow));
    flakes->setPosition(at);
    flakes->setRotation(degrees);
}

// The three pictures of a lamp share one point and have to be given the same scale to fit
// together.
void addLamp(Node& play, Vec2 at, float scale, int z) {
    for (int number = 1; number <= 3; ++number) {
        MSSprite* const part = decoration(play, "T0_DecoLLamp", number, at, z);
        part->setScale(scale);
        // Only the second picture swings, between 1 and -1 degrees in a cycle of one second. The
        // angles are absolute, so the swing does not drift.
        if (number == 2) part->run(forever(seq(rotateTo(1, 0.5f), rotateTo(-1, 0.5f))));
    }
}
}  // namespace

std::unique_ptr<Scene> T1_Winter::createScene() { return sceneWith<T1_Winter>(); }

// The base class is built first and already has the plan when the lines are set up.
T1_Winter::T1_Winter() : Kitchen(winter::plan) {
    addScenery();
    setupEGG();
    setupJuice();
}

void T1_Winter::setupEGG() { setupLine(winter::eggs); }

void T1_Winter::setupJuice() { setupLine(winter::juice); }

void T1_Winter::addScenery() {
    createTPSprite(this, "T0_BG.png", middle);
    decoration(play(), "T0_Base", 1, middle);
    decoration(play(), "T0_Base", 2, {576, 130}, 3);

    // Read once and used for all three snowfalls, one on the second picture and two on the tree.
    const Value snow = Particles::describe("T0LDecorPart.plist");
    decoration(play(), "T0_DecoL", 1, {-59, 586});
    snowOn(decoration(play(), "T0_DecoL", 2, {33, 283}), snow, {247, 133}, -5);
    decoration(play(), "T0_DecoL", 3, {33, 283});
    // The left pictures 2 to 5 share the point {33, 283} and form one group, so they must be moved
    // together. The fourth and fifth are at z 2, in front of the others.
    MSSprite* const tree = decoration(play(), "T0_DecoL", 4, {33, 283}, 2);
    snowOn(tree, snow, {158, 151}, -15);
    snowOn(tree, snow, {90, 142}, -10);
    decoration(play(), "T0_DecoL", 5, {33, 283}, 2);
    addLamp(play(), {55, 450}, 1, 1);
    addLamp(play(), {-87, 191}, 1.1f, 3);

    decoration(play(), "T0_DecoR", 1, {1199, 606});
    // Pictures 2 to 6 lie on one point as well. The third glows, fading between 200 and 255 in a
    // second each way, so it never disappears.
    for (int number = 2; number <= 6; ++number) {
        MSSprite* const part = decoration(play(), "T0_DecoR", number, {1166, 239});
        if (number == 3) part->run(forever(seq(fadeTo(200, 1), fadeTo(255, 1))));
    }
    // At z 15 the bin is in front of all the scenery above, whose highest z is 3.
    createTPSprite(&play(), "T0_Dustbin.png", {1022, 332}, 15);
}
