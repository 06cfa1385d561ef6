#pragma once

#include <string>
#include <vector>

// Something that a won level brought for an event.
struct EventItem {
    std::string picture;
    int amount = 0;

    bool operator==(const EventItem&) const = default;
};

// Gives every event its share of the level that was just won, and returns what the results show of it.
std::vector<EventItem> feedEvents();
