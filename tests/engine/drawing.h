/*
 * Lets tests draw the engine's stage into memory with SDL's software renderer and read the colours
 * back. A test builds pictures from plain surfaces, changes the scene, calls look and then asks
 * for points. Stage and screen are both 200 by 100, so one stage unit is one pixel. Surface,
 * renderer and canvas each rest on the one before, which fixes the order in which they are made
 * and destroyed.
 */
#pragma once

#include "engine/canvas.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/sdl/texture.h"
#include "tests/support/game.h"

#include <optional>
#include <ostream>

// The plus turns each byte into an int, or the stream would print it as a character.
inline void PrintTo(Colour c, std::ostream* out) { *out << '(' << +c.r << ' ' << +c.g << ' ' << +c.b << ')'; }

constexpr Colour black{0, 0, 0, 255}, white{255, 255, 255, 255}, red{255, 0, 0, 255}, green{0, 255, 0, 255},
    blue{0, 0, 255, 255}, yellow{255, 255, 0, 255};

// By a quarter, clockwise.
inline Pixels turned(SDL_Surface& picture) {
    Pixels result(SDL_CreateRGBSurfaceWithFormat(0, picture.h, picture.w, 32, SDL_PIXELFORMAT_ARGB8888));
    for (int y = 0; y < picture.h; ++y) {
        const auto row = pixelRow(picture, y);
        // The top row becomes the rightmost column: in a picture 2 high, row 0 goes to column 1
        // and row 1 to column 0.
        const auto column = static_cast<std::size_t>(picture.h - 1 - y);
        for (int x = 0; x < picture.w; ++x) pixelRow(*result, x)[column] = row[static_cast<std::size_t>(x)];
    }
    return result;
}

// A small stage, on black, of which a test looks at single points.
class DrawingTest : public GameTest {
protected:
    DrawingTest() { engine.stage.setSize({200, 100}); }
    ~DrawingTest() override {
        // The canvas goes before the renderer it draws with; the surface below both is a member
        // and goes after this body.
        canvas_.reset();
        SDL_DestroyRenderer(renderer_);
    }

    // Draws the stage as it is now.
    void look() { canvas_->show(engine.stage); }
    // All that was copied to the screen is lost, as when a window closes.
    void changeScreen() { canvas_.emplace(renderer_); }
    Colour at(float x, float y) const {
        // Stage y counts upwards, surface rows downwards: y 90 is row 9. Only x from 0 to 199 and
        // y from 0 to 99 lie on the screen.
        const auto row = pixelRow(*screen_, 99 - static_cast<int>(y));
        const std::uint32_t pixel = row[static_cast<std::size_t>(x)];
        return {static_cast<std::uint8_t>(pixel >> 16), static_cast<std::uint8_t>(pixel >> 8),
                static_cast<std::uint8_t>(pixel), 255};
    }

    static void fill(SDL_Surface& surface, SDL_Rect area, Colour c) {
        SDL_FillRect(&surface, &area, SDL_MapRGBA(surface.format, c.r, c.g, c.b, c.a));
    }
    static Pixels paper(int width, int height, Colour colour) {
        Pixels surface(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888));
        fill(*surface, {0, 0, width, height}, colour);
        return surface;
    }
    // Its quarters are red and green above blue and yellow.
    static Pixels quarters(int width, int height) {
        Pixels surface = paper(width, height, red);
        fill(*surface, {width / 2, 0, width / 2, height / 2}, green);
        fill(*surface, {0, height / 2, width / 2, height / 2}, blue);
        fill(*surface, {width / 2, height / 2, width / 2, height / 2}, yellow);
        return surface;
    }
    static Picture pictureOf(Pixels surface) {
        // Read before release, which leaves the surface pointer empty.
        const Size size{static_cast<float>(surface->w), static_cast<float>(surface->h)};
        return {"", size, std::make_shared<Texture>(surface.release()), {{0, 0}, size}};
    }

private:
    Pixels screen_{SDL_CreateRGBSurfaceWithFormat(0, 200, 100, 32, SDL_PIXELFORMAT_RGB888)};
    SDL_Renderer* renderer_ = SDL_CreateSoftwareRenderer(screen_.get());
    std::optional<SdlCanvas> canvas_{renderer_};
};
