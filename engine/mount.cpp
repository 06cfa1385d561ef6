/*
 * Mounts the folder first, then has the fonts looked up anew.
 */
#include "engine/mount.h"

#include "engine/engine.h"
#include "engine/sdl/fonts.h"

void mount(const std::string& folder) {
    files().mount(folder);
    findFontsAnew();
}
