/*
 * Fills the tables of the St Patrick truck: what can be bought and upgraded, which dishes those
 * items make, and settings that run along with the levels. Dishes refer to items by id, and the
 * level text refers to dishes by the last digits of theirs, so ids can't be renumbered in one
 * place only.
 */
#include "trucks/t12_patrick/config.h"

// Static because the constructor calls it to feed its base class, before there is an object to
// call it on.
TruckTables T12_PTCfg::menu() {
    // Lists within an item are read across by upgrade level, so those that are filled have the
    // same length. The second entries of the Pan go together: cost 2499, 5 seconds to cook, 19 to
    // burn, 3 places. Cream has just two levels, and both its lists have two entries. A dish
    // unlocks at the highest level among its ingredients: 510 uses items unlocked at 6, 10 and 8,
    // so it opens at 10.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Breakfast Plate", "T12N_M_BFPlate.png", 1, {0, 1999, 5499}, {}, {}, {}, {2, 3, 4}},
        {1, "Pan", "T12N_M_Stove.png", 1, {0, 2499, 6999}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
        {2, "Mixture", "T12N_M_Mixture.png", 1, {0, 1998, 5998}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {3, "Raw Akuri", "T12N_M_EggRaw.png", 1, {0, 1599, 4499}, {8, 10, 12}},
        {4, "Raw Pineapple", "T12N_M_PineappleRaw.png", 6, {0, 1799, 4398}, {8, 10, 12}},
        {5, "Fry Pan", "T12N_M_RollPan.png", 15, {0, 1998, 6499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {6, "Bread", "T12N_M_Bread.png", 1, {0, 1499, 3998}, {3, 5, 7}},
        {7, "Olive", "T12N_M_Olive.png", 3, {0, 1098, 4399}, {2, 4, 6}},
        {8, "Shake Glass", "T12N_M_Glass.png", 1, {0, 1999, 4498}, {8, 10, 12}},
        {9, "Tikki", "T12N_M_Tikki.png", 8, {0, 1599, 4498}, {3, 5, 7}},
        {10, "Roll Plate", "T12N_M_RollPlate.png", 15, {0, 1798, 4999}, {9, 11, 13}},
        {11, "Onion", "T12N_M_Onion.png", 10, {0, 1198, 3498}, {2, 4, 6}},
        {12, "Cream", "T12N_M_CreamCone.png", 5, {0, 2498}, {3, 5}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Bell Paper Egg", "T12N_CP_Egg.png", 1, {3}},
        {502, "Bell Paper Egg With Bread", "T12N_CP_EggBread.png", 1, {3, 6}},
        {503, "Bell Paper Egg With Olive", "T12N_CP_EggOlive.png", 3, {3, 7}},
        {504, "Bell Paper Egg Combo", "T12N_CP_EggCombo.png", 3, {3, 6, 7}},
        {505, "Boozy Shake", "T12N_CP_Shake.png", 1, {8}},
        {506, "Boozy Shake With Cream", "T12N_CP_ShakeCream.png", 5, {8, 12}},
        {507, "Pinapple Bun", "T12N_CP_Pineapple.png", 6, {4}},
        {508, "Pinapple Bun With Onion", "T12N_CP_PineappleOnion.png", 10, {4, 11}},
        {509, "Pinapple Bun With Tikki", "T12N_CP_PineappleTikki.png", 8, {4, 9}},
        {510, "Pinapple Bun Combo", "T12N_CP_PineappleCombo.png", 10, {4, 11, 9}},
        {511, "Cabbage Roll", "T12N_CP_Roll.png", 15, {10}},
    };
    // This string and the two after it have thirty digits in groups of ten, as many as there are
    // first numbers in the level rows. In extraShifts the ones stand at places 5, 20 and 28. A
    // digit lost or added would move all those after it.
    t.keys = "0011121202 1111021002 1011021111";
    t.extraShifts = "0000100000 0000000001 0000000100";
    t.hardLevels = "0000000000 0303300003 3000003300";
    // Pairs a level with a dish in the short form used by the level text. 7 stands for dish 507,
    // which unlocks at 6, and 11 for 511, which unlocks at 15, so these must move together with
    // the unlock levels.
    t.lessons = {{1, "1"}, {6, "7"}, {15, "11"}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    // Copies only a view. The text it points to is a string literal, which lasts as long as the
    // program.
    t.levels = levels;
    return t;
}
