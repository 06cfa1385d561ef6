/*
 * Fills the tables of the high-school truck: the items with their upgrades, the dishes made from
 * them, and the settings for its levels. A dish names its ingredients by item id. The rows,
 * recipes and tutorials in stations.cpp repeat item and dish ids as plain numbers, so an id
 * changed here has to be changed there too.
 */
#include "trucks/t34_highschool/config.h"

// Static, because the constructor calls it to feed the base class before the object itself is
// ready. As an example of an item, the pan costs 0, 2502 and 8099 by level, cooks in 7, 5 and 3
// seconds and has 1, 2 and 3 places. A dish unlocks with the latest of its ingredients: dish 502
// needs item 6 from level 3 and item 0 from level 7, so it has level 7.
TruckTables T34_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Tikki Storage", "T34N_M_BGCabbageTikki.png", 7, {0, 3299}, {2, 4}},
        {1, "Bread Storage", "T34N_M_HDBread.png", 1, {0, 2999}, {4, 6}},
        {2, "Meat Raw", "T34N_M_HDTikkiRaw.png", 1, {0, 1701, 4499}, {5, 7, 9}},
        {3, "Chips", "T34N_M_HDChips.png", 5, {0, 3399}, {3, 5}},
        {4, "Pickles", "T34N_M_HDPickles.png", 13, {0, 2502}, {2, 4}},
        {5, "Cheese", "T34N_M_BGCheese.png", 15, {0, 3099}, {2, 4}},
        {6, "Bread Raw", "T34N_M_BGBreadRaw.png", 3, {0, 2699, 4501}, {5, 7, 9}},
        {7, "Oven", "T34N_M_HDOven.png", 1, {0, 2499, 7999}, {}, {6, 5, 4}, {20, 19, 18}, {1, 2, 3}},
        {8, "Waffle Machine", "T34N_M_WFMachine.png", 11, {0, 1999, 6401}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {9, "Pan", "T34N_M_HDPan.png", 1, {0, 2502, 8099}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {10, "Steamer", "T34N_M_BGSteamer.png", 3, {0, 2199, 6799}, {}, {7, 5, 3}, {20, 19, 17}, {1, 2, 3}},
        {11, "Blender", "T34N_M_WMBlender.png", 1, {0, 2402, 7199}, {}, {6, 5, 4}, {20, 19, 17}, {1, 2, 3}},
        {12, "Bagel Plate", "T34N_M_BGPlate.png", 3, {0, 1699, 5501}, {}, {}, {}, {1, 2, 3}},
        {13, "HotDog Plate", "T34N_M_HDPlate.png", 1, {0, 1799, 6001}, {}, {}, {}, {1, 2, 3}},
        {14, "Waffle Plate", "T34N_M_WFPlate.png", 11, {0, 1701, 4199}, {5, 7, 9}},
        {15, "Juice Glass", "T34N_M_JuiceGlass.png", 1, {0, 1799, 4502}, {6, 8, 10}},
        {16, "Lemon", "T34N_M_WMLemon.png", 19, {0, 2599}, {5, 6}},
        {17, "Sauce", "T34N_M_WFSauce.png", 17, {0, 2802}, {4, 6}},
        {18, "Straw", "T34N_M_WMStraw.png", 9, {0, 2302}, {4, 5}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Bagel", "T34N_CP_Bagel.png", 3, {6}},
        {502, "Bagel With Cabbage", "T34N_CP_BagelCabbage.png", 7, {6, 0}},
        {503, "Bagel With Cabbage And Cheese", "T34N_CP_BagelCabbageCheese.png", 15, {6, 5, 0}},
        {504, "Bagel With Cheese", "T34N_CP_BagelCheese.png", 15, {6, 5}},
        {505, "HotDog", "T34N_CP_HotDog.png", 1, {2, 1}},
        {506, "HotDog With Chips", "T34N_CP_HotDogChips.png", 5, {2, 1, 3}},
        {507, "HotDog With Pickles", "T34N_CP_HotDogPickles.png", 13, {2, 1, 4}},
        {508, "HotDog With Chips And Pickles", "T34N_CP_HotDogChipsPickles.png", 13, {2, 1, 3, 4}},
        {509, "Waffle", "T34N_CP_Waffle.png", 11, {14}},
        {510, "Waffle With Sauce", "T34N_CP_WaffleSauce.png", 17, {14, 17}},
        {511, "WaterMelon Juice", "T34N_CP_WMJuice.png", 1, {15}},
        {512, "WaterMelon Juice With Lemon", "T34N_CP_WMJuiceLemon.png", 19, {15, 16}},
        {513, "WaterMelon Juice With Lemon And Straw", "T34N_CP_WMJuiceLemonStraw.png", 19, {15, 18, 16}},
        {514, "WaterMelon Juice With Straw", "T34N_CP_WMJuiceStraw.png", 9, {15, 18}},
    };
    // This string and the next two hold thirty digits each, in groups of ten; a digit left out
    // would shift those after it.
    t.keys = "0122112021 1212121012 1221121122";
    t.extraShifts = "0100000000 0001000000 0000000001";
    t.hardLevels = "0000000200 0003003003 0003303003";
    t.levels = levels;
    // Levels 1, 3 and 11 are those at which the hot dog, the bagel and the waffle unlock, the
    // dishes that the plan has tutorials for.
    t.lessons = {{1, "5 11"}, {3, "1"}, {11, "9"}};
    t.unknownName = "";
    t.unlockLevelsOnce = true;
    return t;
}
