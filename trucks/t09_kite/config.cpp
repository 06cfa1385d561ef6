/*
 * Fills the tables the Kite party is configured from: what can be bought, which dishes are sold,
 * and the strings that steer its levels. Dishes name their ingredients by item id, and the cooking
 * stations look up their upgrades by the same ids, so renumbering an item means changing both. The
 * finished tables go to the base class once, through the constructor in the header.
 */
#include "trucks/t09_kite/config.h"

TruckTables T9_PTCfg::menu() {
    // Each dish unlocks together with its latest ingredient: 503 uses items 5, 7 and 12, unlocked
    // at 1, 3 and 7, and is itself unlocked at 7. The juice machine and the pongal kadai have burn
    // times of 0, and their rows on the stage don't set burns either.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Pan", "T9N_M_Tawa.png", 1, {0, 2199, 5499}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Kadai", "T9N_M_LaddooPan.png", 1, {0, 2499, 5799}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Juice Maker", "T9N_M_JuiceMachine.png", 1, {0, 2998, 5599}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {3, "Puranpoli Plate", "T9N_M_PuranpoliPlate.png", 1, {0, 1998, 4799}, {}, {}, {}, {1, 2, 3}},
        {4, "Laddoo Plate", "T9N_M_MamraPlate.png", 1, {0, 2199, 5198}, {}, {}, {}, {1, 2, 3}},
        {5, "Dough", "T9N_M_PuranpoliRaw.png", 1, {0, 1499, 3398}, {6, 8, 10}},
        {6, "Murmura", "T9N_M_MamraRaw.png", 1, {0, 1498, 3598}, {6, 8, 10}},
        {7, "Dal Fry", "T9N_M_Dal.png", 3, {0, 1399, 3498}, {4, 6, 8}},
        {8, "Pongal Kadai", "T9N_M_pongalPan.png", 15, {0, 2499, 4999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {9, "Juice Glas", "T9N_M_DrinkGlass.png", 1, {0, 1598, 3499}, {8, 10, 12}},
        {10, "Kite", "T9N_M_MamraKite.png", 5, {0, 1099, 3498}, {4, 6, 8}},
        {11, "Pongal Plate", "T9N_M_PongalPlate.png", 15, {0, 2499, 3499}, {10, 12, 14}},
        {12, "Undhiyu", "T9N_M_Sabji.png", 7, {0, 998, 2998}, {2, 4, 6}},
        {13, "Cucumber", "T9N_M_MamraFirki.png", 9, {0, 1198, 2998}, {2, 4, 6}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Puranpoli", "T9N_CP_PuranPoli.png", 1, {5}},
        {502, "Puranpoli With Dalfry", "T9N_CP_PuranPoliDal.png", 3, {5, 7}},
        {503, "Puranpoli Dish", "T9N_CP_PuranPoliDalSAbji1.png", 7, {5, 7, 12}},
        {504, "Murmura Laddu", "T9N_CP_Mamra.png", 1, {6}},
        {505, "Murmura Laddu With Kite", "T9N_CP_MamraKite.png", 5, {6, 10}},
        {506, "Murmura Laddu With Firki", "T9N_CP_MamraFirki.png", 9, {6, 10, 13}},
        {507, "Sugarcane Juice", "T9N_CP_Drink.png", 1, {9}},
        {508, "Sakkarai Pongal", "T9N_CP_Pongal.png", 15, {11}},
    };
    // This string and the next two hold thirty digits each, in three groups of ten, and the level
    // table also counts from 1 to 30. Keep that length when changing a digit.
    t.keys = "0011101202 1101111021 1012012221";
    t.extraShifts = "0000010000 0000010000 0000000001";
    t.hardLevels = "0000000003 0300030003 0000300033";
    // Orders are written as in the level table, so 4+7 is dish 504 with 507. Level 15 teaches dish
    // 508, which unlocks there.
    t.lessons = {{1, "1 4+7"}, {15, "8"}};
    t.levels = levels;
    return t;
}
