/*
 * Puts the question in a Window whose "Yes" calls demoClass::ExitGame and whose "No" only closes
 * it.
 */
#include "frontend/exit_game.h"

#include "foundation/app/host_bridge.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/windows/sc9_sprite.h"

ExitGame::ExitGame() {
    const ButtonLook look{.size = {180, 80}, .letters = 40, .font = fonts::light};
    frame("Sc9Pop_BG.png", {500, 346}, {568, 353});
    title("Exit Game");
    text("Sure You Wanna Quit?", {568, 387}, {.size = 40, .box = {346, 106}, .colour = {168, 80, 14}});
    button("Sc9Pop_RedBTN.png", {467, 278}, "Yes", demoClass::ExitGame, look);
    // The back key answers "No", so pressing it again leaves the question without quitting.
    backKeyPresses(button(
        "Sc9Pop_BlueBTN.png", {669, 278}, "No", [this] { close(); }, look));
}

float ExitGame::leave() { return PopupExit(dimmer(), this); }
