#pragma once

#include "foundation/windows/row_list.h"

// The rows of the lists of teams and players. A place counts from 0.

constexpr int mostRankedRows = 100;

// A panel on a new row, to put things on and to be tapped.
Node* addPanelRow(RowList&, const std::string& picture);

// Place, badge, name and number of members.
Node* addTeamRow(RowList&, int place, const std::string& team);
// Place, avatar and name; the player's own row stands out with `highlighted`. With a `note` the name moves up, and
// the note stands under it beside a small picture.
struct PlayerRow {
    int place = 0;
    std::string id;
    std::string name;
    bool highlighted = false;
    std::string note;
    std::string notePicture;
};
Node* addPlayerRow(RowList&, const PlayerRow&);
void markAsLeader(PlayerRow&);

// A small box with a caption over it.
void addValueBox(Node* row, Vec2 at, const std::string& caption, const std::string& value,
                 const std::string& picture = "FB_TP_MTSmallBox.png");
void addLevelBox(Node* row, float x, int level);
std::string outOfHundred(int members);

// A green button on a row.
Node* addRowButton(Node* row, Vec2 at, const std::string& caption, const std::string& picture = "FB_FT_JoinBTN.png");
