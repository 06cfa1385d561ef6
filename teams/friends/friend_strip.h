#pragma once

#include "foundation/windows/window.h"
#include "teams/friend_data.h"

class ScrollView;

// Who has scored most in the level that a window is about (WhichLevel and WhichSubLevel of the running truck): the
// player, the rival chef and the friends, side by side. It invites a player who isn't signed in to do so.
// Its position is its lower left corner.
class FriendStrip : public Node {
public:
    static constexpr float height = 58;

    FriendStrip(Window&, float width);

private:
    void refresh();
    void addPlace(int place, const FriendData&);

    Node* invitation_;
    ScrollView* places_;
    std::vector<std::pair<std::string, int>> shown_;  // ids and scores
    int edition_ = 0;                                 // of the records, which hold the avatars
};
