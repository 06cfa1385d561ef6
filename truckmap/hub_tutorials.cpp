#include "truckmap/hub_tutorials.h"

#include "engine/engine.h"
#include "events/dice_board/dice_board.h"
#include "events/event_registry.h"
#include "events/ice_cream/flowers.h"
#include "events/lollipops/lollipop_maker.h"
#include "events/lollipops/lollipop_storage.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/translation.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "leveldata/progress.h"
#include "shop/booster_packs.h"
#include "tournament/standing.h"
#include "truckmap/truck_selection.h"

#include <algorithm>
#include <functional>
#include <string>
#include <vector>

namespace {

struct Tutorial {
    std::string name;
    std::function<bool()> due;  // and all of its steps can be done
    std::vector<HintStep> steps;
    std::function<void(Hub&)> afterwards = {};
};

// A booster has opened: the player fetches the first three from the store. One that is taken into a level can be tried
// at once, at the second truck.
Tutorial boosterTutorial(const BoosterPack& pack) {
    const auto tryItOut = [&pack](Hub& map) {
        const int truck = TruckSequence[1];
        if (std::ranges::count(lastingBoosters, pack.booster) > 0) static_cast<TruckSelection&>(map).visit(truck);
    };
    return {"Booster" + std::to_string(pack.booster),
            [&pack] { return isFree(pack) && !isBoosterLocked(pack.booster); },
            {{hint::boostersButton, "A new booster is waiting for you in the store!"},
             {pack.identity, MultiLanguage(pack.description) + ". " + MultiLanguage("The first three are free!")},
             {hint::storeClose, "Now try it in your next level!"}},
            tryItOut};
}

// An event is shown when the truck that brings it is the newest.
Tutorial eventTutorial(int id, std::vector<HintStep> steps) {
    return {"Event" + std::to_string(id),
            [id] { return getReachTruckGlobal() == GetEventUnlockTruckNum(id) && isEventActive(id, true); },
            std::move(steps)};
}

std::vector<Tutorial> eventTutorials() {
    constexpr int anyTap = HintStep::anyTap;
    Tutorial tournament =
        eventTutorial(event::tournament, {{hint::tournamentRow, "The chef's tournament is on. Come and compete!"},
                                          {anyTap, "Every level you win brings points. The best six get a prize."},
                                          {hint::tournamentStart, "Start, and show them what you can do!"}});
    tournament.due = [due = tournament.due] {
        return due() && isTournamentListed() && canJoinTournament() && demoClass::CheckInternetConnection();
    };
    Tutorial iceCream =
        eventTutorial(event::iceCream, {{hint::iceCreamRow, "The ice cream event has begun. Have a look!"},
                                        {anyTap, "Some of your customers will bring you a flower."},
                                        {hint::iceCreamStart, "Start, and they will be on their way!"},
                                        {anyTap, "Flowers open the gift boxes, one after the other."},
                                        {hint::iceCreamInfo, "Here you can see how it works."}});
    iceCream.due = [due = iceCream.due] { return due() && !isIceCreamStarted(); };
    Tutorial dice =
        eventTutorial(event::diceBoard, {{hint::diceRow, "The dice board is open. Come and play!"},
                                         {anyTap, "Levels bring Whiskers, and ten of them roll the dice.", true},
                                         {hint::diceRoll, "Your first rolls are on me!"}});
    dice.due = [due = dice.due] { return due() && canRollDice(); };
    return {
        eventTutorial(event::deliveryBox, {{hint::deliveryRow, "The chef has a delivery for you!"},
                                           {hint::deliveryCollect, "I have filled the first pot for you. Open it!"},
                                           {anyTap, "Every level you win brings tickets. Keep filling the pots!"}}),
        eventTutorial(event::signatureDish, {{hint::dishRow, "Let's cook a signature dish!"},
                                             {anyTap, "Welcome! Four ingredients, four gifts, and one for the dish."},
                                             {hint::dishStart, "Ready?"},
                                             {hint::dishClose, "Now let's see the kitchen."},
                                             {hint::dishInfo, "Here you see where to find each ingredient."}}),
        tournament,
        iceCream,
        dice,
        eventTutorial(event::pickPlate,
                      {{hint::platesRow, "Gifts are served! Come and pick yours."},
                       {hint::platesFreePlay, "One game a day is free."},
                       {anyTap, "Every round brings a gift. But an empty plate takes them all, so leave in time!"},
                       {hint::firstPlate, "Pick a plate!"}}),
        eventTutorial(event::aquarium, {{hint::aquariumRow, "The aquarium has opened. Come in!"},
                                        {hint::aquariumStart, "From now on your customers bring things for it."},
                                        {anyTap, "Serve ten orders and you get a gift."},
                                        {hint::aquariumInfo, "Here you can see how it works."},
                                        {hint::aquariumServe, "You have all that this order needs. Serve it!"}}),
    };
}

// Before the level that shows what lollipops are for.
Tutorial lollipopTutorial() {
    const auto due = [] {
        return getReachLevelGlobal() == getBoostUnlockLevel(booster::lollipop) && lollipopTimeLeft() == 0 &&
               lollipopRoom() >= lollipopsMade;
    };
    return {"Lollipop",
            due,
            {{hint::lollipopButton, "Lollipops make customers patient again. I have made some for you!"},
             {hint::lollipopCollect, "Take them!"},
             {hint::lollipopClose, "In four hours the next ones are ready. Now try them in a level!"}},
            [](Hub& map) { map.CheckForOpenLevelScreen(true); }};
}

std::vector<Tutorial> tutorials() {
    std::vector<Tutorial> all = eventTutorials();
    all.push_back(lollipopTutorial());
    std::ranges::transform(boosterPacks(), std::back_inserter(all), boosterTutorial);
    return all;
}

}  // namespace

bool startHubTutorial(Hub& map) {
    if (WalkThroughHint::running()) return false;
    for (const Tutorial& one : tutorials()) {
        const std::string seen = "HubHintSeen_" + one.name;
        if (settings().getBool(seen) || !one.due()) continue;
        settings().setBool(seen, true);
        settings().flush();
        WalkThroughHint::CreateHintFor(one.steps, [&map, afterwards = one.afterwards] {
            if (afterwards) afterwards(map);
        });
        return true;
    }
    return false;
}
