#pragma once

#include "events/lucky_spin/lucky_spin.h"
#include "foundation/windows/window.h"

#include <utility>
#include <vector>

// The wheel of the lucky spin, and beside it what turns it: the day's free spin, a video, or the wait for the next one.
class SpinWheel : public Window {
public:
    SpinWheel();

private:
    void createSpin();
    void addPrizes();
    void addOffers();
    void showOffer();
    void awaitSpinVideo();
    void spin(Spin);
    void ShowCollectLayer(Spin, const SpinPrize&);
    void enter() override;
    float leave() override;

    Node* wheel_ = nullptr;
    Node* close_ = nullptr;
    Node* spinButton_ = nullptr;
    Node* videoButton_ = nullptr;
    Node* cooldown_ = nullptr;
    std::vector<std::pair<Node*, float>> entries_;  // what pops in, and when
    bool spinning_ = false;                         // until the prize is collected
};
