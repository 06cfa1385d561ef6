/*
 * Builds the Galaxy scene: Kitchen starts from the shared plan, then the constructor adds the
 * scenery and passes the juice, cookie, dough and meat lines to setupLine, in the plan's own
 * order. What the stations do is kept in those lines, so a change to cooking or recipes belongs
 * there. createScene makes the scene and gives its caller the ownership.
 */
#include "trucks/t19_galaxy/t19_galaxy.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t19_galaxy/stations.h"

std::unique_ptr<Scene> T19_Galaxy::createScene() { return sceneWith<T19_Galaxy>(); }

T19_Galaxy::T19_Galaxy() : Kitchen(galaxy::plan) {
    addScenery();
    setupJuice();
    setupCookie();
    setupDough();
    setupMeat();
}

void T19_Galaxy::addScenery() {
    // The backdrop goes onto the scene itself, and the work top and side pictures go into play().
    // The positions of the backdrop and of T19N_Base1.png are repeated in the truck's looks.
    decorate(*this, {decor("T19N_BG.png", {568, 471})});
    decorate(play(),
             {decor("T19N_Base1.png", {568, 133}, 1), decor("T19N_Base2.png", {575, 160}, 2),
              part("T19N_LD.png").movedBy({-169, 180}).atZ(5), part("T19N_RD.png").movedBy({1092, 135}).atZ(5)});
}

void T19_Galaxy::setupJuice() { setupLine(galaxy::juiceLine); }

void T19_Galaxy::setupCookie() { setupLine(galaxy::cookieLine); }

void T19_Galaxy::setupDough() { setupLine(galaxy::doughLine); }

void T19_Galaxy::setupMeat() { setupLine(galaxy::meatLine); }
