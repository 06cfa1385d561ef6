/*
 * Fills the shop and menu tables of truck 26 and returns them by value, and the configuration
 * class hands them to its base as it is constructed. Items carry the upgrade figures, dishes refer
 * to items by id, and the digit strings and lessons go by level number. The orders themselves come
 * from the separate level text, so ids, unlock levels and orders have to be changed together.
 */
#include "trucks/t26_dhuleti2/config.h"

// Static because the constructor calls it to build the argument for its base, at a time when the
// object does not exist yet. In the items, each list is read by upgrade level: the Misal Pan costs
// nothing at first, cooks in 7 seconds and has one place, while its third level costs 9001, cooks
// in 3 and has three. An item's lists have to be equally long, as in {0, 1801} with {8, 10};
// fields left off the end stay empty. A dish unlocks with the last of its ingredients: 504 uses
// items 1, 12 and 10, unlocked at 1, 11 and 5, hence 11.
TruckTables T26_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Misal Pan", "T26N_M_MisalPan.png", 1, {0, 1002, 9001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Misal Raw", "T26N_M_MisalRaw.png", 1, {0, 1198, 3001}, {8, 10, 12}},
        {2, "Gota Pan", "T26N_M_GotaPan.png", 3, {0, 1499, 8001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Jaljira Jug", "T26N_M_JaljiraJug.png", 1, {0, 1201, 7499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Jaljira Glass", "T26N_M_JaljiraGlass.png", 1, {0, 1799, 5001}, {8, 10, 12}},
        {5, "Gota Raw", "T26N_M_GotaRaw.png", 3, {0, 998, 2999}, {8, 10, 12}},
        {6, "Halwa Maker", "T26N_M_HalwaMaker.png", 9, {0, 1799, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {7, "Halwa Plate", "T26N_M_HalwaPlate.png", 9, {0, 1801, 5001}, {8, 10, 12}},
        {8, "Malpuwa Pan", "T26N_M_MalpuwaPan.png", 15, {0, 1999, 5499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {9, "Malpuwa Plate", "T26N_M_MalpuwaPlate.png", 15, {0, 1801}, {8, 10}},
        {10, "Sev Onion", "T26N_M_SevOnion.png", 5, {0, 901, 2499}, {2, 4, 8}},
        {11, "Chutney", "T26N_M_Chutney.png", 7, {0, 799, 1799}, {5, 7, 8}},
        {12, "Lemon", "T26N_M_Lemon.png", 11, {0, 1099}, {4, 6}},
        {13, "Rose", "T26N_M_Rose.png", 18, {0, 2499}, {5, 7}},
        {14, "Gota Plate", "T26N_M_GotaPlate.png", 3, {0, 2002, 5001}, {}, {}, {}, {1, 2, 3}},
        {15, "Misal Plate", "T26N_M_MisalPlate.png", 1, {0, 1802, 5499}, {}, {}, {}, {1, 2, 3}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Misal", "T26N_CP_Misal.png", 1, {1}},
        {502, "Misal With Lemon", "T26N_CP_MisalLemon.png", 11, {1, 12}},
        {503, "Misal With Sev Onion", "T26N_CP_MisalSevOnion.png", 5, {1, 10}},
        {504, "Misal With Sev Onion And Lemon", "T26N_CP_MisalCombo.png", 11, {1, 12, 10}},
        {505, "Jaljira", "T26N_CP_Jaljira.png", 1, {4}},
        {506, "Gota", "T26N_CP_Gota.png", 3, {5}},
        {507, "Gota With Chutney", "T26N_CP_Chutney.png", 7, {5, 11}},
        {508, "Halwa", "T26N_CP_Halwa.png", 9, {7}},
        {509, "Malpuwa", "T26N_CP_Malpuwa.png", 15, {9}},
        {510, "Malpuwa With Rose", "T26N_CP_MalpuwaRose.png", 18, {9, 13}},
    };
    // This string and the two after it hold thirty digits each, in groups of ten, to match the
    // thirty levels of the level text. A digit's place is its level, so one left out would shift
    // all those behind it.
    t.keys = "0012101010 0110020120 0120102110";
    t.extraShifts = "0000010000 0000000001 0000000100";
    // The digit 3 stands first at the fifth place, then at 13, 16 and 19, and from 21 on at every
    // other level.
    t.hardLevels = "0000300000 0030030030 3030303030";
    // The text is a literal that lives as long as the program, so a view of it cannot outlast what
    // it points to.
    t.levels = levels;
    // Each pair is a level and the dishes taught there, numbered as in the level text, where 6 is
    // dish 506. The levels 1, 3, 9 and 15 are the ones at which those dishes unlock, so a changed
    // unlock level has to be repeated here.
    t.lessons = {{1, "1 5"}, {3, "6"}, {9, "8"}, {15, "9"}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    return t;
}
