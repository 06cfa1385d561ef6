/*
 * Lays out a page of pictures and arrows and sends them in, each a little after the one before.
 * The whole window then acts as one button: a tap or the back key closes it, unless it is busy.
 */
#include "events/widgets/how_to.h"

#include "foundation/windows/ms_sprite.h"

void HowTo::showHint(Window& over, const HowToPage& page) { over.add(std::make_unique<HowTo>(page), 100); }

HowTo::HowTo(const HowToPage& page) {
    constexpr float beat = 0.05f;
    TextLook look{fonts::button, 40, {280, 40}, page.letters, page.outline, 1};
    for (float delay = 0; const auto& [name, at, caption] : page.steps) {
        // Pictures above the middle come from above and the others from below, starting 800 units
        // away. The same direction serves for the gentle bobbing afterwards.
        const Vec2 outwards{0, at.y > middle.y ? 1.0f : -1.0f};
        Node* const step = picture(name, at + outwards * 800);
        writeText(step, caption, {step->size().width / 2, -30}, look);
        const Motion bob = forever(seq(moveTo(at + outwards * 20, 1), moveTo(at, 1)));
        // The bobbing is endless, so it is started as a separate motion once the picture has
        // arrived. It is captured by value because it must outlive this loop.
        step->run(
            seq(wait(delay), moveTo(at, 0.7f).eased(Ease::BackInOut), callWith([bob](Node& it) { it.run(bob); })));
        delay += beat;
    }
    // The delay starts from 0 again, so arrows grow while the pictures are still flying in; the
    // third arrow begins after 0.1 seconds.
    for (float delay = 0; const auto& [name, at, turn, scale] : page.arrows) {
        Node* const arrow = picture(name, at);
        arrow->setRotation(turn);
        arrow->setScale(0);
        arrow->run(seq(wait(delay), scaleTo(scale, 1).eased(Ease::BackInOut)));
        delay += beat;
    }
    look.box.width = 300;
    look.outlineWidth = page.promptOutlineWidth;
    text("Tap To Continue", {568, 50}, look);

    const auto goOn = [this] {
        if (!busy()) close();
        // Handled even while busy, so an early tap or back key is used up here.
        return true;
    };
    root()->listen({.began = [goOn](const Touch&) { return goOn(); }, .swallows = true});
    root()->onBackKey(goOn);
}

void HowTo::enter() {
    dimmer()->setOpacity(220);
    ignoreTaps(2);
}

float HowTo::leave() {
    // Keeps a quick second tap from acting on the window below while this one vanishes.
    if (Window* const below = around(*this)) below->ignoreTaps(0.5f);
    return vanish();
}
