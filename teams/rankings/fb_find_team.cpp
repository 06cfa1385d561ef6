/*
 * Shows a search field above a list and fills the list at a press of Search. The matches arrive
 * already ranked and become rows in that order; a search that finds nothing leaves the list empty.
 */
#include "teams/rankings/fb_find_team.h"

#include "engine/edit_box.h"
#include "foundation/windows/ms_sprite.h"
#include "teams/membership/fb_ot_info.h"
#include "teams/rankings/ranking.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"
#include "teams/widgets/ranked_rows.h"

FB_FindTeam::FB_FindTeam()
    : TeamWindow("Find Team", {640, 505}, {568, 50}, {863, 528}),
      name_(createTextField(root(), "FB_FT_TNameBG.png", {550, 469}, "Enter Name...", longestName, ink::rust)),
      list_(LongList::createOnBacking(root(), {568, 249}, {576, 340}, {573, 334})) {
    writeLine(root(), "Team Name/ID:", {442, 469}, 26, 150, ink::rust, Across::Right, fonts::button);
    button(
        "Sc9Pop_BlueBTN.png", {757, 470}, "Search", [this] { AddData(); }, teamButton(170));
}

void FB_FindTeam::AddData() {
    // This returns before the list is cleared, so the results of the search before stay in view.
    if (name_->text().size() < shortestName) return showTeamMSG(this, "Please Enter at least 3 Character.");
    list_->clear();
    for (const auto& [team, members] : teamsNamed(name_->text())) addRow(team, members);
    list_->scrollToTop();
}

void FB_FindTeam::addRow(const std::string& team, int members) {
    // Relies on the id having come from teamsNamed() within the same call; an id without a record
    // must not get here.
    const TeamRecord record = *findTeam(team);
    Node* const row = addPanelRow(*list_, "FB_FT_Panel.png");
    createTPSprite(row, badgePicture(record.icon), {45, 41})->setScale(0.4f);
    writeName(row, record.name, {96, 41}, 30, 210);
    addValueBox(row, {365, 32}, "Members", std::to_string(members));
    for (Node* const tapped : {row, addRowButton(row, {487, 38}, "Join")}) {
        // The id is captured by value, because the row outlives the ranking from which it was
        // read.
        list_->onTap(
            tapped, [this, team] { FB_OTInfo::openOther(*this, team); }, atOnce);
    }
}
