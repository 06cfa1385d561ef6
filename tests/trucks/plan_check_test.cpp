/*
 * Checks that planFaults finds each of a list of mistakes in a kitchen's plan. Every case takes a
 * fresh copy of the Christmas plan, changes one thing in it and looks for a piece of the expected
 * message among the faults reported. The copy has to own its lines, since the plan itself refers
 * to them by pointer.
 */
#include "trucks/kitchen/plan_check.h"

#include "trucks/t03_christmas/config.h"
#include "trucks/t03_christmas/stations.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <functional>

namespace {
using namespace christmas;

// A copy of the Christmas kitchen, to be spoilt.
struct Spoilt {
    Spoilt() : plan(christmas::plan) {
        for (const Line* const line : plan.lines) lines.push_back(*line);
        // A second loop, because push_back may move the lines and leave earlier pointers dangling.
        // Until this is done the copied plan still points at the shared lines.
        for (std::size_t i = 0; i < lines.size(); ++i) plan.lines[i] = &lines[i];
    }

    // Finds a row by the id of its first place. The id of a later place in the row isn't found and
    // throws.
    Row& row(int id) {
        for (Line& line : lines) {
            const auto found = std::ranges::find(line.rows, id, [](const Row& one) { return one.places.front().id; });
            if (found != line.rows.end()) return *found;
        }
        throw std::out_of_range("no such row");
    }

    Plan plan;
    std::vector<Line> lines;
};

TEST(PlanCheck, NamesEachSlipOfThePen) {
    // Pairs a part of the message with the change that must call it forth. Giving the third cup
    // the id of the cupcake oven, for instance, must be reported as "is taken".
    const std::pair<const char*, std::function<void(Spoilt&)>> slips[] = {
        {"is no ingredient", [](Spoilt& k) { k.row(Cream).item = ItemId{10}; }},
        {"onto names no row", [](Spoilt& k) { k.row(Cream).onto = CakeOvens; }},
        {"has no ring", [](Spoilt& k) { k.row(PizzaPans).places[1].ring = {}; }},
        {"there is no station 99", [](Spoilt& k) { k.plan.tutorials[0].steps[2].station = 99; }},
        {"takes no tap", [](Spoilt& k) { k.plan.tutorials[0].steps[2].station = CoffeeMachine; }},
        {"in the same level", [](Spoilt& k) { k.plan.tutorials.push_back({.dish = 1, .level = 1, .steps = {}}); }},
        {"never burns", [](Spoilt& k) { k.row(CakeOvens).burns = false; }},
        {"there is no station 2", [](Spoilt& k) { k.plan.highlights[0] = 2; }},
        {"burns means nothing", [](Spoilt& k) { k.row(CoffeeMachine).burns = true; }},
        {"is taken", [](Spoilt& k) { k.row(Cups).places[2].id = CupcakeOven; }},
        {"is in no list", [](Spoilt& k) { k.plan.taps.pop_back(); }},
        {"nothing starts it", [](Spoilt& k) { k.row(Dough).feeds = CakeOvens; }},
        {"has no recipe", [](Spoilt& k) { k.row(CakePlates).recipes.pop_back(); }},
        {"nothing brings", [](Spoilt& k) { k.row(Chips).onto = CakePlates; }},
        {"to stay down", [](Spoilt& k) { k.row(Chips).hop.stay = {9}; }},
        {"to hop", [](Spoilt& k) { k.row(Chips).parts = {part("T4N_PZFries2.png")}; }},
        {"isn't there to carry", [](Spoilt& k) { k.row(Cups).parts[1].carrier = "T4N_CFPlate9.png"; }},
    };
    for (const auto& [named, slip] : slips) {
        // New for every slip, so that no fault of an earlier case can answer for a later one.
        Spoilt kitchen;
        slip(kitchen);
        const std::vector<std::string> faults = planFaults(kitchen.plan, T3_PTCfg::instance().tables());
        // One matching fault is enough, as a single slip may well cause several.
        EXPECT_TRUE(std::ranges::any_of(faults, [&](const std::string& fault) {
            return fault.find(named) != fault.npos;
        })) << named;
    }
}
}  // namespace
