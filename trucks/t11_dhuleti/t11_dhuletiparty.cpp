/*
 * Builds the Dhuleti scene by handing the plan to the base kitchen, putting up the scenery and
 * then setting up the three lines one after another. What stands on each line is data kept with
 * the stations, so only the background and ornaments are laid out here.
 */
#include "trucks/t11_dhuleti/t11_dhuletiparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t11_dhuleti/stations.h"

// Names the concrete class for sceneWith but returns a plain Scene, so the truck entry can hold
// this function without knowing the type it makes.
std::unique_ptr<Scene> T11_DhuletiParty::createScene() { return sceneWith<T11_DhuletiParty>(); }

// The base is constructed first, so the plan is in place before any line is set up. The lines
// follow in the order the plan lists them.
T11_DhuletiParty::T11_DhuletiParty() : Kitchen(dhuleti::plan) {
    addScenery();
    setupGhughra();
    setupKachori();
    setupDahivada();
}

// The background goes on the scene itself and everything else on play(), so the two lists can't
// simply be merged.
void T11_DhuletiParty::addScenery() {
    // Fills the number into the picture name and gives these ornaments one depth, 4. Decoration1
    // is placed by decor() instead, without a depth of its own.
    const auto ornament = [](int number, Vec2 corner) {
        return part("T11N_Decoration%d.png", number).movedBy(corner).atZ(4);
    };
    decorate(*this, {decor("T11N_BG.png", middle)});
    // The ornaments come in two sets, the second mirrored for the other side. Their motions are
    // mirrored by hand: the sway runs from 4 to -4 instead of -4 to 4, and the flicker turns about
    // 0.55 instead of 0.45, which is 1 - 0.45. A change to one side needs its counterpart on the
    // other.
    decorate(play(), {
                         decor("T11N_Base1.png", {568, 107}, 1),
                         decor("T11N_Base2.png", {568, 222}, 2),

                         decor("T11N_Decoration1.png", {1124, 161}),
                         ornament(2, {1134, 536}).around({0.5f, 1}).doing(sway(-4, 4, 2)),
                         ornament(3, {1126, 292}),
                         ornament(4, {1018, 262}),
                         ornament(5, {1124, 178}),
                         ornament(6, {1118, 119}),
                         ornament(7, {1121, 155}).around({0.45f, 0.3f}).doing(flicker()),

                         decor("T11N_Decoration1.png", {11, 161}).mirrored(),
                         ornament(2, {-116, 536}).mirrored().around({0.5f, 1}).doing(sway(4, -4, 2)),
                         ornament(3, {-159, 257}).mirrored().scaled(1.15f),
                         ornament(4, {12, 260}).mirrored(),
                         ornament(5, {-152, 123}).mirrored().scaled(1.15f),
                         ornament(6, {-9, 165}).mirrored(),
                         ornament(7, {7, 203}).mirrored().around({0.55f, 0.3f}).doing(flicker()),
                     });
}

void T11_DhuletiParty::setupGhughra() { setupLine(dhuleti::ghughra); }

void T11_DhuletiParty::setupKachori() { setupLine(dhuleti::kachori); }

void T11_DhuletiParty::setupDahivada() { setupLine(dhuleti::dahiVada); }
