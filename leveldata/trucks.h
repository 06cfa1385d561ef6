#pragma once

#include "leveldata/item.h"

#include <string>
#include <vector>

class TruckConfig;

// How the rest of the game asks about a truck without knowing its class. Functions without a truck among their
// arguments answer for the running one.

// The trucks' folder enters every truck when the program starts.
void addTruck(int truck, TruckConfig& (*config)());
TruckConfig& truckConfig(int truck);  // of the first truck for an unknown id

int getTruckIndex(int truck);  // its place in the play order, from 0

// A level's number as players read it: the levels of all trucks counted in play order.
int shownLevel(int level);
std::string getLevelTitle(int level, int subLevel);  // "Level 12-2"

// Makes a truck ready to be shown or played, and clears the record of the level's results.
void CMNCfgOnLevelScreen(int truck);
void CMNUpdateItemLevel();  // after an upgrade
const Item& CMNGetItemDetails(int item);
const Item& CMNGetItemDetailsWithTruck(int item, int truck);
std::string getItemName(int id);  // of an item or a dish, as is the picture
std::string getItemImageName(int id);

std::vector<int> getIngredients(int dish, bool withPlate = false);
int getActivityCoin(int dish);  // what the dish sells for, with its items as they are now

// Goals, customer timing and orders go to the globals that a level is played from.
void CMNSetLevelTarget(int level, int subLevel);
void CMNSetLevelTargetForChef(int truck, int level);  // of the level's last part, which the rival chef plays
void GenerateOrderAndTargetGlobal(int truck, int level, int subLevel);

// The level gives its key once it has more stars than this.
int CMNGetKeyIndex(int level, int truck);
int getLevelKeyIndex(int truck, int level);
std::vector<int> CMNGetKeyStations(int truck);  // global level numbers
int CMNGetExtraShiftIndex(int level);           // 1 for a level with an extra shift
// Whether it may be played: all levels up to the next key station have their three stars. `index` is the level's global
// number less one.
bool CMNGetExtraShiftEnable(int truck, int index);
// Whether the level has one that can be played now.
bool isExtraShiftDue(int truck, int level);
int CMNGetHardLevelIndex(int level);  // 3 for a hard one

// Enters what happens here at every launch.
void connectLevelData();
