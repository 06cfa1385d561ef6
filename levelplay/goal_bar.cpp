/*
 * Builds the bar at the top of a level from its goal kinds and then shows what the level reports.
 * The first kind gives the goal's icon, the second the limit and the third the restriction;
 * without the latter two their pointers stay null. updateTargetLbl moves the fill and sets off the
 * celebration. Particles are made silent at the start and only switched on for a while.
 */
#include "levelplay/goal_bar.h"

#include "engine/particles.h"
#include "engine/progress.h"
#include "engine/system.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "leveldata/goals.h"

#include <algorithm>
#include <utility>

namespace {
constexpr Vec2 goalPlace{494, 624};
constexpr Vec2 comboPlace{494, 623};
constexpr Vec2 restrictionPlace{292, 618};
constexpr float iconLength = 40;
constexpr Colour yellow{255, 255, 0};

TextLook white(Size box) {
    return {.font = fonts::light, .size = 30, .box = box, .colour = {}, .outline = {0, 68, 151}, .outlineWidth = 2};
}

Progress* ring(Node* bar, const char* picture, int z) {
    Progress* const ring = bar->add(std::make_unique<Progress>(Progress::Kind::Radial, getSpriteFrame(picture)), z);
    ring->setPosition(comboPlace);
    return ring;
}

// Made in advance but giving off nothing, until burst or celebrate starts it.
Particles* stopped(Node* parent, const char* file, Vec2 at, int z) {
    Particles* const particles = parent->add(std::make_unique<Particles>(file), z);
    particles->setPosition(at);
    particles->stop();
    return particles;
}

void burst(Particles* particles) {
    particles->start();
    // Drops the stop still pending from an earlier burst. Otherwise a second burst 0.4 seconds
    // after the first would end after only 0.2.
    particles->stopMotions();
    particles->run(seq(wait(0.6f), call([particles] { particles->stop(); })));
}
}  // namespace

GoalBar::GoalBar(const std::vector<int>& kinds) {
    createTPSprite(this, "PATopPanelBG.png", {680, 620});
    back_ = createTPSprite(this, "PAProgressBack.png", {622, 620}, 1);
    fill_ = createBar(back_, "PAProgressFill.png", middleOf(back_));
    fill_->setZ(1);
    createTPSprite(back_, "PAProgressFront.png", middleOf(back_), 1);
    // A child of the fill, so updateTargetLbl places it in the fill's own measures.
    spark_ = stopped(fill_, "TopProgressParticle.plist", {}, 1);
    const Vec2 start{0, back_->size().height / 2};
    trails_ = {stopped(back_, "jx2_PAboosterParticle2.plist", start, 2),
               stopped(back_, "jx2_PAboosterParticle1.plist", start, 2)};
    for (Particles* const trail : trails_) trail->setColours(yellow, yellow);
    trails_.back()->setScale(0.35f);
    progressText_ = writeText(back_, "", {306, 23}, white({110, 38}));
    progressText_->setZ(10);

    // A level without goal kinds shows the coin icon.
    goalIcon_ = createTPSprite(this, getGoalIconImageName(kinds.empty() ? Goal::Coins : kinds[0]), goalPlace, 25);
    AdjustScale1(goalIcon_, iconLength);
    // Taken after the fitting, as the scale to which bounceGoal returns.
    goalScale_ = goalIcon_->scale();
    stars_ = {stopped(goalIcon_, "TopPanelStarAddParticle.plist", middleOf(goalIcon_), 1),
              stopped(goalIcon_, "TopPanelStarAddSpark.plist", middleOf(goalIcon_), 1)};
    sparkle_ = stopped(this, "PlayareaTopPanelParticle.plist", {660, 625}, 100);

    // The combo is stacked from z 20 to 24: plate, time ring, plate, count ring, top. The goal
    // icon at 25 lies over them all.
    createTPSprite(this, "PAComboBack.png", comboPlace, 20);
    comboTime_ = ring(this, "PAComboTimer.png", 21);
    createTPSprite(this, "PAComboBack2.png", comboPlace, 22);
    comboFill_ = ring(this, "PAComboFill.png", 23);
    createTPSprite(this, "PAComboTop.png", comboPlace, 24);

    if (kinds.size() > 1) {
        MSSprite* const limit = createTPSprite(this, "PACustomerPanelBack.png", {400, 618}, 10);
        limitIcon_ = createTPSprite(limit, getGoalIconImageName(kinds[1]), {43, 30}, 20);
        AdjustScale1(limitIcon_, iconLength);
        limitText_ = writeText(limit, "00", {93, 30}, white({40, 40}));
        limitText_->setBold(true);
    }
    if (kinds.size() > 2) {
        restriction_ = createTPSprite(this, "PATarget3Panel.png", restrictionPlace, 10);
        restrictionIcon_ =
            createTPSprite(restriction_, "RE_" + getGoalIconImageName(kinds[2]), middleOf(restriction_), 20);
        AdjustScale1(restrictionIcon_, iconLength);
    }
}

void GoalBar::updateTargetLbl(int reached, int target) {
    progressText_->setText(formatted("%d/%d", reached, target));
    // 7 of 20 gives 35. 25 of 20 stays at 100, though the text still says 25/20, and a target of 0
    // gives 0 without dividing.
    const float percent =
        target > 0 ? std::min(100.0f, 100.0f * static_cast<float>(reached) / static_cast<float>(target)) : 0;
    fill_->stopMotions();
    fill_->run(progressTo(percent, 0.2f));
    if (percent > 0) {
        // At 35 percent the spark sits at 0.35 of the width, at once, while the fill takes 0.2
        // seconds to get there.
        spark_->setPosition(percent / 100 * fill_->size().width, fill_->size().height / 2);
        burst(spark_);
    }
    // The flag is only set when 100 is reached, and then stays, so later dishes don't celebrate
    // again.
    if (percent >= 100 && !std::exchange(reachedShown_, true)) celebrate();
}

void GoalBar::celebrate() {
    for (Particles* const trail : trails_) {
        trail->start();
        trail->run(seq(moveTo({back_->size().width, trail->position().y}, 1.5f), call([trail] { trail->stop(); })));
    }
    // Just before the trails arrive at 1.5 seconds.
    after(1.4f, [this] { burst(sparkle_); });
    playSound("TOP PANEL SPARKLE.mp3", false);
}

void GoalBar::bounceGoal() {
    goalIcon_->stopMotions();
    // A bounce that was broken off may have left the icon in mid-jump, and the next would start
    // from there. The scales are absolute for the same reason.
    goalIcon_->setPosition(goalPlace);
    goalIcon_->run(both(seq(scaleTo(goalScale_ + 0.1f, 0.2f), scaleTo(goalScale_, 0.3f)), jump(5, 0.3f)));
    for (Particles* const stars : stars_) burst(stars);
}

void GoalBar::showLeft(int left) {
    // Does nothing without a limit, and shows 0 for anything below it.
    if (limitText_) limitText_->setText(formatted("%d", std::max(left, 0)));
}

void GoalBar::warnOfTime() {
    // Call this, and calmTime, only for a level with a second goal kind: the text and icon exist
    // only then.
    limitText_->setColour({255, 0, 0});
    limitText_->run(seq(scaleTo(1.1f, 0.2f), scaleTo(1, 0.2f)));
    // The fitted scale is worked out anew instead of read from the icon, which may be in the
    // middle of a shake.
    const float scale = getAdjustScale1(limitIcon_, iconLength);
    limitIcon_->run(both(seq(both(scaleTo(1.1f * scale, 0.2f), rotateTo(5, 0.2f)),
                             both(scaleTo(scale, 0.2f), rotateTo(-5, 0.2f)), rotateTo(0, 0.1f)),
                         jump(5, 0.4f)));
}

// The default colour, the same that white() gave the text.
void GoalBar::calmTime() { limitText_->setColour({}); }

// Five dishes, Combo::longest, make the full ring of 100, and 0 empties it.
void GoalBar::showCombo(int dishes) { comboFill_->setPercent(20.0f * static_cast<float>(dishes)); }

void GoalBar::startComboTime(float seconds) {
    // Without this the old countdown would run on beside the new one.
    comboTime_->stopMotions();
    comboTime_->run(progressFromTo(100, 0, seconds));
}

Vec2 GoalBar::goalPosition() const { return worldPoint(goalPlace); }

Vec2 GoalBar::restrictionPosition() const { return worldPoint(restrictionPlace); }

void GoalBar::pointAtRestriction(Vec2 onStage) {
    if (!restrictionIcon_) return;
    MSSprite* const icon = restrictionIcon_;
    icon->setGlobalZ(20);
    // The icon is a child of the restriction panel, so the stage point is turned into the panel's
    // own. The raised depth lasts for the whole trip of three seconds and is then put back.
    icon->run(seq(moveTo(restriction_->ownPoint(onStage), 1), wait(1), moveTo(middleOf(restriction_), 1),
                  call([icon] { icon->setGlobalZ(0); })));
}
