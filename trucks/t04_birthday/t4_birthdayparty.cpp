#include "trucks/t04_birthday/t4_birthdayparty.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t04_birthday/stations.h"

namespace {
// Pictures that lie over each other; those that don't hang by their middle swing.
void hang(Node& play, const char* name, Vec2 corner, const std::vector<Vec2>& pivots, bool flipped = false) {
    for (int number = 1; const Vec2 pivot : pivots) {
        MSSprite* const part = createTPSprite(&play, numbered(name, number++), corner, 4);
        part->setIgnoresAnchor(true);
        part->setAnchor(pivot);
        part->setFlip(flipped, false);
        if (pivot == Vec2{0.5f, 0.5f}) continue;
        part->run(
            forever(seq(rotateTo(-2, randomBetween(1, 2)), rotateTo(2, randomBetween(1, 2))).eased(Ease::SineInOut)));
    }
}
}  // namespace

std::unique_ptr<Scene> T4_BirthdayParty::createScene() { return sceneWith<T4_BirthdayParty>(); }

T4_BirthdayParty::T4_BirthdayParty() : Kitchen(birthday::plan) {
    addScenery();
    setupJuice();
    setupChicken();
    setupCake();
}

void T4_BirthdayParty::addScenery() {
    createTPSprite(this, "T2NBG.png", middle);
    constexpr Vec2 bases[] = {middle, {29, 362}, {587, 115}, {1222, 379}, {1128, 144}, {614, 219}};
    for (int z = 1; const Vec2 at : bases) {
        createTPSprite(&play(), numbered("T2NBase", z), at, z);
        ++z;
    }

    hang(play(), "T2NDecorRLine", {-184, 488}, {{0.5f, 0.5f}, {0.85f, 1}, {0.45f, 1}, {0.2f, 1}}, true);
    createTPSprite(&play(), "T2NDecorLLight1.png", {57, 591}, 5)
        ->run(forever(::play(pictures().animation("T2NDecorLLight%d.png", 1, 2, 0.5f))));
    createTPSprite(&play(), "T2NDecorLFLower.png", {-2, 307}, 5);
    createTPSprite(&play(), "T2NDecorLTowel.png", {-7, 112}, 5);
    createTPSprite(&play(), "T2NDecorRBox.png", {1190, 213}, 5);
    hang(play(), "T2NDecorRLine", {1180, 488}, {{0.5f, 0.5f}, {0.35f, 1}, {0.65f, 1}, {0.8f, 1}});
    hang(play(), "T2NDecorRBln", {1016, 257},
         {{0.5f, 0.5f}, {0.35f, 0.5f}, {0.2f, 0.2f}, {0.45f, 0.18f}, {0.5f, 0.7f}, {0.45f, 0.44f}, {0.5f, 0.5f}});
    createTPSprite(&play(), "T4N_DUSTBIN.png", {543, -1}, 15);
}

void T4_BirthdayParty::setupJuice() { setupLine(birthday::juice); }

void T4_BirthdayParty::setupChicken() {
    if (setupLine(birthday::meat)) createTPSprite(&play(), "T4NCKNPanBase1.png", {221, 235}, 10);
}

void T4_BirthdayParty::setupCake() {
    if (!setupLine(birthday::cake)) return;
    for (int number = 1; const int z : {6, 6, 7, 8, 9, 9, 9}) {
        createTPSprite(&play(), numbered("T2NCKOven", number), {859, number < 7 ? 215.0f : 180.0f}, z);
        ++number;
    }
    // Its parts show it open, shut or locked.
    for (Station* const door : row(birthday::Ovens)) door->setOpacity(0);
}
