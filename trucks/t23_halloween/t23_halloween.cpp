/*
 * Puts the Halloween kitchen on screen. The constructor hands the plan to Kitchen, adds the
 * scenery, then sets up the sausage, cake, pumpkin and mocktail lines in that order. What the
 * stations do is described by the lines, so the code here settles just the decoration and the
 * order of building.
 */
#include "trucks/t23_halloween/t23_halloween.h"

#include "engine/random.h"
#include "engine/skeleton.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t23_halloween/stations.h"

std::unique_ptr<Scene> T23_HalloweenParty::createScene() { return sceneWith<T23_HalloweenParty>(); }

T23_HalloweenParty::T23_HalloweenParty() : Kitchen(halloween::plan) {
    addScenery();
    setUpSausage();
    setUpCake();
    setUpPumpkin();
    setupJuice();
}

void T23_HalloweenParty::addScenery() {
    decorate(*this, {decor("T23N_BG.png", middle), decor("T23N_BGUpPart.png", {568, 693})});
    decorate(play(), {decor("T23N_Base1.png", middle, 1), decor("T23N_Base2.png", {958, 214}, 2),
                      decor("T23N_Base3.png", {472, 169}, 3)});

    Skeleton* const bones = addFigure(play(), "Skeleton Left", "animation1", {76, 344}, 1);
    // The interval is drawn once, while the scene is built, so this skeleton keeps the same rhythm
    // until the scene ends. Each time, animation2 plays through and animation1 is queued behind it
    // to loop again.
    bones->every(static_cast<float>(randomInt(3, 4)), [bones] {
        bones->setAnimation("animation2", false);
        bones->addAnimation("animation1", true);
    });
    // One flame description serves both candles. It is attached by picture name, so it is listed
    // again right after the second candle.
    const Part flame = part("T23N_Candle2.png").on("T23N_Candle1.png").around({0.2f, 0.79f}).doing(flicker());
    decorate(play(), {
                         decor("T23N_Pillar.png", {-95, 178}, 1),
                         decor("T23N_Pumking.png", {-72, 121}, 4),
                         decor("T23N_LD.png", {-43, 446}, 1),
                         decor("T23N_Candle1.png", {45, 279}, 1),
                         flame,
                         decor("T23N_Candle1.png", {4, 229}, 1).scaled(0.9f),
                         flame,
                         decor("T23N_Pillar.png", {1253, 178}, 1).mirrored(),
                     });
    addFigure(play(), "Ghost1 Right Decoration", "animation", {1172, 194}, 1);
    decorate(play(), {decor("T23N_Pumking.png", {1213, 117}, 1).mirrored()});
}

void T23_HalloweenParty::setUpSausage() { setupLine(halloween::sausage); }

void T23_HalloweenParty::setUpCake() { setupLine(halloween::cake); }

void T23_HalloweenParty::setUpPumpkin() { setupLine(halloween::pumpkin); }

void T23_HalloweenParty::setupJuice() { setupLine(halloween::mocktail); }
