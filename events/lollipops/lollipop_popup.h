#pragma once

#include "foundation/windows/window.h"

class CountBar;

// The lollipop maker and, behind a second tab, the storage that diamonds make larger.
class LollipopPopup : public Window {
public:
    // Collected lollipops fly to this point of the stage.
    explicit LollipopPopup(Vec2 counter);

private:
    Node* addTab(Node* frame, float y, const std::string& caption);
    void createFreeLollipop(Node* page);
    void createLollipopStorage(Node* page);
    void addMakerButtons(Node* page);
    void showMaker();
    void speedUp();
    void askToCollect();
    void TimerStart();
    float leave() override;

    Vec2 counter_;
    CountBar* making_ = nullptr;
    SC9Sprite* collect_ = nullptr;
    Node* video_ = nullptr;
    bool guided_;  // by the tutorial
};
