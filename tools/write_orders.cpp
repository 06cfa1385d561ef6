// Writes the customers' orders for levels of which only a summary is known.
//
//     write_orders 2 < trucks/t04_birthday/levels.cpp > levels.cpp
//
// copies the level table of truck 2. Where a row has a summary in place of its orders, it writes orders that fit:
//
//     8.2  dishes 19  customers 12  wait 20  next 4.2  first 2  | ? 1-2 5-7 max 3 last 5
//
// stands for 12 orders, of up to three dishes, in which 501, 502, 505, 506 and 507 all occur, 505 at the end of an
// order. It may also say
//
//     min 2          the smallest order has two dishes
//     total 30       dishes in all
//     sizes 3 7 2    orders of one, two and three dishes
//     alike 6        so many orders ask for one dish two or three times
//     few 9          these dishes are rare: their station is new, and still slow
//     may 3-4        these dishes may occur too
//     opens 5+5 1    the first orders; it stands last. A level that teaches opens with its lesson without being told
//
// The same row always gives the same orders, so they are kept as data and the game draws nothing.

#include "engine/random.h"
#include "foundation/globals.h"
#include "leveldata/goals.h"
#include "leveldata/level_check.h"
#include "leveldata/truck_config.h"
#include "leveldata/trucks.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/plan.h"

#include <algorithm>
#include <cstdlib>
#include <iostream>
#include <map>
#include <numeric>
#include <set>
#include <sstream>

namespace {

constexpr int attempts = 2000;
constexpr int mostGreed = 8;

struct Summary {
    std::vector<int> dishes;
    std::vector<int> optional;
    std::vector<int> few;
    std::vector<Order> opening;
    int min = 0;  // 0: any
    int max = 3;
    int alike = -1;          // -1: as chance has it
    int total = 0;           // 0: as many as the goal needs
    std::vector<int> sizes;  // how many orders of one, two and three dishes
    std::vector<int> last;   // these close an order, in this sequence
};

Summary readSummary(const std::string& text) {
    Summary summary;
    std::istringstream words(text);
    std::vector<int>* list = &summary.dishes;
    for (std::string word; words >> word;) {
        if (word == "min") {
            words >> summary.min;
        } else if (word == "max") {
            words >> summary.max;
        } else if (word == "total") {
            words >> summary.total;
        } else if (word == "alike") {
            words >> summary.alike;
        } else if (word == "opens") {
            std::getline(words, word);
            summary.opening = readOrders(word);
        } else if (word == "few") {
            list = &summary.few;
        } else if (word == "may") {
            list = &summary.optional;
        } else if (word == "last") {
            list = &summary.last;
        } else if (word == "sizes") {
            list = &summary.sizes;
        } else {
            const auto dash = word.find('-');
            const int from = std::atoi(word.c_str());
            const int to = dash == std::string::npos ? from : std::atoi(word.c_str() + dash + 1);
            for (int n = from; n <= to; ++n) list->push_back(list == &summary.sizes ? n : 500 + n);
        }
    }
    return summary;
}

int countDishes(const std::vector<Order>& orders) {
    return std::accumulate(orders.begin(), orders.end(), 0,
                           [](int sum, const Order& order) { return sum + static_cast<int>(order.size()); });
}

// How many dishes each customer orders.
std::vector<int> drawSizes(const Summary& summary, int customers) {
    std::vector<int> sizes;
    for (std::size_t k = 0; k < summary.sizes.size(); ++k)
        sizes.insert(sizes.end(), static_cast<std::size_t>(summary.sizes[k]), static_cast<int>(k) + 1);
    if (sizes.empty()) {
        sizes.assign(static_cast<std::size_t>(customers), std::max(summary.min, 1));
        sizes.front() = summary.max;
        const int least = std::accumulate(sizes.begin(), sizes.end(), 0);
        const int most = customers * summary.max;
        const int total = summary.total > 0 ? std::min(summary.total, most) : randomInt(least, most);
        for (int rest = total - least; rest > 0;) {
            auto& size = sizes[static_cast<std::size_t>(randomInt(0, customers - 1))];
            if (size == summary.max) continue;
            ++size;
            --rest;
        }
    }
    shuffle(sizes);
    return sizes;
}

// The row that has the work with a dish: its holders, or the oven that they share with others.
int findLine(int dish) {
    std::vector<const Row*> rows;
    for (const Line* const line : planOf(RunningTruck)->lines) {
        for (const Row& row : line->rows) rows.push_back(&row);
    }
    const auto makesIt = [dish](const Row* row) { return std::ranges::count(row->recipes, dish, &Recipe::dish) > 0; };
    const auto holders = std::ranges::find_if(rows, makesIt);
    if (holders == rows.end()) return dish;
    const int id = (*holders)->places.front().id;
    const auto source = std::ranges::find_if(rows, [id](const Row* row) { return row->feeds && row->onto == id; });
    return source == rows.end() ? id : (*source)->feeds;
}

int lineOf(int dish) {
    static std::map<int, int> found;
    return found.contains(dish) ? found[dish] : found[dish] = findLine(dish);
}

// One of the dishes, from any line as likely as from another.
int drawDish(const TruckTables& tables, const std::vector<int>& dishes) {
    std::map<int, std::vector<int>> lines;
    for (const auto& dish : tables.dishes) {
        if (std::count(dishes.begin(), dishes.end(), dish.id)) lines[lineOf(dish.id)].push_back(dish.id);
    }
    const auto any = [](const auto& list) { return randomInt(0, static_cast<int>(list.size()) - 1); };
    const auto& line = std::next(lines.begin(), any(lines))->second;
    return line[static_cast<std::size_t>(any(line))];
}

void arrange(Order& order, const Summary& summary) {
    std::ranges::sort(order, {}, [&](int dish) {
        const auto closing = std::ranges::find(summary.last, dish);
        return std::pair(closing == summary.last.end() ? 0 : 1 + (closing - summary.last.begin()), dish);
    });
}

// With `greed` above 0 every dish is the dearest of that many more.
std::vector<Order> draw(const TruckTables& tables, const Summary& summary, int customers, int greed) {
    const std::vector<Order>& taught = summary.opening;
    auto orders = taught;
    auto sizes = drawSizes(summary, customers);
    for (std::size_t k = 0; k < taught.size(); ++k) {
        const auto at = sizes.begin() + static_cast<long>(k);
        const auto same = std::find(at, sizes.end(), static_cast<int>(taught[k].size()));
        if (same != sizes.end()) std::iter_swap(at, same);
    }
    const int wanted = std::accumulate(sizes.begin() + static_cast<long>(taught.size()), sizes.end(), 0);

    // Every dish once, then as chance has it.
    auto dishes = summary.dishes;
    auto allowed = summary.optional;
    allowed.insert(allowed.end(), dishes.begin(), dishes.end());
    shuffle(dishes);
    while (static_cast<int>(dishes.size()) < wanted) {
        dishes.push_back(drawDish(tables, allowed));
        if (std::ranges::count(summary.few, dishes.back())) dishes.back() = drawDish(tables, allowed);
        for (int k = 0; k < greed; ++k) {
            const int other = drawDish(tables, allowed);
            if (dishPrice(tables, other, 1) > dishPrice(tables, dishes.back(), 1)) dishes.back() = other;
        }
    }
    dishes.resize(static_cast<std::size_t>(wanted));
    shuffle(dishes);

    for (auto dish = dishes.begin(); orders.size() < sizes.size();) {
        const auto end = dish + sizes[orders.size()];
        Order order(dish, end);
        arrange(order, summary);
        orders.push_back(order);
        dish = end;
    }
    return orders;
}

bool fits(const Summary& summary, const std::vector<Order>& orders) {
    std::vector<int> sizes(3);
    std::set<int> dishes;
    for (const auto& order : orders) {
        ++sizes[order.size() - 1];
        dishes.insert(order.begin(), order.end());
    }
    const auto occurs = [&](int dish) { return dishes.contains(dish); };
    const auto allowed = [&](int dish) {
        return std::ranges::count(summary.dishes, dish) + std::ranges::count(summary.optional, dish) > 0;
    };
    return std::ranges::all_of(summary.dishes, occurs) && std::ranges::all_of(dishes, allowed) &&
           (summary.min == 0 || sizes[static_cast<std::size_t>(summary.min) - 1] > 0) &&
           (summary.total == 0 || summary.total == countDishes(orders)) &&
           (summary.sizes.empty() ? sizes[static_cast<std::size_t>(summary.max) - 1] > 0 : summary.sizes == sizes);
}

// How many dishes more than its share the busiest line of the kitchen has to make.
double unevenness(const std::vector<Order>& orders) {
    std::map<int, int> lines;
    for (const auto& order : orders) {
        for (const int dish : order) ++lines[lineOf(dish)];
    }
    const auto fewer = [](const auto& a, const auto& b) { return a.second < b.second; };
    const auto busiest = std::max_element(lines.begin(), lines.end(), fewer)->second;
    return busiest - countDishes(orders) / static_cast<double>(lines.size());
}

// How far the orders are from what makes the level neither dull nor hopeless, in dishes. Later levels count on better
// items, tips and combos.
double distance(const TruckTables& tables, const LevelRow& row) {
    const auto served = servedOrders(row);
    const double dishes = countDishes(served);
    const double busy = unevenness(served);
    if (row.target == Goal::Dishes) return busy + std::abs(dishes - row.amount - 3);
    if (row.target == Goal::Likes) {
        const double perOrder = 1.0 + 0.04 * std::min(row.level, 20);
        return busy + std::abs(dishes - perOrder * static_cast<double>(served.size()));
    }
    int coins = 0;
    for (const auto& order : served) {
        for (const int dish : order) coins += dishPrice(tables, dish, 1);
    }
    const double missing = std::abs(coins - row.amount * std::clamp(1.05 - 0.04 * row.level, 0.6, 1.0));
    return busy + missing * dishes / coins;
}

// Customers trade dishes until as many as the summary says want one of them more than once.
std::vector<Order> trade(const TruckTables& tables, LevelRow row, const Summary& summary) {
    const auto missing = [&](const std::vector<Order>& orders) {
        const auto repeats = [](const Order& order) { return std::ranges::adjacent_find(order) != order.end(); };
        return std::abs(std::ranges::count_if(orders, repeats) - summary.alike);
    };
    const auto any = [](auto& list, std::size_t from) -> auto& {
        return list[static_cast<std::size_t>(randomInt(static_cast<int>(from), static_cast<int>(list.size()) - 1))];
    };
    for (int k = 0; k < attempts && missing(row.orders) > 0; ++k) {
        LevelRow other = row;
        Order& one = any(other.orders, summary.opening.size());
        Order& another = any(other.orders, summary.opening.size());
        int& dish = any(one, 0);
        std::swap(dish, any(another, 0));
        arrange(one, summary);
        arrange(another, summary);
        if (missing(other.orders) <= missing(row.orders) && rowFaults(tables, other).empty()) row = other;
    }
    return row.orders;
}

std::vector<Order> writeOrders(const TruckTables& tables, LevelRow row, Summary summary) {
    for (const auto& lesson : tables.lessons) {
        if (lesson.level == row.level && row.subLevel == 1 && summary.opening.empty())
            summary.opening = readOrders(lesson.orders);
    }
    std::vector<Order> best;
    double bestDistance = 0;
    // Where no even mix reaches the goal, dearer dishes are tried.
    for (int k = 0; k < attempts || (best.empty() && k < mostGreed * attempts); ++k) {
        row.orders = draw(tables, summary, row.statedOrders, k / attempts);
        if (!fits(summary, row.orders) || !rowFaults(tables, row).empty()) continue;
        const double far = distance(tables, row);
        if (!best.empty() && far >= bestDistance) continue;
        best = row.orders;
        bestDistance = far;
    }
    row.orders = best;
    return best.empty() || summary.alike < 0 ? best : trade(tables, row, summary);
}

void print(const std::vector<Order>& orders) {
    for (const auto& order : orders) {
        for (std::size_t k = 0; k < order.size(); ++k) std::cout << (k == 0 ? ' ' : '+') << order[k] - 500;
    }
}

}  // namespace

int main(int count, char** arguments) {
    const int truck = count > 1 ? std::atoi(arguments[1]) : 0;
    addAllTrucks();
    if (!planOf(truck)) {
        std::cerr << "write_orders TRUCK < levels.cpp, for a truck that is entered in trucks/all_trucks.cpp\n";
        return 1;
    }
    RunningTruck = truck;
    const auto& tables = truckConfig(truck).tables();

    int failed = 0;
    for (std::string line; std::getline(std::cin, line);) {
        const auto summary = line.find("| ?");
        if (summary == std::string::npos) {
            std::cout << line << '\n';
            continue;
        }
        const auto goals = line.substr(0, summary + 1);
        const auto row = readLevelRows(goals).at(0);
        seedRandom(static_cast<std::uint32_t>(truck * 10000 + row.level * 10 + row.subLevel));
        const auto orders = writeOrders(tables, row, readSummary(line.substr(summary + 3)));
        if (orders.empty()) {
            std::cerr << "No orders fit " << line << '\n';
            std::cout << line << '\n';
            ++failed;
            continue;
        }
        std::cout << goals;
        print(orders);
        std::cout << '\n';
    }
    if (!std::cout.flush()) std::cerr << "The orders can't be written.\n";
    return std::cout && failed == 0 ? 0 : 1;
}
