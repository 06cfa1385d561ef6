/*
 * Dims the stage with a dark sheet, leaves holes in it at the places to look at, and adds a ring,
 * a chef with a message, a hand and a label as the hint asks. The constructor makes these parts
 * once; ShowHint() starts with HideHint() to put them back, then places them, and timers bring in
 * the hand and the label. Points of the stage are turned into the layer's own before use.
 */
#include "foundation/windows/pt_walkthrough.h"

#include "engine/clip.h"
#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/skeleton.h"
#include "engine/solid.h"
#include "foundation/effects/skeleton_slots.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/translation.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>
#include <initializer_list>

namespace {
// Far outside the screen. Circles, ring, panel and hand wait here between hints; a circle parked
// here cuts no hole into what is seen.
constexpr Vec2 parked{100000, 100000};
constexpr float layoutWidth = 1136;
constexpr float middle = layoutWidth / 2;
constexpr int darkness = 150;
constexpr int holi = 11;  // the truck whose chef is covered in colours

std::unique_ptr<MSSprite> hole(const char* picture) {
    auto circle = MSSprite::create(picture);
    circle->setPosition(parked);
    return circle;
}

// On the level screen the chef, who introduces a booster there, makes room for it.
bool introducesLevelBooster() {
    return isHintAvailable && HintIdentity == hint::levelBooster &&
           std::ranges::count(lastingBoosters, SelectedHintActivity) > 0;
}
}  // namespace

PTWalkthrough::PTWalkthrough() {
    IsWalkThroughCreated = true;
    auto circle = hole("HintCircleForClipping.png");
    auto second = hole("HintCircleClip.png");
    focusCircle_ = circle.get();
    secondCircle_ = second.get();
    // One inverted clip lies inside the other, so the sheet is drawn just where neither circle
    // covers it, and two holes can be open at once.
    Clip* clip = add(std::make_unique<Clip>(std::move(circle)));
    clip->setInverted(true);
    clip->setAlphaThreshold(0.2f);
    clip = clip->add(std::make_unique<Clip>(std::move(second)));
    clip->setInverted(true);
    clip->setAlphaThreshold(0.2f);
    const Size screen = stage().size();
    // ShowHint() puts it at -10, -10, so with a stage 1136 wide it reaches from -10 to 1146.
    dark_ = clip->add(std::make_unique<Solid>(Size{screen.width + 20, screen.height + 20}, Colour{0, 0, 0}));
    dark_->setOpacity(0);

    ring_ = add(std::make_unique<Progress>(Progress::Kind::Radial, getSpriteFrame("HintCircleProgress.png")), 10);
    panel_ = createTPSprite(this, "CommonHIntPanel.png", parked, 10);
    chef_ = panel_->add(std::make_unique<Skeleton>("Main Character.skel", "Main Character.atlas"), 2);
    if (RunningTruck == holi) {
        ShowSlotSubStr(chef_, "Holi_");
    } else {
        HideSlotSubStr(chef_, "Holi_");
    }
    message_ = writeText(
        panel_, "", {},
        {.font = fonts::light, .size = 30, .box = {290, 72}, .colour = {}, .outline = {0, 0, 141}, .outlineWidth = 1});
    tapLabel_ = writeText(
        this, "Tap anywhere to continue", {middle, 100},
        {.font = fonts::light, .size = 50, .box = {500, 50}, .colour = {}, .outline = {66, 3, 145}, .outlineWidth = 3});
    tapLabel_->setZ(12);
    hand_ = createTPSprite(this, "HintHand1.png", parked, 15);
    hand_->setAnchor({0, 1});
    every(0.3f, [this] { idle(); });

    touches_ = &listen({.began =
                            [this](const Touch&) {
                                if (tapToClose_) close();
                                return true;
                            },
                        .swallows = true});
    onBackKey([this] {
        if (tapToClose_) close();
        return dark_->opacity() > 0;
    });
    // The ring was made without a place and the label is still visible; this parks the one and
    // hides the other.
    HideHint();
}

PTWalkthrough::~PTWalkthrough() { IsWalkThroughCreated = false; }

void PTWalkthrough::close() {
    // Cleared before closedByTap is called, which thus finds no hint running. The removal comes
    // last, since the callback is a member of this layer.
    isHintAvailable = false;
    if (closedByTap) closedByTap();
    remove();
}

void PTWalkthrough::idle() {
    // Called every 0.3 seconds. Without this check three more animations would pile up in the
    // queue each time.
    if (chef_->hasNext()) return;
    for (const char* const animation : {"Idle_EB", "Idle", "Idle"}) chef_->addAnimation(animation, false);
}

void PTWalkthrough::HideHint() {
    // Otherwise the last hint's hand or label could still turn up in the next one.
    cancel(arrival_);
    cancel(invitation_);
    dark_->setOpacity(0);
    tapLabel_->setVisible(false);
    for (Node* const part : std::initializer_list<Node*>{focusCircle_, secondCircle_, ring_, panel_, hand_}) {
        part->stopMotions();
        part->setPosition(parked);
    }
}

void PTWalkthrough::ShowHint(const Hint& hint) {
    HideHint();
    const Vec2 focus = ownPoint(hint.focus);
    dark_->setPosition(ownPoint({-10, -10}));
    dark_->setOpacity(hint.dimScreen ? darkness : 0);
    message_->setText(MultiLanguage(hint.message));
    if (hint.panelAtFocus) {
        panel_->setPosition(focus);
        turnPanel(true);
    } else {
        focusCircle_->setPosition(focus);
        focusCircle_->setScale(hint.circleScale.x, hint.circleScale.y);
        // Measured while the circle has its final size; closeIn() then blows it up to four times
        // that.
        if (hint.showPanel) placePanelBeside(*focusCircle_);
        closeIn(focus, hint);
    }
    if (hint.secondFocus) {
        secondCircle_->setPosition(ownPoint(*hint.secondFocus));
        secondCircle_->setScale(hint.secondScale.x, hint.secondScale.y);
        placePanelBeside(*secondCircle_);
    }
    // It stays at 0 unless popUpPanel() runs, so a panel placed without `showPanel` isn't seen.
    panel_->setScale(0);
    if (hint.showPanel) popUpPanel();
    // The hint is copied, as the caller's may be gone by the time the hand and label are due.
    arrival_ = after(0.4f, [this, hint, focus] {
        if (hint.showHand) pointHand(focus, hint.handOffset);
        if (hint.showTapLabel) invite(focus, hint.closeOnTap);
        if (introducesLevelBooster()) panel_->setPosition(panel_->position() + Vec2{0, 30});
    });
    after(0.4f, [this] { touches_->swallows = false; });  // from then on the player can do what is shown
}

// The hole and the ring come from all around and close in on the focus.
void PTWalkthrough::closeIn(Vec2 focus, const Hint& hint) {
    const Vec2 scale = hint.circleScale;
    for (Node* const part : std::initializer_list<Node*>{focusCircle_, ring_}) {
        part->setPosition(focus);
        part->setScale(4 * scale.x, 4 * scale.y);
        part->run(scaleTo(scale.x, scale.y, 0.3f));
    }
    ring_->setVisible(hint.showRing);
    ring_->run(progressFromTo(0, 100, 0.4f));
}

// On the side where there is room.
void PTWalkthrough::placePanelBeside(const Node& circle) {
    constexpr float edge = 150;  // the chef stands there
    const Rect bright = circle.box();
    const float half = panel_->size().width / 2;
    const bool onLeft = circle.position().x > middle;
    // With a circle at x = 800 whose box starts at 700, and a panel 500 wide, this takes the
    // larger of 300 and 150 + 250, so 400: the chef keeps his room at the edge.
    const float x = onLeft ? std::max(bright.origin.x - 400, edge + half)
                           : std::min(bright.maxX() + 400, layoutWidth - edge - half);
    // Below a high focus, above a low one. A box that starts at 250 around y = 310 gives 160,
    // which the next line raises to 260; the result is capped at 350.
    float y = circle.position().y > 300 ? bright.origin.y - 90 : bright.maxY() + 90;
    if (y < 200) y += 100;
    panel_->setPosition(x, std::min(y, 350.0f));
    turnPanel(onLeft);
}

// The chef stands at the panel's outer end and looks to the middle of the screen.
void PTWalkthrough::turnPanel(bool chefOnLeft) {
    const Size size = panel_->size();
    message_->setPosition(size.width / 2 + (chefOnLeft ? 10 : -20), size.height / 2);
    chef_->setPosition(chefOnLeft ? 0 : size.width + 35, 5);
    // Mirrored by a negative width, and flat until popUpPanel() raises him. That keeps the width's
    // sign, so the panel must be turned before it pops up.
    chef_->setScale(chefOnLeft ? 1 : -1, 0);
}

void PTWalkthrough::popUpPanel() {
    panel_->run(seq(wait(0.3f), scaleTo(1, 0.2f, 0.1f), scaleTo(1, 1, 0.2f)));
    chef_->stopMotions();
    chef_->run(seq(wait(0.6f), scaleTo(chef_->scaleX(), 1, 0.3f).eased(Ease::BackOut)));
}

void PTWalkthrough::pointHand(Vec2 focus, Vec2 offset) {
    // Near the lower edge the hand is smaller and sits 20 above the focus, whatever offset the
    // hint gives.
    const bool low = focus.y < 100;
    hand_->setScale(low ? 0.5f : 0.6f);
    hand_->setPosition(low ? focus + Vec2{0, 20} : focus + offset);
    hand_->setRotation(focus.x > layoutWidth - 100 ? 90 : 0);
    hand_->run(forever(play(pictures().animation("HintHand%d.png", 1, 2, 0.2f))));
}

void PTWalkthrough::invite(Vec2 focus, bool closeOnTap) {
    // Kept away from the focus: one at y = 210 puts the label up at 590, one at 400 puts it down
    // at 120.
    tapLabel_->setPosition(ownPoint({stage().size().width / 2, 0}).x, focus.y < 320 ? 590 : 120);
    invitation_ = after(2, [this, closeOnTap] {
        tapLabel_->setVisible(true);
        // Set together with the label, 2.4 seconds after ShowHint(), so an early tap doesn't close
        // a hint unread.
        if (closeOnTap) tapToClose_ = true;
    });
}
