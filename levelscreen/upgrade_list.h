#pragma once

#include "engine/node.h"

#include <functional>
#include <vector>

class ScrollView;

// The running truck's kitchen, piece by piece, to be scrolled and improved.
class UpgradeList : public Node {
public:
    using Tapped = std::function<void(int item, Node* card)>;

    UpgradeList(Size, Tapped);

    void refresh();  // after the kitchen or the player's money has changed
    Node* card(int item) const { return cards_.at(static_cast<std::size_t>(item)); }

private:
    Tapped tapped_;
    ScrollView* view_;
    std::vector<Node*> cards_;
};
