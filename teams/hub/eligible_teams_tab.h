#pragma once

#include "teams/hub/hub_tab.h"

// For a player without a team: the best teams that have room and don't ask for a higher level.
class EligibleTeamsTab : public HubTab {
public:
    explicit EligibleTeamsTab(Window& hub);
    void rebuild() override;

private:
    LongList* list_;
};
