#pragma once

#include "events/daily_tasks/daily_rows.h"
#include "foundation/windows/window.h"

#include <array>

// Today's three tasks, each to be claimed or swapped for another, and beside them the gift for finishing all three.
class CHDailyChallange : public Window {
public:
    CHDailyChallange();

private:
    void addGiftSide();
    void showRows();
    void DailyChallengeSetInPopup(int row);
    void addSwapButton(Node* panel, int row);
    void claim(int row, Node* coin);
    void swapTask(int row);
    float leave() override;

    Node* rows_;
    Node* gift_ = nullptr;
    std::array<Node*, DailyRows::count> dots_{};
};
