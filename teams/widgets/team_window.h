#pragma once

#include "foundation/windows/window.h"

// A window about teams or the profile: a frame, a title on it, and a close button.
class TeamWindow : public Window {
public:
    static constexpr int layer = 100;  // over the window that opens it

protected:
    // `foot` is the middle of the frame's lower edge.
    TeamWindow(const std::string& heading, Size, Vec2 foot, Vec2 closeAt);

    Node* sheet() const { return sheet_; }  // the frame
    // The player's team has changed. This window goes, with those that led to it, and the hub shows how things stand.
    void returnToHub();

private:
    Node* sheet_;
};
