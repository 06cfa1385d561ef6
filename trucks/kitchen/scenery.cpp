#include "trucks/kitchen/scenery.h"

#include "engine/skeleton.h"
#include "trucks/kitchen/piece.h"

Node* decorate(Node& parent, const std::vector<Part>& parts) {
    std::vector<Piece> pieces;
    for (const Part& part : parts) addPieces(pieces, part, {.station = parent, .kitchen = parent});
    for (Piece& piece : pieces) piece.appear();
    return pieces.empty() ? nullptr : &pieces.back().node();
}

Skeleton* addFigure(Node& parent, const std::string& name, const std::string& animation, Vec2 at, int z) {
    Skeleton* const figure = parent.add(std::make_unique<Skeleton>(name + ".skel", name + ".atlas"), z);
    figure->setPosition(at);
    figure->setAnimation(animation, true);
    return figure;
}
