/*
 * Lays a backdrop with a turning wheel over a window and takes all input while it is there.
 * cover() also sets a time after which it goes.
 */
#include "teams/widgets/fb_loading.h"

#include "engine/engine.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"

FB_Loading::FB_Loading() {
    takeAllInput(*this);
    createBackdrop(this, "Complete_PopupBg.png")->setOpacity(200);
    const Animation turn = pictures().animation("FB_LB_RoundLoad%d.png", 0, 12, 0.1f);
    createTPSprite(this, "FB_LB_RoundLoad0.png", {568, 320})->run(forever(play(turn)));
}

Node* FB_Loading::cover(Node& window, int tag, float seconds, std::function<void()> then) {
    Node* const overlay = window.add(std::make_unique<FB_Loading>(), layer, tag);
    overlay->after(seconds, [overlay, then = std::move(then)] {
        // The cover goes first, so that what follows may cover the window again under the same
        // tag.
        overlay->remove();
        if (then) then();
    });
    return overlay;
}
