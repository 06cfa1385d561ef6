#include "trucks/standins/station_pictures.h"

#include <algorithm>
#include <bit>
#include <set>

namespace {

std::vector<std::string> picturesOf(const Part& part, const std::string& look) {
    std::vector<std::string> names;
    for (int number = part.first; number <= part.last; ++number)
        names.push_back(withNumber(withLook(part.picture, look), number));
    return names;
}

StationPicture placed(const Part& part, const DrawnRow& drawn, std::size_t place,
                      const std::vector<StationPicture>& before) {
    const auto times = [&](Vec2 anchor) { return Vec2{anchor.x * drawn.size.width, anchor.y * drawn.size.height}; };
    const Place& home = drawn.row->places[place];
    const Vec2 pivot = times(part.anchor);
    Vec2 at = part.at + part.stencil.at;
    if (part.from == Part::From::Corner) at += pivot;
    if (part.from == Part::From::Middle) at += times({0.5f, 0.5f});
    if (part.from == Part::From::Place) at += home.at;
    const Vec2 corner = at - pivot * part.scale;

    if (part.from == Part::From::Kitchen || part.from == Part::From::Place) {
        const Vec2 own = times(drawn.row->anchor);
        const Vec2 held = drawn.row->byCorner ? home.at + own : home.at;
        return {&part, {}, own + (corner - held) * (1 / home.scale), part.scale / home.scale};
    }
    const std::string carrier = withLook(part.carrier, lookAt(*drawn.row, place));
    const auto under =
        std::ranges::find_if(before, [&](const StationPicture& picture) { return picture.names.front() == carrier; });
    if (under == before.end()) return {&part, {}, corner, part.scale};
    return {&part, {}, under->corner + corner * under->scale, part.scale * under->scale};
}

}  // namespace

std::vector<StationPicture> picturesOn(const DrawnRow& drawn, std::size_t place) {
    std::vector<StationPicture> pictures;
    for (const Part& part : drawn.row->parts) {
        if (part.isParticles() || (part.place != Part::everyPlace && part.place != static_cast<int>(place))) continue;
        StationPicture picture = placed(part, drawn, place, pictures);
        if (picture.scale <= 0) picture.scale = 1;
        const std::vector<std::string> names = picturesOf(part, lookAt(*drawn.row, place));
        for (const std::string& name : names) {
            picture.names = part.frameSeconds > 0 ? names : std::vector{name};
            pictures.push_back(picture);
            if (part.frameSeconds > 0) break;
        }
    }
    return pictures;
}

StationPicture& drawnFor(std::vector<StationPicture>& pictures, const StationPicture& picture) {
    return *std::find_if(pictures.rbegin(), pictures.rend(), [&](const StationPicture& other) {
        return other.names == picture.names && other.part->seen == picture.part->seen;
    });
}

bool putOnHolder(const Plated& plated, const Row& holder, std::vector<StationPicture>& pictures) {
    const Layers layer = plated.food->layer;
    const auto lies = [](const StationPicture& picture, Layers state) {
        return picture.part->seen == Seen::Food && picture.part->liesWith(state);
    };
    const auto alwaysWithIt = [&](const StationPicture& picture) {
        return std::ranges::all_of(pictures, [&](const StationPicture& other) {
            return other.names != picture.names || other.part->seen != Seen::Food || other.part->layers & layer;
        });
    };
    std::set<Layers> states;
    std::vector<StationPicture*> candidates;  // of each part one for each of its foods
    for (StationPicture& picture : pictures) {
        states.insert(picture.part->layers);
        const bool enough =
            std::ranges::count(candidates, picture.part, &StationPicture::part) == std::popcount(picture.part->layers);
        if (!enough && picture.part->layers & layer && alwaysWithIt(picture)) candidates.push_back(&picture);
    }
    for (const Recipe& recipe : holder.recipes) states.insert(recipe.layers);

    std::vector<const StationPicture*> showing;
    for (const Layers state : states) {
        StationPicture* best = nullptr;
        const auto rank = [&](const StationPicture& picture) {
            const bool shows = std::ranges::count(showing, &drawnFor(pictures, picture)) > 0;
            return std::tuple(!shows, std::popcount(picture.part->layers), !drawnFor(pictures, picture).marks.empty());
        };
        for (StationPicture* const picture : candidates) {
            if (lies(*picture, state) && (!best || rank(*picture) < rank(*best))) best = picture;
        }
        if (!best || std::ranges::count(showing, &drawnFor(pictures, *best))) continue;
        showing.push_back(&drawnFor(pictures, *best));
        append(drawnFor(pictures, *best).marks, plated.marks);
    }
    return !showing.empty();
}
