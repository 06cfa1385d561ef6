/*
 * Lists the members of the player's team by level and lets the leader remove the others. A team
 * bears its leader's id, so comparing ids tells who leads and who may remove.
 */
#include "teams/hub/my_team_tab.h"

#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "teams/membership/joining.h"
#include "teams/membership/leaving.h"
#include "teams/rankings/ranking.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/ranked_rows.h"

MyTeamTab::MyTeamTab(Window& hub, Window::Reaction about)
    : HubTab(hub), list_(addList(this)), count_(add(std::make_unique<Node>())) {
    addButton(belowList, 250, "About", std::move(about));
}

void MyTeamTab::rebuild() {
    // Without a team, an empty record takes its place, and the list comes out empty.
    const TeamRecord team = ownTeam().value_or(TeamRecord{});
    const bool canRemove = team.id == UserID && team.members.size() > 1;
    list_->clear();
    for (int place = 0; const Ranked& member : rankedByLevel(team.members)) {
        PlayerRow look{place++, member.id, fieldOf(LBTeamDetailsNew, team.id, member.id), member.id == UserID};
        // The name kept with the team goes first; nameOf() only fills in where that is empty.
        if (look.name.empty()) look.name = nameOf(member.id);
        if (member.id == team.id) markAsLeader(look);
        Node* const row = addPlayerRow(*list_, look);
        // The level box moves from 500 to 400 to make room for the Remove button at 504.
        addLevelBox(row, canRemove ? 400 : 500, member.score);
        if (!canRemove || member.id == team.id) continue;
        Node* const button = addRowButton(row, {504, row->size().height / 2}, "Remove");
        button->setScale(0.9f);
        list_->onTap(
            button, [this, id = member.id] { RemoveBTNPressed(id); }, atOnce);
    }
    list_->scrollToTop();
    count_->removeChildren();
    addValueBox(count_, {928, 75}, "Members", outOfHundred(static_cast<int>(team.members.size())));
}

// The list may be older than the records, so both sides are checked again at the tap: a player who
// no longer leads the team gets no reaction, and a member who has gone leads to a message.
void MyTeamTab::RemoveBTNPressed(const std::string& member) {
    if (!demoClass::CheckInternetConnection()) return showTeamMSG(&hub(), "Please Check Your Internet Connection!");
    if (ownTeamId() != UserID) return;
    if (findPlayer(member).value_or(PlayerRecord{}).team != UserID) {
        return showTeamMSG(&hub(), "Please refresh data,Member has already left!");
    }
    removeMember(hub(), member, [this](bool done) {
        // Rebuilt after a failure as well, so the list shows the records as they are now.
        rebuild();
        if (!done) demoClass::ShowInternetMsg(&hub());
    });
}
