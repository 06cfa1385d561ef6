// Hands the game to strangers who tap at random (robot/stranger/), side by side on all cores, and tells what they
// found:
//
//     play_stranger hours N FIRST [LAST]     each of the seeds FIRST to LAST plays N hours of the game
//     play_stranger kills N FIRST [LAST]     each is killed N times, and goes on from what was saved
//     play_stranger launches N FIRST [LAST]  each comes N times for a minute or so, and quits or is killed
//
// An even seed starts from nothing, an odd one rich, signed in and far along. The same seed plays the same hours
// and the same launches.

#include "engine/system.h"
#include "robot/side_by_side.h"
#include "robot/stranger/visit.h"

#include <unistd.h>

#include <cstdio>
#include <cstdlib>
#include <filesystem>

namespace {
// What a failed one has saved stays, to be looked at.
Verdict inFolder(decltype(visitBriefly) visits, unsigned seed, int launches) {
    const std::string folder = std::filesystem::temp_directory_path() / formatted("stranger-%d", getpid());
    const Verdict verdict = visits(seed, launches, folder);
    if (!verdict.fine) return {false, verdict.words + ", see " + folder};
    std::filesystem::remove_all(folder);
    return verdict;
}
}  // namespace

int main(int count, char** words) {
    const std::string task = count > 3 ? words[1] : "";
    const int amount = count > 3 ? std::atoi(words[2]) : 0;
    if ((task != "hours" && task != "kills" && task != "launches") || amount < 1) {
        std::puts("play_stranger hours|kills|launches N FIRST_SEED [LAST_SEED]");
        return 2;
    }
    std::vector<int> seeds;
    for (int seed = std::atoi(words[3]); seed <= std::atoi(words[count - 1]); ++seed) seeds.push_back(seed);
    const auto play = [&](unsigned seed) {
        const Verdict verdict = task == "hours"
                                    ? visit(seed, static_cast<float>(amount))
                                    : inFolder(task == "kills" ? visitWithKills : visitBriefly, seed, amount);
        std::printf("seed %u: %s%s\n", seed, verdict.fine ? "" : "FAULT: ", verdict.words.c_str());
        return verdict.fine;
    };
    return sideBySide("seed", seeds, play) ? 0 : 1;
}
