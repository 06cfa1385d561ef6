/*
 * Lists the teams that the player could join, in the order of the team ranking; a tap on a row
 * opens that team.
 */
#include "teams/hub/eligible_teams_tab.h"

#include "teams/membership/fb_ot_info.h"
#include "teams/membership/joining.h"
#include "teams/rankings/ranking.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/ranked_rows.h"

EligibleTeamsTab::EligibleTeamsTab(Window& hub) : HubTab(hub), list_(addList(this)) { addSearchButton(); }

void EligibleTeamsTab::rebuild() {
    list_->clear();
    for (int place = 0; const Ranked& team : TopTeamList()) {
        // A refused team uses up no place: if the second of three is refused, the third gets place
        // 1, right after 0.
        if (!refusalOf(team.id).empty()) continue;
        const auto open = [this, id = team.id] { FB_OTInfo::openOther(hub(), id); };
        list_->onTap(addTeamRow(*list_, place, team.id), open, atOnce);
        if (++place == mostRankedRows) break;
    }
    list_->scrollToTop();
}
