/*
 * Keeps the progress and the claims of every truck's achievements in the settings. Customers,
 * dishes and videos have counters; boosts and booster kinds are worked out from the stored
 * percentages; appliances, recipes and levels are measured afresh by takeStockOfTruck. All of them
 * end in update, which sets the percentage of each goal of that kind, and setAchievementPercentage
 * lets it only rise. An achievement at 100 is ready until claimAchievement stores the claim and
 * grants its diamonds.
 */
#include "events/achievements/achievements.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/gifts.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/items.h"
#include "foundation/progress/sums.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/progress.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"

#include <algorithm>
#include <array>
#include <functional>
#include <iterator>
#include <ranges>

namespace {

using Counts = AchievementGoal::Counts;
using enum AchievementGoal::Counts;

// The place in this table is the achievement's number, which goes into the settings keys and the
// bits of takeAchievementOccasion. Reordering the rows would hand stored progress to other goals.
constexpr std::array<AchievementGoal, achievementCount> goals{{
    {"Let's Serve", "Serve 50 Customers", Customers, 50, 3},
    {"Serving Art", "Serve 75 Customers", Customers, 75, 3},
    {"On My Way", "Serve 100 Customers", Customers, 100, 5},
    {"I Got This", "Serve 200 Customers", Customers, 200, 5},
    {"Super Service", "Serve 300 Customers", Customers, 300, 6},
    {"Serving King", "Serve 350 Customers", Customers, 350, 8},
    {"Let's Boost", "Use Boosters For 5 Times", Boosts, 5, 2},
    {"Booster Love", "Use Boosters For 15 Times", Boosts, 15, 3},
    {"Boost All", "Use Boosters For 20 Times", Boosts, 20, 4},
    {"Beginning", "Prepare 100 Dishes", Dishes, 100, 3},
    {"Skilled", "Prepare 250 Dishes", Dishes, 250, 4},
    {"Master", "Prepare 300 Dishes", Dishes, 300, 5},
    {"Super Chef", "Prepare 350 Dishes", Dishes, 350, 8},
    {"Reward Back", "Watch Ad For 5 Times", Videos, 5, 3},
    {"Video Ad Star", "Watch Ad For 15 Times", Videos, 15, 5},
    {"All In", "Use All The Boosters At Least One Time", BoosterKinds, 4, 3},
    {"Full Appliances", "Unlock All The Appliances", Appliances, 100, 5},
    {"3 Star Appliances", "Fully Upgrade All The Appliances", BestAppliances, 100, 5},
    {"All Under Cover", "Unlock All The Recipes", Recipes, 100, 5},
    {"First Five", "Complete 5 Levels", Levels, 5, 3},
    {"20-Twenty", "Complete 20 Levels", Levels, 20, 5},
    {"Super 30", "Complete 30 Levels", Levels, 30, 5},
}};

constexpr auto achievements = std::views::iota(0, achievementCount);
constexpr auto customersServed = "addAchievementServeCustomer";
constexpr auto dishesPrepared = "addAchievementPrepareDish";
constexpr auto videosWatched = "addAchievementWatchAds";
constexpr auto achievementsSeen = "AchievementsSeen";

std::string progressKey(int achievement) { return formatted("%dAchievement_Progress_%d", achievement, RunningTruck); }
std::string boosterKey(int booster, int truck = RunningTruck) { return formatted("%d_BoosterUsed_%d", booster, truck); }
std::string counterKey(const char* name, int truck = RunningTruck) { return formatted("%s_%d", name, truck); }
std::string claimKey(int truck, int achievement) {
    return formatted("FoodTruck%dAchievement_%dClaimed", truck, achievement);
}

// The reset and achievementCounters both take their keys from here, so a counter added here is
// covered by both.
std::vector<std::string> countersOf(int truck) {
    std::vector<std::string> keys;
    for (const int id : allBoosters) keys.push_back(boosterKey(id, truck));
    for (const char* name : {customersServed, dishesPrepared, videosWatched, achievementsSeen})
        keys.push_back(counterKey(name, truck));
    return keys;
}

int countOne(const std::string& key, int atLeast = 0) {
    const int count = sumOf(std::max(settings().getInt(key), atLeast), 1);
    settings().setInt(key, count);
    return count;
}

// The cloud knows the percentages, but not the counts behind them. The least that they stand for is at most a hundredth
// of the largest target too low.
int leastCount(Counts what) {
    int count = 0;
    for (const int achievement : achievements) {
        const AchievementGoal& goal = achievementGoal(achievement);
        if (goal.counts != what) continue;
        // Rounds up to undo the rounding down in update. At 120 customers the target of 350 stores
        // 34 percent and gives back 119, that of 300 stores 40 and gives back 120; the largest
        // wins.
        count = std::max(count, (getAchievementPercentage(achievement) * goal.target + 99) / 100);
    }
    return count;
}

void update(Counts what, long long count) {
    const OneFlush together;
    for (const int achievement : achievements) {
        const AchievementGoal& goal = achievementGoal(achievement);
        if (goal.counts != what) continue;
        setAchievementPercentage(achievement, static_cast<int>(std::clamp(count * 100 / goal.target, 0LL, 100LL)));
    }
    // setAchievementPercentage returns without a flush when nothing rises, though a counter may
    // have been written before.
    settings().flush();  // the counter too
}

// The percentages are read before the counter goes up: with a counter of 0 and percentages that
// stand for 120, the next customer is number 121.
void countOneMore(Counts what, const char* counter) { update(what, countOne(counterKey(counter), leastCount(what))); }

// Rounded down, so 7 of 9 give 77; an empty range gives 0 instead of a division by zero. The range
// comes in by forwarding reference because a filter view can't be walked when it is const.
template <class Things, class Test>
long long percentOf(Things&& things, Test test) {
    const auto all = std::ranges::distance(things);
    return all == 0 ? 0 : 100 * std::ranges::count_if(things, test) / all;
}

// Takes the items from the first up to lastItem() and leaves out food. The view is lazy and refers
// to the truck's own table, so ownership is looked up when it is walked.
auto appliances() {
    const TruckConfig& config = truckConfig(RunningTruck);
    return config.tables().items | std::views::take(config.lastItem() + 1) | std::views::filter(std::not_fn(isFood));
}

void addAchievementUnlockAllAppliances() { update(Appliances, percentOf(appliances(), &Item::owned)); }

void addAchievementFullyUpgradeAllAppliances() {
    const auto atItsBest = [](const Item& item) { return item.owned() && !item.canBeUpgraded(); };
    update(BestAppliances, percentOf(appliances(), atItsBest));
}

void addAchievementUnLockReciepes() {
    const auto unlocked = [](const Dish& dish) { return getItemLevel(RunningTruck, dish.id) > 0; };
    update(Recipes, percentOf(truckConfig(RunningTruck).tables().dishes, unlocked));
}

void addAchievementLevelUnLock() {
    int won = 0;
    // Stars are looked up afresh each time, so winning a level twice adds nothing.
    for (int level = 1; level <= getTruckLevels(RunningTruck); ++level) won += getNumberOfStar(RunningTruck, level) > 0;
    update(Levels, won);
}

void storeClaim(int truck, int achievement, bool claimed) {
    settings().setInt(claimKey(truck, achievement), claimed ? 1 : 0);
    settings().flush();
    IsUpdateTDataBase = true;
}

}  // namespace

// A number outside the table throws std::out_of_range; a negative one turns into a huge index and
// throws too.
const AchievementGoal& achievementGoal(int achievement) { return goals.at(static_cast<std::size_t>(achievement)); }

void addAchievementServeCustomer() { countOneMore(Customers, customersServed); }
void addAchievementPrepareDish() { countOneMore(Dishes, dishesPrepared); }
void addAchievementWatchAds() { countOneMore(Videos, videosWatched); }

void addAchievementUseAllBoosters(int booster) {
    const OneFlush together;
    // One use is 5 percent of the target of 20, so the percentages alone give the exact number: 35
    // stands for 7, and this use makes it 8 and 40 percent.
    update(Boosts, leastCount(Boosts) + 1);
    if (countOne(boosterKey(booster)) > 1) return;

    // After a change of phone nobody knows which kinds were used before. The first one may well be among them.
    const auto isUsed = [](int id) { return settings().getInt(boosterKey(id)) > 0; };
    const int kinds = leastCount(BoosterKinds);
    // isUsed also finds the booster just counted. With 50 percent from the cloud kinds is 2: the
    // first booster used here leaves it at 2, a second kind makes it 3 and 75 percent.
    if (kinds == 0 || std::ranges::count_if(allBoosters, isUsed) > 1) update(BoosterKinds, kinds + 1);
}

void takeStockOfTruck() {
    const OneFlush together;
    // Has to come first, so that the percentages below include what it hands out.
    CMNCfgOnLevelScreen(RunningTruck);  // hands out what the reached level brings
    addAchievementUnlockAllAppliances();
    addAchievementFullyUpgradeAllAppliances();
    addAchievementUnLockReciepes();
    addAchievementLevelUnLock();
}

std::vector<std::string> achievementCounters() {
    std::vector<std::string> keys;
    for (const int truck : TruckSequence) std::ranges::copy(countersOf(truck), std::back_inserter(keys));
    return keys;
}

void resetAllAchievement() {
    const OneFlush together;
    for (const auto& counter : countersOf(RunningTruck)) settings().setInt(counter, 0);
    for (const int achievement : achievements) {
        // Written directly, since setAchievementPercentage refuses a lower value.
        settings().setInt(progressKey(achievement), 0);
        resetClaimed(RunningTruck, achievement);
    }
}

int getAchievementPercentage(int achievement) {
    return std::clamp(settings().getInt(progressKey(achievement)), 0, 100);
}

void setAchievementPercentage(int achievement, int percent) {
    // An equal value returns here too, so it neither flushes nor raises IsUpdateTDataBase.
    if (percent <= getAchievementPercentage(achievement)) return;  // the counters behind it aren't in the cloud
    settings().setInt(progressKey(achievement), percent);
    settings().flush();
    IsUpdateTDataBase = true;
}

bool isClaimed(int truck, int achievement) { return settings().getInt(claimKey(truck, achievement)) > 0; }
void setClaimed(int truck, int achievement) { storeClaim(truck, achievement, true); }
void resetClaimed(int truck, int achievement) { storeClaim(truck, achievement, false); }

bool isAchievementReady(int achievement) {
    return getAchievementPercentage(achievement) == 100 && !isClaimed(RunningTruck, achievement);
}

bool isShowExclamatorySignInAchievement() { return std::ranges::any_of(achievements, isAchievementReady); }

// What the player has left there once doesn't open the list again.
bool takeAchievementOccasion() {
    if (!isShowExclamatorySignInAchievement()) return false;
    int ready = 0;  // a bit for each
    for (const int achievement : achievements) ready |= isAchievementReady(achievement) << achievement;
    const int seen = settings().getInt(counterKey(achievementsSeen));
    // With 3 and 5 ready the bits make 8 + 32 = 40. If 8 was seen, 32 is new and the answer is
    // yes. Once 3 is claimed, 32 is left: it is stored, but nothing in it is new.
    if (ready == seen) return false;
    settings().setInt(counterKey(achievementsSeen), ready);
    settings().flush();
    return (ready & ~seen) != 0;
}

void claimAchievement(int achievement) {
    // The claim is stored before the diamonds are granted, so a second call stops here and pays
    // nothing.
    if (!isAchievementReady(achievement)) return;
    const OneFlush together;
    setClaimed(RunningTruck, achievement);
    grant({gift::diamonds, achievementGoal(achievement).diamonds});
}

std::vector<int> achievementsInOrder() {
    std::vector<int> order(achievements.begin(), achievements.end());
    // A truck with 25 levels leaves out the goal of 30.
    std::erase_if(order, [](int one) {
        const AchievementGoal& goal = achievementGoal(one);
        return goal.counts == Levels && goal.target > getTruckLevels(RunningTruck);
    });
    // Claimed ones rank below 0 percent. The stable sort keeps those of equal rank in the order of
    // their numbers.
    const auto rank = [](int one) { return isClaimed(RunningTruck, one) ? -1 : getAchievementPercentage(one); };
    std::ranges::stable_sort(order, std::greater{}, rank);
    return order;
}
