#pragma once

#include "engine/node.h"

class MSSprite;

// Tells what the level asks for, then sends the goals' icons up to the top bar and lets the level begin. It needs no
// tap.
class TargetPopup : public Layer {
public:
    TargetPopup();
    static std::vector<std::string> laterPictures();  // those that it will show in this level

private:
    struct Row;

    void createPopup();
    void PopupEnter();
    void flyIcons();
    void PopupExitEffect();

    MSSprite* background_;
    MSSprite* panel_;
    std::vector<Row> rows_;
};

struct TargetPopup::Row {
    int kind;
    MSSprite* icon;
    Node* text;
};
