#pragma once

#include "foundation/windows/window.h"
#include "results/won_level_feeds.h"

// The level is won: the player sees the stars and coins that it brought, and goes on to the next one.
class LevelComplete : public Window {
public:
    struct Gain {
        int coins = 0;  // earned in the level
        int best = 0;   // earned there before
        int paid = 0;   // only what is more than before; an extra shift is played once, and pays in full
        int stars = 0;
        bool key = false;  // the level has just given its key
        std::vector<EventItem> eventItems;
    };

    // Saves everything that the won level changes, as one.
    static Gain LevelValues(int coins);

    explicit LevelComplete(const Gain&);

private:
    void addStars(int earned);
    void addRow(float y, const char* caption, int coins);
    void addEventCollectCounter(const EventItem&, int place);
    void next();
};
