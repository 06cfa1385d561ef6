/*
 * Shows two teams side by side and on Yes moves the player from one to the other. Leaving and
 * joining are separate writes, the second started when the first has ended, so a failure between
 * them leaves the player without a team. giveUp() then closes the window and explains why.
 */
#include "teams/membership/fb_change_team.h"

#include "cloud/players_and_teams.h"
#include "foundation/app/host_bridge.h"
#include "foundation/windows/ms_sprite.h"
#include "teams/membership/joining.h"
#include "teams/membership/leaving.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"

FB_ChangeTeam::FB_ChangeTeam(std::string newTeam)
    : TeamWindow("Change Team", {475, 380}, {577, 100}, {801, 477}), newTeam_(std::move(newTeam)) {
    writeLine(root(), "Join a new team?", {577, 418}, 30, 310, ink::wine);
    addSide(ownTeamId(), 462, "My Team", "MyTeamName");
    picture("FB_CHT_Arrow.png", {575, 333});
    addSide(newTeam_, 687, "New Team", "NewTeamName");
    button(
        "Sc9Pop_GreenBTN.png", {683, 176}, "Yes", [this] { change(); }, teamButton(190, 40));
    button(
        "Sc9Pop_BlueBTN.png", {466, 176}, "No", [this] { close(); }, teamButton(190, 40));
}

void FB_ChangeTeam::addSide(const std::string& team, float x, const std::string& caption,
                            const std::string& placeholder) {
    const TeamRecord record = findTeam(team).value_or(TeamRecord{});
    picture(badgePicture(record.icon), {x, 334})->setScale(0.55f);
    // An unknown team has an empty name too, so it also gets the placeholder.
    writeName(root(), record.name.empty() ? placeholder : record.name, {x, 278}, 22, 190, {173, 83, 113},
              Across::Centre);
    writeLine(root(), caption, {x, 250}, 25, 190, ink::wine);
}

void FB_ChangeTeam::change() {
    if (!checkOnline(this)) return;
    // Both refusals come before leaving, so that a team that can't be joined doesn't cost the
    // player the old one.
    if (const std::string refusal = refusalOf(newTeam_); !refusal.empty()) return showTeamMSG(this, refusal);
    if (!takesAnybody(newTeam_)) return showTeamMSG(this, "To join private team , first leave your current team.");
    if (ownTeamId().empty()) return join();
    // The result is ignored on purpose: once the player is out, a failure in tidying up the old
    // team needn't stop the joining.
    leaveTeam(*this, ownTeamId(), "RemoveMemberCH", [this](bool) {
        if (!ownTeamId().empty()) return demoClass::ShowInternetMsg(this);
        join();
    });
}

void FB_ChangeTeam::join() {
    // Asked again, since the last place may have gone while the player was leaving.
    if (const std::string refusal = refusalOf(newTeam_); !refusal.empty()) return giveUp(refusal);
    joinTeam(*this, newTeam_, "JoinTeamC", [this](bool done) {
        if (done) return returnToHub();
        demoClass::ShowInternetMsg(parent());
        giveUp("You have left your team, but could not join this one.");
    });
}

// The window below has the Join button for another try.
void FB_ChangeTeam::giveUp(const std::string& why) {
    showTeamMSG(parent(), why);
    remove();
}
