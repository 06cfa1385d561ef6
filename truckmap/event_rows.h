#pragma once

#include <span>

class Hub;

// An event in the map's strip.
struct EventRow {
    int id;
    int identity;  // for its tutorial
    void (*open)(Hub&);
};

// From top to bottom. The strip shows those that the player knows.
std::span<const EventRow> eventRows();
