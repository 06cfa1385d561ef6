#include "teams/membership/fb_lt_cnfrm.h"

#include "foundation/app/host_bridge.h"
#include "teams/membership/joining.h"
#include "teams/membership/leaving.h"
#include "teams/widgets/looks.h"

FB_LTCnfrm::FB_LTCnfrm() : TeamWindow("Leave Team", {465, 310}, {575, 180}, {787, 472}) {
    text("Are You Sure You Want To Leave Team?", {575, 380},
         {.font = fonts::button, .size = 30, .box = {310, 80}, .colour = ink::wine});
    button(
        "Sc9Pop_RedBTN.png", {477, 253}, "Yes", [this] { mendAndLeave(); }, teamButton(190, 40));
    button(
        "Sc9Pop_GreenBTN.png", {672, 253}, "No", [this] { close(); }, teamButton(190, 40));
}

// Halfway through a handing over the player seems to have no team, and would be back in it once that is finished.
void FB_LTCnfrm::mendAndLeave() {
    if (!checkOnline(this)) return;
    if (!ownTeamId().empty()) return leaveNow();
    mendTeams(*this, [this](bool done) {
        if (!done) return demoClass::ShowInternetMsg(this);
        leaveNow();
    });
}

void FB_LTCnfrm::leaveNow() {
    const std::string team = ownTeamId();  // which may have a new leader, and so a new id, since the question
    if (team.empty()) return returnToHub();
    leaveTeam(*this, team, "RemoveMemberL", [this](bool done) {
        if (!ownTeamId().empty()) return demoClass::ShowInternetMsg(this);
        if (!done) demoClass::ShowInternetMsg(Window::around(*parent()));
        returnToHub();
    });
}
