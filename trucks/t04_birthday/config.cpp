/*
 * Fills the tables for the Birthday truck: what can be bought and upgraded, which dishes exist,
 * and how the levels are set. The constructor in config.h passes the result of menu() straight to
 * its base class. Items, dishes and levels refer to one another by number alone, so renumbering
 * one table means going through the others. The levels themselves are text kept in levels.cpp.
 */
#include "trucks/t04_birthday/config.h"

// Static, because it runs before the base class is constructed. Empty braces hold the place of a
// column that does not apply, so that later ones keep their position. A dish's ingredients are
// item ids, and its unlock level is the highest among them: dish 504 uses items 6, 4 and 9,
// unlocked at 1, 3 and 11, and so unlocks at 11. Keep that rule when moving an item, or a dish
// could come up before its ingredients.
TruckTables T4_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Cake Oven", "T4N_S_CakeOven.png", 1, {0, 1198, 4598}, {}, {5, 4, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Pan", "T4N_S_MeatPan.png", 1, {0, 1498, 4799}, {}, {5, 4, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Cake Plate", "T4N_S_CakePlate.png", 1, {0, 1499, 4199}, {}, {}, {}, {1, 2, 3}},
        {3, "Meat Plate", "T4N_S_MeatPlate.png", 1, {0, 1197, 3999}, {}, {}, {}, {1, 2, 3}},
        {4, "Strawberry Flavour", "T4N_S_CakeTPink.png", 3, {0, 1098, 3297}, {5, 7, 9}},
        {5, "Chips", "T4N_S_MeatChips.png", 5, {0, 1397, 3897}, {5, 7, 9}},
        {6, "Dough", "T4N_S_CakeRaw.png", 1, {0, 1198, 3499}, {8, 10, 12}},
        {7, "Raw Meat", "T4N_S_MeatRaw.png", 1, {0, 1399, 3697}, {8, 10, 12}},
        {8, "Juicer", "T4N_S_JuiceMaker.png", 8, {0, 1397, 4098}, {}, {7, 5, 3}, {}, {1, 2, 3}},
        {9, "Happy Birthday", "T4N_S_CakeTBlue.png", 11, {0, 1196, 3198}, {4, 6, 8}},
        {10, "Chutney", "T4N_S_MEatChutney.png", 13, {0, 1199, 3499}, {5, 7, 9}},
        {11, "Juice", "T4N_S_JucieGlass.png", 8, {0, 1499, 2998}, {10, 12, 14}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Cake", "T4N_R_Cake.png", 1, {6}},
        {502, "Strawbery Cake", "T4N_R_CakePink.png", 3, {6, 4}},
        {503, "Birthday Cake", "T4N_R_CakeBlue.png", 11, {6, 9}},
        {504, "Strawberry Birthday Cake", "T4N_R_CakePinkBlue.png", 11, {6, 4, 9}},
        {505, "Starwberry Juice", "T4N_R_Juice.png", 8, {11}},
        {506, "Meat", "T4N_R_Meat.png", 1, {7}},
        {507, "Meat With Chips", "T4N_R_MeatChips.png", 5, {7, 5}},
        {508, "Meat With Chutney", "T4N_R_MeatChutney.png", 13, {7, 10}},
        {509, "Meat Combo", "T4N_R_MeatChipsChutney.png", 13, {7, 5, 10}},
    };
    // Thirty digits in three groups of ten, as are the two strings below. The level table likewise
    // runs from 1 to 30, so the lengths should stay in step.
    t.keys = "0010121212 1122122211 0112212211";
    t.extraShifts = "0100000000 0000001000 1000000000";
    t.hardLevels = "0000030030 0000303303 0000000300";
    // A view of a string literal, whose characters last as long as the program.
    t.levels = levels;
    // The pair 1 6 matches the first two orders of level 1.1, so a change to that row may call for
    // one here.
    t.lessons = {{1, "1 6"}};
    return t;
}
