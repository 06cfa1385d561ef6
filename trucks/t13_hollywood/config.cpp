/*
 * Fills in the tables behind the Hollywood party: what can be bought and upgraded, what can be
 * cooked, and per-level settings. Ids tie them together, since a dish lists the ids of the items
 * it is made from. The constructor passes the result of menu() to its base class, and the level
 * rows come from a separate text table.
 */
#include "trucks/t13_hollywood/config.h"

// Static because it runs while the base class is still being constructed, before there is an
// object to call it on. In an item's upgrade lists, position is the upgrade level, so they need
// the same length: most have three entries, but Corn Plate and Broccoli have two. A dish unlocks
// with its latest ingredient: 503 uses items 3, 9 and 15, unlocked at 1, 1 and 8, so it opens at
// 8. Keep that in step when moving an item, or a dish could be ordered before it can be made.
TruckTables T13_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "MeatBall Plate", "T13N_I_MeatPlate.png", 1, {0, 1598, 5199}, {}, {}, {}, {1, 2, 3}},
        {1, "Fryer", "T13N_I_MeatFryer.png", 1, {0, 2498, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2,
         "Tomato Sauce Maker",
         "T13N_I_TomatoSauceMaker.png",
         1,
         {0, 1798, 5499},
         {},
         {7, 5, 3},
         {20, 19, 18},
         {1, 2, 3}},
        {3, "Meat Ball Raw", "T13N_I_MeatRaw.png", 1, {0, 1798, 3999}, {7, 9, 11}},
        {4, "Griller", "T13N_I_SGrill.png", 3, {0, 1798, 7999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {5, "Sandwich Plate", "T13N_I_SPlate.png", 3, {0, 1799, 5199}, {}, {}, {}, {1, 2, 3}},
        {6, "Beer Maker", "T13N_I_BeerMaker.png", 1, {0, 1498, 7499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {7, "Oven", "T13N_I_CornOven.png", 16, {0, 1799, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {8, "Bread", "T13N_I_SBreadRaw.png", 3, {0, 1398, 4199}, {7, 9, 11}},
        {9, "Tomato Sauce Raw", "T13N_I_TomatoSauceRaw.png", 1, {0, 1599, 3799}, {10, 12, 14}},
        {10, "Beef", "T13N_I_SBeef.png", 5, {0, 1599, 3499}, {2, 4, 6}},
        {11, "Mango", "T13N_I_SMango.png", 10, {0, 1199, 3299}, {3, 5, 7}},
        {12, "Glass", "T13N_I_BeerGlass.png", 1, {0, 2198, 4499}, {6, 8, 10}},
        {13, "Corn Plate", "T13N_I_CornPlate.png", 16, {0, 2999}, {6, 8}},
        {14, "Broccoli", "T13N_I_SBroccoli.png", 20, {0, 2198}, {3, 5}},
        {15, "Pasta", "T13N_I_MeatPasta.png", 8, {0, 1199, 3798}, {4, 6, 8}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "MeatBall", "T13N_R_Meat.png", 1, {3}},
        {502, "MeatBall With Tomato Sauce", "T13N_R_MeatTomato.png", 1, {3, 9}},
        {503, "MeatBall With Tomato Sauce And Pasta", "T13N_R_MeatTomatoPasta.png", 8, {3, 9, 15}},
        {504, "Beer", "T13N_R_Beer.png", 1, {12}},
        {505, "Sandwich", "T13N_R_Sandwich.png", 3, {8}},
        {506, "Beef Sandwich", "T13N_R_SB.png", 5, {8, 10}},
        {507, "Beef Sandwich With Broccoli", "T13N_R_SBBroccoli.png", 20, {8, 10, 14}},
        {508, "Beef Sandwich With Mango", "T13N_R_SBMango.png", 10, {8, 10, 11}},
        {509, "Beef Sandwich With Broccoli And Mango", "T13N_R_SBMangoBroccoli.png", 20, {8, 10, 14, 11}},
        {510, "Mexican Corn", "T13N_R_Corn.png", 16, {13}},
    };
    // This string and the two below hold forty digits each, as many as there are level numbers in
    // the level table, with spaces between tens for counting. Inserting or dropping a digit shifts
    // those after it.
    t.keys = "0011200110 1020100122 0011100101 1011010211";
    // The nonzero digits stand at positions 5, 11, 27 and 33.
    t.extraShifts = "0000100000 1000000000 0000001000 0010000000";
    // The nonzero digits stand at positions 15, 19, 22, 26, 32, 38 and 40, and are all 3.
    t.hardLevels = "0000000000 0000300030 0300030000 0300000303";
    // The two entries match the first orders of rows 1.1 and 3.1, dishes 1 and 5. Dish 505 unlocks
    // at level 3, so its lesson comes on the level where it first appears.
    t.lessons = {{1, "1"}, {3, "5"}};
    // The text is a literal and the view of it is set up at compile time, so it can be read here
    // even if the configuration is created during static initialisation.
    t.levels = levels;
    return t;
}
