#pragma once

#include "engine/node.h"

class CountBar;
class MSSprite;
class Particles;

// The closed chest in the middle of the board, and how many of its four keys the player has.
class KeyBox : public Node {
public:
    KeyBox();

    Node* keyIcon() const;
    void showKeys();
    // The four keys melt into one; it takes two seconds.
    Motion merging();

private:
    MSSprite* keyIcon_;
    Particles* sparks_;
    CountBar* bar_;
};
