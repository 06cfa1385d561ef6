/*
 * Builds the Chicken party's scene: a farm with drifting clouds and swaying balloons, the counter
 * and a hen in the playing area, and then the four lines of stations from the plan. All this
 * happens in the constructor, scenery first and stations last. The class adds no fields of its
 * own; the one later step is the delayed first filling of the soup cups.
 */
#include "trucks/t17_chicken/t17_chickenp.h"

#include "engine/random.h"
#include "engine/skeleton.h"
#include "foundation/effects/skeleton_slots.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t17_chicken/stations.h"

namespace {
// Number 0 waits 2 seconds and number 1 waits 4, so the clouds don't set out together. The random
// values are drawn once, when the motion is built, so a cloud keeps its height and its last pause
// in every round. Without `place` each round would begin 900 further along, as moveBy goes on from
// where the cloud is.
Motion drift(const Cue& c) {
    const auto turn = static_cast<float>(c.number + 1);
    return forever(seq(wait(2 * turn), place(c.at + Vec2{0, randomBetween(0, 23)}), fadeIn(0.1f), moveBy({900, 0}, 50),
                       fadeOut(1), wait(randomBetween(1, 2))));
}

// `side` is 1 for one that leans to the right, -1 to the left.
Part balloon(const std::string& picture, Vec2 knot, float side, float seconds) {
    // The pivot is the middle of the lower edge, which sits on the knot, so the balloon sways
    // while the knot stays put.
    return decor(picture, knot).around({0.5f, 0}).doing(swingOut(5 * side, 0, 3 * side, seconds, seconds));
}
}  // namespace

std::unique_ptr<Scene> T17_ChickenP::createScene() { return sceneWith<T17_ChickenP>(); }

T17_ChickenP::T17_ChickenP() : Kitchen(chicken::plan) {
    addFarm();
    addCounter();
    setupSoup();
    setupPopcorn();
    setupChicken();
    setupMeat();
}

void T17_ChickenP::addFarm() {
    constexpr const char* house = "T17N_CKPHouse%d.png";
    constexpr const char* board = "T17N_CKPLBoard%d.png";
    decorate(*this,
             {decor("T17N_CKPBGSky.png", {568, 674}), decor("T17N_CKPBGCloud%d.png", 1, 2, {153, 613}).doing(drift),
              decor("T17N_CKPBG.png", middle), decor("T17N_CKPBGLeafBack.png", {615, 576}),
              decor(house, 1, 5, {574, 530}), decor(house, 6, 6, {576, 569})});
    // The two balloons of a pair get one random time and opposite sides, so they sway in step as
    // mirror images. The time is drawn before the calls for that reason; drawn inside each, the
    // two would drift apart.
    for (const int pair : {1, 2, 3}) {
        const std::string picture = numbered("T17N_CKPHouseBln", pair);
        const float side = pair == 1 ? -1 : 1;
        const float seconds = randomBetween(0.5f, 1);
        decorate(*this, {balloon(picture, {510, 474}, side, seconds),
                         balloon(picture, {638, 465}, -side, seconds).mirrored()});
    }
    decorate(*this, {decor("T17N_CKPBGTable.png", {574, 450})});
    for (const int one : {1, 2, 3}) {
        const float side = one == 1 ? -1 : 1;
        decorate(*this, {balloon(numbered("T17N_CKPLBallon", one), {225, 574}, side, randomBetween(0.2f, 0.6f))});
    }
    decorate(*this,
             {part(board, 1).movedBy({164, 414}).atZ(0), part(board, 2).movedBy({150, 536}).atZ(0),
              part(board, 3).movedBy({164, 414}).atZ(0).around({0.5f, 0.7f}).doing(swingOut(5, 0, 3, 0.1f, 0.2f)),
              decor("T17N_CKPBGWood.png", {604, 452}), decor("T17N_CKPBGLight.png", {611, 502}),
              decor("T17N_BaseTop.png", {568, 668}, 8)});
}

void T17_ChickenP::addCounter() {
    decorate(play(),
             {decor("T17N_Base1.png", middle, 1), decor("T17N_Base2.png", {556, 120}, 4),
              part("T17N_LDeco%d.png", 1, 11).movedBy({-204, 143}), part("T17N_LDeco12.png").movedBy({-188, 55}),
              decor("T17N_DecoPot.png", {1, 799}, 1).around({0.1f, 1}).mirrored().doing(swingOut(-4, 0, 2, 1, 1)),
              decor("T17N_DecoPot.png", {1149, 799}, 1).around({0.9f, 1}).doing(swingOut(4, 0, -2, 1, 1)),
              decor("T17N_BaseUp.png", {568, 104}, 3)});
    Skeleton* const hen = addFigure(play(), "Hen", "Idle", {1187, 346}, 1);
    hen->setScale(0.9f);
    HideSlot(hen, "Egg");
}

// The first soup doesn't wait for a player who takes long over the level's goals.
void T17_ChickenP::setupSoup() {
    // The timer is set only when setupLine succeeds, because SoupProcess goes straight through the
    // pointer to the cups' station, which has to exist by then.
    if (setupLine(chicken::soupLine)) after(5, [this] { SoupProcess(); });
}

void T17_ChickenP::setupPopcorn() { setupLine(chicken::popcornLine); }

void T17_ChickenP::setupChicken() { setupLine(chicken::chickenLine); }

void T17_ChickenP::setupMeat() { setupLine(chicken::meatLine); }

void T17_ChickenP::SoupProcess() { refill(station(chicken::SoupCups)->row()); }
