#pragma once

#include "engine/sdl/texture.h"
#include "engine/sprite.h"

#include <SDL.h>

#include <memory>
#include <span>
#include <vector>

// Pictures and triangles on their way to the screen. What comes one after the other from one texture goes to SDL in
// one piece.
class Batch {
public:
    // Four corners in pixels, as they lie in the texture: top left, top right, bottom right, bottom left.
    void addQuad(const std::shared_ptr<Texture>&, Blend, std::span<const SDL_Vertex, 4>);
    // The texture, if any, must live until the batch is drawn.
    void addTriangles(Texture*, Blend, std::span<const SDL_Vertex>);

    bool empty() const { return runs_.empty(); }
    std::span<const SDL_Vertex> corners() const { return corners_; }
    void draw(SDL_Renderer*) const;
    void clear();

    // Moves everything by some pixels and makes it opaque and black; `whole` drops the textures too.
    void turnIntoShape(SDL_FPoint move, bool whole);
    bool operator==(const Batch&) const;

private:
    struct Run {
        std::shared_ptr<Texture> kept;  // a picture may be gone before it is drawn
        Texture* texture;
        Blend blend;
        bool quads;
        std::size_t first;
        std::size_t count;

        bool operator==(const Run&) const = default;
    };

    Run& runFor(Texture*, Blend, bool quads);
    void add(Run&, std::span<const SDL_Vertex>);

    std::vector<Run> runs_;
    std::vector<SDL_Vertex> corners_;
};
