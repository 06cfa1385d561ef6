/*
 * Makes progress bars and sets the edge from which they are uncovered.
 */
#include "foundation/windows/bar.h"

#include "foundation/windows/ms_sprite.h"

Progress* createBar(Node* parent, const std::string& picture, Vec2 at, BarFills fills) {
    Progress* const bar = parent->add(std::make_unique<Progress>(Progress::Kind::Bar, getSpriteFrame(picture)));
    bar->setPosition(at);
    setFilling(*bar, fills);
    return bar;
}

void setFilling(Progress& bar, BarFills fills) {
    const bool upwards = fills == BarFills::upwards;
    // The midpoint is the edge where uncovering starts, bottom or left; the change rate of 0 keeps
    // the other dimension whole.
    bar.setMidpoint(upwards ? Vec2{0.5f, 0} : Vec2{0, 0.5f});
    bar.setChangeRate(upwards ? Vec2{0, 1} : Vec2{1, 0});
}
