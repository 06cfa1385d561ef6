#pragma once

#include "foundation/windows/window.h"

#include <string>

// A row in a list of things to do, each of which pays once: an achievement, a task, a happiness goal. It is a panel
// with an icon, and at its end a button while it can be claimed, and a mark once it is. Its owner writes the rest on
// it.
enum class Claim { NotYet, Ready, Done };
Claim claimState(bool reached, bool claimed);

struct ClaimRowLook {
    struct End {
        std::string picture;
        std::string caption;
        Vec2 at;
        ButtonLook look;  // without a size, that of the picture
        int opacity = 255;
    };

    Vec2 iconAt;
    End button;
    End mark;
};

struct ClaimRow {
    MSSprite* panel = nullptr;
    SC9Sprite* end = nullptr;  // the button, or the mark; null while there is neither
};

ClaimRow createClaimRow(Node* parent, Vec2 at, const std::string& panel, const std::string& icon, Claim,
                        const ClaimRowLook&);
