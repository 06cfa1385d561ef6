#pragma once

#include "engine/widgets.h"
#include "teams/friend_data.h"

// Over a truck on the map: the friends who have come this far. A tap tells their names.
class FriendMarker : public Button {
public:
    explicit FriendMarker(int truck);

private:
    void refresh();
    void tellNames();

    int truck_;
    std::vector<FriendData> friends_;
    int edition_ = -1;  // of the records, which hold the avatars
};
