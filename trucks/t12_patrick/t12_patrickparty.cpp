/*
 * Builds the party's scene on top of the shared kitchen. The constructor hands the plan to the
 * base class, then draws the scenery and sets up the three lines from their tables. The background
 * goes on the scene itself and the other decorations on the play layer. The two sides of the
 * picture are made by the same helpers, with most of the right side mirrored.
 */
#include "trucks/t12_patrick/t12_patrickparty.h"

#include "engine/random.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t12_patrick/stations.h"

namespace {
constexpr Vec2 leftCorner{-264, 190}, rightCorner{1017, 190};

// The pictures of a corner share one offset, so a whole side moves by changing its corner. Height
// 4 is a default that the caller can replace by a later atZ, as ornament 7 does with 6.
Part ornaments(int first, int last, Vec2 corner) { return part("T12N_Deco%d.png", first, last).movedBy(corner).atZ(4); }

Part glimmer(Vec2 corner) {
    // The numbers are drawn once per call, when the scenery is built. The two corners make
    // separate calls, so they get their own brightness and pace and don't pulse in step.
    return ornaments(4, 4, corner).doing(glow(randomInt(30, 50), randomInt(250, 255), randomBetween(0.2f, 0.3f)));
}

// Height 6 puts flames in front of the ornaments at 4.
Part flame(Vec2 corner) {
    return part("T12N_DecoFlame.png").movedBy(corner).atZ(6).around({0.5f, 0.4f}).doing(flicker());
}
}  // namespace

std::unique_ptr<Scene> T12_PatrickParty::createScene() { return sceneWith<T12_PatrickParty>(); }

// The base class is complete before this body runs, which the steps below depend on: addScenery
// needs play(), and the others need setupLine().
T12_PatrickParty::T12_PatrickParty() : Kitchen(patrick::plan) {
    addScenery();
    setupShake();
    setupRoll();
    setupBreakfast();
}

void T12_PatrickParty::addScenery() {
    decorate(*this, {decor("T12N_BG.png", middle)});
    // Flames come in pairs whose x values add up to 1077, such as -120 with 1197 and -161 with
    // 1238. To move one and keep the sides even, give its twin 1077 minus the new x. Ornaments 7
    // and 8 are the exception to the mirroring: they are separate pictures, one for the left and
    // one for the right.
    decorate(play(), {
                         decor("T12N_Base0.png", {568, 129}, 1),
                         decor("T12N_Base1.png", {568, 208}, 3),

                         ornaments(1, 3, leftCorner),
                         glimmer(leftCorner),
                         ornaments(5, 6, leftCorner),
                         ornaments(7, 7, leftCorner).atZ(6),
                         flame({-120, 370}),
                         flame({-161, 335}),

                         ornaments(1, 3, rightCorner).mirrored(),
                         glimmer(rightCorner).mirrored(),
                         ornaments(5, 6, rightCorner).mirrored(),
                         ornaments(8, 8, rightCorner),
                         flame({1197, 370}).mirrored(),
                         flame({1238, 335}).mirrored(),
                     });
}

// This line and the two below are also listed in the plan's lines, so a change to the set of lines
// touches both places.
void T12_PatrickParty::setupShake() { setupLine(patrick::shake); }

void T12_PatrickParty::setupRoll() { setupLine(patrick::roll); }

void T12_PatrickParty::setupBreakfast() { setupLine(patrick::breakfast); }
