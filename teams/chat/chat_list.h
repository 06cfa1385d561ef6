#pragma once

#include "cloud/documents.h"
#include "foundation/windows/row_list.h"
#include "teams/chat/chat_lines.h"

// Keeps a list filled with the team's chat, the newest line last, and below that with those who ask to join. A chat has
// no bound, so older lines only get their rows when the player scrolls up to them.
class ChatList : public Node {
public:
    ChatList(Window& hub, RowList&);

    void ChatReset();
    void update(float seconds) override;

private:
    void checkChatUpdate();
    void sortChat();  // makes the rows anew
    void addChat(const ChatLine&);
    void addTeamJoinRequest(const std::string& asker);
    void sendHeart(const ChatLine& request, Node* button);
    void ChatTeamJoinReqPressed(const std::string& asker, bool yes);

    Window& hub_;
    RowList& list_;
    std::vector<ChatLine> lines_;
    Texts askers_;
    std::size_t mostShown_ = 0;
    int edition_ = 0;  // of the records
    // What the player has tapped counts at once, long before it comes back from the back end.
    Texts helped_;    // keys of heart requests
    Texts answered_;  // ids of askers
    Texts admitted_;  // those of them who got a yes, until they are in
};
