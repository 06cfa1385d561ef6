/*
 * An alert with a message, an OK button and a close button. The constructor builds the parts and
 * leaves the text and the shop choice to SetTextName, which can be called again to reuse the popup
 * for another message. The shop choice is only stored there, and goOn reads it when OK is pressed.
 */
#include "foundation/aleart_msg_common.h"

#include "foundation/ms_sprite.h"
#include "foundation/popup_effects.h"
#include "foundation/sc9_sprite.h"
#include "foundation/sound.h"
#include "foundation/translation.h"
#include "foundation/upward.h"

AleartMsgCommon::AleartMsgCommon(const std::string& text, bool openShopOnClose, int shopTab) {
    TextLook large = titleLook;
    large.font = fonts::text;
    large.size = 55;
    large.box = {250, 55};

    frame_ = frame("Sc9Pop_BG.png", {531, 350});
    titleBar_ = title("Alert", large)->parent();
    message_ = Window::text("", {568, 355}, {.size = 35, .box = {425, 165}});
    okButton_ = button("Sc9Pop_GreenBTN.png", {568, 222}, "OK", [this] { goOn(); });
    closeButton_ = closeButton({810, 463});
    SetTextName(text, openShopOnClose, shopTab);
}

void AleartMsgCommon::SetTextName(const std::string& text, bool openShopOnClose, int shopTab) {
    // The text is translated here, so callers pass the untranslated one.
    message_->setText(MultiLanguage(text));
    openShopOnClose_ = openShopOnClose;
    shopTab_ = shopTab;
}

void AleartMsgCommon::enter() {
    PopupIn_SFX();
    PopupJellyEffect(frame_, 0.1f);
    PopupJellyEffect(titleBar_, 0.2f);
    PopupJellyEffect(message_, 0.4f);
    PopupJellyEffect(okButton_, 0.5f);
    PopupJellyEffect(closeButton_, 0.6f);
    // As long as the delay of the last part, the close button, so taps count only once every part
    // has begun to pop up.
    ignoreTaps(0.6f);
    dimmer()->run(seq(wait(0.1f), fadeIn(0.3f)));
}

float AleartMsgCommon::leave() { return PopupExitEffectCommon(this, dimmer()); }

// The shop calls get the parent rather than this popup, which closes at the end of the same call.
void AleartMsgCommon::goOn() {
    constexpr int shopZ = 999;
    constexpr int shopTag = 1217;
    if (openShopOnClose_ && upward().openShop) {
        upward().openShop(parent(), shopZ, shopTag, shopTab_);
    } else {
        upward().ShowShop(parent(), 0);
    }
    close();
}
