/*
 * Fills the tables of the Baby shower truck: the items with their upgrades, the dishes made from
 * them, and the settings for its levels. Dishes refer to items by id, and the stations of the
 * truck use the same item and dish numbers, so a number can't be changed here alone.
 */
#include "trucks/t27_babyshower/config.h"

// Static because the constructor calls it for the argument of its base class, before the object
// itself is ready to use.
TruckTables T27_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Waffle Plate", "T27N_I_WFPlate.png", 1, {0, 1799, 5999}, {}, {}, {}, {1, 2, 3}},
        {1, "Juice Machine", "T27N_I_JuiceMaker.png", 1, {0, 2499, 8999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {2, "Waffle Maker", "T27N_I_WFMaker.png", 1, {0, 2002, 9999}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Tiki Raw", "T27N_I_WFTikkiRaw.png", 1, {0, 1801, 3001}, {8, 10, 12}},
        {4, "Donut Plate", "T27N_I_DonutPlate.png", 3, {0, 1802, 6999}, {}, {}, {}, {1, 2, 3}},
        {5, "Fryer", "T27N_I_DonutFryer.png", 3, {0, 1999, 11001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {6, "Donut Raw", "T27N_I_DonutRaw.png", 3, {0, 2001, 2999}, {5, 7, 8}},
        {7, "Glass", "T27N_I_JuiceGlass.png", 1, {0, 1799, 5001}, {8, 10, 12}},
        {8, "Waffle Raw", "T27N_I_WFRaw.png", 1, {0, 1499, 3499}, {2, 4, 6}},
        {9, "Ice Cream", "T27N_I_WFIcecream.png", 5, {0, 1501, 3501}, {4, 6, 8}},
        {10, "Cream1", "T27N_I_DonutCream1.png", 7, {0, 2501}, {5, 7}},
        {11, "Jelly", "T27N_I_FruitJelly.png", 10, {0, 2999}, {5, 7}},
        {12, "Pineapple", "T27N_I_FruitPineapple.png", 12, {0, 3001}, {5, 7}},
        {13, "Cream2", "T27N_I_DonutCream2.png", 14, {0, 3499}, {5, 7}},
        {14, "Blueberry", "T27N_I_WFBlueberry.png", 15, {0, 1999}, {5, 7}},
        {15, "Grapes", "T27N_I_FruitGrapes.png", 17, {0, 3499}, {5, 7}},
        {16, "Strawberry", "T27N_I_WFStrawberry.png", 9, {0, 998, 2502}, {8, 10, 12}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Waffle", "T27N_R_WF.png", 1, {3, 8}},
        {502, "Waffle With Ice Cream", "T27N_R_WFICream.png", 5, {3, 8, 9}},
        {503, "Waffle With Strawberry", "T27N_R_WFStrawberry.png", 9, {3, 8, 16}},
        {504, "Waffle With Ice Cream And Blueberry", "T27N_R_WFIcreamBlueberry.png", 15, {3, 8, 9, 14}},
        {505, "Juice", "T27N_R_Juice.png", 1, {7}},
        {506, "Donut", "T27N_R_Donut.png", 3, {6}},
        {507, "Donut With Cream1", "T27N_R_DonutCream1.png", 7, {6, 10}},
        {508, "Donut With Cream2", "T27N_R_DonutCream2.png", 14, {6, 13}},
        {509, "Donut With Cream1 And Cream2", "T27N_R_DonutCream12.png", 14, {6, 13, 10}},
        {510, "Jelly", "T27N_R_FJelly.png", 10, {11}},
        {511, "Pineapple", "T27N_R_FPineaaple.png", 12, {12}},
        {512, "Jelly And\u00A0Pineapple", "T27N_R_FJellyPineaaple.png", 12, {11, 12}},
        {513, "Grapes", "T27N_R_FGrapes.png", 17, {15}},
        {514, "Grapes And Pineapple", "T27N_R_FGrapesPineapple.png", 17, {15, 12}},
        {515, "Grapes And Jelly", "T27N_R_FGrapesJelly.png", 17, {15, 11}},
        {516, "Jelly And Pineapple And Grapes", "T27N_R_FAll.png", 17, {15, 11, 12}},
    };
    t.keys = "0012211021 1202121012 0121021122";
    t.extraShifts = "0010000000 0000000010 0000000010";
    t.hardLevels = "0000000030 0303030303 0030303003";
    t.levels = levels;
    // The numbers 1, 3 and 10 are the levels at which waffle, donut and jelly unlock, the dishes
    // that have tutorials in stations.cpp; move them together with the unlock levels.
    t.lessons = {{1, "1 5"}, {3, "6"}, {10, "10"}};
    return t;
}
