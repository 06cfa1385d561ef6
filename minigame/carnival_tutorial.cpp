/*
 * Shows the carnival's rules one at a time over a dimmed stage, and swallows touches so that
 * nothing below it reacts. Each tap leads to the next rule, or to the end after the last one or on
 * Skip. The node's own waiting motion serves as the lock between taps.
 */
#include "minigame/carnival_tutorial.h"

#include "foundation/translation.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"

namespace {

constexpr const char* rules[] = {"Tap on food to serve customer", "Wrong tap costs 2 sec!",
                                 "4 Food will change position in every 7 seconds after 60 seconds!"};
constexpr float deaf = 0.5f;  // seconds after each tap

}  // namespace

CarnivalTutorial::CarnivalTutorial(std::function<void()> ended)
    : ended_(std::move(ended)),
      dimmer_(createBackdrop(this, "Complete_PopupBg.png")),
      panel_(createTPSprite(this, "CommonHIntPanel.png", {568, 320})) {
    constexpr Colour white{255, 255, 255};
    const auto [width, height] = panel_->size();
    createTPSprite(panel_, "HintCharImg.png", {75, height / 2});
    text_ = writeText(panel_, "", {width - 135, height / 2},
                      {.font = fonts::light,
                       .size = 50,
                       .box = {220, 80},
                       .colour = white,
                       .outline = {0, 0, 141},
                       .outlineWidth = 2});
    writeText(this, "Tap anywhere to continue", {568, 130}, {.font = fonts::light, .size = 25, .colour = white});
    skip_ = writeText(this, "Skip", {918, 100}, {.font = fonts::light, .size = 25, .box = {120, 60}, .colour = white});
    listen({.began =
                [this](const Touch& touch) {
                    // While the node itself is waiting, a tap is swallowed but has no effect.
                    if (!moving()) tap(touch.at);
                    return true;
                },
            .swallows = true});
    showTalkingPopup();
}

void CarnivalTutorial::showTalkingPopup() {
    dimmer_->setOpacity(0);
    dimmer_->run(fadeTo(150, 0.2f));
    text_->setText(MultiLanguage(rules[rule_]));
    panel_->setScale(0);
    panel_->run(scaleTo(1, 0.1f));
    // An empty wait on this node, there only to make moving() true for half a second.
    run(wait(deaf));
}

void CarnivalTutorial::tap(Vec2 onStage) {
    // Skip is tested first and goes straight to the end. Other taps raise rule_ to 1 and 2, which
    // are shown, and then to 3, which ends.
    if (!isTapped(this, skip_, ownPoint(onStage)) && ++rule_ < std::size(rules)) return showTalkingPopup();
    for (Node* const part : childList()) part->setVisible(false);
    // The hidden node stays half a second longer, still swallowing touches, and its wait keeps
    // this from running twice.
    run(seq(wait(deaf), ::remove()));
    ended_();
}
