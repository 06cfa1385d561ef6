/*
 * Builds the kite party's kitchen and plays the dough-rolling show on its board. The constructor
 * hands the plan to Kitchen, puts up the scenery and then sets up the four lines. Later, when a
 * tawa starts cooking, cookingStarted sets off RotiRawBaseAction, which runs separate motions on
 * several pieces of the dough board at once. Those motions share no signal and keep in step only
 * through matching durations, so a change to one timing usually means changing others.
 */
#include "trucks/t09_kite/t9_kiteparty.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "foundation/effects/kv_sound_action.h"
#include "foundation/effects/motions.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t09_kite/stations.h"

// truck.h passes the address of this function to the Truck record, so it has to stay static and
// keep its signature.
std::unique_ptr<Scene> T9_KiteParty::createScene() { return sceneWith<T9_KiteParty>(); }

// Kitchen is constructed from the plan before the body runs, so the setup calls below already have
// a kitchen to add to.
T9_KiteParty::T9_KiteParty() : Kitchen(kite::plan) {
    addScenery();
    createSugercanJuice();
    createPuranPoli();
    createPongal();
    createLaddu();
}

// The paired pieces mirror each other about x = 568.5, next to the 568 of the central ones: the
// firkis stand at -160 and 1297, the balloons at 7 and 1130. Move one of a pair and the other has
// to move the opposite way. The balloons' anchors, 0.2 and 0.8, and their sway angles, -3 and 3,
// are mirrored too.
void T9_KiteParty::addScenery() {
    // The backdrop goes on the scene itself, while the rest of the scenery goes on the node that
    // play() returns.
    decorate(*this, {decor("T9N_BG.png", middle, 1)});
    decorate(play(), {
                         decor("T9N_BGTree.png", middle, 1),
                         decor("T9N_baseBottomring.png", {568, 78}, 1),
                         decor("T9N_baseFirki.png", {-160, 698}, 1).mirrored().around({0, 1}),
                         decor("T9N_baseFirki.png", {1297, 698}, 1).around({1, 1}),
                         decor("T9N_base1.png", {568, 230}, 2),
                         decor("T9N_baseDori.png", {568, 681}, 50),
                         decor("T9N_baseBalloon.png", {7, 695}, 51).mirrored().around({0.2f, 1}).doing(sway(-3, 0, 2)),
                         decor("T9N_baseBalloon.png", {1130, 692}, 51).around({0.8f, 1}).doing(sway(3, 0, 2)),
                         decor("T9N_Dustbin1.png", {1045, 18}, 20),
                     });
}

void T9_KiteParty::createSugercanJuice() { setupLine(kite::juice); }

void T9_KiteParty::createPuranPoli() { setupLine(kite::puranpoli); }

void T9_KiteParty::createPongal() { setupLine(kite::pongal); }

void T9_KiteParty::createLaddu() { setupLine(kite::laddu); }

// The cooking time is left unnamed because the show has a fixed length of its own. Cookers other
// than the tawas pass through here without any effect.
void T9_KiteParty::cookingStarted(Station& cooker, float) {
    if (cooker.isOf(kite::Tawas)) RotiRawBaseAction();
}

// The balls of dough wobble, and the next one is patted flat and rolled out. The tawa doesn't wait for that.
void T9_KiteParty::RotiRawBaseAction() {
    // The board and its pieces are dereferenced as soon as they are found, so the station and
    // every name used below must exist by the time a tawa can start.
    const Station& board = *station(kite::DoughBoard);
    for (const int ball : {0, 1, 2}) {
        // Balls 0, 1 and 2 give the numbers 6, 7 and 8 in the picture names.
        Node& dough = *board.piece(numbered("T9N_PPRotiRaw", 6 + ball));
        // A ball that still moves ends the whole call, the rolling included, so tawas started
        // together don't pile up wobbles.
        if (dough.moving()) return;
        // Delays of 0, 0.02 and 0.04 seconds make the wobble pass from ball to ball.
        dough.run(seq(wait(0.02f * static_cast<float>(ball)), squash()));
    }
    Node& flat = *board.piece(kite::board::flatDough);
    // The wobble is shorter than the rolling may be, so this second check is needed: a tawa
    // started during the 1.2 seconds of rolling can make the balls wobble again, but doesn't start
    // a second set of motions on the same pieces.
    if (flat.moving()) return;

    // Seconds from the start, and each is a sum of steps below. The lump lands after three
    // scalings of 0.05, at 0.15. It is patted by 0.15 + 0.5 + 0.05 = 0.7, and the flat dough is
    // back to normal size at 0.7 + 0.4 + 0.1 = 1.2. If a step changes length, the matching
    // constant must change with it, or pieces overlap or leave a gap.
    constexpr float lands = 0.15f, patted = 0.7f, over = 1.2f;
    // The pointer is captured by value because the call runs about 0.65 seconds in, long after
    // this method has returned. The cast is static, so the piece must really be a Particles.
    // Emission stops 0.2 seconds after it starts.
    const Motion puff = call([flour = static_cast<Particles*>(board.piece(kite::board::flour))] {
        flour->setVisible(true);
        flour->start();
        flour->run(seq(wait(0.2f), stopEmitting()));
    });
    // Picture and size are reset first so that every run begins alike, whatever the last one left
    // behind. The five frames of 0.1 seconds last exactly as long as the jump, 0.5. The leading ::
    // picks the free function play, since Kitchen's own play() would otherwise hide it.
    board.piece(kite::board::lump)
        ->run(seq(showing(kite::board::lump), sized(0, 0), show(), scaleTo(0.5f, 1.2f, 0.05f), scaleTo(1, 0.9f, 0.05f),
                  scaleTo(1, 0.05f),
                  both(::play(pictures().animation("T9KP_PPRotiRawAnim%d.png", 1, 5, 0.1f)), jump(10, 0.5f)), puff,
                  wait(0.05f), hide()));
    // The old flat dough vanishes as the lump lands and returns at 0.7, just when the lump hides,
    // so it looks as if the lump had become the flat piece. It is last to finish, which makes its
    // moving() a fair test for the whole show.
    flat.run(seq(wait(lands), hide(), wait(patted - lands), show(), scaleTo(1.5f, 0.4f), wait(0.1f), sized(1, 1)));
    // The resting pin is away from 0.7 to 1.2 while the rolling one takes its place, so two pins
    // don't show at once.
    board.piece(kite::board::restingPin)->run(seq(wait(patted), hide(), wait(over - patted), show()));
    // The pin rolls out by 50, 50 and back by the same amount, which leaves it where it began,
    // ready for the next run. Both moves must stay opposite, or the pin would drift a little with
    // each roti.
    board.piece(kite::board::rollingPin)
        ->run(seq(wait(patted), show(),
                  both(KvSoundAction::create("rolling pin_vizi vevav.mp3", 0.2f), moveBy({50, 50}, 0.2f)),
                  moveBy({-50, -50}, 0.2f), hide()));
}
