#pragma once

// A customer's thanks after every fifteen won levels: a few diamonds and coins, for a video.
struct MysteryGift {
    int diamonds;
    int coins;
};

// Whether it is time for one. If so the count starts again, whatever the player does with the offer.
bool takeMysteryOccasion();
MysteryGift drawMysteryGift();
