/*
 * Two answers over the plates: the red button leaves the run, and the green one, which the back
 * key also presses, closes the question and lets the run go on.
 */
#include "events/pick_a_plate/pick_plate_exit_popup.h"

#include "events/pick_a_plate/pick_plate_pa_popup.h"
#include "events/pick_a_plate/pick_plate_win_popup.h"
#include "events/pick_a_plate/plate_looks.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/translation.h"
#include "foundation/windows/sc9_sprite.h"

PickPlate_ExitPopup::PickPlate_ExitPopup(PickPlate_PAPopup& plates) {
    addPlatesFrame(root(), {551, 290}, {535, 310}, "Exit", -10);
    text("Exit and claim your rewards?", {568, 335}, {.size = 45, .box = {375, 90}});
    const Reaction exit = [this, &plates] {
        // With nothing collected the plates close at once. Otherwise the claim is added to the
        // plates and not to this window, so it stays when this one is removed.
        if (PPEventGlobalRewardList.empty()) return plates.close();
        plates.show<PickPlate_WinPopup>();
        remove();
    };
    button("Sc9Pop_RedBTN.png", {430, 220}, MultiLanguage("Exit") + " & " + MultiLanguage("Claim"), exit,
           {.size = {219, 82}, .letters = 30});
    backKeyPresses(button("Sc9Pop_GreenBTN.png", {677, 219}, "Continue", [this] { close(); },
                          {.size = {214, 82}, .letters = 35, .outline = Colour{20, 86, 0}}));
}
