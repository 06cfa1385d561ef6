#include "robot/wild_taps.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "levelplay/pt_pa_top_panel.h"
#include "robot/chef.h"
#include "robot/eyes.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/kitchen.h"

#include <random>

namespace {
Kitchen& open(int truck, int level) {
    auto scene = tryLevel(truck, level, 1 + level % 3, 1 + level % 3);
    auto& kitchen = static_cast<Kitchen&>(*scene->children().front());
    stage().show(std::move(scene));
    return kitchen;
}
}  // namespace

bool tapWildly(int truck, float seconds, unsigned seed) {
    std::mt19937 wild(seed);
    const auto below = [&wild](int most) { return static_cast<int>(wild() % static_cast<unsigned>(most)); };
    const auto tapAnywhere = [&below] {
        // The kitchen only: popups and the pause button would end the game for most of the time.
        const Vec2 at{static_cast<float>(below(1136)), static_cast<float>(below(420))};
        tapAt(at);
        if (below(4) == 0) tapAt(at);
        watch(0.1f);
    };
    Kitchen* kitchen = &open(truck, 1);
    for (float passed = 0; passed < seconds; passed += 0.1f) {
        tapAnywhere();
        if (kitchen->panel().levelIsOver() || below(1200) == 0)
            kitchen = &open(truck, 1 + below(getTruckLevels(truck)));
    }

    // The chef gets a level that is far from its end, and has no rule that was broken before he came.
    int level = 1;
    do {
        kitchen = &open(truck, level++);
    } while (LevelGoalType.size() > 2);
    for (int taps = 0; taps < 150; ++taps) tapAnywhere();

    Chef chef(*kitchen);
    const auto served = [&kitchen] { return kitchen->panel().customersServed(); };
    const int before = served();
    for (float passed = 0; passed < 180 && served() < before + 2 && !kitchen->panel().levelIsOver(); passed += 0.25f) {
        if (!chef.followHand()) chef.act();
        watch(0.25f);
    }
    return served() >= before + 2;
}
