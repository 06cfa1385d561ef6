#include "bench/game.h"
#include "engine/random.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "levelplay/counter.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/chef.h"
#include "robot/eyes.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/kitchen.h"

#include <benchmark/benchmark.h>
#include <malloc.h>
#include <unistd.h>

#include <algorithm>
#include <ctime>
#include <fstream>

// Every kitchen as a player meets it: entered by the loading overlay, and drawn frame by frame.
namespace {

double megabytesHeld() {
    double all = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> all >> resident;
    return resident * static_cast<double>(sysconf(_SC_PAGESIZE)) / 1e6;
}

class Visit {
public:
    // The truck's last level, its kitchen fully upgraded.
    Kitchen& enter(int truck) {
        Scene* level = nullptr;
        upward().showLoading([&] {
            auto scene = tryLevel(truck, getTruckLevels(truck), 3, 3);
            level = scene.get();
            return scene;
        });
        while (!level || stage().scene() != level) frame();
        return static_cast<Kitchen&>(*level->children().front());
    }

    // Answers the milliseconds that the processor took; other programs on the machine don't count.
    double frame() {
        const std::clock_t start = std::clock();
        game_.engine.step(game_.frame);
        canvas_.show(stage());
        return 1000.0 * static_cast<double>(std::clock() - start) / CLOCKS_PER_SEC;
    }

private:
    LaunchedGame game_;
    SdlCanvas canvas_{LaunchedGame::width, LaunchedGame::height};
};

// Should stay below 1.5.
void memoryAfterAllKitchens(benchmark::State& state) {
    malloc_trim(0);  // what other measurements have left
    Visit visit;
    std::vector<double> held;
    for (auto _ : state) {
        for (const int truck : TruckSequence) {
            visit.enter(truck);
            for (int frames = 0; frames < 30; ++frames) visit.frame();
            held.push_back(megabytesHeld());
        }
    }
    state.counters["first MB"] = held.front();
    state.counters["last MB"] = held.back();
    state.counters["last/first"] = held.back() / held.front();
}
BENCHMARK(memoryAfterAllKitchens)->Iterations(1)->Unit(benchmark::kSecond);

// The frames of half a minute of cooking, from the first customer on.
std::vector<double> cook(Visit& visit, Kitchen& kitchen) {
    constexpr std::size_t halfAMinute = 1800;
    Chef chef(kitchen);
    std::vector<double> frames;
    for (int passed = 1; frames.size() < halfAMinute && !kitchen.panel().levelIsOver(); ++passed) {
        const bool open = kitchen.panel().counter().came() > 0;
        if (passed % 15 == 0 && !tapText("Tap anywhere to continue") && !chef.followHand() && open) chef.act();
        const double took = visit.frame();
        if (open) frames.push_back(took);
    }
    return frames;
}

constexpr int samples = 7;

double middleOf(std::vector<double> frames) {
    std::ranges::sort(frames);
    return frames[frames.size() / 2];
}

// A machine that gets busy slows a whole row of frames; a hitch of our own stands out from its neighbours.
double worstHitch(const std::vector<double>& frames) {
    constexpr int around = 4;
    double worst = 0;
    for (auto frame = frames.begin() + around; frame + around < frames.end(); ++frame) {
        worst = std::max(worst, *frame / middleOf({frame - around, frame + around + 1}));
    }
    return worst;
}

// Should stay below 2. The argument picks one of some trucks from all over the game.
void longestFrameOfALevel(benchmark::State& state) {
    Visit visit;
    const auto trucks = TruckSequence;
    const int truck = trucks[static_cast<std::size_t>(state.range(0)) * trucks.size() / samples];
    seedRandom(1);
    std::vector<double> frames;
    for (auto _ : state) frames = cook(visit, visit.enter(truck));
    state.SetLabel(formatted("truck %d", truck));
    state.counters["usual ms"] = middleOf(frames);
    state.counters["longest/usual"] = std::ranges::max(frames) / middleOf(frames);
    state.counters["longest/neighbours"] = worstHitch(frames);
}
BENCHMARK(longestFrameOfALevel)->DenseRange(0, samples - 1)->Iterations(1)->Unit(benchmark::kSecond);

}  // namespace
