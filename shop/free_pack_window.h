#pragma once

#include "foundation/windows/window.h"

// "Free Pack": some diamonds or coins for a video. Those who build on it say how they are paid.
class FreePackWindow : public Window {
protected:
    FreePackWindow(int item, int amount);

    // The button that starts the video; returns its caption.
    Text* videoButton(const TextLook&, Reaction, TapPace);
    Node* reward() const { return reward_; }

private:
    Node* reward_;
};
