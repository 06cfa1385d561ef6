/*
 * Draws the engine's stage on a canvas of the same size, rounded to whole pixels, and throws when
 * the file can't be written.
 */
#include "tests/support/render.h"

#include "engine/sdl/sdl_canvas.h"

#include <cmath>
#include <stdexcept>

void saveStagePng(Engine& engine, const std::string& file) {
    const Size size = engine.stage.size();
    SdlCanvas canvas(static_cast<int>(std::lround(size.width)), static_cast<int>(std::lround(size.height)));
    canvas.show(engine.stage);
    if (!canvas.savePng(file)) throw std::runtime_error("can't write " + file);
}
