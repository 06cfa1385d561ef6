/*
 * Builds the beach around the three coconut lines and moves the knife that opens the nut. The
 * constructor puts up the decorations first and then one line after another. When the Maker
 * starts, cookingStarted() restores the chips and calls cut(0); each cut calls the next at the end
 * of its chip's motion, and cookingEnded() may let the nut jump. cutting_ carries the length of
 * the whole cutting between these calls. foodLanded() is apart from this and keeps meat in place
 * on its plate.
 */
#include "trucks/t21_coconut/t21_coconut.h"

#include "foundation/effects/motions.h"
#include "foundation/effects/sound.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t21_coconut/stations.h"

#include <algorithm>

namespace {
// The poses from and to are positions the knife is set to, whereas flight.at is added to where the
// chip lies.
struct Cut {
    struct Pose {
        Vec2 at;
        float degrees;
    };
    bool flipped;
    Pose from, to;  // of the knife
    int chip;       // the part that it takes off
    Pose flight;
};
constexpr Cut cuts[] = {
    {false, {{-5, 11}, 20}, {{-70, 15}, 0}, 13, {{-15, 50}, -40}},
    {true, {{30, -16}, 60}, {{70, -75}, 70}, 12, {{50, -60}, 40}},
    {false, {{37, -26}, -50}, {{36, -93}, -90}, 11, {{-30, -60}, -45}},
    {true, {{-23, -5}, 100}, {{-24, -106}, 110}, 10, {{10, -60}, 40}},
};

Act bending(float side) { return inTheWind(5 * side, 3 * side); }

Part leftPlant(int number, Vec2 pivot = {0.5f, 0.5f}) {
    return part("T21N_DecL%d.png", number).movedBy({-300, -247}).around(pivot);
}

Part rightPlant(int number, Vec2 pivot = {0.5f, 0.5f}) {
    return part("T21N_DecR%d.png", number).movedBy({734, -245}).around(pivot);
}

// `side` is 1 for the left palm and -1 for its mirror image. `pivots` are those of its twelve leaves.
void addPalm(Node& kitchen, Part trunk, float side, Vec2 crown, const std::vector<Vec2>& pivots) {
    trunk.flipped = side < 0;
    // The leaves are hung on the trunk that decorate() returns, so they sway along with it and
    // crown is measured from it.
    Node& palm = *decorate(kitchen, {trunk.atZ(2).doing(inTheWind(-3 * side, -2 * side))});
    for (int number = 2; const Vec2 pivot : pivots) {
        Part leaf = part("T21N_BaseMTree%d.png", number).movedBy(crown).around(pivot);
        leaf.flipped = trunk.flipped;
        // Leaves 6 to 11 bend against the other six: on the left palm leaf 5 gets 1 and leaf 6
        // gets -1.
        decorate(palm, {leaf.doing(bending(number >= 6 && number <= 11 ? -side : side))});
        ++number;
    }
}
}  // namespace

std::unique_ptr<Scene> T21_Coconut::createScene() { return sceneWith<T21_Coconut>(); }

T21_Coconut::T21_Coconut() : Kitchen(coconut::plan) {
    addBeach();
    setupCoconut();
    setupShrimp();
    setupFishMeat();
}

void T21_Coconut::addBeach() {
    const auto light = [](int number) { return seq(showing(numbered("T21N_DecLLight", number)), wait(0.1f)); };
    // One swing takes three seconds, so a round of one wide and three narrow swings lasts twelve.
    const auto swing = [](float by) { return seq(rotateTo(-by, 1.5f), rotateTo(by, 1.5f)).eased(Ease::SineInOut); };
    const Motion dangling = forever(seq(swing(5), repeat(3, swing(3))));
    decorate(*this, {decor("T21N_BG.png", middle)});
    decorate(play(), {
                         decor("T21N_Base1.png", {568, 128}, 2),
                         decor("T21N_Base2.png", {577, 176}, 3),
                         decor("T21N_BGBase2.png", {568, 287}, 2),
                         leftPlant(1),
                         decor("T21N_DecLLight1.png", {159, 486}, 1)
                             .on("T21N_DecL1.png")
                             .doing(forever(seq(light(1), light(2), light(1), light(3)))),
                         leftPlant(2),
                         leftPlant(3, {0.46f, 0.42f}).doing(bending(-1)),
                         leftPlant(4, {0.5f, 0.6f}).doing(bending(-1)),
                         leftPlant(5, {0.45f, 0.52f}).doing(bending(-1)),
                         leftPlant(6, {0.41f, 0.53f}).doing(bending(1)),
                         rightPlant(1),
                         rightPlant(2, {0.7f, 0.97f}).doing(dangling),
                         rightPlant(3),
                         rightPlant(4, {0.7f, 0.97f}).doing(dangling),
                         rightPlant(5, {0.7f, 0.97f}).doing(dangling),
                         rightPlant(6, {0.54f, 0.63f}).doing(bending(1)),
                         rightPlant(7).doing(bending(1)),
                     });
    const Part trunk = part("T21N_BaseMTree1.png");
    // clang-format off
    addPalm(play(), trunk.movedBy({-97, 322}).around({0.9f, 0}), 1, {-207, 87},
            {{0.55f, 0.27f}, {0.52f, 0.55f}, {0.53f, 0.4f}, {0.48f, 0.4f}, {0.52f, 0.51f}, {0.5f, 0.5f},
             {0.5f, 0.55f}, {0.5f, 0.55f}, {0.5f, 0.55f}, {0.51f, 0.55f}, {0.51f, 0.55f}, {0.5f, 0.55f}});
    addPalm(play(), trunk.movedBy({1053, 321}).around({0.1f, 0}), -1, {-82, 93},
            {{0.47f, 0.27f}, {0.48f, 0.5f}, {0.47f, 0.4f}, {0.52f, 0.4f}, {0.48f, 0.52f}, {0.5f, 0.5f},
             {0.5f, 0.55f}, {0.5f, 0.55f}, {0.5f, 0.55f}, {0.49f, 0.55f}, {0.49f, 0.55f}, {0.5f, 0.55f}});
    // clang-format on
}

void T21_Coconut::setupCoconut() { setupLine(coconut::coconutWater); }

void T21_Coconut::setupShrimp() { setupLine(coconut::shrimps); }

void T21_Coconut::setupFishMeat() { setupLine(coconut::fishAndMeat); }

// The piece is found by its picture name and dereferenced at once, so number must be that of a
// part listed in the Maker row.
Node& T21_Coconut::makerPart(int number) const {
    return *station(coconut::Maker)->piece(numbered(coconut::makerPart, number));
}

void T21_Coconut::cookingStarted(Station& maker, float seconds) {
    if (!maker.isOf(coconut::Maker)) return;
    for (const Cut& each : cuts) {
        Node& chip = makerPart(each.chip);
        // The call for the next cut sits at the end of a chip's motion, so stopping the chips also
        // ends a chain that is still running. They are then put back by hand, because a flight is
        // relative and ends with the chip hidden.
        chip.stopMotions();
        chip.setPosition({});
        chip.setRotation(0);
        chip.setScale(1);
        chip.setVisible(true);
    }
    // Longer cooking does not slow the knife: 5 seconds give 2, while 0.8 seconds stay 0.8.
    cutting_ = std::min(seconds, 2.0f);
    cut(0);
}

void T21_Coconut::cookingEnded(Station& maker) {
    // After a cutting of one second or less there is no jump.
    if (maker.isOf(coconut::Maker) && cutting_ > 1) CoconutTapEffect(true);
}

void T21_Coconut::cut(std::size_t nth) {
    if (nth == std::size(cuts)) return;
    const auto& [flipped, from, to, chip, flight] = cuts[nth];
    if (nth == 0 || cutting_ > 1) playSound("knife cut_coconut truck.mp3", false);
    CoconutTapEffect(false);

    // The cast is not checked, so the knife must remain a sprite for setFlip() to work.
    auto& knife = static_cast<Sprite&>(makerPart(coconut::knifePart));
    // A chip waits for 0.15 of the time and flies for 0.1, so one cut takes a quarter and four
    // fill cutting_. With 2 seconds the stroke lasts 0.4 and the next cut comes after 0.5, when
    // the knife is free again.
    const float stroke = 0.2f * cutting_, flying = 0.1f * cutting_;
    knife.setFlip(flipped, false);
    // The chips are listed one height above their number, so the knife passes behind the chip it
    // takes off: chip 13 lies at 14, the knife at 13.
    knife.setZ(chip);
    knife.run(seq(place(from.at), rotateTo(from.degrees, 0), show(), swingTo(to.at, to.degrees, stroke),
                  nth + 1 == std::size(cuts) ? hide() : show()));
    makerPart(chip).run(seq(wait(0.15f * cutting_), both(moveBy(flight.at, flying), rotateTo(flight.degrees, flying)),
                            hide(), call([this, nth] { cut(nth + 1); })));
}

// The nut gives way under the knife, and jumps when it is poured out.
void T21_Coconut::CoconutTapEffect(bool jumps) {
    for (const int number : {4, 6, 7, 8, 9, 10, 11, 12, 13, coconut::knifePart}) {
        Node& piece = makerPart(number);
        // A chip in flight keeps its own motion, which also carries the call for the next cut.
        if (piece.moving()) continue;
        piece.run(jumps ? seq(place({}), jump(35, 0.18f), squash()) : seq(pivot({0.6f, 0.4f}), wait(0.05f), squash()));
    }
}

// Meat that has the plate to itself lies nearer to its middle. It may still be in the air when it has to make room.
void T21_Coconut::foodLanded(Station& plate, const Station& from) {
    if (!plate.isOf(coconut::FishMeatPlates)) return;
    const auto shift = [](Layers layers) { return Vec2{0, layers == coconut::meat ? -10.0f : 0}; };
    // The layers from before are found by taking away what has just landed. Meat landing alone
    // goes from 0 to -10 and moves down by 10; when fish follows, the shift goes from -10 to 0 and
    // the meat moves back up. Only the difference is added, so a position in mid-hop is kept.
    const Layers before = plate.layers() & ~from.gives().front().adds;
    Node& meat = *plate.piece("T21N_FM_Plate14.png");
    meat.setPosition(meat.position() + shift(plate.layers()) - shift(before));
}
