/*
 * Decides when a mystery gift is due and draws its contents.
 */
#include "events/mystery_box/mystery_gift.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"

#include <array>

bool takeMysteryOccasion() {
    constexpr auto levelsWon = "PlayedLevelForMystery";
    // Both conditions must hold before the count is reset, so wins gathered while the truck's
    // status is not 1 are kept.
    if (settings().getInt(levelsWon) < 15 || getTruckStatus(TruckSequence.at(1)) != 1) return false;
    settings().setInt(levelsWon, 0);
    settings().flush();
    return true;
}

MysteryGift drawMysteryGift() {
    constexpr std::array<MysteryGift, 5> lots{{{2, 250}, {3, 150}, {4, 150}, {2, 200}, {2, 200}}};
    // The lot of 2 and 200 is listed twice and so comes up in about two draws of five.
    return lots[random32() % lots.size()];
}
