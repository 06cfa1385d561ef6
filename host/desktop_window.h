#pragma once

#include "engine/engine.h"
#include "engine/sdl/sdl_canvas.h"
#include "foundation/app/application.h"

#include <memory>
#include <optional>
#include <vector>

// The game on a desktop: the mouse is the player's finger, Escape the back key, and the game rests while another window
// is in front.
class DesktopWindow {
public:
    // Without a size it is as large as the screen comfortably shows. Throws where there is no screen.
    explicit DesktopWindow(std::optional<Size> pixels);
    ~DesktopWindow();

    Size size() const;
    // Plays until the window is closed.
    void run(Engine&, GameApplication&);
    void close() { open_ = false; }

private:
    struct Destroy {
        void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
        void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
    };

    void hear(const SDL_Event&, GameApplication&);
    void hearKey(SDL_Keycode, bool heldDown);
    void rest(GameApplication&);
    void goOn(GameApplication&);
    Vec2 onStage(int x, int y) const;

    std::unique_ptr<SDL_Window, Destroy> window_;
    std::unique_ptr<SDL_Renderer, Destroy> renderer_;
    bool open_ = false;
    bool pressed_ = false;
    bool resting_ = false;
    std::vector<int> soundsBeforeRest_;
};
