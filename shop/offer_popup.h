#pragma once

#include "foundation/windows/window.h"

struct Product;

// The day's bundle at a special price. Its clock counts to midnight, but another bundle comes only with a launch.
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
