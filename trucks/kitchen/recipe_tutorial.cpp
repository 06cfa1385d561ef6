/*
 * Leads the player through the steps of a tutorial, one at a time. checkForHint picks the tutorial
 * that is due and shows its first step; after that used and done move on, the first for steps that
 * want a tap, the second for those that wait for food. HintIdentity holds the station whose use is
 * awaited, or -1 when none is. After the last step the search starts again, and when nothing more
 * is due the level is let go.
 */
#include "trucks/kitchen/recipe_tutorial.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/items.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/pt_walkthrough.h"
#include "levelplay/pt_pa_top_panel.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/kitchen/station.h"
#include "trucks/standins/ware.h"

namespace {
std::string seenKey(int dish) { return formatted("Level%dHint%d", RunningTruck, dish); }

// A tutorial with a level of its own runs in any part of it. Otherwise the dish must be owned and
// this must be the first part of the level that unlocks it.
bool belongsToThisLevel(const Tutorial& tutorial) {
    if (tutorial.level) return WhichLevel == tutorial.level;
    return getItemLevel(RunningTruck, tutorial.dish) > 0 && WhichSubLevel == 1 &&
           WhichLevel == getItemUnlockLevel(RunningTruck, tutorial.dish, 1);
}

// Free counts as waiting too: it ends when food is done, not when its station is used.
bool waits(const Step& step) { return step.form != Step::Form::Wish && step.form != Step::Form::Tap; }

// How each kind of step looks.
Hint look(const Step& step) {
    switch (step.form) {
        case Step::Form::Wish:
            return {.showHand = true, .showPanel = true};
        case Step::Form::Tap:
            return {.showHand = true};
        case Step::Form::Wait:
        case Step::Form::Unseen:
            return {.showRing = step.ring};
        case Step::Form::Free:
            return {.dimScreen = false, .showRing = false, .showHand = true};
    }
    return {};
}
}  // namespace

const Tutorial* RecipeTutorial::due() const {
    for (const Tutorial& tutorial : kitchen_.plan().tutorials) {
        if (belongsToThisLevel(tutorial) && settings().getInt(seenKey(tutorial.dish)) < 1) return &tutorial;
    }
    return nullptr;
}

void RecipeTutorial::checkForHint() {
    next_ = 0;
    HintIdentity = -1;
    running_ = due();
    isHintAvailable = running_ != nullptr;
    SelectedHintActivity = running_ ? running_->dish : -1;
    if (running_) {
        // Marked as seen before the first step. finish calls this method again, and without the
        // mark it would find the same tutorial for ever.
        settings().setInt(seenKey(running_->dish), 1);
        if (running_->alsoTeaches) settings().setInt(seenKey(running_->alsoTeaches), 1);
        settings().flush();
        if (!overlay_) overlay_ = kitchen_.add(std::make_unique<PTWalkthrough>(), 10000, popup::tutorial);
        nextHintStep();
    } else {
        if (overlay_) overlay_->remove();
        kitchen_.panel().PAHintOverCallback();
    }
    kitchen_.startAutoActions();
}

void RecipeTutorial::used(const Station& station) {
    if (running_ && HintIdentity == station.getIdentity()) nextHintStep();
}

// Food that a tap started moves the lesson on from whichever station it is; other food only from
// the station of the step shown.
void RecipeTutorial::done(const Station& station, bool startedByTap) {
    if (!waitsForCooking()) return;
    const Step& shown = running_->steps[next_ - 1];
    if (startedByTap || shown.station == station.getIdentity()) nextHintStep();
}

bool RecipeTutorial::waitsForCooking() const { return running_ && next_ > 0 && waits(running_->steps[next_ - 1]); }

void RecipeTutorial::nextHintStep() {
    HintIdentity = -1;
    if (next_ == running_->steps.size()) return finish();
    // next_ moves on before the step is shown, so steps[next_ - 1] is the one on the screen.
    show(running_->steps[next_++]);
}

void RecipeTutorial::finish() {
    if (overlay_) overlay_->HideHint();
    checkForHint();
}

void RecipeTutorial::show(const Step& step) {
    PTPATopPanel& panel = kitchen_.panel();
    if (step.customer >= 0) panel.callGenerateCustDirect(step.customer);
    const Station* const station = kitchen_.station(step.station);
    // A step whose station isn't in the kitchen ends the whole tutorial, so the level doesn't hang
    // on it.
    if (!station || !overlay_) return finish();

    if (!waits(step)) HintIdentity = step.station;
    if (step.form == Step::Form::Unseen) return overlay_->HideHint();
    // The level is released here while running_ stays set, so the hand remains until done moves
    // on.
    if (step.form == Step::Form::Free) {
        isHintAvailable = false;
        SelectedHintActivity = -1;
        panel.PAHintOverCallback();
    }

    Hint hint = look(step);
    // The points of the lessons lie on the artwork. A stand-in may fill another part of its picture.
    hint.focus = station->touchArea().centre();
    if (step.focus != Vec2{} && hasArtwork(station->picture().name))
        hint.focus = (step.fromMiddle ? hint.focus : station->parent()->worldPoint(station->home().at)) + step.focus;
    // A circle of 1.5 without a width gives 1.5 by 1.5; with a width of 2 it is an oval of 2 by
    // 1.5.
    hint.circleScale = {step.circleWidth > 0 ? step.circleWidth : step.circle, step.circle};
    hint.message = step.says;
    if (step.bubble >= 0) hint.secondFocus = panel.getPopupPOS(step.bubble) + Vec2{WidthAdjust - 30, 0};
    overlay_->ShowHint(hint);
}
