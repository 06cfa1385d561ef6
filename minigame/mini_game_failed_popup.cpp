/*
 * Builds the whole window for a lost carnival level in its constructor, with the number served set
 * against the number asked for. The green button and the cross both run leaveCarnival at the same
 * pace, and the back key is passed to the cross, so the three ways out end alike.
 */
#include "minigame/mini_game_failed_popup.h"

#include "engine/system.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "minigame/carnival_progress.h"

MiniGame_FailedPopup::MiniGame_FailedPopup(int served, int customers) {
    constexpr TapPace forGood{.before = 0.4f, .after = 3, .clicks = false};
    constexpr Vec2 count{680, 345};
    frame("Sc9Pop_BG.png", {580, 317}, {568, 340})->setScale(1.15f);
    StringConvertToUpperCase(title("Aww.. You Lost!"));
    picture("MGF_Char.png", {385, 325});
    text("Customer Served", {680, 415},
         {.size = 40, .box = {320, 48}, .colour = {255, 255, 255}, .outline = {0, 44, 110}, .outlineWidth = 2});
    panel("Sc9Pop_Common_BackIMG.png", count, {180, 65});
    text(formatted("%d/%d", served, customers), count, {.size = 40, .box = {160, 50}});
    button("Sc9Pop_GreenBTN.png", {680, 243}, "Try Again", leaveCarnival,
           {.size = {225, 87}, .letters = 60, .outline = Colour{36, 97, 18}, .pace = forGood});
    MSSprite* const cross = picture("SupportPopupClose.png", {885, 505});
    onTap(cross, leaveCarnival, forGood);
    backKeyPresses(cross);
}

// Replaces the entry that Window would otherwise play.
void MiniGame_FailedPopup::enter() { enterAtOnce(); }
