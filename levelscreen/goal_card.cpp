/*
 * Draws the title, an optional key, an optional kind of level and then one row per goal, from top
 * to bottom. The state supplies the heading, while the goals come from LevelGoalType and
 * LevelGoalValue, so these must be filled for the same level before show() is called.
 */
#include "levelscreen/goal_card.h"

#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "leveldata/goals.h"
#include "leveldata/trucks.h"
#include "levelscreen/level_state.h"

namespace {

constexpr Colour brown{127, 62, 50};
constexpr Colour pink{214, 52, 140};

// An extra shift takes precedence when both flags are set. An empty text means that no line is
// drawn and the goals get its room.
const char* kindOf(const LevelState& state) {
    if (state.extraShift) return "Extra Shift";
    return state.hard ? "Hard Level" : "";
}

}  // namespace

GoalCard::GoalCard(Size size) { setSize(size); }

void GoalCard::show(const LevelState& state) {
    // The card is drawn anew for each choice; without this the old rows would stay underneath.
    removeChildren();
    const float middle = size().width / 2;
    float y = size().height - 28;
    writeText(this, getLevelTitle(state.level, state.subLevel()), {middle, y},
              {.font = fonts::title, .size = 42, .box = {196, 44}, .colour = brown});
    if (state.givesKey()) createTPSprite(this, "LevelKey.png", {size().width - 30, y})->setScale(0.7f);
    if (const std::string kind = kindOf(state); !kind.empty()) {
        y -= 38;
        writeText(this, kind, {middle, y}, {.size = 30, .box = {240, 32}, .colour = pink, .bold = true});
    }
    constexpr float icon = 44;
    constexpr float rowHeight = 50;
    const float below = y - 22;  // the rows stand in the middle of what is left
    // Centre of the first row. At a height of 240 without a kind, below is 190; two rows then
    // stand at (190 + 100) / 2 - 25 = 120 and at 70, evenly around 95.
    y = (below + rowHeight * static_cast<float>(LevelGoalType.size())) / 2 - rowHeight / 2;
    for (std::size_t i = 0; i < LevelGoalType.size(); ++i) {
        const int kind = LevelGoalType[i];
        const int amount = i < LevelGoalValue.size() ? LevelGoalValue[i] : 0;
        AdjustScale1(createTPSprite(this, getGoalIconImageName(kind), {icon / 2 + 12, y}), icon);
        const float width = size().width - icon - 34;
        writeText(this, getGoalText(kind, amount), {icon + 24 + width / 2, y},
                  {.size = 34, .box = {width, 40}, .colour = brown, .across = Across::Left});
        y -= rowHeight;
    }
}
