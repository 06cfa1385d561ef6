/*
 * Fills the tables of truck 31: what can be bought and upgraded, which dishes there are, and the
 * settings of its levels. The constructor of T31_PTCfg hands the result of menu() to its base.
 * Item and dish numbers are repeated in stations.cpp, as item constants and in the recipes, so
 * both files must change together.
 */
#include "trucks/t31_fathersday2/config.h"

TruckTables T31_PTCfg::menu() {
    // Lists by upgrade level run side by side: the Tikki Griller at its last level costs 5998,
    // cooks in 3 seconds, burns after 18 and has one place. A dish lists item ids, and its unlock
    // level is the highest among them: dish 517 needs items 16 (level 1) and 2 (level 18), so it
    // opens at 18. Keep to this when you move an item to another level, or a dish could be ordered
    // before it can be made.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Choco", "T31N_I_ChurroChoco.png", 13, {0, 3502}, {3, 5}},
        {1, "Gems", "T31N_I_ChurroGems.png", 19, {0, 3501}, {5, 7}},
        {2, "Strawberry", "T31N_I_JuiceStrawberry.png", 18, {0, 2498}, {3, 5}},
        {3, "Cream", "T31N_I_JuiceCream.png", 17, {0, 3499}, {5, 7}},
        {4, "Tikki Raw", "T31N_I_SZTikkiRaw.png", 11, {0, 1802, 3999}, {5, 7, 10}},
        {5, "Rice Raw", "T31N_I_SZRiceRaw.png", 6, {0, 1798, 4002}, {5, 7, 10}},
        {6, "Fish Raw", "T31N_I_SZFishRaw.png", 15, {0, 1798, 3998}, {5, 7, 10}},
        {7, "Cheese Raw", "T31N_I_SZCheeseRaw.png", 1, {0, 1802, 4001}, {5, 7, 10}},
        {8, "Churro Raw", "T31N_I_ChurroRaw.png", 3, {0, 2498}, {2, 4}},
        {9, "Tikki Griller", "T31N_I_SZTikkiGrill.png", 11, {0, 2502, 5998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
        {10, "Rice Pan", "T31N_I_SZRicePan.png", 6, {0, 2501, 6002}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
        {11, "Mixure", "T31N_I_JuiceMixure.png", 1, {0, 1802, 6002}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {12, "Fish Griller", "T31N_I_SZFishGrill.png", 15, {0, 2498, 6001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
        {13, "Cheese Pan", "T31N_I_SZCheesePan.png", 1, {0, 2499, 5998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 1, 1}},
        {14, "Churro Fryer", "T31N_I_ChurroFryer.png", 3, {0, 1999, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {15, "Churro Plate", "T31N_I_ChurroPlate.png", 3, {0, 1802, 4001}, {}, {}, {}, {1, 2, 3}},
        {16, "Glass", "T31N_I_JuiceGlass.png", 1, {0, 1799, 3998}, {5, 7, 10}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Rice", "T31N_R_SZRice.png", 6, {5}},
        {502, "Cheese roll", "T31N_R_SZCheese.png", 1, {7}},
        {503, "Tikki", "T31N_R_SZTikki.png", 11, {4}},
        {504, "Fish", "T31N_R_SZFish.png", 15, {6}},
        {505, "Rice And Cheese roll", "T31N_R_SZRiceCheese.png", 6, {5, 7}},
        {506, "Fish And Cheese roll", "T31N_R_SZFishCheese.png", 15, {6, 7}},
        {507, "Fish And Tikki", "T31N_R_SZFishTikki.png", 15, {6, 4}},
        {508, "Fish And Rice", "T31N_R_SZFishRice.png", 15, {6, 5}},
        {509, "Tikki And Cheese roll", "T31N_R_SZTikkiCheese.png", 11, {4, 7}},
        {510, "Rice And Tikki", "T31N_R_SZRiceTikki.png", 11, {5, 4}},
        {511, "Fish Rice And Cheese roll", "T31N_R_SZFishRiceCheese.png", 15, {6, 5, 7}},
        {512, "Tikki Fish And Rice", "T31N_R_SZTikkiFishRice.png", 15, {4, 6, 5}},
        {513, "Tikki Rice And Cheese roll", "T31N_R_SZTikkiRiceCheese.png", 11, {4, 5, 7}},
        {514, "Fish Tikki And Cheese roll", "T31N_R_SZFishTikkiCheese.png", 15, {6, 4, 7}},
        {515, "Tikki Fish Rice And Cheese roll", "T31N_R_SZAll.png", 15, {4, 6, 5, 7}},
        {516, "Orange Juice", "T31N_R_Juice.png", 1, {16}},
        {517, "Orange Juice With Strawberry", "T31N_R_JuiceStrawberry.png", 18, {16, 2}},
        {518, "Orange Juice With Cream", "T31N_R_JuiceCream.png", 17, {16, 3}},
        {519, "Orange Juice With Strawberry And Cream", "T31N_R_JuiceCreamStrawberry.png", 18, {16, 2, 3}},
        {520, "Churro", "T31N_R_Churro.png", 3, {8}},
        {521, "Churro With Choco", "T31N_R_ChurroChoco.png", 13, {8, 0}},
        {522, "Churro With Gems", "T31N_R_ChurroGrms.png", 19, {8, 1}},
        {523, "Churro With Choco And Gems", "T31N_R_ChurroChocoGemss.png", 19, {8, 0, 1}},
    };
    t.keys = "0122112021 1212121012 1221121122";
    t.extraShifts = "0000001000 0000100000 0001000000";
    t.hardLevels = "0003000230 3030030030 0300020303";
    t.levels = levels;
    // The first numbers, 1 and 3, equal the unlock levels of the dishes taught in stations.cpp:
    // the cheese roll and the juice open at 1, the churro at 3. Move them together.
    t.lessons = {{1, "2 16"}, {3, "20"}};
    t.needHelp = {{2, 1}};
    t.unknownName = "";
    return t;
}
