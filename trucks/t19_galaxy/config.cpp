/*
 * Holds the upgrade prices and the menu of the Galaxy truck. The config's constructor passes the
 * result of menu() to its base class, which happens before the object itself is complete, so
 * menu() is static and needs no instance. Items and dishes meet in the item ids: a dish lists the
 * items it is made of, and the stations name the same ids for their upgrades. Dish ids start at
 * 501, and the lesson text writes them without the 500.
 */
#include "trucks/t19_galaxy/config.h"

// Two rules tie the tables together. A dish unlocks at the highest unlock level among its
// ingredients: 508 uses items 4, 11 and 13, which open at 1, 12 and 3, so it opens at 12. An item
// has coins exactly when some dish lists it, so machines such as the Griller have none. Changing
// an item's id or unlock level therefore means going through the dishes too, and through the item
// constants of the stations.
TruckTables T19_PTCfg::menu() {
    // Columns are filled by position, so empty braces keep the later ones in place. Dough Plate
    // has no coins and no times; without its three empty pairs, its places 1, 2, 3 would be read
    // as coins.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Griller", "T19N_I_Meat_Maker.png", 1, {0, 2198, 7499}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Fryer", "T19N_I_Dough_Pan.png", 1, {0, 2199, 7799}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Dough Plate", "T19N_I_Dough_PLate.png", 1, {0, 2199, 5999}, {}, {}, {}, {1, 2, 3}},
        {3, "Juice Machine", "T19N_I_Juice_Machine.png", 3, {0, 1999, 6998}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Meat Storage", "T19N_I_Meat_Storage.png", 1, {0, 1498, 3998}, {8, 10, 12}},
        {5, "Rice Maker", "T19N_I_Meat_RiceMaker.png", 3, {0, 2099, 5998}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {6, "Dough Raw", "T19N_I_Dough_Raw.png", 1, {0, 1999, 3499}, {8, 10, 12}},
        {7, "Glass", "T19N_I_Juice_Glass.png", 3, {0, 1799, 4499}, {7, 9, 11}},
        {8, "Oven", "T19N_I_Cookie_Oven.png", 15, {0, 1999, 6499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {9, "Dip", "T19N_I_Meat_Dip.png", 7, {0, 1499, 2998}, {2, 4, 6}},
        {10, "Sauce", "T19N_I_Dough_Sauce.png", 5, {0, 3499}, {3, 5}},
        {11, "Asparagus", "T19N_I_Meat_Aspara.png", 12, {0, 1599}, {2, 4}},
        {12, "Onion", "T19N_I_Dough_Onion.png", 9, {0, 2999}, {2, 4}},
        {13, "Rice Storage", "T19N_I_Meat_RiceStorage.png", 3, {0, 1099, 3199}, {2, 4, 6}},
        {14, "Cookie Plate", "T19N_I_Cookie_Plate.png", 15, {0, 1998, 3999}, {6, 8, 10}},
        {15, "Meat Plate", "T19N_I_Meat_Plate.png", 1},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Meat", "T19N_R_Meat.png", 1, {4}},
        {502, "Meat With Dip", "T19N_R_MeatDip.png", 7, {4, 9}},
        {503, "Meat With Dip And Asparagus", "T19N_R_MeatDipAspa.png", 12, {4, 9, 11}},
        {504, "Meat With Dip And Asparagus And Rice", "T19N_R_MeatDipAspaRice.png", 12, {4, 9, 11, 13}},
        {505, "Meat With Dip And Rice", "T19N_R_MeatDipRice.png", 7, {4, 9, 13}},
        {506, "Meat With Rice", "T19N_R_MeatRice.png", 3, {4, 13}},
        {507, "Meat With Asparagus", "T19N_R_MeatAspa.png", 12, {4, 11}},
        {508, "Meat With Rice And Asparagus", "T19N_R_MeatRiceAspa.png", 12, {4, 11, 13}},
        {509, "Dough", "T19N_R_Dough.png", 1, {6}},
        {510, "Dough With Sauce", "T19N_R_DoughSauce.png", 5, {6, 10}},
        {511, "Dough With Onion", "T19N_R_DoughOnion.png", 9, {6, 12}},
        {512, "Dough With Sauce And Onion", "T19N_R_DoughSauceOnion.png", 9, {6, 10, 12}},
        {513, "Rainbow Juice", "T19N_R_JuiceGlass.png", 3, {7}},
        {514, "Cookie", "T19N_R_Cookie.png", 15, {14}},
    };
    // This string and the next two have the same shape, thirty digits in three groups of ten.
    t.keys = "0010120211 0110201022 0102102101";
    t.extraShifts = "1000000000 0000001000 0100000000";
    t.hardLevels = "0000002000 0100200002 0000200203";
    t.levels = levels;
    // Level 1 teaches dishes 501 and 509, the two that unlock at level 1, in the same order as the
    // steps of the plan's tutorial.
    t.lessons = {{1, "1 9"}};
    t.unownedItems = 1;
    return t;
}
