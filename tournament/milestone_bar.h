#pragma once

#include "engine/node.h"
#include "tournament/parts.h"

#include <vector>

// The first league's score as a bar, with three gift boxes along it. The one that can be opened beats; a tap on any
// other shows what is in it. Its places are those of the window, over which the gifts fly.
class MilestoneBar : public Node {
public:
    explicit MilestoneBar(Window&);

private:
    void addBox(Node* panel, int index, const Rect& bar);
    void addContents(Node* panel, int index, Vec2 at);
    void tap(int index);
    void beatIfReady();

    Window& window_;
    std::vector<Node*> boxes_;
    PeekPanels contents_;
};
