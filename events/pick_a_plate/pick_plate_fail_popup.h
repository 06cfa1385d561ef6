#pragma once

#include "foundation/windows/window.h"

class PickPlate_PAPopup;

// The empty gift: the run goes on for diamonds or, once, for a video; or the player gives up all that it has brought.
class PickPlate_FailPopup : public Window {
public:
    explicit PickPlate_FailPopup(PickPlate_PAPopup& plates);

private:
    void addEmptyPlate();
    void addVideoButton();
    void goOn();

    PickPlate_PAPopup& plates_;
    Node* giveUp_ = nullptr;
    Node* paid_ = nullptr;
};
