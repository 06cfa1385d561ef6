/*
 * Holds the table of all trucks in play order and answers from it: it registers their
 * configurations, creates their kitchens and finds the looks of their pictures. tryLevel() starts
 * any level directly. For that it writes the progress of a player who has come that far, marks the
 * hints seen on the way, sets the item levels, and generates the orders before the scene is
 * created. The globals for the running truck and level are set first, as later steps and picture
 * lookups depend on them.
 */
#include "trucks/all_trucks.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/goals.h"
#include "leveldata/progress.h"
#include "leveldata/trucks.h"
#include "trucks/standins/plan_standins.h"
#include "trucks/t01_winter/truck.h"
#include "trucks/t02_teaparty/truck.h"
#include "trucks/t03_christmas/truck.h"
#include "trucks/t04_birthday/truck.h"
#include "trucks/t05_pajama/truck.h"
#include "trucks/t06_valentine/truck.h"
#include "trucks/t07_newyear/truck.h"
#include "trucks/t08_beach/truck.h"
#include "trucks/t09_kite/truck.h"
#include "trucks/t10_pool/truck.h"
#include "trucks/t11_dhuleti/truck.h"
#include "trucks/t12_patrick/truck.h"
#include "trucks/t13_hollywood/truck.h"
#include "trucks/t14_mom/truck.h"
#include "trucks/t15_underwater/truck.h"
#include "trucks/t16_unicorn/truck.h"
#include "trucks/t17_chicken/truck.h"
#include "trucks/t18_fathersday/truck.h"
#include "trucks/t19_galaxy/truck.h"
#include "trucks/t20_carnival/truck.h"
#include "trucks/t21_coconut/truck.h"
#include "trucks/t22_qv/truck.h"
#include "trucks/t23_halloween/truck.h"
#include "trucks/t24_friendship/truck.h"
#include "trucks/t25_valentine2/truck.h"
#include "trucks/t26_dhuleti2/truck.h"
#include "trucks/t27_babyshower/truck.h"
#include "trucks/t28_easter/truck.h"
#include "trucks/t29_eid/truck.h"
#include "trucks/t30_mothersday/truck.h"
#include "trucks/t31_fathersday2/truck.h"
#include "trucks/t32_summer/truck.h"
#include "trucks/t33_bbq/truck.h"
#include "trucks/t34_highschool/truck.h"
#include "trucks/t35_honolulu/truck.h"

#include <algorithm>
#include <map>
#include <span>

namespace {

// In play order.
const Truck trucks[] = {
    winter::truck,      teaparty::truck, christmas::truck,  birthday::truck,   pajama::truck,    valentine::truck,
    newyear::truck,     beach::truck,    kite::truck,       pool::truck,       dhuleti::truck,   patrick::truck,
    hollywood::truck,   mom::truck,      underwater::truck, unicorn::truck,    chicken::truck,   fathersday::truck,
    galaxy::truck,      carnival::truck, coconut::truck,    qv::truck,         halloween::truck, friendship::truck,
    valentine2::truck,  dhuleti2::truck, babyshower::truck, easter::truck,     eid::truck,       mothersday::truck,
    fathersday2::truck, summer::truck,   bbq::truck,        highschool::truck, honolulu::truck,
};
// Fails the build when a truck is added here but not counted in trucksInPlay, or the other way
// round.
static_assert(std::size(trucks) == trucksInPlay);

const Truck* find(int id) {
    // The result points into the static table, so it stays valid; an unknown id gives null.
    const auto found = std::ranges::find(trucks, id, &Truck::id);
    return found == std::end(trucks) ? nullptr : found;
}

// Derived when the first of them is needed.
PlanStandIns& standInsOf(const Truck& truck) {
    static std::map<int, PlanStandIns> derived;
    // The check comes first because the arguments of try_emplace() would be worked out even for a
    // truck that is already there. The truck must have a plan, as it is dereferenced. References
    // into the map stay valid when others are added.
    if (!derived.contains(truck.id)) derived.try_emplace(truck.id, *truck.plan, truck.config().tables(), truck.looks());
    return derived.at(truck.id);
}

bool isOnMenu(const std::string& picture, const TruckTables& menu) {
    return std::ranges::count(menu.dishes, picture, &Dish::picture) ||
           std::ranges::count(menu.items, picture, &Item::picture);
}

// Whether a part of a level before this one had this kind of goal.
bool goalCameBefore(int goal, int truck, int level, int subLevel) {
    for (const Truck& earlier : trucks) {
        for (const LevelRow& row : readLevelRows(earlier.config().tables().levels)) {
            // The walk goes through the trucks in play order and stops at the asked part itself,
            // so rows have to be stored in the order of play. The part must be in the table, or
            // later trucks would count as well.
            if (earlier.id == truck && row.level == level && row.subLevel == subLevel) return false;
            if (row.target == goal) return true;
        }
    }
    return false;
}

// Whoever came this far has seen what is explained only once.
void skipWhatWasSeen(int truck, int level, int subLevel) {
    if (level > 1 || subLevel > 1) settings().setInt(formatted("TruckIntroHint%d", truck), 1);
    for (const int goal : {Goal::Likes, Goal::Dishes}) {
        if (goalCameBefore(goal, truck, level, subLevel)) settings().setInt(formatted("GoalHint%d", goal), 1);
    }
    const Plan* const plan = planOf(truck);
    if (!plan) return;
    // Coming to part 2 of level 5 means that the start of level 5 has been seen; coming to part 1
    // means only levels up to 4.
    const auto cameBefore = [=](int itsLevel) { return itsLevel < level || (itsLevel == level && subLevel > 1); };
    for (const Tutorial& tutorial : plan->tutorials) {
        // A tutorial with level 0 belongs to no level and is left alone.
        if (tutorial.level && cameBefore(tutorial.level))
            settings().setInt(formatted("Level%dHint%d", truck, tutorial.dish), 1);
    }
    for (const Line* const line : plan->lines) {
        for (const Row& row : line->rows) {
            const int id = row.places.front().id;
            // A row without an item of its own goes by the dish of its line.
            const int item = row.item == ItemId::None ? line->dish : static_cast<int>(row.item);
            // Only highlighted places whose item was unlocked on the way here get their hint
            // marked.
            if (std::ranges::count(plan->highlights, id) && cameBefore(getItemUnlockLevel(truck, item, 1)))
                settings().setBool(formatted("HintForItems_%d_%d", truck, id), true);
        }
    }
    if (subLevel == 1) return;
    for (const int booster : {booster::instaServe, booster::lollipop, booster::magicServe}) {
        // Boosters count levels across all trucks. With 40 levels before this truck, level 3 is
        // 43: a booster from 43 counts as seen, one from 44 doesn't. The current level is included
        // because its first part is already over.
        if (getBoostUnlockLevel(booster) <= getLevelNumPref(truck) + level)
            settings().setInt(formatted("BoostHint%d", booster), 1);
    }
}

}  // namespace

void addAllTrucks() {
    for (const Truck& truck : trucks) addTruck(truck.id, truck.config);
    setFurtherStandIns(truckStandIn);
}

const StandIn* truckStandIn(const std::string& picture) {
    const Truck* const running = find(RunningTruck);
    // The running truck comes first, so its own look wins where another truck has a picture of the
    // same name.
    if (const StandIn* const look = running ? standInsOf(*running).find(picture) : nullptr) return look;
    for (const Truck& truck : trucks) {
        // The first truck with the picture on its menu decides, even if it has no look for it.
        // Asking the menu first avoids deriving the looks of every truck on the way.
        if (isOnMenu(picture, truck.config().tables())) return standInsOf(truck).find(picture);
    }
    return nullptr;
}

const Plan* planOf(int truck) { return find(truck) ? find(truck)->plan : nullptr; }

std::unique_ptr<Scene> createTruckScene(int truck) {
    const Truck* const found = find(truck);
    return found ? found->kitchen() : nullptr;
}

std::unique_ptr<Scene> tryLevel(int truck, int level, int subLevel, int itemLevel) {
    const OneFlush together;
    RunningTruck = truck;
    WhichLevel = level;
    WhichSubLevel = subLevel;
    // A truck at index 4 has the four before it opened and brought to their last level. The truck
    // must be in TruckSequence, because its index is used as a count.
    for (const int before : std::span(TruckSequence).first(static_cast<std::size_t>(getTruckIndex(truck)))) {
        setTruckStatus(before, 1);
        setReachLevel(before, getTruckLevels(before));
    }
    setTruckStatus(truck, 1);
    // Level 7 gives 7 in part 1, but 8 from part 2 on.
    setReachLevel(truck, subLevel == 1 ? level : level + 1);  // the first star opens the next level
    CMNCfgOnLevelScreen(truck);
    skipWhatWasSeen(truck, level, subLevel);
    for (int item = ItemStart; item <= ItemEnd; ++item) {
        const int highest = static_cast<int>(CMNGetItemDetails(item).upgradeCost.size());
        // Items that the player doesn't have stay that way. The others are kept within their
        // range: 5 becomes 3 where there are three upgrade costs. Such an item needs at least one
        // cost, or the range would be empty.
        if (getItemLevel(truck, item) > 0) setItemLevel(truck, item, std::clamp(itemLevel, 1, highest));
    }
    CMNUpdateItemLevel();
    // Comes after the item levels and progress are in place, so the orders are made for the state
    // set up above.
    GenerateOrderAndTargetGlobal(truck, level, subLevel);
    return createTruckScene(truck);
}
