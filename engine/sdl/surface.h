/*
 * Gives SDL surfaces an owner that frees them, and reaches their pixels row by row.
 */
#pragma once

#include <SDL.h>

#include <cstddef>
#include <cstdint>
#include <memory>
#include <span>

struct FreeSurface {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Pixels = std::unique_ptr<SDL_Surface, FreeSurface>;

// One line of a surface with 32 bits for each pixel.
inline std::span<std::uint32_t> pixelRow(SDL_Surface& surface, int y) {
    // Rows lie pitch bytes apart, which can be more than the width needs.
    char* const start = static_cast<char*>(surface.pixels) + static_cast<std::ptrdiff_t>(y) * surface.pitch;
    return {reinterpret_cast<std::uint32_t*>(start), static_cast<std::size_t>(surface.w)};
}
