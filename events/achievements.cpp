/*
 * Counts what the player does on the running truck and turns the counts into percentages, both
 * kept in the settings. A counter goes up by one, then update sets every goal that rests on it.
 * setAchievementPercentage overwrites the stored value and flushes; getAchievementPercentage cuts
 * what it reads to 0 to 100.
 */
#include "events/achievements.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/sums.h"

#include <algorithm>
#include <span>

namespace {

struct Goal {
    int achievement;
    int count;  // completes it
};
constexpr Goal customers[] = {{0, 50}, {1, 75}, {2, 100}, {3, 200}, {4, 300}, {5, 350}};
constexpr Goal boosterUses[] = {{6, 5}, {7, 15}, {8, 20}};
constexpr Goal dishes[] = {{9, 100}, {10, 250}, {11, 300}, {12, 350}};
constexpr Goal videos[] = {{13, 5}, {14, 15}};
constexpr int differentBoosters = 15;

std::string progressKey(int achievement) { return formatted("%dAchievement_Progress_%d", achievement, RunningTruck); }
std::string boosterKey(int booster) { return formatted("%d_BoosterUsed_%d", booster, RunningTruck); }

int countOne(const std::string& key) {
    const int count = sumOf(settings().getInt(key), 1);
    settings().setInt(key, count);
    return count;
}

void update(std::span<const Goal> goals, long long count) {
    for (const auto& goal : goals) {
        // Rounded down, so 100 appears only when the goal is reached: 74 of 75 gives 98. The count
        // is a long long, so that multiplying it by 100 doesn't overflow an int.
        setAchievementPercentage(goal.achievement, static_cast<int>(std::min(count * 100 / goal.count, 100LL)));
    }
}

void countFor(std::span<const Goal> goals, const char* name) {
    const OneFlush together;
    update(goals, countOne(formatted("%s_%d", name, RunningTruck)));
}

}  // namespace

void addAchievementServeCustomer() { countFor(customers, "addAchievementServeCustomer"); }
void addAchievementPrepareDish() { countFor(dishes, "addAchievementPrepareDish"); }
void addAchievementWatchAds() { countFor(videos, "addAchievementWatchAds"); }

// The use is counted first, so that the sums below can include it. A negative count is taken as 0.
// Four different boosters make 100 percent, however often each was used.
void addAchievementUseAllBoosters(int booster) {
    const OneFlush together;
    countOne(boosterKey(booster));
    int different = 0;
    long long uses = 0;
    for (int id = 5000; id <= 5009; ++id) {
        const int used = std::max(settings().getInt(boosterKey(id)), 0);
        if (used > 0) ++different;
        uses += used;
    }
    setAchievementPercentage(differentBoosters, 25 * different);
    update(boosterUses, uses);
}

int getAchievementPercentage(int achievement) {
    return std::clamp(settings().getInt(progressKey(achievement)), 0, 100);
}

void setAchievementPercentage(int achievement, int percent) {
    settings().setInt(progressKey(achievement), percent);
    settings().flush();
}
