/*
 * Keeps three rows in the settings, a kind and a done flag for each, under the caller's two keys
 * with the row from 0 appended. Nothing is cached, so every read goes back to the settings.
 */
#include "events/daily_tasks/daily_rows.h"

#include "engine/engine.h"
#include "engine/random.h"

#include <algorithm>
#include <numeric>
#include <string>
#include <vector>

void DailyRows::draw() const {
    const OneFlush together;
    std::vector<int> drawn(static_cast<std::size_t>(kinds));
    std::iota(drawn.begin(), drawn.end(), 0);
    shuffle(drawn);
    // The first three of a shuffled 0 to kinds - 1 can't repeat, which needs at least three kinds.
    for (int row = 0; row < count; ++row) {
        settings().setBool(doneKey + std::to_string(row), false);
        setKind(row, drawn[static_cast<std::size_t>(row)]);
    }
}

int DailyRows::kind(int row) const {
    // Callers index tables with this: of 8 kinds, a stored 9 reads as 7.
    return std::clamp(settings().getInt(kindKey + std::to_string(row)), 0, kinds - 1);
}

void DailyRows::setKind(int row, int kind) const {
    settings().setInt(kindKey + std::to_string(row), kind);
    settings().flush();
}

bool DailyRows::done(int row) const { return settings().getBool(doneKey + std::to_string(row)); }

void DailyRows::markDone(int row) const {
    settings().setBool(doneKey + std::to_string(row), true);
    settings().flush();
}

int DailyRows::doneCount() const {
    int finished = 0;
    for (int row = 0; row < count; ++row) finished += done(row);
    return finished;
}
