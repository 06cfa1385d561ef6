/*
 * Draws the player's group from a table taken once at the opening: heading, objective, a row for
 * each member, the prize panels and the strip of leagues. Rows and prizes stay as they were drawn,
 * while a timer looks four times a second for the end of the tournament and then swaps the clock
 * for a finish tag. A tap on a prize box pops out the panel with the row's index and holds the
 * list still meanwhile. Leaving reads the table afresh, because the result depends on the standing
 * at that moment.
 */
#include "tournament/trm_leaderboard.h"

#include "engine/system.h"
#include "events/widgets/event_title.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/long_list.h"
#include "teams/widgets/looks.h"
#include "tournament/milestone_bar.h"
#include "tournament/milestones.h"
#include "tournament/standing.h"
#include "tournament/trm_league_scroll.h"

#include <algorithm>

namespace {

constexpr Vec2 objectiveAt{382, 370};
constexpr Colour ownBlue{11, 114, 172};

void writeNotice(Node* parent, const std::string& text, Vec2 at, Colour colour) {
    writeText(parent, text, at, {fonts::button, 30, {400, 30}, colour})->setAnchor({0, 0.5f});
}

// The first three have a medal of their own, the others a number.
void addMedal(Node* row, int index) {
    constexpr int medals = 3;
    Node* const medal =
        createTPSprite(row, formatted("TRMLB_PanelMedal%d.png", std::min(index, medals)), {30, row->size().height / 2});
    // The index counts from 0: rows 0 to 2 take pictures 0 to 2, all later rows share picture 3,
    // and row 3 is labelled 4.
    if (index >= medals) writeLine(medal, std::to_string(index + 1), middleOf(medal), 35, 40)->setBold(true);
}

}  // namespace

TRM_Leaderboard::TRM_Leaderboard() {
    addEventTitle(frame("Sc9Pop_BG.png", {610, 575}, {583, 305}), "Chef's Tournament");
    panel("Sc9Pop_LBScrollClip.png", {583, 192}, {525, 285});
    Node* const cross = picture("NWRateClose.png", {863, 575}, 1);
    onTap(cross, [this] { leaveTable(); });
    // The back key goes through the cross, so that way out passes through leaveTable() as well.
    backKeyPresses(cross);
    addHeading();
    addObjective();

    list_ = root()->add(std::make_unique<LongList>(Size{523, 285}));
    list_->setPosition(322, 51);
    for (int index = 0; index < std::ssize(table_.members); ++index) addRow(index);
    // The panels must go in by the order of the places, since TRMThumbPressed() picks them by row
    // index.
    for (const auto& prize : table_.prizes) addPrizePanel(prize);
    add(std::make_unique<TRM_LeagueScroll>(*this, table_.league), 100, TRM_LeagueScroll::ownTag);

    // This has to come after the heading and the objective are built: showFinish() hides clock_
    // and showThanks() hides objective_.
    if (IsTournamentCompleted()) {
        showFinish({588, 514}, ink::rust);
        showThanks();
    }
    every(0.25f, [this] {
        // The hidden clock doubles as the sign that the finish is already shown. Without that test
        // each tick after the end would add another tag.
        if (!clock_->visible() || !IsTournamentCompleted()) return;
        showFinish({582, 530}, {0, 137, 85});
        if (!table_.winsPrize()) showThanks();
    });
}

void TRM_Leaderboard::addHeading() {
    picture("TRMLB_Rays.png", {582, 473});
    Node* const cup = picture("TRMLB_TopIcon.png", {587, 469});
    writeText(cup, std::to_string(table_.place), {cup->size().width / 2, 18},
              {fonts::button, 20, {45, 20}, {180, 71, 0}});
    addRulesButton(*this, root(), {732, 506});
    clock_ = createTournamentClock(root(), {450, 526});
}

void TRM_Leaderboard::addObjective() {
    // Whichever form the objective takes, bar or icon with text, it is kept in objective_, so that
    // showThanks() can hide it and write in its place.
    if (table_.league == leagueWithMilestones) {
        objective_ = root()->add(std::make_unique<MilestoneBar>(*this), 1);
        return;
    }
    objective_ = root()->add(std::make_unique<Node>());
    const Node* const icon = createTPSprite(objective_, leagueIcon(table_.league), objectiveAt);
    // The text starts 10 beyond the icon's right edge, so the gap is the same for icons of any
    // width: an edge at 410 puts it at 420.
    writeNotice(objective_, leagueObjective(table_.league) + " to improve your score!",
                {icon->box().maxX() + 10, objectiveAt.y}, ink::rust);
}

void TRM_Leaderboard::addRow(int index) {
    const Ranked& member = table_.members[static_cast<std::size_t>(index)];
    // Places count from 1 and indices from 0, so the player in place 4 has the row with index 3.
    const bool own = index + 1 == table_.place;
    const Colour colour = own ? ownBlue : ink::rust;

    Node* const line = list_->addRow(78);
    Node* const row = createTPSprite(line, own ? "TRMLB_Panel2_0.png" : "TRMLB_Panel1_0.png", middleOf(line, {0, -2}));
    const float level = row->size().height / 2;
    if (index < prizePlaces) addPrizeBox(row, index);
    addMedal(row, index);
    createAvatar(row, member.id, {91, level - 2});
    writeName(row, nameOf(member.id), {135, level}, 30, 150, colour);

    Node* const score =
        createTPSprite(row, own ? "TRMLB_Panel2_1.png" : "TRMLB_Panel1_1.png", {row->size().width - 45, level});
    createTPSprite(score, leagueIcon(table_.league), {-15, score->size().height / 2});
    writeLine(score, std::to_string(member.score), middleOf(score), 30, score->size().width - 5, colour)->setBold(true);
}

void TRM_Leaderboard::addPrizeBox(Node* row, int index) {
    // Place 1 gets box 0, places 2 and 3 get box 1, places 4 to 6 get box 2. If prizePlaces grows,
    // the array needs more entries, as missing ones become 0, the look of the first place.
    constexpr int looks[prizePlaces] = {0, 1, 1, 2, 2, 2};
    Node* const box =
        createTPSprite(row, formatted("TRMLB_PanelGiftbox%d.png", looks[index]), {340, row->size().height / 2});
    box->setScale(0.9f);
    list_->onTap(
        box, [this, box, index] { TRMThumbPressed(*box, index); }, atOnce);
}

// It grows to the left, by a strip for each further gift.
void TRM_Leaderboard::addPrizePanel(const std::vector<Gift>& prize) {
    Node* const back = picture("TRMLB_GiftListPanel0.png", {}, 10);
    back->setAnchor({1, 0.5f});
    // A single gift needs no strip. Three gifts take two, with their right edges at 25 and -33.
    for (std::size_t strip = 0; strip + 1 < prize.size(); ++strip) {
        const Vec2 at{25 - 58 * static_cast<float>(strip), back->size().height / 2};
        createTPSprite(back, "TRMLB_GiftListPanel1.png", at)->setAnchor({1, 0.5f});
    }
    // The gifts run from right to left, 62 apart: the first at 60, the second at -2, the third at
    // -64.
    for (float x = 60; const Gift& one : prize) {
        createPrizePicture(back, one, {x, 40}, prize.size() > 1 ? Size{45, 45} : Size{});
        createBadge(back, amountText(one), {x, 11})->setScale(0.8f);
        x -= 62;
    }
    prizes_.add(back);
}

void TRM_Leaderboard::TRMThumbPressed(const Node& box, int index) {
    list_->setEnabled(false);
    // The box sits in a scrolling list, so its world position is converted to the root's
    // coordinates to bring the panel to it however far the list has moved. The callback gives the
    // list its scrolling back.
    prizes_.popOut(index, 2, [this] { list_->setEnabled(true); })->setPosition(root()->ownPoint(box.worldPosition()));
}

void TRM_Leaderboard::showFinish(Vec2 at, Colour colour) {
    clock_->setVisible(false);
    Node* const tag = picture("TRMLB_FinishTag.png", at);
    writeText(tag, "Finish", middleOf(tag), {fonts::button, 25, {110, 25}, colour});
}

void TRM_Leaderboard::showThanks() {
    objective_->setVisible(false);
    writeNotice(root(), "Thanks for playing! Try again next time", objectiveAt, tournamentBrown);
}

// Others may have overtaken the player since the opening: it is the table of now that counts.
void TRM_Leaderboard::leaveTable() {
    child(TRM_LeagueScroll::ownTag)->remove();
    close();
    // Leaving while the tournament still runs only closes the window and settles nothing.
    if (!IsTournamentCompleted()) return;
    const GroupTable result = shortTRMMAP();
    // Without a prize the result is settled here. With one it stays open, because the champion
    // popup settles it on Collect.
    if (!result.winsPrize()) return void(completeTournament(result));
    if (Hub* const map = Hub::around(*this)) map->OpenPopup(popup::champion);
}
