/*
 * Shows the sign-in state held in the globals isSignIn and UserID. It reads them only in
 * refresh(), which therefore has to be called again after they change.
 */
#include "frontend/account_button.h"

#include "engine/trace.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/labels.h"
#include "teams/fb_connect_popup.h"
#include "teams/fb_helper_static.h"
#include "teams/fb_logout_popup.h"
#include "teams/login_reward.h"

AccountButton::AccountButton() {
    constexpr Colour blue{3, 106, 223};
    setTexture("STP_SignInBTN.png");
    logo_ = createTPSprite(this, "STP_SignInBTNLogo.png", {});
    name_ = writeText(this, "", {124, 30},
                      {.font = fonts::light, .size = 40, .box = {320, 50}, .colour = blue, .across = Across::Left});
    name_->setAnchor({0, 0.5f});
    signOut_ = writeText(this, "Sign Out", {92, 30},
                         {.font = fonts::light, .size = 40, .box = {50, 50}, .colour = blue, .across = Across::Right});
    signOut_->setAnchor({1, 0.5f});
    refresh();
}

void AccountButton::refresh() {
    // Only the words are translated, not the joined line: an id of 42 follows the translated
    // "UserID" and " : ".
    name_->setText(isSignIn ? MultiLanguage("UserID") + " : " + UserID : MultiLanguage("Sign in With Facebook"));
    logo_->setPosition(isSignIn ? 31 : 54, 31);
    signOut_->setVisible(isSignIn);
}

// The logout popup depends on FBHelperStatic, the sign-in request on isSignIn. Whether the login
// reward is paid decides only about the trace line.
void AccountButton::press(Node& window) {
    if (FBHelperStatic::isLoggedIn()) window.add(std::make_unique<FBLogoutPopup>(), 1000);
    if (isSignIn) return;
    if (isLoginRewardPaid()) traceLine("##FB Setting Login Call");
    FBConnectPopup::requestSignIn(window);
}
