/*
 * Shows the result of a won level: the gifts won so far, a track with the milestones, and the ways
 * back to the map. When the win brought gifts, a dark overlay with an opening gift box covers the
 * popup for a few seconds first. The progress was saved before this opens, so the level comes from
 * the win and the gift count from what is saved.
 */
#include "minigame/mini_game_complete_popup.h"

#include "engine/solid.h"
#include "engine/system.h"
#include "foundation/effects/gift_box.h"
#include "foundation/effects/sound.h"
#include "foundation/translation.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/confetti.h"

namespace {

struct Spot {
    Vec2 at;
    float scale = 1;
    float labelScale = 1;
};

std::vector<Spot> spotsFor(std::size_t items) {
    if (items == 1) return {{{571, 470}}};
    if (items == 2) return {{{471, 460}}, {{671, 460}}};
    // Seven spots in an arch, for the last gift. Three to six items would take the first of them,
    // and more than seven would make the lookup in CreateGiftPopup throw.
    return {{{271, 290}},       {{321, 415}}, {{431, 505}, 0.9f},      {{571, 535}, 0.9f, 1.4f},
            {{711, 505}, 0.8f}, {{821, 415}}, {{871, 290}, 0.9f, 1.4f}};
}

Node* addGift(GiftBox& box, Gift shown, const Spot& spot) {
    MSSprite* const picture = box.addItem(DBGetGiftImage(shown.code), spot.at, spot.scale);
    // Unlimited hearts are counted in minutes, so 30 reads "30Min".
    const std::string amount = std::to_string(shown.amount) + (shown.code == gift::unlimitedHearts ? "Min" : "");
    writeText(picture, amount, {picture->size().width / 2, -4},
              {.font = fonts::title, .size = 42, .colour = {255, 242, 64}, .outline = {230, 100, 0}, .outlineWidth = 2})
        ->setScale(spot.labelScale);
    return picture;
}

}  // namespace

MiniGame_CompletePopup::MiniGame_CompletePopup(const CarnivalWin& win) {
    constexpr TapPace forGood{.after = 3};
    frame("Sc9Pop_BG.png", {639, 317}, {568, 340})->setScale(1.15f);
    StringConvertToUpperCase(title("Congratulations"));
    MSSprite* const badge = picture("MGC_HurryUp.png", {250, 495});
    writeText(badge, "Hurry Up!", middleOf(badge),
              {.size = 30, .box = {90, 70}, .colour = {255, 255, 255}, .bold = true})
        ->setRotation(-15);
    // Already includes a gift won with this level.
    text(formatted("%s %d/%d", MultiLanguage("Rewards").c_str(), getCompleteRewardLevel(), carnivalGifts), {568, 444},
         {.size = 36, .box = {360, 42}});
    // The saved level has moved on by now: after winning level 6 it is 7, but the track must show
    // 6.
    addProgress(win.level);
    // Playing again also goes by way of the map, where the flag saved by leaveCarnival opens the
    // start popup.
    button("Sc9Pop_GreenBTN.png", {568, 222}, "Play Again", leaveCarnival, {.size = {260, 82}, .pace = forGood});
    MSSprite* const cross = picture("SupportPopupClose.png", {920, 505});
    onTap(cross, leaveCarnival, forGood);
    backKeyPresses(cross);
    if (!win.gifts.empty()) CreateGiftPopup(win.gifts);
}

void MiniGame_CompletePopup::addProgress(int level) {
    MSSprite* const track = picture("MGC_Progress1.png", {560, 335});
    createBar(track, "MGC_Progress2.png", middleOf(track))->setPercent(100 * partOfCarnival(level));

    const auto placeOf = [track](int which) {
        // Level 6 of 15 lies at 0.4 of the track's width, the same measure that fills the bar.
        return Vec2{track->size().width * partOfCarnival(which), middleOf(track).y};
    };
    for (int number = 1; const int milestone : MiniGameWinRatio) {
        // The number rises even when the picture is not used, so each later gift keeps its own. On
        // level 6 the first three are shown as taken, and 10 and 15 use pictures 4 and 5.
        const std::string name = formatted("MGC_Progress_Gift_%d.png", number++);
        createTPSprite(track, milestone <= level ? "MGC_Progress_Gift_Disable.png" : name, placeOf(milestone));
        writeText(track, std::to_string(milestone), placeOf(milestone) - Vec2{0, 44}, {.size = 26});
    }
    MSSprite* const bubble = createTPSprite(track, "MGC_Progress_NumberBubble.png", placeOf(level) + Vec2{0, 58});
    writeText(bubble, formatted("%d/%d", level, MiniGameTotalLevels), middleOf(bubble),
              {.size = 24, .box = {68, 30}, .colour = {255, 255, 255}});
    bubble->setScale(0);
    bubble->run(scaleTo(1, 0.15f).eased(Ease::BackInOut));
}

void MiniGame_CompletePopup::CreateGiftPopup(const std::vector<Gift>& gifts) {
    constexpr float shownFor = 5.4f;
    constexpr Size cover{1800, 1000};
    Node* const overlay = root()->add(std::make_unique<Node>(), 2);
    Node* const shade = overlay->add(std::make_unique<Solid>(cover, Colour{0, 0, 0}));
    shade->setPosition(middle - Vec2{cover.width / 2, cover.height / 2});
    shade->setOpacity(150);
    overlay->run(seq(wait(shownFor), hide()));
    // Lasts as long as the overlay, so no tap reaches the buttons beneath before it has gone.
    ignoreTaps(shownFor);

    GiftBox* const box = overlay->add(std::make_unique<GiftBox>(
        GiftBoxLook{.pieces = {"DC_GiftBox_0.png", "DC_GiftBox_1.png", "DC_GiftBox_2.png"}, .itemsRise = 0.3f}));
    const std::vector<Spot> spots = spotsFor(gifts.size());
    std::vector<Node*> pictures;
    // The number of pictures made so far is the index of the next spot, as it is read before the
    // new one is added.
    for (const Gift shown : gifts) pictures.push_back(addGift(*box, shown, spots.at(pictures.size())));
    // Gifts and pictures are captured by value, because the box calls this after these locals may
    // be gone.
    box->GiftOpenAction([this, gifts, pictures] {
        playSound("gift box open_qv.mp3", false);
        playSound("level completed_final.mp3", false);
        GiftConfetti(this, 3);
        // Hidden before the overlay itself.
        for (Node* const one : pictures) one->run(seq(wait(4.3f), hide()));
        // This popup opens only when something was won, so a full count here means that the last
        // gift has just come.
        if (getCompleteRewardLevel() < carnivalGifts) return;
        // The last gift also flies to the player.
        for (std::size_t i = 0; i < gifts.size(); ++i) DBAddGifts(gifts[i].code, pictures[i], this);
    });
}

void MiniGame_CompletePopup::enter() { enterAtOnce(); }
