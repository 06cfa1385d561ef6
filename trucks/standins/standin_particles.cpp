#include "trucks/standins/standin_particles.h"

#include "engine/particles.h"
#include "engine/sprite.h"
#include "trucks/kitchen/piece.h"
#include "trucks/standins/ware.h"

#include <algorithm>

namespace {

// In the picture's points. Empty where it is artwork, or shows no pan, pot or jug.
Rect bedOf(const std::string& picture) {
    if (hasArtwork(picture)) return {};
    const StandIn* const look = standInFor(picture);
    if (!look || look->marks.empty()) return {};
    const StandIn::Mark& vessel = look->marks.front();
    return partOf(vessel.box, wareOf(vessel.shape).bed);
}

}  // namespace

void fitToStandIn(Piece& piece, const Sprite& station) {
    // What a truck's own show sets off needn't come from the station.
    if (!piece.part().isParticles() || piece.part().seen == Seen::OnCue) return;
    const Rect bed = bedOf(station.picture().name);
    if (bed.empty()) return;

    auto& particles = static_cast<Particles&>(piece.node());
    const Vec2 wanted = particleLook(Particles::describe(piece.name())).spread;
    particles.setSpread({std::min(wanted.x, bed.size.width / 2), std::min(wanted.y, bed.size.height / 2)});

    const Rect inner = partOf(bed, centred({0.5f, 0.5f}, {0.2f, 0.4f}));
    const Vec2 at = station.ownPoint(particles.worldPoint({}));
    const Vec2 within{std::clamp(at.x, inner.origin.x, inner.maxX()), std::clamp(at.y, inner.origin.y, inner.maxY())};
    piece.setSpot(particles.parent()->ownPoint(station.worldPoint(within)));
}
