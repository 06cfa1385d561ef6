/*
 * Fills the truck's tables: items with their upgrades, dishes made of item ids, and settings by
 * level. The constructor passes the result of menu() to the base class, so menu() is static and
 * runs before that base exists. The item ids return as item:: constants in the bbq stations and
 * the dish ids in their recipes, so both places have to change together.
 */
#include "trucks/t33_bbq/config.h"

// Columns go by position, so an empty {} keeps the place of an unused one: the Chicken BBQ Griller
// has no coins, then cooks in 7, 5 or 3 seconds. A dish unlocks with the latest of its
// ingredients: 509 takes items 2, 14 and 10, unlocked at levels 3, 17 and 8, so its own level is
// 17.
TruckTables T33_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Chicken BBQ Raw", "T33N_M_CBBQRaw.png", 1, {0, 1799, 4501}, {5, 7, 10}},
        {1,
         "Chicken BBQ Griller",
         "T33N_M_CBBQGriller.png",
         1,
         {0, 2601, 7998},
         {},
         {7, 5, 3},
         {20, 19, 18},
         {1, 2, 3}},
        {2, "Veg BBQ Raw", "T33N_M_VBBQRaw.png", 3, {0, 1698, 4501}, {5, 7, 9}},
        {3, "Veg BBQ Griller", "T33N_M_VBBQGriller.png", 3, {0, 2501, 7998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {4, "Soup Pot", "T33N_M_SoupPot.png", 1, {0, 1999, 8499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {5, "Veg BBQ Plate", "T33N_M_VBBQPlate.png", 3, {0, 1799, 5999}, {}, {}, {}, {1, 2, 3}},
        {6, "Chicken BBQ Plate", "T33N_M_CBBQPlate.png", 1, {0, 1701, 5502}, {}, {}, {}, {1, 2, 3}},
        {7, "Soup Bowl", "T33N_M_SoupBowl.png", 1, {0, 1801, 4501}, {6, 8, 10}},
        {8, "Stove", "T33N_M_BrinjalStove.png", 5, {0, 2202, 5702}, {}, {5, 4, 3}, {20, 19, 17}, {1, 2, 3}},
        {9, "Brinjal Raw", "T33N_M_BrinjalRaw.png", 5, {0, 3399}, {3, 5}},
        {10, "Lemon", "T33N_M_VBBQLemon.png", 8, {0, 2601}, {2, 4}},
        {11, "Pizza Raw", "T33N_M_PizzaRaw.png", 11, {0, 1701, 4198}, {5, 7, 9}},
        {12, "Pizza Oven", "T33N_M_PizzaOven.png", 11, {0, 2301, 7001}, {}, {6, 5, 4}, {20, 19, 17}, {1, 2, 3}},
        {13, "Mayonnaise", "T33N_M_CBBQMayo.png", 14, {0, 2498}, {2, 4}},
        {14, "Tomato Sauce", "T33N_M_VBBQSauce.png", 17, {0, 2699}, {2, 4}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "ChickenBBQ", "T33N_CP_CBBQ.png", 1, {0}},
        {502, "ChickenBBQ With Brinjal", "T33N_CP_CBBQBrinjal.png", 5, {0, 9}},
        {503, "ChickenBBQ With Mayonnaise", "T33N_CP_CBBQMayo.png", 14, {0, 13}},
        {504, "ChickenBBQ With Brinjal And Mayo", "T33N_CP_CBBQBrinjalMayo.png", 14, {0, 13, 9}},
        {505, "Soup", "T33N_CP_Soup.png", 1, {7}},
        {506, "VegBBQ", "T33N_CP_VBBQ.png", 3, {2}},
        {507, "VegBBQ With Lemon", "T33N_CP_VBBQLemon.png", 8, {2, 10}},
        {508, "VegBBQ With Sauce", "T33N_CP_VBBQSauce.png", 17, {2, 14}},
        {509, "VegBBQ With Lemon And Sauce", "T33N_CP_VBBQLemonSauce.png", 17, {2, 14, 10}},
        {510, "Pizza", "T33N_CP_Pizza.png", 11, {11}},
    };
    t.keys = "0122112021 1212121012 1221121122";
    t.extraShifts = "0000000010 0000010000 0000000100";
    t.hardLevels = "0000002003 0303030303 0303033003";
    t.levels = levels;
    // Keyed by level. The numbers are the last digits of dish ids, and the levels are those where
    // these dishes unlock, such as 11 for dish 510.
    t.lessons = {{1, "1+5"}, {3, "6"}, {5, "2"}, {11, "10"}};
    t.needHelp = {{2, 1}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    return t;
}
