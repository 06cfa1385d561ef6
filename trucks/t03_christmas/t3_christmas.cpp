#include "trucks/t03_christmas/t3_christmas.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "engine/random.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t03_christmas/stations.h"

namespace {
constexpr Vec2 pizzaOven{999, 185};

void addParticles(Node& scene, const char* file, Vec2 at) {
    scene.add(std::make_unique<Particles>(file), 1)->setPosition(at);
}

void addDeer(Node& scene, int number, Vec2 at) {
    const std::string name = "T4N_Deer" + std::to_string(number);
    MSSprite* const deer = createTPSprite(&scene, name + "_2.png", at, 1);
    createTPSprite(deer, name + "_1.png", {deer->size().width / 2, deer->size().height / 2}, -1);
    deer->run(forever(seq(wait(randomBetween(3, 6)), fadeTo(100, 1), fadeTo(255, 1))));
}
}  // namespace

std::unique_ptr<Scene> T3_Christmas::createScene() { return sceneWith<T3_Christmas>(); }

T3_Christmas::T3_Christmas() : Kitchen(christmas::plan) {
    addScenery();
    createCoffee();
    setupCupCake();
    setupCake();
    setupPizza();
}

void T3_Christmas::addScenery() {
    createTPSprite(this, "T4N_BG.png", middle, 1);
    const Motion blink = seq(fadeTo(100, 0.05f), fadeTo(255, 0.05f));
    createTPSprite(this, "T4N_BG_TreeLight.png", {343, 505}, 1)->run(forever(seq(repeat(3, blink), wait(0.2f))));
    addParticles(*this, "CPFire.plist", {556, 495});
    addParticles(*this, "CPFire2.plist", {556, 495});
    addParticles(*this, "CPSnowBase.plist", {542, 462});
    createTPSprite(this, "T4NBGLight1.png", {568, 585}, 1)
        ->run(forever(::play(pictures().animation("T4NBGLight%d.png", 1, 2, 0.5f))));
    addDeer(*this, 1, {959, 449});
    addDeer(*this, 2, {896, 524});
    addParticles(*this, "CPSnow.plist", {568, 640});
    createTPSprite(this, "CP_BG_Base3.png", {31, 503}, 1);

    createTPSprite(&play(), "T4NBase1.png", middle, 1);
    createTPSprite(&play(), "T4NBase2.png", {568, 161}, 2);
    createTPSprite(&play(), "T4NBase3.png", {469, 159}, 3);
    createTPSprite(&play(), "T4NBase4.png", {568, 181}, 4);
    createTPSprite(&play(), "T4NDustbeen.png", {694, 31}, 19);
}

void T3_Christmas::createCoffee() { setupLine(christmas::coffee); }

void T3_Christmas::setupCupCake() { setupLine(christmas::cupcake); }

void T3_Christmas::setupCake() { setupLine(christmas::cake); }

void T3_Christmas::setupPizza() {
    if (!setupLine(christmas::pizza)) return;
    for (int number = 1; number <= 6; ++number)
        createTPSprite(&play(), numbered("T4N_PZOvenBox", number), pizzaOven, number + 1);
    for (const Station* const pan : row(christmas::PizzaPans)) {
        if (!pan->usable()) createTPSprite(&play(), numbered("T4N_PZOvenLock", pan->getIndex() + 1), pizzaOven, 10);
    }
}
