// Plays every truck for a long time and tells how it went:
//
//     play_trucks season [COINS]   all levels in order, buying upgrades with what they paid, and with these coins on
//     top
//                                  for each truck: which are lost, and by how much
//     play_trucks wild             an hour of taps at random in each kitchen; then a customer must still get dinner

#include "engine/engine.h"
#include "engine/random.h"
#include "foundation/app/application.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "game/connect.h"
#include "robot/eyes.h"
#include "robot/season.h"
#include "robot/wild_taps.h"
#include "trucks/all_trucks.h"

#include <cstdio>
#include <cstdlib>
#include <cstring>

namespace {
bool season(int truck) {
    int lost = 0;
    const std::vector<LevelPlayed> played = playSeason(truck, getTruckLevels(truck));
    for (const LevelPlayed& part : played) {
        if (part.won) continue;
        ++lost;
        std::printf("  lost %d.%d: %d of %d\n", part.level, part.subLevel, part.reached, part.goal);
    }
    const int most = static_cast<int>(played.size()) / 10;
    std::printf("truck %d: won %zu of %zu, %d coins left\n", truck, played.size() - static_cast<std::size_t>(lost),
                played.size(), getCoin());
    return lost <= most;
}

bool wild(int truck) {
    constexpr int minutes = 60;
    const bool fine = tapWildly(truck, 60 * minutes, 1);
    std::printf("truck %d: %s after an hour of wild tapping\n", truck, fine ? "still serves" : "is stuck");
    return fine;
}
}  // namespace

int main(int count, char** words) {
    const bool seasons = count > 1 && std::strcmp(words[1], "season") == 0;
    if (!seasons && (count != 2 || std::strcmp(words[1], "wild") != 0)) {
        std::puts("play_trucks season [COINS]|wild");
        return 2;
    }
    Engine engine;
    connectGame();
    GameApplication().applicationDidFinishLaunching({1136, 640});
    watch(3);  // the splash
    seedRandom(1);
    bool fine = true;
    for (const int truck : trucksWithKitchen()) {
        if (count > 2) INCCoin(std::atoi(words[2]));
        fine = (seasons ? season(truck) : wild(truck)) && fine;
    }
    return fine ? 0 : 1;
}
