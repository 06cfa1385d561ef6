/*
 * Supplies the tables for truck 6: kitchen items with their upgrades, dishes made from them, and
 * the strings that steer its levels. The constructor in config.h calls menu() and passes the
 * result on to the base class. The tables refer to each other by number, since dishes list item
 * ids and lessons use short dish numbers, so an id cannot be changed in one place alone.
 */
#include "trucks/t06_valentine/config.h"

// Static because it runs while the base class is still being constructed, before there is an
// object to call it on. Ids follow the order of the list, from 0 to 14. Read across the upgrade
// columns, the Pancake Pan costs 0, 1999 and 4799, cooks in 7, 5 and 3 seconds, burns after 20, 19
// and 18, and has 1, 2 and 3 places. An item has either coins or places, and the other column is
// left empty. Dish 504 is made of items 5, 7 and 12 on plate 3, while 505 and 506 name no plate.
TruckTables T6_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Pancake Pan", "T6N_M_Pan.png", 1, {0, 1999, 4799}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Fryer", "T6N_M_DonutFryer.png", 3, {0, 1798, 4498}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Juice Maker", "T6N_M_Juicer.png", 1, {0, 2499, 5199}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {3, "Pancake Plate", "T6N_M_PancakePlate.png", 1, {0, 1799, 4399}, {}, {}, {}, {1, 2, 3}},
        {4, "Donut Plate", "T6N_M_DonutPlate.png", 3, {0, 1599, 3998}, {}, {}, {}, {1, 2, 3}},
        {5, "Choco Raw", "T6N_M_PancakeRaw.png", 1, {0, 1598, 4198}, {6, 8, 10}},
        {6, "Donut Raw", "T6N_M_DonutRaw.png", 3, {0, 1599, 3998}, {6, 8, 10}},
        {7, "Sauce", "T6N_M_Sauce.png", 5, {0, 1198, 3299}, {3, 5, 7}},
        {8, "Choco Storage", "T6N_M_DonutStorage.png", 7, {0, 1199, 3398}, {3, 5, 7}},
        {9, "Juice Glass", "T6N_M_JuiceGlass.png", 1, {0, 2198, 4399}, {7, 9, 11}},
        {10, "Gems", "T6N_M_Donutgems.png", 11, {0, 1398, 3198}, {2, 4, 6}},
        {11, "Meat Oven", "T6N_M_MeatOven.png", 20, {0, 2199, 4799}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {12, "Blueberry", "T6N_M_Blueberry.png", 9, {0, 1398, 3099}, {2, 4, 6}},
        {13, "Meat Plate", "T6N_M_MeatPlate.png", 20, {0, 1999, 3998}, {6, 8, 10}},
        {14, "Choco Maker", "T6N_M_ChocoBoel.png", 7, {0, 1198, 2998}, {}, {6, 4, 3}, {}, {1, 2, 3}},
    };
    // Id, name, picture, unlock level, ingredients, plate.
    t.dishes = {
        {501, "Pancake", "T6N_R_Pancake.png", 1, {5}, 3},
        {502, "Pancake With Sauce", "T6N_R_PancakeSauce.png", 5, {5, 7}, 3},
        {503, "Pancake With Blueberry", "T6N_R_PancakeBerry.png", 9, {5, 12}, 3},
        {504, "Pancake Combo", "T6N_R_PancakeSauceBerry.png", 9, {5, 7, 12}, 3},
        {505, "Juice", "T6N_R_Juice.png", 1, {9}},
        {506, "Meat", "T6N_R_Meat.png", 20, {13}},
        {507, "Donut", "T6N_R_Donut.png", 3, {6}, 4},
        {508, "Choco Donut", "T6N_R_DonutChoco.png", 7, {6, 8}, 4},
        {509, "Donut With Gems", "T6N_R_DonutGems.png", 11, {6, 10}, 4},
        {510, "Donut Combo", "T6N_R_DonutChocoGems.png", 11, {6, 8, 10}, 4},
    };
    // Forty digits, as in the two strings below, and the same count as the level numbers 1 to 40
    // in levels.cpp. The spaces split them into tens. Dropping or adding a digit would shift every
    // one after it.
    t.keys = "0010010102 2210010201 1110210101 1101201220";
    t.extraShifts = "0000100000 0000000010 0100000000 1000000000";
    t.hardLevels = "0000030003 0000000000 0030000000 0003030303";
    // The first number is a level and the text lists dishes by their id without the 500, so "1 5"
    // means 501 and 505. The levels agree with the unlock levels above: 507 at 3, 508 at 7 and 506
    // at 20. The other dishes have no lesson.
    t.lessons = {{1, "1 5"}, {3, "7"}, {7, "8"}, {20, "6"}};
    // The text is defined in levels.cpp as a static member. A string_view over a literal is set up
    // at compile time, so it is ready even if this runs during program start.
    t.levels = levels;
    return t;
}
