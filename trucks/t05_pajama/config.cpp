/*
 * Builds the tables behind the Pajama truck: items with their upgrades, dishes with their
 * ingredients, some settings for the levels, and the level text from levels.cpp. The constructor
 * in config.h passes the result straight to its base class.
 */
#include "trucks/t05_pajama/config.h"

// Static, because it runs as an argument for the base class, before the object itself exists.
TruckTables T5_PTCfg::menu() {
    // Dishes refer to items by id, and a dish unlocks with the latest of its ingredients: 508 uses
    // items 3, 4 and 7, which unlock at 1, 3 and 5, so it unlocks at 5. Keep this in step when
    // moving an item. Where an item has prices, there are three, one for each upgrade level, the
    // first being 0. The strawberry shake names no plate.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Griller", "T5_M_TacosGriller.png", 1, {0, 2199, 5198}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
        {1, "Mixer", "T5_M_SSMachine.png", 1, {0, 2498, 5499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {2, "Tacos Plate", "T5_M_TacosPlate.png", 1, {0, 1998, 4799}, {}, {}, {}, {2, 3, 4}},
        {3, "Raw Sausage", "T5_M_TacosRaw.png", 1, {0, 2199, 4799}, {5, 7, 9}},
        {4, "Cabbage", "T5_M_TacosCabbage.png", 3, {0, 1498, 4399}, {4, 6, 8}},
        {5, "Onion", "T5_M_TacosOnion.png", 8, {0, 1597, 4997}, {5, 7, 9}},
        {6, "Fryer", "T5_M_FFFryer.png", 15, {0, 2298, 4698}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {7, "Tomato Sause", "T5_M_TacosRedPaste.png", 5, {0, 1198, 4799}, {5, 7, 9}},
        {8, "Potato Raw", "T5_M_FFRaw.png", 15, {0, 1997, 3998}, {7, 9, 11}},
        {9, "Shake Glass", "T5_M_SSGlass.png", 1, {0, 1499, 4198}, {8, 10, 12}},
        {10, "FrenchFries Plate", "T5_M_FFPlate.png", 15},
    };
    // Id, name, picture, unlock level, ingredients, plate.
    t.dishes = {
        {501, "Strawberry Shake", "T5_R_StrawberryShake.png", 1, {9}},
        {502, "French Fries", "T5_R_FrenchFries.png", 15, {8}, 10},
        {503, "Tacos", "T5_R_Tacos.png", 1, {3}, 2},
        {504, "Tacos With Cabbage", "T5_R_TacosCabbage.png", 3, {3, 4}, 2},
        {505, "Tacos With Onion", "T5_R_TacosOnion.png", 8, {3, 5}, 2},
        {506, "Tacos With Tomato Sause", "T5_R_TacosRedPaste.png", 5, {3, 7}, 2},
        {507, "Tacos With Cabbage And Onion", "T5_R_TacosCabbageOnion.png", 8, {3, 4, 5}, 2},
        {508, "Cake With Cabbage And Tomato Sause", "T5_R_TacosCabbageRedPaste.png", 5, {3, 4, 7}, 2},
    };
    // This string and the two after it hold thirty digits each, in groups of ten, as many as there
    // are level groups in levels.cpp.
    t.keys = "0011101222 1122112201 2100221121";
    t.extraShifts = "0000000010 0000001000 0000001000";
    t.hardLevels = "0000000003 0330000003 0300003030";
    // The two digits are the same as the first two orders of level 1.1.
    t.lessons = {{1, "3 1"}};
    t.unownedItems = 1;
    // A view of a string literal, which stays valid for the whole run of the program.
    t.levels = levels;
    return t;
}
