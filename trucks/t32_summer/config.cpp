/*
 * Fills the tables that T32_PTCfg hands to its base class: items with their upgrades, dishes made
 * of those items, and settings by level. Dishes name their ingredients by item id, and
 * stations.cpp uses the same item and dish ids for its rows and recipes, so a number changed here
 * has to change there too.
 */
#include "trucks/t32_summer/config.h"

// Static because the constructor calls it for the base class's argument, before the object itself
// is ready. An empty brace skips a column. The first cost is 0, so a Grill starts with 7 seconds
// and one place and ends, after two upgrades, with 3 seconds and three places.
TruckTables T32_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Fish Raw", "T32N_M_FishRaw.png", 1, {0, 1802, 5002}, {6, 8, 10}},
        {1, "Grill", "T32N_M_FishGrill.png", 1, {0, 2498, 7998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Potato", "T32N_M_Potato.png", 3, {0, 1799, 4498}, {5, 7, 9}},
        {3, "Fryer", "T32N_M_Fryer.png", 3, {0, 2501, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {4, "Fish Plate", "T32N_M_FishPlate.png", 1, {0, 1798, 5999}, {}, {}, {}, {1, 2, 3}},
        {5, "Frech Fries Plate", "T32N_M_FFPlate.png", 3, {0, 1699, 5502}, {}, {}, {}, {1, 2, 3}},
        {6, "Coconut Machine", "T32N_M_DrinkMachine.png", 1, {0, 2002, 9002}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {7, "Fridge", "T32N_M_CandyMachine.png", 1, {0, 2299, 6198}, {}, {6, 5, 4}, {0, 0, 0}, {1, 2, 3}},
        {8, "Glass", "T32N_M_DrinkGlass.png", 1, {0, 1799, 4502}, {6, 8, 10}},
        {9, "Candy Plate", "T32N_M_CandyPlate.png", 1, {0, 1801, 5001}, {7, 9, 11}},
        {10, "Watermelon", "T32N_M_Watermelon.png", 14, {0, 2199, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {11, "Fruit Plate", "T32N_M_FruitPlate.png", 14, {0, 1702, 4498}, {7, 8, 9}},
        {12, "Beans", "T32N_M_Beans.png", 3, {0, 3501}, {3, 5}},
        {13, "Sauce", "T32N_M_Sauce.png", 8, {0, 3399}, {3, 5}},
        {14, "Chutney", "T32N_M_Chutney.png", 11, {0, 2699}, {2, 4}},
        {15, "Grapes", "T32N_M_Grapes.png", 18, {0, 2502}, {2, 4}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Fish", "T32N_CP_Fish.png", 1, {0}},
        {502, "Fish With Bean", "T32N_CP_FishBean.png", 3, {0, 12}},
        {503, "Fish With Chutney", "T32N_CP_FishChutney.png", 11, {0, 14}},
        {504, "Fish With Beans And Chutney", "T32N_CP_FishCombo.png", 11, {0, 12, 14}},
        {505, "Coconut Water", "T32N_CP_Drink.png", 1, {8}},
        {506, "Candy", "T32N_CP_Candy.png", 1, {9}},
        {507, "Frech Fries", "T32N_CP_FrechFries.png", 3, {2}},
        {508, "Frechfries With Sauce", "T32N_CP_FrechFriesSauce.png", 8, {2, 13}},
        {509, "Watermelon", "T32N_CP_Watermelon.png", 14, {11}},
        {510, "Watermelon And Grapes", "T32N_CP_WatermelonGrapes.png", 18, {11, 15}},
    };
    // Thirty digits in three groups of ten, as in the two strings that follow; the rows in
    // levels.cpp run from 1 to 30 as well.
    t.keys = "0121112121 1212120112 1221121112";
    t.extraShifts = "1000000000 0010000000 0010000000";
    t.hardLevels = "0000030003 0303030000 3033033000";
    // The text is initialised from a literal at compile time, so it is ready even if the config is
    // created during start-up.
    t.levels = levels;
    // The quoted numbers are dish ids less 500: level 1 teaches 501, 506 and 505, while 3 and 14
    // teach 507 and 509, the dishes they unlock. The plan's tutorials are keyed by the first dish
    // of each entry.
    t.lessons = {{1, "1 6 5"}, {3, "7"}, {14, "9"}};
    t.needHelp = {{16, 1}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    return t;
}
