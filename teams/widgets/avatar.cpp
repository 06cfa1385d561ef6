/*
 * Puts a player's face and frame together in a square of the size asked for, and turns numbers
 * into picture names. The player's record gives both numbers, and a photo on the device replaces
 * the face when the number is 0.
 */
#include "teams/widgets/avatar.h"

#include "cloud/players_and_teams.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"

#include <string_view>

namespace {

// Width and height get their own factors, so the proportions may change.
void stretch(Node* picture, Size to) {
    picture->setScale(to.width / picture->size().width, to.height / picture->size().height);
}

}  // namespace

Node* createAvatar(Node* parent, const std::string& player, Vec2 at, float size) {
    const PlayerRecord record = findPlayer(player).value_or(PlayerRecord{});
    Node* const avatar = parent->add(std::make_unique<Node>());
    avatar->setSize({size, size});
    avatar->setAnchor({0.5f, 0.5f});
    avatar->setPosition(at);

    const Vec2 middle{size / 2, size / 2};
    MSSprite* const face = createTPSprite(avatar, avatarPicture(record.avatar), middle);
    stretch(face, avatar->size());
    if (const Picture photo = record.avatar == 0 ? photoOf(player) : Picture{}) {
        // At size 70 the photo is 56 by 51 and sits 3 points above the middle; at 140 all three
        // double.
        const float scale = size / 70;  // it has no margin for the frame, as the pictures have
        face->setPicture(photo);
        face->setPosition(middle + Vec2{0, 3 * scale});
        stretch(face, {56 * scale, 51 * scale});
    }
    stretch(createTPSprite(avatar, avatarFramePicture(record.frame), middle), avatar->size());
    return avatar;
}

Picture photoOf(const std::string& player) {
    using namespace std::string_view_literals;
    // The suffix sv keeps the zero character in the set; a plain C string would end before it.
    if (player.find_first_of("/\\\0"sv) != std::string::npos) return {};  // another player has chosen this text
    return pictures().file(files().writablePath() + player + "_Photo.png");
}

std::string avatarPicture(int number) { return formatted("FB_AvtarPIC%d.png", number); }
std::string avatarFramePicture(int number) { return formatted("FB_AV_FrmPIC%d.png", number); }
std::string badgePicture(int number) { return formatted("FB_TeamBadge%d.png", number); }
