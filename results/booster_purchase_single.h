#pragma once

#include "foundation/windows/window.h"

struct BoosterForSale;

// Sells one booster after the other for diamonds, in the middle of a level. The level goes on when it closes.
class BoosterPurchaseSingle : public Window {
public:
    explicit BoosterPurchaseSingle(int booster);

private:
    void setwhichBooster(int booster);
    void enter() override;
    void uncovered() override { showHeld(); }
    void showHeld();
    void buy();

    const BoosterForSale* offer_;
    Node* buyButton_;
    Text* held_;
};
