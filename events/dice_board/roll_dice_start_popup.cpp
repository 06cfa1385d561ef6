/*
 * Builds a small window that shows the token count and offers the way to the dice board. The Roll
 * button throws no dice and takes no tokens; it asks the hub around the window to open the board.
 */
#include "events/dice_board/roll_dice_start_popup.h"

#include "events/dice_board/dice_board.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

RollDiceStartPopup::RollDiceStartPopup() {
    constexpr Colour brown{174, 69, 16};
    frame("Sc9Pop_BG.png", {520, 415}, {568, 318});
    Node* const note = panel("Sc9Pop_LBScrollClip.png", {568, 326}, {430, 178});
    writeText(note, "You have enough Whiskers to roll the Dice.", {215, 126}, {.box = {300, 70}, .colour = brown});
    writeText(note, "Let's Roll", {215, 40}, {.size = 50, .box = {375, 50}, .colour = brown, .bold = true});

    Node* const purse = picture("RDE_TokenInfo.png", {568, 461}, 1);
    createTPSprite(purse, "RDE_TokenIcon.png", {15, purse->size().height / 2 + 2});
    // The number is read once, while the window is built, and doesn't follow later changes.
    writeText(purse, std::to_string(RD_GetEarnToken()), middleOf(purse, {12, 0}),
              {.size = 40, .box = {125, 40}, .colour = {0, 98, 159}});

    const Reaction toBoard = [this] {
        // Where no hub is found around this window, the tap does nothing.
        if (Hub* const map = Hub::around(*this)) map->OpenPopup(popup::diceBoard);
    };
    button("Sc9Pop_GreenBTN.png", {568, 187}, "Roll", toBoard,
           {.size = {213, 80}, .letters = 50, .outline = Colour{13, 94, 16}});
    closeButton({804, 509});
}

void RollDiceStartPopup::enter() { enterAtOnce(); }
