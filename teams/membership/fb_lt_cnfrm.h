#pragma once

#include "teams/widgets/team_window.h"

// Asks whether the player really wants to leave their team, and sees it through.
class FB_LTCnfrm : public TeamWindow {
public:
    explicit FB_LTCnfrm(std::string team);

private:
    void leaveNow();

    std::string team_;
};
