/*
 * Builds the barbecue kitchen, scenery first and then its four lines, and adds two animations of
 * its own. The start of cooking sets them off: the soup pot moves the ladle, the stove the knife.
 * Both animations move pictures that belong to a station, so that station has to be set up before
 * they run.
 */
#include "trucks/t33_bbq/t33_bbqparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/standins/ware.h"
#include "trucks/t33_bbq/stations.h"

std::unique_ptr<Scene> T33_BBQParty::createScene() { return sceneWith<T33_BBQParty>(); }

T33_BBQParty::T33_BBQParty() : Kitchen(bbq::plan) {
    addScenery();
    setUpSoup();
    setUpChickenBBQ();
    setUpVegBBQ();
    setUpPizza();
}

void T33_BBQParty::addScenery() {
    decorate(*this, {decor("T33N_BG.png", middle)});
    decorate(play(), {decor("T33N_Base1.png", {566, 123}, 1), decor("T33N_Base2.png", {567, 170}, 2),
                      decor("T33N_LD_Obj1.png", {-36, 325}), decor("T33N_RD_Obj1.png", {1092, 330}),
                      frames("T33N_RD_Light%d.png", 2, 0.2f).pinnedAt({1073, 622})});
}

void T33_BBQParty::setUpSoup() { setupLine(bbq::soupLine); }

void T33_BBQParty::setUpChickenBBQ() {
    // The brinjal is first cut while the scene is being built. The && keeps its station from being
    // looked up if the line was not set up.
    if (setupLine(bbq::chickenLine) && station(bbq::RawBrinjal)->usable()) BrinajalCutAction();
}

void T33_BBQParty::setUpVegBBQ() { setupLine(bbq::vegLine); }

void T33_BBQParty::setUpPizza() { setupLine(bbq::pizzaLine); }

void T33_BBQParty::cookingStarted(Station& started, float seconds) {
    if (started.isOf(bbq::SoupPot)) ladleSoup(seconds);
    if (started.isOf(bbq::Stove)) after(0.1f, [this] { BrinajalCutAction(); });
}

// The ladle always tips over the first bowl; the soup is seen to run only if that one is empty.
void T33_BBQParty::ladleSoup(float seconds) {
    const Station& bowl = *station(bbq::SoupBowls);
    const auto shows = [&](const char* picture, Motion pose, Motion motion) {
        Node& piece = *bowl.piece(picture);
        // Motions left from the last pouring are stopped, or their hide() could end this one
        // early. The pose comes before show(), so the piece doesn't appear where it was last.
        piece.stopMotions();
        piece.run(seq(std::move(pose), show(), std::move(motion), hide()));
    };
    shows(bbq::ladle::handle, both(swingTo({14, 110}, 0, 0), sized(1.25f, 1.25f)), swingTo({14, 120}, 15, seconds));
    shows(bbq::ladle::load, sized(1, 1), scaleTo(0, seconds));
    if (bowl.layers()) return;
    shows(bbq::ladle::stream, both(swingTo({13, 35}, 0, 0), sized(1, 1)),
          both(swingTo({8, 50}, 5, seconds), scaleTo(0.9f, 0.8f, seconds)));
    // It rises behind the bowl's front, which a stand-in doesn't have.
    const Vec2 low{0, hasArtwork(bbq::ladle::rising) ? -20.0f : 0};
    shows(bbq::ladle::rising, both(place(low), sized(0.1f, 0.1f)), both(moveTo({}, seconds), scaleTo(1, seconds)));
}

// Four strokes of the knife, each behind one more part of the brinjal, and then the slices jump up.
void T33_BBQParty::BrinajalCutAction() {
    const Station& board = *station(bbq::RawBrinjal);
    const auto piece = [&board](int number) { return board.piece(numbered("T33N_CB_BrinjalRaw", number)); };
    Node* const knife = piece(11);
    // A visible knife means that a cutting is under way: it is shown at the end of this method and
    // hidden by its last motion.
    if (knife->visible()) return;

    // Four strokes of 0.3 seconds with three lifts of 0.1 between them: 1.2 + 0.3 = 1.5. It has to
    // change with the strokes.
    constexpr float cutting = 1.5f;
    const Motion falls[] = {seq(swingTo({-20, -15}, -25, 0.2f), hide()), swingTo({-25, -15}, -60, 0),
                            swingTo({-20, -5}, -55, 0), swingTo({-10, 0}, -50, 0)};
    constexpr Vec2 raised[] = {{0, 46}, {4, 39}, {11, 34}, {11, 41}}, down[] = {{-8, 12}, {-1, 2}, {1, 6}, {5, -2}};
    std::vector<Motion> strokes;
    for (int cut = 0; cut < 4; ++cut) {
        const auto before = static_cast<float>(cut);
        strokes.push_back(seq(call([=] { knife->setZ(5 - cut); }), swingTo(raised[cut], 0, cut ? 0.1f : 0),
                              swingTo(down[cut], -5, 0.3f)));
        // Cuts 0 to 3 take pieces 6, 5, 4 and 3, each falling as its stroke ends: after 0.3, 0.7,
        // 1.1 and 1.5 seconds.
        piece(6 - cut)->run(seq(swingTo({}, 0, 0), show(),
                                both(seq(wait(0.3f + 0.4f * before), falls[cut]), seq(wait(cutting), hide()))));
        // Pieces 7 to 10 are the slices, shown one by one from 1.5 to 1.56 seconds.
        piece(7 + cut)->stopMotions();
        piece(7 + cut)->run(seq(hide(), wait(cutting + 0.02f * before), show(), bounce(0.05f, 1)({})));
    }
    knife->setVisible(true);
    knife->run(seq(seq(strokes), hide()));
}
