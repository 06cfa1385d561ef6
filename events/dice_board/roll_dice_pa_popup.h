#pragma once

#include "events/dice_board/board_view.h"
#include "events/dice_board/dice_roll.h"
#include "foundation/windows/window.h"

#include <optional>
#include <vector>

class KeyBox;

// The dice board as the player sees it: the squares and their rewards, the chest in the middle, and the button that
// throws the dice.
class RollDicePAPopup : public Window {
public:
    RollDicePAPopup();

private:
    void enter() override;
    void addButtons();
    void showHint();
    void showTokens();
    void roll();
    void DiceEffect(const DiceRoll&);
    void RewardCollectEffect(const DiceRoll&);
    void checkRDKeysCollected();
    void completeRewardAction();

    std::optional<BoardView> board_;
    KeyBox* keyBox_ = nullptr;
    SC9Sprite* roll_ = nullptr;
    Text* tokens_ = nullptr;
    std::vector<Gift> chest_;
};
