/*
 * Offers a newer version of the game, without a close button when the update is compulsory.
 */
#include "truckmap/update_prompt.h"

#include "engine/engine.h"
#include "foundation/app/host_bridge.h"
#include "foundation/globals.h"
#include "frontend/links.h"

bool UpdatePrompt::takeOccasion() {
    constexpr auto asked = "CheckIsNewVersionOfAppInstalled";
    if (settings().getBool(asked) && !IsUpdateCompulsary) return false;
    // Noted before the offer is checked, so the occasion is used up even if there is no update.
    settings().setBool(asked, true);
    settings().flush();
    return demoClass::isUpdateOffered();
}

UpdatePrompt::UpdatePrompt() {
    frame("Sc9Pop_BG.png", {531, 350});
    title("Update");
    text("A new version of the game is here!", {568, 355}, {.box = {425, 165}});
    button("Sc9Pop_GreenBTN.png", {568, 222}, "Update", openStorePage);
    if (!IsUpdateCompulsary) closeButton({810, 463});
}
