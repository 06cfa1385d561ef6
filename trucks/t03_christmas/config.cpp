/*
 * Builds the tables of the Christmas truck: items with their upgrade values, dishes made from
 * them, strings of digits, the level list and a lesson. The tables are joined by number. A dish
 * lists its ingredients by item id, and the level list names a dish by the last digit of its id.
 * The constructor hands the result of menu() to its base class, so menu() is static and works
 * before the object exists.
 */
#include "trucks/t03_christmas/config.h"

// A dish unlocks at the highest level among its ingredients: 504 uses items 5, 8 and 11, unlocked
// at 1, 5 and 10, so it opens at 10. Keep this when changing either table. Lists by upgrade level
// have three entries, the first costing 0. Empty braces hold the place of a list that does not
// apply, as for the Pizza Plate, so that the later ones stay in their column.
TruckTables T3_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Pizza Pan", "T3N_M_PizzaOven.png", 1, {0, 898, 3898}, {}, {5, 4, 3}, {18, 18, 15}, {1, 2, 3}},
        {1, "Cake Oven", "T3N_M_CakeOven.png", 1, {0, 998, 3799}, {}, {5, 4, 3}, {18, 18, 15}, {1, 2, 3}},
        {2, "Coffee Machine", "T3N_M_CoffeeMachine.png", 1, {0, 1399, 3498}, {}, {6, 4, 3}, {}, {1, 2, 3}},
        {3, "Pizza Plate", "T3N_M_PizzaPlate.png", 1, {0, 898, 3198}, {}, {}, {}, {1, 2, 3}},
        {4, "Cake Plate", "T3N_M_CakePLate.png", 1, {0, 799, 2998}, {}, {}, {}, {1, 2, 3}},
        {5, "Pizza Dough", "T3N_M_PizzaRaw.png", 1, {0, 898, 2699}, {7, 9, 11}},
        {6, "Cake Raw", "T3N_M_CakeRaw.png", 1, {0, 797, 2497}, {7, 9, 11}},
        {7, "Cake Cream", "T3N_M_CakeCream.png", 3, {0, 798, 2398}, {5, 7, 9}},
        {8, "Pizza Sauce", "T3N_M_PIzzaChutney.png", 5, {0, 899, 2199}, {5, 7, 9}},
        {9, "Cupcake Oven", "T3N_M_CupCakeOven.png", 18, {0, 998, 3497}, {}, {5, 4, 3}, {}, {1, 2, 3}},
        {10, "Cake Tree", "T3N_M_CakeTree.png", 8, {0, 918, 2198}, {4, 6, 8}},
        {11, "Pizza Chips", "T3N_M_PizzaChips.png", 10, {0, 998, 2197}, {4, 6, 8}},
        {12, "Cupcake Plate", "T3N_M_CupCake.png", 18, {0, 997, 2499}, {8, 10, 12}},
        {13, "Coffee Glass", "T3N_M_Coffee.png", 1, {0, 898, 2498}, {8, 10, 12}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Pizza", "T3N_R_Pizza.png", 1, {5}},
        {502, "Pizza With Sauce", "T3N_R_PizzaChutney.png", 5, {5, 8}},
        {503, "Pizza With Chips", "T3N_R_PizzaChips.png", 10, {5, 11}},
        {504, "Pizza Pack", "T3N_R_PizzaChutneyChips.png", 10, {5, 8, 11}},
        {505, "Coffee", "T3N_R_Coffee.png", 1, {13}},
        {506, "Cupcake", "T3N_R_Cupcake.png", 18, {12}},
        {507, "Cake", "T3N_R_Cake.png", 1, {6}},
        {508, "Cake With Cream", "T3N_R_Cream.png", 3, {6, 7}},
        {509, "Combo Cake", "T3N_R_CreamTree.png", 8, {6, 7, 10}},
    };
    // Thirty digits in three groups of ten, as many as there are levels in the list. The next two
    // strings have the same layout.
    t.keys = "0001101212 0111020120 1111012121";
    t.extraShifts = "0000001000 0100000000 1000000000";
    t.hardLevels = "0000003303 0000300000 0000003330";
    t.levels = levels;
    // These are also the first three orders of row 1.1: a pizza, a cake and a coffee.
    t.lessons = {{1, "1 7 5"}};
    return t;
}
