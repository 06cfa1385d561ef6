/*
 * Shows all that the run has collected and, on a tap, grants it, lets the gifts fly from their
 * pictures in the grid and closes the plates. The title tells a run that reached the jackpot round
 * from one that stopped earlier.
 */
#include "events/pick_a_plate/pick_plate_win_popup.h"

#include "events/gifts.h"
#include "events/pick_a_plate/pick_plate_pa_popup.h"
#include "events/pick_a_plate/plate_gift_grid.h"
#include "events/pick_a_plate/plate_looks.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/effects/sound.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/confetti.h"

PickPlate_WinPopup::PickPlate_WinPopup(PickPlate_PAPopup& plates) {
    const PlateGiftGrid* const grid =
        addPlatesSummary(root(), {.at = {568, 382},
                                  .title = PPEventGetLevel() == platesJackpotRound ? "Big Win" : "Claim Rewards",
                                  .heading = "Rewards",
                                  .headingLook = {.size = 40, .box = {135, 40}},
                                  .advice = "Claim these rewards!"});
    Node* const claim = createButton(root(), "Sc9Pop_GreenBTN.png", {567, 99}, "Claim",
                                     {.size = {278, 86}, .letters = 50, .outline = Colour{20, 86, 0}});
    const Reaction pay = [this, &plates, grid, claim] {
        // A copy, because claiming empties the list, and the loop below would find no codes. The
        // grid was built from the same list, so each code has a picture there.
        const std::vector<int> codes = PPEventGlobalRewardList;
        claimPlateGifts();
        for (const int code : codes) DBAddGifts(code, grid->pictureOf(code), this);
        claim->run(seq(wait(0.2f), hide()));
        // Closing the plates ends this popup too, as it is their child.
        root()->run(seq(wait(1.5f), call([&plates] { plates.close(); })));
    };
    onTap(claim, pay, atOnce);
    countersInCorner();
}

void PickPlate_WinPopup::enter() {
    Window::enter();
    playSound("level complete sparkle.mp3", false);
    LevelCompleteParticle(this, 100);
}
