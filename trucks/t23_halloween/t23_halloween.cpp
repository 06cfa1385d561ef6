#include "trucks/t23_halloween/t23_halloween.h"

#include "engine/random.h"
#include "engine/skeleton.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t23_halloween/stations.h"

namespace {
constexpr Vec2 ovens{574, 58};
constexpr int whiskTag = 1020;

void addCandle(Node& play, Vec2 at, float scale) {
    MSSprite* const candle = createTPSprite(&play, "T23N_Candle1.png", at, 1);
    candle->setScale(scale);
    MSSprite* const flame = createTPSprite(candle, "T23N_Candle2.png", {}, 1);
    flame->setIgnoresAnchor(true);
    flame->setAnchor({0.2f, 0.79f});
    const float beat = randomBetween(0.2f, 0.4f);
    flame->run(forever(seq(rotateTo(-4, beat), rotateTo(0, beat), rotateTo(4, beat), rotateTo(0, beat))));
    flame->run(
        forever(seq(scaleTo(0.95f, 1.1f, beat), scaleTo(1, beat), scaleTo(0.95f, 0.9f, beat), scaleTo(1, beat))));
}
}  // namespace

std::unique_ptr<Scene> T23_HalloweenParty::createScene() { return sceneWith<T23_HalloweenParty>(); }

T23_HalloweenParty::T23_HalloweenParty() : Kitchen(halloween::plan) {
    addScenery();
    addSpooks();
    setUpSausage();
    setUpCake();
    setUpPumpkin();
    setupJuice();
}

void T23_HalloweenParty::addScenery() {
    createTPSprite(this, "T23N_BG.png", middle);
    createTPSprite(this, "T23N_BGUpPart.png", {568, 693});
    createTPSprite(&play(), "T23N_Base1.png", middle, 1);
    createTPSprite(&play(), "T23N_Base2.png", {958, 214}, 2);
    createTPSprite(&play(), "T23N_Base3.png", {472, 169}, 3);
    createTPSprite(&play(), "T23N_Pillar.png", {-95, 178}, 1);
    createTPSprite(&play(), "T23N_Pumking.png", {-72, 121}, 4);
    createTPSprite(&play(), "T23N_LD.png", {-43, 446}, 1);
    createTPSprite(&play(), "T23N_Pillar.png", {1253, 178}, 1)->setFlip(true, false);
    createTPSprite(&play(), "T23N_Pumking.png", {1213, 117}, 1)->setFlip(true, false);
    addCandle(play(), {45, 279}, 1);
    addCandle(play(), {4, 229}, 0.9f);
}

void T23_HalloweenParty::addSpooks() {
    auto* const bones = play().add(std::make_unique<Skeleton>("Skeleton Left.skel", "Skeleton Left.atlas"), 1);
    bones->setPosition(76, 344);
    bones->setAnimation("animation1", true);
    bones->every(static_cast<float>(randomInt(3, 4)), [bones] {
        bones->setAnimation("animation2", false);
        bones->addAnimation("animation1", true);
    });
    auto* const ghost =
        play().add(std::make_unique<Skeleton>("Ghost1 Right Decoration.skel", "Ghost1 Right Decoration.atlas"), 1);
    ghost->setPosition(1172, 194);
    ghost->setAnimation("animation", true);
}

void T23_HalloweenParty::setUpSausage() { setupLine(halloween::sausage); }

void T23_HalloweenParty::setUpCake() {
    if (!setupLine(halloween::cake)) return;
    MSSprite* const whisk =
        createTPSprite(station(halloween::CreamMachine), "T23N_BeaterMachineRound.png", {71, 35}, 1);
    whisk->setTag(whiskTag);
    whisk->setVisible(false);
}

void T23_HalloweenParty::setUpPumpkin() {
    if (!setupLine(halloween::pumpkin)) return;
    createTPSprite(&play(), "T23N_Pumpkin_OvenBack.png", ovens, 1);
    createTPSprite(&play(), "T23N_Pumpkin_OvenUP.png", ovens, 2);
    createTPSprite(&play(), "T23N_Pumpkin_OvenUPShadow.png", ovens, 2);
}

void T23_HalloweenParty::setupJuice() { setupLine(halloween::mocktail); }

void T23_HalloweenParty::cookingStarted(Station& station, float seconds) {
    if (station.row().places.front().id == halloween::Ovens) playSound("oven door_ZQD.mp3", false);
    Node* const whisk = station.child(whiskTag);
    if (whisk) whisk->run(seq(show(), rotateBy(720 * seconds, seconds), hide()));
}
