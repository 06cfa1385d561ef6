/*
 * Fills the tables for truck 25: items with their upgrades, dishes made from those items, and the
 * markings of its levels. Dishes name their ingredients by item id, so the ids must stay in step
 * between the two lists.
 */
#include "trucks/t25_valentine2/config.h"

// The length of an item's lists sets how far it can be upgraded: Cupcake has costs {0, 3499}, so
// one upgrade can be bought, taking its coins from 9 to 11. A dish must not unlock before its
// ingredients do: 505 uses items unlocked at 1, 3, 9 and 11, so it comes at 11. Each topped waffle
// includes chocolate, and juice is served just with a cupcake.
TruckTables T25_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Waffle Plate", "T25N_I_WafflePlate.png", 1, {0, 1999, 7998}, {}, {}, {}, {1, 2, 3}},
        {1, "Waffle Maker", "T25N_I_WaffleMaker.png", 1, {0, 2998, 10001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Cupcake Plate", "T25N_I_CCPlate.png", 1, {0, 2201, 7499}, {}, {}, {}, {1, 2, 3}},
        {3, "Cupcake Oven", "T25N_I_CCOven.png", 1, {0, 2499, 8502}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {4, "Waffle Raw", "T25N_I_WaffleRaw.png", 1, {0, 1801, 5001}, {8, 10, 12}},
        {5, "Cupcake", "T25N_I_CCCup.png", 1, {0, 3499}, {9, 11}},
        {6, "Juice Machine", "T25N_I_CCJuiceMachine.png", 5, {0, 2399, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {7, "Juice Storage", "T25N_I_CCJuiceGlass.png", 5, {0, 2801, 4499}, {5, 7, 9}},
        {8, "Pie Raw", "T25N_I_PieRaw.png", 7, {0, 3501}, {6, 8}},
        {9, "Pie Oven", "T25N_I_PieOven.png", 7, {0, 6001}, {}, {6, 4}, {0, 0}, {1, 2}},
        {10, "Cookie Raw", "T25N_I_PieCookieRaw.png", 14, {0, 3001}, {6, 8}},
        {11, "Chocolate", "T25N_I_WaffleChocolate.png", 3, {0, 2199}, {2, 4}},
        {12, "Strawberry", "T25N_I_WaffleStrawberry.png", 9, {0, 3801}, {4, 6}},
        {13, "Cream", "T25N_I_WaffleCream.png", 11, {0, 4001}, {5, 7}},
        {14, "Jam", "T25N_I_PieJam.png", 16, {0, 2499, 5001}, {2, 4, 6}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Waffle", "T25N_R_Waffle.png", 1, {4}},
        {502, "Waffle With Choco", "T25N_R_WaffleChoco.png", 3, {4, 11}},
        {503, "Waffle With Choco And Strawberry", "T25N_R_WaffleChocoStrawberry.png", 9, {4, 11, 12}},
        {504, "Waffle With Choco And Cream", "T25N_R_WaffleChocoCream.png", 11, {4, 11, 13}},
        {505, "Waffle With Choco And Strawberry And Cream", "T25N_R_WaffleChocoBoth.png", 11, {4, 11, 12, 13}},
        {506, "Cupcake", "T25N_R_Cupcake.png", 1, {5}},
        {507, "Cupcake With Strawberry Juice", "T25N_R_CupcakeJuice.png", 5, {5, 7}},
        {508, "Pie", "T25N_R_Pie.png", 7, {8}},
        {509, "Pie With Jam", "T25N_R_PieJam.png", 16, {8, 14}},
        {510, "Cookie", "T25N_R_Cookie.png", 14, {10}},
    };
    t.keys = "0100110210 1022010021 0211021111";
    t.extraShifts = "0001000000 0100000000 0000001000";
    t.hardLevels = "0000000200 0303030303 3030300303";
    // Each lesson sits on the level where its dish unlocks, written as the dish id less 500: "7"
    // on level 5 is dish 507. If an unlock level changes, the lesson has to move with it.
    t.lessons = {{1, "1 6"}, {5, "7"}, {7, "8"}, {14, "10"}};
    t.unknownName = "";
    t.levels = levels;
    return t;
}
