/*
 * Fills in the tables for the Dhuleti truck: items with their upgrades, dishes made from those
 * items, and settings per level. The constructor in config.h calls menu() and gives the result to
 * its base class. Dishes refer to items by id, and the level text refers to dishes, so a changed
 * id has to be followed through all three.
 */
#include "trucks/t11_dhuleti/config.h"

// It has to be static, since it runs to produce the base class's argument, before the object
// exists. In an item's row an empty {} holds the place of a list that does not apply, so that
// later lists keep their position: item 2 skips coins and both times to reach its places. Item 3
// cooks in 6, 4 or 2 seconds by upgrade level. A dish unlocks at the highest level among its
// ingredients: dish 507 uses items 12, 7 and 5, unlocked at 1, 5 and 8, and so opens at 8.
TruckTables T11_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Ghughra Plate", "T11N_I_GhugharaPlate.png", 12, {0, 1599, 5498}, {10, 12, 14}},
        {1, "Ghughra Fryer", "T11N_I_GhugharaPan.png", 12, {0, 2199, 6498}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {2, "Dahi vada Plate", "T11N_I_DVPlate.png", 1, {0, 1798, 5998}, {}, {}, {}, {1, 2, 3}},
        {3, "Vada Maker", "T11N_I_DVMaker.png", 1, {0, 1999, 6998}, {}, {6, 4, 2}, {20, 19, 18}, {1, 2, 3}},
        {4, "Kachori Fryer", "T11N_I_KachoriPan.png", 1, {0, 2199, 6499}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {5, "Coriander", "T11N_I_DVMint.png", 8, {0, 999, 3998}, {4, 6, 8}},
        {6, "Sauce", "T11N_I_GhugharaSauce.png", 16, {0, 2499}, {3, 5}},
        {7, "Tamarind Paste", "T11N_I_DVTamaride.png", 5, {0, 799, 4499}, {3, 5, 7}},
        {8, "Green Sauce", "T11N_I_DVGreenSauce.png", 1, {0, 1198, 4699}, {4, 6, 8}},
        {9, "Tomato Dip", "T11N_I_KachoriTomatoDip.png", 1, {0, 1398, 4799}, {9, 11, 13}},
        {10, "Dahi", "T11N_I_KachoriDahi.png", 6, {0, 1599, 4798}, {9, 11, 13}},
        {11, "Pomegranate", "T11N_I_DVPomegranate.png", 3, {0, 999, 4198}, {2, 4, 6}},
        {12, "Vada Raw", "T11N_I_DVRaw.png", 1, {0, 1498, 5499}, {8, 10, 12}},
        {13, "Kachori Plate", "T11N_I_KachoriPlate.png", 1},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Dahi vada", "T11N_R_DV.png", 1, {12}},
        {502, "Dahi vada With Green Sauce", "T11N_R_DVGreenSauce.png", 1, {12, 8}},
        {503, "Dahi vada With Pomegranate", "T11N_R_DVPome.png", 3, {12, 11}},
        {504, "Dahi vada With Green Sauce And Pomegranate", "T11N_R_DVGreenPome.png", 3, {12, 8, 11}},
        {505, "Dahi vada With Tamarind Paste", "T11N_R_DVTamaride.png", 5, {12, 7}},
        {506, "Dahi vada With Coriander", "T11N_R_DVMint.png", 8, {12, 5}},
        {507, "Dahi vada With Tamarind Paste And Coriander", "T11N_R_DVTamarideMint.png", 8, {12, 7, 5}},
        {508, "Kachori With Tomato Dip", "T11N_R_KachoriSauce.png", 1, {9}},
        {509, "Kachori With Dahi", "T11N_R_KachoriDahi.png", 6, {10}},
        {510, "Ghughra", "T11N_R_Ghughara.png", 12, {0}},
        {511, "Ghughra With Sauce", "T11N_R_GhugharaSauce.png", 16, {0, 6}},
    };
    // Thirty digits in three groups of ten, as many as the level table has levels. The two strings
    // below are laid out the same way, so a level added to the table means one more digit in each
    // of the three.
    t.keys = "0011011101 0102001120 2012012101";
    // The ones are the tenth, eleventh and twenty-sixth digits.
    t.extraShifts = "0000000001 1000000000 0000010000";
    // The digits that are not zero are numbers 7, 15, 16, 19, 23, 27 and 29.
    t.hardLevels = "0000003000 0000330030 0030003030";
    // Written like the orders in the level table: dish 1 alone, then dishes 2 and 8 together. All
    // three shifts of level 1 open with just these two orders, so a change to either side should
    // be made on both.
    t.lessons = {{1, "1 2+8"}};
    t.unownedItems = 1;
    // The text is a constant in levels.cpp, formed from a literal, so it is ready even if a config
    // is built while the program is still starting up.
    t.levels = levels;
    return t;
}
