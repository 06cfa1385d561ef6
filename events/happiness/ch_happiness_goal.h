#pragma once

#include "foundation/windows/window.h"

// Today's three happiness goals. "Ready" starts a goal's countdown, and its end pays.
class CHHappinessGoal : public Window {
public:
    CHHappinessGoal();

private:
    void showRows();
    void addRow(int row);
    void TimerPopupOpen(int row, Node* coin);
    void enter() override;

    Node* rows_;
};
