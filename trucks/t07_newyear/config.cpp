/*
 * Fills the tables of the seventh truck and returns them by value. Dishes refer to items by id:
 * the Asian Steak with ingredients 5 and 8 is made of Raw Steak and Sauce, so an item id cannot
 * change without its dishes.
 */
#include "trucks/t07_newyear/config.h"

// Within an item, a position in a list is the upgrade level: the Steak Grill at its third level
// costs 4399, cooks in 3 seconds, has 18 for burning and offers 3 places. Plates leave the times
// empty, and ingredients stop after the coins.
TruckTables T7_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Steak Grill", "T7N_M_SteakGrill.png", 1, {0, 1999, 4399}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Coocker", "T7N_M_ShrimpCooker.png", 3, {0, 2198, 4798}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Juice Pot", "T7N_M_JucieJug.png", 1, {0, 2498, 4999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {3, "Asian Steak Plate", "T7N_M_SteakPlate.png", 1, {0, 1998, 3999}, {}, {}, {}, {1, 2, 3}},
        {4, "Shrimp Plate", "T7N_M_ShrimpPlate.png", 3, {0, 2199, 4399}, {}, {}, {}, {1, 2, 3}},
        {5, "Raw Steak", "T7N_M_SteakRaw.png", 1, {0, 1798, 3798}, {6, 8, 10}},
        {6, "Shrimp Raw", "T7N_M_ShrimpRaw.png", 3, {0, 2398, 4399}, {6, 8, 10}},
        {7, "Mayonnaise", "T7N_M_Mayo.png", 11, {0, 1599, 3798}, {3, 5, 7}},
        {8, "Sauce", "T7N_M_SteakSauce.png", 9, {0, 1599, 3499}, {3, 5, 7}},
        {9, "Noodle Pot", "T7N_M_NoodlePlate.png", 20, {0, 2498, 4999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {10, "Cucumber", "T7N_M_Cucumber.png", 7, {0, 1499, 3198}, {2, 4, 6}},
        {11, "EggPlant", "T7N_M_EggPlant.png", 5, {0, 1698, 3699}, {2, 4, 6}},
        {12, "Noodle Bowl", "T7N_M_NoodlePlate.png", 20, {0, 1399, 4199}, {6, 8, 10}},
        {13, "Juice Glass", "T7N_M_JuiceGlass.png", 1, {0, 1399, 3998}, {7, 9, 11}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Noodle", "T7N_CP_Noodle.png", 20, {12}},
        {502, "Asian Steak", "T7N_CP_Steak.png", 1, {5}},
        {503, "Asian Steak With Cheese", "T7N_CP_SteakSauce.png", 9, {5, 8}},
        {504, "Steak With EggPlant", "T7N_CP_SteakEggPlant.png", 5, {5, 11}},
        {505, "Asian Steak Combo", "T7N_CP_SteakSauceEggplant.png", 5, {5, 8, 11}},
        {506, "Rosted Shrimp", "T7N_CP_Shrimp.png", 3, {6}},
        {507, "Shrimp With Mayo", "T7N_CP_ShrimpMayo.png", 11, {6, 7}},
        {508, "Shrimp With Cucumber", "T7N_CP_ShrimpCucumber.png", 7, {6, 10}},
        {509, "Rosted Shrimp Combo", "T7N_CP_ShrimpMayoCucumber.png", 11, {6, 7, 10}},
        {510, "Juice", "T7N_CP_Juice.png", 1, {13}},
    };
    // This string and the next two are laid out alike, forty digits in groups of ten, so keep
    // their lengths equal when editing.
    t.keys = "0020110101 0110110201 1010210101 0101010110";
    t.extraShifts = "0000000010 0000000100 0000001000 0000000010";
    t.hardLevels = "0000000003 0300000000 0000003303 0000030303";
    // The numbers fit the dishes that unlock at that level: 2 and 10 go with 502 and 510 at level
    // 1, and 6 with 506 at level 3.
    t.lessons = {{1, "2 10"}, {3, "6"}};
    t.levels = levels;
    return t;
}
