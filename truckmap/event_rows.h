#pragma once

#include <span>

class Hub;

// An event in the map's strip.
struct EventRow {
    int id;
    int identity;  // for its tutorial
    void (*open)(Hub&);

    bool isListed() const;
    double timeLeft() const;
    bool callsOut() const;  // something waits to be collected
};

// From top to bottom.
std::span<const EventRow> eventRows();
