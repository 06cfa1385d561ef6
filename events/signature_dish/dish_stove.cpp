/*
 * Draws the pot and the plate, and shows the dish's progress in two ways. The constructor shows
 * the layers whose gifts are already opened, so a new window picks up earlier progress; addToDish
 * later pops in single layers, found by the tags set at the start.
 */
#include "events/signature_dish/dish_stove.h"

#include "engine/clip.h"
#include "engine/engine.h"
#include "engine/particles.h"
#include "engine/random.h"
#include "engine/system.h"
#include "events/signature_dish/ingredients.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"

#include <algorithm>

namespace {

constexpr int garnish = 5;  // the layer that comes with the last ingredient's

}  // namespace

DishStove::DishStove() {
    createTPSprite(this, "SDE_PlateBase.png", {803, 330});
    addPot();
    plate_ = createTPSprite(this, "SDE_IngrediantPlate0.png", {741, 304}, 2);
    for (int number = 1; number <= garnish; ++number) {
        Node* const layer = createTPSprite(plate_, formatted("SDE_IngrediantPlate%d.png", number), middleOf(plate_));
        layer->setTag(number);
        // Layer 5 has no ingredient of its own: min(5, 4) ties it to ingredient 4, as addToDish
        // does.
        layer->setVisible(isIngredientGiftOpened(std::min(number, dishIngredients)));
    }
    createTPSprite(plate_, "SDE_IngrediantPlate6.png", middleOf(plate_));
}

void DishStove::addPot() {
    constexpr Vec2 hob{893, 407};
    createTPSprite(this, "SDE_PlateStovePot0.png", hob);
    Node* const broth = createTPSprite(this, "SDE_PlateStovePot1_1.png", {876, 425});
    broth->run(forever(play(pictures().animation("SDE_PlateStovePot1_%d.png", 1, 16, 0.075f))));
    // The broth's first frame is the stencil, which keeps the bubbles within its outline.
    Clip* const surface = broth->add(std::make_unique<Clip>(MSSprite::create("SDE_PlateStovePot1_1.png")), 3);
    surface->setAlphaThreshold(0.1f);
    surface->setPosition(middleOf(broth));
    surface->add(std::make_unique<Particles>("T13N_BubbleMin.plist"), 12);
    createTPSprite(this, "SDE_PlateStovePot2.png", hob);
    Node* const food = createTPSprite(this, "SDE_StoveFood_Raw.png", hob);
    // Each stretch takes 0.3 s but a new one starts every 0.1 s, so the food never rests.
    food->every(0.1f, [food] { food->run(scaleTo(randomBetween(0.95f, 1.05f), 0.3f)); });
}

void DishStove::addToDish(int ingredient) {
    const auto popIn = [this](int number, float delay) {
        Node* const layer = plate_->child(number);
        layer->setVisible(true);
        // Scale 0 keeps the layer unseen during its delay. With ingredient 4, the garnish follows
        // 0.1 s later and both are done after 0.3 s.
        layer->setScale(0);
        layer->run(seq(wait(delay), scaleTo(1.2f, 0.1f), scaleTo(1, 0.1f)));
    };
    popIn(ingredient, 0);
    if (ingredient == dishIngredients) popIn(garnish, 0.1f);
}
