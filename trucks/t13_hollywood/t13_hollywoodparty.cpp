/*
 * Builds the kitchen scene of this truck: the constructor hands the plan to Kitchen, puts up the
 * scenery and then sets up the four lines. The helpers at the top return Parts, or lists of them,
 * without adding them anywhere; addScenery() passes these to decorate(). Backdrop and projectors
 * are added to the scene itself, everything else to play(). The setup methods take their tables
 * from stations.cpp and keep nothing themselves.
 */
#include "trucks/t13_hollywood/t13_hollywoodparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t13_hollywood/stations.h"

namespace {
// A film projector on the wall, with two turning reels and a beam.
std::vector<Part> projector(Vec2 corner, Vec2 beam, Vec2 firstHub, Vec2 secondHub, float beamSeconds, bool mirrored) {
    // Gives the four pictures of one projector the same depth and the same mirroring. It captures
    // mirrored by value, and the mirrored Part is a result, not a change to picture, which is
    // const.
    const auto object = [mirrored](int number, Vec2 at) {
        const Part picture = part("T13N_BGVideoObj%d.png", number).movedBy(at).atZ(0);
        return mirrored ? picture.mirrored() : picture;
    };
    // The angle changes sign with the mirroring, so the two projectors get opposite turns. At 70
    // degrees a second one full turn takes about 5.1 seconds, and both reels of a projector share
    // this motion.
    const Motion turning = forever(rotateBy(mirrored ? -70 : 70, 1));
    // around() gives each reel its hub as the point to turn about, in fractions of the picture;
    // without it the reel would not turn about that hub.
    return {object(1, corner), object(2, corner).around(firstHub).doing(turning),
            object(3, corner).around(secondHub).doing(turning), object(4, beam).doing(glow(100, 255, beamSeconds))};
}

// Three of the ten lights have a loose contact.
std::vector<Part> lights(Vec2 at, bool mirrored) {
    // Each dip goes down to opacity and back to full, so it lasts twice seconds, and the last one
    // ends at full brightness.
    const auto dips = [](int times, int opacity, float seconds) {
        return repeat(times, seq(fadeTo(opacity, seconds), fadeIn(seconds)));
    };
    // One lap takes 0.2 + 0.1 + 0.6 + 0.2 + 0.32 = 1.42 seconds. It ends on a fade back to full,
    // so the next lap starts without a jump.
    const Motion stutter =
        forever(seq(dips(2, 50, 0.05f), wait(0.1f), dips(3, 100, 0.1f), wait(0.2f), dips(2, 150, 0.08f)));
    std::vector<Part> all;
    // Picture numbers start at 1, not 0. All ten lights get the same place, so nothing here
    // spreads them out.
    for (int number = 1; number <= 10; ++number) {
        Part light = decor(numbered("T13N_BGDecorLight", number), at, 1);
        // The result of doing() is assigned back to light, so that the stutter is part of what is
        // mirrored and stored below.
        if (number == 1 || number == 4 || number == 9) light = light.doing(stutter);
        all.push_back(mirrored ? light.mirrored() : light);
    }
    return all;
}

// The decor opens on the first picture, the same one alternate() begins with, so nothing changes
// at the start. The two numbers need not be neighbours: the callers use 1 and 3, 1 and 4, and 3
// and 5. Unlike the names given to part(), name holds no %d, because numbered() adds the number.
Part twinkling(const std::string& name, int first, int second, Vec2 at, int z) {
    return decor(numbered(name, first), at, z).doing(alternate(numbered(name, first), numbered(name, second)));
}
}  // namespace

// Static and without arguments, so that truck.h can store its address in the truck's entry. The
// returned pointer makes the caller the owner of the scene.
std::unique_ptr<Scene> T13_HollywoodParty::createScene() { return sceneWith<T13_HollywoodParty>(); }

// Kitchen receives the plan before the body runs, so the calls below work on a finished base. The
// plan is defined in another source file, where it may not be filled yet during start-up, so
// create this scene only once main() is running.
T13_HollywoodParty::T13_HollywoodParty() : Kitchen(hollywood::plan) {
    addScenery();
    setupBeer();
    setupCorn();
    setupSandwich();
    setupMeatBall();
}

void T13_HollywoodParty::addScenery() {
    // Shared by the pictures 1 to 8 and by the throbbing picture 9, which must stay together. The
    // frames pinned at {-51, 328} do not follow this constant.
    constexpr Vec2 gramophone{-126, 401};
    decorate(*this, {decor("T13N_BG.png", {568, 519})});
    decorate(*this, projector({972, 578}, {874, 508}, {0.69f, 0.5f}, {0.2f, 0.3f}, 1, false));
    // Mirroring does not convert the hubs: the caller gives them as they lie in the mirrored
    // picture. The second hub, at 0.2 across on the first projector, is therefore 0.8 here. Places
    // are given separately as well, and the beam has its own rhythm, 0.9 seconds against 1.
    decorate(*this, projector({87, 578}, {175, 508}, {0.32f, 0.5f}, {0.8f, 0.3f}, 0.9f, true));
    // The last number is the depth, and for the three base pictures it rises with their height: 1,
    // 2 and 3.
    decorate(play(), {
                         decor("T13N_Base1.png", {568, 60}, 1),
                         decor("T13N_Base2.png", {568, 119}, 2),
                         decor("T13N_Base3.png", {568, 136}, 3),
                         twinkling("T13N_BGBaseDecor", 1, 3, {4, 175}, 1),
                         decor("T13N_BGBaseDecor2.png", {-67, 253}, 1),
                     });
    decorate(play(), lights({-32, 538}, false));
    decorate(play(), {
                         decor("T13N_BGDecorGPhone%d.png", 1, 8, gramophone, 1),
                         decor("T13N_BGDecorGPhone9.png", gramophone, 1).doing(throb(1.05f, 1.05f, 0.5f)),
                         frames("T13N_BGDecorGPhone10_%d.png", 6, 0.2f).pinnedAt({-51, 328}),
                         twinkling("T13N_BGBaseDecorR", 1, 4, {1132, 175}, 1),
                         decor("T13N_BGBaseDecorR2.png", {1204, 322}, 2),
                         twinkling("T13N_BGBaseDecorR", 3, 5, {1238, 315}, 2),
                     });
    // -32 + 1168 = 1136, twice 568, so this set mirrors the first about the x at which the
    // backdrop stands. If one set moves, move the other the opposite way.
    decorate(play(), lights({1168, 538}, true));
}

// These four calls and plan.lines name the same four lines separately, so a line added or removed
// has to be changed in both places.
void T13_HollywoodParty::setupBeer() { setupLine(hollywood::beer); }

void T13_HollywoodParty::setupCorn() { setupLine(hollywood::corn); }

void T13_HollywoodParty::setupSandwich() { setupLine(hollywood::sandwich); }

void T13_HollywoodParty::setupMeatBall() { setupLine(hollywood::meatball); }
