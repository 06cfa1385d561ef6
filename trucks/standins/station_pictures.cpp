/*
 * Works out where each picture of a row lies on its station, and which of them are to show a given
 * food. picturesOn() goes through the parts in order and brings their different origins to one
 * measure, the station's points, so that marks can be laid on any picture without regard to its
 * origin. putOnHolder() then goes through the states a holder can be in and gives the food a
 * picture in each state that has a fitting one.
 */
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
    // Scaling keeps the pivot in place. For a part measured from the corner, with a pivot at x 50,
    // no offset and a scale of 0.5, the corner comes to 50 - 25 = 25.
    const Vec2 corner = at - pivot * part.scale;

    // These are measured in the kitchen, so the station's own position and scale are taken out
    // again. With the station held at x 300, its anchor at x 50 and a scale of 0.5, a corner at x
    // 325 becomes 50 + 25 * 2 = 100.
    if (part.from == Part::From::Kitchen || part.from == Part::From::Place) {
        const Vec2 own = times(drawn.row->anchor);
        const Vec2 held = drawn.row->byCorner ? home.at + own : home.at;
        return {&part, {}, own + (corner - held) * (1 / home.scale), part.scale / home.scale};
    }
    const std::string carrier = withLook(part.carrier, lookAt(*drawn.row, place));
    // A carrier is found only if its part comes earlier in the row. Its corner and scale are
    // already the station's, so chains of carriers add up. Without one, the picture lies on the
    // station itself.
    const auto under =
        std::ranges::find_if(before, [&](const StationPicture& picture) { return picture.names.front() == carrier; });
    if (under == before.end()) return {&part, {}, corner, part.scale};
    return {&part, {}, under->corner + corner * under->scale, part.scale * under->scale};
}

// What can lie on the holder at one time: its dishes, and what its pictures wait for.
std::set<Layers> statesOf(const Row& holder, const std::vector<StationPicture>& pictures) {
    std::set<Layers> states;
    for (const Recipe& recipe : holder.recipes) states.insert(recipe.layers);
    for (const StationPicture& picture : pictures) states.insert(picture.part->layers);
    return states;
}

// The pictures that are never seen without the food. Of a part with several foods each gets a picture, so no more are
// taken than it has foods.
std::vector<StationPicture*> ableToShow(Layers food, std::vector<StationPicture>& pictures) {
    const auto seenWithout = [&](const StationPicture& picture) {
        return std::ranges::any_of(pictures, [&](const StationPicture& use) {
            return use.names == picture.names && use.part->seen == Seen::Food && !(use.part->layers & food);
        });
    };
    std::vector<StationPicture*> able;
    for (StationPicture& picture : pictures) {
        const Part& part = *picture.part;
        if (part.seen != Seen::Food || !(part.layers & food) || seenWithout(picture)) continue;
        if (std::ranges::count(able, &part, &StationPicture::part) < std::popcount(part.layers))
            able.push_back(&picture);
    }
    return able;
}

}  // namespace

std::vector<StationPicture> picturesOn(const DrawnRow& drawn, std::size_t place) {
    std::vector<StationPicture> pictures;
    for (const Part& part : drawn.row->parts) {
        if (part.isParticles() || (part.place != Part::everyPlace && part.place != static_cast<int>(place))) continue;
        StationPicture picture = placed(part, drawn, place, pictures);
        // drawRow() divides by the scale.
        if (picture.scale <= 0) picture.scale = 1;
        const std::vector<std::string> names = picturesOf(part, lookAt(*drawn.row, place));
        for (const std::string& name : names) {
            // A moving picture is one entry with all its frames, which thus get the same marks.
            // Other numbers get an entry each. No entry is without a name, so names.front() can be
            // used.
            picture.names = part.frameSeconds > 0 ? names : std::vector{name};
            pictures.push_back(picture);
            if (part.frameSeconds > 0) break;
        }
    }
    return pictures;
}

// `picture` must be one of `pictures`: it then matches at least itself, and the search can't run
// off the end.
StationPicture& drawnFor(std::vector<StationPicture>& pictures, const StationPicture& picture) {
    return *std::find_if(pictures.rbegin(), pictures.rend(), [&](const StationPicture& other) {
        return other.names == picture.names && other.part->seen == picture.part->seen;
    });
}

bool putOnHolder(const Plated& plated, const Row& holder, std::vector<StationPicture>& pictures) {
    const std::vector<StationPicture*> candidates = ableToShow(plated.food->layer, pictures);
    std::vector<const StationPicture*> showing;
    for (const Layers state : statesOf(holder, pictures)) {
        std::vector<StationPicture*> lying = candidates;
        std::erase_if(lying, [state](const StationPicture* picture) { return !picture->part->liesWith(state); });
        if (lying.empty()) continue;
        // Best is one that shows the food already, then one that few foods share, then one that is still clear.
        const auto rank = [&](const StationPicture* picture) {
            // The smallest rank wins, and false comes before true. Of pictures that don't show the
            // food yet, a clear one for one food beats a drawn one for one food, which beats a
            // clear one for two.
            const StationPicture& drawn = drawnFor(pictures, *picture);
            const bool shows = std::ranges::count(showing, &drawn) > 0;
            return std::tuple(!shows, std::popcount(picture->part->layers), !drawn.marks.empty());
        };
        StationPicture& best = drawnFor(pictures, **std::ranges::min_element(lying, {}, rank));
        // Several states may choose the same picture, which must get the food only once.
        if (std::ranges::count(showing, &best)) continue;
        showing.push_back(&best);
        append(best.marks, plated.marks);
    }
    return !showing.empty();
}
