/*
 * Builds the tables for the Mother's Day truck: items with their upgrades, dishes made from those
 * items, and the settings for its levels. The constructor of T30_PTCfg passes the result to its
 * base class, so menu() is static and works without an object. Dishes refer to items by id, so an
 * id cannot change without the ingredient lists.
 */
#include "trucks/t30_mothersday/config.h"

// Each ingredient of a dish is an item with coins, while grills, pans, makers and the plate have
// places instead. Meat Plate alone has places but no times. A dish unlocks with its latest
// ingredient: 504 takes items 0, 12 and 4, from levels 1, 5 and 3, and so comes at 5. Raising an
// item's level therefore means raising its dishes too.
TruckTables T30_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Meat Raw", "T30N_M_MeatRaw.png", 1, {0, 1801, 4999}, {8, 10, 12}},
        {1, "Glass", "T30N_M_Glass.png", 1, {0, 1799, 5001}, {8, 10, 12}},
        {2, "Meat Grill", "T30N_M_MeatGrill.png", 1, {0, 2199, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Mixture", "T30N_M_Mixture.png", 1, {0, 2499, 9001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Pineapple", "T30N_M_Pineapple.png", 3, {0, 3502}, {3, 5}},
        {5, "Meat Plate", "T30N_M_MeatPlate.png", 1, {0, 2002, 6001}, {}, {}, {}, {1, 2, 3}},
        {6, "Bread", "T30N_M_BreadRaw.png", 6, {0, 3501}, {8, 10}},
        {7, "Bread Grill", "T30N_M_BreadGrill.png", 6, {0, 2499, 7999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {8, "Waffle Raw", "T30N_M_WaffleRaw.png", 9, {0, 3499}, {5, 7}},
        {9, "Beef", "T30N_M_Beef.png", 12, {0, 2501, 4498}, {2, 4, 6}},
        {10, "Whipped Cream", "T30N_M_Cream.png", 16, {0, 3499}, {3, 5}},
        {11, "Strawberry", "T30N_M_Strawberry.png", 18, {0, 3501}, {3, 5}},
        {12, "Soup", "T30N_M_SoupRaw.png", 5, {0, 3998}, {5, 7}},
        {13, "Waffle Maker", "T30N_M_WaffleMaker.png", 9, {0, 2999, 8002}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {14, "Cheese", "T30N_M_Cheese.png", 15, {0, 3999, 5001}, {2, 4, 6}},
        {15, "Ice Cream", "T30N_M_IceCream.png", 15, {0, 3499}, {5, 7}},
        {16, "Soup Pan", "T30N_M_SoupPan.png", 5, {0, 2201, 7999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Meat", "T30N_CP_Meat.png", 1, {0}},
        {502, "Meat With Soup", "T30N_CP_MeatSoup.png", 5, {0, 12}},
        {503, "Meat With Soup And Cheese", "T30N_CP_MeatSoupCheese.png", 15, {0, 12, 14}},
        {504, "Meat With Soup And Pineapple", "T30N_CP_MeatSoupPineapple.png", 5, {0, 12, 4}},
        {505, "Meat With Cheese", "T30N_CP_MeatCheese.png", 15, {0, 14}},
        {506, "Meat With Pineapple", "T30N_CP_MeatPineapple.png", 3, {0, 4}},
        {507, "Meat Combo", "T30N_CP_MeatCombo.png", 15, {0, 12, 4, 14}},
        {508, "Drink", "T30N_CP_Drink.png", 1, {1}},
        {509, "Grilled Bread", "T30N_CP_Bread.png", 6, {6}},
        {510, "Grilled Bread With Cream", "T30N_CP_BreadCream.png", 16, {6, 10}},
        {511, "Grilled Bread With Beef", "T30N_CP_BreadBeef.png", 12, {6, 9}},
        {512, "Grilled Bread Combo", "T30N_CP_BreadCombo.png", 16, {6, 10, 9}},
        {513, "Waffle", "T30N_CP_Waffle.png", 9, {8}},
        {514, "Waffle With Strawberry", "T30N_CP_WaffleStrawberry.png", 18, {8, 11}},
        {515, "Waffle With Ice Cream", "T30N_CP_WaffleIceCream.png", 15, {8, 15}},
        {516, "Waffle Combo", "T30N_CP_WaffleIceCombo.png", 18, {8, 11, 15}},
    };
    t.keys = "0012211021 1212121012 1121121122";
    t.extraShifts = "0000000001 0000000010 1000000000";
    t.hardLevels = "0000300303 0303033000 3030303000";
    t.levels = levels;
    // As on the Eid truck, the texts match dish numbers less 500 at the level that unlocks them:
    // 501 and 508 at 1, 509 at 6, 513 at 9.
    t.lessons = {{1, "1 8"}, {6, "9"}, {9, "13"}};
    t.unknownName = "";
    // Set for this truck, while the Eid tables leave it as it is.
    t.unlockLevelsOnce = true;
    return t;
}
