/*
 * Fills the tables for the chicken truck's menu: equipment and ingredients with their upgrades,
 * the dishes made from them, and the settings for levels and lessons. Everything is joined by item
 * id, so renumbering an item means changing each dish that lists it.
 */
#include "trucks/t17_chicken/config.h"

// The position in an inner list is the upgrade level. The Grill starts with 7 seconds to cook, 20
// to burn and one place, and ends with 3, 18 and 3 for 6999. The Soup Maker and Fryer have zeros
// for burning, unlike the Grill and Meat Pan. Each dish unlocks with its latest ingredient: 510
// needs items from levels 1, 6, 8 and 15, so it opens at 15. Keep this in step when an item's
// level changes.
TruckTables T17_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Grill", "T17N_M_Grill.png", 1, {0, 2199, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Meat Pan", "T17N_M_MeatPan.png", 3, {0, 2499, 5998}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Chicken Plate", "T17N_M_ChickenPlate.png", 1, {0, 1799, 4498}, {}, {}, {}, {1, 2, 3}},
        {3, "Soup Maker", "T17N_M_SoupPot.png", 1, {0, 1999, 6998}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Fryer", "T17N_M_Fryer.png", 13, {0, 1998, 6999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {5, "Meat Plate", "T17N_M_MeatPlate.png", 3, {0, 2198, 4998}, {}, {}, {}, {1, 2, 3}},
        {6, "Soup Cup", "T17N_M_SoupBowl.png", 1, {0, 2399, 2998}, {6, 8, 10}},
        {7, "Chicken Raw", "T17N_M_ChickenRaw.png", 1, {0, 1499, 3998}, {8, 10, 12}},
        {8, "Meat Storage", "T17N_M_MeatStorage.png", 3, {0, 1999, 3499}, {8, 10, 12}},
        {9, "Broccoli", "T17N_M_Broccoli.png", 10, {0, 3499}, {2, 4}},
        {10, "Popcorn Plate", "T17N_M_PopcornPlate.png", 13, {0, 2798}, {2, 4}},
        {11, "Celery", "T17N_M_Celery.png", 8, {0, 1499, 3199}, {1, 3, 5}},
        {12, "Lemon", "T17N_M_Lemon.png", 6, {0, 1298, 2999}, {2, 4, 6}},
        {13, "Rice", "T17N_M_Rice.png", 5, {0, 2498}, {2, 4}},
        {14, "Potato", "T17N_M_Potato.png", 1, {0, 1998}, {2, 4}},
        {15, "Onion", "T17N_M_Onion.png", 15, {0, 1699, 3399}, {1, 3, 5}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Soup", "T17N_CP_Soup.png", 1, {6}},
        {502, "Popcorn", "T17N_CP_Popcorn.png", 13, {10}},
        {503, "Chicken", "T17N_CP_Chicken.png", 1, {7}},
        {504, "Chicken With Celery", "T17N_CP_ChickenCelery.png", 8, {7, 11}},
        {505, "Chicken With Celery And Potato", "T17N_CP_ChickenCeleryPotato.png", 8, {7, 11, 14}},
        {506, "Chicken With Celery And Onion", "T17N_CP_ChickenCeleryOnion.png", 15, {7, 11, 15}},
        {507, "Chicken With Lemon", "T17N_CP_ChickenLemon.png", 6, {7, 12}},
        {508, "Chicken With Lemon And Celery", "T17N_CP_ChickenLemonCelery.png", 8, {7, 12, 11}},
        {509, "Chicken With Lemon Celery And Potato", "T17N_CP_ChickenPotatoCombo.png", 8, {7, 12, 11, 14}},
        {510, "Chicken With Lemon Celery And Onion", "T17N_CP_ChickenOnionCombo.png", 15, {7, 12, 11, 15}},
        {511, "Chicken With Lemon And Potato", "T17N_CP_ChickenLemonPotato.png", 6, {7, 12, 14}},
        {512, "Chicken With Lemon And Onion", "T17N_CP_ChickenLemonOnion.png", 15, {7, 12, 15}},
        {513, "Chicken With Potato", "T17N_CP_ChickenPotato.png", 1, {7, 14}},
        {514, "Chicken With Onion", "T17N_CP_ChickenOnion.png", 15, {7, 15}},
        {515, "Meat", "T17N_CP_Meat.png", 3, {8}},
        {516, "Meat With Broccoli", "T17N_CP_MeatBorccoli.png", 10, {8, 9}},
        {517, "Meat With Rice", "T17N_CP_MeatRice.png", 5, {8, 13}},
        {518, "Meat With Rice And Broccoli", "T17N_CP_MeatCombo.png", 10, {8, 9, 13}},
    };
    // Three groups of ten digits, the same shape as the two strings below.
    t.keys = "0010210121 1102011100 2101021211";
    t.extraShifts = "0000000001 0100000000 0000010000";
    t.hardLevels = "0000000003 0030002002 0200002003";
    t.levels = levels;
    // Numbers count from 500: level 1 teaches 503 and 501, level 3 teaches 515 and level 13
    // teaches 502. Each of these dishes unlocks at the very level that teaches it.
    t.lessons = {{1, "3 1"}, {3, "15"}, {13, "2"}};
    t.unknownName = "";
    // Set for this truck, while the unicorn tables leave this field and unknownName at their
    // defaults.
    t.unlockLevelsOnce = true;
    return t;
}
