/*
 * Fills the tables that describe truck 23 to the game: what can be bought and upgraded, which
 * dishes customers may order, and when each unlocks. The T23_PTCfg constructor calls menu() once
 * and hands the result to its base class. Item ids are the thread between the tables: dishes list
 * them as ingredients, and the kitchen's rows name the same numbers, so changing an id here means
 * changing it there too.
 */
#include "trucks/t23_halloween/config.h"

// The length of a cost list gives the number of upgrade levels, and the other lists of that item
// keep the same length: Pan has two costs, so two cooking times, 5 and 3. A first cost of 0 makes
// the starting level free. A dish unlocks with its latest ingredient: 503 needs items 5, 7 and 9,
// unlocked at 1, 5 and 10, hence 10. Dishes 510, 514 and 518 share the ingredient list {8}; only
// the kitchen's recipes tell one, two and three sponges apart.
TruckTables T23_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Sausage Plate", "T23N_I_SausagePlate.png", 3, {0, 2001, 10002}, {}, {}, {}, {1, 2, 3}},
        {1, "Oven", "T23N_I_PumpkinOven.png", 1, {0, 2999, 12001}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {2, "Mocktail Machine", "T23N_I_MocktailMachine.png", 1, {0, 3002, 14999}, {}, {7, 5, 3}, {0, 0, 0}, {1, 2, 3}},
        {3, "Pumpkin Plate", "T23N_I_PumpkinPlate.png", 1, {0, 1999, 10998}, {}, {}, {}, {1, 2, 3}},
        {4, "Sausage Raw", "T23N_I_SausageERaw.png", 3, {0, 1998, 3998}, {5, 7, 9}},
        {5, "Pumpkin Raw", "T23N_I_PumpkinRaw.png", 1, {0, 1501, 4498}, {7, 9, 11}},
        {6, "Cream Machine", "T23N_I_CakeCreamMachine.png", 12, {0, 2998, 7998}, {}, {5, 3, 2}, {0, 0, 0}, {1, 2, 3}},
        {7, "Noodles", "T23N_I_PumpkinNoodles.png", 5, {0, 1798, 3502}, {3, 5, 7}},
        {8, "Cake Storage", "T23N_I_CakeRaw.png", 9, {0, 2502, 4002}, {7, 9, 11}},
        {9, "Sauce", "T23N_I_PumpkinSauce.png", 10, {0, 1498, 2799}, {2, 4, 6}},
        {10, "Dip", "T23N_I_SausageDip.png", 7, {0, 2002, 4001}, {2, 4, 6}},
        {11, "Cream", "T23N_I_CakeCream.png", 12, {0, 1799, 5001}, {2, 4, 6}},
        {12, "Cheese", "T23N_I_SausageCheese.png", 15, {0, 2201, 4498}, {3, 5, 7}},
        {13, "Strawberry", "T23N_I_CakeStrawberry.png", 19, {0, 1901, 5002}, {1, 3, 5}},
        {14, "Kiwi", "T23N_I_PumpkinKiwi.png", 17, {0, 1801}, {3, 5}},
        {15, "Glass", "T23N_I_MocktailGlass.png", 1, {0, 2499, 4999}, {7, 9, 11}},
        {16, "Pan", "T23N_I_SausagePan.png", 3, {0, 6002}, {}, {5, 3}, {20, 19}, {1, 2}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Pumpkin", "T23N_R_Pumkin.png", 1, {5}},
        {502, "Pumpkin With Noodles", "T23N_R_PumkinNoodles.png", 5, {5, 7}},
        {503, "Pumpkin With Noodles And Sauce", "T23N_R_PumkinNoodlesSauce.png", 10, {5, 7, 9}},
        {504, "Pumpkin With Noodles And Kiwi", "T23N_R_PumkinNoodlesKiwi.png", 17, {5, 7, 14}},
        {505, "Mocktail", "T23N_R_Mocktail.png", 1, {15}},
        {506, "Sausage", "T23N_R_Sausage.png", 3, {4}},
        {507, "Sausage With Dip", "T23N_R_SausageDip.png", 7, {4, 10}},
        {508, "Sausage With Cheese", "T23N_R_SausageCheese.png", 15, {4, 12}},
        {509, "Sausage With Dip And Cheese", "T23N_R_SausageBoth.png", 15, {4, 10, 12}},
        {510, "Cake", "T23N_R_Cake1.png", 9, {8}},
        {511, "Cake With Cream", "T23N_R_Cake1Cream.png", 12, {8, 11}},
        {512, "Cake With Strawberry", "T23N_R_Cake1Straw.png", 19, {8, 13}},
        {513, "Cake With Cream And Strawberry", "T23N_R_Cake1Combo.png", 19, {8, 11, 13}},
        {514, "Cake", "T23N_R_Cake2.png", 9, {8}},
        {515, "Cake With Cream", "T23N_R_Cake2Cream.png", 12, {8, 11}},
        {516, "Cake With Strawberry", "T23N_R_Cake2Straw.png", 19, {8, 13}},
        {517, "Cake With Cream And Strawberry", "T23N_R_Cake2Combo.png", 19, {8, 11, 13}},
        {518, "Cake", "T23N_R_Cake3.png", 9, {8}},
        {519, "Cake With Cream", "T23N_R_Cake3Cream.png", 12, {8, 11}},
        {520, "Cake With Strawberry", "T23N_R_Cake3Straw.png", 19, {8, 13}},
        {521, "Cake With Cream And Strawberry", "T23N_R_Cake3Combo.png", 19, {8, 11, 13}},
    };
    t.keys = "0010120110 0101001010 0010100101 2002101102";
    t.extraShifts = "0000100000 1000000000 0000000001 0100000000";
    t.levels = levels;
    // Levels 1, 3 and 9 are where dishes 501 and 505, then 506, then 510 unlock, the same dishes
    // that the tutorials in the kitchen plan introduce.
    t.lessons = {{1, "1 5"}, {3, "6"}, {9, "10"}};
    t.unknownName = "";
    return t;
}
