#pragma once

#include "teams/hub/hub_tab.h"

class ChatList;
class EditBox;

// The team's chat. Below it the player writes a message, or asks for hearts once a day.
class ChatTab : public HubTab {
public:
    explicit ChatTab(Window& hub);

    void rebuild() override;

private:
    void addButtons();
    void showButtons();
    bool isNearField(Vec2 point) const;
    void ask();
    void startWriting();
    void send();

    ChatList* list_;
    EditBox* field_;
    Node* send_ = nullptr;
    Node* chat_ = nullptr;
    Node* ask_ = nullptr;
    Node* countdown_ = nullptr;
    bool isWriting_ = false;
};
