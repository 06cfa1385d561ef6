/*
 * Holds a picture's pixels from painting to drawing. finish measures freshly painted pixels and
 * prepares them for scaling, on copies them to a renderer, and where they can be painted again the
 * copy in memory is then freed. Textures that have a renderer are kept in one shared set, through
 * which leave finds those that must give up their copy before the renderer goes.
 */
#include "engine/sdl/texture.h"

#include "engine/system.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <unordered_set>
#include <utility>

namespace {

constexpr std::uint32_t alphaBits = 0xff000000;

std::unordered_set<Texture*>& uploadedTextures() {
    static auto* const textures = new std::unordered_set<Texture*>;  // outlives every texture
    return *textures;
}

// The box around all visible pixels and their neighbours, which scaling mixes in.
SDL_Rect inkOf(SDL_Surface& surface) {
    // An inside-out box to begin with: if no row has a visible pixel, left stays at or beyond
    // right and the result is empty.
    int left = surface.w, right = 0, top = surface.h, bottom = 0;
    for (int y = 0; y < surface.h; ++y) {
        const auto pixels = pixelRow(surface, y);
        const auto visible = [](std::uint32_t pixel) { return (pixel & alphaBits) != 0; };
        const auto first = std::find_if(pixels.begin(), pixels.end(), visible);
        if (first == pixels.end()) continue;
        const auto last = std::find_if(pixels.rbegin(), pixels.rend(), visible);
        left = std::min(left, static_cast<int>(first - pixels.begin()));
        // The right end is exclusive. Visible pixels 3 to 6 in a row of 10 give 3 and 7, and with
        // the neighbours a box from 2 that is 6 wide.
        right = std::max(right, static_cast<int>(pixels.rend() - last));
        top = std::min(top, y);
        bottom = y + 1;
    }
    if (left >= right) return {};
    left = std::max(left - 1, 0);
    top = std::max(top - 1, 0);
    return {left, top, std::min(right + 1, surface.w) - left, std::min(bottom + 1, surface.h) - top};
}

// The longest stretch of each row that hides what is behind it.
std::vector<std::pair<float, float>> solidRows(SDL_Surface& surface, float scale) {
    std::vector<std::pair<float, float>> rows;
    const auto isSolid = [](std::uint32_t pixel) { return (pixel & alphaBits) == alphaBits; };
    for (int y = 0; y < surface.h; ++y) {
        const auto pixels = pixelRow(surface, y);
        // Empty at the start of the row, and it stays so for a row without opaque pixels. Of two
        // equally long stretches the first is kept.
        auto longest = std::pair(pixels.begin(), pixels.begin());
        for (auto from = pixels.begin(); from != pixels.end();) {
            from = std::find_if(from, pixels.end(), isSolid);
            const auto to = std::find_if_not(from, pixels.end(), isSolid);
            if (to - from > longest.second - longest.first) longest = {from, to};
            from = to;
        }
        rows.emplace_back(static_cast<float>(longest.first - pixels.begin()) * scale,
                          static_cast<float>(longest.second - pixels.begin()) * scale);
    }
    return rows;
}

// Scaling mixes neighbouring pixels. A clear pixel beside a visible one takes its colour, or every edge would darken.
void spreadColours(SDL_Surface& surface) {
    const auto take = [](std::uint32_t& pixel, std::uint32_t neighbour) {
        // The alpha stays 0, so the pixel still can't be seen and doesn't pass its colour on: the
        // colours spread by one pixel only.
        if ((pixel & alphaBits) == 0 && (neighbour & alphaBits) != 0) pixel = neighbour & ~alphaBits;
    };
    for (int y = 0; y < surface.h; ++y) {
        const auto pixels = pixelRow(surface, y);
        for (std::size_t x = 1; x < pixels.size(); ++x) {
            take(pixels[x], pixels[x - 1]);
            take(pixels[x - 1], pixels[x]);
        }
        if (y == 0) continue;
        const auto above = pixelRow(surface, y - 1);
        for (std::size_t x = 0; x < pixels.size(); ++x) {
            take(pixels[x], above[x]);
            take(above[x], pixels[x]);
        }
    }
}

}  // namespace

Texture::Texture(SDL_Surface* surface, Paint again) : paint_(std::move(again)) {
    if (surface) size_ = {static_cast<float>(surface->w), static_cast<float>(surface->h)};
    finish(Pixels(surface));
}

Texture::Texture(Size size, Paint paint) : size_(size), paint_(std::move(paint)) {}

Texture::~Texture() { drop(); }

void Texture::finish(Pixels surface) {
    // Set before the checks, so that a painter that gives nothing isn't asked again each time.
    painted_ = true;
    ink_ = {};
    solid_.clear();
    // The tests on alpha and pixelRow rely on this format.
    if (surface && surface->format->format != SDL_PIXELFORMAT_ARGB8888) {
        surface.reset(SDL_ConvertSurfaceFormat(surface.get(), SDL_PIXELFORMAT_ARGB8888, 0));
    }
    if (!surface) return;
    const SDL_Rect ink = inkOf(*surface);
    if (SDL_RectEmpty(&ink)) return;  // nothing will ever show, so nothing is kept
    // From pixels to the units of the size: 800 pixels for a width of 400 give 0.5.
    const float scaleX = size_.width / static_cast<float>(surface->w);
    const float scaleY = size_.height / static_cast<float>(surface->h);
    ink_ = {{static_cast<float>(ink.x) * scaleX, static_cast<float>(ink.y) * scaleY},
            {static_cast<float>(ink.w) * scaleX, static_cast<float>(ink.h) * scaleY}};
    constexpr float large = 400;  // less fills no screen
    if (size_.width >= large) solid_ = solidRows(*surface, scaleX);
    spreadColours(*surface);
    surface_ = std::move(surface);
}

SDL_Surface* Texture::surface() {
    // ink comes first because it paints a picture that was never painted. Pixels that on has freed
    // since are made anew; that happens only where there is a painter.
    if (!ink().empty() && !surface_) finish(Pixels(paint_()));
    return surface_.get();
}

Rect Texture::ink() {
    if (!painted_) finish(Pixels(paint_()));
    return ink_;
}

bool Texture::isSolid(const Rect& part) {
    if (ink().empty() || solid_.empty() || part.empty()) return false;
    // Rows for each unit of height: 600 rows for a height of 300 give 2, so a part from 10 to 20
    // tests rows 20 to 39. The part must lie within the picture.
    const float rows = static_cast<float>(solid_.size()) / size_.height;
    const auto begin = solid_.begin() + std::lround(part.origin.y * rows);
    const auto end = solid_.begin() + std::lround(part.maxY() * rows);
    constexpr float rounding = 0.01f;
    return std::all_of(begin, end, [&](const auto& row) {
        return row.first <= part.origin.x + rounding && row.second >= part.maxX() - rounding;
    });
}

SDL_Texture* Texture::on(SDL_Renderer* renderer) {
    // Also returns the null of a failed upload, so one renderer isn't asked, and the log isn't
    // written, at each frame.
    if (renderer == renderer_) return uploaded_;
    drop();
    if (!surface()) return nullptr;
    renderer_ = renderer;
    uploadedTextures().insert(this);
    uploaded_ = SDL_CreateTextureFromSurface(renderer, surface_.get());
    if (uploaded_)
        SDL_SetTextureScaleMode(uploaded_, SDL_ScaleModeLinear);
    else
        logLine("A picture of %d x %d pixels can't be shown: %s", surface_->w, surface_->h, SDL_GetError());
    if (paint_) surface_.reset();  // or the largest sheets would be in memory twice
    return uploaded_;
}

void Texture::letGo() {
    // Without a painter the pixels could never come back.
    if (!paint_) return;
    drop();
    surface_.reset();
    painted_ = false;
}

// Must run while the renderer still lives, since its copy is destroyed here. The pixels in memory
// stay.
void Texture::drop() {
    if (!renderer_) return;
    if (uploaded_) SDL_DestroyTexture(uploaded_);
    uploaded_ = nullptr;
    renderer_ = nullptr;
    uploadedTextures().erase(this);
}

void Texture::leave(SDL_Renderer* renderer) {
    // A copy, because drop takes each texture out of the shared set, which would break a loop over
    // that set itself.
    const auto textures = uploadedTextures();
    for (Texture* texture : textures) {
        if (texture->renderer_ == renderer) texture->drop();
    }
}
