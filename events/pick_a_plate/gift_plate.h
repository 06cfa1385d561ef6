#pragma once

#include "engine/node.h"
#include "events/gifts.h"

class MSSprite;
class Skeleton;
class Text;

// One of the four plates: a closed box, and the gift that rises out of it when it opens.
class GiftPlate : public Node {
public:
    explicit GiftPlate(Gift first);

    const Gift& gift() const { return gift_; }
    MSSprite* touchArea() const { return touchArea_; }  // in sight while the box is closed
    Node* reward() const;

    void open(bool picked);  // the others follow a moment later, without a glow
    void closeOver(Gift next);
    void clearAway();  // the box stays open

private:
    void showGift();

    Gift gift_;
    Skeleton* box_;
    MSSprite* touchArea_;
    MSSprite* reward_;
    MSSprite* glow_;
    MSSprite* badge_;
    Text* amount_;
};
