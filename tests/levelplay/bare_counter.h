/*
 * Puts a playable level on the screen in which finished dishes take the place of cooking. The
 * constructor lays out one plate per recipe number from RecipeStart to RecipeEnd, and a touch goes
 * through tapped() to the panel, which serves that plate. The range is read once, during
 * construction, so the truck has to be configured before createScene() is called.
 */
#pragma once

#include "engine/engine.h"
#include "engine/solid.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "leveldata/trucks.h"
#include "levelplay/play_scene.h"
#include "levelplay/pt_pa_top_panel.h"

#include <algorithm>
#include <vector>

// A counter without a kitchen: each dish of the running truck stands ready on a plate that is never empty, and a tap
// serves it.
class BareCounter : public PlayScene {
public:
    static std::unique_ptr<Scene> createScene();
    BareCounter();

    void checkForHint() override;

    MSSprite* plate(int dish) const;  // null for a dish that the truck doesn't have

private:
    static constexpr float counterTop = 350;
    static constexpr int platesInRow = 8;
    static constexpr Vec2 firstPlate{120, 250};
    static constexpr Vec2 nextPlate{128, -110};

    void addBoard(float bottom, float height, Colour colour, int z) {
        add(std::make_unique<Solid>(Size{stage().size().width, height}, colour), z)->setPosition(-WidthAdjust, bottom);
    }
    void tapped(Vec2 at);

    // In recipe order and filled only by the constructor; both the lookup by dish and the hit test
    // walk through it.
    std::vector<MSSprite*> plates_;
};

inline std::unique_ptr<Scene> BareCounter::createScene() {
    auto scene = std::make_unique<Scene>();
    scene->add(std::make_unique<BareCounter>());
    return scene;
}

inline BareCounter::BareCounter() {
    addBoard(0, stage().size().height, {150, 205, 235}, 0);
    addBoard(0, counterTop, {150, 100, 70}, 10);
    addBoard(counterTop - 16, 16, {190, 135, 95}, 10);
    for (int dish = RecipeStart; dish <= RecipeEnd; ++dish) {
        const int number = dish - RecipeStart;
        // Column and row, counted from zero. The tenth dish has number 9, so 9 % 8 = 1 and 9 / 8 =
        // 1, which puts it at 120 + 128 = 248 and 250 - 110 = 140.
        const Vec2 place{static_cast<float>(number % platesInRow), static_cast<float>(number / platesInRow)};
        MSSprite* const plate = createTPSprite(this, getItemImageName(dish),
                                               firstPlate + Vec2{place.x * nextPlate.x, place.y * nextPlate.y}, 11);
        AdjustScale1(plate, 100);
        // This number is what plate() compares, so without it no dish would be found.
        plate->setReceipe(dish);
        plates_.push_back(plate);
    }
    listen({.began = [this](const Touch& touch) {
        tapped(ownPoint(touch.at));
        return true;
    }});
}

inline void BareCounter::checkForHint() { panel().PAHintOverCallback(); }

inline MSSprite* BareCounter::plate(int dish) const {
    const auto found =
        std::find_if(plates_.begin(), plates_.end(), [dish](const MSSprite* p) { return p->getReceipe() == dish; });
    return found == plates_.end() ? nullptr : *found;
}

inline void BareCounter::tapped(Vec2 at) {
    for (MSSprite* const plate : plates_) {
        if (!isTapped(this, plate, at)) continue;
        TapEffect(plate);
        panel().ServeCustomer(plate);
    }
}
