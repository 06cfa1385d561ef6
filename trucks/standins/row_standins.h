#pragma once

#include "trucks/standins/ware.h"

#include <string>
#include <unordered_map>

// What is known of a row when its pictures are drawn.
struct DrawnRow {
    const Line* line;
    const Row* row;
    RowLook look;
    Size size;
    const FoodLook* food;  // what it keeps, makes or, of a holder, gets first; may be null
    Layers bases = 0;      // of a holder: what goes on it while it is empty
    float lift = 0;        // how far it is drawn above its place

    Rect body(std::size_t place = 0) const;
    Marks ware(std::size_t place = 0) const;  // empty, as it stands there
    // As a shop would show it: a bowl with what it keeps, a pan with what it cooks.
    Marks showpiece() const;
    // Of a holder, with these layers on it.
    Marks dish(Layers, const Looks&) const;
};

using StandInsByName = std::unordered_map<std::string, StandIn>;

// Enters every picture of the row. Of the many pictures of one food or state the first shows it, and the others are
// clear; one that is drawn by hand is passed over.
void drawRow(const DrawnRow&, const Looks&, StandInsByName&);

// The name under which a stock is drawn with so many of its places, where the player doesn't own all.
std::string withPlaces(const std::string& picture, int places);

const FoodLook* lookOf(Layers, const Looks&);
const StandIn* drawnByHand(const std::string& picture, const Looks&);
