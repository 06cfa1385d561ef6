#pragma once

#include "foundation/windows/labels.h"

#include <string>

class PlateGiftGrid;

// What the five popups of pick-a-plate have in common.
inline constexpr auto shortOfDiamondsToPlay = "You do not have enough diamond to play";

// A frame with its title plate, whose middle lies `rise` above the upper edge, or as high as the screen lets it.
Node* addPlatesFrame(Node* parent, Vec2 at, Size, const std::string& title, float rise);

// Such a frame around all that the run has brought, with a line above and a line below.
struct PlatesSummary {
    Vec2 at;
    std::string title;
    std::string heading;
    TextLook headingLook;
    std::string advice;
};
PlateGiftGrid* addPlatesSummary(Node* parent, const PlatesSummary&);

// A green button: "Play", a diamond and the price.
Node* addPaidPlayButton(Node* parent, Vec2 at, int price, Colour outline);
