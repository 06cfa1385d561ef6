#pragma once

#include "cloud/documents.h"
#include "teams/widgets/team_window.h"

class RowList;

// The hearts that team mates have sent, to be taken one by one when the player has room for them.
class FB_MailBox : public TeamWindow {
public:
    FB_MailBox();

private:
    void enter() override;
    void watchGifts();
    void AddItemIntoScroll();
    void addRow(const std::string& key);
    void AcceptPressed(const std::string& key, Node* button);

    RowList* list_;
    Node* nothing_;
    Texts shown_;
};
