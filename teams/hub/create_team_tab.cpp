/*
 * Builds the form for a new team and, on Create, runs a chain of checks before the founding. The
 * two texts live in their edit boxes, the type and the badge in isPrivate_ and SelectedBadge.
 * mendAndFound() checks the connection and the player's record and has the teams mended;
 * checkAndFound() then looks at membership, name and price, and hands the form's values to
 * foundTeam().
 */
#include "teams/hub/create_team_tab.h"

#include "cloud/players_and_teams.h"
#include "engine/edit_box.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/progress.h"
#include "teams/hub/fb_badge_selection.h"
#include "teams/membership/founding.h"
#include "teams/membership/joining.h"
#include "teams/membership/leaving.h"
#include "teams/membership/team_facts.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"

namespace {

void writeCaption(Node* form, const std::string& caption, Vec2 at, float size, float width) {
    writeLine(form, caption, at, size, width, ink::rust, Across::Right, fonts::button);
}

// The text starts out empty and is returned for the caller to fill in later. It may be 10 narrower
// than the box, so that it stays clear of the edges.
Text* addValue(Node* form, Vec2 at) {
    const float width = createTPSprite(form, "FB_CT_TypeBOX.png", at)->size().width;
    return writeLine(form, "", at, 30, width - 10, ink::plum, Across::Centre, fonts::button);
}

}  // namespace

CreateTeamTab::CreateTeamTab(Window& hub) : HubTab(hub) {
    constexpr Colour typed{150, 97, 90};
    createSC9Sprite(this, "Sc9Pop_Common_BackIMG.png", {691, 351})->setScale9PrefSize({600, 451});
    writeCaption(this, "Team Name:", {619, 524}, 37, 190);
    name_ = createTextField(this, "FB_CT_TNameBG.png", {783, 527}, "Enter Name...", longestName, typed);
    writeCaption(this, "Description:", {619, 450}, 37, 190);
    description_ =
        createTextField(this, "FB_CT_TDescBG.png", {783, 417}, "Enter Description...", longestDescription, typed);
    addTypeAndLevel();
    addBadge();
    addCreateButton();
    // This must come last: it writes to the fields, the texts and the badge that the calls above
    // create, and their pointers are null until then.
    resetTeamDetail();
}

void CreateTeamTab::addTypeAndLevel() {
    writeCaption(this, "Team Type:", {583, 257}, 35, 170);
    type_ = addValue(this, {700, 258});
    // With just two types, both arrows do the same and switch to the other one. The right arrow is
    // the left one's picture, mirrored.
    for (const bool right : {false, true}) {
        MSSprite* const arrow = createTPSprite(this, "FB_CT_LArrow.png", {right ? 790.0f : 609.0f, 256});
        arrow->setFlip(right, false);
        hub().onTap(
            arrow, [this] { setPrivate(!isPrivate_); }, atOnce);
    }
    writeCaption(this, "Required Level:", {591, 195}, 32, 190);
    level_ = addValue(this, {700, 194});
}

void CreateTeamTab::addBadge() {
    createTPSprite(this, "FB_CT_BadgeBG.png", {894, 227});
    badge_ = createTPSprite(this, badgePicture(0), {894, 257});
    badge_->setScale(0.5f);
    // SelectedBadge is read at each tap, so the selection opens on the badge chosen last, not on
    // the one from when the form was built.
    const auto pick = [this] {
        const auto picked = [this](int badge) { BadgeSelectCallBack(badge); };
        hub().add(std::make_unique<FB_BadgeSelection>(SelectedBadge, picked), TeamWindow::layer);
    };
    const ButtonLook small{.size = {140, 60}, .letters = 30};
    hub().onTap(createButton(this, "Sc9Pop_GreenBTN.png", {894, 182}, "Change", small), pick, atOnce);
}

void CreateTeamTab::addCreateButton() {
    createButton_ = addButton(belowList, 250, "Create", [this] { mendAndFound(); });
    // The caption gets a smaller box and moves aside to make room for the diamond and the price on
    // the same button.
    Text* const caption = captionOf(createButton_);
    caption->setBox({110, 40});
    caption->setPosition(86, 39);
    createTPSprite(createButton_, "FB_CT_TCreateDiam.png", {166, 38});
    writeLine(createButton_, std::to_string(teamPrice), {205, 39}, 30, 45, ink::white, Across::Centre, fonts::button)
        ->setOutline({6, 95, 0}, 2);
}

// The hub calls this too when the player turns from this tab to another, so half-typed input is
// dropped.
void CreateTeamTab::resetTeamDetail() {
    name_->setText("");
    description_->setText("");
    // The form has no control for this value: it shows the level that the player has reached.
    level_->setText(std::to_string(getReachLevelGlobal()));
    setPrivate(false);
    BadgeSelectCallBack(0);
}

// Flag and caption change together here, so what is shown is also what gets founded.
void CreateTeamTab::setPrivate(bool isPrivate) {
    isPrivate_ = isPrivate;
    type_->setText(MultiLanguage(isPrivate ? "Private" : "Public"));
}

// Serves both as the answer of the selection window and as the reset to badge 0, which keeps
// number and picture in step.
void CreateTeamTab::BadgeSelectCallBack(int badge) {
    SelectedBadge = badge;
    badge_->setTexture(badgePicture(badge));
}

// The new team gets the player's id, which a team that they have left may still bear.
void CreateTeamTab::mendAndFound() {
    if (!checkOnline(&hub())) return;
    if (!ownRecord()) return showTeamMSG(&hub(), "Sync Your Data Properly Or Open Leaderboard again");
    // The checks wait for the callback, because they have to look at the teams as the mending has
    // left them.
    mendTeams(hub(), [this](bool done) {
        if (!done) return demoClass::ShowInternetMsg(&hub());
        checkAndFound();
    });
}

// The price comes after the other checks, so payment only comes up for a form that is otherwise in
// order.
void CreateTeamTab::checkAndFound() {
    if (isUserMemberOfTeam(UserID) || findTeam(UserID)) {  // the second where the player's record is late
        constexpr auto text = "You are already member of another team please leave it Or Refresh Data Properly";
        hub().add(std::make_unique<AleartMsgCommon>(text), 1000);
        return;
    }
    if (name_->text().size() < shortestName) return showTeamMSG(&hub(), "Team name must be at least 3 characters!");
    if (!hub().canPay(teamPrice, {"You do not have enough diamond to play"})) return;
    // Success needs no step here: the hub notices the player's new team in its update() and
    // changes its tabs.
    foundTeam(hub(), createButton_, {name_->text(), description_->text(), isPrivate_, SelectedBadge},
              [this](bool done) {
                  if (!done) demoClass::ShowInternetMsg(&hub());
              });
}
