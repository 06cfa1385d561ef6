#include "trucks/t24_friendship/t24_friendship.h"

#include "engine/random.h"
#include "foundation/windows/ms_sprite.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t24_friendship/stations.h"

namespace {
constexpr int ladleTag = 1200;

Motion sway() {
    const float seconds = randomBetween(0.5f, 1.5f);
    const auto turn = [seconds](float degrees) { return rotateTo(degrees, seconds).eased(Ease::SineInOut); };
    return forever(seq(turn(-5), turn(0), repeat(randomInt(2, 4), seq(turn(-3), turn(0)))));
}

// A ladle with batter, which comes when the station starts. Its pictures are numbered from `first` to `last`.
void addLadle(Station& station, const char* name, int first, int last, Vec2 anchor) {
    MSSprite* const ladle = createTPSprite(&station, numbered(name, first), {}, 5);
    ladle->setTag(ladleTag);
    ladle->setIgnoresAnchor(true);
    ladle->setAnchor(anchor);
    ladle->setVisible(false);
    for (int number = first + 1; number <= last; ++number)
        createTPSprite(ladle, numbered(name, number), {})->setIgnoresAnchor(true);
}
}  // namespace

std::unique_ptr<Scene> T24_Friendship::createScene() { return sceneWith<T24_Friendship>(); }

T24_Friendship::T24_Friendship() : Kitchen(friendship::plan) {
    addSky();
    addCounter();
    setupTikki();
    setupWaffle();
    setupPanCake();
    setupDrink();
}

void T24_Friendship::addSky() {
    createTPSprite(this, "T24N_FSBGBack1.png", middle);
    for (int number = 1; number <= 2; ++number) {
        constexpr Vec2 left{-300, 600};
        createTPSprite(this, numbered("T24N_FSBGCloud", number), left)
            ->run(forever(seq(::place(left), wait(10 * static_cast<float>(number - 1)), moveTo({1400, 600}, 50))));
    }
    constexpr Vec2 roots[] = {{0.14f, 0.11f}, {0.07f, 0}, {0.5f, 0.5f}, {0.5f, 0.5f}, {0.74f, 0.05f}};
    for (int number = 1; const Vec2 root : roots) {
        MSSprite* const plant = createTPSprite(this, numbered("T24N_FSBGPlant", number), {347, 439});
        plant->setIgnoresAnchor(true);
        plant->setAnchor(root);
        if (number != 3 && number != 4) plant->run(sway());
        ++number;
    }
    createTPSprite(this, "T24N_FSBGBack2.png", middle);
}

void T24_Friendship::addCounter() {
    createTPSprite(&play(), "T24N_Base1.png", {569, 110}, 1);
    createTPSprite(&play(), "T24N_Base2.png", {564, 140}, 5);
    for (int number = 1; number <= 2; ++number) {
        createTPSprite(&play(), numbered("T24N_LDeco", number), {22, 320}, 1);
        createTPSprite(&play(), numbered("T24N_RDeco", number), {1153, 258}, 1);
    }
}

void T24_Friendship::setupTikki() {
    if (setupLine(friendship::tikki)) createTPSprite(&play(), "T24N_Box1.png", {332, 90}, 1);
}

void T24_Friendship::setupWaffle() {
    if (!setupLine(friendship::waffle)) return;
    for (Station* const iron : row(friendship::WaffleIrons))
        addLadle(*iron, "T24N_WaffleMachine", 13, 15, {0.65f, 0.67f});
}

void T24_Friendship::setupPanCake() {
    if (!setupLine(friendship::pancake)) return;
    for (int number = 1; number <= 6; ++number) {
        MSSprite* const back = createTPSprite(&play(), numbered("T24N_OvenBack", number), {565, 84}, 1);
        if (number == 2) back->run(forever(seq(fadeTo(35, 0.25f), fadeTo(255, 0.25f))));
    }
    createTPSprite(&play(), "T24N_PanCakePlateBack.png", {572, 277}, 5);
    for (Station* const oven : row(friendship::Ovens)) addLadle(*oven, "T24N_OvenItem", 4, 5, {0.15f, 0.6f});
}

void T24_Friendship::setupDrink() {
    if (!setupLine(friendship::drink)) return;
    createTPSprite(&play(), "T24N_DMachineBack1.png", {996, 91}, 1);
    createTPSprite(&play(), "T24N_DMachineUp1.png", {996, 91}, 4);
}

void T24_Friendship::cookingStarted(Station& station, float seconds) {
    Node* const ladle = station.child(ladleTag);
    if (!ladle) return;
    const bool waffle = station.row().kind == Kind::Cooker;
    ladle->stopMotions();
    ladle->setRotation(0);
    ladle->run(seq(::place(waffle ? Vec2{-44, -6} : Vec2{59, -32}), show(),
                   moveTo(waffle ? Vec2{-10, -5} : Vec2{49, 18}, 0.05f * seconds), rotateTo(-40, 0.2f * seconds),
                   hide()));
}
