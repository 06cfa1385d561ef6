#include "bench/game.h"
#include "robot/chef.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/kitchen.h"

#include <benchmark/benchmark.h>

#include <chrono>
#include <optional>

// A truck in full swing: the last level of the first truck, its kitchen fully upgraded, with somebody who cooks.
namespace {

constexpr int firstTruck = 35;

std::unique_ptr<Scene> busyLevel() { return tryLevel(firstTruck, 10, 3, 3); }

void stepOfABusyKitchen(benchmark::State& state) {
    using Clock = std::chrono::steady_clock;
    LaunchedGame game;
    std::optional<Chef> chef;
    for (int frames = 0; auto _ : state) {
        if (frames % 3600 == 0) {  // before the level is over
            auto scene = busyLevel();
            chef.emplace(static_cast<Kitchen&>(*scene->children().front()));
            game.engine.stage.show(std::move(scene));
        }
        if (++frames % 15 == 0 && !chef->followHand()) chef->act();
        const auto start = Clock::now();
        game.engine.step(game.frame);
        state.SetIterationTime(std::chrono::duration<double>(Clock::now() - start).count());
    }
}
BENCHMARK(stepOfABusyKitchen)->UseManualTime()->Unit(benchmark::kMicrosecond);

void buildingALevel(benchmark::State& state) {
    LaunchedGame game;
    for (auto _ : state) game.engine.stage.show(busyLevel());
}
BENCHMARK(buildingALevel)->Unit(benchmark::kMillisecond);

}  // namespace
