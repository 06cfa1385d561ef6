/*
 * Reads level tables by cutting string views from the front. readLevelRows takes the lines,
 * readRow reads the words before the bar, and readOrders takes the customers after it. A failure
 * travels up as false or an empty optional. The two public functions log it and go on, so a bad
 * line or customer costs only itself.
 */
#include "leveldata/level_rows.h"

#include "engine/numbers.h"
#include "engine/system.h"
#include "leveldata/goals.h"

#include <algorithm>
#include <optional>
#include <string>

namespace {

constexpr int firstDish = 500;  // dish 502 is written 2

// Takes the next word off the front of the text; an empty one at its end.
std::string_view nextWord(std::string_view& text) {
    // When only spaces are left the search gives npos; min turns that into the whole rest, and the
    // word comes out empty.
    text.remove_prefix(std::min(text.find_first_not_of(' '), text.size()));
    const auto word = text.substr(0, text.find(' '));
    text.remove_prefix(word.size());
    return word;
}

template <class Number>
bool read(std::string_view word, Number& number) {
    // Nothing may be left over after the number, so "12x" is refused.
    return takeNumber(word, number) && word.empty();
}

std::optional<Order> readOrder(std::string_view customer) {
    Order order;
    while (true) {
        const auto plus = customer.find('+');
        int dish = 0;
        // One bad part drops the whole order, so "7+x" doesn't become an order for 507 alone.
        // Without a plus, substr takes all that remains.
        if (!read(customer.substr(0, plus), dish)) return {};
        order.push_back(firstDish + dish);
        if (plus == std::string_view::npos) return order;
        customer.remove_prefix(plus + 1);
    }
}

int restrictionNamed(std::string_view word) {
    if (word == "no-dustbin") return Goal::NoDustbin;
    if (word == "no-loss") return Goal::NoLostCustomer;
    if (word == "no-burning") return Goal::NoBurning;
    return -1;
}

bool readNumber(LevelRow& row, std::string_view name, std::string_view number) {
    // The comma first sets the kind and then returns whether the number could be read. If a line
    // names two targets, the later one stands.
    const auto target = [&](int kind) { return row.target = kind, read(number, row.amount); };
    const auto limit = [&](int kind) { return row.limit = kind, read(number, row.most); };
    if (name == "coins") return target(Goal::Coins);
    if (name == "likes") return target(Goal::Likes);
    if (name == "dishes") return target(Goal::Dishes);
    if (name == "customers") return limit(Goal::Customers);
    if (name == "seconds") return limit(Goal::Seconds);
    if (name == "wait") return read(number, row.wait);
    if (name == "next") return read(number, row.next);
    if (name == "first") return read(number, row.first);
    if (name == "pays") return read(number, row.dishPays);
    if (name == "orders") return read(number, row.statedOrders);
    // An unknown word makes readRow give up the line, so a misspelt name ends in the log and isn't
    // passed over.
    return false;
}

std::optional<LevelRow> readRow(std::string_view line) {
    const auto bar = line.find('|');
    // The bar is required even when no orders follow it.
    if (bar == std::string_view::npos) return {};
    auto words = line.substr(0, bar);
    LevelRow row;

    const auto place = nextWord(words);
    const auto dot = place.find('.');
    if (dot == std::string_view::npos || !read(place.substr(0, dot), row.level)) return {};
    if (!read(place.substr(dot + 1), row.subLevel)) return {};

    for (auto word = nextWord(words); !word.empty(); word = nextWord(words)) {
        // A restriction stands alone. Any other word takes the following one as its number, so the
        // order of these two tests keeps the pairs in step.
        if (const int restriction = restrictionNamed(word); restriction >= 0) {
            row.restriction = restriction;
        } else if (!readNumber(row, word, nextWord(words))) {
            return {};
        }
    }
    // Done after all words are read, because "orders" and "customers" may come in either sequence.
    // With a time limit nothing is filled in, as most then holds seconds.
    if (row.statedOrders == 0 && row.limit == Goal::Customers) row.statedOrders = row.most;
    row.orders = readOrders(line.substr(bar + 1));
    return row;
}

}  // namespace

std::vector<Order> readOrders(std::string_view text) {
    std::vector<Order> orders;
    for (auto customer = nextWord(text); !customer.empty(); customer = nextWord(text)) {
        if (auto order = readOrder(customer)) {
            orders.push_back(std::move(*order));
        } else {
            logLine("No order: %s", std::string(customer).c_str());
        }
    }
    return orders;
}

std::vector<LevelRow> readLevelRows(std::string_view table) {
    std::vector<LevelRow> rows;
    while (!table.empty()) {
        const auto line = table.substr(0, table.find('\n'));
        // The 1 removes the line break; min covers a last line that has none.
        table.remove_prefix(std::min(line.size() + 1, table.size()));
        // Blank lines are skipped without a log entry.
        if (line.find_first_not_of(' ') == std::string_view::npos) continue;
        if (auto row = readRow(line)) {
            rows.push_back(std::move(*row));
        } else {
            logLine("No level: %s", std::string(line).c_str());
        }
    }
    return rows;
}
