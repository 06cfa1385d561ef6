#pragma once

#include "teams/widgets/team_window.h"

// All badges, to pick one for a new team. The pick only counts with Ok.
class FB_BadgeSelection : public TeamWindow {
public:
    FB_BadgeSelection(int badge, std::function<void(int badge)> picked);
};
