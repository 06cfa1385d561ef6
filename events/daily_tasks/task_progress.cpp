/*
 * Builds a card with an icon and a live count for each of today's tasks. It only reads the task
 * state, and the parent that is passed in holds the card.
 */
#include "events/daily_tasks/task_progress.h"

#include "events/daily_tasks/daily_tasks.h"
#include "events/widgets/count_bar.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"

Node* DailyTaskCreate(Node* parent, Vec2 at) {
    SC9Sprite* const card = createSC9Sprite(parent, "Sc9Pop_Common_BackIMG2.png", at);
    card->setScale9PrefSize({220, 250});
    writeText(card, "Daily Task", {110, 220}, {.font = fonts::title, .size = 30, .box = {190, 36}});
    for (int row = 0; row < DailyRows::count; ++row) {
        // From the top down the rows lie at 166, 104 and 42, within a card 250 high.
        const float y = 166 - 62 * static_cast<float>(row);
        AdjustScale1(createTPSprite(card, taskInRow(row).icon, {42, y}), 52);
        // The coins may still be doubled.
        writeLiveText(card, {142, y}, {.size = 28, .box = {130, 34}},
                      [row] { return countText(taskProgress(row), taskInRow(row).target); });
    }
    return card;
}
