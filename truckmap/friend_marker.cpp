/*
 * Shows the friends at one truck as a row of faces, and their names on a tap. refresh() runs at
 * the start and then once a second, but only rebuilds the marker when the friends or the edition
 * of the records have changed. tellNames() reads the friends stored by the last rebuild.
 */
#include "truckmap/friend_marker.h"

#include "cloud/records.h"
#include "engine/system.h"
#include "foundation/effects/sound.h"
#include "foundation/translation.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"
#include "teams/friends/friends.h"
#include "teams/widgets/looks.h"

#include <algorithm>
#include <ranges>

FriendMarker::FriendMarker(int truck) : Button({}, [this] { tellNames(); }), truck_(truck) {
    refresh();
    every(1, [this] { refresh(); });
}

void FriendMarker::refresh() {
    const std::vector<FriendData> here = friendsAt(truck_);
    // Ids are compared in order, so the same friends in another order count as a change.
    const bool areSame = std::ranges::equal(here, friends_, {}, &FriendData::id, &FriendData::id);
    // The exchange stands before areSame so that the edition is stored even when the friends
    // differ. The other way round it would be skipped then, and the next second would rebuild once
    // more for nothing.
    if (std::exchange(edition_, recordsEdition) == recordsEdition && areSame) return;
    friends_ = here;
    removeChildren();
    setVisible(!here.empty());
    if (here.empty()) return;

    constexpr int mostFaces = 3;
    constexpr float face = 50, margin = 5;
    const int count = static_cast<int>(here.size());
    // Beyond three friends one more place holds the number of the rest: five friends make 50 * 4 +
    // 10 = 210 wide, with three faces and "+2".
    setSize({face * static_cast<float>(std::min(count, mostFaces + 1)) + 2 * margin, face + 2 * margin});
    createSC9Sprite(this, "MapFriends.png", {size().width / 2, size().height / 2})->setScale9PrefSize(size());
    Vec2 at{margin + face / 2, margin + face / 2};
    for (const FriendData& one : here | std::views::take(mostFaces)) {
        addFriendPicture(this, one, at, face);
        at.x += face;
    }
    if (count > mostFaces) writeLine(this, formatted("+%d", count - mostFaces), at, 28, face);
}

void FriendMarker::tellNames() {
    constexpr int mostLetters = 120;
    if (WalkThroughHint::running()) return;
    std::string names;
    // Each name is shortened by itself first, then the whole list to 120.
    for (const FriendData& one : friends_) names += (names.empty() ? "" : ", ") + shortened(one.name);
    ButtonSound();
    Hub::around(*this)->tell(MultiLanguage("Cooking here") + ": " + shortened(names, mostLetters));
}
