#pragma once

#include "foundation/windows/window.h"
#include "tournament/group_table.h"
#include "tournament/parts.h"

class RowList;

// The player's group as it stood at the opening: everybody's points, the prizes of the first six, what counts and for
// how long. Closing it after the end settles the result, or leads to the prize.
class TRM_Leaderboard : public Window {
public:
    TRM_Leaderboard();

private:
    void addHeading();
    void addObjective();
    void addRow(int index);
    void addPrizeBox(Node* row, int index);
    void addPrizePanel(const std::vector<Gift>&);
    void TRMThumbPressed(const Node& box, int index);
    void showFinish(Vec2 at, Colour);
    void showThanks();
    void leaveTable();

    const GroupTable table_ = shortTRMMAP();
    Node* clock_ = nullptr;
    Node* objective_ = nullptr;
    RowList* list_ = nullptr;
    PeekPanels prizes_;
};
