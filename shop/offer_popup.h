#pragma once

#include "foundation/windows/window.h"

struct Product;

// Today's bundle at a special price, until midnight.
class OfferPopup : public Window {
public:
    OfferPopup();

private:
    void addDecorations();
    void addGoods(const Product&);
    void addCountdown();
    void addPrice(const Product&);
    void enter() override;
    float leave() override;
    void update(float seconds) override;

    Node* diamonds_ = nullptr;
    Node* hearts_ = nullptr;
};
