/*
 * Fills the menu tables of the QV truck: what items cost, earn and take at each upgrade level, and
 * which items make a dish. Dishes refer to items by id, and the rows in stations.cpp use the same
 * item and dish ids, so a number cannot change in one place alone.
 */
#include "trucks/t22_qv/config.h"

// Static, because the constructor calls it for the argument of its base class, when the object is
// not yet built. Items 1, 2 and 17 have times to burn, and theirs are the rows that set .burns.
// Dishes 505 and 506 have equal ingredients, as both sauces are item 10; only the recipes in
// stations.cpp tell them apart. A dish unlocks with its latest ingredient: 504 needs items 4 and
// 6, from levels 3 and 5, so it opens at 5.
TruckTables T22_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Burger Plate", "T22N_M_BurgerPlate.png", 3, {0, 1799, 5999}, {}, {}, {}, {1, 2, 3}},
        {1, "Fridge", "T22N_M_Fridge.png", 1, {0, 2001, 6998}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Chocolate Maker", "T22N_M_ChocoMaker.png", 1, {0, 1901, 6499}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Mixture", "T22N_M_SlushMixture.png", 1, {0, 3002, 7999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Burger", "T22N_M_Burger.png", 3, {0, 1498, 4498}, {8, 10, 12}},
        {5, "Smoothie Glass", "T22N_M_SmoothieGlass.png", 1, {0, 2198, 7001}, {}, {}, {}, {1, 2, 3}},
        {6, "Frechfries Storage", "T22N_M_FFStorage.png", 5, {0, 1302, 3002}, {2, 4, 6}},
        {7, "Fryer", "T22N_M_FFFryer.png", 5, {0, 1998, 5999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {8, "Slush Glass", "T22N_M_SlushGlass.png", 1, {0, 2101, 4499}, {6, 8, 10}},
        {9, "Mocktail Jug", "T22N_M_MocktailJug.png", 10, {0, 2199, 5001}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {10, "Burger Topping", "T22N_M_BurgerTopping.png", 7, {0, 1499}, {4, 6}},
        {11, "Chocolate", "T22N_CP_Chocolate.png", 1, {0, 1998, 4002}, {5, 7, 9}},
        {12, "Kiwi", "T22N_M_Kiwi.png", 16, {0, 2001, 3998}, {1, 3, 5}},
        {13, "Mocktail Glass", "T22N_M_MocktailGlass.png", 10, {0, 1802, 3601}, {6, 8, 10}},
        {14, "Orange Juice Glass", "T22N_M_OrangeGlass.png", 14, {0, 2401, 4801}, {7, 9, 10}},
        {15, "Milk", "T22N_M_Milk.png", 1, {0, 1798, 2798}, {8, 10, 12}},
        {16, "Juicer", "T22N_M_OrangeMachine.png", 14, {0, 3501, 6499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {17, "Grill", "T22N_M_Grill.png", 3, {0, 3002, 8502}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Smoothie", "T22N_CP_SmoothieChoco.png", 1, {15, 11}},
        {502, "IceSlush", "T22N_CP_IceSlush.png", 1, {8}},
        {503, "Burger", "T22N_CP_Burger.png", 3, {4}},
        {504, "Burger With Frechfries", "T22N_CP_BurgerFF.png", 5, {4, 6}},
        {505, "Burger With Frechfries And Red Sauce", "T22N_CP_Red.png", 7, {4, 6, 10}},
        {506, "Burger With Frechfries And Green Sauce", "T22N_CP_Green.png", 7, {4, 6, 10}},
        {507, "Raspberry Mocktail", "T22N_CP_Mocktail.png", 10, {13}},
        {508, "Raspberry Mocktail With Kiwi", "T22N_CP_MocktailKiwi.png", 16, {13, 12}},
        {509, "Orange Juice", "T22N_CP_OrangeJuice.png", 14, {14}},
    };
    // This string and the two below have thirty digits each, in three groups of ten.
    t.keys = "0010101100 2101020122 1002101012";
    t.extraShifts = "0100000000 0000100000 0010000000";
    t.hardLevels = "0000003300 3030000030 3030303303";
    // Levels 1, 3 and 14 are those that unlock dishes 501, 503 and 509, the three with a tutorial
    // in the plan.
    t.lessons = {{1, "1 2"}, {3, "3"}, {14, "9"}};
    t.unlockLevelsOnce = true;
    t.levels = levels;
    return t;
}
