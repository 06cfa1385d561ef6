/*
 * Lays an invitation and a row of places over each other and shows the one that fits, depending on
 * whether the player is signed in. refresh() runs once from the constructor and then ten times a
 * second. It polls the sign-in, the scores and the edition of the records, and builds the places
 * anew only when one of the last two has changed.
 */
#include "teams/friends/friend_strip.h"

#include "cloud/records.h"
#include "engine/widgets.h"
#include "foundation/globals.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/fb_connect_popup.h"
#include "teams/fb_helper_static.h"
#include "teams/friends/friends.h"
#include "teams/widgets/looks.h"

namespace {

constexpr float placeWidth = 190;
constexpr float half = FriendStrip::height / 2;

}  // namespace

FriendStrip::FriendStrip(Window& window, float width) {
    setSize({width, height});
    createSC9Sprite(this, "FriendsStrip.png", {width / 2, half})->setScale9PrefSize(size());

    invitation_ = add(std::make_unique<Node>());
    writeLine(invitation_, "Who of your friends cooks best?", {20, half}, 28, width - 200, ink::plum, Across::Left);
    Node* const button = createButton(invitation_, "Sc9Pop_BlueBTN.png", {width - 84, half}, "Login",
                                      {.size = {150, 50}, .letters = 30});
    window.onTap(
        button, [&window] { FBConnectPopup::requestSignIn(window); }, brisk);

    // The view is 12 narrower than the strip and starts at 6, which leaves 6 free at either end.
    const Size view{width - 12, height};
    places_ = add(std::make_unique<ScrollView>(view, view, ScrollView::Direction::Across));
    places_->setPosition(6, 0);
    refresh();
    every(0.1f, [this] { refresh(); });
}

void FriendStrip::refresh() {
    const bool isSignedIn = FBHelperStatic::isLoggedIn();
    invitation_->setVisible(!isSignedIn);
    places_->setVisible(isSignedIn);

    const std::vector<FriendData> rows = friendsByScore(RunningTruck, WhichLevel, WhichSubLevel);
    decltype(shown_) scores;
    for (const FriendData& row : rows) scores.emplace_back(row.id, row.score);
    // Without this check the places would be torn down and built again at every poll. The ids are
    // compared in order, so two friends who swap places count as a change. The edition is needed
    // because a new avatar leaves ids and scores as they were.
    if (scores == shown_ && edition_ == recordsEdition) return;
    shown_ = std::move(scores);
    edition_ = recordsEdition;
    places_->content()->removeChildren();
    // Five rows, for instance, make the content 5 * 190 = 950 wide.
    places_->setContentSize({placeWidth * static_cast<float>(rows.size()), height});
    for (int place = 0; const FriendData& row : rows) addPlace(place++, row);
}

// Places count from 0 but are labelled from 1: place 2 stands at x = 380 and reads 3.
void FriendStrip::addPlace(int place, const FriendData& row) {
    Node* const card = places_->content()->add(std::make_unique<Node>());
    card->setPosition(placeWidth * static_cast<float>(place), 0);
    if (row.id == UserID) {
        createSC9Sprite(card, "FriendsOwnPlace.png", {placeWidth / 2, half})
            ->setScale9PrefSize({placeWidth - 4, height - 4});
    }
    writeLine(card, std::to_string(place + 1), {19, half}, 30, 28, ink::plum)->setBold(true);
    addFriendPicture(card, row, {58, half}, 50);
    writeName(card, row.name, {88, half + 12}, 22, 94, ink::plum);
    writeName(card, std::to_string(row.score), {88, half - 11}, 24, 94)->setBold(true);
}
