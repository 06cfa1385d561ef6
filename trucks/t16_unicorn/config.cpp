/*
 * Fills the tables that describe the unicorn truck's menu: what can be bought and upgraded, which
 * dishes exist and from which level, and what the levels teach. Dishes refer to items by id, and
 * the station rows of this truck use the same ids, so an id has to change everywhere at once.
 */
#include "trucks/t16_unicorn/config.h"

// Lists inside an item are indexed by upgrade level, and an empty one holds the place of a column
// that does not apply. The Pan starts free with 7 seconds to cook, 20 to burn and one place; its
// last upgrade costs 8999 and gives 3, 18 and 3. A dish unlocks with its latest ingredient: 509
// uses items 3, 7 and 2, from levels 1, 5 and 13, hence 13.
TruckTables T16_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Rainbow", "T16N_I_DonutRainbow.png", 19, {0, 2499}, {2, 4}},
        {1, "Egg", "T16N_I_BentoEgg.png", 15, {0, 3498}, {2, 4}},
        {2, "Narutomaki", "T16N_I_NoodlesNarutomaki.png", 13, {0, 1498, 2998}, {1, 3, 5}},
        {3, "Noodle Raw", "T16N_I_NoodlesRaw.png", 1, {0, 1498, 5499}, {8, 10, 12}},
        {4, "Rice Raw", "T16N_I_BentoRiceRaw.png", 3, {0, 1698, 4399}, {7, 9, 11}},
        {5, "Unicorn", "T16N_I_DonutUnicorn.png", 23, {0, 1998}, {2, 3}},
        {6, "Cabbage", "T16N_I_BentoCabbage.png", 8, {0, 3999}, {2, 4}},
        {7, "Sausage", "T16N_I_NoodlesSausage.png", 5, {0, 1199, 2998}, {2, 4, 6}},
        {8, "Tikki", "T16N_I_BentoTikki.png", 3, {0, 1999}, {3, 5, 7}},
        {9, "Pan", "T16N_I_NoodlesPan.png", 1, {0, 1998, 8999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {10, "Bento Maker", "T16N_I_BentoMaker.png", 3, {0, 2198, 9499}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {11, "Tikki Fryer", "T16N_I_BentoTikkiFryer.png", 3, {0, 1798, 7498}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {12, "Donut Fryer", "T16N_I_DonutFryer.png", 1, {0, 2199, 8160}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {13, "Lemonade Pot", "T16N_I_JuicePot.png", 10, {0, 2199, 7698}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {14, "Noodles Plate", "T16N_I_NoodlesPlate.png", 1, {0, 1999, 5998}, {}, {}, {}, {1, 2, 3}},
        {15, "Bento Plate", "T16N_I_BentoPlate.png", 3, {0, 1998, 6499}, {}, {}, {}, {1, 2, 3}},
        {16, "Donut Plate", "T16N_I_DonutPlate.png", 1, {0, 2099, 6998}, {6, 8, 10}},
        {17, "Glass", "T16N_I_JuiceGlass.png", 10, {0, 2098, 5998}, {5, 7, 9}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Lemonade Unicorn", "T16N_R_Juice.png", 10, {17}},
        {502, "Donut", "T16N_R_Donut.png", 1, {16}},
        {503, "Donut With Rainbow", "T16N_R_DonutRainbow.png", 19, {16, 0}},
        {504, "Donut With Unicorn", "T16N_R_DonutUnicorn.png", 23, {16, 5}},
        {505, "Donut With Rainbow And Unicorn", "T16N_R_DonutBoth.png", 23, {16, 0, 5}},
        {506, "Noodles", "T16N_R_Noodles.png", 1, {3}},
        {507, "Noodles With Sausage", "T16N_R_NoodlesSausage.png", 5, {3, 7}},
        {508, "Noodles With Narutomaki", "T16N_R_NoodlesNarutomaki.png", 13, {3, 2}},
        {509, "Noodles With Sausage And Narutomaki", "T16N_R_NoodlesBoth.png", 13, {3, 7, 2}},
        {510, "Bento", "T16N_R_Bento.png", 3, {4, 8}},
        {511, "Bento With Egg", "T16N_R_BentoEgg.png", 15, {4, 8, 1}},
        {512, "Bento With Cabbage", "T16N_R_BentoCabbage.png", 8, {4, 8, 6}},
        {513, "Bento With Egg And Cabbage", "T16N_R_BentoAll.png", 15, {4, 8, 1, 6}},
    };
    // This string and the next two share one shape, four groups of ten digits; keep it when
    // editing any of them.
    t.keys = "0021011120 1020111020 1011010211 0102012202";
    t.extraShifts = "0010000000 0010000000 0000000010 0000001000";
    t.hardLevels = "0000003000 3030300000 1000013003 0003000002";
    // Dishes are counted from 500: "6 2" at level 1 means 506 and 502, the pair taught by the
    // plan's first tutorial. Bento 510 and lemonade 501 follow at the levels that unlock them.
    t.lessons = {{1, "6 2"}, {3, "10"}, {10, "1"}};
    t.levels = levels;
    return t;
}
