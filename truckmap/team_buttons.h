#pragma once

#include "engine/node.h"

class MSSprite;
class UI_TopPanel;

// At the foot of the map, beside the events: the player's avatar, the team's badge and an envelope, which open the
// profile, the hub of teams and the mailbox, after a sign-in where one is needed.
class TeamButtons : public Node {
public:
    explicit TeamButtons(UI_TopPanel&);

private:
    void refresh();
    void UI_ChangeTeamICON(int badge);
    void CheckUserActarIcon();
    void open(int popupId);
    void openAwaited();

    UI_TopPanel& panel_;
    Node* avatar_;
    MSSprite* badge_;
    int edition_ = -1;  // of the records that are shown
};
