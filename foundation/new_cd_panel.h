#pragma once

#include "engine/node.h"

class MSSprite;

// The player's coins and diamonds, shown on a popup where they are spent or won. It is named "CommonCDPanel"; coins and
// diamonds that fly on the same popup land on it.
class NEW_CDPanel : public Layer {
public:
    NEW_CDPanel();

    void setCoinPos(Vec2);
    void setDiamondPos(Vec2);
    MSSprite* coinBox() const { return coinBox_; }
    MSSprite* diamondBox() const { return diamondBox_; }

private:
    MSSprite* coinBox_;
    MSSprite* diamondBox_;
};
