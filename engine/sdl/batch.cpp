/*
 * Collects corners in one list and divides it into runs that share texture, blend mode and kind,
 * so SDL gets few large calls in the order things were added. runFor decides whether new corners
 * join the last run, and add appends them. draw walks the runs; on a software renderer it copies
 * textured quads one by one instead of drawing triangles. Drawing changes nothing in the batch, so
 * it can be repeated, compared with another or turned into a black shape until clear empties it.
 */
#include "engine/sdl/batch.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <numbers>

namespace {

constexpr float degreesPerRadian = 180 / std::numbers::pi_v<float>;

int rounded(float value) { return static_cast<int>(std::lround(value)); }

SDL_BlendMode modeOf(Blend blend) { return blend == Blend::Add ? SDL_BLENDMODE_ADD : SDL_BLENDMODE_BLEND; }

void drawQuads(SDL_Renderer* renderer, SDL_Texture* texture, std::span<const SDL_Vertex> corners) {
    // The pattern depends only on a quad's position, so the list is kept between calls and only
    // grows. Eight corners need 12 indices, the second six being 4, 5, 6, 4, 6, 7. All calls share
    // it, so drawing has to stay on one thread.
    static std::vector<int> indices;  // of the two triangles that make each quad
    const std::size_t count = corners.size() / 4 * 6;
    while (indices.size() < count) {
        const int first = static_cast<int>(indices.size() / 6 * 4);
        indices.insert(indices.end(), {first, first + 1, first + 2, first, first + 2, first + 3});
    }
    // Passes count, not the size of the list, which may be longer from an earlier, larger run.
    SDL_RenderGeometry(renderer, texture, corners.data(), static_cast<int>(corners.size()), indices.data(),
                       static_cast<int>(count));
}

SDL_Rect pixelsOf(std::span<const SDL_Vertex, 4> quad, SDL_Texture* texture) {
    int width = 0, height = 0;
    SDL_QueryTexture(texture, nullptr, nullptr, &width, &height);
    const auto [left, top] = quad[0].tex_coord;
    const auto [right, bottom] = quad[2].tex_coord;
    // Both edges are rounded and then subtracted, so areas that touch in the sheet still touch in
    // whole pixels. At 256 pixels, 0.25 to 0.5 gives x 64 and width 64.
    const int x = rounded(left * static_cast<float>(width)), y = rounded(top * static_cast<float>(height));
    return {x, y, std::max(rounded(right * static_cast<float>(width)) - x, 1),
            std::max(rounded(bottom * static_cast<float>(height)) - y, 1)};
}

// Without a graphics card SDL draws triangles roughly, but copies pictures smoothly, also turned ones.
void copyQuad(SDL_Renderer* renderer, SDL_Texture* texture, std::span<const SDL_Vertex, 4> quad) {
    const auto [x, y] = quad[0].position;
    const Vec2 across{quad[1].position.x - x, quad[1].position.y - y};
    const Vec2 down{quad[3].position.x - x, quad[3].position.y - y};
    const float width = across.length(), height = down.length();
    // The dot product is width * height * cosine of the angle, so about one degree off a right
    // angle is let through. SDL_RenderCopyEx can only turn and mirror a rectangle; anything more
    // slanted goes to the triangles.
    const bool skewed = std::abs(across.x * down.x + across.y * down.y) > 0.02f * width * height;
    if (skewed) return drawQuads(renderer, texture, quad);

    const SDL_Rect from = pixelsOf(quad, texture);
    const SDL_Color colour = quad[0].color;
    // Only the first corner's colour counts here. It stays set on the texture, but
    // SDL_RenderGeometry ignores it and the next copy sets its own.
    SDL_SetTextureColorMod(texture, colour.r, colour.g, colour.b);
    SDL_SetTextureAlphaMod(texture, colour.a);

    // From edge to edge, so that neighbours touch without a gap, however the picture lies in its sheet.
    const auto none = [](float length) { return std::abs(length) < 0.01f; };
    const bool level = none(across.y) && none(down.x), quarterTurn = none(across.x) && none(down.y);
    if (level || quarterTurn) {
        const auto [left, right] = std::minmax({rounded(x), rounded(quad[2].position.x)});
        const auto [top, bottom] = std::minmax({rounded(y), rounded(quad[2].position.y)});
        // Measured along the picture's own sides. After a quarter turn clockwise, across points
        // down and down points left; the opposite signs mean mirrored. A turn by 270 degrees thus
        // becomes 90 degrees with both flips.
        const bool flipX = (level ? across.x : across.y) < 0, flipY = (level ? down.y : -down.x) < 0;
        const int flip = (flipX ? SDL_FLIP_HORIZONTAL : 0) | (flipY ? SDL_FLIP_VERTICAL : 0);
        // Turned around the corner that comes to lie at the upper right.
        const SDL_Rect to =
            level ? SDL_Rect{left, top, right - left, bottom - top} : SDL_Rect{right, top, bottom - top, right - left};
        // For left 10, right 30, top 0 and bottom 50 the rectangle is {30, 0, 50, 20}; turned by
        // 90 degrees around its own upper left corner, it covers 10 to 30 and 0 to 50.
        const SDL_Point corner{0, 0};
        SDL_RenderCopyEx(renderer, texture, &from, &to, level ? 0 : 90, &corner, SDL_RendererFlip(flip));
        return;
    }
    // A negative cross product means that down lies on the wrong side of across. The angle follows
    // across, so a vertical flip puts down right.
    const bool mirrored = across.x * down.y < across.y * down.x;
    const Vec2 middle{x + (across.x + down.x) / 2, y + (across.y + down.y) / 2};
    const SDL_Rect to{rounded(middle.x - width / 2), rounded(middle.y - height / 2), rounded(width), rounded(height)};
    SDL_RenderCopyEx(renderer, texture, &from, &to, std::atan2(across.y, across.x) * degreesPerRadian, nullptr,
                     mirrored ? SDL_FLIP_VERTICAL : SDL_FLIP_NONE);
}

}  // namespace

Batch::Run& Batch::runFor(Texture* texture, Blend blend, bool quads) {
    // Looks at the last run only, since joining an earlier one would change what covers what.
    const bool fits =
        !runs_.empty() && runs_.back().texture == texture && runs_.back().blend == blend && runs_.back().quads == quads;
    if (!fits) runs_.push_back({nullptr, texture, blend, quads, corners_.size(), 0});
    return runs_.back();
}

void Batch::addQuad(const std::shared_ptr<Texture>& texture, Blend blend, std::span<const SDL_Vertex, 4> corners) {
    Run& run = runFor(texture.get(), blend, true);
    // One owner for each run is enough, as all its quads share the texture. Runs from addTriangles
    // keep none.
    if (!run.kept) run.kept = texture;
    add(run, corners);
}

void Batch::addTriangles(Texture* texture, Blend blend, std::span<const SDL_Vertex> corners) {
    add(runFor(texture, blend, false), corners);
}

void Batch::add(Run& run, std::span<const SDL_Vertex> corners) {
    run.count += corners.size();
    for (SDL_Vertex corner : corners) {
        // SDL refuses everything at once if a rounding error takes one corner out of the texture.
        corner.tex_coord.x = std::clamp(corner.tex_coord.x, 0.0f, 1.0f);
        corner.tex_coord.y = std::clamp(corner.tex_coord.y, 0.0f, 1.0f);
        corners_.push_back(corner);
    }
}

void Batch::draw(SDL_Renderer* renderer) const {
    SDL_RendererInfo info{};
    SDL_GetRendererInfo(renderer, &info);
    const bool software = (info.flags & SDL_RENDERER_SOFTWARE) != 0;

    for (const Run& run : runs_) {
        SDL_Texture* const texture = run.texture ? run.texture->on(renderer) : nullptr;
        // Without its texture the run would come out as plain coloured areas, so it is left out.
        if (run.texture && !texture) continue;
        if (texture) SDL_SetTextureBlendMode(texture, modeOf(run.blend));
        // SDL takes the blend mode from here for runs that have no texture.
        SDL_SetRenderDrawBlendMode(renderer, modeOf(run.blend));

        const auto corners = std::span(corners_).subspan(run.first, run.count);
        if (software && run.quads && texture) {
            // Quad runs are filled by addQuad alone, four corners at a time, so the last step has
            // a full quad too.
            for (std::size_t i = 0; i < corners.size(); i += 4)
                copyQuad(renderer, texture, corners.subspan(i).first<4>());
        } else if (run.quads) {
            drawQuads(renderer, texture, corners);
        } else {
            SDL_RenderGeometry(renderer, texture, corners.data(), static_cast<int>(corners.size()), nullptr, 0);
        }
    }
}

void Batch::clear() {
    runs_.clear();
    corners_.clear();
}

void Batch::turnIntoShape(SDL_FPoint move, bool whole) {
    for (SDL_Vertex& corner : corners_) {
        corner.position.x += move.x;
        corner.position.y += move.y;
        corner.color = {0, 0, 0, 255};
    }
    for (Run& run : runs_) {
        run.blend = Blend::Normal;
        // If the texture stays, its transparent parts still shape the outline; without it the full
        // triangles turn black. kept is not touched and still counts when batches are compared.
        if (whole) run.texture = nullptr;
    }
}

bool Batch::operator==(const Batch& other) const {
    // Compares bit by bit, which works as SDL_Vertex has no padding. The smallest move makes a
    // difference, and textures are compared by address.
    return runs_ == other.runs_ && corners_.size() == other.corners_.size() &&
           std::memcmp(corners_.data(), other.corners_.data(), corners_.size() * sizeof(SDL_Vertex)) == 0;
}
