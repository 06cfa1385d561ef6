/*
 * Fills the tables of the Easter truck: the items with their upgrades, the dishes made from them,
 * and the settings of its levels. The two tables are tied by item id: dish 504 lists {2, 10, 9},
 * which are raw fish, cabbage and rice. The constructor of T28_PTCfg passes the result of menu()
 * on to its base class.
 */
#include "trucks/t28_easter/config.h"

TruckTables T28_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Fish Plate", "T28N_M_FishPlate.png", 1, {0, 2199, 7999}, {}, {}, {}, {1, 2, 3}},
        {1, "Fish Griller", "T28N_M_FishGrill.png", 1, {0, 2499, 9999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Fish Raw", "T28N_M_FishRaw.png", 1, {0, 1799, 4001}, {7, 9, 11}},
        {3, "Coffee Maker", "T28N_M_CoffeeMaker.png", 1, {0, 1502, 6999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Carrot Griller", "T28N_M_CarrotGrill.png", 4, {0, 2502, 7001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {5, "Cooker", "T28N_M_RiceMaker.png", 2, {0, 1998, 6999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {6, "Coffee Cup", "T28N_M_CoffeeCup.png", 1, {0, 1802, 4001}, {7, 9, 11}},
        {7, "Oven", "T28N_M_Oven.png", 8, {0, 3002, 7001}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {8, "Carrot Plate", "T28N_M_CarrotPlate.png", 4, {0, 1799, 3001}, {6, 8, 10}},
        {9, "Rice", "T28N_M_Rice.png", 2, {0, 2501}, {5, 7}},
        {10, "Cabbage", "T28N_M_Cabbage.png", 6, {0, 1799}, {2, 4}},
        {11, "Chocolate", "T28N_M_Chocolate.png", 4, {0, 2999}, {4, 6}},
        {12, "Marshmallow", "T28N_M_MarshMello.png", 10, {0, 3501}, {5, 7}},
        {13, "Egg", "T28N_M_Egg.png", 15, {0, 1999}, {2, 4}},
        {14, "Meat", "T28N_M_Meat.png", 12, {0, 3001}, {5, 7}},
        {15, "Cake Cream", "T28N_M_CakeCream.png", 18, {0, 2499}, {3, 5}},
        {16, "Cake Plate", "T28N_M_CakePlate.png", 8, {0, 1799, 4498}, {7, 9, 11}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Fish", "T28N_CP_Fish.png", 1, {2}},
        {502, "Fish With Rice", "T28N_CP_FishRice.png", 2, {2, 9}},
        {503, "Fish With Cabbage", "T28N_CP_FishCabbage.png", 6, {2, 10}},
        {504, "Fish With Cabbage And Rice", "T28N_CP_FishCabbageRice.png", 6, {2, 10, 9}},
        {505, "Fish With Egg And Rice", "T28N_CP_FishEggRice.png", 15, {2, 13, 9}},
        {506, "Fish With Egg And Cabbage", "T28N_CP_FishEggCabbage.png", 15, {2, 13, 10}},
        {507, "Fish Combo", "T28N_CP_FishCombo.png", 15, {2, 13, 10, 9}},
        {508, "Coffee", "T28N_CP_Coffee.png", 1, {6}},
        {509, "Coffee With Marshmellow", "T28N_CP_CoffeeMarshmello.png", 10, {6, 12}},
        {510, "Carrot With Chocolate", "T28N_CP_CarrotChocolate.png", 4, {8, 11}},
        {511, "Carrot With Meat", "T28N_CP_CarrotMeat.png", 12, {8, 14}},
        {512, "Cake", "T28N_CP_Cake.png", 8, {16}},
        {513, "Cake With Cream", "T28N_CP_CakeCream.png", 18, {16, 15}},
    };
    // This string and the two below share one shape, three groups of ten digits with a space
    // between; keep it when changing a digit.
    t.keys = "0012211021 1202121012 0121021122";
    t.extraShifts = "0000010000 0001000000 0001000000";
    t.hardLevels = "0000303003 0303003000 3003030303";
    t.levels = levels;
    t.lessons = {{1, "1 8"}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    return t;
}
