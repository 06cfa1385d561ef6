/*
 * Passes one table to addStandIns, in which a row ties a picture's file name to a size, a shape
 * and a colour, some with a sign on top. The names must match those used by the screen's code,
 * such as the tiles in tilePicture.
 */
#include "levelscreen/connect_level_screen.h"

#include "engine/standins.h"

namespace {

using enum StandIn::Shape;

// LevelTileChosen.png is 20 larger both ways, which leaves a rim of 10 around a tile when both
// share a centre.
constexpr Size tile{124, 112};

const StandIn levelScreen[] = {
    {"LevelTile.png", tile, Round, {60, 140, 225, 255}},
    {"LevelTileNext.png", tile, Round, {86, 190, 74, 255}},
    {"LevelTileHard.png", tile, Round, {226, 66, 60, 255}},
    {"LevelTileExtra.png", tile, Round, {240, 92, 170, 255}},
    {"LevelTileLocked.png", tile, Round, {168, 160, 160, 255}, "🔒", "", 0.4f, {0.5f, 0.64f}},
    {"LevelTileChosen.png", {144, 132}, Round, {255, 214, 60, 255}},
    character("LevelLock.png", {48, 48}, "🔒", 0.95f),
    {"UpgradeDone.png", {20, 20}, Disc, {86, 190, 74, 255}},
    {"UpgradeToDo.png", {20, 20}, Disc, {205, 170, 130, 255}},
    {"UpgradeButton.png", {176, 54}, Round, {86, 190, 74, 255}},
    {"UpgradeButtonDiamond.png", {176, 54}, Round, {60, 140, 225, 255}},
    {"UpgradeButtonShort.png", {176, 54}, Round, {168, 160, 160, 255}},
    {"UpgradeMark.png", {38, 38}, Disc, {232, 72, 66, 255}, "", "!", 0.8f},
};

}  // namespace

void connectLevelScreen() { addStandIns(levelScreen); }
