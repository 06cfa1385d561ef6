/*
 * Fills the tables for the pool truck: items with their upgrades, dishes made from those items,
 * level settings, lessons and the level text. The constructor of T10_PTCfg passes the result of
 * menu() straight to its base class. The tables refer to one another by number: dishes list item
 * ids, while lessons and levels use short dish numbers. An id can therefore not be changed in one
 * table alone.
 */
#include "trucks/t10_pool/config.h"

// It runs before the base class exists, as its result is the base's constructor argument, so it
// must stay static and use no members of the object.
TruckTables T10_PTCfg::menu() {
    // Inner lists run by upgrade level: the Oven costs 0, 1499, 5999, cooks in 7, 5, 3 seconds and
    // has 1, 2, 3 places. Strawberry has two upgrade levels, so its lists hold two values; the
    // lists of one item should stay equally long. Item ids match their position, 0 to 14. A dish
    // unlocks at the highest level among its ingredients: Meat Bread With Cheese, {5, 8, 11},
    // needs items from levels 1, 4 and 11, so it has 11. Moving an item's unlock level means
    // checking each dish that uses it.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Oven", "T10N_I_MBOven.png", 1, {0, 1499, 5999}, {}, {7, 5, 3}, {20, 18, 19}, {1, 2, 3}},
        {1, "Fryer", "T10N_I_PSFryer.png", 2, {0, 1798, 6498}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Meat Bread Plate", "T10N_I_MBPlate.png", 1, {0, 1399, 4498}, {}, {}, {}, {1, 2, 3}},
        {3,
         "Strawberry Smoothie Maker",
         "T10N_I_DrinkMaker.png",
         1,
         {0, 1599, 6499},
         {},
         {7, 5, 3},
         {0, 0, 0},
         {1, 2, 3}},
        {4, "Wrapped Potato Sausage Plate", "T10N_I_PSPlate.png", 2, {0, 1598, 4998}, {}, {}, {}, {1, 2, 3}},
        {5, "Bread Raw", "T10N_I_MBRaw.png", 1, {0, 1099, 3299}, {8, 10, 12}},
        {6, "Sausage Raw", "T10N_I_PSRaw.png", 2, {0, 799, 3798}, {8, 10, 12}},
        {7, "Donut Fryer", "T10N_I_DonutFryer.png", 9, {0, 1498, 3999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {8, "Meat Storage", "T10N_I_MBMeet.png", 4, {0, 899, 3198}, {3, 5, 7}},
        {9, "Strawberry Smoothie Glass", "T10N_I_DrinkGlass.png", 1, {0, 1298, 3199}, {10, 12, 14}},
        {10, "Tomato Dip", "T10N_I_PSTomato.png", 6, {0, 1199, 2798}, {3, 5, 7}},
        {11, "Cheese", "T10N_I_MBCheese.png", 11, {0, 998, 2999}, {2, 4, 6}},
        {12, "Spinach", "T10N_I_PSSpinach.png", 13, {0, 799, 2498}, {3, 4, 6}},
        {13, "Donut Plate", "T10N_I_DonutPlate.png", 9, {0, 1598, 3598}, {9, 11, 13}},
        {14, "Strawberry", "T10N_I_DonutStrawberry.png", 16, {0, 1799}, {2, 4}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Strawberry Smoothie", "T10N_R_Drink.png", 1, {9}},
        {502, "Wrapped Potato Sausage", "T10N_R_PS.png", 2, {6}},
        {503, "Wrapped Potato Sausage With Tomato", "T10N_R_PSTomato.png", 6, {6, 10}},
        {504, "Wrapped Potato Sausage With Spinach", "T10N_R_PSSpinach.png", 13, {6, 12}},
        {505, "Wrapped Potato Sausage With Tomato And Spinach", "T10N_R_PSBoth.png", 13, {6, 10, 12}},
        {506, "Bread", "T10N_R_MB.png", 1, {5}},
        {507, "Bread With Cheese", "T10N_R_MBCheese.png", 11, {5, 11}},
        {508, "Meat Bread", "T10N_R_MBMeat.png", 4, {5, 8}},
        {509, "Meat Bread With Cheese", "T10N_R_MBBoth.png", 11, {5, 8, 11}},
        {510, "Donut", "T10N_R_Donut.png", 9, {13}},
        {511, "Donut With Strawberry", "T10N_R_DonutStrawberry.png", 16, {13, 14}},
    };
    // This string and the next two hold thirty digits each, in blocks of ten, as many as the level
    // groups 1 to 30 in the level text. The position of a digit matters, so replace digits and
    // don't insert or drop any.
    t.keys = "0011011101 0102001120 2012012101";
    t.extraShifts = "1000000000 0000000010 0001000000";
    // The digits other than 0 stand at positions 7, 11, 14, 16, 20, 24 and 27.
    t.hardLevels = "0000003000 3003030003 0003003000";
    // The lessons use the short dish numbers of the level text: "6 1" at level 1 means dishes 506
    // and 501, and "2" at level 2 means 502. They are also the first orders of levels 1.1 and 2.1,
    // so the two places should be changed together.
    t.lessons = {{1, "6 1"}, {2, "2"}};
    // This views a string literal, which lives as long as the program, so the text needs no owner.
    t.levels = levels;
    return t;
}
