/*
 * Builds the scenery in two separate steps, the wall and then the counter, into the window it is
 * given. A caller can therefore put pieces of its own between them, as BPE_StartPopup does with
 * its board.
 */
#include "events/ice_cream/parlour.h"

#include "events/widgets/idling_chef.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"

void addParlourWall(Node* window) {
    createBackdrop(window, "BPE_StartPopupBack.png");
    Node* const sign = createTPSprite(window, "BPE_StartPopupTitleBack.png", {568, 577}, 1);
    writeText(sign, "Ice Cream Event", middleOf(sign, {0, 4}),
              {fonts::button, 40, {450, 40}, {254, 242, 193}, {126, 67, 19}, 2});
}

void addParlourCounter(Node* window, Vec2 chefAt, bool chefMirrored) {
    // Added before the counter, which then covers the chef's lower part.
    window->add(std::make_unique<IdlingChef>(chefAt, 1, chefMirrored));
    createTPSprite(window, "BPE_StartPopupCharUp.png", {566, 118});
    Node* const first = createTPSprite(window, "BPE_StartPopupLight1.png", {248, 291});
    Node* const second = createTPSprite(window, "BPE_StartPopupLight2.png", {248, 291});
    second->setVisible(false);
    // The second light takes the opposite state of what the first is about to get, so after each
    // tick exactly one of them shows. The order matters: flipping the first one beforehand would
    // make both equal.
    first->every(0.2f, [first, second] {
        second->setVisible(first->visible());
        first->setVisible(!first->visible());
    });
    createTPSprite(window, "BPE_StartPopupDecoration.png", {191, 158});
}
