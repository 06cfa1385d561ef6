/*
 * Builds the high-school kitchen from its plan: scenery first, then the waffle, hot dog, juice and
 * bagel lines, each handed to setupLine. How the stations behave is described in those lines and
 * not here.
 */
#include "trucks/t34_highschool/t34_highschoolparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t34_highschool/stations.h"

std::unique_ptr<Scene> T34_HighSchoolParty::createScene() { return sceneWith<T34_HighSchoolParty>(); }

T34_HighSchoolParty::T34_HighSchoolParty() : Kitchen(highschool::plan) {
    addScenery();
    setUpWaffle();
    setUpHotDog();
    setUpWMJuice();
    setUpBagel();
}

void T34_HighSchoolParty::addScenery() {
    decorate(*this, {decor("T34N_BG.png", middle)});
    // Only the backdrop hangs on the scene itself; the counters and side pieces go on play().
    decorate(play(),
             {decor("T34N_Base1.png", middle, 1), decor("T34N_Base2.png", {572, 146}, 2),
              decor("T34N_LD_Obj%d.png", 1, 2, {-46, 357}, 1), decor("T34N_RD_Obj%d.png", 1, 2, {1168, 367}, 1)});
}

void T34_HighSchoolParty::setUpWaffle() { setupLine(highschool::waffleLine); }

void T34_HighSchoolParty::setUpHotDog() { setupLine(highschool::hotDogLine); }

void T34_HighSchoolParty::setUpWMJuice() { setupLine(highschool::juiceLine); }

void T34_HighSchoolParty::setUpBagel() { setupLine(highschool::bagelLine); }
