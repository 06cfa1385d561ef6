#pragma once

#include "teams/widgets/team_window.h"

// About any team, seen from outside: its facts, its members, and the button to join it or to ask for that.
class FB_OTInfo : public TeamWindow {
public:
    explicit FB_OTInfo(std::string team);

    // Opens it over a window, unless the player is one of that team's members and only told so.
    static void openOther(Node& window, const std::string& team);

private:
    void addFacts();
    void addMembers();
    void addJoinButton();
    void addGreyButton(const std::string& caption);
    void join();

    std::string team_;
    Node* joinButton_ = nullptr;
};
