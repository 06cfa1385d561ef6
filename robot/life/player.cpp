/*
 * Runs the player's loop: look at the stage, do one thing, let the game go on for a moment. look()
 * decides by rank: a running tutorial comes before the front window, and that before the screen
 * behind it. Windows are noted in the diary as they are met, which also tells of a level's end.
 * The loop stops when done_ or givesUp_ is set elsewhere in the class, or when patience runs out.
 */
#include "robot/life/player.h"

#include "engine/engine.h"
#include "foundation/globals.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"
#include "minigame/mini_game_play_area.h"
#include "robot/carnival_eyes.h"
#include "robot/life/diary.h"
#include "robot/life/hands.h"
#include "robot/life/life_list.h"
#include "trucks/kitchen/kitchen.h"

#include <algorithm>

namespace {
constexpr float glance = 0.25f;      // seconds
constexpr float patience = 20 * 60;  // for the end of the next level
}  // namespace

Player::Player(Diary& diary, int levels) : diary_(diary), levelsLeft_(levels) {}

bool Player::play() {
    while (!done_) {
        // Counted in game time from the last result: 1200 seconds without a new one mean that it
        // is stuck.
        if (givesUp_ || stage().seconds() > lastResult_ + patience) return false;
        look();
        watch(glance);
    }
    return true;
}

void Player::look() {
    Window* const front = Window::frontmost();
    // Comes before the tutorial and the busy check, so a window is noted even if it can't be
    // answered yet.
    if (front) meet(*front);
    if (WalkThroughHint::running()) return followTutorial();
    if (front) return front->busy() ? void() : answer(*front);

    Node& screen = *stage().scene()->children().front();
    if (auto* const kitchen = dynamic_cast<Kitchen*>(&screen)) return cook(*kitchen);
    if (dynamic_cast<Hub*>(&screen)) return useMap(screen);
    if (dynamic_cast<MiniGame_PlayArea*>(&screen)) return void(tapText("Tap anywhere to continue") || serveAWish());
    press(screen, "MainPlayBTN1.png");
}

void Player::meet(Window& window) {
    // Closed windows drop out, so the list stays short. One that stays open is noted once, though
    // look() sees it in every round.
    std::erase_if(met_, [](const NodeRef<>& one) { return !one; });
    if (std::ranges::count(met_, &window, &NodeRef<>::get) > 0) return;
    met_.emplace_back(&window);
    const std::string name = nameOf(window);
    diary_.note("met " + name);
    if (name == "LevelComplete" || name == "LevelFail") endLevel(name == "LevelComplete");
    noteDeeds(diary_);
}

// A step counts as followed when a tap has ended it: a tutorial also ends when it has waited too long.
void Player::followTutorial() {
    constexpr float waitingForHand = 4;
    const auto pointedAt = [] {
        if (HintIdentity == HintStep::anyTap) return seeText("Tap anywhere to continue");
        return seePicture("HintHand1.png") ? seeIdentity(HintIdentity) : nullptr;
    };
    // Nothing to tap has shown up, so a window may be in the way; answering it lets the tutorial
    // go on.
    if (!watchUntil(pointedAt, waitingForHand)) {
        Window* const inTheWay = Window::frontmost();
        if (inTheWay && !inTheWay->busy()) answer(*inTheWay);
        return;
    }
    // Kept from before the tap: if the identity is still the same afterwards, nothing is noted and
    // the next round taps again.
    const int step = HintIdentity;
    tapOn(*pointedAt());
    if (HintIdentity != step) diary_.note(tutorialStep(step));
}
