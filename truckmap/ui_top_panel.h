#pragma once

#include "engine/node.h"

#include <functional>
#include <string>
#include <utility>
#include <vector>

class TruckSelection;

// Along the top of the map: what the player owns, the ways to more of it, and the way home. Coins, diamonds and hearts
// that are won or spent on the map fly to their places here.
class UI_TopPanel : public Layer {
public:
    explicit UI_TopPanel(TruckSelection& map);

private:
    struct Entry {
        Node* node;
        std::function<void()> tapped;
    };

    void onTap(Node* node, std::function<void()> tapped) { entries_.push_back({node, std::move(tapped)}); }
    bool tap(Vec2 point);
    // Or tells why not, as long as there is no such popup.
    void openPopup(int id, const std::string& otherwise);
    void openHearts();

    TruckSelection& map_;
    std::vector<Entry> entries_;
};
