#pragma once

#include "foundation/windows/window.h"

#include <vector>

// How high the bar stands for so many flowers, in percent: it reaches each box exactly at that box's target.
float iceCreamBarPercent(int flowers);

// The ice-cream event: a bar of flowers climbs past five gift boxes. The next one wobbles once it is reached; opening
// it adds to the ice cream.
class BPE_PAPopup : public Window {
public:
    BPE_PAPopup();

private:
    void addIceCream();
    void addProgress();
    void targetDoneBoxEffect();  // shows all boxes anew, of which the next may be ready
    void openBox(Node* box);
    void flowerGrowAction(int box);

    std::vector<Node*> parts_;  // of the ice cream
    Node* boxes_ = nullptr;
};
