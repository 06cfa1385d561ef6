#pragma once

#include "foundation/windows/window.h"

// The way into pick-a-plate: the day's free play, or a run for diamonds and the time until the next free one.
class PickPlate_StartPopup : public Window {
public:
    PickPlate_StartPopup();

private:
    void offerFreePlay();
    void offerPaidPlay();
    void startRun();
};
