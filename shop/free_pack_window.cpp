/*
 * Draws the common part of a window that offers diamonds or coins for a video. The constructor
 * adds the reward, the text and two ways to decline, but no video button. A derived class has to
 * call videoButton() with its own reaction, which is where the payment is arranged.
 */
#include "shop/free_pack_window.h"

#include "engine/system.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "shop/looks.h"

FreePackWindow::FreePackWindow(int item, int amount) {
    const bool diamonds = item == diamondsItem;
    frame("Sc9Pop_BG.png", {500, 530}, {571, 295});
    StringConvertToUpperCase(title("Free Pack", giftTitle()));
    picture("PT3_SOD_RewardBack.png", {569, 402});
    reward_ = picture(diamonds ? "PT3_SOD_Diamond.png" : "PT3_SOD_Coin.png", {576, 396});
    picture("PT2_SOD_Free.png", {451, 470});
    // Two separately translated pieces surround the number, as in "Watch a recommended ad to get 5
    // Diamond for FREE!".
    text(formatted("%s %d %s", MultiLanguage("Watch a recommended ad to get").c_str(), amount,
                   MultiLanguage(diamonds ? "Diamond for FREE!" : "Coin for FREE!").c_str()),
         {568, 267}, {.size = 40, .box = {390, 70}});
    Text* const no = text("No Thanks", {568, 95}, {.size = 37, .box = {390, 55}});
    StringConvertToUpperCase(no);
    onTap(no, [this] { close(); });
    closeButton({796, 534}, "PT_NSS_CloseBTN.png");
}

Text* FreePackWindow::videoButton(const TextLook& look, Reaction reaction, TapPace pace) {
    Node* const button = panel("Sc9Pop_GreenBTN.png", {570, 170}, {384, 111});
    addVideoButtonEffect(createTPSprite(button, "PT3_SOD_DiamondAds.png", {330, 60}, 2));
    // Moved 25 to the left to make room for the video picture; it is returned so that the derived
    // class can go on working with it.
    Text* const caption = writeText(button, "Get Free Diamonds", middleOf(button) - Vec2{25, 0}, look);
    StringConvertToUpperCase(caption);
    onTap(button, std::move(reaction), pace);
    return caption;
}
