#pragma once

#include "teams/widgets/team_window.h"

class EditBox;
class RowList;

// Looks for teams by a part of their name, the largest first. A row leads to the team's own window.
class FB_FindTeam : public TeamWindow {
public:
    FB_FindTeam();

private:
    void AddData();
    void addRow(const std::string& team, int members);

    EditBox* name_;
    RowList* list_;
};
