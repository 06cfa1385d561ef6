#pragma once

#include "trucks/standins/plating.h"
#include "trucks/standins/row_standins.h"

// Where the pictures of a station lie, so that a stand-in shows its food at the right spot whichever picture carries
// it.

// One picture on a station, or the frames of a moving one. All are as large as the station.
struct StationPicture {
    const Part* part;
    std::vector<std::string> names;
    Vec2 corner;  // in the station
    float scale;
    Marks marks = {};  // in the station's points
};

std::vector<StationPicture> picturesOn(const DrawnRow&, std::size_t place);

// A picture that has several places on its holder is drawn for the last of them.
StationPicture& drawnFor(std::vector<StationPicture>&, const StationPicture&);
// Finds pictures for a food, so that it is seen on every dish that has it. False where the holder has none.
bool putOnHolder(const Plated&, const Row& holder, std::vector<StationPicture>&);
