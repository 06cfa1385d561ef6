/*
 * Shows on the main menu whether the player is signed in, and reacts to taps on the panel and the
 * friend button. The constructor builds both looks at once; after that a check on each frame
 * compares the account with showsSignedIn_, the state last shown, and changes the nodes only when
 * the two differ. Presses arrive from the menu, which passes itself along for the windows and
 * messages they open.
 */
#include "frontend/sign_in_panel.h"

#include "foundation/app/host_bridge.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "frontend/links.h"
#include "frontend/login_helper.h"
#include "teams/fb_connect_popup.h"
#include "teams/fb_helper_static.h"

namespace {

const TextLook captionLook{.font = fonts::light, .size = 35, .box = {100, 35}, .colour = {255, 255, 255}, .bold = true};

// Being logged in is not enough: until both names are filled in, the panel keeps its signed-out
// look.
bool isProfileThere() { return FBHelperStatic::isLoggedIn() && !FirstName.empty() && !LastName.empty(); }

}  // namespace

// ResetLoginBTN() touches the caption, the icon, the profile and the friend button, so it has to
// follow their creation.
SignInPanel::SignInPanel() {
    addPanel();
    addProfile();
    friendButton_ = createTPSprite(this, "FbGameRequest.png", {});
    friendButton_->setAnchor({0, 0.5f});
    writeText(friendButton_, "Request Friend", {71, 40}, captionLook);
    ResetLoginBTN();
    updateEveryFrame();
}

// The panel stays hidden for its first second. Its ring turns 25 degrees a second, a full turn in
// 14.4 seconds.
void SignInPanel::addPanel() {
    panel_ = createTPSprite(this, "FBLoginBTNBack.png", {1011 + WidthAdjust, 269});
    panel_->setVisible(false);
    after(1, [this] { panel_->setVisible(true); });
    icon_ = createTPSprite(panel_, "FBLoginBTNF.png", {70, 95});
    createTPSprite(panel_, "FBLoginBTNRound.png", middleOf(panel_), 10)->run(forever(rotateBy(25, 1)));
    caption_ = writeText(panel_, "", {76, 44}, captionLook);
}

// The name is anchored at its right end, so a longer one grows to the left, away from the avatar.
void SignInPanel::addProfile() {
    constexpr float avatarSize = 58;
    profile_ = add(std::make_unique<Node>());
    MSSprite* const frame = createTPSprite(profile_, "FBProfileBTNBack.png", {1080 + WidthAdjust, 152});
    AdjustScale1(createTPSprite(frame, "FBProfileBTNBack.png", middleOf(frame), 1), avatarSize);
    createTPSprite(frame, "FBProfileBTNBorder.png", middleOf(frame), 10);
    TextLook look = captionLook;
    look.box = {200, 40};
    look.across = Across::Right;
    userName_ = writeText(profile_, "", {1035 + WidthAdjust, 151}, look);
    userName_->setAnchor({1, 0.5f});
}

void SignInPanel::update(float) {
    checkIsLogin();
    checkForProfilePic();
}

// After a sign-out the old name stays in the text, but the profile that holds it is hidden.
void SignInPanel::checkIsLogin() {
    if (isProfileThere() == showsSignedIn_) return;
    if (showsSignedIn_) return ResetLoginBTN();
    LoginCallBack(true);
    userName_->setText(UserID);
}

void SignInPanel::checkForProfilePic() {
    if (showsSignedIn_) profile_->setVisible(true);
}

void SignInPanel::ResetLoginBTN() {
    LoginCallBack(false);
    profile_->setVisible(false);
}

// An earlier slide must be stopped first, or it would go on moving the button after it is put
// back. Signed in, the button slides 282 to the right, from -300 to -18.
void SignInPanel::LoginCallBack(bool signedIn) {
    showsSignedIn_ = signedIn;
    caption_->setText(MultiLanguage(signedIn ? "Like Us" : "Login To Save Progress"));
    icon_->setTexture(signedIn ? "FBLoginBTNLike.png" : "FBLoginBTNF.png");
    friendButton_->stopMotions();
    friendButton_->setPosition(-300 - WidthAdjust, 271);
    if (signedIn) friendButton_->run(moveTo({-18 - WidthAdjust, 271}, 0.5f).eased(Ease::BackOut));
}

// A player who is logged in but whose names are not there yet gets neither the sign-in window nor
// the page.
void SignInPanel::pressPanel(Node& menu) {
    if (!FBHelperStatic::isLoggedIn() && !LoginHelper::isLogin()) return FBConnectPopup::requestSignIn(menu);
    if (showsSignedIn_) demoClass::openFacebook(links::facebook);
}

void SignInPanel::pressFriendButton(Node& menu) {
    if (!FBHelperStatic::isLoggedIn()) return;
    if (!demoClass::CheckInternetConnection()) return demoClass::ShowInternetMsg(&menu);
    demoClass::FBrequest();
}
