#pragma once

#include "engine/node.h"

#include <functional>
#include <utility>
#include <vector>

class TruckSelection;

// Along the top of the map: what the player owns, the ways to more of it, and the way home. Coins, diamonds and hearts
// that are won or spent on the map fly to their places here.
class UI_TopPanel : public Layer {
public:
    explicit UI_TopPanel(TruckSelection& map);

    // Makes a button of anything on the panel, together with its captions.
    void onTap(Node* node, std::function<void()> reaction) { entries_.push_back({node, std::move(reaction)}); }
    void opens(Node* button, int popupId, int argument = 0);
    void OpenPopup(int id, int argument = 0);

private:
    struct Entry {
        NodeRef<> node;
        std::function<void()> reaction;
    };

    void addBar();
    Node* buttonAt(Vec2 onStage) const;
    void press(Node& button);
    void openHearts();
    void takeDiamondVideo();

    TruckSelection& map_;
    std::vector<Entry> entries_;
};
