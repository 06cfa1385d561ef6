/*
 * Builds the Pajama party scene: the plan goes to the Kitchen base, then the constructor adds the
 * scenery, the three cooking lines and finally the dustbin. Scenery is split between the scene
 * itself, which gets the far background, and the play() layer, which gets curtains, lamps and
 * counters. Small helpers build the swinging and blinking pieces, and the right-hand side mostly
 * reuses the left-hand pictures mirrored.
 */
#include "trucks/t05_pajama/t5_pajamaparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t05_pajama/stations.h"

namespace {
// It swings from its upper edge; `at` is where its middle would be.
Part curtain(const char* picture, Vec2 at, int z) {
    // Turning about the upper edge means the position now refers to that edge, so the node is
    // raised by half its height to bring the picture back to where it was meant to be, plus 10
    // more. A curtain 400 high placed at y 472 goes to 682. This runs on the node because the
    // height comes from the loaded picture.
    const Motion hung = callWith([](Node& node) {
        node.setPosition(node.position() + Vec2{0, node.size().height / 2 + 10});
    });
    // The turns are relative and cancel out, so the curtain sways from 0 to 2 degrees and back
    // every 4 seconds, to one side only.
    return decor(picture, at, z).around({0.5f, 1}).doing(hung, forever(seq(rotateBy(2, 2), rotateBy(-2, 2))));
}

// The lights share their height and z, so a caller chooses just the picture number and the side.
Part baseLight(int number, float x) { return decor(numbered("T5_BGBaseLight", number), {x, 126}, 2); }

// Hangs the lamp by its upper left corner, the point it swings about. The x given is therefore
// that corner and not the middle of the picture.
Part lamp(int number, float x) {
    // These are absolute angles, so after the first move from rest the lamp swings between -5 and
    // 5 degrees, 3 seconds each way. The easing covers the pair of moves as a whole, not each
    // half.
    const Motion swaying = forever(seq(rotateTo(-5, 3), rotateTo(5, 3)).eased(Ease::InOut));
    return decor(numbered("T5_BGTopLight", number), {x, 747}, 2).around({0, 1}).doing(swaying);
}

// The second around() replaces the upper left pivot set by lamp() with the upper right one, so
// that the mirrored lamp hangs from its matching corner.
Part rightLamp(int number, float x) { return lamp(number, x).around({1, 1}).mirrored(); }

// The lit bulbs of a string, for a second at a time.
Part bulbs(const std::string& name, Motion first, Motion second) {
    // Picture 2, the lit bulbs, is laid over picture 1, which must already be in the scenery under
    // that name. The order of the two motions sets the phase: one string starts with hide() and
    // the other with show(), so they light up in turn.
    return part(numbered(name, 2)).on(numbered(name, 1)).centred().doing(forever(seq(first, wait(1), second, wait(1))));
}
}  // namespace

// Being static, it can be handed over as a plain function; truck.h stores it in the truck's record
// without calling it.
std::unique_ptr<Scene> T5_PajamaParty::createScene() { return sceneWith<T5_PajamaParty>(); }

// The base class receives the plan before the body runs, so the layer returned by play() and the
// lines' rows are set up on top of a Kitchen that already knows its plan. The dustbin is added
// after the stations.
T5_PajamaParty::T5_PajamaParty() : Kitchen(pajama::plan) {
    addScenery();
    setupStrawberryShake();
    setupFrenchFries();
    setupTacco();
    decorate(play(), {decor("T5_Dustbin1.png", {830, 71}, 1)});
}

// Fills two parents, and z values are compared within each one. What goes on the scene itself is
// the far background with its light strings; what goes on play() shares that layer with the
// dustbin.
void T5_PajamaParty::addScenery() {
    // Each string of lights is listed before its bulbs, because bulbs() attaches to the string's
    // picture by name. Keep that order when adding another.
    decorate(*this, {
                        decor("T5_MainBG.png", middle),
                        frames("T5_BGBackLight%d.png", 2, 0.5f).pinnedAt({519, 593}),
                        decor("T5_BG_Tent.png", {993, 462}, 1),
                        decor("T5_BGLightFront1.png", {544, 479}, 1),
                        bulbs("T5_BGLightFront", hide(), show()),
                        decor("T5_BGLightWhite1.png", {535, 460}, 1),
                        bulbs("T5_BGLightWhite", show(), hide()),
                        decor("T5_BGObj2.png", {545, 538}, 1),
                    });
    // The left lights pulse with 0.5 seconds and the right ones with 1, so the two sides do not
    // beat together. Only lights 1 and 3 glow; light 2 gets no motion and stays steady.
    const Act quickly = glow(0, 255, 0.5f), slowly = glow(0, 255, 1);
    // Left and right pieces are set in pairs. The lamps' x values add up to 1138 each time, as in
    // -126 + 1264 and -15 + 1153, so they mirror about x = 569; moving one means moving its
    // partner the other way. The front curtains take z 50 to hang before everything else in this
    // list, which stays between 1 and 3.
    decorate(play(), {
                         curtain("T5_BGCurtainBack.png", {91, 472}, 1),
                         curtain("T5_BGCurtainBack.png", {1071, 472}, 1).mirrored(),
                         decor("T5_BGJali.png", {-61, 505}, 1),
                         decor("T5_BGJali.png", {1191, 504}, 1).mirrored(),
                         baseLight(1, 85).doing(quickly),
                         baseLight(2, 85),
                         baseLight(3, 85).doing(quickly),
                         baseLight(1, 1054).mirrored().doing(slowly),
                         baseLight(2, 1054).mirrored(),
                         baseLight(3, 1054).mirrored().doing(slowly),
                         lamp(1, -126),
                         lamp(2, -15),
                         lamp(3, -91),
                         rightLamp(1, 1264),
                         rightLamp(2, 1153),
                         rightLamp(3, 1229),
                         curtain("T5_BGCurtainFront.png", {-100, 172}, 50),
                         curtain("T5_BGCurtainFront.png", {1236, 172}, 50).mirrored(),
                         decor("T5_BasePart0.png", middle, 1),
                         decor("T5_BasePart1.png", {568, 182}, 2),
                         decor("T5_BasePart2.png", {126, 161}, 3),
                         decor("T5_BaseBoard0.png", {25, 353}, 3),
                         decor("T5_BaseBoard1.png", {1140, 329}, 2),
                         decor("T5_LeftFlower.png", {-7, 185}, 3),
                         decor("T5_LeftFlower.png", {1143, 181}, 3).mirrored(),
                     });
}

// This and the two methods below differ only in the line they pass, and these are the same objects
// that the plan points to.
void T5_PajamaParty::setupStrawberryShake() { setupLine(pajama::strawberryShake); }

void T5_PajamaParty::setupFrenchFries() { setupLine(pajama::frenchFries); }

void T5_PajamaParty::setupTacco() { setupLine(pajama::tacos); }
