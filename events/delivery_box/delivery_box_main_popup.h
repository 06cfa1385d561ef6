#pragma once

#include "events/delivery_box/pots.h"
#include "foundation/windows/window.h"

#include <array>

class IdlingChef;
class Skeleton;

// The chef's delivery: four pots with the tickets that each has got. A full one can be collected: it bursts open in the
// middle of the screen, and an empty one drops into its place.
class DeliveryBox_MainPopup : public Window {
public:
    DeliveryBox_MainPopup();

private:
    struct Pot {
        Skeleton* figure;
        Node* plate;
        Text* count;
        Node* collect;
    };

    void addPot(int pot);
    void showTickets(int pot);
    void collect(int pot);
    void burst(int pot, const std::vector<Gift>&);
    void deliveryBoxOpenEffect(int pot);
    Pot& potOf(int pot) { return pots_.at(static_cast<std::size_t>(pot - 1)); }

    IdlingChef* chef_;
    std::array<Pot, deliveryPots> pots_{};
};
