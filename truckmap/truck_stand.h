#pragma once

#include "engine/widgets.h"
#include "truckmap/unlocking.h"

#include <functional>

class MSSprite;

// One truck on the road of the map, with a sign that tells what the player has won there or what opens it. The whole
// stand is one button.
class TruckStand : public Button {
public:
    TruckStand(int truck, TruckState state, std::function<void()> tapped);

    static constexpr Size area{300, 500};
    static constexpr float wheels = 200;  // how high the truck stands in it

    int truck() const { return truck_; }
    void show(TruckState);
    // The one that the player should tap next moves.
    void setSelected(bool);
    // The lock falls off.
    void celebrateOpening();

private:
    void build();
    void addProgress(Node* sign);
    void addKeysToOpen(Node* sign);
    void addButton();

    int truck_;
    TruckState state_;
    bool selected_ = false;
    MSSprite* picture_ = nullptr;
    MSSprite* lock_ = nullptr;  // while it isn't open
};
