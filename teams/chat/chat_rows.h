#pragma once

#include "foundation/windows/row_list.h"
#include "teams/chat/chat_lines.h"

// How the chat looks. Each of these adds a row to the list; the player's own lines stand on the right.

void addMessageRow(RowList&, const ChatLine&);
void addNoticeRow(RowList&, const ChatLine&);
// Answers its button: Send, or the mailbox on the player's own request. Null when it has none to tap any more.
Node* addHeartRequestRow(RowList&, const ChatLine&);

struct YesAndNo {
    Node* yes;
    Node* no;
};
YesAndNo addJoinRequestRow(RowList&, const std::string& asker);
