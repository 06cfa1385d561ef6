#include "trucks/t02_teaparty/t2_teaparty.h"

#include "foundation/effects/sound.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t02_teaparty/stations.h"

std::unique_ptr<Scene> T2_TeaParty::createScene() { return sceneWith<T2_TeaParty>(); }

T2_TeaParty::T2_TeaParty() : Kitchen(teaparty::plan) {
    decorate(*this, {decor("T2_BG.png", middle)});
    decorate(play(),
             {decor("T2Base1.png", middle, 3), decor("T2Base2.png", middle, 4), decor("T2Dustbeen.png", {526, 8}, 3)});
    setUpTea();
    setUpSandwich();
    setupBurger();
    setUpHotDog();
}

void T2_TeaParty::setUpTea() { setupLine(teaparty::tea); }

void T2_TeaParty::setUpSandwich() { setupLine(teaparty::sandwich); }

void T2_TeaParty::setupBurger() { setupLine(teaparty::burger); }

void T2_TeaParty::setUpHotDog() { setupLine(teaparty::hotDog); }

// A cup that is served makes two sounds: its saucer's, and its own.
void T2_TeaParty::stationCleared(Station& station) {
    if (station.isOf(teaparty::Cups)) playSound("juice glass pick_truck 1.mp3", false);
}
