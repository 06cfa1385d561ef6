/*
 * Supplies the tables behind the Coconut truck: items with their upgrades, the dishes made from
 * them, and the data for its levels. Everything is filled into one local object and returned by
 * value, so each caller gets its own copy to work with. Dishes refer to items by id, which ties
 * the two tables together.
 */
#include "trucks/t21_coconut/config.h"

// Lists within an item run in step, one entry per upgrade level, and an empty list means the value
// doesn't apply. The griller goes from 7 seconds to cook, 20 to burn and 2 places to 3, 18 and 4.
// Mayo has just two levels, so its lists have two entries. A dish unlocks with the latest of its
// ingredients: dish 504 uses items 1, 4 and 0, unlocked at 1, 9 and 5, and so has level 9. Keep
// this true when moving an item's unlock level.
TruckTables T21_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Rice", "T21N_I_ShrimpRice.png", 5, {0, 1002, 2999}, {3, 5, 7}},
        {1, "Shrimp Raw", "T21N_I_ShrimpRaw.png", 1, {0, 1998, 3202}, {8, 10, 12}},
        {2, "Fish Raw", "T21N_I_FMFish.png", 1, {0, 1502, 4499}, {8, 10, 12}},
        {3, "Mayo", "T21N_I_FMMayo.png", 3, {0, 2799}, {3, 5}},
        {4, "Celery", "T21N_I_ShrimpCelery.png", 9, {0, 1998, 3001}, {5, 7, 9}},
        {5, "Onion", "T21N_I_FMOnion.png", 12, {0, 1402, 2499}, {2, 4, 6}},
        {6, "Meat Raw", "T21N_I_FMMeat.png", 7, {0, 1401, 2802}, {2, 4, 6}},
        {7, "Coconut Maker", "T21N_I_CoconutMaker.png", 1, {0, 2999, 7499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {8, "Shrimp Maker", "T21N_I_ShrimpMaker.png", 1, {0, 2199, 8999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {9, "Griller", "T21N_I_FMGriller.png", 1, {0, 2199, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
        {10, "Shrimp Plate", "T21N_I_ShrimpPlate.png", 1, {0, 2201, 6501}, {}, {}, {}, {1, 2, 3}},
        {11, "Meat and Fish Plate", "T21N_I_FMPlate.png", 1, {0, 1801, 5499}, {}, {}, {}, {1, 2, 3}},
        {12, "Coconut", "T21N_I_Coconut.png", 1, {0, 2099, 4499}, {6, 8, 10}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Shrimp", "T21N_R_Shrimp.png", 1, {1}},
        {502, "Shrimp With Celery", "T21N_R_ShrimpCelery.png", 9, {1, 4}},
        {503, "Shrimp With Rice", "T21N_R_ShrimpRice.png", 5, {1, 0}},
        {504, "Shrimp With Celery And Rice", "T21N_R_ShrimpCeleryRice.png", 9, {1, 4, 0}},
        {505, "Fish With Onion And Mayo", "T21N_R_FishOnionMayo.png", 12, {2, 5, 3}},
        {506, "Fish", "T21N_R_Fish.png", 1, {2}},
        {507, "Fish With Mayo", "T21N_R_FishMayo.png", 3, {2, 3}},
        {508, "Fish With Onion", "T21N_R_FishOnion.png", 12, {2, 5}},
        {509, "Fish With Meat", "T21N_R_FishMeat.png", 7, {2, 6}},
        {510, "Meat With Mayo", "T21N_R_MeatMayo.png", 7, {6, 3}},
        {511, "Meat With Onion", "T21N_R_MeatOnion.png", 12, {6, 5}},
        {512, "Meat With Onion And Mayo", "T21N_R_MeatOnionMayo.png", 12, {6, 5, 3}},
        {513, "Meat", "T21N_R_Meat.png", 7, {6}},
        {514, "Fish With Meat And Onion And Mayo", "T21N_R_FishMeatOnionMayo.png", 12, {2, 6, 5, 3}},
        {515, "Fish With Meat And Mayo", "T21N_R_FishMeatMayo.png", 7, {2, 6, 3}},
        {516, "Fish With Meat And Onion", "T21N_R_FishMeatOnion.png", 12, {2, 6, 5}},
        {517, "Coconut Water", "T21N_R_Coconut.png", 1, {12}},
    };
    // This string and the two below it each hold thirty digits in three groups of ten; keep their
    // lengths equal when editing one.
    t.keys = "0100201010 1120110110 0110012011";
    t.extraShifts = "0000000010 0010000000 0000000100";
    t.hardLevels = "0003000330 0000300000 0030300220";
    t.lessons = {{1, "6+6 1 17"}};
    t.unknownName = "";
    t.levels = levels;
    return t;
}
