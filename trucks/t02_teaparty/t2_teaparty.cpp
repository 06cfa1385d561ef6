/*
 * Puts the tea party on screen: backdrop, counter and dustbin first, then the four lines of
 * stations in the order the plan lists them. The kitchen base class receives the plan before any
 * of this runs, and each set-up method hands it one line of the tables in stations.cpp. During
 * play the class adds one reaction of its own, a squeeze of the sausage when a hot-dog pan is
 * tapped.
 */
#include "trucks/t02_teaparty/t2_teaparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t02_teaparty/stations.h"

std::unique_ptr<Scene> T2_TeaParty::createScene() { return sceneWith<T2_TeaParty>(); }

T2_TeaParty::T2_TeaParty() : Kitchen(teaparty::plan) {
    decorate(*this, {decor("T2_BG.png", middle)});
    // The second base picture has depth 4 and so covers the first one and the dustbin, which are
    // both at 3.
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

// The hot-dog pans are sunk into the stove, so it is the sausage that gives under the finger.
void T2_TeaParty::stationTapped(Station& tapped) {
    if (!tapped.isOf(teaparty::HotDogPans)) return;
    constexpr int givingTag = 10;
    // Both pictures are squeezed, so it does not matter whether the sausage is raw or ready. The
    // names must be those of the parts in the hotDog line, as the result of piece() is used
    // without a check.
    for (const char* const sausage : {"T2_SausageOnPanRaw.png", "T2_SausageOnPanReady.png"}) {
        Node& food = *tapped.piece(sausage);
        // Stopping by tag ends an earlier squeeze but leaves the jiggling of the sausage alone.
        // Without it, quick taps would run several squeezes against each other. The new one ends
        // at scale 1, even if it began halfway through the old one.
        food.stopMotion(givingTag);
        food.run(seq(scaleTo(1.1f, 0.9f, 0.1f), scaleTo(0.9f, 1.1f, 0.1f), scaleTo(1, 0.1f)).tagged(givingTag));
    }
}
