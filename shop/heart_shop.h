#pragma once

#include "foundation/windows/window.h"

// For a player out of hearts: one for a video, all five for diamonds, or a pack with half an hour of unlimited ones.
// A heart fills up meanwhile, until the next one comes by itself.
class HeartShop : public Window {
public:
    HeartShop();

private:
    void addHeart();
    void addButtons();
    void addPack();
    void showHearts();
    void takeVideoHeart();
    void refill();
    void deliverPack();
    float leave() override;

    Node* fill_ = nullptr;
    Text* status_ = nullptr;
    Node* timerPlate_ = nullptr;
    Node* videoButton_ = nullptr;
    Node* refillButton_ = nullptr;
    Node* packDiamonds_ = nullptr;
    Node* packHearts_ = nullptr;
};
