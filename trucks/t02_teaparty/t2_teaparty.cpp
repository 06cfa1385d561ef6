#include "trucks/t02_teaparty/t2_teaparty.h"

#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t02_teaparty/stations.h"

namespace {
constexpr int pourTag = 1020;  // on every cup the pot that pours, and on the pot its stream
}  // namespace

std::unique_ptr<Scene> T2_TeaParty::createScene() { return sceneWith<T2_TeaParty>(); }

T2_TeaParty::T2_TeaParty() : Kitchen(teaparty::plan) {
    createTPSprite(this, "T2_BG.png", middle);
    createTPSprite(&play(), "T2Base1.png", middle, 3);
    createTPSprite(&play(), "T2Base2.png", middle, 4);
    createTPSprite(&play(), "T2Dustbeen.png", {526, 8}, 3);
    setUpTea();
    setUpSandwich();
    setupBurger();
    setUpHotDog();
}

void T2_TeaParty::setUpTea() {
    if (!setupLine(teaparty::tea)) return;
    createTPSprite(&play(), "T2_TeaPotStand.png", {74, -5}, 4);
    for (Station* const cup : row(teaparty::Cups)) {
        MSSprite* const pot = createTPSprite(cup, "T2_TeaPot.png", {-105, 20}, 1);
        pot->setTag(pourTag);
        pot->setIgnoresAnchor(true);
        pot->setScale(0.7f);
        pot->setVisible(false);
        MSSprite* const stream = createTPSprite(pot, "T2_TeaPotPour.png", {149, 117}, 1);
        stream->setTag(pourTag);
        stream->setAnchor({0, 1});
    }
}

void T2_TeaParty::setUpSandwich() { setupLine(teaparty::sandwich); }

void T2_TeaParty::setupBurger() { setupLine(teaparty::burger); }

void T2_TeaParty::setUpHotDog() { setupLine(teaparty::hotDog); }

void T2_TeaParty::cookingStarted(Station& station, float seconds) {
    Node* const pot = station.child(pourTag);
    if (!pot) return;
    pot->stopMotions();
    pot->setRotation(0);
    pot->run(seq(show(), rotateTo(40, 0.05f * seconds), rotateTo(50, 0.9f * seconds), hide()));
    Node* const stream = pot->child(pourTag);
    stream->setScale(1, 0);
    stream->setRotation(-45);
    stream->run(seq(wait(0.05f * seconds), scaleTo(1, 1, 0.05f * seconds)));
}
