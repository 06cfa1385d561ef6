/*
 * Builds the scene of the Mother's Day truck: the base class gets the plan, then the constructor
 * adds the scenery and sets up the four lines one by one.
 */
#include "trucks/t30_mothersday/t30_mothersday.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t30_mothersday/stations.h"

std::unique_ptr<Scene> T30_MothersDay::createScene() { return sceneWith<T30_MothersDay>(); }

T30_MothersDay::T30_MothersDay() : Kitchen(mothersday::plan) {
    addScenery();
    setupDrink();
    setupWaffle();
    setupMeat();
    setupBread();
}

void T30_MothersDay::addScenery() {
    // The wheel and the three pictures around it share this offset, so they move together; only
    // the wheel spins, about its own pivot.
    constexpr Vec2 fan{1044, 386};
    decorate(*this, {decor("T30N_BG.png", middle)});
    decorate(play(), {
                         decor("T30N_Base1.png", middle, 1),
                         decor("T30N_Base2.png", {595, 225}, 2),
                         part("T30N_BaseRFan1.png").movedBy(fan).around({0.34f, 0.73f}).atZ(2).doing(spin(0.5f)),
                         part("T30N_BaseRFan%d.png", 2, 4).movedBy(fan).atZ(2),
                         decor("T30N_BaseRAward.png", {1216, 441}, 2),
                     });
}

// The glasses stand there empty until the first drinks are served.
void T30_MothersDay::setupDrink() {
    setupLine(mothersday::drink);
    // Has to come after setupLine(), as row() can only find glasses that exist. It overrides
    // .hiddenWhenEmpty for the start only.
    for (Station* const glass : row(mothersday::Glasses)) glass->setVisible(true);
}

void T30_MothersDay::setupWaffle() { setupLine(mothersday::waffle); }

void T30_MothersDay::setupMeat() { setupLine(mothersday::meat); }

void T30_MothersDay::setupBread() { setupLine(mothersday::bread); }
