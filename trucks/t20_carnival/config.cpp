/*
 * Holds the upgrade prices and the menu of the Carnival truck, and joins them with the text of its
 * shifts. The config's constructor passes what menu() returns to its base class, so the function
 * is static and works without an instance. Dishes point to items by id, while the lessons and the
 * shifts point to dishes by their id less 500. Renumbering a dish therefore reaches into both
 * texts.
 */
#include "trucks/t20_carnival/config.h"

// As the tables stand, a dish unlocks with the last of its ingredients: 504 uses items 9, 5, 12
// and 10, which open at 1, 1, 9 and 5, so it opens at 9. The items with coins are exactly those
// that some dish lists. An item's lists can be shorter than three: Tacos Raw has two costs, 0 and
// 2499, and two coin values, 7 and 9.
TruckTables T20_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Pan", "T20N_M_Pan.png", 1, {0, 2199, 8002}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Tacos Plate", "T20N_M_TacosPlate.png", 1, {0, 2199, 6501}, {}, {}, {}, {1, 2, 3}},
        {2, "Grill", "T20N_M_Grill.png", 3, {0, 2199, 9002}, {}, {7, 5, 3}, {20, 19, 18}, {2, 3, 4}},
        {3, "BBQ Plate", "T20N_M_BBQPlate.png", 3, {0, 1802, 5999}, {}, {}, {}, {1, 2, 3}},
        {4, "Jug", "T20N_M_Jug.png", 1, {0, 2202, 7499}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {5, "Beef", "T20N_M_Beef.png", 1, {0, 1799, 3301}, {2, 4, 6}},
        {6, "Fryer", "T20N_M_Fryer.png", 15, {0, 2202, 5999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {7, "Paneer", "T20N_M_Panner.png", 3, {0, 1501, 3499}, {8, 10, 12}},
        {8, "Veggies", "T20N_M_Veg.png", 7, {0, 1299, 2998}, {7, 9, 11}},
        {9, "Tacos Raw", "T20N_M_Tacos.png", 1, {0, 2499}, {7, 9}},
        {10, "Cabbage", "T20N_M_Cabbage.png", 5, {0, 1998, 3001}, {5, 7, 9}},
        {11, "CornDog", "T20N_M_CornDogPlate.png", 15, {0, 2401}, {7, 9}},
        {12, "Chana", "T20N_M_Chana.png", 9, {0, 1999, 3201}, {5, 7, 9}},
        {13, "Glass", "T20N_M_Glass.png", 1, {0, 2201, 3998}, {6, 8, 10}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Tacos With Beef", "T20N_CP_TacosBeef.png", 1, {9, 5}},
        {502, "Tacos With Beef And Chana", "T20N_CP_TacosBeefChana.png", 9, {9, 5, 12}},
        {503, "Tacos With Beef And Cabbage", "T20N_CP_TacosBeefCabbage.png", 5, {9, 5, 10}},
        {504, "Tacos Combo", "T20N_CP_TacosCombo.png", 9, {9, 5, 12, 10}},
        {505, "Lemonade", "T20N_CP_Drink.png", 1, {13}},
        {506, "Paneer BBQ", "T20N_CP_PannerBBQ.png", 3, {7}},
        {507, "Veg BBQ", "T20N_CP_VegBBQ.png", 7, {8}},
        {508, "CornDog", "T20N_CP_CornDog.png", 15, {11}},
    };
    // Thirty digits in three groups of ten, a shape that the next two strings share.
    t.keys = "0101020102 1002122020 1212012111";
    t.extraShifts = "0000100000 0000100000 1000000000";
    t.hardLevels = "0000000330 3030300300 3030300013";
    // Level first, then orders written as in the shift text: a space parts customers and a plus
    // joins the dishes of one. The lessons repeat the opening orders of shifts 1.1, 3.1, 7.1 and
    // 15.1, where dishes 501 and 505, 506, 507 and 508 are new. So 8+5 is a corn dog with a
    // lemonade, and 15.1 begins with just that.
    t.lessons = {{1, "1 5"}, {3, "6"}, {7, "7+7"}, {15, "8+5"}};
    t.needHelp = {{20, 2}, {28, 1}, {29, 1}};
    t.unlockLevelsOnce = true;
    t.unknownName = "";
    // The text is defined in a source file of its own. It is a string literal, so views of it stay
    // valid for the whole run.
    t.levels = levels;
    return t;
}
