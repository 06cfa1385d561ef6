#pragma once

#include "teams/hub/hub_tab.h"

// The members of the player's team, the best first. The leader can remove the others.
class MyTeamTab : public HubTab {
public:
    MyTeamTab(Window& hub, Window::Reaction about);
    void rebuild() override;

private:
    void RemoveBTNPressed(const std::string& member);

    LongList* list_;
    Node* count_;
};
