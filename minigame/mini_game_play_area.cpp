/*
 * Runs one level of the food carnival as a layer that holds the customers, the food board and the
 * scores and passes events between them. A tap goes to the board, which finds the food, then to
 * the customers, who may want it, and ends at the scores or the clock. The seconds left are kept
 * in the settings, not in a field. schedule_ carries the repeating timers and also tells whether
 * play is on: startPlay sets it, and deciding the level removes it.
 */
#include "minigame/mini_game_play_area.h"

#include "engine/engine.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "minigame/carnival_customers.h"
#include "minigame/carnival_progress.h"
#include "minigame/carnival_scores.h"
#include "minigame/carnival_tutorial.h"
#include "minigame/food_board.h"
#include "minigame/mini_game_complete_popup.h"
#include "minigame/mini_game_failed_popup.h"

#include <algorithm>

namespace {

enum Depth { backdrop = 1, customers, board, scores, flights = 10, tutorial = 70, result = 10000 };
constexpr int resultTag = 8862;

constexpr auto clockKey = "MiniGame_StartTimeSeconds";

int secondsLeft() { return settings().getInt(clockKey); }

// Stops at zero, so a test for exactly zero still holds when a wrong tap takes two seconds off a
// clock that shows 1.
void setSecondsLeft(int seconds) {
    settings().setInt(clockKey, std::max(seconds, 0));
    settings().flush();
}

}  // namespace

std::unique_ptr<Scene> MiniGame_PlayArea::createScene() { return sceneWith<MiniGame_PlayArea>(); }

// toServe_ is declared before the other members and so is ready when the customers and the scores
// are built from it.
MiniGame_PlayArea::MiniGame_PlayArea()
    : toServe_(MiniGameLevelCharacters(getMiniGameRunningLevel())),
      customers_(
          add(std::make_unique<CarnivalCustomers>(toServe_, [this] { CheckGameCompleteOrFailed(); }), customers)),
      board_(add(std::make_unique<FoodBoard>(), board)),
      scores_(add(std::make_unique<CarnivalScores>(toServe_), scores)) {
    setPosition(WidthAdjust, HeightAdjust / 2);
    createBackdrop(this, "MGP_BG.png")->setZ(backdrop);
    setSecondsLeft(carnivalSeconds(getMiniGameRunningLevel()));
    scores_->showTime(secondsLeft());
    listen({.began =
                [this](const Touch& touch) {
                    onTouchesBegan(touch.at);
                    return true;
                },
            .swallows = true});
    // With the hint on, the tutorial calls startPlay; until then schedule_ is empty and taps on
    // food do nothing.
    if (isMiniGameHintRunning) {
        add(std::make_unique<CarnivalTutorial>([this] { startPlay(); }), tutorial);
    } else {
        startPlay();
    }
}

void MiniGame_PlayArea::startPlay() {
    isMiniGameHintRunning = false;
    schedule_ = add(std::make_unique<Node>());
    const auto nowAndEvery = [this](float seconds, const std::function<void()>& step) {
        step();
        schedule_->every(seconds, step);
    };
    // Each step also runs at once, and the board comes first, so it has had its food before the
    // customers ask it for an item.
    nowAndEvery(10, [this] { board_->IncreaseFoodInPanel(); });
    nowAndEvery(1, [this] { customers_->whichCharacterCome(board_->FoodTruck_CharThinking_Item()); });
    schedule_->run(seq(wait(60), forever(seq(call([this] { board_->SwipeTimerStart(); }), wait(1)))));
    schedule_->every(1, [this] { StartTimer(); });
}

void MiniGame_PlayArea::StartTimer() {
    setSecondsLeft(secondsLeft() - 1);
    scores_->showTime(secondsLeft());
    // The timers still run during this last second and may ask again; CheckGameCompleteOrFailed
    // ignores all calls after its first.
    if (secondsLeft() == 0) after(1, [this] { CheckGameCompleteOrFailed(); });
}

void MiniGame_PlayArea::onTouchesBegan(Vec2 onStage) {
    MSSprite* const food = board_->foodAt(onStage);
    if (!food || !schedule_ || secondsLeft() == 0) return;
    ButtonSound();
    // A running motion may have left the food at another size, so it is put back to full size
    // before the effect.
    food->stopMotions();
    food->setScale(1);
    TapEffect(food);
    if (const auto wish = customers_->ItemAvailableInCharacterThinking(food->tag())) {
        fly(foodPicture(food->tag()), ownPoint(food->worldPosition()), ownPoint(*wish), 1, 1, 0.2f);
        scores_->showServed(customers_->MiniGameServedCharacter());
    } else {
        fly("MGP_ScoreDec.png", {345, 348}, ownPoint(scores_->clock().worldPosition()), 2, 0.8f, 1);
        // One second goes here and the other in StartTimer, which also redraws the clock and
        // notices the end: 10 becomes 8.
        setSecondsLeft(secondsLeft() - 1);
        StartTimer();
    }
}

void MiniGame_PlayArea::fly(const std::string& picture, Vec2 from, Vec2 to, float scale, float endScale,
                            float seconds) {
    MSSprite* const flying = createTPSprite(this, picture, from, flights);
    flying->setScale(scale);
    flying->run(seq(both(moveTo(to, seconds), scaleTo(endScale, seconds)), ::remove()));
}

void MiniGame_PlayArea::CheckGameCompleteOrFailed() {
    constexpr float pause = 0.4f;
    if (!schedule_) return;
    schedule_->remove();
    if (const int served = customers_->MiniGameServedCharacter(); served < toServe_) {
        after(pause,
              [this, served] { add(std::make_unique<MiniGame_FailedPopup>(served, toServe_), result, resultTag); });
    } else {
        // The win is recorded here, as the capture is made, and not after the pause when the
        // window opens.
        after(pause, [this, win = winCarnivalLevel()] {
            add(std::make_unique<MiniGame_CompletePopup>(win), result, resultTag);
        });
    }
}
