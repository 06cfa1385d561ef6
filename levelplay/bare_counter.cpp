/*
 * Lays out the running truck's dishes on a plain counter and serves a dish when its plate is
 * tapped. The plates are made once, in the constructor, from RecipeStart to RecipeEnd, so the
 * truck must have been prepared before the scene is created. Each sprite carries its dish number,
 * by which plate() finds it again.
 */
#include "levelplay/bare_counter.h"

#include "engine/engine.h"
#include "engine/solid.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "leveldata/trucks.h"
#include "levelplay/pt_pa_top_panel.h"

#include <algorithm>

namespace {
constexpr float counterTop = 350;
constexpr int platesInRow = 8;
constexpr Vec2 firstPlate{120, 250};
constexpr Vec2 nextPlate{128, -110};

void addBoard(Node& scene, float bottom, float height, Colour colour, int z) {
    Node* const board = scene.add(std::make_unique<Solid>(Size{stage().size().width, height}, colour), z);
    // The stage starts WidthAdjust to the left of x = 0, and the board must cover it from its
    // edge.
    board->setPosition(-WidthAdjust, bottom);
}
}  // namespace

std::unique_ptr<Scene> BareCounter::createScene() {
    auto scene = std::make_unique<Scene>();
    scene->add(std::make_unique<BareCounter>());
    return scene;
}

BareCounter::BareCounter() {
    addBoard(*this, 0, stage().size().height, {150, 205, 235}, 0);
    addBoard(*this, 0, counterTop, {150, 100, 70}, 10);
    addBoard(*this, counterTop - 16, 16, {190, 135, 95}, 10);
    for (int dish = RecipeStart; dish <= RecipeEnd; ++dish) {
        const int number = dish - RecipeStart;
        // Whole-number division gives the row before the conversion to float. Number 9 lands in
        // column 1, row 1, at (248, 140).
        const Vec2 place{static_cast<float>(number % platesInRow), static_cast<float>(number / platesInRow)};
        MSSprite* const plate = createTPSprite(this, getItemImageName(dish),
                                               firstPlate + Vec2{place.x * nextPlate.x, place.y * nextPlate.y}, 11);
        AdjustScale1(plate, 100);
        plate->setReceipe(dish);
        // Plain pointers for lookup and taps; plates_ doesn't own the sprites.
        plates_.push_back(plate);
    }
    listen({.began = [this](const Touch& touch) {
        tapped(ownPoint(touch.at));
        return true;
    }});
}

void BareCounter::checkForHint() { panel().PAHintOverCallback(); }

MSSprite* BareCounter::plate(int dish) const {
    const auto found =
        std::find_if(plates_.begin(), plates_.end(), [dish](const MSSprite* p) { return p->getReceipe() == dish; });
    return found == plates_.end() ? nullptr : *found;
}

void BareCounter::tapped(Vec2 at) {
    for (MSSprite* const plate : plates_) {
        if (!isTapped(this, plate, at)) continue;
        TapEffect(plate);
        panel().ServeCustomer(plate);
    }
}
