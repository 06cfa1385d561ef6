/*
 * Keeps the texts by which a life is measured and the questions to the game that prove them.
 * lifeList() spells out the lines that a full life would leave, and Player writes its notes with
 * the same words, so the two can be compared as plain strings. Tutorial lines come from
 * tutorialStep() on both sides; deeds are noted straight from their table. truckToPlay() stands
 * apart and tells the player where to go next.
 */
#include "robot/life/life_list.h"

#include "engine/engine.h"
#include "events/aquarium/orders.h"
#include "events/happiness/happiness_goals.h"
#include "events/ice_cream/flowers.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/hint_targets.h"
#include "minigame/carnival_progress.h"
#include "robot/life/diary.h"
#include "shop/booster_packs.h"
#include "shop/daily_reward.h"
#include "teams/membership/joining.h"
#include "tournament/milestones.h"
#include "tournament/standing.h"
#include "truckmap/unlocking.h"

#include <algorithm>

namespace {

// These have to be class names just as nameOf() returns them, because Player::meet() notes "met "
// and that name. A class renamed without its entry here would leave a line that never comes.
constexpr const char* windows[] = {
    // by themselves, on the map
    "UpdatePrompt", "WelcomeReward", "Achievement", "CHDailyChallange", "RateUS", "SpinWheel", "OfferPopup",
    "MysteryBox", "ShortOnDiamond", "SyncProgress",
    // around a level
    "LevelComplete", "CHSecondChance", "LevelFail",
    // where an event pays
    "MysteryReveal", "PrizeCard", "DeliveryBox_Reward", "DiceChest", "PickPlate_WinPopup", "PickPlate_FailPopup",
    "TRM_ChampionPopup", "MiniGame_CompletePopup"};

// By the last thing that each points at.
constexpr std::pair<int, const char*> tutorials[] = {{hint::happinessStart, "happiness"},
                                                     {hint::lollipopClose, "lollipops"},
                                                     {hint::deliveryCollect, "delivery"},
                                                     {hint::dishInfo, "signature dish"},
                                                     {hint::tournamentStart, "tournament"},
                                                     {hint::iceCreamInfo, "ice cream"},
                                                     {hint::diceRoll, "dice"},
                                                     {hint::firstPlate, "plates"},
                                                     {hint::aquariumServe, "aquarium"}};

bool taught(int booster) { return settings().getInt("BoostHint" + std::to_string(booster)) > 0; }

// A line of the diary, and the question whether it is done. The text is also the key in the diary:
// reworded, a deed that is long done would be noted once more under its new words.
constexpr std::pair<const char*, bool (*)()> deeds[] = {
    {"did: try the boosters of a level",
     [] { return taught(booster::instaServe) && taught(booster::lollipop) && taught(booster::magicServe); }},
    {"did: fetch every free booster", [] { return std::ranges::none_of(boosterPacks(), isFree); }},
    {"did: claim a week of daily rewards", [] { return claimedDays() == std::ssize(dayRewards); }},
    {"did: wait out a day's happiness goals", [] { return todaysHappiness.doneCount() == DailyRows::count; }},
    {"did: sign in", isAnyLogin},
    {"did: found a team", [] { return !ownTeamId().empty(); }},
    {"did: join a tournament", [] { return GetUserTRMRunning() > 0; }},
    {"did: open the tournament's boxes", [] { return openedMilestoneBoxes() == std::ssize(milestoneScores); }},
    {"did: rise to a higher league", [] { return GetUserTRMReach() > 1; }},
    {"did: cook the signature dish", isDishCooked},
    {"did: finish the ice cream", isIceCreamDone},
    {"did: serve ten aquarium orders", [] { return MEventGetOrdersServed() >= 10; }},
    {"did: win the carnival's last gift", [] { return getCompleteRewardLevel() == carnivalGifts; }},
    {lastDeed, [] { return hasAllKeys(TruckSequence.back()); }},
};

}  // namespace

std::vector<std::string> lifeList() {
    // Just a beginning, as Player::buy() puts the price after it. It has to be looked up with
    // timesAny(), not times().
    std::vector<std::string> list{"paid "};
    for (const std::string window : windows) list.push_back("met " + window);
    for (const auto& [lastStep, name] : tutorials) list.push_back(tutorialStep(lastStep));
    // The question isn't asked here: the list holds every deed, done or not.
    for (const auto& [deed, isDone] : deeds) list.emplace_back(deed);
    return list;
}

// An identity that isn't in the table gives the shared line "followed a step", so only the step
// that ends a tutorial brings its name into the diary.
std::string tutorialStep(int identity) {
    const auto ended = std::ranges::find(tutorials, identity, &std::pair<int, const char*>::first);
    return ended == std::end(tutorials) ? "followed a step" : std::string("followed the tutorial: ") + ended->second;
}

void noteDeeds(Diary& diary) {
    for (const auto& [deed, isDone] : deeds) {
        // The diary is asked first, so a deed is noted once in a life and its question isn't put
        // again. It also stays noted when the game's state moves on, as with the happiness goals
        // of a single day.
        if (diary.times(deed) == 0 && isDone()) diary.note(deed);
    }
}

// Goes by the order of TruckSequence and passes over trucks that aren't open, even if they hide
// keys. Empty when every open truck has all its keys, which Player::useMap() takes as the end of
// the sitting.
std::optional<int> truckToPlay() {
    const auto found = std::ranges::find_if(
        TruckSequence, [](int truck) { return getTruckState(truck) == TruckState::Open && !hasAllKeys(truck); });
    return found == TruckSequence.end() ? std::nullopt : std::optional(*found);
}
