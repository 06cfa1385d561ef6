#pragma once

#include "engine/sdl/sdl_canvas.h"
#include "host/device.h"

#include <memory>
#include <optional>

// The game on a desktop: the mouse is the player's finger, Escape the back key, and the game rests while another window
// is in front.
class DesktopWindow {
public:
    // Without a size it is as large as the screen comfortably shows. Throws where there is no screen.
    explicit DesktopWindow(std::optional<Size> pixels);
    ~DesktopWindow();

    Size size() const;
    // Plays until the window is closed.
    void run(Device&);
    void close() { open_ = false; }

private:
    struct Destroy {
        void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
        void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
    };

    void hear(const SDL_Event&, Device&);

    std::unique_ptr<SDL_Window, Destroy> window_;
    std::unique_ptr<SDL_Renderer, Destroy> renderer_;
    bool open_ = false;
};
