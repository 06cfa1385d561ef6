/*
 * Builds an alert with one sentence and an OK button, and decides where OK leads. The constructor
 * lays out the window and passes its arguments to SetTextName, which may be called again later to
 * change sentence and destination together. When OK is tapped, goOn acts on the values stored
 * last.
 */
#include "foundation/windows/aleart_msg_common.h"

#include "foundation/effects/popup_effects.h"
#include "foundation/translation.h"
#include "foundation/upward.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/sc9_sprite.h"

AleartMsgCommon::AleartMsgCommon(const std::string& text, bool openShopOnClose, int shopTab) {
    TextLook large = titleLook;
    large.font = fonts::text;
    large.size = 55;
    large.box = {250, 55};

    frame("Sc9Pop_BG.png", {531, 350});
    title("Alert", large);
    message_ = Window::text("", {568, 355}, {.size = 35, .box = {425, 165}});
    button("Sc9Pop_GreenBTN.png", {568, 222}, "OK", [this] { goOn(); });
    closeButton({810, 463});
    // This has to follow the creation of message_, which it writes into.
    SetTextName(text, openShopOnClose, shopTab);
}

void AleartMsgCommon::SetTextName(const std::string& text, bool openShopOnClose, int shopTab) {
    message_->setText(MultiLanguage(text));
    openShopOnClose_ = openShopOnClose;
    shopTab_ = shopTab;
}

void AleartMsgCommon::enter() {
    enterPartByPart([](Node* part, float delay) { PopupJellyEffect(part, delay); });
}

float AleartMsgCommon::leave() { return PopupExitEffectCommon(this, dimmer()); }

void AleartMsgCommon::goOn() {
    constexpr int shopZ = 999;
    // openShop is empty until a higher folder enters it, and calling an empty std::function
    // throws; ShowShop has a default that does nothing, so it needs no check.
    if (openShopOnClose_ && upward().openShop) {
        upward().openShop(parent(), shopZ, popup::storeOverWindow, shopTab_);
    } else {
        upward().ShowShop(parent(), 0);
    }
    close();
}
