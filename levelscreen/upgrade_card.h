#pragma once

#include "engine/node.h"

#include <functional>

struct Item;

// One piece of the kitchen: how good it is, what its next upgrade brings, and the button with the price.
class UpgradeCard : public Node {
public:
    static constexpr Size cardSize{204, 222};

    UpgradeCard(const Item&, std::function<void()> buy);

private:
    void addLevel(const Item&);
    void addNext(const Item&, std::function<void()> buy);
    void addPrice(const Item&, std::function<void()> buy);
    void addOpening(int level);
};
