/*
 * Gives the tests a truck small enough to work out by hand, and a fixture in which it is added,
 * unlocked and opened. menu() builds the tables anew at each call, so a test can change its copy
 * without touching the config's.
 */
#pragma once

#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "tests/support/game.h"

// The smallest truck that has one of everything. It stands in for the first one.
class SnackTruckConfig : public OneTruckConfig<SnackTruckConfig, 35> {
public:
    SnackTruckConfig() : OneTruckConfig(menu()) {}

    static TruckTables menu() {
        TruckTables t;
        t.items = {
            {0, "Egg", "Egg.png", 1, {0, 100, 200}, {5, 7, 9}},
            {1, "Pan", "Pan.png", 1, {0, 300}, {}, {5, 3}, {20, 18}, {1, 2}},
            {2, "Salad", "Salad.png", 3, {0, 50}, {2, 3}},
        };
        // Egg salad needs the items 0 and 2, so it can't be made before the salad comes at level
        // 3.
        t.dishes = {
            {501, "Fried egg", "FriedEgg.png", 1, {0}, 1},
            {502, "Egg salad", "EggSalad.png", 3, {0, 2}, 1},
        };
        t.keys = "012";
        t.extraShifts = "010";
        t.hardLevels = "003";
        t.keyStations = {3, 10};
        // Level 3 has no row, and the tests use it as a level without goals.
        t.levels = R"(
1.1  coins 20   customers 3              wait 24  next 4.5  first 3            | 1 1+1 1
1.2  coins 25   seconds 60   no-dustbin  wait 22  next 4    first 2  orders 2  | 1+1+1 1
1.3  dishes 4   customers 3  no-loss     wait 20  next 4    first 2  orders 2  | 1 1+1
2.1  coins 20   customers 2  no-burning  wait 20  next 4    first 2  pays 10   | 1+1 1
2.3  coins 200  customers 2              wait 20  next 4    first 2            | 1+1 1
)";
        return t;
    }
};

// The snack truck is running, and the player opens it for the first time.
class SnackTruck : public GameTest {
protected:
    SnackTruck() {
        addTruck(35, SnackTruckConfig::instance);
        setTruckStatus(35, 1);
        setReachLevel(35, 1);
        // Comes last, since opening the truck depends on the level reached.
        CMNCfgOnLevelScreen(35);
    }
};
