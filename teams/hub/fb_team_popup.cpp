/*
 * Runs the team window: the badge and name of the player's team, a column of tab buttons and a
 * page for each. In every frame update() compares the player's team with shownTeam_, and
 * followOwnTeam() brings buttons, chat and pages in line when they differ. Changed records only
 * mark the pages as stale; a page is rebuilt when it is chosen or when the team changes.
 */
#include "teams/hub/fb_team_popup.h"

#include "cloud/data_save.h"
#include "cloud/players_and_teams.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"
#include "teams/chat/chat_tab.h"
#include "teams/hub/create_team_tab.h"
#include "teams/hub/eligible_teams_tab.h"
#include "teams/hub/fb_team_benefit.h"
#include "teams/hub/my_team_tab.h"
#include "teams/hub/ranking_tab.h"
#include "teams/membership/fb_mt_info.h"
#include "teams/membership/founding.h"
#include "teams/membership/joining.h"
#include "teams/membership/leaving.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"

#include <algorithm>

namespace {

// The last two take the places of the first two while the player has no team.
constexpr struct {
    // The rows stand in the order of the enum Tab, whose values index them, so a new tab needs its
    // row at the same position.
    const char* name;
    float y;
} tabPlaces[] = {{"Chat", 351},       {"My Team", 273},     {"Top Team", 195},
                 {"Top Player", 117}, {"Create Team", 351}, {"Teams", 273}};

// While this setting is true, choosing a stale chat tab reads the whole chat again; readChat()
// sets it back.
constexpr auto somebodyHasLeft = "isUserLeave";

}  // namespace

FB_TeamPopup::FB_TeamPopup() : shownTeam_(ownTeamId()) {
    frame("Sc9Pop_BG.png", {925, 630}, {568, 313});
    panel("Sc9Pop_LBScrollClip.png", {691, 310}, {615, 550});
    TeamBadge = picture(badgePicture(noTeamBadge), {256, 470});
    onTap(
        TeamBadge, [this] { openAbout(); }, atOnce);
    teamName_ = root()->add(std::make_unique<Node>());
    const auto explain = [this] { add(std::make_unique<FB_TeamBenefit>(), TeamWindow::layer); };
    onTap(picture("FB_T_BenefitExlamation.png", {352, 552}), explain, atOnce);
    for (int tab = 0; tab < TabCount; ++tab) addTabButton(static_cast<Tab>(tab));
    closeButton({1003, 605}, "FB_T_CloseButton.png");

    showOwnTeam();
    readChat();
    after(0.4f, [this] { addTabs(); });
    // The cover is asked for 1.4 seconds, longer than the 0.4 after which addTabs() builds the
    // pages.
    FB_Loading::cover(*this, FB_Loading::building, 1.4f, [this] { finishWhatWasCutShort(); });
}

// Nobody has asked for it, so a failure isn't told: the next visit tries again.
void FB_TeamPopup::finishWhatWasCutShort() {
    if (!areRecordsKnown()) return;
    settleFounding();
    mendTeams(*this, [](bool) {});
}

void FB_TeamPopup::addTabButton(Tab tab) {
    MSSprite* const button = tabs_[tab].button = picture("FB_T_LeftThumbDisable.png", {388.5f, tabPlaces[tab].y});
    button->setAnchor({1, 0.5f});
    const bool isRanking = tab == TopTeam || tab == TopPlayer;
    createTPSprite(button, formatted("FB_T_LeftThumbIcon%d.png", tab), {isRanking ? 41.0f : 46.0f, 41});
    writeLine(button, tabPlaces[tab].name, {95, button->size().height / 2}, 32, 150, ink::navy, Across::Left)
        ->setBold(true);
    onTap(
        button, [this, tab] { choose(tab); }, atOnce);
}

// All six pages exist from here on and are just shown or hidden. Only the chat is filled at once;
// the others start out stale and wait for their turn. form_ keeps the form's own type, because
// EnableMainTAB() needs its reset.
void FB_TeamPopup::addTabs() {
    tabs_[Chat].content = root()->add(std::make_unique<ChatTab>(*this));
    tabs_[MyTeam].content = root()->add(std::make_unique<MyTeamTab>(*this, [this] { openAbout(); }));
    tabs_[TopTeam].content = root()->add(std::make_unique<RankingTab>(*this, RankingTab::Of::Teams));
    tabs_[TopPlayer].content = root()->add(std::make_unique<RankingTab>(*this, RankingTab::Of::Players));
    tabs_[CreateTeam].content = form_ = root()->add(std::make_unique<CreateTeamTab>(*this));
    tabs_[Teams].content = root()->add(std::make_unique<EligibleTeamsTab>(*this));
    rebuild(Chat);
    EnableMainTAB(shownTeam_.empty() ? CreateTeam : Chat);
    // Updates start last, because update() can lead to followOwnTeam(), which uses the pages and
    // would meet null pointers before they are built.
    updateEveryFrame();
}

void FB_TeamPopup::update(float) {
    // Reads the flag and clears it in one step, so one change marks the pages once. The open page
    // is marked too, but keeps its content for now.
    if (std::exchange(isMAPValueChange, false)) {
        for (TabParts& tab : tabs_) tab.isStale = true;
    }
    // While something covers the hub, the change waits. shownTeam_ keeps its old value, so the
    // comparison holds again in the next frame and the change isn't lost.
    if (ownTeamId() != shownTeam_ && !isCovered()) followOwnTeam();
}

// Only direct children are looked at: that is where the hub's add() puts windows and loading
// covers, while its own widgets hang below root().
bool FB_TeamPopup::isCovered() const {
    return std::ranges::any_of(children(), [](const auto& part) {
        return dynamic_cast<const Window*>(part.get()) || dynamic_cast<const FB_Loading*>(part.get());
    });
}

void FB_TeamPopup::followOwnTeam() {
    // Set first, because the steps below go by it: showOwnTeam() looks this team up and readChat()
    // reads its chat.
    shownTeam_ = ownTeamId();
    settleFounding();
    showOwnTeam();
    readChat();
    rebuild(Chat);
    if (shownTeam_.empty()) return MemberLeaveTeam();
    if (CurrentMainTAB != Chat) MemberJoinTeam();  // in the chat, the talk goes on under a new leader
}

// The page is filled before it is shown, so that the former content doesn't come into view.
void FB_TeamPopup::MemberJoinTeam() {
    rebuild(MyTeam);
    EnableMainTAB(MyTeam);
}

void FB_TeamPopup::MemberLeaveTeam() {
    rebuild(Teams);
    EnableMainTAB(Teams);
}

// The constructor calls this before the pages exist, so it may touch the buttons but not the
// content. If no record is found for the id, the buttons are those for a player without a team.
void FB_TeamPopup::showOwnTeam() {
    const auto team = findTeam(shownTeam_);
    for (const Tab tab : {Chat, MyTeam}) tabs_[tab].button->setVisible(team.has_value());
    for (const Tab tab : {CreateTeam, Teams}) tabs_[tab].button->setVisible(!team);
    TeamBadge->setTexture(badgePicture(team ? team->icon : noTeamBadge));
    teamName_->removeChildren();
    if (team) writeName(teamName_, team->name, {240, 565}, 35, 175, {120, 42, 0}, Across::Centre);
}

void FB_TeamPopup::readChat() {
    // Cleared before the reading and not after it, so that a flag set in the meantime survives for
    // the next visit.
    settings().setBool(somebodyHasLeft, false);
    settings().flush();
    if (shownTeam_.empty()) return forgetChat();
    DataSave::LBChatReadAllMsg(shownTeam_);
}

// The page is shown first and rebuilt only if stale. The form takes nothing from the records and
// is left out. A chat that nobody has left is rebuilt at once; otherwise it is read anew and gets
// 1 second under the cover, where the other tabs get 0.1.
void FB_TeamPopup::choose(Tab tab) {
    if (!checkOnline(this)) return;
    EnableMainTAB(tab);
    if (!tabs_[tab].isStale || tab == CreateTeam) return;
    if (tab == Chat && !settings().getBool(somebodyHasLeft)) return rebuild(Chat);
    if (tab == Chat) readChat();
    FB_Loading::cover(*this, FB_Loading::building, tab == Chat ? 1 : 0.1f, [this, tab] { rebuild(tab); });
}

void FB_TeamPopup::rebuild(Tab tab) {
    tabs_[tab].isStale = false;
    tabs_[tab].content->rebuild();
}

// The form is emptied on the way out, while CurrentMainTAB still names the old tab. The open tab's
// button turns deaf, so it can't be chosen twice in a row.
void FB_TeamPopup::EnableMainTAB(Tab tab) {
    if (CurrentMainTAB == CreateTeam) form_->resetTeamDetail();
    CurrentMainTAB = tab;
    for (const TabParts& parts : tabs_) {
        const bool open = &parts == &tabs_[tab];
        setDeaf(parts.button, open);
        parts.button->setTexture(open ? "FB_T_LeftThumbEnable.png" : "FB_T_LeftThumbDisable.png");
        captionOf(parts.button)->setColour(open ? ink::wine : ink::navy);
        parts.content->setVisible(open);
    }
}

void FB_TeamPopup::openAbout() {
    if (!shownTeam_.empty()) add(std::make_unique<FB_MTInfo>(shownTeam_), TeamWindow::layer);
}
