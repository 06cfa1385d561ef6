/*
 * Checks the faults found in single rows of a level table. faultOf() reads one row, holds it
 * against the snack truck's tables and gives back the first fault, an empty string if there is
 * none, or "unreadable" if the text doesn't make exactly one row.
 */
#include "leveldata/level_check.h"
#include "tests/leveldata/snack_truck.h"

namespace {

std::string faultOf(const std::string& row, std::vector<TruckTables::Lesson> lessons = {}) {
    auto tables = SnackTruckConfig::menu();
    tables.lessons = std::move(lessons);
    const auto rows = readLevelRows(row);
    if (rows.size() != 1) return "unreadable";
    const auto faults = rowFaults(tables, rows.front());
    return faults.empty() ? "" : faults.front();
}

}  // namespace

TEST(LevelCheck, FindsWhatCannotBePlayedOrWon) {
    const std::string timing = "  wait 20  next 4  first 2";
    struct Case {
        std::string row;
        std::string fault;
    };
    // Dish n in a row is 500 + n, so 3 is the 503 that the menu lacks. The orders 1 and 1+1 hold
    // three dishes, too few for a goal of 4. With three customers and two orders, 1+1 is served
    // twice: 2 + 1 + 2 = 5.
    const Case cases[] = {
        {"1.1  coins 20  customers 2" + timing + " | 1 1+1", ""},
        {"1.1  coins 20  customers 3" + timing + " | 1 1+1", "1.1: 2 orders, not 3"},
        {"1.1  coins 20  customers 3" + timing + "  orders 2 | 1 1+1", ""},
        {"1.1  coins 20  seconds 60" + timing + " | 1 1+1", "1.1: 2 orders, not 0"},
        {"1.1  coins 20  customers 2" + timing + " | 1 1+1+1+1", "1.1: an order of more than three dishes"},
        {"1.1  coins 20  customers 2" + timing + " | 1 3", "1.1: there is no dish 503"},
        {"2.1  coins 20  customers 2" + timing + " | 1 2", "2.1: dish 502 isn't unlocked"},
        {"2.2  coins 20  customers 2" + timing + " | 1 2", ""},  // the first star has opened level 3
        {"1.1  dishes 4  customers 2" + timing + " | 1 1+1", "1.1: asks for 4 where 3 is the most"},
        {"1.1  dishes 5  customers 3" + timing + "  orders 2 | 1+1 1", ""},  // the first order comes again
        {"1.1  likes 16  seconds 60" + timing + "  orders 1 | 1", "1.1: asks for 16 where 14 is the most"},
        {"1.1  coins 20  customers 2  soon 3 | 1 1", "unreadable"},
        {"1.1  coins 20  customers 2 1 1", "unreadable"},
        {"one  coins 20  customers 2 | 1 1", "unreadable"},
    };
    for (const auto& [row, fault] : cases) EXPECT_EQ(faultOf(row), fault) << row;
}

TEST(LevelCheck, ALevelThatTeachesOpensWithTheTutorialsDishes) {
    const std::string goals = "3.1  coins 20  customers 3  wait 20  next 4  first 2 | ";
    // An order may hold more than the lesson: 2+1 covers the 2. But 1+2 has a single 1 where the
    // lesson wants two, and an order put before the lesson's first one is refused too.
    const std::vector<TruckTables::Lesson> lessons = {{3, "2 1+1"}};
    EXPECT_EQ(faultOf(goals + "2+1 1+1 1", lessons), "");
    EXPECT_EQ(faultOf(goals + "1 2 1+1", lessons), "3.1: the tutorial's dishes don't come first");
    EXPECT_EQ(faultOf(goals + "2 1+2 1", lessons), "3.1: the tutorial's dishes don't come first");
}
