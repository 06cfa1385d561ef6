#pragma once

#include "foundation/windows/window.h"

#include <array>

class CreateTeamTab;
class HubTab;

// The hub of teams. Its tabs show the rankings, and the chat and members of the player's team or, without one, the ways
// to get one. It follows the player's record: whoever changes the player's team, the hub shows it.
class FB_TeamPopup : public Window {
public:
    FB_TeamPopup();

    void update(float seconds) override;

private:
    enum Tab { Chat, MyTeam, TopTeam, TopPlayer, CreateTeam, Teams, TabCount };
    struct TabParts {
        MSSprite* button = nullptr;
        HubTab* content = nullptr;
        bool isStale = true;  // the records have changed since it was built
    };

    void finishWhatWasCutShort();
    void addTabButton(Tab);
    void addTabs();
    void choose(Tab);
    void EnableMainTAB(Tab);
    void rebuild(Tab);
    void showOwnTeam();
    void followOwnTeam();
    void MemberJoinTeam();
    void MemberLeaveTeam();
    void readChat();
    void openAbout();
    bool isCovered() const;

    MSSprite* TeamBadge = nullptr;
    Node* teamName_ = nullptr;
    std::array<TabParts, TabCount> tabs_;
    CreateTeamTab* form_ = nullptr;
    Tab CurrentMainTAB = Chat;
    std::string shownTeam_;
};
