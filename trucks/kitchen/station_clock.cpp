/*
 * Shows a ring that fills while food cooks and again, with a flame, while it burns, and calls back
 * when the time is up. Both cook and burn go through count, which starts the ring's motion and a
 * timer of the same length; it cancels the previous timer first, so a phase that is cut short
 * doesn't call back. The sprite's own scale makes the clock pop up and shrink away, and it starts
 * at 0.
 */
#include "trucks/kitchen/station_clock.h"

#include "engine/engine.h"
#include "engine/progress.h"
#include "engine/system.h"
#include "foundation/effects/sound.h"
#include "leveldata/kitchen_effects.h"
#include "trucks/kitchen/plan.h"

namespace {
constexpr const char* flamePictures = "CommonProgressFire%d.png";
constexpr int flameFrames = 10;
}  // namespace

StationClock::StationClock(const Ring& where)
    : MSSprite(getSpriteFrame("CommonProgressBack1.png")), fullScale_(where.scale) {
    const Vec2 middle{size().width / 2, size().height / 2};
    setPosition(where.x, where.y);
    setScale(0);
    ring_ =
        add(std::make_unique<Progress>(Progress::Kind::Radial, getSpriteFrame("CommonProgressFillNew1.png")), 1, 1030);
    ring_->setPosition(middle);
    top_ = createTPSprite(this, "CommonProgressTop1.png", middle, 10);
    top_->setTag(1010);
    flame_ = createTPSprite(this, "CommonProgressFire1.png", {30, 49}, -1);
    flame_->setTag(1020);
    flame_->setVisible(false);
}

std::vector<std::string> StationClock::laterPictures() {
    std::vector<std::string> names{"CommonProgressBack2.png", "CommonProgressTop2.png", "CommonProgressFillNew2.png",
                                   "JX2_BurnEffectBack.png"};
    for (int frame = 1; frame <= flameFrames; ++frame) names.push_back(formatted(flamePictures, frame));
    return names;
}

void StationClock::cook(float seconds, std::function<void()> done) {
    stopMotions();
    setScale(0);
    run(scaleTo(fullScale_, 0.2f).eased(Ease::BackOut));
    dress(1);
    flame_->setVisible(false);
    BurnEffectStopCommon(this);
    count(seconds, "CommonProgressFillNew1.png", [this, done = std::move(done)] {
        Sound_ItemPrepared();
        // Before done, because shrink stops this sprite's motions: if done calls burn, the growth
        // that burn starts must come after that.
        shrink(0.1f);
        done();
    });
}

void StationClock::burn(float seconds, std::function<void()> burnt) {
    BurnEffectCommon(this);
    dress(2);
    // Waits out the 0.1 s in which the cooked ring shrinks, or two scalings would run at once.
    run(seq(wait(0.1f), scaleTo(fullScale_, 0.1f).eased(Ease::BackOut)));
    flame_->setVisible(true);
    flame_->stopMotions();
    flame_->run(forever(play(pictures().animation(flamePictures, 1, flameFrames, 0.03f))));
    count(seconds, "CommonProgressFillNew2.png", [this, burnt = std::move(burnt)] {
        Sound_FoodBurn();
        // Before burnt, so that whatever it starts on this clock isn't cancelled again.
        stop();
        burnt();
    });
}

void StationClock::stop() {
    cancel(running_);
    ring_->stopMotions();
    flame_->stopMotions();
    flame_->setVisible(false);
    shrink(0.2f);
}

// Read from the ring, not from the timer: 8 s at 25 percent leave 8 * 0.75 = 6. It is 0 before the
// first count.
float StationClock::secondsLeft() const { return seconds_ * (1 - ring_->percent() / 100); }

void StationClock::count(float seconds, const char* fill, std::function<void()> then) {
    cancel(running_);
    ring_->stopMotions();
    ring_->setPicture(getSpriteFrame(fill));
    ring_->setPercent(0);
    ring_->run(progressFromTo(0, 100, seconds));
    seconds_ = seconds;
    running_ = after(seconds, std::move(then));
}

void StationClock::dress(int number) {
    setTexture("CommonProgressBack" + std::to_string(number) + ".png");
    top_->setTexture("CommonProgressTop" + std::to_string(number) + ".png");
}

void StationClock::shrink(float seconds) {
    stopMotions();
    run(scaleTo(0, seconds).eased(Ease::BackIn));
}
