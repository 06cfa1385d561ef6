/*
 * Builds the scene from the valentine plan: the constructor places the scenery and then sets up
 * the lines for juice, pancakes, meat and donuts. After that the code acts only through the two
 * cooking callbacks, which react to pans alone. They keep one sizzle sounding and decide whether
 * the ladle rests in the batter, judging by the state of all pans.
 */
#include "trucks/t06_valentine/t6_valentine.h"

#include "engine/random.h"
#include "engine/system.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/windows/rehearsal.h"
#include "leveldata/truck_config.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t06_valentine/stations.h"

#include <algorithm>

namespace {
// Marks the running sizzle, so that the next pan can find and stop it.
constexpr int sizzleTag = 1;

constexpr Vec2 rightFlames[] = {{1073, 266}, {1026, 338}, {1087, 330}, {1136, 312}, {1070, 383}, {1124, 382},
                                {1054, 448}, {1113, 437}, {1173, 423}, {1152, 481}, {1104, 503}, {1081, 555},
                                {1142, 548}, {1201, 516}, {1222, 582}, {1163, 622}};
constexpr Vec2 leftFlames[] = {{64, 269},  {1, 310},  {53, 326},  {113, 336}, {68, 382}, {17, 378},
                               {-30, 404}, {25, 436}, {83, 447},  {-12, 482}, {34, 505}, {-64, 506},
                               {-4, 546},  {58, 554}, {-86, 581}, {-27, 617}};

// Seven shapes at 0.1 seconds and two random waits make a round of 0.8 to 1.1 seconds. The waits
// are drawn once, when the motion is built, and keep the candles out of step with each other.
Motion candleFlicker(const Cue&) {
    constexpr Size shapes[] = {{1.01f, 1.1f}, {1, 1.01f}, {1.05f, 1.05f}, {1.01f, 0.95f},
                               {0.98f, 1},    {1, 0.9f},  {1.01f, 1.05f}};
    std::vector<Motion> steps = {wait(randomBetween(0.05f, 0.2f))};
    for (const Size shape : shapes) steps.push_back(scaleTo(shape.width, shape.height, 0.1f));
    steps.push_back(wait(randomBetween(0.05f, 0.2f)));
    return forever(seq(std::move(steps)));
}
}  // namespace

std::unique_ptr<Scene> T6_Valentine::createScene() { return sceneWith<T6_Valentine>(); }

T6_Valentine::T6_Valentine() : Kitchen(valentine::plan) {
    addScenery();
    setupJuice();
    createPanCake();
    setupMeat();
    setupDonut();
}

void T6_Valentine::addScenery() {
    decorate(*this, {decor("T6N_BG.png", middle)});
    std::vector<Part> parts = {decor("T6N_Base1.png", middle, 1)};
    const auto flame = [](Vec2 at) { return decor("T6N_BaseFlame.png", at, 2).doing(candleFlicker); };
    for (const Vec2 at : rightFlames) parts.push_back(flame(at).around({0.45f, 0.4f}));
    // Mirrored, and therefore with a turning point of its own.
    for (const Vec2 at : leftFlames) parts.push_back(flame(at).around({0.65f, 0.4f}).mirrored());
    parts.push_back(decor("T6N_DUSTBIN.png", {493, 2}, 2));
    decorate(play(), parts);
}

// The glasses stand there empty until they are first served.
void T6_Valentine::setupJuice() {
    setupLine(valentine::juice);
    // The row is marked hiddenWhenEmpty, so the usable glasses have to be shown by hand here.
    for (Station* const glass : row(valentine::Glasses)) glass->setVisible(glass->usable());
}

void T6_Valentine::createPanCake() {
    if (!owns(valentine::pancake)) return;
    // The stove has a flame for every pan.
    const int pans = itemDetails(valentine::panItem).places();
    // One or two pans take a numbered stove picture, such as VL_PC_PanStove2.png; from three on it
    // is the plain one.
    decorate(play(), {decor(pans < 3 ? numbered("VL_PC_PanStove", pans) : "VL_PC_PanStove.png", {891, 226}, 3)});
    setupLine(valentine::pancake);
}

void T6_Valentine::setupMeat() {
    setupLine(valentine::meatOven);
    setupLine(valentine::meat);
}

void T6_Valentine::setupDonut() {
    using namespace valentine;
    // The chocolate line is tried only once the donut line stands, since its topping needs a ring.
    if (!setupLine(donut) || !setupLine(choco)) return;
    // Frames count from 1, as in melt(): 44 of melting and 9 of bubbling, 53 names in all.
    std::vector<std::string> melting;
    for (int frame = 1; frame <= meltingFrames; ++frame) melting.push_back(formatted(meltingPictures, frame));
    for (int frame = 1; frame <= bubblingFrames; ++frame) melting.push_back(formatted(bubblingPictures, frame));
    add(std::make_unique<Props>(melting));
}

// Every puddle sizzles anew, and only the pan that was filled last is heard.
void T6_Valentine::cookingStarted(Station& cooker, float seconds) {
    if (!cooker.isOf(valentine::Pans)) return;
    // For 6 seconds of cooking a puddle gets 1.3, so the sizzles last 1.3, 1.3 and 3.4 and end
    // with the cooking.
    const float puddle = (valentine::pouring + valentine::toNextPuddle) * seconds;
    const auto sizzle = [](float lasting) { return KvSoundAction::create("pan cake_ZQD.mp3", lasting); };
    // Must come before the new run, or the sizzles of two pans would overlap.
    play().stopMotion(sizzleTag);
    play().run(seq(sizzle(puddle), sizzle(puddle), sizzle(seconds - 2 * puddle)).tagged(sizzleTag));
    showRestingLadle();
}

void T6_Valentine::cookingEnded(Station& cooker) {
    if (cooker.isOf(valentine::Pans)) showRestingLadle();
}

// There is one ladle: it floats in the batter while no pan needs it.
void T6_Valentine::showRestingLadle() {
    // A burnt pan is past pouring, so it does not keep the ladle away.
    const auto cooks = [](const Station* pan) { return pan->getIsBusy() && !pan->getIsBurned(); };
    // The name must match the part in the Batter row.
    station(valentine::Batter)->piece("T6N_Kheru4.png")->setVisible(std::ranges::none_of(row(valentine::Pans), cooks));
}
