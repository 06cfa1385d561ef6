#pragma once

#include "engine/node.h"
#include "events/dice_board/dice_board.h"

#include <array>
#include <string>

class MSSprite;

Vec2 squareCentre(int square);
std::string GetRewardImg(int giftCode);

// What lies on the 24 squares, and the player's marker among it. Its parts lie on the board itself, between the others.
class BoardView {
public:
    explicit BoardView(Node* board);

    // Shows the saved board; `animate`: its rewards grow out of the ground.
    void SetupRewards(bool animate);
    // Along the loop. Returns the seconds that it takes.
    float moveMarker(int from, int to);
    MSSprite* rewardOn(int square) const { return rewards_.at(static_cast<std::size_t>(square - 1)); }
    void unwrapSurprise(int square, Gift);

private:
    MSSprite* addReward(int square);

    Node* board_;
    Node* marker_;
    std::array<MSSprite*, boardSquares> rewards_{};
};
