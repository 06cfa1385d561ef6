#include "results/won_level_feeds.h"

#include "engine/random.h"
#include "events/aquarium/orders.h"
#include "events/dice_board/dice_board.h"
#include "events/event_registry.h"
#include "events/ice_cream/flowers.h"
#include "events/substitution.h"
#include "foundation/globals.h"
#include "tournament/standing.h"

// An event whose time ran out during the level still counts: only the map ends it. Not so the tournament.
std::vector<EventItem> feedEvents() {
    std::vector<EventItem> shown;
    for (const std::optional<Gift>& found : {drawTickets(), drawIngredient()}) {
        if (!found) continue;
        grant(*found);
        shown.push_back({DBGetGiftImage(found->code), found->amount});
    }
    if (const int flowers = creditLevelFlowers(); flowers > 0) shown.push_back({"AEGift_PlantFlower.png", flowers});
    if (isEventActive(event::diceBoard, true)) {
        const int tokens = randomInt(1, 3);
        RD_SetEarnToken(tokens);
        shown.push_back({"RDE_TokenIcon.png", tokens});
    }
    creditLevelAquariumItems();  // they are shown on the map, flying into their event
    INCTRMScore(WhichTournamentStarted, UserTRMScoreCount);
    return shown;
}
