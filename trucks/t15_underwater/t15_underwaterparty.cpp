/*
 * Builds the underwater kitchen. The constructor first draws the sea on a layer of its own, then
 * the sea bed and foreground on the play node, and last sets up the food lines described in
 * stations.h. The helpers at the top make the moving parts: fish that cross in shoals, lamps that
 * flicker, nets that drift or swing. Much of the movement draws random timings, so repeated parts
 * do not run in step.
 */
#include "trucks/t15_underwater/t15_underwaterparty.h"

#include "engine/random.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/t15_underwater/stations.h"

namespace {
// Two shoals of three, one in each direction.
void addFish(Node& sea, int z) {
    // The duration is drawn once per shoal, so its three fish set off and arrive together although
    // their distances differ: towards 1200, the one from -200 covers 1400 and the one from -60
    // only 1260.
    const auto shoal = [&](const Part& fish, std::initializer_list<Vec2> starts, float pause, float x) {
        const float seconds = randomBetween(10, 15);
        for (const Vec2 at : starts) {
            // The wait is inside the loop, so the pause comes before every crossing and not just
            // the first. place() puts the fish back at its start, ready for the next round.
            const Motion swims = forever(seq(wait(pause), moveTo({x, at.y}, seconds), place(at)));
            decorate(sea, {fish.pinnedAt(at).atZ(z).doing(swims)});
        }
    };
    const Part fish = part("T15N_BGFish.png");
    shoal(fish.mirrored(), {{-200, 600}, {-60, 600}, {-130, 565}}, 0, 1200);
    shoal(fish, {{1200, 550}, {1340, 550}, {1270, 515}}, 3, -200);
}

// A lamp flickers so often while it is bright, while it is dim, and while it recovers.
Act shimmer(int bright, int dim, int recovering) {
    // The beat is drawn when the act is called with its cue, not when shimmer() is, so lamps given
    // the same counts can still flicker at different speeds.
    return [=](const Cue&) {
        const float beat = randomBetween(0.1f, 0.3f);
        const auto between = [beat](int one, int other) { return seq(fadeTo(one, beat), fadeTo(other, beat)); };
        // One round of shimmer(3, 2, 3) is 1 + 3 + 2 + 3 = 9 swings of two fades each, so a beat
        // of 0.2 makes it last 3.6 seconds.
        return forever(seq(between(200, 255), repeat(bright, between(150, 255)), repeat(dim, between(50, 150)),
                           repeat(recovering, between(200, 150))));
    };
}

// Drifts down to the right, then up to the left, by separately drawn amounts. With 6 down and 3 up
// the part ends 3 off on both axes; the closing moveTo(c.at) takes that back, or the error would
// add up round after round.
Motion inTheCurrent(const Cue& c) {
    const float seconds = randomBetween(1.5f, 3), down = randomBetween(2, 8), up = randomBetween(2, 8);
    return forever(
        seq(moveBy({down, -down}, seconds), moveBy({-up, up}, seconds), moveTo(c.at, seconds)).eased(Ease::SineInOut));
}

Part net(int first, int last) { return part("T15N_BGNet%d.png", first, last).movedBy({146, 382}).atZ(4); }

// A single net picture that swings about its hook, a point given as a fraction of the picture's
// size.
Part hangingNet(int number, Vec2 hook) { return net(number, number).around(hook).doing(inTheWind(-5, 3)); }
}  // namespace

std::unique_ptr<Scene> T15_UnderWaterParty::createScene() { return sceneWith<T15_UnderWaterParty>(); }

T15_UnderWaterParty::T15_UnderWaterParty() : Kitchen(underwater::plan) {
    addSea();
    addSeaBed();
    setupMocktail();
    setupShips();
    setupMixDish();
    setupLemony();
}

void T15_UnderWaterParty::addSea() {
    constexpr const char* rightLamp = "T15N_BGLightR%d.png";
    constexpr const char* leftLamp = "T15N_BGLightL%d.png";
    // Layer is the engine's node here, not the enum underwater::Layer, because this code is
    // outside that namespace. The z values below order the parts within the sea only.
    Node& sea = *add(std::make_unique<Layer>(), 1);
    decorate(sea, {decor("T15N_BGBack.png", middle), decor("waterWave.plist", {534, 540}),
                   decor("T15N_BGBack2.png", middle), decor("T15N_BGBKClan%d.png", 1, 3, {573, 603}, 1),
                   decor("T15N_BGBoat.png", {366, 533}, 2).around({0.2f, 0.2f}),
                   decor("T15N_BGBKStone%d.png", 1, 8, {601, 514}, 2), decor("T15N_BGGlowAll.png", {551, 383}, 2),
                   decor("T15N_BGBKTree%d.png", 1, 9, {615, 553}, 3), decor("T15N_BGStone.png", {1021, 460}, 3)});
    // Net 1 hangs still, 2 to 18 drift with the current, and 19 to 21 swing from their own hooks.
    decorate(sea, {net(1, 1), net(2, 18).doing(inTheCurrent), hangingNet(19, {0.4f, 0.55f}),
                   hangingNet(20, {0.61f, 0.5f}), hangingNet(21, {0.45f, 0.8f}),
                   decor("T15N_BGTable%d.png", 1, 5, {363, 473}, 4), decor("T15N_BGTable%d.png", 1, 5, {794, 473}, 4)});
    // Only the pictures that flicker, right 1 and left 1 and 5, are split off with an act; the
    // others of each lamp stay steady.
    decorate(sea, {decor(rightLamp, 1, 1, {969, 514}, 5).doing(shimmer(3, 2, 3)), decor(rightLamp, 2, 4, {969, 514}, 5),
                   decor(leftLamp, 1, 1, {178, 514}, 5).doing(shimmer(2, 3, 2)), decor(leftLamp, 2, 4, {178, 514}, 5),
                   decor(leftLamp, 5, 5, {178, 514}, 5).doing(shimmer(2, 3, 2)),
                   decor("T15N_BGRays%d.png", 1, 5, {813, 680}, 10).around({0.5f, 1}).doing(inTheWind(-5, -3))});
    // Three depths put fish behind the boat at z 2, among the middle scenery, and level with the
    // nets at z 4, but all of them behind the lamps at 5.
    for (const int z : {1, 2, 4}) addFish(sea, z);
}

void T15_UnderWaterParty::addSeaBed() {
    decorate(
        play(),
        {
            decor("T15N_Base1.png", {632, 43}, 1),
            decor("T15N_Base2.png", {564, 294}, 2),
            decor("T15N_BGBaseFen1.png", {605, 50}, 2),
            decor("T15N_BGBaseFen2.png", {605, 50}, 2).doing(alternate("T15N_BGBaseFen2.png", "T15N_BGBaseFen2_1.png")),
            decor("T15N_BGBaseFen3.png", {605, 50}, 2),
            decor("T15N_BaseFlag.png", {1173, 433}, 2),
            decor("T15N_BaseWheel.png", {-59, 688}, 2),
            decor("T15N_BaseThread.png", {-59, 688}, 2),
            decor("T15N_Basewood.png", {1174, 433}, 10),
            decor("T15N_DecObj1.png", {1238, 34}, 30),
            decor("T15N_DecObj3.png", {699, -100}, 30),
            decor("T15N_DecSand2.png", {568, -49}, 31),
            decor("T15N_DecChain.png", {-54, 134}, 32).around({0.5f, 0.95f}),
            decor("T15N_DecStar1.png", {86, -88}, 32),
            decor("T15N_DecBubbleBase.png", {1119, -60}, 32),
            decor("T15N_DecObj2.png", {927, -74}, 32),
            decor("T15N_DecObj3.png", {379, -109}, 32).mirrored(),
            decor("T15N_DecStar2.png", {1049, -88}, 32),
            decor("T15N_DecBubbleBase.png", {15, -60}, 32).mirrored(),
            decor("T15N_DecSand.png", {567, -62}, 35),
        });
    // The number advances together with z: weed 1 stands at 30, weed 2 at 32 and weed 3 at 35,
    // each as a mirrored pair at the two sides.
    for (int number = 1; const int z : {30, 32, 35}) {
        const std::string weed = numbered("T15N_DecGreen", number++);
        decorate(play(), {decor(weed, {-44, 23}, z), decor(weed, {1197, 23}, z).mirrored()});
    }
    decorate(play(), {decor("T15N_DecLObj%d.png", 1, 3, {-167, 141}, 30)});
    // The position in this list picks the picture: the third entry, {575, -66}, belongs to number
    // 3. Reordering the entries therefore moves the pictures about.
    constexpr Vec2 flotsam[] = {{1048, 45}, {858, -23}, {575, -66}, {343, -32},
                                {801, -78}, {327, -49}, {397, -82}, {426, -60}};
    for (int number = 1; const Vec2 at : flotsam)
        decorate(play(), {decor(numbered("T15N_DecNewObj", number++), at, 30)});
    addFigure(play(), "Crab light", "animation", {-53, 201}, 30);
    decorate(play(), {decor("bubble1.plist", {1205, 120}, 40), decor("bubble1.plist", {1158, 55}, 40),
                      decor("bubble1.plist", {1265, 55}, 40), decor("bubble2.plist", {592, 50}, 40),
                      decor("bubble3.plist", {1123, -63}, 40), decor("bubble4.plist", {25, -57}, 40),
                      decor("bubble5.plist", {-138, 134}, 40), decor("bubble5.plist", {-143, 271}, 40),
                      decor("bubble6.plist", {351, -111}, 40)});
}

void T15_UnderWaterParty::setupMocktail() { setupLine(underwater::mocktail); }

void T15_UnderWaterParty::setupShips() {
    // The salmon line depends on the ships line and is set up only if setupLine() returns true for
    // that one.
    if (setupLine(underwater::ships)) setupLine(underwater::shipsSalmon);
}

void T15_UnderWaterParty::setupMixDish() { setupLine(underwater::mixDish); }

void T15_UnderWaterParty::setupLemony() { setupLine(underwater::lemony); }
