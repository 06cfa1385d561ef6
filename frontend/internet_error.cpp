/*
 * Shows a fixed message in a Window that its one button, or the back key, closes.
 */
#include "frontend/internet_error.h"

#include "foundation/effects/popup_effects.h"
#include "foundation/windows/sc9_sprite.h"

InternetError::InternetError() {
    constexpr Colour brown{174, 69, 13};
    frame("Sc9Pop_BG.png", {485, 347}, {568, 315});
    StringConvertToUpperCase(title("Ads"));
    text("Something went wrong, Please try again", {568, 380},
         {.size = 40, .box = {380, 100}, .colour = brown, .bold = true});
    text("or check internet", {568, 300}, {.size = 30, .box = {380, 100}, .colour = brown});
    backKeyPresses(button("Sc9Pop_GreenBTN.png", {568, 210}, "Ok", [this] { close(); },
                          {.size = {190, 75}, .pace = {.before = 0.3f}}));
}

// The five parts come in drawing order after 0.1, 0.2, 0.4, 0.5 and 0.6 seconds, so the button
// can't be pressed before 0.6.
void InternetError::enter() { enterPartByPart(PopupItemEffect); }

float InternetError::leave() { return PopupExit(dimmer(), this); }
