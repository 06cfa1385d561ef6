#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/standins_ui.h"
#include "foundation/trucks_progress.h"
#include "leveldata/goals.h"
#include "leveldata/trucks.h"
#include "levelplay/bare_counter.h"
#include "levelplay/counter.h"
#include "levelplay/pt_pa_top_panel.h"
#include "trucks/t01_winter/config.h"

#include <benchmark/benchmark.h>

// Four customers wait with full bubbles: what one step of the level costs beside its kitchen.
namespace {

constexpr float frame = 1.0f / 60;

void openWinterTruck() {
    addSharedStandIns();
    addTruck(RunningTruck, T1_PTCfg::instance);
    setTruckStatus(RunningTruck, 1);
    CMNCfgOnLevelScreen(RunningTruck);
}

void stepOfAFullCounter(benchmark::State& state) {
    Engine engine;
    openWinterTruck();
    LevelGoalType = {Goal::Likes, Goal::Seconds};
    LevelGoalValue = {1000, 1000000};
    CustOrder.fill({501, 502, 502});
    CustWaitTime = 1000000;
    engine.stage.show(BareCounter::createScene());
    const auto& level = static_cast<const PlayScene&>(*engine.stage.scene()->children().front());
    while (level.panel().counter().waiting().size() < 4) {
        engine.step(frame);
        engine.stage.touchBegan(0, {568, 320});  // what the chef has to say first
        engine.stage.touchEnded(0, {568, 320});
    }
    for (auto _ : state) engine.step(frame);
}
BENCHMARK(stepOfAFullCounter)->Unit(benchmark::kMicrosecond);

void buildingALevel(benchmark::State& state) {
    Engine engine;
    openWinterTruck();
    GenerateOrderAndTargetGlobal(RunningTruck, 1, 1);
    for (auto _ : state) engine.stage.show(BareCounter::createScene());
}
BENCHMARK(buildingALevel)->Unit(benchmark::kMillisecond);

}  // namespace
