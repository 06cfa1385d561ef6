/*
 * Builds the tables for the Eid truck: what can be bought and upgraded, which dishes exist, and
 * the settings for its levels. The constructor of T29_PTCfg hands the result to its base class, so
 * menu() is static and needs no object. Item ids and dish numbers are repeated in the station rows
 * of this truck and must change in both places.
 */
#include "trucks/t29_eid/config.h"

TruckTables T29_PTCfg::menu() {
    // Lists run by upgrade level, so the Griller cooks in 7 seconds at first, then in 5 for 2001
    // and in 3 for 3999. Onion has two levels and so two entries per list. A dish unlocks at the
    // highest level among its ingredients: 503 uses items 2, 9 and 12, from levels 1, 5 and 9, and
    // so comes at 9.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "BBQ Plate", "T29N_I_BBQPlate.png", 1, {0, 1998, 4998}, {}, {}, {}, {1, 2, 3}},
        {1, "Griller", "T29N_I_BBQGriller.png", 1, {0, 2001, 3999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Meat Storage", "T29N_I_BBQRaw.png", 1, {0, 1799, 4002}, {8, 10, 12}},
        {3, "Jug", "T29N_I_JuiceJug.png", 1, {0, 2002, 4002}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Glass", "T29N_I_JuiceGlass.png", 1, {0, 1502, 3999}, {8, 10, 12}},
        {5, "Kabab Maker", "T29N_I_KababMaker.png", 3, {0, 1999, 3999}, {}, {6, 4, 3}, {20, 19, 18}, {1, 2, 3}},
        {6, "Korma Maker", "T29N_I_KormaMaker.png", 7, {0, 1998, 4001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {7, "Korma Plate", "T29N_I_KormaPlate.png", 7, {0, 1499, 3502}, {7, 9, 11}},
        {8, "Rice Raw", "T29N_I_KababRiceRaw.png", 3, {0, 1802, 3998}, {8, 10, 12}},
        {9, "Lemon", "T29N_I_BBQLemon.png", 5, {0, 2199, 3999}, {2, 4, 6}},
        {10, "Onion", "T29N_I_KababOnion.png", 11, {0, 3502}, {5, 7}},
        {11, "Roti", "T29N_I_KormaRoti.png", 13, {0, 3002}, {5, 7}},
        {12, "Dip", "T29N_I_BBQDip.png", 9, {0, 1799, 4001}, {3, 5, 7}},
        {13, "Spring Onion", "T29N_I_KababSpring.png", 15, {0, 3499}, {5, 7}},
        {14, "Tomato", "T29N_I_KormaTomato.png", 19, {0, 3499}, {5, 7}},
        {15, "White Chutney", "T29N_I_BBQWCream.png", 17, {0, 2001, 4002}, {2, 4, 6}},
        {16, "Kabab Plate", "T29N_I_KababPlate.png", 3, {0, 1999, 4999}, {}, {}, {}, {1, 2, 3}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "BBQ", "T29N_R_BBQ.png", 1, {2}},
        {502, "BBQ With Lemon", "T29N_R_BBQLemon.png", 5, {2, 9}},
        {503, "BBQ With Lemon And Dip", "T29N_R_BBQLemonDip.png", 9, {2, 9, 12}},
        {504, "BBQ With Lemon And Dip And White Chutney", "T29N_R_BBQAll.png", 17, {2, 9, 12, 15}},
        {505, "BBQ With Lemon And White Chutney", "T29N_R_BBQLemonWChutney.png", 17, {2, 9, 15}},
        {506, "BBQ With Dip", "T29N_R_BBQDip.png", 9, {2, 12}},
        {507, "Rose Mehalabya", "T29N_R_Drink.png", 1, {4}},
        {508, "Kabab", "T29N_R_Kabab.png", 3, {8}},
        {509, "Kabab With Onion", "T29N_R_KababOnion.png", 11, {8, 10}},
        {510, "Kabab With Spring Onion", "T29N_R_KababSpring.png", 15, {8, 13}},
        {511, "Korma", "T29N_R_Korma.png", 7, {7}},
        {512, "Korma With Roti", "T29N_R_KormaRoti.png", 13, {7, 11}},
        {513, "Korma With Tomato", "T29N_R_KormaTomato.png", 19, {7, 14}},
        {514, "Korma With Tomato And Roti", "T29N_R_KormaTomatoRoti.png", 19, {7, 14, 11}},
    };
    t.keys = "0012211021 0202121012 0121020122";
    t.extraShifts = "0100000000 0000001000 0000000100";
    t.hardLevels = "0000003003 0303000203 0330020003";
    t.levels = levels;
    // The texts match dish numbers less 500, at the level where those dishes unlock: 501 and 507
    // at 1, 508 at 3, 511 at 7. The plan has tutorials for 501, 508 and 511, and the one for 501
    // ends with a wish for the drink.
    t.lessons = {{1, "1 7"}, {3, "8"}, {7, "11"}};
    return t;
}
