/*
 * Builds the window that offers coins and diamonds for connecting, and starts the sign-in when its
 * button is tapped. requestSignIn is the way in: it puts the window up while the reward is unpaid
 * and goes straight to the sign-in afterwards. login then runs the sign-in, the payment and the
 * closing in that order.
 */
#include "teams/fb_connect_popup.h"

#include "engine/system.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "teams/fb_helper_static.h"
#include "teams/login_reward.h"

namespace {

constexpr Colour plum{78, 18, 38};

}  // namespace

void FBConnectPopup::requestSignIn(Node& screen) {
    if (isLoginRewardPaid()) return FBHelperStatic::Login();
    screen.add(std::make_unique<FBConnectPopup>(), 1000);
}

FBConnectPopup::FBConnectPopup() {
    root()->setScale(0.85f);
    root()->setPosition(middle - Vec2{0, 10});
    // Anchored at the middle of its lower edge, so the frame stands on y = 80 and reaches up to
    // 630; sideways it spans 308 to 828.
    frame("Sc9Pop_BG.png", {520, 550}, {568, 80})->setAnchor({0.5f, 0});
    // title() answers the text; its parent is the bar, which enter() needs for the entry effect.
    titleBar_ = title("CONNECT")->parent();
    addReward();
    text("Connect To Facebook", {568, 550}, {.size = 40, .box = {420, 46}, .colour = {26, 114, 247}});
    text("Save Your Game Data By Connecting To Facebook And Get Rewarded!", {568, 325},
         {.size = 40, .box = {440, 120}, .colour = plum});
    text(MultiLanguage("Note") + " : " + MultiLanguage("We'll Never Post On Your Wall."), {568, 130},
         {.size = 25, .box = {440, 30}, .colour = plum});
    addLoginButton();
    closeButton_ = closeButton({805, 600}, "UICommonCloseBTN.png");
}

void FBConnectPopup::addReward() {
    const TextLook amount{
        .size = 40, .box = {100, 44}, .colour = {254, 255, 0}, .outline = {128, 35, 0}, .outlineWidth = 2};
    MSSprite* const strip = picture("FBCP_fb.png", {568, 460});
    // The parts are placed from the strip's centre: the coin and its amount to the left, the plus
    // near the middle, the diamond and its amount to the right. Both amounts come from the
    // reward's constants, so a changed reward shows here by itself.
    const Vec2 centre{strip->size().width / 2, strip->size().height / 2};
    createTPSprite(strip, "FBCP_Coin.png", centre + Vec2{-165, 0});
    writeText(strip, formatted("X%d", loginCoins), centre + Vec2{-75, 0}, amount);
    createTPSprite(strip, "FBCP_Plus.png", centre + Vec2{15, 0});
    createTPSprite(strip, "FBCP_Diamond.png", centre + Vec2{88, 0});
    writeText(strip, formatted("X%d", loginDiamonds), centre + Vec2{160, 0}, amount);
}

void FBConnectPopup::addLoginButton() {
    MSSprite* const plate = picture("FBCP_LoginBNT.png", {569, 205});
    const auto [width, height] = plate->size();
    createTPSprite(plate, "FBCP_F.png", {height / 2 + 5, height / 2});
    // Moved 25 to the right and narrowed to leave room for the icon: on a plate 300 by 80 the
    // icon's middle is at 45, while the caption's is at 175 in a box 190 wide.
    writeText(plate, "Login", {width / 2 + 25, height / 2 + 2},
              {.font = fonts::title,
               .size = 44,
               .box = {width - 110, height - 20},
               .colour = {255, 255, 255},
               .outline = {3, 72, 175},
               .outlineWidth = 2});
    onTap(plate, [this] { login(); }, {.before = 0});
}

void FBConnectPopup::login() {
    // Login gives back no result, so the payment follows even when it has merely shown the message
    // about the missing connection.
    FBHelperStatic::Login();
    payLoginReward();
    // Closes the window 0.2 seconds later, not within the handler of the tap on its own button.
    after(0.2f, [this] { remove(); });
}

void FBConnectPopup::enter() {
    enterUnfolding();
    PopupItemEntryScale(titleBar_, 0.3f, 1);
    PopupItemEntryScale(closeButton_, 0.5f, 1);
}

float FBConnectPopup::leave() { return PopupExit(dimmer(), this); }
