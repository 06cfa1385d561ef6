/*
 * Draws a stage through an SDL renderer, gathering textured triangles in batch_ and sending them
 * off in flush(). show() first sets visible_ and toPixels_, on which the drawing calls rely, then
 * lets the stage draw itself. A clip takes three calls in order: beginClip() makes the batch
 * gather a stencil, clipContent() stores that stencil and opens the way for the content, and
 * endClip() puts back the pixels the content must not cover. Clips nest as a stack in clippings_,
 * each remembering the visible_ to return to.
 */
#include "engine/sdl/sdl_canvas.h"

#include "engine/sdl/texture.h"
#include "engine/stage.h"

#include <SDL_image.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>
#include <utility>

namespace {

// The whole pixels around the corners, as far as they lie in `limit`; those at the edge count when the corners' box
// reaches so far into them. Corners without a sensible place lie nowhere.
SDL_Rect pixelsAround(std::span<const SDL_Vertex> corners, const SDL_Rect& limit, float reach = 0) {
    const auto limitLeft = static_cast<float>(limit.x), limitRight = static_cast<float>(limit.x + limit.w);
    const auto limitTop = static_cast<float>(limit.y), limitBottom = static_cast<float>(limit.y + limit.h);
    // Starts inside out, so that no corners at all give a negative width and thus an empty box.
    float left = limitRight, top = limitBottom, right = limitLeft, bottom = limitTop;
    for (const SDL_Vertex& corner : corners) {
        const auto [x, y] = corner.position;
        // Turning such a number into an int would be undefined; for the same reason the edges are
        // held to the limit before they are cast below.
        if (!std::isfinite(x) || !std::isfinite(y)) return {};
        left = std::min(left, x);
        top = std::min(top, y);
        right = std::max(right, x);
        bottom = std::max(bottom, y);
    }
    // From 10.6 to 20.4 this gives pixels 10 to 20, a width of 11. With a reach of 0.5 it gives 11
    // to 19, a width of 9, leaving out edge pixels whose middle is not covered.
    const int x = static_cast<int>(std::floor(std::max(left + reach, limitLeft)));
    const int y = static_cast<int>(std::floor(std::max(top + reach, limitTop)));
    const int width = static_cast<int>(std::ceil(std::min(right - reach, limitRight))) - x;
    const int height = static_cast<int>(std::ceil(std::min(bottom - reach, limitBottom))) - y;
    return width > 0 && height > 0 ? SDL_Rect{x, y, width, height} : SDL_Rect{};
}

// A picture's four corners, or those of the two triangles that make a box.
bool areOfUprightBox(std::span<const SDL_Vertex> corners) {
    if (corners.size() != 4 && corners.size() != 6) return false;
    // Each corner must lie exactly on the lowest or the highest value of the axis, so a box turned
    // even slightly fails.
    const auto atSides = [&](float SDL_FPoint::*side) {
        const auto place = [=](const SDL_Vertex& corner) { return corner.position.*side; };
        const auto [low, high] = std::ranges::minmax(corners, {}, place);
        return std::ranges::all_of(
            corners, [&](float at) { return at == place(low) || at == place(high); }, place);
    };
    return atSides(&SDL_FPoint::x) && atSides(&SDL_FPoint::y);
}

}  // namespace

SdlCanvas::SdlCanvas(SDL_Renderer* renderer) : renderer_(renderer) {}

SdlCanvas::SdlCanvas(int width, int height)
    : memory_(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGB888)) {
    renderer_ = SDL_CreateSoftwareRenderer(memory_.get());
}

SdlCanvas::~SdlCanvas() {
    Texture::leave(renderer_);
    // Only a renderer made here for memory_ is destroyed; one handed in stays its owner's. The
    // surface is a member and so outlives the renderer drawing on it.
    if (memory_) SDL_DestroyRenderer(renderer_);
}

SDL_Rect SdlCanvas::place(const Stage& stage) const {
    int width = 0, height = 0;
    SDL_GetRendererOutputSize(renderer_, &width, &height);
    const auto [across, upright] = stage.size();
    // The smaller scale shows the whole stage, centred. A stage of 1024 by 768 on 1920 by 1080
    // pixels is scaled by 1.40625 to 1440 by 1080, with 240 pixels free on either side.
    const float scale = std::min(static_cast<float>(width) / across, static_cast<float>(height) / upright);
    const int shownWidth = static_cast<int>(std::lround(across * scale));
    const int shownHeight = static_cast<int>(std::lround(upright * scale));
    return {(width - shownWidth) / 2, (height - shownHeight) / 2, shownWidth, shownHeight};
}

void SdlCanvas::show(Stage& stage) {
    visible_ = place(stage);
    // Taken from the rounded box rather than from place()'s scale, so that the stage fills
    // visible_ exactly.
    const float across = static_cast<float>(visible_.w) / stage.size().width;
    const float upright = static_cast<float>(visible_.h) / stage.size().height;
    // Turns the y axis over: stage height 0 lands on the lower edge of visible_, the full height
    // on its upper edge.
    toPixels_ = {across, 0, 0, -upright, static_cast<float>(visible_.x), static_cast<float>(visible_.y + visible_.h)};

    SDL_RenderSetClipRect(renderer_, nullptr);
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    SDL_RenderClear(renderer_);
    stage.draw(*this);
    flush();
    // Drops the shapes that no clip used in this frame and clears the mark on the others, so each
    // has to be used again to stay.
    std::erase_if(shapes_, [](Shape& shape) { return !std::exchange(shape.used, false); });
    if (memory_)
        SDL_RenderFlush(renderer_);
    else
        SDL_RenderPresent(renderer_);
}

bool SdlCanvas::savePng(const std::string& file) const {
    SDL_RWops* const disk = SDL_RWFromFile(file.c_str(), "wb");
    if (!disk) return false;
    // A canvas in memory is saved whole from its own surface; otherwise only the stage's part is
    // read back.
    const Pixels copy = memory_ ? nullptr : read(visible_);
    const bool isWhole = IMG_SavePNG_RW(memory_ ? memory_.get() : copy.get(), disk, 0) == 0;
    return SDL_RWclose(disk) == 0 && isWhole;  // only now is the last of it written
}

// `pixels` must have room for visible_.w * visible_.h * 4 bytes, with no gap between rows.
void SdlCanvas::copyFrame(void* pixels) const {
    SDL_RenderReadPixels(renderer_, &visible_, SDL_PIXELFORMAT_ARGB8888, pixels, visible_.w * 4);
}

void SdlCanvas::picture(const Picture& picture, Rect where, Colour colour, Blend blend, bool flipX, bool flipY) {
    if (!picture.texture || picture.size.width <= 0 || picture.size.height <= 0) return;
    // In a stencil even a clear picture is gathered, because clipContent() takes the clip's area
    // from the corners.
    if (colour.a == 0 && !inStencil_) return;

    const float scaleX = where.size.width / picture.size.width * (flipX ? -1.0f : 1.0f);
    const float scaleY = where.size.height / picture.size.height * (flipY ? -1.0f : 1.0f);
    // A flipped picture starts at the far edge and runs back. At x 100 with width 50, a picture 25
    // wide gets scale -2 and corner 150, so its x of 25 lands on 100.
    const Vec2 corner{flipX ? where.maxX() : where.origin.x, flipY ? where.maxY() : where.origin.y};
    const Affine intoPlace{scaleX, 0, 0, scaleY, corner.x, corner.y};
    // Read from right to left: texture to picture, picture to its place, then to the stage, then
    // to pixels.
    const Affine toPixels = toPixels_ * place_ * intoPlace * picture.fromTexture();
    const Size whole = picture.texture->size();
    const auto quad = [&](const Rect& area) {
        const auto vertex = [&](float x, float y) -> SDL_Vertex {
            const Vec2 at = toPixels.apply({x, y});
            return {{at.x, at.y}, {colour.r, colour.g, colour.b, colour.a}, {x / whole.width, y / whole.height}};
        };
        return std::array{vertex(area.origin.x, area.origin.y), vertex(area.maxX(), area.origin.y),
                          vertex(area.maxX(), area.maxY()), vertex(area.origin.x, area.maxY())};
    };

    auto corners = quad(picture.area);
    // A stencil is neither skipped nor trimmed to its ink, as its full corners decide the clip's
    // area and whether it is an upright box.
    if (!inStencil_) {
        const SDL_Rect shown = pixelsAround(corners, visible_);
        if (SDL_RectEmpty(&shown)) return;
        // Many layers of a station are nearly all clear; only what shows is worth drawing.
        const Rect ink = picture.area.overlap(picture.texture->ink());
        if (ink.empty()) return;
        if (ink != picture.area) corners = quad(ink);
    }
    batch_.addQuad(picture.texture, blend, corners);
}

bool SdlCanvas::isSolid(const Picture& picture) {
    constexpr float rounding = 0.01f;
    const auto [width, height] = picture.kept().size;
    // Whatever is not kept cannot be solid, so the kept part must span the picture, give or take
    // rounding: of 100 points, 99.995 pass and 99.9 do not.
    const bool isWhole = width > picture.size.width - rounding && height > picture.size.height - rounding;
    return picture.texture && isWhole && picture.texture->isSolid(picture.area);
}

void SdlCanvas::triangles(Texture* texture, std::span<const Corner> corners, Blend blend) {
    std::vector<SDL_Vertex> vertices;
    vertices.reserve(corners.size());
    for (const Corner& corner : corners) {
        // Unlike picture(), this leaves out place_: the corners are taken as points of the stage
        // already.
        const Vec2 at = toPixels_.apply(corner.at);
        const auto [r, g, b, a] = corner.colour;
        vertices.push_back({{at.x, at.y}, {r, g, b, a}, {corner.texture.x, corner.texture.y}});
    }
    const SDL_Rect shown = pixelsAround(vertices, visible_);
    if (inStencil_ || !SDL_RectEmpty(&shown)) batch_.addTriangles(texture, blend, vertices);
}

void SdlCanvas::flush() {
    if (batch_.empty()) return;
    // Runs from the outermost clip inwards, before the batch is drawn, as start() must read the
    // screen without the content. A clip in which nothing is drawn is never started and costs no
    // reading.
    for (Clipping& clipping : clippings_) {
        if (!clipping.started) start(clipping);
    }
    // Set after the clips have started, since start() may switch render targets.
    SDL_RenderSetClipRect(renderer_, &visible_);
    batch_.draw(renderer_);
    batch_.clear();
}

void SdlCanvas::beginClip() {
    if (inStencil_) {
        // A clip within a stencil is only counted, and what it draws joins the outer stencil. The
        // count falls in endClip(), so that its clipContent() is passed over as well.
        ++ignoredClips_;
        return;
    }
    // What came before must be drawn now, or it would become part of the stencil.
    flush();
    inStencil_ = true;
}

void SdlCanvas::clipContent(float alphaThreshold, bool inverted) {
    if (ignoredClips_ > 0) return;
    inStencil_ = false;
    // The window of a scroll view, whose content needs no more than not to be drawn beside it.
    const bool plain = !inverted && alphaThreshold >= 1 && areOfUprightBox(batch_.corners());
    const SDL_Rect area = pixelsAround(batch_.corners(), visible_, plain ? 0.5f : 0);
    // Moving the batch out leaves an empty one for the content, so the corners had to be examined
    // first. visible_ is stored here before it is narrowed below; an inverted clip does not narrow
    // it, as its content lies outside the stencil.
    clippings_.push_back({std::exchange(batch_, {}), alphaThreshold, inverted, area, visible_, plain});
    if (!inverted) visible_ = area;
}

// The content is drawn as if there were no stencil. What it must not cover is remembered here, before the first of it
// is drawn, and laid over it again by endClip(); any renderer can do that.
void SdlCanvas::start(Clipping& clipping) {
    clipping.started = true;
    // `covered` stays null then, and endClip() has nothing to lay back.
    if (SDL_RectEmpty(&clipping.area)) return;
    SDL_Surface& shape = shapeOf(clipping);
    clipping.covered = read(clipping.area);

    // A threshold of 1 or more becomes 0.5, and one below 0 becomes 0.
    const float threshold = clipping.alphaThreshold < 1 ? std::max(clipping.alphaThreshold, 0.0f) : 0.5f;
    const auto mostClear = static_cast<std::uint32_t>(threshold * 255);
    for (int y = 0; y < clipping.area.h; ++y) {
        const auto covered = pixelRow(*clipping.covered, y);
        const auto light = pixelRow(shape, y);
        for (std::size_t x = 0; x < covered.size(); ++x) {
            // The darker the shape, the more opaque the stencil was. With a threshold of 0.1,
            // mostClear is 25: a light of 200 gives 55 and is inside, 240 gives 15 and is not.
            const bool inside = 0xff - (light[x] & 0xff) > mostClear;
            // Opaque pixels will hide the content again: those outside the stencil, or those
            // inside when inverted. Clear ones let it show.
            covered[x] = (covered[x] & 0xffffff) | (inside == clipping.inverted ? 0xff000000 : 0);
        }
    }
}

// The stencil in black on white: not every renderer keeps the alpha of what is drawn on a texture.
SDL_Surface& SdlCanvas::shapeOf(Clipping& clipping) {
    const SDL_Rect& area = clipping.area;
    Batch& stencil = clipping.stencil;
    // Moves the stencil to the corner of a texture as large as the area. Being compared after that
    // move, it can match a shape kept from another place on the screen.
    stencil.turnIntoShape({-static_cast<float>(area.x), -static_cast<float>(area.y)}, clipping.alphaThreshold >= 1);
    const auto known = std::ranges::find_if(shapes_, [&](const Shape& shape) {
        return shape.pixels->w == area.w && shape.pixels->h == area.h && shape.stencil == stencil;
    });
    if (known != shapes_.end()) {
        known->used = true;
        return *known->pixels;
    }

    SDL_Texture* const paper =
        SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, area.w, area.h);
    SDL_SetRenderTarget(renderer_, paper);
    SDL_SetRenderDrawColor(renderer_, 255, 255, 255, 255);
    SDL_RenderClear(renderer_);
    stencil.draw(renderer_);
    // Reads from the current target, so it has to come before the renderer is turned back to the
    // screen.
    Pixels pixels = read({0, 0, area.w, area.h});
    SDL_SetRenderTarget(renderer_, nullptr);
    SDL_DestroyTexture(paper);
    shapes_.push_back({std::move(stencil), std::move(pixels)});
    // The surface is held by pointer, so this reference stays good when shapes_ grows.
    return *shapes_.back().pixels;
}

Pixels SdlCanvas::read(const SDL_Rect& area) const {
    Pixels pixels(SDL_CreateRGBSurfaceWithFormat(0, area.w, area.h, 32, SDL_PIXELFORMAT_ARGB8888));
    SDL_RenderReadPixels(renderer_, &area, SDL_PIXELFORMAT_ARGB8888, pixels->pixels, pixels->pitch);
    return pixels;
}

void SdlCanvas::endClip() {
    if (ignoredClips_ > 0) {
        --ignoredClips_;
        return;
    }
    // The content is drawn while its clip is still on the stack and visible_ still narrowed.
    flush();
    const Clipping& clipping = clippings_.back();
    if (clipping.covered) {
        SDL_Texture* const covered = SDL_CreateTextureFromSurface(renderer_, clipping.covered.get());
        SDL_RenderSetClipRect(renderer_, &clipping.area);
        // The alpha set in start() decides here: opaque pixels replace the content, clear ones
        // leave it.
        SDL_RenderCopy(renderer_, covered, nullptr, &clipping.area);
        SDL_DestroyTexture(covered);
    }
    // Must come before pop_back(), which destroys what `clipping` refers to.
    visible_ = clipping.outside;
    clippings_.pop_back();
}
