#pragma once

#include "teams/widgets/team_window.h"

// What a team is good for.
class FB_TeamBenefit : public TeamWindow {
public:
    FB_TeamBenefit();
};
