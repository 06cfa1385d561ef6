#pragma once

#include "foundation/windows/window.h"

// Before every level of the food carnival: how many customers it has, how far the next gift is, and what a play costs.
class MiniGame_StartPopup : public Window {
public:
    MiniGame_StartPopup();

private:
    void addTitle();
    void addBoard();
    void addProgress();
    void addPlayButton();
    void addVideoButton();
    void StartTimer();  // keeps the video button and its lock up to date
    void enter() override;

    void pay();
    void watch();
    void goToPlay();

    int level_;
    Node* closeButton_;
    Node* playButton_ = nullptr;
    Node* videoButton_ = nullptr;
    Node* lock_ = nullptr;
};
