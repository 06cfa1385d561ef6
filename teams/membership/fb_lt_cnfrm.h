#pragma once

#include "teams/widgets/team_window.h"

// Asks whether the player really wants to leave their team, and sees it through.
class FB_LTCnfrm : public TeamWindow {
public:
    FB_LTCnfrm();

private:
    void mendAndLeave();
    void leaveNow();
};
