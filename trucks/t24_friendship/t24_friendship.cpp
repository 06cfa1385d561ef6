/*
 * Builds the Friendship scene: Kitchen takes the plan, the scenery goes in, and the tikki, waffle,
 * pancake and drink lines follow. The sky and plants belong to the scene itself, while the tables
 * and side decorations go into play() with the stations.
 */
#include "trucks/t24_friendship/t24_friendship.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t24_friendship/stations.h"

namespace {
// All five plants are shifted by the same amount, so they keep their places relative to one
// another.
Part plant(int number) { return part("T24N_FSBGPlant%d.png", number).movedBy({347, 439}).atZ(0); }
}  // namespace

std::unique_ptr<Scene> T24_Friendship::createScene() { return sceneWith<T24_Friendship>(); }

T24_Friendship::T24_Friendship() : Kitchen(friendship::plan) {
    addScenery();
    setupTikki();
    setupWaffle();
    setupPanCake();
    setupDrink();
}

void T24_Friendship::addScenery() {
    // One act is shared by plants 1, 2 and 5, each given an anchor to sway around. Plants 3 and 4
    // stand still.
    const Act wind = inTheWind(-5, -3);
    decorate(*this, {decor("T24N_FSBGBack1.png", middle),
                     decor("T24N_FSBGCloud%d.png", 1, 2, {-300, 600}).doing(sailing(1400, 50, 10)),
                     plant(1).around({0.14f, 0.11f}).doing(wind), plant(2).around({0.07f, 0}).doing(wind), plant(3),
                     plant(4), plant(5).around({0.74f, 0.05f}).doing(wind), decor("T24N_FSBGBack2.png", middle)});
    decorate(play(), {decor("T24N_Base1.png", {569, 110}, 1), decor("T24N_Base2.png", {564, 140}, 5),
                      decor("T24N_LDeco%d.png", 1, 2, {22, 320}, 1), decor("T24N_RDeco%d.png", 1, 2, {1153, 258}, 1)});
}

void T24_Friendship::setupTikki() { setupLine(friendship::tikki); }

void T24_Friendship::setupWaffle() { setupLine(friendship::waffle); }

void T24_Friendship::setupPanCake() { setupLine(friendship::pancake); }

void T24_Friendship::setupDrink() { setupLine(friendship::drink); }
