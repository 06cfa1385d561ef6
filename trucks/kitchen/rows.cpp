/*
 * Fills in rows for common stations; whatever isn't named keeps its default.
 */
#include "trucks/kitchen/rows.h"

// The parts start at 2 because picture 1 is the station: "Bun" with last 4 lays Bun2.png to
// Bun4.png on Bun1.png.
Row source(Place place, const std::string& name, int last, int feeds, Hop hop, ItemId item) {
    return {.kind = Kind::Source,
            .picture = name + "1.png",
            .places = {std::move(place)},
            .parts = {part(name + "%d.png", 2, last)},
            .item = item,
            .feeds = feeds,
            .hop = std::move(hop)};
}

Row topping(Place place, const std::string& name, int last, ItemId item, int onto, Food adds, std::string sound,
            Hop hop, std::optional<Act> landing) {
    return {.kind = Kind::Topping,
            .picture = name + "1.png",
            .places = {std::move(place)},
            .parts = {part(name + "%d.png", 2, last)},
            .item = item,
            .onto = onto,
            .food = {adds},
            .landing = landing ? std::vector{*landing} : std::vector<Act>{},
            .hop = std::move(hop),
            .adding = std::move(sound)};
}

// The tray is a copy, so the row passed in stays unchanged. An onto of 0 leaves the cooking row's
// own in force, as Station::onto() reads it.
Row bringing(Food raw, Row tray, int onto) {
    tray.food = {raw};
    tray.onto = onto;
    return tray;
}
