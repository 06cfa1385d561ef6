#pragma once

#include "engine/sdl/sdl_canvas.h"
#include "host/device.h"

#include <memory>
#include <optional>
#include <string>

// The game on a desktop: the mouse is the player's finger, Escape the back key, F11 fills the screen, and the game
// rests while another window is in front.
class DesktopWindow {
public:
    // Without a size it is as large as the screen comfortably shows. Throws where there is no screen.
    explicit DesktopWindow(std::optional<Size> pixels, const std::string& title = "");
    ~DesktopWindow();

    // The game's screen as it was made. The window may take another size since; the game keeps its shape in it.
    Size size() const { return size_; }
    // Plays until the window is closed.
    void run(Device&);
    void close() { open_ = false; }

private:
    struct Destroy {
        void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
        void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
    };

    void hear(const SDL_Event&, Device&);
    void hearKey(const SDL_KeyboardEvent&, Device&);
    Vec2 pixel(int x, int y) const;  // of the game's screen
    bool isOnGame(int x, int y) const;

    std::unique_ptr<SDL_Window, Destroy> window_;
    std::unique_ptr<SDL_Renderer, Destroy> renderer_;
    Size size_;
    SDL_Rect shown_{};  // where the game lies in the window
    bool open_ = false;
    bool stale_ = false;  // what the window shows must be drawn anew
};
