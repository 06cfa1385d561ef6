#pragma once

#include "engine/node.h"

class ShopScreen;
struct BoosterPack;

// The store's second page: eight kinds of boosters, how many of each the player has, and a button for three more. A tap
// on a booster tells what it does.
class BoosterPage : public Node {
public:
    explicit BoosterPage(ShopScreen&);

private:
    void addPack(const BoosterPack&, Vec2 at);
    void InAppBoosterBTNPressed(const BoosterPack&, Node* button);
    void describe(const BoosterPack&);

    ShopScreen& store_;
};
