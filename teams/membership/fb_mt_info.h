#pragma once

#include "teams/widgets/team_window.h"

// About the player's own team, with the way out of it.
class FB_MTInfo : public TeamWindow {
public:
    explicit FB_MTInfo(const std::string& team);
};
