#include "trucks/kitchen/touch_area.h"

#include "engine/sprite.h"
#include "trucks/kitchen/piece.h"
#include "trucks/standins/ware.h"

#include <algorithm>

namespace {

// Nothing where it is artwork.
Marks marksOf(const std::string& picture) {
    if (hasArtwork(picture)) return {};
    const StandIn* const look = standInFor(picture);
    return look ? look->marks : Marks{};
}

}  // namespace

Rect touchAreaOf(const Sprite& station, std::span<const Piece> pieces) {
    constexpr float finger = 44;  // a skewer is thinner than that
    const Rect picture{{0, 0}, station.size()};
    Marks marks = marksOf(station.picture().name);
    if (marks.empty()) return picture;
    for (const Piece& piece : pieces) {
        const bool lies = piece.part().seen == Seen::Food || piece.part().seen == Seen::Always;
        if (!lies || piece.part().isParticles()) continue;
        // From the piece's points to the station's, by way of the world. Only place.a is used as
        // the scale, which suits pieces that aren't turned.
        const Affine place = station.toWorld().inverse() * piece.node().toWorld();
        const Marks shown = moved(marksOf(piece.name()), place.apply({}), place.a);
        if (picture.contains(boundsOf(shown).centre())) append(marks, shown);  // or it only stands beside it
    }
    const Rect shown = boundsOf(marks);
    // Grows about the centre: a box of 20 by 100 becomes 44 by 100.
    return centred(shown.centre(), {std::max(shown.size.width, finger), std::max(shown.size.height, finger)});
}
