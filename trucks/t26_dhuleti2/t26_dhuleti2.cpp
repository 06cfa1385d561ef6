/*
 * Builds the scene of the second Dhuleti truck: the constructor gives plan to Kitchen, adds the
 * scenery and then sets up the five lines one after another. The lines themselves are data in
 * stations.cpp. During play the one special reaction here is to the malpuwa pan, which makes the
 * batter bowl ripple.
 */
#include "trucks/t26_dhuleti2/t26_dhuleti2.h"

#include "engine/engine.h"
#include "engine/pictures.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t26_dhuleti2/stations.h"

namespace {
// Layer 2 puts the leaves between T26N_Base1.png at 1 and T26N_Base2.png at 3. The pivot lies on
// the picture's edge y = 0, so the leaves swing about that edge. A caller that doesn't use
// mirrored() for the opposite side passes 0.45, which is 1 - 0.55.
Part leaves(const char* picture, int first, int last, Vec2 corner, Act wind, float pivotX = 0.55f) {
    return part(picture, first, last).movedBy(corner).around({pivotX, 0}).atZ(2).doing(std::move(wind));
}
}  // namespace

// Call it only once static initialisation is over: plan is filled by function calls in another
// source file, and a scene made from a global's constructor could read it too early.
std::unique_ptr<Scene> T26_Dhuleti2::createScene() { return sceneWith<T26_Dhuleti2>(); }

T26_Dhuleti2::T26_Dhuleti2() : Kitchen(dhuleti2::plan) {
    addScenery();
    setupMalpwa();
    setupMisal();
    setupGota();
    setupHalwa();
    setupJaljira();
}

void T26_Dhuleti2::addScenery() {
    decorate(*this, {decor("T26N_BG1.png", {568, 600}),
                     decor("T26N_BGCloud%d.png", 1, 3, {-300, 609}).doing(sailing(1400, 30, 8)),
                     decor("T26N_BG2.png", {568, 397}), decor("T26N_BG3.png", {532, 436})});
    // The camel needs a call of its own, so the scenery is split around it to add it after
    // T26N_BG3.png and before T26N_BG5.png.
    addFigure(*this, "Camel", "animation", {890, 468}, 0);
    decorate(*this, {decor("T26N_BG5.png", {980, 485}), decor("T26N_BG6.png", {571, 408}),
                     decor("T26N_BGFireWood.png", {591, 512}, 2),
                     frames("T26N_BGFire%d.png", 17, 0.1f).pinnedAt({582, 555}).atZ(2),
                     decor("T26N_BGToran%d.png", 1, 4, {610, 650}, 7)});

    constexpr const char* right = "T26N_DecoR%d.png";
    constexpr const char* left = "T26N_DecoL%d.png";
    // The two groups of leaves in each corner get opposite winds and so sway against each other.
    // The winds are swapped for the corners on the other side, which keeps the two sides
    // symmetrical.
    const Act leftwards = inTheWind(-3, -3), rightwards = inTheWind(3, 1);
    decorate(play(), {
                         decor("T26N_Base1.png", middle, 1),
                         decor("T26N_Base2.png", {568, 144}, 3),
                         leaves(right, 1, 7, {-210, -170}, leftwards),
                         leaves(right, 8, 13, {-210, -170}, rightwards),
                         leaves(left, 1, 4, {-237, -173}, rightwards),
                         leaves(left, 5, 8, {-237, -173}, leftwards),
                         leaves(right, 1, 7, {991, -170}, rightwards).mirrored(),
                         leaves(right, 8, 13, {991, -170}, leftwards).mirrored(),
                         leaves(left, 1, 4, {1094, -173}, leftwards, 0.45f),
                         leaves(left, 5, 8, {1094, -173}, rightwards, 0.45f),
                     });
}

void T26_Dhuleti2::setupMalpwa() { setupLine(dhuleti2::malpuwa); }

void T26_Dhuleti2::setupMisal() { setupLine(dhuleti2::misal); }

void T26_Dhuleti2::setupGota() { setupLine(dhuleti2::gota); }

void T26_Dhuleti2::setupHalwa() { setupLine(dhuleti2::halwa); }

void T26_Dhuleti2::setupJaljira() { setupLine(dhuleti2::jaljira); }

// The batter ripples where the ladle went in.
void T26_Dhuleti2::cookingStarted(Station& cooker, float) {
    // Other cookers pass through here as well, but only the malpuwa pan is filled from the batter
    // bowl.
    if (!cooker.isOf(dhuleti2::MalpuwaPan)) return;
    // The name must be that of a part in the Batter row of stations.cpp, because the result is
    // dereferenced at once.
    Node& batter = *station(dhuleti2::Batter)->piece("T26N_MalpuwaRaw3.png");
    // The ripple lasts 30 * 0.1 = 3 seconds. Stopping it first keeps two ripples from running
    // together when the pan is filled again sooner.
    batter.stopMotions();
    // The leading :: is needed: inside the class, plain play would find the member that addScenery
    // uses.
    batter.run(::play(pictures().animation("T26N_MRawFrm%d.png", 1, 30, 0.1f)));
}
