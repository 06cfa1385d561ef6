/*
 * Builds the Father's Day scene. The constructor starts Kitchen from the shared plan, puts up the
 * scenery and then hands the fruit, meat, cake and drink lines to setupLine. Details of the
 * stations come with those lines, so nearly all the code here places pictures. Hanging pieces on
 * both sides share one swing, mirrored by its sign, and three pictures on the left blink by their
 * number. createScene makes the scene and gives its caller the ownership.
 */
#include "trucks/t18_fathersday/t18_fathersday.h"

#include "engine/random.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t18_fathersday/stations.h"

namespace {
// `side` is 1 or -1. One way takes `least` seconds, or up to half a second more.
Act dangling(float side, float least) {
    // The lambda runs after this call has returned, so it must hold copies of side and least, not
    // references. The time is drawn when the act is made for a cue, which lets pieces with the
    // same arguments swing out of step. A least of 0.5 gives 0.5 to 1 second.
    return [=](const Cue&) {
        const float seconds = randomBetween(least, least + 0.5f);
        // The sign of side turns all three numbers round: 3, -2, 2 for side 1 and -3, 2, -2 for
        // side -1.
        return swingOut(3 * side, -2 * side, 2 * side, seconds, seconds);
    };
}

// Whatever the number, the three times add up to 0.8 seconds, so pictures with different turns
// keep a common rhythm. Number 1 gives 0.2, 0.2 and 0.4, number 2 gives 0.4, 0.2 and 0.2. A number
// above 3 would make the last time negative.
Motion blinkInTurn(const Cue& c) {
    const auto turn = static_cast<float>(c.number);
    return flashing(0.2f * turn, 0.2f, 0.2f * (3 - turn));
}
}  // namespace

std::unique_ptr<Scene> T18_FathersDay::createScene() { return sceneWith<T18_FathersDay>(); }

// Kitchen is complete before this body runs, so the scenery and the lines are added to a finished
// base.
T18_FathersDay::T18_FathersDay() : Kitchen(fathersday::plan) {
    addScenery();
    setupFruit();
    setupMeat();
    setupCake();
    setupDrink();
}

void T18_FathersDay::addScenery() {
    // The backdrop and BaseTop2 go onto the scene itself, the other pictures into play(). BaseTop2
    // here and BaseTop below share the spot {568, 668}, so moving one means moving the other.
    decorate(*this, {decor("T18N_BG.png", middle), decor("T18N_BaseTop2.png", {568, 668}, 8)});
    decorate(play(), {decor("T18N_BaseBoard.png", {8, 162}, 1), decor("T18N_BaseBoard.png", {1127, 162}, 1).mirrored(),
                      decor("T18N_BaseUP.png", {568, 425}, 1), decor("T18N_BaseTop.png", {568, 668}, 20)});
    addLeftDecoration();
    addRightDecoration();
    decorate(play(), {decor("T18N_Base1.png", {560, 167}, 1), decor("T18N_Base2.png", {675, 221}, 4)});
}

void T18_FathersDay::addLeftDecoration() {
    // One offset places all thirteen numbered pictures of the left side, so the group moves by
    // changing this pair. A range makes several parts at once, and hung passes its number twice to
    // get a single one.
    const auto still = [](int first, int last) { return part("T18N_LDeco%d.png", first, last).movedBy({-229, 176}); };
    // The pivot differs from piece to piece, the swing does not: side 1, with 0.5 to 1 second for
    // one way.
    const auto hung = [&](int number, Vec2 by) { return still(number, number).around(by).doing(dangling(1, 0.5f)); };
    constexpr const char* front = "T18N_LDecoUP%d.png";
    // Pictures 11 to 13 must stay in one range, since blinkInTurn takes its delay from the number
    // in the cue. The front pictures are not made by still and carry their own offsets.
    decorate(play(), {still(1, 1), hung(2, {0.8f, 0.7f}), still(3, 3), hung(4, {0.6f, 0.75f}), hung(5, {0.34f, 0.53f}),
                      hung(6, {0.35f, 0.46f}), hung(7, {0.45f, 0.4f}), still(8, 10), still(11, 13).doing(blinkInTurn),
                      part(front, 1).movedBy({-1, 300}), part(front, 2).movedBy({-35, 243}),
                      part(front, 3).movedBy({-140, 110})});
}

void T18_FathersDay::addRightDecoration() {
    // Numbers start at 0 on this side. The shared offset and z 5 hold for pictures 0 to 8, while
    // the front pictures below set neither through this helper.
    const auto still = [](int number) { return part("T18N_RDeco%d.png", number).movedBy({1097, 155}).atZ(5); };
    // Side -1 mirrors the swing of the left side, and a least of 1 makes it slower, 1 to 1.5
    // seconds for one way.
    const auto hung = [&](int number, Vec2 by) { return still(number).around(by).doing(dangling(-1, 1)); };
    constexpr const char* front = "T18N_RDecoUP%d.png";
    decorate(play(),
             {still(0), hung(1, {0.17f, 0.45f}), hung(2, {0.4f, 0.4f}), hung(3, {0.5f, 0.3f}), hung(4, {0.75f, 0.2f}),
              still(5), hung(6, {0.8f, 1}), hung(7, {0.51f, 0.92f}), hung(8, {0.8f, 0.8f}),
              part(front, 0, 3).movedBy({1011, 277}), part(front, 4).movedBy({1047, 61})});
}

void T18_FathersDay::setupFruit() { setupLine(fathersday::fruitLine); }

void T18_FathersDay::setupMeat() { setupLine(fathersday::meatLine); }

void T18_FathersDay::setupCake() { setupLine(fathersday::cakeLine); }

void T18_FathersDay::setupDrink() { setupLine(fathersday::drinkLine); }
