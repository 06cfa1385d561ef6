/*
 * Fills the tables of truck 15: the kitchen items with their upgrades, the dishes made from them,
 * and the settings that go with its levels. Dishes refer to items by id, and the lessons and the
 * level table refer to dishes by their id less 500, so these numbers have to change together. The
 * result goes to the base class when the configuration is constructed.
 */
#include "trucks/t15_underwater/config.h"

// Must be static, because the constructor calls it to get the argument for its base class, when
// there is no finished object to call it on.
TruckTables T15_PTCfg::menu() {
    constexpr const char* crabMaker = "Lemony Hummus Crab Maker";
    // Lists of an item are read by upgrade level and have to be equally long where they are
    // filled. The Griller at its second level costs 2244, cooks in 5 seconds, burns after 19 and
    // has 2 places; the first level costs 0 for every item. A dish unlocks at the highest unlock
    // level among its ingredients: 509 needs items 7, 12 and 11, which unlock at 3, 7 and 15, so
    // it has 15. Moving an item's unlock level means moving its dishes as well.
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Mocktail Maker", "T15N_I_MocktailMaker.png", 1, {0, 1836, 8160}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {1, "Griller", "T15N_I_ShipsGrill.png", 3, {0, 2244, 8670}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, crabMaker, "T15N_I_LemonyMaker.png", 1, {0, 2040, 9180}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Cream", "T15N_I_ShipsCream.png", 7, {0, 2244, 6630}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Star Fish", "T15N_I_MixdishStarFish.png", 19, {0, 4080}, {3, 5}},
        {5, "Fish", "T15N_I_MixdishFish.png", 1, {0, 3570}, {3, 5}},
        {6, "Capsicum", "T15N_I_LemonyCapsicum.png", 13, {0, 4080}, {4, 6}},
        {7, "Bread Raw", "T15N_I_ShipsBreadRaw.png", 3, {0, 1428, 4080}, {7, 9, 11}},
        {8, "Octopus", "T15N_I_MixdishOctopus.png", 10, {0, 3060}, {3, 5}},
        {9, "Chickpeas", "T15N_I_LemonyRaw.png", 1, {0, 1836, 4896}, {7, 9, 11}},
        {10, "Salad", "T15N_I_LemonySalad.png", 5, {0, 3570}, {4, 6}},
        {11, "Cheese", "T15N_I_ShipsCheese.png", 15, {0, 1224, 3366}, {3, 5, 7}},
        {12, "Salmon Storage", "T15N_I_ShipsSalmonStorage.png", 7, {0, 1530, 3570}, {2, 4, 6}},
        {13, "Broccoli", "T15N_I_LemonyBroccoli.png", 1, {0, 2550}, {10, 12}},
        {14, "Ships Plate", "T15N_I_ShipsPlate.png", 3, {0, 2040, 6630}, {}, {}, {}, {1, 2, 3}},
        {15, "Lemony Hummus Crab Plate", "T15N_I_LemonyPlate.png", 1, {0, 2040, 6120}, {}, {}, {}, {1, 2, 3}},
        {16, "Glass", "T15N_I_MocktailGlass.png", 1, {0, 2448, 5610}, {7, 9, 11}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Lemony Hummus Crab", "T15N_R_Lemony.png", 1, {9}},
        {502, "Lemony Hummus Crab With Salad", "T15N_R_LemonySalad.png", 5, {9, 10}},
        {503, "Lemony Hummus Crab With Broccoli", "T15N_R_LemonyBroccoli.png", 1, {9, 13}},
        {504, "Lemony Hummus Crab With Salad And Capsicum", "T15N_R_LemonySaladCapsi.png", 13, {9, 10, 6}},
        {505, "Lemony Hummus Crab With Broccoli And Capsicum", "T15N_R_LemonyBroccoliCapsi.png", 13, {9, 13, 6}},
        {506, "Mocktail Floats", "T15N_R_Mocktail.png", 1, {16}},
        {507, "Ships", "T15N_R_Ships.png", 3, {7}},
        {508, "Ships With Salmon", "T15N_R_ShipsSalmon.png", 7, {7, 12}},
        {509, "Ships With Salmon And Cheese", "T15N_R_ShipsSalmonCheese.png", 15, {7, 12, 11}},
        {510, "Star Fish", "T15N_R_MStar.png", 19, {4}},
        {511, "Fish", "T15N_R_MFish.png", 1, {5}},
        {512, "Octopus", "T15N_R_MOctopus.png", 10, {8}},
        {513, "Fish And Star Fish", "T15N_R_MFishStar.png", 19, {5, 4}},
        {514, "Octopus And Star Fish", "T15N_R_MOctopusStar.png", 19, {8, 4}},
        {515, "Fish And Octopus", "T15N_R_MOctopusFish.png", 10, {5, 8}},
        {516, "Fish And Octopus And Star Fish", "T15N_R_MAll.png", 19, {5, 8, 4}},
    };
    // This string and the next two have forty digits each, in groups of ten, as many as the first
    // numbers in the level table, which run from 1 to 40.
    t.keys = "0000000000 0000000000 0000000000 0000000000";
    t.extraShifts = "0010000000 0100000000 0001000000 0010000000";
    t.hardLevels = "0000000300 3000030000 0000030000 0300030030";
    // Pairs a level with the dishes taught there, written as in the level table. At 1 these are
    // 501, 511 and 506, at 3 dish 507 and at 7 dish 508, and each of them unlocks at just that
    // level.
    t.lessons = {{1, "1 11 6"}, {3, "7"}, {7, "8"}};
    t.unknownName = "";
    // Defined in levels.cpp. Only a view is passed on, and the text behind it is a literal that
    // lasts as long as the program.
    t.levels = levels;
    return t;
}
