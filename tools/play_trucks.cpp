// Plays trucks for a long time, side by side on all cores, and tells how it went:
//
//     play_trucks season [COINS [TRUCK...]]  all levels in order, buying upgrades with what they paid and with these
//                                            coins on top: which are lost, and by how much
//     play_trucks road [TRUCK...]            the first part of each level, with every upgrade that is on offer by
//                                            then: a level that can't be won there blocks the road
//     play_trucks wild [TRUCK...]            an hour of taps at random; then a customer must still get dinner
//
// Trucks are named by their ids; without any, all are played.

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "foundation/app/application.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "game/connect.h"
#include "leveldata/level_check.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "robot/eyes.h"
#include "robot/season.h"
#include "robot/side_by_side.h"
#include "robot/wild_taps.h"
#include "trucks/all_trucks.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <functional>
#include <map>
#include <string>

namespace {
// Tells which parts were lost. Returns how many of them are not meant to need help.
int tellLosses(int truck, const std::vector<LevelPlayed>& played) {
    std::string losses;
    int lost = 0;
    int unfair = 0;
    for (const LevelPlayed& part : played) {
        if (part.won) continue;
        const bool meant = needsHelp(truckConfig(truck).tables(), part.level, part.subLevel);
        ++lost;
        unfair += meant ? 0 : 1;
        losses += formatted("  lost %d.%d: %d of %d%s\n", part.level, part.subLevel, part.reached, part.goal,
                            meant ? ", needs help" : "");
    }
    const int parts = static_cast<int>(played.size());
    std::printf("truck %d: won %d of %d, %d coins left\n%s", truck, parts - lost, parts, getCoin(), losses.c_str());
    return unfair;
}

bool season(int truck, int coins) {
    INCCoin(coins);
    const std::vector<LevelPlayed> played = playSeason(truck);
    return tellLosses(truck, played) <= std::ssize(played) / 10;
}

bool road(int truck) {
    constexpr int enoughForAll = 1'000'000;
    INCCoin(enoughForAll);
    return tellLosses(truck, playSeason(truck, 1)) == 0;
}

bool wild(int truck) {
    constexpr int minutes = 60;
    const bool fine = tapWildly(truck, 60 * minutes, 1);
    std::printf("truck %d: %s after an hour of wild tapping\n", truck, fine ? "still serves" : "is stuck");
    return fine;
}

bool inNewGame(const std::function<bool()>& play) {
    Engine engine;
    connectGame();
    GameApplication().applicationDidFinishLaunching({1136, 640});
    watch(3);  // the splash
    seedRandom(1);
    return play();
}
}  // namespace

int main(int count, char** words) {
    const std::string task = count > 1 ? words[1] : "";
    const bool seasons = task == "season";
    const int coins = seasons && count > 2 ? std::atoi(words[2]) : 0;
    std::vector<int> trucks;
    for (int k = seasons ? 3 : 2; k < count; ++k) trucks.push_back(std::atoi(words[k]));
    const std::map<std::string, std::function<bool(int truck)>> tasks{
        {"season", [coins](int truck) { return season(truck, coins); }}, {"road", road}, {"wild", wild}};
    if (!tasks.contains(task) || !std::ranges::all_of(trucks, planOf)) {
        std::puts(
            "play_trucks season [COINS [TRUCK...]] | road [TRUCK...] | wild [TRUCK...], with the ids of trucks "
            "that have a kitchen");
        return 2;
    }
    const auto play = [&](int truck) { return inNewGame([&] { return tasks.at(task)(truck); }); };
    return sideBySide("truck", trucks.empty() ? TruckSequence : trucks, play) ? 0 : 1;
}
