/*
 * Fills in the tables of the Father's Day party: what each item costs and yields by upgrade level,
 * which dishes there are and what they are made of, and the settings of its levels. Dishes name
 * their ingredients by item number, and stations.cpp uses the same item and dish numbers, so a
 * number changed here must be changed there too.
 */
#include "trucks/t18_fathersday/config.h"

// The place in a list is the upgrade level. The Oven starts free, with one place and 7 seconds to
// cook; its third level costs 6999 and gives three places and 3 seconds. Kiwi has two levels, so
// its lists are shorter. A dish unlocks with the last of its ingredients: 504 uses items 5, 12 and
// 11, which unlock at 1, 9 and 5, so it opens at 9. Keep that in step when an item moves.
TruckTables T18_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Oven", "T18N_M_Oven.png", 1, {0, 2199, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Meat Pan", "T18N_M_MeatPan.png", 3, {0, 2499, 7499}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Juice Jug", "T18N_M_DrinkJug.png", 1, {0, 1999, 6499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {3, "Cake Plate", "T18N_M_CakePlate.png", 1, {0, 1799, 5000}, {}, {}, {}, {1, 2, 3}},
        {4, "Meat Plate", "T18N_M_MeatPlate.png", 3, {0, 1998, 5499}, {}, {}, {}, {1, 2, 3}},
        {5, "Cake Bitter", "T18N_M_CakeRaw.png", 1, {0, 1498, 3498}, {8, 10, 12}},
        {6, "Kiwi", "T18N_M_Kiwi.png", 1, {0, 2499}, {2, 4}},
        {7, "Glass", "T18N_M_Glass.png", 1, {0, 2399, 4399}, {7, 9, 11}},
        {8, "Meat Raw", "T18N_M_MeatRaw.png", 3, {0, 1499, 3498}, {7, 9, 11}},
        {9, "Mustache", "T18N_M_Mustache.png", 1, {0, 999, 2999}, {3, 5, 7}},
        {10, "Green Sauce", "T18N_M_GreenSauce.png", 7, {0, 2199}, {3, 5}},
        {11, "Cream", "T18N_M_CoatCream.png", 5, {0, 1198}, {1, 3}},
        {12, "Bow", "T18N_M_Bow.png", 9, {0, 1799}, {2, 4}},
        {13, "Pineapple", "T18N_M_Pineapple.png", 11, {0, 1999}, {2, 4}},
        {14, "Orange", "T18N_M_Orange.png", 6, {0, 1999}, {2, 4}},
        {15, "BlueBerry", "T18N_M_BBerry.png", 13, {0, 1999}, {2, 4}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Cake", "T18N_CP_Cake.png", 1, {5}},
        {502, "Cake With Cream", "T18N_CP_CakeCoat.png", 5, {5, 11}},
        {503, "Cake With Mustache", "T18N_CP_CakeMustache.png", 1, {5, 9}},
        {504, "Cake With Cream And Bow", "T18N_CP_CakeCoatBow.png", 9, {5, 12, 11}},
        {505, "Cake With Cream And Mustache", "T18N_CP_CakeCoatMus.png", 5, {5, 9, 11}},
        {506, "Cake With Mustache And Bow", "T18N_CP_CakeMusBow.png", 9, {5, 9, 12}},
        {507, "Cake Combo", "T18N_CP_CakeCombo.png", 9, {5, 9, 12, 11}},
        {508, "Cherry Juice", "T18N_CP_Drink.png", 1, {7}},
        {509, "Meat", "T18N_CP_Meat.png", 3, {8}},
        {510, "Meat With GreenSauce", "T18N_CP_MeatGreen.png", 7, {8, 10}},
        {511, "Meat Combo", "T18N_CP_MeatCombo.png", 11, {8, 10, 13}},
        {512, "Orange Jelly", "T18N_CP_Orange.png", 6, {14}},
        {513, "Blueberry Jelly", "T18N_CP_Bberry.png", 13, {15}},
        {514, "Kiwi Jelly", "T18N_CP_Kiwi.png", 1, {6}},
        {515, "Kiwi And Blueberry Jelly", "T18N_CP_KiwiBberry.png", 13, {6, 15}},
        {516, "Kiwi And Orange Jelly", "T18N_CP_KiwiOrange.png", 6, {6, 14}},
        {517, "Blueberry And Orange Jelly", "T18N_CP_BBerryOrange.png", 13, {15, 14}},
        {518, "Kiwi Blueberry And Orange Jelly", "T18N_CP_FruitCombo.png", 13, {6, 15, 14}},
    };
    // This string and the next two have the same form, three groups of ten digits, so a digit
    // dropped or added would shift those after it.
    t.keys = "0011100200 1221111212 0001112111";
    t.extraShifts = "0001000000 0010000000 0100000000";
    t.hardLevels = "0000003000 3000200300 0000203001";
    t.levels = levels;
    t.lessons = {{1, "1 14"}, {3, "9"}};
    t.unlockLevelsOnce = true;
    return t;
}
