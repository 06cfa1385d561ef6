/*
 * Puts the birthday kitchen on the screen: the constructor hands the plan to Kitchen, then adds
 * the scenery and sets up the juice, meat and cake lines. Decorations are placed by fixed
 * coordinates and depth, and the hanging ones sway around their own pivots. The lines come ready
 * described from stations.cpp, so only the oven doors need extra work here, after their stations
 * exist.
 */
#include "trucks/t04_birthday/t4_birthdayparty.h"

#include "engine/random.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/kitchen/station_clock.h"
#include "trucks/t04_birthday/stations.h"

namespace {
// The two durations are drawn once, when the motion is built, and then repeated. Each picture gets
// its own pair, between 1 and 2 seconds each way, so the decorations sway out of step.
Motion swing(const Cue&) {
    return forever(seq(rotateTo(-2, randomBetween(1, 2)), rotateTo(2, randomBetween(1, 2))).eased(Ease::SineInOut));
}

// Pictures that lie over each other; those that don't hang by their middle swing.
void hang(Node& play, const char* picture, Vec2 corner, const std::vector<Vec2>& pivots, bool flipped = false) {
    // The order of the pivots decides the picture: the first belongs to number 1, the second to
    // number 2 and so on. To leave a picture still, give it the pivot {0.5f, 0.5f}.
    for (int number = 1; const Vec2 pivot : pivots) {
        Part hung = part(picture, number++).movedBy(corner).around(pivot).atZ(4);
        hung.flipped = flipped;
        // Comparing floats exactly works because both sides come from the same literal, 0.5f. Of
        // the seven balloon pictures, the first and last stay still and the five between them
        // swing.
        decorate(play, {pivot == Vec2{0.5f, 0.5f} ? hung : hung.doing(swing)});
    }
}
}  // namespace

std::unique_ptr<Scene> T4_BirthdayParty::createScene() { return sceneWith<T4_BirthdayParty>(); }

T4_BirthdayParty::T4_BirthdayParty() : Kitchen(birthday::plan) {
    addScenery();
    setupJuice();
    setupChicken();
    setupCake();
}

void T4_BirthdayParty::addScenery() {
    // The background is attached to the scene itself, whereas everything after it goes into
    // play().
    decorate(*this, {decor("T2NBG.png", middle)});
    constexpr Vec2 bases[] = {middle, {29, 362}, {587, 115}, {1222, 379}, {1128, 144}, {614, 219}};
    // Here z is both the picture number and the depth, so the list order matters: T2NBase1 goes to
    // middle at depth 1, and T2NBase6 to {614, 219} at depth 6.
    for (int z = 1; const Vec2 at : bases) {
        decorate(play(), {decor(numbered("T2NBase", z), at, z)});
        ++z;
    }

    // The left side reuses the pictures of the right one, flipped, with pivots of its own.
    hang(play(), "T2NDecorRLine%d.png", {-184, 488}, {{0.5f, 0.5f}, {0.85f, 1}, {0.45f, 1}, {0.2f, 1}}, true);
    decorate(play(), {frames("T2NDecorLLight%d.png", 2, 0.5f).inKitchen({57, 591}, 5),
                      decor("T2NDecorLFLower.png", {-2, 307}, 5), decor("T2NDecorLTowel.png", {-7, 112}, 5),
                      decor("T2NDecorRBox.png", {1190, 213}, 5)});
    hang(play(), "T2NDecorRLine%d.png", {1180, 488}, {{0.5f, 0.5f}, {0.35f, 1}, {0.65f, 1}, {0.8f, 1}});
    hang(play(), "T2NDecorRBln%d.png", {1016, 257},
         {{0.5f, 0.5f}, {0.35f, 0.5f}, {0.2f, 0.2f}, {0.45f, 0.18f}, {0.5f, 0.7f}, {0.45f, 0.44f}, {0.5f, 0.5f}});
    decorate(play(), {decor("T4N_DUSTBIN.png", {543, -1}, 15)});
}

void T4_BirthdayParty::setupJuice() { setupLine(birthday::juice); }

void T4_BirthdayParty::setupChicken() { setupLine(birthday::meat); }

void T4_BirthdayParty::setupCake() {
    // If the line isn't set up, there are no doors to adjust.
    if (!setupLine(birthday::cake)) return;
    for (Station* const door : row(birthday::Ovens)) {
        door->setOpacity(0);  // its parts show it open, shut or locked
        // A station may have no clock, hence the test.
        if (door->clock()) door->clock()->doWithoutFlame();
    }
}
