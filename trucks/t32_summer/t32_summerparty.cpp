/*
 * Builds the kitchen scene in its constructor: the base class takes the plan first, then the
 * scenery goes in, then the five lines one after another. The setup methods hand constant line
 * data to setupLine, so what a station does is changed in that data and not here.
 */
#include "trucks/t32_summer/t32_summerparty.h"

#include "trucks/kitchen/scenery.h"
#include "trucks/t32_summer/stations.h"

std::unique_ptr<Scene> T32_SummerParty::createScene() { return sceneWith<T32_SummerParty>(); }

T32_SummerParty::T32_SummerParty() : Kitchen(summer::plan) {
    addScenery();
    setupDrink();
    setupFruit();
    setupCandy();
    setupFrechFries();
    setupFish();
}

void T32_SummerParty::addScenery() {
    decorate(*this, {decor("T32N_BG.png", middle)});
    decorate(play(), {decor("T32N_Base1.png", middle, 1), decor("T32N_Base2.png", {542, 133}, 2)});
    for (int number = 1; number <= 10; ++number) {
        const Part palm = decor(numbered("T31BgCocoTree", number), {-200, 74}, 1).around({0.47f, 0.5f});
        // Palms 3, 6, 9 and 10 get side -1, so inTheWind receives (-5, -3) for them and (5, 3) for
        // palms 2, 4, 5, 7 and 8. Palm 1 gets no motion.
        const float side = number % 3 == 0 || number == 10 ? -1 : 1;
        decorate(play(), {number == 1 ? palm : palm.doing(inTheWind(5 * side, 3 * side))});
    }
    decorate(play(), {decor("T32N_LDeco1.png", {0, 156}, 1), decor("T32N_LDeco2.png", {-32, 408}, 1),
                      decor("T32N_LDeco3.png", {-134, 382}, 1)});
}

void T32_SummerParty::setupDrink() { setupLine(summer::drink); }

void T32_SummerParty::setupFruit() { setupLine(summer::fruit); }

void T32_SummerParty::setupCandy() { setupLine(summer::candy); }

void T32_SummerParty::setupFrechFries() { setupLine(summer::fries); }

void T32_SummerParty::setupFish() { setupLine(summer::fish); }
