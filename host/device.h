#pragma once

#include "engine/engine.h"
#include "foundation/app/application.h"

#include <set>
#include <vector>

// What the player holds, be it a phone or a window on a desktop: a clock, a screen to touch, a back key, and times when
// something else is in front.
class Device {
public:
    Device(Engine&, GameApplication&, Size pixels);

    // Moves the game on in whole frames. False when there is nothing new to draw, as while the game stands still.
    bool pass(double seconds);

    // Pixels count from the top left. A finger that isn't down can't move or be lifted.
    void press(int finger, Vec2 pixel);
    void move(int finger, Vec2 pixel);
    void lift(int finger, Vec2 pixel);
    void cancel(int finger);
    void turnWheel(Vec2 pixel, Vec2 notches);  // to the right, and away from the player
    void backKey();                            // while the player writes, it only ends that

    // The game and its sounds stand still, and go on where they were.
    void rest();
    void goOn();

private:
    static constexpr double frame = 1.0 / 60;

    Vec2 onStage(Vec2 pixel) const;

    Engine& engine_;
    GameApplication& application_;
    Size pixels_;
    // Time that has passed but wasn't played yet. On a screen that refreshes 90 or 120 times a second it never comes so
    // close to a frame that a small delay would shift a step to the next picture.
    double owed_ = frame / 4;
    std::set<int> fingers_;
    bool pressed_ = false;  // since the last frame
    bool resting_ = false;
    std::vector<int> soundsBeforeRest_;
};
