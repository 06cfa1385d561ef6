/*
 * Draws the same 2,000 coloured squares in two ways, so that the difference between the two times
 * is the cost of the stage, its sprites and SdlCanvas. Both benchmarks take their pictures from
 * makePictures and their layout from placeOf, and both draw 1136 by 640 pixels. The scene and the
 * pictures are made before the timed loops.
 */
#include "engine/engine.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/sdl/texture.h"
#include "engine/sprite.h"

#include <benchmark/benchmark.h>

// A crowded screen: what the scene graph adds to the bare SDL calls that draw the same.
namespace {

constexpr int sprites = 2000;
constexpr int pictureCount = 20;
constexpr float side = 48;

struct Place {
    int picture;
    float x, y;  // of the middle, from the top left
    float degrees;
};

// Sprite 130 gets picture 1, x = 30 + 4810 % 1076 = 536, y = 30 + 6890 % 580 = 540 and a tilt of
// 15 degrees. The margin of 30 keeps even tilted squares on the screen.
Place placeOf(int sprite) {
    const float degrees = sprite % 10 == 0 ? 15.0f : 0.0f;
    return {sprite / (sprites / pictureCount), static_cast<float>(30 + sprite * 37 % 1076),
            static_cast<float>(30 + sprite * 53 % 580), degrees};
}

std::vector<Picture> makePictures() {
    std::vector<Picture> pictures;
    for (int i = 0; i < pictureCount; ++i) {
        const int pixels = static_cast<int>(side);
        SDL_Surface* const surface = SDL_CreateRGBSurfaceWithFormat(0, pixels, pixels, 32, SDL_PIXELFORMAT_ARGB8888);
        // The steps never carry into the alpha byte, which stays 0xc0: even 19 * 0x0c = 228 fits
        // its own byte.
        SDL_FillRect(surface, nullptr, 0xc0000000 + static_cast<Uint32>(i) * 0x0a0b0c);
        pictures.push_back({"", {side, side}, std::make_shared<Texture>(surface), {{0, 0}, {side, side}}});
    }
    return pictures;
}

void drawWithStage(benchmark::State& state) {
    Engine engine;
    const auto pictures = makePictures();
    auto scene = std::make_unique<Scene>();
    for (int i = 0; i < sprites; ++i) {
        const Place place = placeOf(i);
        Sprite* const sprite = scene->add(std::make_unique<Sprite>(pictures[static_cast<std::size_t>(place.picture)]));
        // A Place counts y from the top, the stage from the bottom.
        sprite->setPosition(place.x, engine.stage.size().height - place.y);
        sprite->setRotation(place.degrees);
    }
    engine.stage.show(std::move(scene));
    SdlCanvas canvas(1136, 640);
    for (auto _ : state) canvas.show(engine.stage);
}
BENCHMARK(drawWithStage)->Unit(benchmark::kMillisecond);

void drawWithSdlAlone(benchmark::State& state) {
    // The renderer draws into this surface, which therefore has to outlive it.
    const Pixels memory(SDL_CreateRGBSurfaceWithFormat(0, 1136, 640, 32, SDL_PIXELFORMAT_RGB888));
    SDL_Renderer* const renderer = SDL_CreateSoftwareRenderer(memory.get());
    const auto pictures = makePictures();
    for (auto _ : state) {
        SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
        SDL_RenderClear(renderer);
        for (int i = 0; i < sprites; ++i) {
            const Place place = placeOf(i);
            SDL_Texture* const texture = pictures[static_cast<std::size_t>(place.picture)].texture->on(renderer);
            const SDL_FRect to{place.x - side / 2, place.y - side / 2, side, side};
            if (place.degrees == 0)
                SDL_RenderCopyF(renderer, texture, nullptr, &to);
            else
                SDL_RenderCopyExF(renderer, texture, nullptr, &to, place.degrees, nullptr, SDL_FLIP_NONE);
        }
        // SDL may queue draw calls; flushing puts their work inside the timed round.
        SDL_RenderFlush(renderer);
    }
    Texture::leave(renderer);
    SDL_DestroyRenderer(renderer);
}
BENCHMARK(drawWithSdlAlone)->Unit(benchmark::kMillisecond);

}  // namespace
