/*
 * Runs the game's time and changes its scenes. A step first takes over a waiting scene, then runs
 * the everyStep work, and unless paused moves the clock, the fade and the running list, in that
 * order. Each change of scene goes through State::take(), which marks it so that step() can let go
 * of unused pictures afterwards.
 */
#include "engine/stage.h"

#include "engine/engine.h"
#include "engine/stage_state.h"

#include <algorithm>
#include <cmath>
#include <utility>

Stage::Stage() : state_(std::make_unique<State>()) {}

Stage::~Stage() {
    // The scene goes while the rest of the state still stands, since leaving the stage may need
    // it.
    state_->fade.reset();
    state_->take(nullptr);
}

Size Stage::size() const { return state_->size; }

void Stage::setSize(Size size) { state_->size = size; }

Scene* Stage::scene() const { return state_->scene.get(); }

void Stage::show(std::unique_ptr<Scene> scene) {
    state_->fade.reset();
    // In the middle of a step the old scene may still be at work, so the new one waits in `next`.
    // A later call replaces the one that waits.
    if (state_->stepping && state_->scene) {
        state_->next = std::move(scene);
    } else {
        state_->take(std::move(scene));
    }
}

void Stage::fadeTo(std::unique_ptr<Scene> scene, float seconds, Colour through) {
    if (seconds <= 0 || !state_->scene) return show(std::move(scene));
    state_->next.reset();
    state_->fade = State::Fade{std::move(scene), through, seconds};
}

void Stage::step(float seconds) {
    // A step asked for from within a step is ignored.
    if (state_->stepping) return;
    state_->step(seconds);
    // By now the scene before is gone, and with it its hold on its pictures.
    if (std::exchange(state_->sceneChanged, false)) pictures().letGoOfUnused();
}

void Stage::State::step(float more) {
    const NodesStay stay;
    stepping = true;
    if (next) take(std::move(next));
    // Counts by index because work may add more work, which would invalidate iterators. What is
    // added here still runs in this same step.
    for (std::size_t i = 0; i < everyStep.size(); ++i) everyStep[i]();
    if (!paused) {
        seconds += more;
        moveFade(more);
        running.step(more);
    }
    stepping = false;
}

float Stage::seconds() const { return static_cast<float>(state_->seconds); }

void Stage::pause() { state_->paused = true; }

void Stage::resume() { state_->paused = false; }

bool Stage::paused() const { return state_->paused; }

void Stage::everyStep(std::function<void()> what) { state_->everyStep.push_back(std::move(what)); }

void Stage::State::take(std::unique_ptr<Scene> shown) {
    const NodesStay stay;
    if (scene) {
        scene->leaveStage();
        NodesStay::letGo(std::move(scene));
    }
    scene = std::move(shown);
    sceneChanged = true;
    if (scene) scene->enterStage(running);
}

void Stage::State::moveFade(double more) {
    if (!fade) return;
    fade->passed += more;
    // The scenes change when the cover is full: after 1 second of a fade of 2. The move empties
    // fade->next, so this happens once.
    if (fade->next && fade->passed >= fade->seconds / 2) take(std::move(fade->next));
    if (fade->passed >= fade->seconds) fade.reset();
}

float Stage::State::Fade::cover() const {
    // Rises to 1 at half time and falls again: a fade of 2 seconds gives 0 at the start, 0.5 after
    // half a second, 1 after one second and 0 at the end.
    return static_cast<float>(std::clamp(1 - std::abs(2 * passed / seconds - 1), 0.0, 1.0));
}
