/*
 * Builds the Carnival's scene on top of the general kitchen, which receives the plan first. The
 * constructor then works from back to front: the fairground goes on the scene itself, while the
 * counter, the seal and the four lines go on the play area. The lines come from the shared station
 * data, and only the kebab line gets extra scenery here, for its grill.
 */
#include "trucks/t20_carnival/t20_carnival.h"

#include "engine/random.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t20_carnival/stations.h"

namespace {
// A balloon tugs at its string, by between so many points.
Act tugging(float least, float most) {
    // The limits are captured by value, as the motion is built after this function has returned.
    // Each balloon draws its own time, so they don't sway in step.
    return [=](const Cue& c) {
        const float seconds = randomBetween(1.5f, 3);
        // Every tug draws its own distance: with side 1 and a draw of 2 it moves by {2, -2}. The
        // draws happen once, when the motion is built, and are then repeated.
        const auto tug = [=](float side) { return moveBy(Vec2{side, -side} * randomBetween(least, most), seconds); };
        // The tugs rarely cancel out, so the round ends by moving back to c.at; without that the
        // balloon would drift further away with each repeat.
        return forever(seq(tug(1), tug(-1), tug(1).eased(Ease::BackInOut), moveTo(c.at, seconds)));
    };
}

// All four wheel pictures get the same offset so that they line up; the turning ones add their own
// pivot.
Part ofWheel(int number) { return part("T20N_CLBGSwing%d.png", number).movedBy({720, 469}).atZ(0); }

// Attached to the balloon by its picture name, so that name must match exactly; each shadow is
// listed after its balloon.
Part shadowOf(std::string balloon) { return decor("T20N_CLChairBalloonSH.png", {22, 5}, -1).on(std::move(balloon)); }
}  // namespace

std::unique_ptr<Scene> T20_Carnival::createScene() { return sceneWith<T20_Carnival>(); }

T20_Carnival::T20_Carnival() : Kitchen(carnival::plan) {
    addFairground();
    // The back base and the first front base both have depth 1, with the seal added between them,
    // so keep these calls in order.
    decorate(play(), {decor("T20N_BackBase.png", {568, 256}, 1)});
    addFigure(play(), "Seal", "animation", {1172, 56}, 1);
    decorate(play(), {decor("T20N_Base1.png", {574, 109}, 1), decor("T20N_Base2.png", {598, 135}, 3),
                      decor("T20N_LeftPipe.png", {-134, 116}, 20), decor("T20N_RightPipe.png", {1275, 116}, 20)});
    setupDrink();
    setupCornDog();
    setupTacos();
    setupKebab();
}

void T20_Carnival::addFairground() {
    decorate(*this, {
                        decor("T20N_CLBGBack1.png", middle),
                        decor("T20N_CLBGStar.png", {538, 545}),
                        decor("T20N_CLBGBack3.png", middle),
                        ofWheel(1),
                        ofWheel(2).around({0.47f, 0.52f}).doing(spin(12)),
                        ofWheel(3).around({0.52f, 0.52f}).doing(spin(12)),
                        ofWheel(4),
                        decor("T20N_CLBGBack2.png", middle),
                        frames("T20N_CLBGBackLight%d.png", 3, 0.1f).pinnedAt({588, 580}).atZ(0),
                        decor("T20N_CLSDBalloon1.png", {976, 521}),
                        decor("T20N_CLSDBalloon%d.png", 2, 4, {976, 521}).doing(tugging(1, 3)),
                        decor("T20N_CLChairBalloon1.png", {562, 423}).doing(tugging(2, 5)),
                        shadowOf("T20N_CLChairBalloon1.png"),
                        decor("T20N_CLChairBalloon2.png", {612, 397}, 2).doing(tugging(2, 5)),
                        shadowOf("T20N_CLChairBalloon2.png"),
                        decor("T20N_CLBackChair.png", {585, 416}),
                        decor("T20N_BackBase1.png", {568, 617}, 8),
                    });
}

void T20_Carnival::setupDrink() { setupLine(carnival::drink); }

void T20_Carnival::setupCornDog() { setupLine(carnival::cornDogs); }

void T20_Carnival::setupTacos() { setupLine(carnival::tacos); }

// The grill glows from the first level on, under a lock until there is something to put on it.
void T20_Carnival::setupKebab() {
    setupLine(carnival::kebab);
    // Sparks are cut to the outline of the glowing grill picture, so that they don't fly across
    // the counter.
    const auto sparks = [](const char* file) {
        return part(file).cutTo("T20N_Grill3.png", {164, 169}, 0.1f).scaled(0.95f);
    };
    // The grill is kept as the parent of the glow, the sparks and the lock, whose positions
    // therefore count from it.
    Node& grill = *decorate(play(), {decor("T20N_Grill1.png", {611, 135}, 3)});
    decorate(grill, {part("T20N_Grill2.png"), part("T20N_Grill3.png").doing(smoulder(200)),
                     sparks("CH2T20_ParticleGrill1.plist"), sparks("CH2T20_ParticleGrill2.plist"),
                     sparks("CH2T20_GrillParticle.plist"), part("T20N_Grill%d.png", 4, 5)});
    // Placed relative to the grill: 135 + 109 gives a height of 244, the one used for the lock in
    // looks().
    if (!owns(carnival::kebab)) decorate(grill, {part("T20N_GrillLock.png").movedBy({0, 109}).atZ(5)});
}
