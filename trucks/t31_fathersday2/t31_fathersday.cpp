#include "trucks/t31_fathersday2/t31_fathersday.h"

#include "engine/engine.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t31_fathersday2/stations.h"

namespace {
constexpr int firstOrange = 7;  // three of them, tagged like their pictures' numbers

}  // namespace

std::unique_ptr<Scene> T31_FathersDay::createScene() { return sceneWith<T31_FathersDay>(); }

T31_FathersDay::T31_FathersDay() : Kitchen(fathersday2::plan) {
    addScenery();
    setupJuice();
    setupChurro();
    setupSizzler();
}

void T31_FathersDay::addScenery() {
    createTPSprite(this, "T31N_BG.png", middle);
    createTPSprite(&play(), "T31N_Base1.png", middle, 1);
    createTPSprite(&play(), "T31N_Base2.png", {571, 217}, 2);
    createTPSprite(&play(), "T31N_Base3.png", {570, 135}, 3);
    for (int number = 1; number <= 8; ++number)
        createTPSprite(&play(), numbered("T31N_LD", number), {-150, 163}, 3)->setIgnoresAnchor(true);
    for (int number = 1; number <= 10; ++number)
        createTPSprite(&play(), numbered("T31N_RD", number), {1022, 164}, 3)->setIgnoresAnchor(true);
}

void T31_FathersDay::setupJuice() {
    if (!setupLine(fathersday2::juice)) return;
    for (int number = firstOrange; number < firstOrange + 3; ++number) {
        MSSprite* const orange =
            createTPSprite(station(fathersday2::Mixer), numbered("T31N_Juice_Mixer", number), {}, 1);
        orange->setIgnoresAnchor(true);
        orange->setTag(number);
        orange->setVisible(false);
    }
}

void T31_FathersDay::setupChurro() {
    if (!setupLine(fathersday2::churro)) return;
    constexpr Vec2 fryer{1075, 70};
    createTPSprite(&play(), "T31N_Churro_Fryer1.png", {1065, -13}, 10);
    createTPSprite(&play(), "T31N_Churro_Fryer2.png", fryer, 10);
    for (int number = 3; const Vec2 oil : {Vec2{1094, 38}, Vec2{1100, 104}, Vec2{1028, 82}}) {
        const std::string name = "T31N_Churro_Fryer" + std::to_string(number++);
        createTPSprite(&play(), name + "_1.png", oil, 10)
            ->run(forever(::play(pictures().animation(name + "_%d.png", 1, 11, 0.075f))));
    }
    createTPSprite(&play(), "T31N_Churro_Fryer6.png", fryer, 10);
    createTPSprite(&play(), "T31N_Churro_Fryer7.png", fryer, 10);
    createTPSprite(&play(), "T31N_Churro_Fryer8.png", fryer, 15);
    createTPSprite(&play(), "T31N_UpBase.png", {816, 39}, 1);
    for (const Station* const basket : row(fathersday2::Baskets)) {
        if (!basket->usable())
            createTPSprite(&play(), numbered("T31N_Churro_Fryer", basket->getIndex() + 8), fryer, 12);
    }
}

void T31_FathersDay::setupSizzler() { setupLine(fathersday2::sizzler); }

// Three oranges fall into the mixer, one after the other, and whirl.
void T31_FathersDay::cookingStarted(Station& station, float seconds) {
    if (station.getIdentity() != fathersday2::Mixer) return;
    for (int i = 0; i < 3; ++i) {
        Node* const orange = station.child(firstOrange + i);
        const float fall = 0.05f * seconds;
        const Motion whirl = repeat(4, seq(moveTo({60, 109}, fall), moveTo({80, 124}, fall)));
        orange->stopMotions();
        orange->run(seq(hide(), place({-42, 245}), wait(2 * fall * static_cast<float>(i)), show(),
                        moveTo({27, 214}, fall), moveTo({55, 134}, fall), whirl, hide()));
    }
}
