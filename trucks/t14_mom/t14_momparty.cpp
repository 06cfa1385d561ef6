/*
 * Sets up the kitchen of the Mom party from the plan and adds its one special behaviour, the
 * stirring of the batter. The constructor hands the plan to Kitchen, prepares the stirring motion
 * once, and then places the scenery and the four lines. Later, when a pan starts cooking,
 * cookingStarted plays the prepared motion on the batter station, which setUpSkewer has to have
 * created by then.
 */
#include "trucks/t14_mom/t14_momparty.h"

#include "engine/engine.h"
#include "trucks/kitchen/scenery.h"
#include "trucks/kitchen/station.h"
#include "trucks/t14_mom/stations.h"

namespace {
// Marks the stirring motion so that cookingStarted can stop it without touching other motions on
// the batter.
constexpr int stirringTag = 582;

// Makes one round of stirring from pictures 1 to 11, at 0.1 seconds each.
Motion onceRound() {
    Animation round = pictures().animation("T14N_SBFrame%d.png", 1, 11, 0.1f);
    // The first picture is added again at the end so that the batter comes to rest as it began.
    // That makes 12 pictures and 1.2 seconds. The list must not be empty, since front needs an
    // element.
    round.pictures.push_back(round.pictures.front());
    return play(round).tagged(stirringTag);
}
}  // namespace

std::unique_ptr<Scene> T14_MomParty::createScene() { return sceneWith<T14_MomParty>(); }

// The base class gets the plan before anything else, and the lines set up below are the same ones
// the plan points to.
T14_MomParty::T14_MomParty() : Kitchen(mom::plan), stirring_(onceRound()) {
    addScenery();
    setUpDrink();
    setUpPie();
    setUpSkewer();
    setUpWonton();
}

void T14_MomParty::addScenery() {
    // The background goes on the scene itself, while the deco and the two bases go into play()
    // along with the order numbers 1 and 4.
    decorate(*this, {decor("T14N_BG.png", middle)});
    decorate(play(), {decor("T14N_Deco.png", middle, 1), decor("T14N_Base0.png", {567, 86}, 1),
                      decor("T14N_Base1.png", {625, 216}, 4)});
}

void T14_MomParty::setUpDrink() { setupLine(mom::drink); }

void T14_MomParty::setUpPie() { setupLine(mom::pie); }

void T14_MomParty::setUpSkewer() { setupLine(mom::skewer); }

void T14_MomParty::setUpWonton() { setupLine(mom::wonton); }

// Called for cookers of other kinds too, such as the ovens, so anything but a pan is turned away
// first. The length of cooking is ignored because the round of stirring has its own fixed time.
void T14_MomParty::cookingStarted(Station& cooker, float) {
    if (!cooker.isOf(mom::Pans)) return;
    // The pointer is used without a test, which relies on the Batter row being part of the skewer
    // line.
    Station& batter = *station(mom::Batter);
    // Stopping comes first so that two rounds never run at once. If a second pan is filled 0.5
    // seconds after the first, the 1.2 second round starts again from its first picture.
    batter.stopMotion(stirringTag);
    batter.run(stirring_);
}
