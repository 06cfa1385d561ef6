#pragma once

#include "teams/widgets/team_window.h"

// Shows the player's team beside another one, and on Yes leaves the one for the other.
class FB_ChangeTeam : public TeamWindow {
public:
    explicit FB_ChangeTeam(std::string newTeam);

private:
    void addSide(const std::string& team, float x, const std::string& caption, const std::string& placeholder);
    void change();
    void join();
    void giveUp(const std::string& why);

    std::string newTeam_;
};
