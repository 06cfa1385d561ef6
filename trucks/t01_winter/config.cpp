/*
 * Builds the tables of the Winter truck: what each item costs and yields per upgrade, which items
 * make up a dish, and which levels and lessons go with them. Dishes refer to items by id, while
 * lessons and level rows name a dish by its place in the dish list, so 2 means the second entry,
 * 502. The item ids are repeated as constants next to the stations, so renumbering here has to be
 * followed there.
 */
#include "trucks/t01_winter/config.h"

// Static because the constructor calls it for the base class's argument, before the object itself
// exists. In a row, an empty {} holds the place of a list the item lacks, so that later lists land
// in their column: the pan has no coins, but it has times and places.
TruckTables T1_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Eggs", "T0_S_Egg.png", 1, {0, 198}, {5, 7}},
        {1, "Egg Fry Plate", "T0_M_EggPlate.png", 1, {0, 298}, {}, {}, {}, {2, 4}},
        {2, "Pan", "T0_M_Pan.png", 1, {0, 397}, {}, {5, 3}, {20, 20}, {2, 4}},
        {3, "Juice Bowl", "T0_M_Jar.png", 1, {0, 599, 898}, {}, {5, 4, 3}, {}, {1, 2, 3}},
        {4, "Juice Glass", "T0_M_Glass.png", 1, {0, 498, 899}, {6, 8, 10}},
        {5, "Salad", "T0_S_Salad.png", 3, {0, 497}, {3, 5}},
        {6, "Sausage", "T0_S_Sausage.png", 5, {0, 698}, {2, 3}},
        {7, "Beans", "T0_S_Beans.png", 7, {0, 497}, {3, 5}},
        {8, "Spinach", "T0_S_Spinach.png", 8, {0, 598}, {2, 3}},
    };
    // Id, name, picture, unlock level, ingredients, plate.
    t.dishes = {
        {501, "Frozen Blue", "T0_R_Drink.png", 1, {4}},
        {502, "Egg Fry", "T0_R_Omlet.png", 1, {0}, 1},
        {503, "Egg Fry With Salad", "T0_R_OmletSalad.png", 3, {0, 5}, 1},
        {504, "Egg Fry With Sausage", "T0_R_OmletSaladSausage.png", 5, {0, 5, 6}, 1},
        {505, "Egg Fry With Beans", "T0_R_OmletBeans.png", 7, {0, 7}, 1},
        {506, "Egg Fry With Spinach", "T0_R_OmletBeansSpinach.png", 8, {0, 7, 8}, 1},
    };
    t.keys = "0000011122";
    t.levels = levels;
    // The first number matches a dish's unlock level: 3 goes with dish 3 (503, unlocked at 3), 5
    // with dish 4, 7 with dish 5 and 8 with dish 6. "2+2" is one customer who wants dish 2 twice.
    t.lessons = {{1, "2 1"}, {2, "2+2"}, {3, "3"}, {5, "4"}, {7, "5"}, {8, "6"}};
    t.keyStations = {3, 10};
    return t;
}
