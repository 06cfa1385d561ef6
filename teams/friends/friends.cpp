/*
 * Derives lists for a level or a truck from FriendDetails and draws the picture of one row.
 * friendsByScore() works on a copy, while friendsAt() also writes to the shared list.
 */
#include "teams/friends/friends.h"

#include "cloud/documents.h"
#include "engine/engine.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sprite_ex.h"
#include "teams/widgets/avatar.h"

#include <algorithm>

std::vector<FriendData> friendsByScore(int truck, int level, int subLevel) {
    std::vector<FriendData> rows = FriendDetails;
    for (FriendData& row : rows) {
        row.score = row.id == UserID ? getTruckLevelScore(truck, level, subLevel)
                                     : friendsScore(row.id, truck, level, subLevel);
    }
    // A stable sort keeps equal scores in the order of FriendDetails, so while all have 0 the
    // player stays ahead of the rival chef.
    std::ranges::stable_sort(rows, std::greater{}, &FriendData::score);
    return rows;
}

std::vector<FriendData> friendsAt(int truck) {
    std::vector<FriendData> rows;
    // By reference, so reachValue is stored in the shared list for every row, even for those that
    // aren't returned.
    for (FriendData& row : FriendDetails) {
        row.reachValue = settings().getInt(friendsKey(row.id, "UDReachTruckNew"));
        if (!row.isSelf && row.reachValue == truck) rows.push_back(row);
    }
    return rows;
}

void addFriendPicture(Node* parent, const FriendData& row, Vec2 at, float size) {
    SpriteEx* const portrait = parent->add(SpriteEx::createWithUrl(row.photoUrl, 0, ""));
    portrait->displayWidth = portrait->displayHeight = size;
    portrait->setPosition(at);
    // The chef gets a fixed picture; for the others an avatar is laid over the portrait.
    if (row.id == ChefID) return AdjustScale1(createTPSprite(portrait, "FriendsChef.png", {}), size);
    createAvatar(portrait, row.id, {}, size);
}
