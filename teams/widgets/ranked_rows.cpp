/*
 * Builds the rows in which teams and players are listed, out of a panel, a place, a picture, a
 * name and boxes with values. addPanelRow() returns the panel and not the list's own row, so
 * whatever is added later is placed in the panel's coordinates.
 */
#include "teams/widgets/ranked_rows.h"

#include "engine/system.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "teams/rankings/ranking.h"
#include "teams/widgets/avatar.h"
#include "teams/widgets/looks.h"

namespace {

// The first three have a medal, the others a number.
void addPlace(Node* row, int place) {
    constexpr int medals = 3;
    // Places count from 0. Places 0 to 2 have their own pictures and the rest share number 3, with
    // the place plus one written on it: place 7 reads 8.
    Node* const back = createTPSprite(row, formatted("FB_TP_MTRankBack%d.png", std::min(place, medals)), {37, 40});
    if (place >= medals) writeLine(back, std::to_string(place + 1), middleOf(back), 35, 40, ink::plum)->setBold(true);
}

}  // namespace

Node* addPanelRow(RowList& list, const std::string& picture) {
    constexpr float pitch = 88;
    Node* const row = list.addRow(pitch);
    return createTPSprite(row, picture, middleOf(row) - Vec2{0, 1});
}

Node* addTeamRow(RowList& list, int place, const std::string& team) {
    // A team without a record still gets its row, filled from an empty record, so the places below
    // it don't shift.
    const TeamRecord record = findTeam(team).value_or(TeamRecord{});
    Node* const row = addPanelRow(list, "FB_TP_MTPanel.png");
    addPlace(row, place);
    createTPSprite(row, badgePicture(record.icon), {115, 41})->setScale(0.45f);
    writeName(row, record.name, {165, 41}, 30, 190);
    // The number is the one that the team's record states, not a count of its list of members.
    addValueBox(row, {414, 32}, "Members", outOfHundred(memberCount(team)));
    return row;
}

Node* addPlayerRow(RowList& list, const PlayerRow& player) {
    Node* const row = addPanelRow(list, player.highlighted ? "FB_TP_UserPanel.png" : "FB_TP_MTPanel.png");
    addPlace(row, player.place);
    createAvatar(row, player.id, {111, 41});
    // A name alone stands at the height of the avatar; with a note it moves up 20 points to leave
    // room for the line below.
    writeName(row, player.name, {165, player.note.empty() ? 41.0f : 61.0f}, 30, 180);
    // The note decides: a notePicture without a note isn't shown.
    if (player.note.empty()) return row;
    if (!player.notePicture.empty()) createTPSprite(row, player.notePicture, {175, 27})->setScale(0.2f);
    writeName(row, player.note, {195, 27}, 30, 150, ink::plum);
    return row;
}

// To be called before addPlayerRow(), which reads both fields. The word is translated here because
// the row writes its note with writeName(), which doesn't translate.
void markAsLeader(PlayerRow& player) {
    player.note = MultiLanguage("Leader");
    player.notePicture = "FB_CM_LeaderBadge.png";
}

void addValueBox(Node* row, Vec2 at, const std::string& caption, const std::string& value, const std::string& picture) {
    Node* const box = createTPSprite(row, picture, at);
    const auto [width, height] = box->size();
    // The caption stands 11 points above the upper edge of the box, so the row needs free room
    // there.
    writeLine(box, caption, {width / 2, height + 11}, 24, 88);
    writeLine(box, value, middleOf(box), 30, width - 8)->setBold(true);
}

void addLevelBox(Node* row, float x, int level) { addValueBox(row, {x, 32}, "Levels", std::to_string(level)); }

std::string outOfHundred(int members) { return formatted("%d/%d", members, mostMembers); }

// Draws a picture with a caption and no more. It does nothing at a tap until the caller hands the
// returned node to the list's onTap(), as FB_FindTeam does.
Node* addRowButton(Node* row, Vec2 at, const std::string& caption, const std::string& picture) {
    Node* const button = createTPSprite(row, picture, at);
    writeLine(button, caption, middleOf(button) + Vec2{0, 2}, 32, button->size().width - 16, ink::white, Across::Centre,
              fonts::button)
        ->setOutline({0, 0, 0}, 1);
    return button;
}
