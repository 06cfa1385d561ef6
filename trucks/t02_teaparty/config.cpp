/*
 * Builds the tables of the Tea party truck: items with three upgrade levels each, the dishes made
 * from them, and the settings that go with its twenty groups of levels. Pans, pot, plates and oven
 * carry times or places, while the things that end up in a dish carry the coins. Dishes therefore
 * list bread, meat or tea and not the equipment that prepares them. Lessons and level rows name a
 * dish by its place in the list.
 */
#include "trucks/t02_teaparty/config.h"

// The order of the dishes is not that of unlocking: the hot dog is fourth and available from level
// 1, the burger second and available from level 2. Inserting a dish anywhere but at the end would
// shift the numbers that the lessons and level rows use.
TruckTables T2_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "HotDog Pan", "T2_M_HotDogPan.png", 1, {0, 598, 1499}, {}, {5, 4, 3}, {20, 20, 20}, {1, 2, 3}},
        {1, "Burger Pan", "T2_M_BurgerPan.png", 2, {0, 697, 1799}, {}, {5, 4, 3}, {20, 20, 20}, {1, 2, 3}},
        {2, "Tea Pot", "T2_M_TeaJug.png", 1, {0, 699, 1799}, {}, {5, 4, 3}, {}, {1, 2, 3}},
        {3, "HotDog Plates", "T2_M_HotDogPlate.png", 1, {0, 498, 799}, {}, {}, {}, {1, 2, 3}},
        {4, "Burger Plates", "T2_M_BurgerPlate.png", 2, {0, 599, 898}, {}, {}, {}, {1, 2, 3}},
        {5, "HotDog Bread", "T2_S_HotDogBread.png", 1, {0, 497, 698}, {3, 4, 5}},
        {6, "Burger Bread", "T2_S_BurgerBread.png", 2, {0, 599, 798}, {3, 4, 5}},
        {7, "Sandwich Oven", "T2_M_SandwichOven.png", 12, {0, 798, 1998}, {}, {5, 4, 3}, {}, {1, 2, 3}},
        {8, "Sandwich Plate", "T2_M_SandwichPlate.png", 12, {0, 499, 898}, {5, 7, 9}},
        {9, "Raw Sausage", "T2_S_HotDogSauasage.png", 1, {0, 497, 798}, {5, 7, 9}},
        {10, "Raw Meat", "T2_S_BurgerMeat.png", 2, {0, 597, 899}, {5, 7, 9}},
        {11, "Tea", "T2_M_TeaCup.png", 1, {0, 298, 798}, {5, 7, 9}},
        {12, "Cream", "T2_S_HotDogCream.png", 4, {0, 199, 499}, {2, 3, 5}},
        {13, "Pickles", "T2_S_HotDogPickle.png", 9, {0, 399, 598}, {2, 3, 5}},
        {14, "Cabbage", "T2_S_BurgerCabage.png", 7, {0, 399, 598}, {2, 3, 5}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Tea", "T2_R_Tea.png", 1, {11}},
        {502, "Burger", "T2_R_Burger.png", 2, {10, 6}},
        {503, "Cabbage Burger", "T2_R_BurgerCabage.png", 7, {10, 6, 14}},
        {504, "HotDog", "T2_R_HotDog.png", 1, {9, 5}},
        {505, "Cream HotDog", "T2_R_HotDogCream.png", 4, {9, 5, 12}},
        {506, "HotDog Combo", "T2_R_HotDogCreamPickle.png", 9, {9, 5, 12, 13}},
        {507, "Sandwich", "T2_R_Sandwich.png", 12, {8}},
    };
    // This text and the next two have twenty digits each, written as two tens, as many as there
    // are groups of levels. A further group needs a digit in all three.
    t.keys = "0111211201 2011211211";
    t.extraShifts = "0000000010 0000000100";
    // The digits that are not zero stand at places 7, 10, 13, 15 and 18.
    t.hardLevels = "0000003003 0030300300";
    t.levels = levels;
    // "4" is the fourth dish, the hot dog, and "2" the burger, which unlocks at level 2.
    t.lessons = {{1, "4"}, {2, "2"}};
    return t;
}
