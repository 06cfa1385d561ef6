/*
 * Builds the loading overlay's pan, food and title, and plays their show. createCommonLoading()
 * makes the nodes and returns them in a TossingPan; actionCommonLoading() then starts all motions
 * at the same moment. Nothing signals from one part to another: they keep in step only through
 * waits and lengths chosen to match, so changing one time means checking the others.
 */
#include "frontend/tossing_pan.h"

#include "engine/random.h"
#include "engine/system.h"
#include "foundation/effects/kv_zorder_local.h"
#include "foundation/windows/ms_sprite.h"

namespace {

// The food's places on the pan.
constexpr Vec2 places[] = {{67, 49}, {75, 59},  {132, 61}, {104, 56}, {136, 46}, {175, 50}, {128, 42},
                           {88, 50}, {146, 45}, {192, 59}, {129, 67}, {179, 66}, {67, 60},  {126, 47}};
// The title starts to land here, 0.1 seconds before the pan begins to fade at 1.9.
constexpr float namesLand = 1.8f;

// Turns and shifts at the same time, both relative to where the node is, under one easing.
Motion tilt(float degrees, Vec2 way, float seconds, Ease ease = Ease::Linear) {
    return both(rotateBy(degrees, seconds), moveBy(way, seconds)).eased(ease);
}

void tossPan(Node& pan, Node& front, Node& glitter) {
    // The four tilts of the full toss add up to nothing, -5 + 20 - 20 + 5 degrees and likewise for
    // the shifts, so the pan is back at rest after 0.6 seconds.
    const Motion swing = tilt(-5, {-10, -5}, 0.1f, Ease::SineIn);
    const Motion toss = seq(swing, tilt(20, {-50, 30}, 0.2f, Ease::SineOut), tilt(-20, {50, -30}, 0.2f),
                            tilt(5, {10, 5}, 0.1f, Ease::SineOut));
    // Leaves out the way back, since the pan fades while still tilted.
    const Motion lastToss = seq(swing, tilt(20, {-50, 50}, 0.2f, Ease::SineOut));
    pan.run(seq(toss, wait(1), lastToss, fadeOut(0.1f)));
    // The wait is 0.6 + 1 + 0.3 = 1.9 seconds, the moment at which the pan starts to fade.
    for (Node* const part : {&front, &glitter}) part->run(seq(wait(toss.seconds() + 1 + lastToss.seconds()), hide()));
    glitter.run(seq(rotateBy(360, 0.6f), wait(1), rotateBy(360, 0.5f)));
}

// Up, down again, and at last far away to its own side.
void tossFood(Node& food, int number) {
    // All points are reckoned from the food's place at the start, so the first fall ends exactly
    // where it began. One random length serves for each of the four flights, and the delay grows
    // with the number, so the pieces don't move as one.
    const Vec2 home = food.position();
    const auto i = static_cast<float>(number);
    const float seconds = randomBetween(0.1f, 0.2f);
    const Vec2 top = home + Vec2{0, randomBetween(230, 250)};
    const Vec2 higher = top + Vec2{0, 100};
    // Spreads the food by number: the first goes 250 to the left, the fifth 10 to the left, the
    // fourteenth 530 to the right.
    const Vec2 away = home + Vec2{60 * i - 250, 0};
    const float halfway = (higher.y - home.y) / 2;
    const auto fly = [&](Vec2 from, Vec2 bend, Vec2 to) {
        return both(bezierTo(from, bend, to, seconds), rotateBy(180, seconds));
    };
    food.run(seq(wait(0.1f + 0.018f * i), fly(home, home + Vec2{-200, 125}, top), fly(top, home + Vec2{100, 125}, home),
                 wait(1.3f), fly(home, home + Vec2{randomBetween(-20, 20), halfway}, higher),
                 both(fly(higher, away + Vec2{0, halfway}, away), fadeOut(seconds))));
}

Motion land(Vec2 place) { return both(jumpTo(place, 200, 0.2f), scaleTo(1, 0.2f)).eased(Ease::SineOut); }

// The cap flies from behind the first line around the second one, and a cherry pops up.
void landName(const TossingPan& pan) {
    pan.firstLine->run(seq(wait(namesLand), land({579, 446})));
    pan.secondLine->run(seq(wait(namesLand), land({581, 329})));

    // The cap waits until the first line has landed, at 1.8 + 0.2, and only then moves in front of
    // it. Its points are in that line's coordinates. It starts turned by 40 degrees, and two turns
    // of 160 bring it to 360, upright.
    constexpr float curve = 0.2f;
    const Vec2 behind = pan.cap->position();
    const Vec2 below = behind + Vec2{-50, -250};
    pan.cap->run(seq(wait(namesLand + curve), KvZorderLocal::create(2),
                     both(bezierTo(behind, behind + Vec2{100, -100}, below, curve), rotateBy(160, curve)),
                     both(bezierTo(below, {220, -142}, {170, -92}, curve), rotateBy(160, curve))));
    // Two curves after the cap sets off, at 2.4 seconds. The line's own landing is over by then,
    // so the two motions don't fight over its scale.
    const float capLands = namesLand + 3 * curve;
    pan.firstLine->run(seq(wait(capLands), scaleTo(1, 0.95f, 0.1f), scaleTo(1, 0.1f)));
    pan.cherry->run(seq(wait(capLands + 0.2f), scaleTo(1, 0.1f).eased(Ease::BackOut), jumpTo({317, 133}, 50, 0.3f),
                        scaleTo(0.95f, 0.1f), scaleTo(1, 0.1f).eased(Ease::BackOut)));
}

}  // namespace

TossingPan createCommonLoading(Node& overlay) {
    TossingPan pan{};
    pan.back = createTPSprite(&overlay, "CLPanBack.png", {674, 258}, 1);
    pan.back->setAnchor({0.75f, 0.5f});
    // The picture's number comes from the count so far: the first place gets CLPanObj1.png, the
    // last CLPanObj14.png.
    for (const Vec2 place : places) {
        pan.food.push_back(createTPSprite(pan.back, formatted("CLPanObj%zu.png", pan.food.size() + 1), place, 1));
    }
    pan.front = createTPSprite(pan.back, "CLPanUp.png", {pan.back->size().width / 2, pan.back->size().height / 2}, 2);
    pan.glitter = createTPSprite(pan.back, "CLPanGlitter.png", {8, 80}, 2);

    pan.firstLine = createTPSprite(&overlay, "CLTitle1.png", {534, 336}, 2);
    pan.secondLine = createTPSprite(&overlay, "CLTitle2.png", {536, 334}, 1);
    pan.cap = createTPSprite(pan.firstLine, "CLTitleCap.png", {454, 85}, -1);
    pan.cap->setAnchor({0.5f, 0});
    pan.cap->setRotation(40);
    pan.cherry = createTPSprite(pan.firstLine, "CLTitlecheery.png", {187, 71}, 1);
    // Scaled to nothing until they land or pop up. The cap needs no such step, as it is a child of
    // the first line.
    for (Node* const part : {pan.firstLine, pan.secondLine, pan.cherry}) part->setScale(0);
    return pan;
}

// Meant for a freshly created pan: when it ends, the pan has faded and the food is far from its
// places.
void actionCommonLoading(const TossingPan& pan) {
    tossPan(*pan.back, *pan.front, *pan.glitter);
    for (int number = 0; Node* const food : pan.food) tossFood(*food, number++);
    landName(pan);
}
