#pragma once

#include "engine/node.h"

#include <functional>
#include <memory>
#include <optional>

class Canvas;

// The one running game: it shows a scene, moves everything on it, and hands it touches and the back key.
// It knows no clock: step() moves the game by the seconds it is told, so that a test plays a level in a moment.
class Stage {
public:
    Stage();
    ~Stage();

    Size size() const;
    void setSize(Size);

    Scene* scene() const;
    // The new scene takes over at the start of the next step (at once when there is none yet or nothing is being
    // stepped).
    void show(std::unique_ptr<Scene>);
    // The old scene fades to `through`, the new one out of it. Until that is over nobody hears of touches and keys.
    void fadeTo(std::unique_ptr<Scene>, float seconds, Colour through = {0, 0, 0, 255});

    void step(float seconds);
    void draw(Canvas&);
    float seconds() const;  // game time since the start, without pauses

    // While the app is in the background. Work given to everyStep goes on.
    void pause();
    void resume();
    bool paused() const;
    // Runs at the start of every step, also while paused, independent of any scene.
    void everyStep(std::function<void()>);

    void touchBegan(int finger, Vec2 at);
    void touchMoved(int finger, Vec2 at);
    void touchEnded(int finger, Vec2 at);
    void touchCancelled(int finger);
    // For whatever covers the screen: a finger that rests on a button below must not press it when it is lifted.
    void cancelTouches();
    void backKey();

private:
    struct State;  // engine/stage_state.h
    class Painter;
    std::unique_ptr<State> state_;
};
