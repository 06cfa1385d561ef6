#pragma once

#include <string_view>
#include <vector>

// The dishes that one customer asks for.
using Order = std::vector<int>;

// One sub-level of a truck: what the player must reach, how the customers come, and what each of them orders.
struct LevelRow {
    int level = 0;
    int subLevel = 0;

    int target = 0;  // these three are kinds of leveldata/goals.h
    int amount = 0;
    int limit = 0;
    int most = 0;
    int restriction = -1;
    int dishPays = 0;  // coins for a served dish, where that isn't what the target says

    float wait = 0;   // seconds of patience
    float next = 0;   // seconds between two customers
    float first = 0;  // seconds before the first one

    int statedOrders = 0;
    std::vector<Order> orders;
};

// Levels are written as a table, one sub-level a line:
//
//     5.3  likes 10  customers 12  no-dustbin  wait 25  next 5  first 2  | 5 7+5 1+5 7+2 5+5 8 7+1+5 8+5
//
// Before the bar stand words with their numbers: the target (coins, likes, dishes), the limit (customers, seconds), the
// restriction (no-dustbin, no-loss, no-burning) and the timing. "orders 8" tells how many orders follow when they
// aren't as many as the customers; a level with a time limit always tells it. The panel starts again from the first
// order when they run out. "pays 10" gives a dish a price on a level that counts coins.
//
// After the bar stand the customers in order of arrival. 7+5 asks for dishes 507 and 505.
std::vector<LevelRow> readLevelRows(std::string_view table);  // a line that can't be read is logged and left out
std::vector<Order> readOrders(std::string_view orders);
