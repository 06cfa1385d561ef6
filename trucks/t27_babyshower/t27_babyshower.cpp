/*
 * Builds the baby shower kitchen. The constructor hands the plan to Kitchen, then puts up the
 * scenery and sets up the juice, waffle, donut and fruit lines. The background hangs on the scene
 * itself, the rest of the scenery on the play node. Trees and hanging parts move by looping acts,
 * and a fryer gets an extra shake through cookingStarted.
 */
#include "trucks/t27_babyshower/t27_babyshower.h"

#include "engine/random.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t27_babyshower/stations.h"

namespace {
// A few times, after a rest.
Act dangling(float degrees) {
    // The random values are drawn when the act is called with a cue, not when dangling is. Once
    // built, the motion keeps them: with 1.2 seconds, a swing out and back takes 2.4 seconds on
    // every round.
    return [=](const Cue&) {
        const float seconds = randomBetween(0.5f, 1.5f);
        const Motion swing = seq(rotateTo(degrees, seconds), rotateTo(0, seconds)).eased(Ease::SineInOut);
        return forever(seq(wait(1), repeat(randomInt(2, 4), swing)));
    };
}

// Branch pictures are numbered from 1 and take their turning point from pivots[number - 1], so
// branches must not exceed the five pivots. The picture name needs a %d for the number.
void addTree(Node& play, const char* picture, int branches, Vec2 corner, const Act& wind, bool mirrored = false) {
    constexpr Vec2 pivots[] = {{0.38f, 0.7f}, {0.24f, 0.3f}, {0.6f, 0.34f}, {0.88f, 0.2f}, {0.77f, 0.3f}};
    for (int number = 1; number <= branches; ++number) {
        const Part branch = part(picture, number).movedBy(corner).around(pivots[number - 1]).doing(wind);
        decorate(play, {mirrored ? branch.mirrored() : branch});
    }
}

Part left(int number, Vec2 corner) { return part("T27N_DecoL%d.png", number).movedBy(corner); }

Part right(int first, int last, Vec2 corner) { return part("T27N_DecoR%d.png", first, last).movedBy(corner); }

void addLeftSide(Node& play) {
    const Act wind = inTheWind(-5, -2);
    decorate(play, {left(1, {-37, 336}), left(2, {-119, 42}), left(3, {-243, 97})});
    addTree(play, "T27N_DecoLTree%d.png", 5, {-124, 86}, wind);
    decorate(play, {left(4, {-174, 240}), left(5, {-172, 530}).around({0.35f, 0.55f}).doing(dangling(2)),
                    left(6, {-172, 530}).around({0.55f, 0.5f}).doing(dangling(2)), left(7, {-146, 586}),
                    decor("T27N_DecoC1.png", {-10, 740}).around({0.5f, 1}).mirrored().doing(dangling(2))});
    // The same pictures stand unmirrored on the right side, so a change to them shows on both
    // sides.
    addTree(play, "T27N_DecoCTr%d.png", 4, {-169, 67}, wind, true);
    decorate(play, {decor("T27N_DecoC2.png", {-65, 71}, 1).mirrored()});
}

void addRightSide(Node& play) {
    // Three pictures of 0.2 seconds make a beat of 0.6 seconds. The round ends on the picture the
    // part starts with.
    const Motion heartbeat = forever(seq(showing("T27N_DecoRHr4.png"), wait(0.2f), showing("T27N_DecoRHr3.png"),
                                         wait(0.2f), showing("T27N_DecoRHr2.png"), wait(0.2f)));
    decorate(play, {decor("T27N_DecoRTble.png", {1148, 200}, 1)});
    addTree(play, "T27N_DecoRTr%d.png", 4, {1031, 267}, inTheWind(5, 2));
    decorate(play,
             {part("T27N_DecoRJali.png").movedBy({984, 336}), right(1, 2, {1032, 219}),
              right(3, 3, {1032, 219}).doing(glow(0, 255, 0.2f)), right(4, 4, {1009, 281}),
              decor("T27N_DecoRHr1.png", {1064, 367}, 1), decor("T27N_DecoRHr2.png", {1064, 367}, 1).doing(heartbeat),
              decor("T27N_DecoC1.png", {1125, 740}).around({0.5f, 1}).doing(dangling(-2))});
    addTree(play, "T27N_DecoCTr%d.png", 4, {1050, 67}, inTheWind(-5, -2));
    decorate(play, {decor("T27N_DecoC2.png", {1201, 71}, 1), decor("T27N_DecoRBln.png", {1180, 644}, 1),
                    decor("T27N_ExtraBase1.png", {1035, 142}, 1)});
}
}  // namespace

std::unique_ptr<Scene> T27_BabyShower::createScene() { return sceneWith<T27_BabyShower>(); }

T27_BabyShower::T27_BabyShower() : Kitchen(babyshower::plan) {
    addScenery();
    setupJuice();
    setupWaffle();
    setupDonut();
    setupFruit();
}

void T27_BabyShower::addScenery() {
    decorate(*this, {decor("T27N_BG.png", {568, 498})});
    decorate(play(), {decor("T27N_Base1.png", middle, 1), decor("T27N_Base2.png", {586, 60}, 2),
                      decor("T27N_Base3.png", {579, 140}, 3)});
    addLeftSide(play());
    addRightSide(play());
}

void T27_BabyShower::setupJuice() { setupLine(babyshower::juice); }

void T27_BabyShower::setupWaffle() { setupLine(babyshower::waffle); }

void T27_BabyShower::setupDonut() { setupLine(babyshower::donut); }

void T27_BabyShower::setupFruit() { setupLine(babyshower::fruit); }

// A fryer shakes itself when its donut is done, unless that took no time.
void T27_BabyShower::cookingStarted(Station& cooker, float seconds) {
    // The limit is one second, not zero: at exactly 1 nothing is run, while at 1.5 the fryer waits
    // 1.5 seconds and then plays boiled().
    if (!cooker.isOf(babyshower::Fryers) || seconds <= 1) return;
    cooker.run(seq(wait(seconds), boiled()));
}
