/*
 * Builds the New Year kitchen by handing the shared plan to Kitchen, then adding scenery, four
 * cooking lines and a dustbin. The steak line also brings the sauce swirl pictures. Later,
 * foodLanded answers food that came from the sauce station by moving the ladle and playing those
 * pictures.
 */
#include "trucks/t07_newyear/t7_newyear.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/windows/rehearsal.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t07_newyear/stations.h"

namespace {
constexpr int stirTag = 3;
// The sauce swirls while the ladle stirs it.
constexpr const char* swirlPictures = "T7N_SKSauceAnim%d.png";
// Both the picture list in setupSteak and the animation in foodLanded count to this number, so the
// two stay in step.
constexpr int swirlFrames = 16;

// Its four bulbs light up in turn.
std::vector<Part> stringOfLights(Vec2 at, bool mirrored) {
    std::vector<Part> parts = {decor("T7NBGBubWire%d.png", 1, 2, at, 2)};
    for (int bulb = 1; bulb <= 4; ++bulb) {
        // The first and last times add up to 0.8 for each bulb, which keeps the four in one
        // rhythm: bulb 3 gets 0.4, 0.1 and 0.4.
        const float before = 0.2f * static_cast<float>(bulb - 1);
        parts.push_back(decor(formatted("T7NBGBub%d_1.png", bulb), at, 2));
        parts.push_back(decor(formatted("T7NBGBub%d_2.png", bulb), at, 2).doing(flashing(before, 0.1f, 0.8f - before)));
    }
    // Flipping comes last so that it reaches the wire and both pictures of each bulb.
    for (Part& one : parts) one.flipped = mirrored;
    return parts;
}
}  // namespace

std::unique_ptr<Scene> T7_NewYear::createScene() { return sceneWith<T7_NewYear>(); }

T7_NewYear::T7_NewYear() : Kitchen(newyear::plan) {
    addScenery();
    setupJuice();
    setupShrimp();
    setupSteak();
    setupNoodle();
    decorate(play(), {decor("T7_Dustbin1.png", {1450, 100}, 6)});
}

void T7_NewYear::addScenery() {
    decorate(*this, {decor("T7N_BG.png", middle)});
    decorate(play(), {decor("T7N_Base1.png", middle, 1), decor("T7N_Base2.png", middle, 2)});
    decorate(play(), stringOfLights({-75, 590}, false));
    decorate(play(), stringOfLights({1212, 590}, true));
}

void T7_NewYear::setupJuice() { setupLine(newyear::juice); }

void T7_NewYear::setupShrimp() { setupLine(newyear::shrimp); }

void T7_NewYear::setupSteak() {
    // When setupLine reports false, the swirl pictures are not added either.
    if (!setupLine(newyear::steak)) return;
    std::vector<std::string> swirl;
    for (int frame = 1; frame <= swirlFrames; ++frame) swirl.push_back(formatted(swirlPictures, frame));
    add(std::make_unique<Props>(swirl));
}

void T7_NewYear::setupNoodle() { setupLine(newyear::noodle); }

// The ladle stirs the sauce twice whenever some was taken.
void T7_NewYear::foodLanded(Station&, const Station& from) {
    // Food from other stations must not move the ladle.
    if (!from.isOf(newyear::Sauce)) return;
    Node* const ladle = from.piece("T7N_SKSauce3.png");
    // A stir under way is left to finish. A second one on top would mix two sets of relative
    // moves.
    if (ladle->moving(stirTag)) return;
    // The two moves cancel out and the angle returns to 0, so the ladle ends where it began after
    // 1.6 seconds.
    const Motion stir =
        seq(both(moveBy({10, 10}, 0.8f), rotateTo(20, 0.8f)), both(moveBy({-10, -10}, 0.8f), rotateTo(0, 0.8f)));
    ladle->run(repeat(2, stir).tagged(stirTag));
    // Sixteen pictures at 0.1 seconds last 1.6 seconds, so two rounds end with the two stirs. The
    // leading :: is needed because the member play() would hide the free function.
    from.piece("T7N_SKSauce2.png")->run(repeat(2, ::play(pictures().animation(swirlPictures, 1, swirlFrames, 0.1f))));
}
