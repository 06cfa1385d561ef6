/*
 * Builds the scene around the counters: the base class gets the station plan, then the constructor
 * adds the water, the quay, the garlands and at last the lines of stations. The helpers make
 * endless motions for the decorations. Most random values are drawn while a motion is being built,
 * so a piece keeps its own rhythm for good and neighbours drift apart. The flying hearts differ,
 * as they draw a new path each round.
 */
#include "trucks/t25_valentine2/t25_valentine2.h"

#include "engine/random.h"
#include "engine/skeleton.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t25_valentine2/stations.h"

namespace {
// The two halves have to cancel out, or a relative move would creep a little further with each
// round. The easing covers the pair as a whole: the motion is slow where a round begins and ends,
// and quick at the turning point.
Motion thereAndBack(const Motion& there, const Motion& back) {
    return forever(seq(there, back).eased(Ease::SineInOut));
}

// One second each way. The sea gets heave(1) and the quay heave(-1), so one rises while the other
// sinks.
Motion heave(float by) { return thereAndBack(moveBy({0, by}, 1), moveBy({0, -by}, 1)); }

// The way there and the way back draw their lengths separately but turn by the same angle, so the
// piece comes back to where it began. Equal limits, as for the boat, give a fixed time.
Motion wave(float degrees, float least, float most) {
    return thereAndBack(rotateBy(degrees, randomBetween(least, most)), rotateBy(-degrees, randomBetween(least, most)));
}

// Once or twice, after a rest.
Motion nowAndThen(const Motion& there, const Motion& back) {
    // The rest and the count are drawn once, ahead of the loop: a piece that drew 2 moves twice in
    // each round, and does not choose again.
    return forever(seq(wait(randomBetween(0.5f, 1)), repeat(randomInt(1, 2), seq(there, back))));
}

float quickly() { return randomBetween(0.2f, 0.3f); }

// Both scales are absolute, so repeated beats cannot make the piece grow. The two calls of quickly
// draw different times for swelling and shrinking.
Motion beat(const Cue&) { return nowAndThen(scaleTo(1.02f, quickly()), scaleTo(1, quickly())); }

// The draws sit inside the returned function, so one shared Act such as nodLeft still gives each
// part its own angle and speed. Drawn outside, all parts using it would nod alike.
Act nod(float least, float most) {
    return
        [=](const Cue&) { return nowAndThen(rotateTo(randomBetween(least, most), quickly()), rotateTo(0, quickly())); };
}

// Slower than nod, taking 0.5 to 1 second each way, and eased on each leg, so that the piece comes
// to rest at both ends of the swing.
Motion dangle(const Cue&) {
    const auto slowly = [](float degrees) { return rotateTo(degrees, randomBetween(0.5f, 1)).eased(Ease::SineInOut); };
    return nowAndThen(slowly(randomBetween(-7, -3)), slowly(0));
}

// All pieces on this side share one offset, so the whole group can be shifted here. The anchor is
// the point a piece turns and swells around, and a run from first to last has it in common.
Part right(int first, int last, Vec2 anchor) {
    return part("T25N_DecR%d.png", first, last).movedBy({1006, 134}).atZ(3).around(anchor);
}

// The centre is the default anchor because the runs of still pieces on this side never turn.
Part left(int first, int last, Vec2 anchor = {0.5f, 0.5f}) {
    return part("T25N_DecL%d.png", first, last).movedBy({-248, 134}).atZ(3).around(anchor);
}

// The pointer is followed without a check, so it has to be a real node; the callers pass on what
// decorate returns. The spots are given relative to that node, not to the screen.
void addGlows(Node* lamps, std::initializer_list<Vec2> spots) {
    for (const Vec2 at : spots) {
        // Built anew for each spot, so each heart has its own pause. A round lasts 0.4 to 0.6
        // seconds: the pause, then 0.1 each for fading in, staying and fading out.
        const Motion blink = seq(faded(0), wait(randomBetween(0.1f, 0.3f)), fadeIn(0.1f), wait(0.1f), fadeOut(0.1f));
        decorate(*lamps, {decor("T25N_DecComHeartGlow.png", at, 3).doing(forever(blink))});
    }
}

void addFlyingHeart(Node& play, Vec2 home) {
    // Called afresh in each round, so the heart gets a new direction every time; a moveBy placed
    // straight in the loop would repeat a single drawn path.
    const auto wander = [](Node& heart) {
        heart.run(moveBy({randomBetween(-30, 30), randomBetween(-30, 30)}, 1).eased(Ease::SineInOut));
    };
    Skeleton* const heart = addFigure(play, "HertFly", "Fly", home, 5);
    heart->setScale(0.8f);
    // The wait of 1 has to match the length of the move that wander starts, or the way home would
    // begin while the heart is still on its way out. Returning to the absolute home keeps it
    // within 30 of that point on either axis, however long it runs.
    heart->run(forever(seq(callWith(wander), wait(1), moveTo(home, 1).eased(Ease::SineInOut))));
}
}  // namespace

std::unique_ptr<Scene> T25_Valentine2::createScene() { return sceneWith<T25_Valentine2>(); }

// The plan is a constant set up in another source file, so a scene has to be created after the
// program's static objects are ready, not from the initialiser of one.
T25_Valentine2::T25_Valentine2() : Kitchen(valentine2::plan) {
    addWater();
    decorate(play(), {decor("T25N_Base1.png", {568, 129}, 1), decor("T25N_Base2.png", {567, 232}, 2)});
    addGarlands();
    setupCupcake();
    setupPie();
    setupWaffle();
}

// The backdrop hangs on the scene itself, while the counters and garlands go into play(). The boat
// is put on the sea picture, so it rides its heaving and adds a rocking of its own.
void T25_Valentine2::addWater() {
    decorate(*this, {decor("T25N_BG1.png", {568, 536}).doing(heave(1)),
                     decor("T25N_BGBoat.png", {632, 195}, 2).on("T25N_BG1.png").doing(wave(2, 0.5f, 0.5f))});
    // The quay is kept because the balloons are attached to it and so rise and sink with it.
    Node* const quay = decorate(*this, {decor("T25N_BG2.png", {568, 521}, 2).doing(heave(-1))});
    for (const Vec2 at : {Vec2{341, 149}, {1023, 143}}) {
        // Each balloon is two pictures at one spot, and only the second rocks. The red ones are
        // given depth -1, which puts them behind the quay's other pieces; the white ones keep the
        // default.
        decorate(*quay,
                 {part("T25N_BGRedBalloon1.png").movedBy(at).atZ(-1),
                  part("T25N_BGRedBalloon2.png").movedBy(at).atZ(-1).around({0.6f, 0.66f}).doing(wave(4, 0.5f, 1))});
    }
    for (const Vec2 at : {Vec2{435, 303}, {539, 267}, {860, 269}, {966, 303}}) {
        decorate(*quay,
                 {part("T25N_BGWhiteBalloon1.png").movedBy(at),
                  part("T25N_BGWhiteBalloon2.png").movedBy(at).around({0.5f, 0.45f}).doing(wave(8, 0.4f, 0.8f))});
    }
}

// The right side is hung first, then the left. The three hanging pieces on the left are mirrored
// about x = 567.5 or so: 1067 and 68 add up to 1135, as do 1145 and -10.
void T25_Valentine2::addGarlands() {
    constexpr const char* hanging = "T25N_DecCom%d.png";
    constexpr const char* lights = "T25N_DecComLight%d.png";
    const Act nodLeft = nod(-5, -2), nodRight = nod(1, 3);

    addGlows(decorate(play(), {decor(hanging, 1, 1, {1067, 538}, 1), decor(hanging, 2, 2, {1145, 515}, 1),
                               decor(hanging, 3, 4, {1149, 577}, 1)}),
             {{229, 254}, {156, 223}, {88, 168}, {183, 92}, {109, 72}, {47, 43}});
    decorate(play(), {right(1, 1, {0.35f, 0.55f}), right(2, 2, {0.2f, 0.4f}).doing(nodLeft),
                      right(3, 3, {0.2f, 0.5f}).doing(beat), right(4, 4, {0.25f, 0.4f}).doing(beat),
                      right(5, 5, {0.4f, 0.2f}).doing(beat), right(6, 6, {0.5f, 0.5f}).doing(beat),
                      right(7, 7, {0.58f, 0.75f}).doing(beat), right(8, 8, {0.2f, 0.35f}),
                      right(9, 14, {0.4f, 0.2f}).doing(nodLeft), right(15, 15, {0.75f, 0.3f}).doing(nodLeft),
                      right(16, 16, {0.65f, 0.18f}).doing(beat), right(17, 17, {0.55f, 0.15f}).doing(beat),
                      right(18, 18, {0.62f, 0.12f}).doing(nodRight), right(19, 19, {0.68f, 0.18f}).doing(nodRight),
                      right(20, 20, {0.4f, 0.1f}).doing(beat), right(21, 21, {0.43f, 0.1f}).doing(beat),
                      right(22, 22, {0.6f, 0}).doing(nodRight)});
    addGlows(decorate(play(), {decor(lights, 1, 3, {1186, 168}, 3)}), {{60, 104}, {86, 63}, {137, 67}, {187, 48}});
    addFlyingHeart(play(), {1221, 457});
    addFlyingHeart(play(), {1126, 345});

    // The glow spots are not flipped by mirrored(), so they are written out reversed: 229 becomes
    // 48 and 156 becomes 121, each pair adding up to about 277. Moving a lamp on one side means
    // working out its partner on the other.
    addGlows(
        decorate(play(), {decor(hanging, 1, 1, {68, 538}, 1).mirrored(), decor(hanging, 2, 2, {-10, 515}, 1).mirrored(),
                          decor(hanging, 3, 4, {-15, 577}, 1).mirrored()}),
        {{48, 254}, {121, 223}, {190, 167}, {94, 93}, {168, 72}, {229, 42}});
    decorate(play(),
             {left(1, 1, {0.75f, 0.4f}).doing(nod(2, 5)), left(2, 2, {0.22f, 0.3f}).doing(nod(2, 5)), left(3, 8),
              left(9, 9, {0.5f, 0.7f}).doing(dangle), left(10, 11), left(12, 12, {0.62f, 0.6f}).doing(dangle),
              left(13, 14), left(15, 15, {0.46f, 0.52f}).doing(dangle), left(16, 16)});
    addGlows(decorate(play(), {decor(lights, 1, 3, {-50, 168}, 3).mirrored()}),
             {{63, 48}, {109, 66}, {161, 63}, {187, 104}});
}

void T25_Valentine2::setupCupcake() { setupLine(valentine2::cupcakes); }

// The two lines belong together, since the raw cookies go into the oven that stands in the pies
// line.
void T25_Valentine2::setupPie() {
    setupLine(valentine2::cookies);
    setupLine(valentine2::pies);
}

void T25_Valentine2::setupWaffle() { setupLine(valentine2::waffles); }
