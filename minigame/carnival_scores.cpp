/*
 * Draws the score panel and the clock, and keeps the bar and both texts so that the level can
 * update them. It counts nothing itself: each call brings the new value.
 */
#include "minigame/carnival_scores.h"

#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/ms_sprite.h"

CarnivalScores::CarnivalScores(int customers) : customers_(customers) {
    constexpr float y = 614;
    constexpr Vec2 barAt{490, y};
    const TextLook look{.size = 20, .colour = {255, 255, 255}, .outline = {0, 91, 162}, .outlineWidth = 2};
    setPosition(0, HeightAdjust / 2);

    createTPSprite(this, "MGP_Score_Panle.png", {502, y});
    createTPSprite(this, "MGP_Score_ProgressBack.png", barAt);
    // Added between its back and its cover, so that it is drawn between them.
    bar_ = createBar(this, "MGP_Score_Progress.png", barAt);
    createTPSprite(this, "MGP_Score_ProgressCover.png", barAt);
    createTPSprite(this, "MGP_Score_Customer.png", {346, y});
    served_ = writeText(this, "", {645, y}, look);
    // Needs both the bar and the text made above.
    showServed(0);

    createTPSprite(this, "MGP_Score_Clock_Penal.png", {770, y});
    createTPSprite(this, "MGP_Score_Clock.png", {730, y});
    time_ = writeText(this, "", {790, y}, look);
}

void CarnivalScores::showServed(int served) {
    served_->setText(formatted("%d/%d", served, customers_));
    // The bar runs in percent: 10 of 40 customers is 25. The total must not be zero.
    bar_->run(progressTo(100 * static_cast<float>(served) / static_cast<float>(customers_), 0.05f));
}

void CarnivalScores::showTime(int seconds) { time_->setText(minutesAndSeconds(seconds)); }

const Node& CarnivalScores::clock() const { return *time_; }
