/*
 * Keeps one table of figures for the whole program, which addFigures extends and figureFor
 * searches by file name.
 */
#include "engine/figures.h"

#include <algorithm>
#include <deque>

namespace {

std::deque<Figure>& figures() {
    static std::deque<Figure> all;  // figures keep their address when more are added
    return all;
}

}  // namespace

void addFigures(std::span<const Figure> more) { figures().insert(figures().end(), more.begin(), more.end()); }

// The first entry wins if a file was added twice. The pointer stays good when more are added.
const Figure* figureFor(const std::string& skeletonFile) {
    const auto found = std::find_if(figures().begin(), figures().end(),
                                    [&](const Figure& figure) { return figure.file == skeletonFile; });
    return found == figures().end() ? nullptr : &*found;
}
