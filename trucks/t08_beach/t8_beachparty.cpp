#include "trucks/t08_beach/t8_beachparty.h"

#include "foundation/windows/taps.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t08_beach/stations.h"

#include <algorithm>

std::unique_ptr<Scene> T8_BeachParty::createScene() { return sceneWith<T8_BeachParty>(); }

T8_BeachParty::T8_BeachParty() : Kitchen(beach::plan) {
    addScenery();
    setupDrink();
    setupMoonFill();
    setupMarsh();
    setupHotDog();
}

void T8_BeachParty::addScenery() {
    decorate(*this, {decor("T8N_BG.png", middle)});
    decorate(play(), {decor("T8N_LTree.png", {-34, 489}, 1), decor("T8N_RTree.png", {1118, 416}, 1),
                      decor("T8N_Base0.png", {568, 234}, 1), decor("T8N_Base1.png", {609, 169}, 3)});
}

// The first juice is poured after a while even if the level hasn't begun yet.
void T8_BeachParty::setupDrink() {
    if (setupLine(beach::drink)) after(5, [this] { refill(station(beach::Glasses)->row()); });
}

void T8_BeachParty::setupMoonFill() { setupLine(beach::moonFill); }

// The grill stands there from the first level on, with all its lids shut.
void T8_BeachParty::setupMarsh() {
    if (setupLine(beach::marsh)) return;
    for (const int lid : {1, 2, 3})
        decorate(play(), {decor(numbered("T8N_MarshGrillLock", lid), beach::marshGrill, 10 - lid)});
}

void T8_BeachParty::setupHotDog() { setupLine(beach::hotDog); }

void T8_BeachParty::cookingEnded(Station& done) {
    if (done.isOf(beach::Glasses) && std::ranges::none_of(row(beach::Glasses), &Station::getIsBusy)) stopJugAction();
}

void T8_BeachParty::foodLanded(Station&, const Station& from) {
    if (!from.isOf(beach::Oven)) return;
    for (const char* const tray : {"T8N_MFPlate0.png", "T8N_MFPlate4.png"}) TapEffect(from.piece(tray));
}

// The jug swings back to its place.
void T8_BeachParty::stopJugAction() {
    Station& jug = *station(beach::Jug);
    jug.setPosition(beach::jugLifted);
    jug.setRotation(beach::jugTilted);
    jug.run(swingTo(jug.home().at, 0, 0.1f));
}
