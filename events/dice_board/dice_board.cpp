/*
 * Keeps the dice board's state in the settings: the tokens, the marker's square and one number per
 * square, which is -1 before the deal, an index of the reward lists once dealt and 100 once
 * collected. What a square holds and how many keys the player has are worked out from these
 * numbers at each call. The amounts live in memory alone, so RD_SETRandomRewards has to run before
 * boardReward can give real ones.
 */
#include "events/dice_board/dice_board.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "foundation/progress/sums.h"

#include <algorithm>

namespace {

constexpr auto tokensKey = "RDTotalTokens";
constexpr auto markerKey = "RDPlayerPos";
constexpr int notDealt = -1;
constexpr int collected = 100;
constexpr int rewards = static_cast<int>(RDEventRewardList.size());
constexpr int side = boardSquares / chestKeys;

std::string squareKey(int square) { return formatted("RDRewardsInBox%d", square); }

void store(const std::string& key, int value) {
    settings().setInt(key, value);
    settings().flush();
}

int drawAmount(int code) {
    if (code == gift::diamonds) return randomInt(2, 5);
    if (code == gift::coins) return randomInt(200, 400);
    return code == gift::candy ? 2 : 1;
}

}  // namespace

Gift boardReward(int index) {
    const auto at = static_cast<std::size_t>(index);
    return {RDEventRewardList.at(at), RDEventRewardValue.at(at)};
}

int RD_GetEarnToken() { return std::max(settings().getInt(tokensKey), 0); }
// A negative number takes tokens away, and the balance stops at 0: 4 tokens less 10 leave 0.
void RD_SetEarnToken(int more) { store(tokensKey, std::max(sumOf(RD_GetEarnToken(), more), 0)); }
void RD_DECEarnToken() { RD_SetEarnToken(-tokensPerRoll); }
bool canRollDice() { return RD_GetEarnToken() >= tokensPerRoll; }

int RD_GETPlayerPos() {
    const int saved = settings().getInt(markerKey);
    const int square = std::clamp(saved, 1, boardSquares);
    if (square != saved) store(markerKey, square);
    return square;
}

void RD_INCPlayerPos(int steps) { store(markerKey, squareAfter(RD_GETPlayerPos(), steps)); }

// The remainder is taken on a count from 0, so that 24 stays 24 and doesn't become 0. From 22 with
// 5 steps: 26 % 24 + 1 = 3.
int squareAfter(int square, int steps) { return std::max(square + steps - 1, 0) % boardSquares + 1; }

SquareHolds whatSquareHolds(int square) {
    const int dealt = RD_GetRewardsInBox(square);
    // Both -1 and 100 lie outside the 15 indices, so a collected square holds nothing, whatever
    // its place. Otherwise 6, 12, 18 and 24 hold keys, and 3, 9, 15 and 21 surprises.
    if (dealt < 0 || dealt >= rewards) return SquareHolds::Nothing;
    if (square % side == 0) return SquareHolds::Key;
    return square % side == side / 2 ? SquareHolds::Surprise : SquareHolds::Reward;
}

int RD_GetRewardsInBox(int square) { return settings().getInt(squareKey(square)); }
bool RD_GetIsRewardCollected(int square) { return RD_GetRewardsInBox(square) >= collected; }
void RD_SetRewardCollected(int square) { store(squareKey(square), collected); }

int GetMiddleKeyCollected() {
    int keys = 0;
    for (int corner = side; corner <= boardSquares; corner += side) keys += RD_GetIsRewardCollected(corner);
    return keys;
}

void RDEventResetValues() {
    for (int square = 1; square <= boardSquares; ++square) settings().setInt(squareKey(square), notDealt);
    store(markerKey, 1);
}

void RD_SETRandomRewards() {
    for (std::size_t i = 0; i < RDEventRewardList.size(); ++i) RDEventRewardValue[i] = drawAmount(RDEventRewardList[i]);
    for (int square = 1; square <= boardSquares; ++square) {
        // A square that is dealt or collected keeps its number, so a saved board survives this
        // call. For a new deal RDEventResetValues must come first.
        if (RD_GetRewardsInBox(square) < 0) settings().setInt(squareKey(square), randomInt(0, rewards - 1));
    }
    settings().flush();
}

void startDiceBoard() {
    const OneFlush together;
    RDEventResetValues();
    if (RD_GetEarnToken() == 0) RD_SetEarnToken(3 * tokensPerRoll);
    RD_SETRandomRewards();
}
