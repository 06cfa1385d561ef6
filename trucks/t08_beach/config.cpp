/*
 * Fills the tables for the beach truck: what can be bought and upgraded, which dishes exist, and
 * how the stages are set up. Items and dishes are tied together by id, and the stage rows come
 * from the separate levels text.
 */
#include "trucks/t08_beach/config.h"

// The ids here are a contract: dishes list item ids as ingredients, and the stations name the same
// item ids. A dish unlocks with its latest ingredient. Dish 504 needs items 6, 9 and 12, which
// unlock at 3, 11 and 7, so it unlocks at 11.
TruckTables T8_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Meat Raw", "T8N_M_MeatRaw.png", 1, {0, 1399, 2899}, {3, 5, 7}},
        {1, "Marshmellow Grill", "T8N_M_MarshGrill.png", 3, {0, 1999, 4999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Meat Grill", "T8N_M_MeatGrill.png", 1, {0, 1798, 4498}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Jug", "T8N_M_DrinkJug.png", 1, {0, 2499, 4799}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {4, "Marshmellow Plate", "T8N_M_MarshPlate.png", 3, {0, 1799, 4199}, {}, {}, {}, {1, 2, 3}},
        {5, "HotDog Palte", "T8N_M_HDPlate.png", 1, {0, 1598, 3799}, {}, {}, {}, {1, 2, 3}},
        {6, "Marshmellow Raw", "T8N_M_MarshRaw.png", 3, {0, 1198, 3199}, {7, 9, 11}},
        {7, "Bread", "T8N_M_Bread.png", 1, {0, 1398, 3598}, {7, 9, 11}},
        {8, "Onion", "T8N_M_Cheese.png", 9, {0, 1198, 3799}, {3, 5, 7}},
        {9, "Biscuit", "T8N_M_Biscuit.png", 11, {0, 1099, 3198}, {2, 4, 6}},
        {10, "Oven", "T8N_M_Oven.png", 16, {0, 1499, 4399}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {11, "Cabbage", "T8N_M_Cabbage.png", 5, {0, 1599, 2718}, {2, 4, 6}},
        {12, "Chocolate", "T8N_M_Chocolate.png", 7, {0, 998, 3499}, {2, 4, 6}},
        {13, "Moon Fill", "T8N_M_MFPlate.png", 16, {0, 1599, 3598}, {8, 10, 12}},
        {14, "Juice", "T8N_M_DrinkGlass.png", 1, {0, 1698, 3398}, {10, 12, 14}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Marsmellow", "T8N_CP_Marsh.png", 3, {6}},
        {502, "Marsmellow With Biscuit", "T8N_CP_MarshBiscuit.png", 11, {6, 9}},
        {503, "Marsmellow With Chocolate", "T8N_CP_MarshChocolate.png", 7, {6, 12}},
        {504, "Marsmellow Combo", "T8N_CP_MarshCombo.png", 11, {6, 9, 12}},
        {505, "HotDog", "T8N_CP_HDBread.png", 1, {0, 7}},
        {506, "HotDog With Cheese", "T8N_CP_HDBreadCheese.png", 9, {0, 7, 8}},
        {507, "HotDog With Cabbage", "T8N_CP_HDBreadCabbage.png", 5, {0, 7, 11}},
        {508, "HotDog Combo", "T8N_CP_HDCombo.png", 9, {0, 7, 8, 11}},
        {509, "Jingle Juice", "T8N_CP_Drink.png", 1, {14}},
        {510, "Item", "T8N_CP_MoonFill.png", 16, {13}},
    };
    // This string and the next two hold thirty digits each, in tens split by spaces, so keep the
    // count when changing one.
    t.keys = "0010121011 0212111011 0110012021";
    t.extraShifts = "0000010000 1000000000 1000000000";
    t.hardLevels = "0000300003 3000000330 0000300030";
    // The numbers are short dish ids, as in the level rows. Stage 1 teaches 505 and 509, stage 3
    // teaches 501 and stage 16 teaches 510, each at its unlock level.
    t.lessons = {{1, "5 9"}, {3, "1"}, {16, "10"}};
    t.unlockLevelsOnce = true;
    t.levels = levels;
    return t;
}
