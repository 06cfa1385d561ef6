/*
 * Turns a host's clock and touches into fixed steps and touches of the stage. pass collects time
 * in owed_ and pays it out in whole frames, keeping the rest for the next call. fingers_ holds the
 * fingers that are down, so whatever comes from a finger after rest has cancelled it is dropped.
 * resting_ makes rest and goOn a pair in which a repeated call does nothing.
 */
#include "host/device.h"

#include "engine/typing.h"
#include "engine/widgets.h"
#include "foundation/globals.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"

#include <algorithm>
#include <cmath>
#include <utility>

Device::Device(Engine& engine, GameApplication& application, Size pixels)
    : engine_(engine), application_(application), pixels_(pixels) {}

bool Device::pass(double seconds) {
    constexpr double mostAtOnce = 0.1;  // after a hitch the game goes on where it was
    constexpr double jitter = 0.001;    // a screen that refreshes about as often as the game gets one frame each time
    // Put this way round it refuses NaN too, which would stay in owed_ for good.
    if (!(seconds > 0)) return false;
    // 0.017 seconds is within a thousandth of 1/60 and counts as exactly one frame; a hitch of 2
    // seconds counts as 0.1, about six frames.
    owed_ += std::abs(seconds - frame) < jitter ? frame : std::min(seconds, mostAtOnce);
    bool moved = false;
    for (; owed_ >= frame; owed_ -= frame) {
        pressed_ = false;
        engine_.step(static_cast<float>(frame));
        moved |= !engine_.stage.paused();
    }
    return moved;
}

void Device::press(int finger, Vec2 pixel) {
    fingers_.insert(finger);
    stage().touchBegan(finger, onStage(pixel));
    // Taps that a stall has held up until they come together: how fast they were is unknown, and food is precious.
    if (std::exchange(pressed_, true)) IsDoubleTap = false;
}

void Device::move(int finger, Vec2 pixel) {
    if (fingers_.contains(finger)) stage().touchMoved(finger, onStage(pixel));
}

void Device::lift(int finger, Vec2 pixel) {
    if (fingers_.erase(finger)) stage().touchEnded(finger, onStage(pixel));
}

void Device::cancel(int finger) {
    if (fingers_.erase(finger)) stage().touchCancelled(finger);
}

void Device::turnWheel(Vec2 pixel, Vec2 notches) {
    // With a popup in front, lists behind it don't turn.
    const Node* const popup = Window::frontmost();
    const Node* const screen = popup ? popup : stage().scene();
    if (!screen || resting_ || WalkThroughHint::running()) return;
    if (ScrollView* const list = ScrollView::under(onStage(pixel), *screen)) list->turnWheel(notches);
}

void Device::backKey() {
    if (typing()) return stopTyping();
    stage().backKey();
}

void Device::rest() {
    if (std::exchange(resting_, true)) return;
    while (!fingers_.empty()) cancel(*fingers_.begin());
    application_.applicationDidEnterBackground();
    // Noted before pauseAll, so that a sound the game had paused itself stays paused after goOn.
    for (const auto& sound : audio().playing()) {
        if (!sound.paused) soundsBeforeRest_.push_back(sound.id);
    }
    audio().pauseAll();
}

void Device::goOn() {
    if (!std::exchange(resting_, false)) return;
    application_.applicationWillEnterForeground();
    for (const int sound : std::exchange(soundsBeforeRest_, {})) audio().resume(sound);
}

Vec2 Device::onStage(Vec2 pixel) const {
    const Size points = stage().size();
    // The stage counts upwards from the bottom: on a screen 720 high, y 180 becomes 0.75 of the
    // stage's height.
    return {pixel.x / pixels_.width * points.width, (1 - pixel.y / pixels_.height) * points.height};
}
