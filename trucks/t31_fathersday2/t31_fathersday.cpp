/*
 * Builds the kitchen scene from the data in fathersday2: the constructor hands the plan to
 * Kitchen, puts up the scenery, then sets up the juice, churro and sizzler lines.
 */
#include "trucks/t31_fathersday2/t31_fathersday.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t31_fathersday2/stations.h"

std::unique_ptr<Scene> T31_FathersDay::createScene() { return sceneWith<T31_FathersDay>(); }

T31_FathersDay::T31_FathersDay() : Kitchen(fathersday2::plan) {
    addScenery();
    setupJuice();
    setupChurro();
    setupSizzler();
}

void T31_FathersDay::addScenery() {
    // The background goes on the scene itself and the rest on play(), where the bases lie at
    // depths 1, 2 and 3.
    decorate(*this, {decor("T31N_BG.png", middle)});
    decorate(play(), {decor("T31N_Base1.png", middle, 1), decor("T31N_Base2.png", {571, 217}, 2),
                      decor("T31N_Base3.png", {570, 135}, 3), part("T31N_LD%d.png", 1, 8).movedBy({-150, 163}).atZ(3),
                      part("T31N_RD%d.png", 1, 10).movedBy({1022, 164}).atZ(3)});
}

void T31_FathersDay::setupJuice() { setupLine(fathersday2::juice); }

void T31_FathersDay::setupChurro() { setupLine(fathersday2::churro); }

void T31_FathersDay::setupSizzler() { setupLine(fathersday2::sizzler); }
