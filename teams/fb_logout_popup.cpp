/*
 * Asks for a decision with two buttons: the red one signs out through logOut(), the blue one just
 * closes the window. The back key presses the blue one, so leaving by that key keeps the account.
 */
#include "teams/fb_logout_popup.h"

#include "foundation/effects/popup_effects.h"
#include "foundation/translation.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/fb_helper_static.h"

FBLogoutPopup::FBLogoutPopup() {
    constexpr Size buttonSize{188, 80};
    frame("Sc9Pop_BG.png", {500, 346}, {569, 180})->setAnchor({0.5f, 0});
    title(MultiLanguage("Log Out") + "!");
    picture("FBLogoutAlertIcon.png", {568, 438});
    text("After Logging Out Your Future Game Progress Will Not Be Saved!", {568, 360},
         {.size = 45, .box = {400, 90}, .colour = {168, 80, 14}});
    button("Sc9Pop_RedBTN.png", {467, 268}, "Log Out", [this] { logOut(); },
           {.size = buttonSize, .outline = Colour{174, 0, 0}});
    backKeyPresses(button("Sc9Pop_BlueBTN.png", {669, 268}, MultiLanguage("Nope") + "!", [this] { close(); },
                          {.size = buttonSize}));
}

// remove() stands last, so that nothing here uses the window once it has been taken away.
void FBLogoutPopup::logOut() {
    FBHelperStatic::Logout();
    remove();
}

void FBLogoutPopup::enter() { enterUnfolding(); }

float FBLogoutPopup::leave() { return PopupExit(dimmer(), this); }
