#pragma once

#include "foundation/windows/bar.h"
#include "foundation/windows/labels.h"

#include <string>

std::string countText(int have, int needed);  // 12/200

// A bar that fills towards a target, with the numbers written wherever its owner likes.
//
//     CountBar* const bar = createCountBar(back, "Fill.png", {138, 40});
//     bar->writeCount(back, {138, 40}, look);
//     bar->showCount(keys, 4);
class CountBar : public Progress {
public:
    using Fills = BarFills;

    CountBar(const std::string& picture, Fills);

    Text* writeCount(Node* parent, Vec2 at, const TextLook&);
    void showCount(int have, int needed);

private:
    NodeRef<Text> count_;
};

CountBar* createCountBar(Node* parent, const std::string& picture, Vec2 at,
                         CountBar::Fills = CountBar::Fills::rightwards, int z = 0);
