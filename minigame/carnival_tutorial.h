#pragma once

#include "engine/node.h"

#include <functional>

class Text;

// The chef tells the carnival's three rules, one for each tap, unless the player skips them.
class CarnivalTutorial : public Node {
public:
    explicit CarnivalTutorial(std::function<void()> ended);

private:
    void showTalkingPopup();
    void tap(Vec2 onStage);

    std::function<void()> ended_;
    Node* dimmer_;
    Node* panel_;
    Text* text_;
    Node* skip_;
    std::size_t rule_ = 0;
};
