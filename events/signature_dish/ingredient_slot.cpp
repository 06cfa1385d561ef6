/*
 * Builds one ingredient's tile from the saved progress and doesn't refresh it afterwards: the
 * popup puts a new tile in its place when something changes. The constructor adds the Find button
 * before the sources, because their list hangs from the button's position. That list is built
 * hidden, and showSources opens or closes it.
 */
#include "events/signature_dish/ingredient_slot.h"

#include "engine/random.h"
#include "events/event_registry.h"
#include "events/signature_dish/ingredients.h"
#include "events/widgets/count_bar.h"
#include "foundation/windows/places.h"

#include <algorithm>
#include <vector>

namespace {

using namespace event;

// Row 0 is ingredient 1. The info popup holds the same facts sorted by event, so a change here
// needs its match there.
const std::vector<int> sourcesOf[dishIngredients] = {
    {deliveryBox, signatureDish, levels, tournament, pickPlate},
    {deliveryBox, signatureDish, levels, tournament, pickPlate},
    {signatureDish, miniGame, levels, tournament, diceBoard},
    {signatureDish, miniGame, levels, iceCream, diceBoard},
};

// The times are drawn once, when the motion is made, and then repeat, so two gifts wobble out of
// step. One round lasts 0.95 to 1.1 s, half a second of it rest.
Motion wobble() {
    const auto seconds = [] { return randomBetween(0.15f, 0.2f); };
    return forever(
        seq({scaleTo(1.2f, 0.9f, seconds()), scaleTo(0.9f, 1.2f, seconds()), scaleTo(1, seconds()), wait(0.5f)}));
}

}  // namespace

IngredientSlot::IngredientSlot(int ingredient) : MSSprite(getSpriteFrame("SDE_IngredientBack.png")) {
    createTPSprite(this, DBGetGiftImage(gift::ingredient(ingredient)), middleOf(this, {0, 15}));
    addFindButton();
    addProgress(ingredient);
    addSources(ingredient);
    if (!isIngredientGiftOpened(ingredient)) return;
    setOpacity(150);
    find_->setVisible(false);
}

void IngredientSlot::addFindButton() {
    find_ = createTPSprite(this, "SDE_IngredientBtnFind.png", {size().width / 2, size().height - 5});
    createTPSprite(find_, "SDE_IngredientBtnFindGlass.png", {find_->size().width - 20, find_->size().height / 2});
    writeText(find_, "Find", middleOf(find_, {-10, -2}),
              {fonts::button, 30, {60, 35}, {255, 255, 255}, {0, 75, 123}, 2});
}

void IngredientSlot::addProgress(int ingredient) {
    const bool opened = isIngredientGiftOpened(ingredient);
    Node* const back = createTPSprite(this, "SDE_IngredientProgressBack.png", {size().width / 2, 25});
    CountBar* const bar = createCountBar(back, "SDE_IngredientProgress.png", middleOf(back));
    // Moves the count aside for the mark that an opened ingredient gets near the bar's left end.
    const float besideMark = opened ? 8 : 0;
    bar->writeCount(this, {size().width / 2 + besideMark, 50}, {.size = 30, .box = {92, 30}, .colour = {127, 62, 50}});
    bar->showCount(getSDEIngredientValue(ingredient), SDishTotalIngredient(ingredient));

    Node* const present = createTPSprite(back, opened ? "SDE_IngredientGiftOpen.png" : "SDE_IngredientGift.png",
                                         {back->size().width, -5}, 2);
    // Anchored at its foot, so the wobble stretches it upwards from there.
    present->setAnchor({0.5f, 0});
    if (isIngredientGiftReady(ingredient)) present->run(wobble());
    if (!opened) return;
    back->setOpacity(100);
    bar->setOpacity(100);
    present->setColour({150, 150, 150});
    createTPSprite(back, "FB_BS_RightMark.png", {10, back->size().height / 2 + 30}, 2);
}

void IngredientSlot::addSources(int ingredient) {
    constexpr float apart = 80;
    std::vector<int> known = sourcesOf[ingredient - 1];
    std::erase_if(known, [](int id) { return !isEventActive(id, false); });
    const float length = apart * static_cast<float>(known.size());

    sources_ = add(std::make_unique<Node>(), 10);
    sources_->setPosition(find_->position() - Vec2{0, 0.2f * find_->size().height});
    Node* const tag = createTPSprite(sources_, "SDE_FindInfoTag.png", {});
    tag->setAnchor({0.5f, 1});
    // The tag widens with its icons but keeps at least half its width: on a picture 240 wide, four
    // icons give 320 / 240 = 1.33, and one gives 0.5 rather than 0.33.
    tag->setScale(std::max(length / tag->size().width, 0.5f), 1);
    // Centres the icons under the button: three of them take 240, so x runs -80, 0, 80.
    for (float x = (apart - length) / 2; const int id : known) {
        createTPSprite(sources_, GetEventIconImage(id), {x, -tag->size().height / 2 - 5})->setScale(0.7f);
        x += apart;
    }
    showSources(false);
}

void IngredientSlot::showSources(bool shown) {
    setZ(shown ? 10 : 0);  // they reach over the neighbours
    // Ends the motion of an earlier pop-up, or its hide() would cut the new one short.
    sources_->stopMotions();
    sources_->setScale(0);
    sources_->setVisible(shown);
    if (shown) sources_->run(seq(scaleTo(1.1f, 0.1f), scaleTo(1, 0.1f), wait(2), hide()));
}
