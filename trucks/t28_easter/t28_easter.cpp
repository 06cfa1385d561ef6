/*
 * Runs the Easter kitchen on the shared plan: the constructor lays the scenery and then sets up
 * the four lines. After that the three overrides add motion as stations change, each returning at
 * once for a station it has no show for. The coffee stream is built in setupCoffee and run when
 * the coffee maker starts.
 */
#include "trucks/t28_easter/t28_easter.h"

#include "engine/progress.h"
#include "foundation/windows/taps.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t28_easter/stations.h"

namespace {
// Once a grill has been used its fire is livelier.
void stoke(Node& fire) {
    // Without this, each further call would run another flame motion over the last one.
    fire.stopMotions();
    fire.run(easter::flames(40, 0.1f, 0.2f)({}));
}
}  // namespace

std::unique_ptr<Scene> T28_Easter::createScene() { return sceneWith<T28_Easter>(); }

T28_Easter::T28_Easter() : Kitchen(easter::plan) {
    decorate(*this, {decor("T28N_BG.png", middle)});
    decorate(play(), {decor("T28N_Base1.png", {566, 134}, 1), decor("T28N_Base2.png", {558, 95}, 2),
                      decor("T28N_Base3.png", {560, 160}, 4), decor("T28N_Base4.png", {263, 238}, 5)});
    setupCake();
    setupCarrot();
    setupCoffee();
    setupFish();
}

void T28_Easter::setupCake() { setupLine(easter::cake); }

void T28_Easter::setupCarrot() { setupLine(easter::carrot); }

void T28_Easter::setupCoffee() {
    if (!setupLine(easter::coffee)) return;
    auto stream = std::make_unique<Progress>(Progress::Kind::Bar, getSpriteFrame("T28N_CoffeePourIMG.png"));
    stream->setIgnoresAnchor(true);
    stream->setPosition({37, 46});
    stream->setChangeRate({0, 1});
    stream->setMidpoint({0.5f, 1});
    // The cup's piece owns the bar and stream_ only points at it. It stays null if the line was
    // not set up.
    stream_ = station(easter::CoffeeMaker)->piece(easter::pourCup)->add(std::move(stream), 3);
}

void T28_Easter::setupFish() { setupLine(easter::fish); }

void T28_Easter::cookingStarted(Station& machine, float seconds) {
    if (!machine.isOf(easter::CoffeeMaker)) return;
    // For 5 seconds a beat is 0.5: the stream starts at 0.5, is full at 1, sinks to 70 by 4.5 and
    // vanishes.
    const float beat = 0.1f * seconds;
    stream_->run(seq(wait(beat), progressFromTo(0, 100, beat), progressTo(70, 7 * beat), progressTo(0, 0)));
}

void T28_Easter::cookingEnded(Station& machine) {
    if (machine.isOf(easter::CarrotGrill)) stoke(*machine.piece(easter::carrotFlames));
}

void T28_Easter::stationCleared(Station& grill) {
    if (!grill.isOf(easter::FishGrills)) return;
    TapEffect(&grill);
    stoke(*grill.piece(easter::fishFlames));
}
