#pragma once

#include "engine/node.h"
#include "events/gifts.h"

#include <functional>
#include <vector>

class MSSprite;

// A gift's picture with its amount on a small plate at the lower edge.
MSSprite* createGiftPicture(Node* parent, Gift, Vec2 at, int z = 0, float plateScale = 1);

// Brings in a Collect button that waits at scale 0, and makes it beat twice after each pause.
Motion collectPulse(float pause);

// The gifts in a chest or a pot: hidden at first, then spread out around it, and in the end on their way to the player.
// It only shows; granting is its owner's business. Its places are those of the node that it is added to.
//
//     cards->addCard({gift::candy, 2}, {251, 350});
//     cards->spread();
class GiftCards : public Node {
public:
    using Flight = std::function<Motion(Vec2 from, Vec2 to)>;

    explicit GiftCards(Vec2 source) : source_(source) {}

    MSSprite* addCard(Gift, Vec2 place, float plateScale = 1);
    // Each shows and goes to its place: by this flight, or else growing from nothing.
    void spread(const Flight& = {});
    // A copy of each flies to the popup's counters, or to the top of the screen.
    void handOver(Node* popup) const;

private:
    struct Card {
        Gift gift;
        MSSprite* picture;
        Vec2 place;
    };

    Vec2 source_;
    std::vector<Card> cards_;
};
