/*
 * Puts the Eid kitchen on the screen and plays the pouring show. The constructor lays the scenery
 * and then sets up the four lines. When the jug starts, cookingStarted moves the stream and fills
 * the first glass in time with the jug's own motions from stations.cpp.
 */
#include "trucks/t29_eid/t29_eid.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t29_eid/stations.h"

namespace {
// Four lamps that flash in turn.
std::vector<Part> lights(Vec2 at, int z) {
    // Only the frame takes z. The lamps are at 10 on both sides.
    std::vector<Part> parts = {decor("T29N_BaseLight1.png", at, z)};
    for (int lamp = 1; lamp <= 4; ++lamp) {
        const std::string name = "T29N_BaseLight" + std::to_string(lamp);
        // The three times given to flashing add up to 0.5 for each lamp, so the lamps stay in
        // step. Lamp 3 has 0.2, 0.1 and 0.2.
        const float before = 0.1f * static_cast<float>(lamp - 1);
        parts.push_back(decor(name + "_1.png", at, 10));
        parts.push_back(decor(name + "_2.png", at, 10).doing(flashing(before, 0.1f, 0.4f - before)));
    }
    return parts;
}
}  // namespace

std::unique_ptr<Scene> T29_Eid::createScene() { return sceneWith<T29_Eid>(); }

T29_Eid::T29_Eid() : Kitchen(eid::plan) {
    addScenery();
    setupJuice();
    setupKorma();
    setupBBQ();
    setupKabab();
}

void T29_Eid::addScenery() {
    decorate(*this, {decor("T29N_BG.png", middle)});
    // Later tree pictures hang on earlier ones by name, so keep their order.
    decorate(play(),
             {
                 decor("T29N_Base1.png", middle, 1),
                 decor("T29N_Base2.png", {587, 132}, 2),
                 decor("T29N_BaseTree1.png", {-47, 461}, 10),
                 part("T29N_BaseTree2.png").on("T29N_BaseTree1.png").around({0.6f, 0.97f}).doing(sway(5, -5, 2)),
                 part("T29N_BaseTree%d.png", 3, 4).on("T29N_BaseTree2.png"),
                 decor("T29N_BaseDecorR1.png", {1150, 455}, 4),
                 decor("T29N_BaseDecorR2.png", {1196, 407}, 4),
             });
    decorate(play(), lights({-77, 266}, 10));
    std::vector<Part> right = lights({1214, 266}, 5);
    // mirrored() gives back a part, which has to be stored again.
    for (Part& light : right) light = light.mirrored();
    decorate(play(), right);
}

void T29_Eid::setupJuice() { setupLine(eid::juice); }

void T29_Eid::setupKorma() { setupLine(eid::korma); }

void T29_Eid::setupBBQ() { setupLine(eid::bbq); }

void T29_Eid::setupKabab() { setupLine(eid::kabab); }

// The jug always pours over the first glass, which is seen to fill. The others are simply there when it is done.
void T29_Eid::cookingStarted(Station& machine, float seconds) {
    // The same limit as in tip and slosh, so that jug, stream and glass skip the show together.
    if (!machine.isOf(eid::Jug) || seconds < eid::leastSecondsForShow) return;
    Station& glass = *station(eid::Glasses);
    const float pouring = seconds - 0.4f;
    Node& stream = *glass.piece("T29N_Drink_Pour.png");
    // The position is read here, before the move, so the last step puts the stream back. Otherwise
    // each pour would start 10 higher.
    stream.run(seq(wait(0.2f), show(), moveBy({0, 10}, pouring), hide(), place(stream.position())));
    // A glass that already holds juice keeps its look, and only the stream is played. An empty one
    // is hidden, so it has to be shown before it can fill.
    if (glass.layers()) return;
    glass.setVisible(true);
    glass.piece("T29N_Drink_Glass2.png")->setVisible(true);
    glass.piece("T29N_Drink_Glass8.png")->setVisible(true);
    glass.piece("T29N_Drink_Glass3.png")->run(seq(sized(0.7f, 0.2f), wait(0.2f), show(), scaleTo(1, pouring)));
}
