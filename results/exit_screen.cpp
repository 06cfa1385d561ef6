/*
 * Asks for a yes before the level is given up, and takes a heart for it. The constructor builds
 * the board and its ways to close; only quit adds the trip to the level, so the cross and a tap
 * beside the board just close the window.
 */
#include "results/exit_screen.h"

#include "foundation/globals.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"
#include "results/after_level.h"

ExitScreen::ExitScreen() {
    const Node* const board = frame("Sc9Pop_BG.png", {531, 400});
    title("Exit");
    heart_ = picture("NWUTPHeart.png", {568, 420}, 1);
    heart_->setScale(1.5f);
    text("Really want to quit?", {568, 345}, {.size = 40, .box = {425, 50}});
    text("You will lose a life", {568, 290}, {.box = {425, 45}});
    button("Sc9Pop_RedBTN.png", {568, 200}, "Yes", [this] { quit(); });
    closeButton({815, 490});
    // A tap beside the board closes it too.
    const auto beside = [this, board](Vec2 onStage) {
        return busy() || isTapped(this, board, ownPoint(onStage)) ? nullptr : dimmer();
    };
    root()->listen(buttonTouches(beside, [this](Node&) { close(); }));
}

void ExitScreen::quit() {
    isPausePA = false;
    onClosed([] { goToLevel(WhichLevel); });
    // The window stays open for as long as loseHeart returns, so the heart's loss is seen first.
    root()->run(seq(wait(loseHeart(heart_)), call([this] { close(); })));
}
