/*
 * Fills the tables from which the truck's configuration is made: items with their upgrades,
 * dishes, lessons, and the text of all levels. The constructor in config.h calls menu() and passes
 * the result to its base class. Dishes refer to items by id, orders refer to dishes by number, and
 * unlock levels tie the tables together, so a change in one usually touches the others. The level
 * text itself is defined in levels.cpp.
 */
#include "trucks/t14_mom/config.h"

// Has to be static: it runs while the base class is still being given its argument, before there
// is a finished object to call it on.
TruckTables T14_PTCfg::menu() {
    // The lists in an item run by upgrade level, starting with the free one. The Pan's second
    // level costs 1999, cooks in 5 seconds instead of 7, burns after 19 and has 2 places. A dish
    // unlocks at the highest level among its ingredients: 507 uses items 7, 12 and 8, unlocked at
    // 1, 9 and 5, and so opens at 9. Keep that rule when moving an item, or a dish could be
    // offered before its ingredients are.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Pan", "T14N_M_SkewerPan.png", 1, {0, 1999, 5999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Oven", "T14N_M_Oven.png", 1, {0, 1898, 5999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Mixture", "T14N_M_Mixture.png", 1, {0, 1998, 5499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {3, "Choco Pan", "T14N_M_ChocoPan.png", 3, {0, 1798, 5498}, {}, {6, 4, 2}, {0, 0, 0}, {1, 2, 3}},
        {4, "Skewer Plate", "T14N_M_SkewerPlate.png", 1, {0, 1799, 3998}, {}, {}, {}, {1, 2, 3}},
        {5, "Pie Plate", "T14N_M_PiePlate.png", 1, {0, 1999, 4499}, {}, {}, {}, {1, 2, 3}},
        {6, "Skewer Bitter", "T14N_M_SkewerBitter.png", 1, {0, 1499, 3999}, {6, 8, 10}},
        {7, "Pie Dough", "T14N_M_PieDough.png", 1, {0, 1598, 4199}, {6, 8, 10}},
        {8, "Rasberry Jam", "T14N_M_Jam.png", 5, {0, 1299, 3499}, {4, 6, 8}},
        {9, "Fryer", "T14N_M_WontonFryer.png", 14, {0, 2098, 5498}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {10, "Glass", "T14N_M_Glass.png", 1, {0, 1599, 4499}, {7, 9, 11}},
        {11, "Strawberry", "T14N_M_Strawberry.png", 7, {0, 1198, 2998}, {2, 4, 6}},
        {12, "Blueberry", "T14N_M_BBerry.png", 9, {0, 1198, 2499}, {2, 4, 6}},
        {13, "Wontons Plate", "T14N_M_WontonPlate.png", 14, {0, 2199, 4498}, {6, 8, 10}},
        {14, "Chocolate Storage", "T14N_M_ChocoBowl.png", 3, {0, 1398, 3499}, {4, 6, 8}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Skewer", "T14N_CP_Skewer.png", 1, {6}},
        {502, "Skewer With Chocolate", "T14N_CP_SkewerChoco.png", 3, {6, 14}},
        {503, "Skewer With Chocolate And Strawberry", "T14N_CP_SkewerCombo.png", 7, {6, 14, 11}},
        {504, "Pudding", "T14N_CP_Drink.png", 1, {10}},
        {505, "Pie", "T14N_CP_Pie.png", 1, {7}},
        {506, "Pie With Blueberry", "T14N_CP_PieBBlerry.png", 9, {7, 12}},
        {507, "Pie With Blueberry And Jam", "T14N_CP_PieCombo.png", 9, {7, 12, 8}},
        {508, "Pie With Jam", "T14N_CP_PieJam.png", 5, {7, 8}},
        {509, "Wontons", "T14N_CP_Wonton.png", 14, {13}},
    };
    t.keys = "0011102001 2211112120 2111120121";
    t.extraShifts = "1000000000 0000000010 0010000000";
    t.hardLevels = "0000003000 3000003000 3000030303";
    // Written like the orders in the level table, and equal to the first orders of 1.1, 3.1 and
    // 14.1. Dish 502 opens at level 3 and 509 at level 14, so each new food is taught where it
    // first appears; change the level text and the lesson together.
    t.lessons = {{1, "1 4+5"}, {3, "2"}, {14, "9"}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    t.levels = levels;
    return t;
}
