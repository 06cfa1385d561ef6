#pragma once

#include "engine/node.h"

class ShopScreen;
struct VideoGift;

// The store's third page: the week of daily rewards, and three gifts that a video brings, as often as the player likes.
class FreePage : public Node {
public:
    explicit FreePage(ShopScreen&);

private:
    void addDay(Node* box, int day);
    void RewardClaimBTNPressed(Node* panel, Node* button);
    void addVideoGift(const VideoGift&);
    void give(const VideoGift&, Node* box);

    ShopScreen& store_;
};
