/*
 * Checks the tables behind each truck: its menu, levels, rewards and the keys of its cloud
 * document. The fixture registers the trucks first, and forEachKitchen() then hands each truck's
 * id and tables to a check. Some checks only read the tables. Others first write the progress of a
 * player who has got far and then look at what the game makes of it, so their order of calls
 * matters.
 */
#include "cloud/documents.h"
#include "engine/standins.h"
#include "events/achievements/achievements.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/level_check.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "tests/support/game.h"
#include "trucks/all_trucks.h"

#include <algorithm>

// What holds for the menu and the levels of every truck.
class TruckTablesTest : public GameTest {
protected:
    // Runs before each test body, so that configs and plans can be looked up there.
    TruckTablesTest() { addAllTrucks(); }

    // A failed ASSERT inside the check leaves only that call, so the remaining trucks are still
    // checked. The trace adds the truck's id to each failure.
    void forEachKitchen(const std::function<void(int truck, const TruckTables&)>& check) {
        for (const int truck : TruckSequence) {
            SCOPED_TRACE(testing::Message() << "truck " << truck);
            check(truck, truckConfig(truck).tables());
        }
    }
};

// Builds up the progress that the goals need: all levels reached, owned items at their highest
// level and one star on each level. Stock is taken only after that, and the percentages are read
// last.
TEST_F(TruckTablesTest, EveryTruckCanDoWhatItsRewardsAsk) {
    forEachKitchen([](int truck, const TruckTables& tables) {
        RunningTruck = truck;
        setReachLevel(truck, getTruckLevels(truck));
        CMNCfgOnLevelScreen(truck);
        for (const Item& item : tables.items) {
            if (item.owned()) setItemLevel(truck, item.id, item.highestLevel());
        }
        for (int level = 1; level <= getTruckLevels(truck); ++level) setNumberOfStar(truck, level, 1);
        takeStockOfTruck();
        for (const int achievement : achievementsInOrder()) {
            const AchievementGoal& goal = achievementGoal(achievement);
            // Relies on the order of the enum: goals that count something listed before Appliances
            // are not asked for here.
            if (goal.counts < AchievementGoal::Counts::Appliances) continue;
            EXPECT_EQ(getAchievementPercentage(achievement), 100) << goal.description;
        }
    });
}

TEST_F(TruckTablesTest, EveryIdIsPlayedOnceAndHasAKitchen) {
    for (int truck = 2; truck <= lastTruck; ++truck) {
        // Counting finds an id that is played twice as well as one that is left out.
        EXPECT_EQ(std::ranges::count(TruckSequence, truck), 1) << "truck " << truck;
        EXPECT_TRUE(planOf(truck)) << "truck " << truck;
    }
}

// A player who has everything loses all that the document lists. What is left would never have reached the cloud.
TEST_F(TruckTablesTest, WhateverCanBeOwnedIsInTheTrucksDocument) {
    forEachKitchen([](int truck, const TruckTables&) {
        const int levels = getTruckLevels(truck);
        setReachLevel(truck, levels);
        CMNCfgOnLevelScreen(truck);
        // Makes sure there is something to lose. If item 0 had no level yet, finding zero at the
        // end would prove nothing.
        ASSERT_EQ(getItemLevel(truck, 0), 1) << "its config.h has another id";
        for (int level = 1; level <= levels; ++level) {
            setNumberOfStar(truck, level, 3);
            setKeyAnimDone(truck, level, 1);
        }

        // Clears just the keys that the document names. A value that survives is stored under a
        // key it doesn't list.
        for (const std::string& key : Truck_DataEntry(truck).keys()) settings().setInt(key, 0);

        constexpr auto missing = " is missing in foundation/truck_table.cpp";
        for (int id = ItemStart; id <= ItemEnd; ++id) EXPECT_EQ(getItemLevel(truck, id), 0) << "item " << id << missing;
        for (int id = RecipeStart; id <= RecipeEnd; ++id)
            EXPECT_EQ(getItemLevel(truck, id), 0) << "dish " << id << missing;
        // The sum tells what was left: 3 means the stars, 1 the key animation and 4 both.
        for (int level = 1; level <= levels; ++level)
            EXPECT_EQ(getNumberOfStar(truck, level) + getIsKeyAnimDone(truck, level), 0)
                << "level " << level << missing;
    });
}

TEST_F(TruckTablesTest, EveryLevelCanBePlayedAndWon) {
    forEachKitchen([](int truck, const TruckTables& tables) {
        // Each fault becomes a failure of its own, so one run lists them all.
        for (const auto& fault : levelFaults(tables, getTruckLevels(truck))) ADD_FAILURE() << fault;
    });
}

TEST_F(TruckTablesTest, EveryDishIsMadeOfItemsThatBringCoins) {
    forEachKitchen([](int, const TruckTables& tables) {
        // Ids must equal positions, counted from 0 for items and from 501 for dishes, because the
        // lookup below uses an item's id as its index.
        for (int id = 0; const auto& item : tables.items) EXPECT_EQ(item.id, id++);
        for (int id = 501; const auto& dish : tables.dishes) {
            SCOPED_TRACE(dish.id);
            EXPECT_EQ(dish.id, id++);
            EXPECT_FALSE(dish.ingredients.empty());
            for (const int item : dish.ingredients) {
                // Guards the index: with 20 items, 19 is the last that may be used. A failure ends
                // the check of this truck.
                ASSERT_LT(item, static_cast<int>(tables.items.size()));
                const auto& part = tables.items[static_cast<std::size_t>(item)];
                EXPECT_FALSE(part.coins.empty()) << part.name;
            }
        }
    });
}

TEST_F(TruckTablesTest, EverythingOnTheMenuCanBeSeen) {
    const auto canBeSeen = [](const std::string& picture) {
        const StandIn* const look = standInFor(picture);
        return look && look->shows();
    };
    forEachKitchen([&](int, const TruckTables& tables) {
        // An item without upgrade costs needs no visible picture. Dishes have no such exception.
        for (const auto& item : tables.items)
            EXPECT_TRUE(item.upgradeCost.empty() || canBeSeen(item.picture)) << item.picture;
        for (const auto& dish : tables.dishes) EXPECT_TRUE(canBeSeen(dish.picture)) << dish.picture;
    });
}

TEST_F(TruckTablesTest, MarksCoverEveryLevel) {
    forEachKitchen([](int truck, const TruckTables& tables) {
        const int levels = getTruckLevels(truck);
        // One place for each level and one more after each ten that others follow: 10 levels need
        // 10 places, 11 need 12 and 40 need 43.
        const auto length = static_cast<std::size_t>(levels + (levels - 1) / 10);
        EXPECT_EQ(tables.keys.size(), length);
        // These two may be left empty, but a row of marks that is present must have the full
        // length.
        for (const auto marks : {tables.extraShifts, tables.hardLevels})
            EXPECT_TRUE(marks.empty() || marks.size() == length);
        // The last key station has to be the last level, counted from the truck's own level
        // offset.
        EXPECT_EQ(truckConfig(truck).getKeyStations().back(), getLevelNumPref(truck) + levels);
    });
}
