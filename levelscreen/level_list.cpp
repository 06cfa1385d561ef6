/*
 * Lays the levels out as buttons in rows of four, level 1 at the top left, inside an upright
 * scroll view. Each tile is drawn once from its LevelState; afterwards choose() moves just the
 * mark and the view. A tap is passed to the callback given to the constructor, which decides what
 * to do, for locked levels as well.
 */
#include "levelscreen/level_list.h"

#include "engine/widgets.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "leveldata/trucks.h"
#include "levelscreen/level_state.h"

#include <algorithm>
#include <string>

namespace {

constexpr int inRow = 4;
constexpr float rowHeight = 140;
constexpr int toBeWon = 90;  // a key that the level still hides is seen through

// The order decides which look wins: a lock hides all else, and an extra shift comes before a hard
// level.
std::string tilePicture(const LevelState& state) {
    if (!state.open) return "LevelTileLocked.png";
    if (state.extraShift) return "LevelTileExtra.png";
    if (state.hard) return "LevelTileHard.png";
    return state.next ? "LevelTileNext.png" : "LevelTile.png";
}

void addStars(Node* tile, int stars) {
    constexpr float distance = 31;
    // At least three places are shown, and more if more stars were won. Three stand at -31, 0 and
    // 31 from the middle.
    const int places = std::max(stars, 3);
    for (int i = 0; i < places; ++i) {
        const float fromMiddle = static_cast<float>(i) - static_cast<float>(places - 1) / 2;
        MSSprite* const star = createTPSprite(tile, i < stars ? "LevelStar.png" : "LevelStarBack.png",
                                              {tile->size().width / 2 + distance * fromMiddle, 28});
        star->setScale(0.29f);
    }
}

}  // namespace

LevelList::LevelList(Size size, Tapped tapped) : tapped_(std::move(tapped)) {
    setSize(size);
    const int levels = getTruckLevels(RunningTruck);
    // Rounds up, so that a last row that isn't full still gets its height: 9 levels make (9 + 3) /
    // 4 = 3 rows.
    const int rows = (levels + inRow - 1) / inRow;
    // Never lower than the view, so a short list starts at the top instead of the bottom.
    const Size all{size.width, std::max(size.height, static_cast<float>(rows) * rowHeight)};
    view_ = add(std::make_unique<ScrollView>(size, all, ScrollView::Direction::Upright));
    mark_ = createTPSprite(view_->content(), "LevelTileChosen.png", {});
    for (int level = 1; level <= levels; ++level) {
        const auto column = static_cast<float>((level - 1) % inRow);
        const auto row = static_cast<float>((level - 1) / inRow);
        // Rows count downwards while y grows upwards. At a width of 680, level 6 is in column 1
        // and row 1, thus at x = 170 * 1.5 = 255 and 210 below the top.
        const Vec2 at{size.width / inRow * (column + 0.5f), all.height - rowHeight * (row + 0.5f)};
        // Added in the order of levels, because tile() finds level n at index n - 1.
        tiles_.push_back(addTile(levelState(level), at));
    }
}

Node* LevelList::addTile(const LevelState& state, Vec2 at) {
    auto made = std::make_unique<Button>(getSpriteFrame(tilePicture(state)),
                                         [this, level = state.level] { tapped_(level, tile(level)); });
    Button* const tile = view_->content()->add(std::move(made));
    tile->setPosition(at);
    const Size size = tile->size();
    writeText(tile, std::to_string(shownLevel(state.level)), {size.width / 2, state.open ? 74.0f : 28.0f},
              {.font = fonts::title,
               .size = state.open ? 44.0f : 30.0f,
               .box = {90, 46},
               .colour = {},
               .outline = {52, 60, 92},
               .outlineWidth = 2});
    // A locked tile ends here, with its number small and low, beneath the lock.
    if (!state.open) return tile;
    addStars(tile, state.stars);
    MSSprite* const key = createTPSprite(tile, "LevelKey.png", {size.width - 10, size.height - 12}, 1);
    key->setScale(0.6f);
    key->setOpacity(state.key ? 255 : toBeWon);
    if (state.next) tile->run(forever(seq(wait(1.2f), jump(9, 0.3f), jump(4, 0.2f))));
    return tile;
}

void LevelList::choose(int level, float seconds) {
    const Vec2 at = tile(level)->position();
    mark_->setPosition(at);
    // Puts the tile at half the view's height: in a view 416 high, a tile at y = 500 asks for an
    // offset of 292.
    view_->scrollTo({0, at.y - size().height / 2}, seconds);
}
