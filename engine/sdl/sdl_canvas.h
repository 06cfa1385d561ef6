#pragma once

#include "engine/canvas.h"
#include "engine/sdl/batch.h"
#include "engine/sdl/surface.h"

#include <SDL.h>

#include <string>
#include <vector>

class Stage;

// Draws the stage with SDL, into a window or, without a screen, into memory.
class SdlCanvas : public Canvas {
public:
    // A window's renderer; the caller keeps it alive.
    explicit SdlCanvas(SDL_Renderer*);
    // A picture in memory of this many pixels.
    SdlCanvas(int width, int height);
    ~SdlCanvas() override;

    // Draws one frame: the whole stage, in its own shape and as large as there are pixels for it. The rest is black.
    void show(Stage&);
    // The pixels that it lies on.
    SDL_Rect place(const Stage&) const;
    bool savePng(const std::string& file) const;
    // The last frame, row by row from the top; a pixel is alpha, red, green and blue from its highest byte down.
    void copyFrame(void* pixels) const;

    void picture(const Picture&, Rect where, Colour, Blend, bool flipX, bool flipY) override;
    bool isSolid(const Picture&) override;
    void triangles(Texture*, std::span<const Corner>, Blend) override;
    void beginClip() override;
    void clipContent(float alphaThreshold, bool inverted) override;
    void endClip() override;

private:
    struct Clipping {
        Batch stencil;
        float alphaThreshold;
        bool inverted;
        SDL_Rect area;     // around the stencil, in pixels
        SDL_Rect outside;  // what was visible before
        bool started = false;
        Pixels covered;  // what the content must leave as it was; the rest is clear
    };

    struct Shape {
        Batch stencil;
        Pixels pixels;
        bool used = true;  // in this frame
    };

    void flush();
    void start(Clipping&);
    SDL_Surface& shapeOf(Clipping&);
    Pixels read(const SDL_Rect&) const;

    SDL_Renderer* renderer_ = nullptr;
    Pixels memory_;
    Affine toPixels_;     // from the stage
    SDL_Rect visible_{};  // in pixels; smaller while a clip is on
    Batch batch_;
    std::vector<Clipping> clippings_;
    std::vector<Shape> shapes_;  // drawn stencils, for the next frame
    bool inStencil_ = false;
    int ignoredClips_ = 0;  // those within a stencil
};
