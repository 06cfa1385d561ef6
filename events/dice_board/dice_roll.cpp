/*
 * Decides and pays what a roll or the full set of keys brings, without showing any of it.
 * settleRoll changes the saved board and returns a record for the display; the chest gifts are
 * drawn, adjusted and claimed in three separate steps.
 */
#include "events/dice_board/dice_roll.h"

#include "engine/random.h"
#include "engine/settings.h"
#include "events/substitution.h"

namespace {

const std::vector<int> boardIngredients{3, 4};

Gift drawSurprise() {
    std::optional<Gift> ofEvent;
    // An ingredient gets the first chance of one in four. Tickets get theirs only if no ingredient
    // came, and a reward of the board fills in when both fail.
    if (oneInFour()) ofEvent = drawIngredient(boardIngredients);
    if (!ofEvent && oneInFour()) ofEvent = drawTickets();
    return ofEvent.value_or(boardReward(randomInt(0, static_cast<int>(RDEventRewardList.size()) - 1)));
}

}  // namespace

DiceRoll settleRoll(int firstDie, int secondDie) {
    const OneFlush together;
    DiceRoll roll{.dice = {firstDie, secondDie}, .from = RD_GETPlayerPos()};
    RD_DECEarnToken();
    RD_INCPlayerPos(firstDie + secondDie);
    roll.to = RD_GETPlayerPos();
    // The square must be read before it is marked as collected below, since a collected one counts
    // as empty.
    roll.found = whatSquareHolds(roll.to);
    if (roll.found == SquareHolds::Reward) roll.gift = boardReward(RD_GetRewardsInBox(roll.to));
    if (roll.found == SquareHolds::Surprise) roll.gift = drawSurprise();
    RD_SetRewardCollected(roll.to);
    grant(roll.gift);
    return roll;
}

// One of each pair of boosters, and the lollipops.
std::vector<Gift> drawChestGifts() {
    std::vector<Gift> chest;
    for (const int pair : {0, 2, 4, 6}) chest.push_back(boardReward(pair + randomInt(0, 1)));
    chest.push_back(boardReward(8));
    return chest;
}

void addEventGiftsTo(std::vector<Gift>& chest) {
    // These are the places of the second and fourth booster pairs; without an event gift the
    // booster stays.
    chest.at(1) = drawIngredient(boardIngredients, Room::ignored).value_or(chest.at(1));
    chest.at(3) = drawTickets({.room = Room::ignored}).value_or(chest.at(3));
}

void claimChest(const std::vector<Gift>& gifts) {
    if (GetMiddleKeyCollected() < chestKeys) return;
    const OneFlush together;
    grantAll(gifts);
    RDEventResetValues();
    RD_SETRandomRewards();
}
