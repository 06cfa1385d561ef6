/*
 * Teaches the in-level boosters and shows the chef's one-time messages. CheckForBoostHint looks
 * for a booster to teach, and nextHintStep leads through its two hints: customers short of
 * patience, then the slot to use. HintIdentity says which input moves on: `anywhere` during the
 * first hint, the slot's identity during the second. After the last step the search begins again,
 * and once it finds nothing the level's own customers are started. What has been shown is kept in
 * the settings.
 */
#include "levelplay/booster_tutorial.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/truck_table.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/pt_walkthrough.h"
#include "leveldata/goals.h"
#include "leveldata/progress.h"
#include "levelplay/pt_boost_top_panel.h"
#include "levelplay/pt_pa_top_panel.h"

#include <algorithm>

namespace {
constexpr int anywhere = 2013;  // what HintIdentity waits for while any tap will do

// True the first time that it is asked for this key.
bool isNew(const std::string& key) {
    // Asking also uses the key up, and it is written out at once. So ask last, when nothing else
    // can still prevent the hint.
    if (settings().getInt(key) >= 1) return false;
    settings().setInt(key, 1);
    settings().flush();
    return true;
}

Vec2 bubbleAt(const PTPATopPanel& panel, int place) { return panel.getPopupPOS(place) + Vec2{WidthAdjust - 30, 0}; }
}  // namespace

void BoosterTutorial::CheckForBoostHint() {
    // Clears what an earlier hint left behind. With HintIdentity at -1 neither tappedAnywhere nor
    // used moves anything on.
    isHintAvailable = false;
    SelectedHintActivity = -1;
    HintIdentity = -1;
    step_ = 0;
    for (const int booster : {booster::lollipop, booster::magicServe, booster::instaServe}) {
        const bool justUnlocked = getBoostUnlockLevel(booster) == getReachLevelGlobal() && getBooster(booster) > 0;
        // isNew comes after the other test, so the key isn't spent in a level that doesn't unlock
        // this booster, or while the player has none of it.
        if (!justUnlocked || !isNew(formatted("BoostHint%d", booster))) continue;
        booster_ = booster;
        isHintAvailable = true;
        SelectedHintActivity = booster;
        // The overlay is kept from one booster to the next, as nextHintStep only hides it.
        if (!overlay_) overlay_ = strip_.add(std::make_unique<PTWalkthrough>(), 10000, popup::tutorial);
        return nextHintStep();
    }
    // Reached after the last hint, but also at once when there is nothing to teach; then there may
    // be no overlay yet.
    if (overlay_) overlay_->remove();
    strip_.levelPanel().StartCustEntry();
    strip_.levelPanel().startCustProgressAftrerHint();
}

void BoosterTutorial::tappedAnywhere() {
    if (isHintAvailable && HintIdentity == anywhere) nextHintStep();
}

void BoosterTutorial::used(int slotIdentity) {
    if (overlay_ && isHintAvailable && HintIdentity == slotIdentity) nextHintStep();
}

void BoosterTutorial::nextHintStep() {
    // Cleared before the step, so that only a step that waits for input sets it again.
    HintIdentity = -1;
    // Step 0 brings the customers, step 1 shows the slot, and the next call ends this booster.
    // CheckForBoostHint then sets step_ back to 0 for the next one.
    switch (step_++) {
        case 0:
            return stageCustomers();
        case 1:
            return pointAtSlot();
        default:
            break;
    }
    overlay_->HideHint();
    CheckForBoostHint();
}

// Customers come, and have nearly lost their patience.
void BoosterTutorial::stageCustomers() {
    HintIdentity = anywhere;
    PTPATopPanel& panel = strip_.levelPanel();
    const bool two = booster_ == booster::instaServe;
    // InstaServe is shown with two customers, at places 0 and 2; the other boosters need only the
    // one at place 0.
    for (const int place : {0, 2}) {
        if (place == 2 && !two) break;
        panel.callGenerateCustDirect(place);
        panel.DecCustPogressBy(place, -70);
        // Held only after the change, so that the patience stays at that mark while the player
        // reads.
        panel.PauseCustPogress(place);
    }
    if (two) {
        overlay_->ShowHint({.focus = bubbleAt(panel, 0),
                            .circleScale = {0.9f, 1.2f},
                            .showRing = false,
                            .showPanel = true,
                            .showTapLabel = true,
                            .message = "Oops! Customers are getting angry. Let's serve instantly.",
                            .secondFocus = bubbleAt(panel, 2),
                            .secondScale = {0.9f, 1.2f}});
    } else {
        overlay_->ShowHint({.focus = strip_.worldPoint({568, 320}),
                            .showPanel = true,
                            .panelAtFocus = true,
                            .showTapLabel = true,
                            .message = "Customer will get angry when patience is low!",
                            .secondFocus = bubbleAt(panel, 0),
                            .secondScale = {0.9f, 1.2f}});
    }
}

void BoosterTutorial::pointAtSlot() {
    const auto& slots = PTBoostTopPanel::inLevelBoosters;
    // The place in inLevelBoosters gives the identity that used() is compared with: the third
    // booster there has index 2, so firstSlotIdentity + 2.
    const auto slot = std::find(slots.begin(), slots.end(), booster_) - slots.begin();
    HintIdentity = PTBoostTopPanel::firstSlotIdentity + static_cast<int>(slot);
    Hint hint{.focus = strip_.slotPosition(booster_), .circleScale = {0.5f, 0.5f}, .showHand = true, .showPanel = true};
    if (booster_ == booster::instaServe) hint.message = "InstaServe will serve the order of ALL waiting customers!";
    if (booster_ == booster::magicServe) hint.message = "Magic Dish will serve the order of 1 customer.";
    if (booster_ == booster::lollipop) {
        hint.message = "Give him a lollipop to increase their Patience.";
        hint.secondFocus = bubbleAt(strip_.levelPanel(), 0);
        hint.secondScale = {0.9f, 1.2f};
    }
    overlay_->ShowHint(hint);
}

PTWalkthrough* showFirstTimeHint(PTBoostTopPanel& strip) {
    PTPATopPanel& panel = strip.levelPanel();
    Hint hint{.focus = strip.worldPoint({568, 320}),
              .showPanel = true,
              .panelAtFocus = true,
              .showTapLabel = true,
              .closeOnTap = true};
    // The greeting of the truck goes first, and a call shows one hint at most. A goal that is new
    // as well keeps its key for a later call.
    if (isNew(formatted("TruckIntroHint%d", RunningTruck))) {
        hint.message = formatted("Welcome Chef! Let's make %s.", truckRow(RunningTruck).welcome);
    } else {
        // The search stops at the first new kind, so only that key is used up. Kinds other than
        // Likes and Dishes fail before isNew and leave no key.
        const auto newGoal = std::find_if(LevelGoalType.begin(), LevelGoalType.end(), [](int kind) {
            return (kind == Goal::Likes || kind == Goal::Dishes) && isNew(formatted("GoalHint%d", kind));
        });
        // Leaves before PauseAllActivity, so that a level without a hint isn't held.
        if (newGoal == LevelGoalType.end()) return nullptr;
        hint.message =
            *newGoal == Goal::Likes ? "Collect 'Likes' to beat the level." : "Serve Dishes to complete level";
        hint.secondFocus = panel.getTargetPosition();
        hint.secondScale = {0.5f, 0.5f};
    }
    panel.PauseAllActivity();
    PTWalkthrough* const chef = strip.add(std::make_unique<PTWalkthrough>(), 1000);
    chef->ShowHint(hint);
    return chef;
}
