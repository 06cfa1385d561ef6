/*
 * Supplies the tables from which the Honolulu truck is sold, upgraded and levelled, and finds the
 * second picture of a dish. menu() fills a TruckTables by value, which the constructor hands to
 * its base class. Dishes name their ingredients by the item ids of the same table, and the
 * kitchen's plan refers to the same item and dish ids, so a changed id has to change in both
 * places.
 */
#include "trucks/t35_honolulu/config.h"

TruckTables T35_PTCfg::menu() {
    TruckTables t;
    // Id, name, picture, unlock level; by upgrade level: cost, coins, seconds to cook and to burn, places.
    t.items = {
        {0, "Griller", "T35_M_ChickenGriller.png", 1, {0, 2602, 10002}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {1, "Juicer", "T35_M_PineappleJuicer.png", 1, {0, 2302, 6999}, {}, {6, 5, 4}, {0, 0, 0}, {1, 2, 3}},
        {2, "Pan", "T35_M_NoodlePan.png", 3, {0, 2499, 8998}, {}, {7, 5, 3}, {20, 19, 18}, {1, 2, 3}},
        {3, "Meat Raw", "T35_S_MeatRaw.png", 1, {0, 1698, 4499}, {8, 10, 12}},
        {4, "Pineapple Juice Glass", "T35_S_JuiceGlass.png", 1, {0, 1801, 3998}, {6, 8, 10}},
        {5, "Cooker", "T35_M_RiceCooker.png", 5, {0, 2499, 5502}, {}, {5, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {6, "Raw Noodle", "T35_S_NoodleRaw.png", 3, {0, 2698, 4499}, {8, 10, 12}},
        {7, "Pan", "T35_M_MusubiPan.png", 11, {0, 2002, 8002}, {}, {6, 4, 3}, {0, 0, 0}, {1, 2, 3}},
        {8, "Rice Bowl", "T35_S_RiceBowl.png", 5, {0, 1799}, {5, 7}},
        {9, "Musubi Plate", "T35_S_MusubiPlate.png", 11, {0, 1802, 4499}, {6, 8, 10}},
        {10, "Egg", "T35_S_Egg.png", 9, {0, 3399}, {3, 5}},
        {11, "Pineapple", "T35_S_Pineapple.png", 15, {0, 2499}, {2, 4}},
        {12, "Brocolli", "T35_S_Brocolli.png", 13, {0, 2602}, {2, 4}},
        {13, "Sausage", "T35_S_Sausage.png", 7, {0, 2599}, {3, 5}},
        {14, "Noodle Plate", "T35_S_NoodlePlate.png", 3, {0, 1501, 6002}, {}, {}, {}, {1, 2, 3}},
        {15, "Chicken Plate", "T35_S_ChickenPlate.png", 1, {0, 1798, 5998}, {}, {}, {}, {1, 2, 3}},
    };
    // Id, name, picture, unlock level, ingredients.
    t.dishes = {
        {501, "Noodles", "T35_R_Noodle.png", 3, {6}},
        {502, "Noodles With Sausage", "T35_R_NoodleSausage.png", 7, {6, 13}},
        {503, "Noodles With Brocolli", "T35_R_NoodleBrocolli.png", 13, {6, 12}},
        {504, "Noodles With Sausage And Brocolli", "T35_R_NoodleSausageBrocolli.png", 13, {6, 12, 13}},
        {505, "Chicken", "T35_R_Chicken.png", 1, {3}},
        {506, "Chicken With Rice", "T35_R_ChickenRice.png", 5, {3, 8}},
        {507, "Chicken With Egg", "T35_R_ChickenEgg.png", 9, {3, 10}},
        {508, "Chicken With Pineapple", "T35_R_ChickenPineapple.png", 15, {3, 11}},
        {509, "Chicken With Egg And Rice", "T35_R_ChickenEggRice.png", 9, {3, 10, 8}},
        {510, "Chicken With Egg And Pineapple", "T35_R_ChickenEggPineapple.png", 15, {3, 10, 11}},
        {511, "Chicken With Pineapple And Rice", "T35_R_ChickenRicePineapple.png", 15, {3, 11, 8}},
        {512, "Pineapple Juice", "T35_R_PineappleJuice.png", 1, {4}},
        {513, "Musubi", "T35_R_Musubi.png", 11, {9}},
    };
    t.keys = "0122112021 1212121012 1221121122";
    t.extraShifts = "0010000000 0000000001 0001000000";
    // Copies the keys, so it has to come after the line that sets them.
    t.hardLevels = t.keys;  // no level is marked
    t.levels = levels;
    // Pairs a level with the dishes taught there, written without their 500: level 1 has "5 12"
    // for dishes 505 and 512, level 11 has "13" for 513. Each level equals the unlock level of its
    // dishes above.
    t.lessons = {{1, "5 12"}, {3, "1"}, {5, "6"}, {11, "13"}};
    t.unknownName = "";
    return t;
}

std::string T35_PTCfg::getImageNameT(int id, int kind) const {
    constexpr int secondPicture = 2;
    std::string picture = getImageName(id);
    if (kind != secondPicture) return picture;
    // The first 'R' of a dish picture is the one after "T35_", so T35_R_Noodle.png becomes
    // T35_FR_Noodle.png. Pictures of items start with T35_M_ or T35_S_ and give an empty string.
    return picture.starts_with("T35_R_") ? picture.insert(picture.find('R'), "F") : "";
}
