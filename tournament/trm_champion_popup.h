#pragma once

#include "foundation/windows/window.h"
#include "tournament/group_table.h"

// The prize of one of the first six places, on a stage. There is no way out but Collect, which pays what is shown and
// settles the tournament; until then the prize stays due.
class TRM_ChampionPopup : public Window {
public:
    TRM_ChampionPopup();

private:
    void addStage();
    void addPrize();
    void collect();

    const GroupTable table_ = shortTRMMAP();
    std::vector<Node*> pictures_;  // of the prize's gifts
};
