/*
 * Builds the unicorn kitchen: scenery first, then the juice, noodle, donut and bento lines, each
 * handed to setupLine() as data from stations.cpp.
 */
#include "trucks/t16_unicorn/t16_unicorn.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t16_unicorn/stations.h"

std::unique_ptr<Scene> T16_Unicorn::createScene() { return sceneWith<T16_Unicorn>(); }

T16_Unicorn::T16_Unicorn() : Kitchen(unicorn::plan) {
    addScenery();
    setupJuice();
    setupNoodle();
    setupDonut();
    setupBento();
}

void T16_Unicorn::addScenery() {
    // The background hangs on the scene itself, while everything after it goes on the play node.
    decorate(*this, {decor("T16N_BG.png", middle)});
    decorate(play(), {decor("T16N_Base1.png", {568, 148}, 1), decor("T16N_Base2.png", {568, 184}, 2)});
    // One sign for each of the nine balloon pictures. It flips both wind values, so side 1 gives 5
    // and 3 and side -1 gives -5 and -3, and the balloons do not all sway alike. A new picture
    // needs an entry here.
    constexpr float leanings[] = {1, -1, 1, 1, 1, -1, -1, -1, 1};
    for (int number = 1; const float side : leanings) {
        const Part balloon = decor(numbered("T16N_LDBalloon", number++), {-37, 350}).around({0.48f, 0.1f});
        decorate(play(), {balloon.doing(inTheWind(5 * side, 3 * side))});
    }
    decorate(play(),
             {decor("T16N_RD1.png", {-60, 568}).mirrored(), decor("T16N_LD1.png", {-23, 175}),
              decor("T16N_LD2.png", {-44, 358}), decor("T16N_LD3.png", {-43, 78}), decor("T16N_LD4.png", {-100, 78}),
              decor("T16N_RD1.png", {1132, 567}), decor("T16N_RD2.png", {1135, 235}),
              decor("T16N_RD3.png", {1160, 385}), decor("T16N_RD4.png", {1184, 8})});
}

void T16_Unicorn::setupJuice() { setupLine(unicorn::juice); }

void T16_Unicorn::setupNoodle() { setupLine(unicorn::noodle); }

void T16_Unicorn::setupDonut() { setupLine(unicorn::donut); }

void T16_Unicorn::setupBento() { setupLine(unicorn::bento); }
