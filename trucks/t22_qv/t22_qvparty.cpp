/*
 * Builds the party scene on top of qv::plan. The constructor lays the backdrop on the scene itself
 * and the two party pictures on the play area, then sets up the five lines in turn, each from its
 * own qv table.
 */
#include "trucks/t22_qv/t22_qvparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t22_qv/stations.h"

std::unique_ptr<Scene> T22_QVParty::createScene() { return sceneWith<T22_QVParty>(); }

T22_QVParty::T22_QVParty() : Kitchen(qv::plan) {
    decorate(*this, {decor("T22N_MainBG.png", middle)});
    decorate(play(), {decor("T22N_BaseParty1.png", middle, 1), decor("T22N_BaseParty2.png", {566, 222}, 2)});
    setupRaspberry();
    setupSlush();
    setupSmoothie();
    setupOrangeJuice();
    setupBurger();
}

void T22_QVParty::setupRaspberry() { setupLine(qv::raspberry); }

void T22_QVParty::setupSlush() { setupLine(qv::slush); }

void T22_QVParty::setupSmoothie() { setupLine(qv::smoothie); }

void T22_QVParty::setupOrangeJuice() { setupLine(qv::orangeJuice); }

void T22_QVParty::setupBurger() { setupLine(qv::burger); }
