/*
 * Draws the saved dice board: a reward on each square and the player's marker over them.
 * SetupRewards rebuilds the rewards from the board's state and puts the marker on the saved
 * square. moveMarker and unwrapSurprise then change only what is seen, so the state has to be kept
 * by the caller. Squares count from 1 and arrays from 0, and the conversion sits in squareCentre
 * and rewardOn.
 */
#include "events/dice_board/board_view.h"

#include "engine/clip.h"
#include "foundation/globals.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "teams/widgets/avatar.h"

#include <vector>

namespace {

// Clockwise around the loop: square 6 is at the far right, 12 at the bottom, 18 at the far left
// and 24 at the top, next to square 1.
constexpr std::array<Vec2, boardSquares> centres{{
    {633, 480}, {689, 434}, {746, 406}, {803, 359}, {860, 320}, {919, 281}, {862, 246}, {804, 207},
    {748, 177}, {689, 130}, {633, 90},  {577, 53},  {517, 94},  {459, 132}, {402, 178}, {343, 207},
    {287, 246}, {230, 284}, {289, 328}, {345, 361}, {403, 411}, {460, 440}, {519, 477}, {576, 515},
}};

// By gift code, from 1.
constexpr std::array<const char*, gift::coins> rewardPictures{
    "RDEReward_ExtraCustomer.png", "RDEReward_ExtraTime.png",  "RDEReward_ExtraChance.png",
    "RDEReward_InstaCook.png",     "RDEReward_NoBurn.png",     "RDEReward_DoubleCoin.png",
    "RDEReward_InstaServe.png",    "RDEReward_MagicServe.png", "RDEReward_Candy.png",
    "RDEReward_InfinityHeart.png", "RDEReward_Diamond.png",    "RDEReward_Coin.png"};

Node* addMarker(Node* board) {
    Node* const marker = createTPSprite(board, "RDE_PlayerTag.png", {}, 20);
    // Anchored at the middle of its lower edge, so the marker stands on the point that it is moved
    // to.
    marker->setAnchor({0.5f, 0});
    Clip* const window = marker->add(std::make_unique<Clip>(MSSprite::create("RDE_PlayerClip.png")));
    window->setAlphaThreshold(0.1f);
    window->setPosition(middleOf(marker, {0, 3}));
    createAvatar(window, UserID, {}, window->stencil()->size().width);
    return marker;
}

void writeAmount(Node* reward, int amount) {
    writeText(reward, std::to_string(amount), {reward->size().width / 2, 5},
              {fonts::text, 35, {65, 35}, {}, {1, 0, 112}, 2});
}

// Holds the start as well as every square passed: from 3 to 6 it gives four points, and for equal
// squares just one. The loop ends only on meeting `to`, which must therefore be a square on the
// board.
std::vector<Vec2> GetPlayerPath(int from, int to) {
    std::vector<Vec2> path{squareCentre(from)};
    for (int square = from; square != to;) {
        square = squareAfter(square, 1);
        path.push_back(squareCentre(square));
    }
    return path;
}

}  // namespace

// A square outside 1 to 24 throws.
Vec2 squareCentre(int square) { return centres.at(static_cast<std::size_t>(square - 1)); }

std::string GetRewardImg(int code) {
    // Codes without a picture in the table get the diamond of the top panel.
    if (code < 1 || code > gift::coins) return "UITopPanelDiamond.png";
    return rewardPictures[static_cast<std::size_t>(code - 1)];
}

// SetupRewards places the marker, so it runs in the body, once the members are set.
BoardView::BoardView(Node* board) : board_(board), marker_(addMarker(board)) { SetupRewards(false); }

void BoardView::SetupRewards(bool animate) {
    // `reward` refers to the array's own entry, so the new sprite replaces the removed one there.
    // The entries are null only on the first call. The square is raised before use and so starts
    // at 1.
    for (int square = 0; MSSprite * &reward : rewards_) {
        if (reward) reward->remove();
        reward = addReward(++square);
        if (!animate) continue;
        reward->setScale(0);
        reward->run(scaleTo(1, 0.5f));
    }
    marker_->setPosition(squareCentre(RD_GETPlayerPos()));
}

MSSprite* BoardView::addReward(int square) {
    const SquareHolds holds = whatSquareHolds(square);
    const Vec2 at = squareCentre(square);
    // An empty square gets a blank sprite rather than null, so that rewardOn has a node for every
    // square and the growing animation needs no check.
    if (holds == SquareHolds::Nothing) return board_->add(MSSprite::create());
    if (holds == SquareHolds::Key) return createTPSprite(board_, "RDEReward_Key.png", at);
    if (holds == SquareHolds::Surprise) return createTPSprite(board_, "RDEReward_Surprize.png", at);
    const Gift gift = boardReward(RD_GetRewardsInBox(square));
    MSSprite* const reward = createTPSprite(board_, GetRewardImg(gift.code), at);
    writeAmount(reward, gift.amount);
    return reward;
}

float BoardView::moveMarker(int from, int to) {
    const std::vector<Vec2> path = GetPlayerPath(from, to);
    // Counts points, not steps: three squares ahead are four points and take 1 second.
    const float seconds = 0.25f * static_cast<float>(path.size());
    marker_->run(splineTo(path, seconds, 1));
    return seconds;
}

void BoardView::unwrapSurprise(int square, Gift gift) {
    // The texture goes first, because writeAmount centres the number by the sprite's width. The
    // sprite stays in its entry, and the next SetupRewards removes it with its number.
    rewardOn(square)->setTexture(DBGetGiftImage(gift.code));
    writeAmount(rewardOn(square), gift.amount);
}
