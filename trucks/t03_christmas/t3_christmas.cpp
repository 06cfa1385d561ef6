/*
 * Puts the Christmas kitchen on screen. The constructor gives the plan to the Kitchen base, adds
 * the scenery and then sets up the four lines from stations.cpp. Scenery goes to two parents: the
 * evening behind goes to the scene itself, the work top and dustbin to play(). What the stations
 * do is not decided here but in the data that the setup methods pass on.
 */
#include "trucks/t03_christmas/t3_christmas.h"

#include "engine/random.h"
#include "foundation/globals.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t03_christmas/stations.h"

namespace {
// One round lasts half a second: three flickers of 0.1 seconds each, then a rest of 0.2.
Motion twinkle() { return forever(seq(repeat(3, seq(fadeTo(100, 0.05f), fadeTo(255, 0.05f))), wait(0.2f))); }

// The random wait is drawn each time a motion is built. Passing the function to doing(), not a
// finished motion, leaves that draw until there is a cue. With the two fades of one second, a
// round takes between 5 and 8 seconds.
Motion blinkNowAndThen(const Cue&) { return forever(seq(wait(randomBetween(3, 6)), fadeTo(100, 1), fadeTo(255, 1))); }
}  // namespace

// A static function without arguments, so that truck.h can store its address and the scene is
// built only when it is called.
std::unique_ptr<Scene> T3_Christmas::createScene() { return sceneWith<T3_Christmas>(); }

// The base class is constructed with the plan before the body runs, so the methods called here can
// already rely on it.
T3_Christmas::T3_Christmas() : Kitchen(christmas::plan) {
    addScenery();
    createCoffee();
    setupCupCake();
    setupCake();
    setupPizza();
}

void T3_Christmas::addScenery() {
    // The backdrop comes first and shares the number 1 with the other decor here. Each deer is a
    // pair: the blinking picture is the parent, and the second one is centred on it at z -1,
    // behind it. The parent has to be listed before the part that names it.
    decorate(*this, {
                        decor("T4N_BG.png", middle, 1),
                        decor("T4N_BG_TreeLight.png", {343, 505}, 1).doing(twinkle()),
                        decor("CPFire.plist", {556, 495}, 1),
                        decor("CPFire2.plist", {556, 495}, 1),
                        decor("CPSnowBase.plist", {542, 462}, 1),
                        frames("T4NBGLight%d.png", 2, 0.5f).pinnedAt({568, 585}),
                        decor("T4N_Deer1_2.png", {959, 449}, 1).doing(blinkNowAndThen),
                        part("T4N_Deer1_1.png").on("T4N_Deer1_2.png").centred().atZ(-1),
                        decor("T4N_Deer2_2.png", {896, 524}, 1).doing(blinkNowAndThen),
                        part("T4N_Deer2_1.png").on("T4N_Deer2_2.png").centred().atZ(-1),
                        decor("CPSnow.plist", {568, IPAD_HEIGHT}, 1),
                        decor("CP_BG_Base3.png", {31, 503}, 1),
                    });
    // The four pieces of the work top are numbered 1 to 4 in the order they overlap, and the
    // dustbin gets 19, well above them.
    decorate(play(), {
                         decor("T4NBase1.png", middle, 1),
                         decor("T4NBase2.png", {568, 161}, 2),
                         decor("T4NBase3.png", {469, 159}, 3),
                         decor("T4NBase4.png", {568, 181}, 4),
                         decor("T4NDustbeen.png", {694, 31}, 19),
                     });
}

// Like the three methods after it, it only hands its line to setupLine(). Changes to places,
// pictures or recipes belong in stations.cpp.
void T3_Christmas::createCoffee() { setupLine(christmas::coffee); }

void T3_Christmas::setupCupCake() { setupLine(christmas::cupcake); }

void T3_Christmas::setupCake() { setupLine(christmas::cake); }

void T3_Christmas::setupPizza() { setupLine(christmas::pizza); }
