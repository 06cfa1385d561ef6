/*
 * Draws the ladder of rounds in a scroll view and marks the round being played. The view is
 * disabled, so the ladder moves only through showRound, which sets markers, arrows and scroll
 * position afresh on each call and needs no knowledge of the round before.
 */
#include "events/pick_a_plate/round_track.h"

#include "engine/widgets.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/windows/labels.h"

namespace {

constexpr Size window{102, 440};
constexpr float rung = 45;
constexpr float length = rung * platesJackpotRound;

}  // namespace

RoundTrack::RoundTrack()
    : MSSprite(getSpriteFrame("PPE_PALevelPanel.png")),
      view_(add(std::make_unique<ScrollView>(window, Size{window.width, length}, ScrollView::Direction::Upright))) {
    createTPSprite(this, "PPE_PALevelPanelUp.png", {size().width / 2, 25}, 5);
    view_->setPosition(32, 46);
    view_->setEnabled(false);
    for (int round = 1; round <= platesJackpotRound; ++round) {
        // Counts from the bottom up: round 1 lies at y 20, round 40 at 20 + 45 * 39 = 1775.
        const Vec2 place{window.width / 2, 20 + rung * static_cast<float>(round - 1)};
        markers_.push_back(createTPSprite(view_->content(), "PPE_PALevelThumb0.png", place));
        writeText(view_->content(), std::to_string(round), place,
                  {fonts::button, 40, {70, 35}, {209, 209, 255}, {96, 96, 121}, 2});
    }
    for (MSSprite*& arrow : arrows_) arrow = createTPSprite(view_->content(), "PPE_PALevelSideArrow.png", {}, 2);
    arrows_[1]->setFlip(true, false);
}

void RoundTrack::showRound(int round) {
    // Gives the marker of the last round its plain look back. The number is raised before the
    // test, so it equals the round, and 5, 10 and so on get the other picture.
    for (int number = 0; MSSprite* const marker : markers_) {
        marker->setTexture(++number % 5 == 0 ? "PPE_PALevelThumb1.png" : "PPE_PALevelThumb0.png");
    }
    // Rounds count from 1; a round outside the ladder makes at() throw.
    MSSprite* const current = markers_.at(static_cast<std::size_t>(round - 1));
    current->setTexture("PPE_PALevelThumb2.png");
    const Vec2 half{current->size().width / 2, 0};
    arrows_[0]->setPosition(current->position() + half);
    arrows_[1]->setPosition(current->position() - half);

    constexpr int inSightAtFirst = 8;
    if (round <= inSightAtFirst) return view_->scrollTo({});
    // Shares out the 1800 - 440 = 1360 of scrolling by round. Round 20 scrolls to 680, and its
    // marker at 875 then stands 195 above the lower edge.
    view_->scrollTo({0, (length - window.height) * static_cast<float>(round) / platesJackpotRound}, 1);
}
