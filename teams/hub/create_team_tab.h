#pragma once

#include "teams/hub/hub_tab.h"

class EditBox;
class MSSprite;

// The form with which a player founds a team, for a few diamonds.
class CreateTeamTab : public HubTab {
public:
    explicit CreateTeamTab(Window& hub);

    void resetTeamDetail();

private:
    void addTypeAndLevel();
    void addBadge();
    void addCreateButton();
    void setPrivate(bool);
    void BadgeSelectCallBack(int badge);
    void mendAndFound();
    void checkAndFound();

    EditBox* name_ = nullptr;
    EditBox* description_ = nullptr;
    Text* type_ = nullptr;
    Text* level_ = nullptr;
    MSSprite* badge_ = nullptr;
    Node* createButton_ = nullptr;
    bool isPrivate_ = false;
    int SelectedBadge = 0;
};
