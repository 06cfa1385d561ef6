#pragma once

#include "engine/node.h"

#include <functional>
#include <string>
#include <vector>

class MSSprite;

// A box that shows what `amount` answers, kept up to date, beside a picture of what is counted.
MSSprite* createCounter(Node* parent, const std::string& icon, Vec2 place, std::function<std::string()> amount);

// The player's coins and diamonds, shown on a popup where they are spent or won. It is named "CommonCDPanel"; coins and
// diamonds that fly on the same popup land on it.
class NEW_CDPanel : public Layer {
public:
    NEW_CDPanel();
    ~NEW_CDPanel() override;

    // The player sees one pair of counters: all others on the stage are hidden until this one is gone.
    void replaceOthers();

    void setCoinPos(Vec2);
    void setDiamondPos(Vec2);
    MSSprite* coinBox() const { return coinBox_; }
    MSSprite* diamondBox() const { return diamondBox_; }

private:
    void replaceThoseBelow(const Node&);

    std::vector<NodeRef<NEW_CDPanel>> replaced_;
    int replacedBy_ = 0;
    MSSprite* coinBox_;
    MSSprite* diamondBox_;
};
