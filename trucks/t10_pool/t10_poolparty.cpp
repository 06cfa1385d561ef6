/*
 * Builds the playable pool scene from the tables in stations.cpp. The constructor hands the plan
 * to Kitchen, puts up the scenery and then sets up the four lines one after another. No cooking
 * rules live here; changes to recipes, places or timing belong in the tables.
 */
#include "trucks/t10_pool/t10_poolparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t10_pool/stations.h"

// Static, so it can be passed around as a plain function; the truck's entry in truck.h does so.
// The caller owns the scene it gets back.
std::unique_ptr<Scene> T10_PoolParty::createScene() { return sceneWith<T10_PoolParty>(); }

// Kitchen is constructed before this body runs, so the plan is already in its hands when the lines
// are set up. The plan lives in another source file, and the order in which files fill their
// globals is not fixed, so no object of this class should be made before main starts.
T10_PoolParty::T10_PoolParty() : Kitchen(pool::plan) {
    addScenery();
    setupDrink();
    setupPotatoSausage();
    setupDonut();
    setupMeatBread();
}

// The background goes on the scene itself and everything else on play(). The tree picture serves
// both sides, mirrored on the right. The two rings stand evenly about x = 568: -114 and 1250 are
// each 682 away from it.
void T10_PoolParty::addScenery() {
    decorate(*this, {decor("T10N_BG.png", middle)});
    decorate(play(), {
                         decor("T10N_Base1.png", middle, 1),
                         decor("T10N_Base2.png", {568, 119}, 2),
                         decor("T10N_Base3.png", {564, 185}, 3),
                         decor("T10N_DecorationRing1.png", {-114, -41}, 7),
                         decor("T10N_DecorationTree.png", {-68, 378}, 7),
                         decor("T10N_DecorationRing2.png", {1250, -38}, 7),
                         decor("T10N_DecorationTree.png", {1216, 378}, 7).mirrored(),
                     });
}

// This and the three functions below each pass one table to setupLine. The same tables are also
// listed in pool::plan, so a line that is added or dropped has to change in both places.
void T10_PoolParty::setupDrink() { setupLine(pool::drink); }

void T10_PoolParty::setupPotatoSausage() { setupLine(pool::potatoSausage); }

void T10_PoolParty::setupDonut() { setupLine(pool::donut); }

void T10_PoolParty::setupMeatBread() { setupLine(pool::meatBread); }
