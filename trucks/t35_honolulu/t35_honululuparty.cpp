/*
 * Builds the Honolulu kitchen scene: swaying plants, a parrot and a tiki, then the four cooking
 * lines. The constructor gives the plan to Kitchen first, then adds the scenery and sets up each
 * line from stations.cpp. The backdrop hangs on the scene itself, while the other scenery goes
 * into play().
 */
#include "trucks/t35_honolulu/t35_honululuparty.h"

#include "engine/skeleton.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t35_honolulu/stations.h"

namespace {
// The pictures of a plant from `first` on, each around a pivot of its own and a little slower than the one before.
void addPlant(Node& parent, Part plant, int first, const std::vector<Vec2>& pivots) {
    for (plant.first = first; const Vec2 pivot : pivots) {
        plant.last = plant.first;
        // The wait is inside the endless loop and so repeats in each round. Picture 1 takes 2.1
        // seconds a round, picture 2 takes 2.17 and picture 3 takes 2.24, so the leaves drift
        // apart instead of moving as one.
        const Motion swaying = seq(wait(0.07f * static_cast<float>(plant.first - 1)), rotateTo(-1, 0.7f),
                                   rotateTo(1, 0.7f), rotateTo(0, 0.7f));
        // First and last are the same number here, so each call adds a single picture with its own
        // pivot and delay.
        decorate(parent, {plant.around(pivot).doing(forever(swaying))});
        ++plant.first;
    }
}
}  // namespace

std::unique_ptr<Scene> T35_HonululuParty::createScene() { return sceneWith<T35_HonululuParty>(); }

T35_HonululuParty::T35_HonululuParty() : Kitchen(honolulu::plan) {
    addScenery();
    setupNoodles();
    setupChicken();
    setupMusubi();
    setupPineappleJuice();
}

void T35_HonululuParty::addScenery() {
    decorate(*this, {decor("T35_BG.png", middle)});
    // The number of the picture is also its depth, so a later base lies in front of an earlier
    // one.
    for (int base = 1; base <= 3; ++base) decorate(play(), {decor(numbered("T35_Base", base), middle, base)});

    const Part leaves = part("T35_Dec_Leaf%d.png");
    addPlant(play(), leaves.movedBy({-214, 225}), 1, {{0, 0.58f}, {0.1f, 0.6f}, {0.05f, 0.63f}});
    // The same pictures mirrored, so the pivots move from the left edge to the right one.
    addPlant(play(), leaves.movedBy({1092, 225}).mirrored(), 1, {{1, 0.58f}, {0.9f, 0.6f}, {1, 0.63f}});
    addFigure(play(), "Parrot", "animation", {35, 302}, 2)->setRotation(-20);

    constexpr Vec2 tiki{1027, 162};
    decorate(play(), {part("T35_DL_Object1.png").movedBy({-150, 158}).atZ(2),
                      part("T35_DR_FaceObj%d.png", 1, 2).movedBy(tiki).atZ(2),
                      part("T35_DR_Flower1.png").movedBy(tiki).atZ(2)});
    const std::vector<Vec2> stalks = {{0.65f, 0.27f}, {0.65f, 0.23f}, {0.65f, 0.26f}, {0.64f, 0.28f}, {0.65f, 0.25f},
                                      {0.65f, 0.28f}, {0.65f, 0.26f}, {0.68f, 0.21f}, {0.68f, 0.23f}};
    // Nine pivots for pictures 2 to 10; the first flower picture was added above and stands still.
    addPlant(play(), part("T35_DR_Flower%d.png").movedBy(tiki).atZ(2), 2, stalks);
}

void T35_HonululuParty::setupNoodles() { setupLine(honolulu::noodleLine); }

void T35_HonululuParty::setupChicken() { setupLine(honolulu::chickenLine); }

void T35_HonululuParty::setupMusubi() { setupLine(honolulu::musubiLine); }

void T35_HonululuParty::setupPineappleJuice() { setupLine(honolulu::juiceLine); }
