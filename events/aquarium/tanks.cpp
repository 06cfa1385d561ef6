/*
 * Builds the tanks of the board and of the invitation from tables. addTank lays the numbered
 * pictures on one another and slips bubbles, water and fish in directly after the layer they
 * belong on, so the order of adding makes the depth. All motion is set going here and repeats by
 * itself, and nothing is kept for later.
 */
#include "events/aquarium/tanks.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "engine/random.h"
#include "engine/skeleton.h"
#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"

#include <string>
#include <vector>

namespace {

// `over`: the number of the picture that it is drawn on top of.
struct Bubbles {
    int over;
    Vec2 at;
    float scale;
};
// Layers count from 1, so the default 0 matches none and means a tank without water, as in
// startTank.
struct Water {
    int over = 0;
    int kind = 0;
    Vec2 at;
    bool mirrored = false;
};
// Describes a pair: one fish sets out to the right and one to the left, each from its own point.
// The name serves for both the skeleton and its atlas.
struct Fish {
    int over;
    std::string name;
    Vec2 rightwardsFrom;
    Vec2 leftwardsFrom;
    // How far it swims before it turns round.
    float distance;
    float scale = 0.9f;  // until the first turn
};
struct Tank {
    std::string pictures;  // without number and ending
    int layers;
    Vec2 at;
    std::vector<Bubbles> bubbles;
    Water water;
    Fish fish;
    // The middle by default. With {0, 0}, as in startTank, the tank's position is its lower left
    // corner instead.
    Vec2 anchor{0.5f, 0.5f};
};

// clang-format off
const Tank boardTanks[] = {
    {"MEventOther5_", 8, {922, 267}, {{1, {867, 191}, 0.7f}, {2, {1001, 183}, 0.7f}, {6, {963, 216}, 0.7f}},
     {7, 1, {934, 306}, true}, {8, "Fish15", {900, 230}, {970, 180}, 70}},
    {"MEventOther4_", 9, {751, 237}, {{3, {691, 214}, 0.55f}, {6, {717, 172}, 0.9f}, {7, {802, 210}, 0.7f}},
     {8, 2, {751, 308}, true}, {9, "Fish16", {708, 230}, {806, 180}, 80}},
    {"MEventOther3_", 7, {215, 266}, {{1, {266, 230}, 0.7f}, {4, {223, 226}, 0.6f}, {6, {165, 176}, 0.9f}},
     {6, 1, {209, 307}}, {7, "Fish1", {157, 230}, {243, 180}, 80}},
    {"MEventOther2_", 8, {389, 267}, {{2, {329, 183}, 0.9f}, {5, {444, 210}, 0.7f}},
     {7, 2, {380, 308}}, {8, "Fish2", {331, 230}, {420, 180}, 80}},
    {"MEventOther1_", 9, {575, 267}, {{1, {558, 211}, 0.7f}, {3, {599, 225}, 0.7f}, {6, {508, 174}, 1}},
     {9, 3, {571, 305}}, {9, "Fish19", {525, 240}, {600, 190}, 100}},
};
// Its fish begin at scale 1 and go on at 0.9 after their first turn.
const Tank startTank{
    "MEventStartFish", 10, {234, 241}, {{3, {305, 310}, 0.8f}, {3, {428, 305}, 0.6f}, {8, {460, 313}, 1}},
    {}, {9, "Fish2", {327, 366}, {434, 316}, 100, 1}, {0, 0}};
// clang-format on

// A fish looks to the left, and swims to the right as its mirror image.
void addFish(Node* parent, const Fish& fish, Vec2 from, float direction, float seconds) {
    constexpr float size = 0.9f, edgeOn = 0.72f;
    // One length and the turn at its end. Swimming right, the fish has a horizontal scale of -0.9;
    // it narrows to -0.72, flips to 0.72 almost at once and widens to 0.9, now looking left.
    const auto leg = [&](float towards) {
        return seq(moveBy({towards * fish.distance, 0}, seconds), scaleTo(-towards * edgeOn, size, 0.1f),
                   scaleTo(towards * edgeOn, size, 0.001f), scaleTo(towards * size, size, 0.1f));
    };
    Skeleton* const figure = parent->add(std::make_unique<Skeleton>(fish.name + ".skel", fish.name + ".atlas"));
    figure->setAnimation("Swim", true);
    figure->setPosition(from);
    figure->setScale(-direction * fish.scale, fish.scale);
    // The second leg undoes the first, so the fish is back at its start before the round repeats
    // and doesn't drift.
    figure->run(forever(seq(leg(direction), leg(-direction))));
}

void addWater(Node* parent, const Water& water) {
    const std::string name = formatted("MEventWaterAni%d_", water.kind);
    MSSprite* const surface = createTPSprite(parent, name + "1.png", water.at);
    surface->setFlip(water.mirrored, false);
    // Sixteen pictures of 0.075 seconds each make a round of 1.2 seconds.
    surface->run(forever(play(pictures().animation(name + "%d.png", 1, 16, 0.075f))));
}

void addTank(Node* parent, const Tank& tank) {
    for (int layer = 1; layer <= tank.layers; ++layer) {
        createTPSprite(parent, tank.pictures + std::to_string(layer) + ".png", tank.at)->setAnchor(tank.anchor);
        for (const auto& [over, at, scale] : tank.bubbles) {
            if (over != layer) continue;
            Node* const rising = parent->add(std::make_unique<Particles>("bubble6.plist"));
            rising->setPosition(at);
            rising->setScale(scale);
        }
        // Water goes in before the fish. The tank at x 575 has both on layer 9, and its fish must
        // come out in front.
        if (tank.water.over == layer) addWater(parent, tank.water);
        // Skips the rest of the loop body, so anything for every layer belongs above this line.
        if (tank.fish.over != layer) continue;
        // Drawn once for each tank: its two fish keep the same pace, while the tanks differ from
        // one another.
        const float seconds = randomBetween(3, 3.6f);
        addFish(parent, tank.fish, tank.fish.rightwardsFrom, 1, seconds);
        addFish(parent, tank.fish, tank.fish.leftwardsFrom, -1, seconds);
    }
}

}  // namespace

void addBoardTanks(Node* parent) {
    constexpr Vec2 middle{570, 266};
    createTPSprite(parent, "MEventTBackPart.png", middle);
    for (const Tank& tank : boardTanks) addTank(parent, tank);
    // Depth 14 lifts the front over the tanks, which are added without a depth.
    createTPSprite(parent, "MEventTUPPart.png", middle, 14);
}

void addStartTank(Node* parent) { addTank(parent, startTank); }
