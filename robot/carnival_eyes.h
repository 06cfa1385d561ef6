#pragma once

#include "engine/engine.h"
#include "minigame/carnival_customers.h"
#include "minigame/food_board.h"

#include <vector>

// The foods in sight on a part of the running carnival level: they alone have tags there.
template <class Part>
std::vector<Node*> foodsOn() {
    std::vector<Node*> found;
    const std::function<void(Node&, bool)> look = [&](Node& node, bool onThePart) {
        if (!node.visible() || node.scaleY() == 0) return;
        if (onThePart && node.tag() != Node::noTag) found.push_back(&node);
        for (const auto& child : node.children()) look(*child, onThePart || dynamic_cast<Part*>(&node));
    };
    look(*stage().scene(), false);
    return found;
}

inline std::vector<Node*> foodsOnPlates() { return foodsOn<FoodBoard>(); }

// Taps one food that somebody thinks of. False when there is none.
inline bool serveAWish() {
    for (const Node* const wish : foodsOn<CarnivalCustomers>()) {
        for (const Node* const food : foodsOnPlates()) {
            if (food->tag() != wish->tag()) continue;
            const Vec2 middle = food->worldPoint({food->size().width / 2, food->size().height / 2});
            stage().touchBegan(0, middle);
            stage().touchEnded(0, middle);
            return true;
        }
    }
    return false;
}
