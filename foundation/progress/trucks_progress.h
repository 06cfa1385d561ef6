#pragma once

// How far the player has come on every truck: what is unlocked, levels, stars and scores. All of it is saved at
// once. Trucks are named by their id, levels count from 1, sub-levels from 1 to 3.

int getTruckStatus(int truck);  // 1 unlocked, 0 locked
void setTruckStatus(int truck, int status);
int getTruckLevels(int truck);  // how many it has

// The highest level that may be played. It never falls, and never passes the truck's last one.
int getReachLevel(int truck);
void setReachLevel(int truck, int level);

// A worse result never takes a star away.
int getNumberOfStar(int truck, int level);
void setNumberOfStar(int truck, int level, int stars);

// The best score, kept under two names.
int getTruckLevelScore(int truck, int level, int subLevel);
void setTruckLevelScore(int truck, int level, int subLevel, int score);
int getTruckLevelScoreNew(int truck, int level, int subLevel);
void setTruckLevelScoreNew(int truck, int level, int subLevel, int score);

// How far the map's animation of a level's key has got. Kept for the day when the map has one.
int getIsKeyAnimDone(int truck, int level);
void setKeyAnimDone(int truck, int level, int state);

// How many levels come before this truck's first one in play order.
int getLevelNumPref(int truck);
// What unlocking the truck before its time costs, in diamonds.
int getEarlyUnlockDaimond(int truck);
