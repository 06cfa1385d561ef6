#pragma once

#include "engine/node.h"

#include <functional>
#include <vector>

class ScrollView;
struct LevelState;

// All levels of the running truck, to be scrolled and tapped: stars, keys, locks, and which one is next.
class LevelList : public Node {
public:
    using Tapped = std::function<void(int level, Node* tile)>;

    LevelList(Size, Tapped);

    // Marks the level as the chosen one and brings it into view.
    void choose(int level, float seconds = 0);
    Node* tile(int level) const { return tiles_.at(static_cast<std::size_t>(level - 1)); }

private:
    Node* addTile(const LevelState&, Vec2 at);

    Tapped tapped_;
    ScrollView* view_;
    Node* mark_;
    std::vector<Node*> tiles_;
};
