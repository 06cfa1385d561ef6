#pragma once

#include "events/aquarium/orders.h"
#include "foundation/windows/window.h"

#include <array>

class CountBar;
class Trolley;

// The aquarium's board: the player's items in five tanks, and three orders above them. A tap on an order sends its
// items there by trolley, and a new order takes its place; enough of them bring a gift.
class MEvent_PAPopup : public Window {
public:
    MEvent_PAPopup();

private:
    struct Order {
        Vec2 at;
        int combination = 0;
        Node* shown = nullptr;  // its picture and its items
    };

    void enter() override;
    void addProgress();
    void addStocks();
    void addOrders();
    void showStock(int kind);
    void generateOrders(Order&);
    void OrderItemCollectEffect(Order&);
    Node* plateOf(int kind) const { return plates_.at(static_cast<std::size_t>(kind - 1)); }

    CountBar* served_ = nullptr;
    Trolley* trolley_ = nullptr;
    Node* orderButtons_ = nullptr;  // gone while the trolley is on its way
    std::array<Node*, aquariumKinds> plates_{};
    std::array<Order, 3> orders_{{{{255, 515}}, {{530, 515}}, {{804, 515}}}};
};
