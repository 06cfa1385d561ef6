/*
 * Fills the tables for truck 24: what can be bought and upgraded, which dishes exist, and how its
 * levels are marked. Dishes refer to items by id, and the kitchen's stations use the same item
 * ids, so renumbering an item means changing its dishes and stations too.
 */
#include "trucks/t24_friendship/config.h"

// The lists inside an item run in step by upgrade level. The Waffle Machine's first upgrade costs
// 3499 and takes it from 7 to 5 seconds of cooking, from 20 to 19 for burning and from 1 place to
// 2. A dish unlocks with the latest of its ingredients: 504 needs items 7, 13 and 11, unlocked at
// 1, 12 and 5, so it comes at 12.
TruckTables T24_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Waffle Machine", "T24N_M_WaffleMachine.png", 1, {0, 3499, 10001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Waffle Plate", "T24N_M_WafflePlate.png", 1, {0, 2801, 7999}, {}, {}, {}, {1, 2, 3}},
        {2, "Tikki Pan", "T24N_M_TikkiPan.png", 3, {0, 3001, 15001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Juice Machine", "T24N_M_DrinkMachine.png", 1, {0, 2801, 9001}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Tikki Plate", "T24N_M_TikkiPlate.png", 3, {0, 2499, 6998}, {}, {}, {}, {1, 2, 3}},
        {5, "Mayo", "T24N_M_Mayo.png", 7, {0, 1501, 3001}, {2, 4, 6}},
        {6, "Tikki Raw", "T24N_M_TikkiRaw.png", 3, {0, 1801, 4501}, {6, 8, 10}},
        {7, "Waffle Dough", "T24N_M_WaffleRaw.png", 1, {0, 2199, 3799}, {7, 9, 11}},
        {8, "Oven", "T24N_M_Oven.png", 10, {0, 3501, 7999}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {9, "PanCake Plate", "T24N_M_PanCakePlate.png", 10, {0, 2199, 4501}, {7, 9, 11}},
        {10, "Glass", "T24N_M_DrinkGlass.png", 1, {0, 1998, 4999}, {6, 8, 10}},
        {11, "Strawberry", "T24N_M_Strawberry.png", 5, {0, 2499, 3999}, {2, 4, 6}},
        {12, "Spinach", "T24N_M_Spinach.png", 15, {0, 2502, 5001}, {4, 6, 8}},
        {13, "Ice Cream", "T24N_M_IceCream.png", 12, {0, 4499}, {3, 5}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Waffle", "T24N_CP_Waffle.png", 1, {7}},
        {502, "Waffle With Strawberry", "T24N_CP_WaffleStrawberry.png", 5, {7, 11}},
        {503, "Waffle With IceCream", "T24N_CP_WaffleIceCream.png", 12, {7, 13}},
        {504, "Waffle With Strawberry And IceCream", "T24N_CP_WaffleCombo.png", 12, {7, 13, 11}},
        {505, "Juice", "T24N_CP_Drink.png", 1, {10}},
        {506, "Tikki", "T24N_CP_Tikki.png", 3, {6}},
        {507, "Tikki With Mayo", "T24N_CP_TikkiMayo.png", 7, {6, 5}},
        {508, "Tikki With Spinach", "T24N_CP_TikkiSpinach.png", 15, {6, 12}},
        {509, "Tikki With Mayo And Spinach", "T24N_CP_TikkiCombo.png", 15, {6, 5, 12}},
        {510, "Pancake", "T24N_CP_PanCake.png", 10, {9}},
    };
    t.keys = "0001201022 0102010211 1101201011";
    t.extraShifts = "0010000000 1000000000 0100000000";
    t.hardLevels = "0000000300 3003030030 3030303003";
    t.levels = levels;
    // Lessons fall on the levels where their dishes unlock. The numbers in the text are dish ids
    // less 500: level 1 teaches 501 and 505.
    t.lessons = {{1, "1 5"}, {3, "6"}, {10, "10"}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    return t;
}
