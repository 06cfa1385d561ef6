/*
 * Picks the guided hint that the map shows next and starts it. A call of startHubTutorial builds
 * the list anew, with the events first, then the lollipop, then the boosters, and takes the first
 * entry that the settings don't mark as seen and whose condition holds. The order of the list is
 * therefore the order of precedence, and one call starts at most one tutorial. The list is gone
 * once the call returns, so what follows the steps is copied into a callback.
 */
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
    // Part of the settings key that marks the tutorial as seen, so it must be unique, and a
    // changed name would show the tutorial again to players who know it.
    std::string name;
    std::function<bool()> due;  // and all of its steps can be done
    std::vector<HintStep> steps;
    std::function<void(Hub&)> afterwards = {};
};

// A booster has opened: the player fetches the first three from the store. One that is taken into a level can be tried
// at once, at the second truck.
Tutorial boosterTutorial(const BoosterPack& pack) {
    // Both lambdas hold a reference to the pack, and this one can run after the list of tutorials
    // is gone, so the packs themselves have to live longer than that.
    const auto tryItOut = [&pack](Hub& map) {
        const int truck = TruckSequence[1];
        // The cast isn't checked at run time: the hub that startHubTutorial gets must be a
        // TruckSelection. For a booster that isn't among the lasting ones nothing follows the
        // hints.
        if (std::ranges::count(lastingBoosters, pack.booster) > 0) static_cast<TruckSelection&>(map).visit(truck);
    };
    return {"Booster" + std::to_string(pack.booster),
            [&pack] { return isFree(pack) && !isBoosterLocked(pack.booster); },
            {{hint::boostersButton, "Use the booster to complete any levels without difficulty !"},
             {pack.identity, MultiLanguage(pack.description) + ". " + MultiLanguage("Free") + "!"},
             {hint::storeClose, "Let's Boost"}},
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
        eventTutorial(event::tournament, {{hint::tournamentRow, "Compete with other players!"},
                                          {anyTap, "Top 6 players get prize!"},
                                          {hint::tournamentStart, "Earn top spot in the leaderboard!"}});
    // The capture copies the general condition before the new one replaces it. A reference to the
    // member would make the lambda call itself without end. The connection is asked about last,
    // only when everything else holds.
    tournament.due = [due = tournament.due] {
        return due() && isTournamentListed() && canJoinTournament() && demoClass::CheckInternetConnection();
    };
    Tutorial iceCream =
        eventTutorial(event::iceCream, {{hint::iceCreamRow, "Ice Cream Event"},
                                        {anyTap, "Beat levels to Complete Icecream and get cool rewards!"},
                                        {hint::iceCreamStart, "Start"},
                                        {anyTap, "Win Amazing Rewards"},
                                        {hint::iceCreamInfo, "Follow the hint to understand the Game Play!"}});
    iceCream.due = [due = iceCream.due] { return due() && !isIceCreamStarted(); };
    // Texts that are put together from several pieces are translated piece by piece here, before
    // they are joined.
    Tutorial dice = eventTutorial(
        event::diceBoard, {{hint::diceRow, "Roll The Dice"},
                           {anyTap, MultiLanguage("Complete Any Level") + ": " + MultiLanguage("Earn Whisker"), true},
                           {hint::diceRoll, "You have enough Whiskers to roll the Dice."}});
    dice.due = [due = dice.due] { return due() && canRollDice(); };
    return {
        eventTutorial(event::deliveryBox, {{hint::deliveryRow, "Chef's Delivery"},
                                           {hint::deliveryCollect, "Tap Here To Claim The Reward"},
                                           {anyTap, "Collect chef's tickets and open delivery pots,Repeat"}}),
        eventTutorial(
            event::signatureDish,
            {{hint::dishRow, "Welcome to signature dish"},
             {anyTap,
              "Gather Ingredients by completing levels and special events, and receive sizzling reward at the end!"},
             {hint::dishStart, "Start"},
             {hint::dishClose, "Close"},
             {hint::dishInfo, "Gather Ingredients"}}),
        tournament,
        iceCream,
        dice,
        eventTutorial(event::pickPlate, {{hint::platesRow, "Pick Your Gift"},
                                         {hint::platesFreePlay, "Daily Free Plays!"},
                                         {anyTap, MultiLanguage("Rewards upgrade with each round!") + " " +
                                                      MultiLanguage("Collect your rewards and stop any time!")},
                                         {hint::firstPlate, "Pick The Gift"}}),
        eventTutorial(event::aquarium, {{hint::aquariumRow, "Make Aquarium"},
                                        {hint::aquariumStart, "Win levels to prepare and get exciting rewards!"},
                                        {anyTap, "Win Amazing Rewards"},
                                        {hint::aquariumInfo, "Follow the hint to understand the Game Play!"},
                                        {hint::aquariumServe, "Let's Serve"}}),
    };
}

// Before the level that shows what lollipops are for.
Tutorial lollipopTutorial() {
    const auto due = [] {
        // The steps lead through collecting, so no time may be left on the maker and there must be
        // room for all that it makes. The level has to match exactly, as the truck does for the
        // events.
        return getReachLevelGlobal() == getBoostUnlockLevel(booster::lollipop) && lollipopTimeLeft() == 0 &&
               lollipopRoom() >= lollipopsMade;
    };
    return {"Lollipop",
            due,
            {{hint::lollipopButton, "Give him a lollipop to increase their Patience."},
             {hint::lollipopCollect, "Collect"},
             {hint::lollipopClose, "Let's Boost"}},
            [](Hub& map) { map.CheckForOpenLevelScreen(true); }};
}

std::vector<Tutorial> tutorials() {
    std::vector<Tutorial> all = eventTutorials();
    all.push_back(lollipopTutorial());
    // Each pack is handed on by reference and stays referred to by its tutorial, so this must run
    // over the packs themselves and not over copies.
    std::ranges::transform(boosterPacks(), std::back_inserter(all), boosterTutorial);
    return all;
}

}  // namespace

bool startHubTutorial(Hub& map) {
    if (WalkThroughHint::running()) return false;
    for (const Tutorial& one : tutorials()) {
        const std::string seen = "HubHintSeen_" + one.name;
        // The mark is looked up first, so the conditions of tutorials that were seen, some of
        // which ask for the connection, aren't evaluated again.
        if (settings().getBool(seen) || !one.due()) continue;
        // Marked and flushed before the first step shows: a player who quits halfway doesn't get
        // the same tutorial again at the next start.
        settings().setBool(seen, true);
        settings().flush();
        WalkThroughHint::CreateHintFor(one.steps, [&map, afterwards = one.afterwards] {
            if (afterwards) afterwards(map);
        });
        return true;
    }
    return false;
}
