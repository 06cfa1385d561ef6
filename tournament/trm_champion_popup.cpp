/*
 * Shows the player's tournament prize and pays it out. The constructor draws frame, button, stage
 * and gifts from one group table, read when the window is made, and collect() settles that same
 * table, credits the gifts and closes two seconds later. pictures_ runs parallel to the prize: the
 * picture at an index belongs to the gift at that index.
 */
#include "tournament/trm_champion_popup.h"

#include "engine/random.h"
#include "events/widgets/event_title.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/confetti.h"
#include "tournament/parts.h"

#include <map>

namespace {

// By the number of gifts.
const std::map<std::size_t, std::vector<Vec2>> giftPlaces = {
    {1, {{568, 433}}},
    {3, {{456, 395}, {562, 460}, {678, 398}}},
    {4, {{430, 375}, {520, 455}, {628, 455}, {718, 375}}},
    {7, {{400, 325}, {410, 415}, {480, 480}, {574, 495}, {668, 480}, {738, 415}, {748, 325}}},
};

}  // namespace

TRM_ChampionPopup::TRM_ChampionPopup() {
    addEventTitle(frame("Sc9Pop_BG.png", {540, 580}, {570, 296}), "Champion!");
    button(
        "Sc9Pop_GreenBTN.png", {574, 88}, "Collect", [this] { collect(); }, tournamentButton(200, 50, {20, 86, 0}));
    addStage();
    addPrize();
    LevelCompleteParticle(this, 100);
}

void TRM_ChampionPopup::addStage() {
    picture("TRMChampion_PopupGlow.png", {574, 413});
    picture("TRMChampion_PopupStage.png", {574, 201});
    for (const float x : {465.0f, 683.0f}) {
        Node* const small = picture("TRMChampion_PopupStageGift2.png", {x, 190});
        small->setAnchor({0.5f, 0});
        // The wait is drawn once for each gift, while its motion is built, so the two can hop out
        // of step but each keeps its own rhythm.
        small->run(forever(seq(scaleTo(1, 1.1f, 0.1f), scaleTo(1, 0.1f), wait(randomBetween(2, 4)))));
    }
    Node* const big = picture("TRMChampion_PopupStageGift1.png", {576, 211});
    big->setAnchor({0.5f, 0});
    createTPSprite(big, "TRMChampion_PopupStageGift1_0.png", middleOf(big))
        ->run(forever(seq(fadeTo(150, 0.5f), fadeTo(255, 0.5f))));
}

void TRM_ChampionPopup::addPrize() {
    const std::vector<Gift> prize = table_.ownPrize();
    for (std::size_t i = 0; i < prize.size(); ++i) {
        const Size size = prize.size() > 1 ? Size{80, 70} : Size{};
        // at() throws for a number of gifts without an entry, such as 2 or 5, so a prize of a new
        // size needs its places in giftPlaces first.
        Node* const shown = createPrizePicture(root(), prize[i], giftPlaces.at(prize.size())[i], size);
        // The badge inherits the picture's scale, and the inverse cancels it: on a picture scaled
        // to 0.5 the badge gets 2.
        createBadge(shown, amountText(prize[i]), {shown->size().width / 2, 5}, {95, 88, 27})
            ->setScale(1 / shown->scaleX(), 1 / shown->scaleY());
        pictures_.push_back(shown);
    }
}

void TRM_ChampionPopup::collect() {
    if (!completeTournament(table_)) return close();  // another device has collected it meanwhile
    for (std::size_t i = 0; const Gift& one : table_.ownPrize()) {
        DBAddGifts(one.code, pictures_[i++], this);
    }
    root()->run(seq(wait(2), call([this] { close(); })));
}
