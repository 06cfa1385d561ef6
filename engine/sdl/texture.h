#pragma once

#include "engine/geometry.h"
#include "engine/sdl/surface.h"

#include <SDL.h>

#include <functional>
#include <memory>
#include <utility>
#include <vector>

// Pixels in memory, which move to the screen's memory the first time a renderer draws them. So pictures and texts can
// be made, and measured, without any window.
class Texture {
public:
    using Paint = std::function<SDL_Surface*()>;

    // Takes the surface over. `again` makes the same once more; without it the pixels stay here, too.
    explicit Texture(SDL_Surface*, Paint again = {});
    // Of a size that is known before anything is painted; `paint` makes the pixels the first time they are needed.
    Texture(Size, Paint paint);
    ~Texture();
    Texture(const Texture&) = delete;
    Texture& operator=(const Texture&) = delete;

    Size size() const { return size_; }
    SDL_Surface* surface();  // 32 bits a pixel, alpha first
    // What isn't clear all through, measured as the size is, from the top left.
    Rect ink();
    // Whether nothing behind a large part of it can be seen, measured in the same way. False for a small one.
    bool isSolid(const Rect& part);
    // Null when there are no pixels, or the renderer can't take them.
    SDL_Texture* on(SDL_Renderer*);
    // Frees the pixels until they are needed again, if it knows how to make them.
    void letGo();
    // To be called before a renderer goes: what was copied to it goes with it.
    static void leave(SDL_Renderer*);

private:
    void finish(Pixels);
    void drop();

    Size size_;
    Paint paint_;
    bool painted_ = false;
    Pixels surface_;
    Rect ink_;
    std::vector<std::pair<float, float>> solid_;  // from where to where each row hides what is behind; if it is large
    SDL_Renderer* renderer_ = nullptr;
    SDL_Texture* uploaded_ = nullptr;
};
