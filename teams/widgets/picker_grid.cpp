/*
 * Lays pictures out on a single long row of a scrolling list and marks the picked one with a tick
 * and, if there is one, a backdrop. A tap calls choose() and then tells the owner; a call of
 * choose() from outside moves the marks silently.
 */
#include "teams/widgets/picker_grid.h"

#include "foundation/windows/ms_sprite.h"

PickerGrid::PickerGrid(const Look& look, int count, std::string (*picture)(int), std::function<void(int)> picked)
    : RowList(look.size), tickAt_(look.tickAt) {
    Node* const board = addRow(look.length);
    for (int number = 0; number < count; ++number) {
        // Rows count from the top while y grows upwards, hence the subtraction. With three
        // columns, number 7 lands in column 1 of row 2, both counted from 0.
        const Vec2 at{look.first.x + look.pitch.x * static_cast<float>(number % look.columns),
                      look.length - look.first.y - look.pitch.y * static_cast<float>(number / look.columns)};
        items_.push_back(createTPSprite(board, picture(number), at));
        items_.back()->setScale(look.scale);
        const auto pick = [this, number, picked] {
            choose(number);
            if (picked) picked(number);
        };
        onTap(items_.back(), pick, {.before = 0, .after = 0, .clicks = false});
    }
    tick_ = createTPSprite(board, look.tick, {});
    if (!look.backdrop.empty()) {
        backdrop_ = createTPSprite(board, look.backdrop, {}, -1);
        backdrop_->setScale(look.scale);
    }
    choose(0);
}

void PickerGrid::choose(int number) {
    // Kept even when the grid has no such picture, so a caller must not pass choice() to item()
    // unchecked.
    choice_ = number;
    if (number < 0 || number >= std::ssize(items_)) return;
    tick_->setPosition(item(number)->position() + tickAt_);
    if (backdrop_) backdrop_->setPosition(item(number)->position());
}
