#pragma once

#include "leveldata/item.h"

#include <string>
#include <string_view>
#include <vector>

struct Dish {
    int id = 0;
    std::string name;
    std::string picture;
    int unlockLevel = 0;
    std::vector<int> ingredients;  // items
    int plate = -1;                // the item it lies on, where that one counts among the ingredients
};

// Everything that makes one truck's menu and levels different from another's.
struct TruckTables {
    std::vector<Item> items;   // 0, 1, 2 ...
    std::vector<Dish> dishes;  // 501, 502 ...

    // One digit per level, in blocks of ten.
    std::string_view keys;         // the level gives its key once it has more stars than this
    std::string_view extraShifts;  // 1 where the level can be played once more after its third star
    std::string_view hardLevels;   // 3 marks a hard one

    // leveldata/level_rows.h tells how to read them.
    std::string_view levels;

    // A level that teaches must open with what its tutorials serve. One entry for each such level.
    struct Lesson {
        int level;
        std::string_view orders;
    };
    std::vector<Lesson> lessons;

    // Parts of levels whose goal is out of reach without a booster or a second chance, and is meant so.
    struct SubLevel {
        int level;
        int subLevel;
    };
    std::vector<SubLevel> needHelp;

    // The few ways in which trucks answer differently.
    std::string unknownName = "Item";
    bool unlockLevelsOnce = false;  // are saved at the first visit only
    int unownedItems = 0;           // so many at the end of the list only have a name: nobody buys or improves them
    std::vector<int> keyStations;   // global level numbers, when they aren't every tenth level
};
