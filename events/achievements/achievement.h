#pragma once

#include "foundation/windows/window.h"

class RowList;

// The running truck's achievements in a list, the nearest to their goal on top. Those that are reached can be claimed.
class Achievement : public Window {
public:
    Achievement();

private:
    void fill(Node* row, int achievement);
    void ClaimButtonPressed(Node* row, int achievement, Node* diamond);
    void pointAtFirstClaim();
    void enter() override;
    float leave() override;

    RowList* list_;
    NodeRef<> firstClaim_;
};
