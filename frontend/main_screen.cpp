/*
 * Builds the main menu and routes its taps. The constructor places the pictures and buttons, then
 * starts timers for the music, the entry effect, the back key and a regular look for news. A touch
 * goes through buttonAt() to press(), which starts the game, opens a window or passes it on to the
 * account panel. The background doubles as a lock: while a motion runs on it, presses are ignored
 * and the menu is not rebuilt. Several steps therefore give it an empty wait.
 */
#include "frontend/main_screen.h"

#include "cloud/data_save.h"
#include "cloud/sync_progress.h"
#include "engine/engine.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "engine/system.h"
#include "foundation/app/farthest_page.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "foundation/windows/window.h"
#include "frontend/daily_offers.h"
#include "frontend/exit_game.h"
#include "frontend/loading.h"
#include "frontend/menu_title.h"
#include "frontend/setting.h"
#include "frontend/sign_in_panel.h"
#include "frontend/support_screen.h"

namespace {

struct Part {
    const char* picture;
    Vec2 at;
    int z;
    // Pictures are placed by their middle unless they say otherwise; the flowers are placed by a
    // corner.
    Vec2 anchor{0.5f, 0.5f};
};

constexpr Part scenery[] = {
    {"MainBackLight1.png", {526, 558}, 0},         {"MainBackBorad.png", {616, 271}, 2},
    {"MainBGFlower1.png", {919, 5}, 2, {0, 0}},    {"MainBGFlower2.png", {834, 13}, 2, {0, 0}},
    {"MainBGFlower3.png", {795, -148}, 2, {0, 0}},
};
constexpr Vec2 speakers[] = {{579, 251}, {680, 261}};
// Drawn over each other, in front of the chef.
constexpr Vec2 stoves[] = {{447, 144}, {447, 84}, {466, 167}, {466, 167}, {447, 84}, {447, 144}};

constexpr Vec2 playPlace{711, 240};
constexpr const char* playPicture = "MainPlayBTN1.png";

// Takes 0.2 seconds and ends at scale 1, so it can be repeated without the size creeping.
Motion pulse(float scale) { return seq(scaleTo(scale, 0.1f), scaleTo(1, 0.1f)); }

}  // namespace

std::unique_ptr<Scene> MainScreen::createScene() { return sceneWith<MainScreen>(); }

// Remembers the language that this menu was built in. showWhatIsNew() compares it with the current
// one.
MainScreen::MainScreen() : language_(LanguageID), background_(createBackdrop(this, "MainBG.png")) {
    settings().setBool("isOpenNewVersionPopup", false);
    settings().flush();
    renewDailyOffers();
    // Makes loadingTips() give the tips for the way out of the menu when the next overlay starts
    // at an early level.
    LoadingTextStep = 0;
    isDataSyncFirstTime = false;

    setPosition(WidthAdjust, HeightAdjust / 2);
    addScenery();
    addVersion();
    addPlayButton();
    addCornerButtons();
    account_ = add(std::make_unique<SignInPanel>(), 10);
    SyncProgress::watchFor(*this);
    // Other languages get a picture as their title; language 0 gets the animated one in
    // MainEntryEffect().
    if (LanguageID != 0) createTPSprite(this, formatted("MainMultiTitle_%d.png", LanguageID), {800, 475}, 20);
    // This motion changes nothing to see. It keeps press() from acting for the first two seconds,
    // until the entry effect has brought in the play button.
    background_->run(wait(2));
    listen(buttonTouches([this](Vec2 onStage) { return buttonAt(onStage); }, [this](Node& button) { press(button); }));
    after(0.2f, [] { playMusic("mainscreen music_qv.mp3"); });
    after(0.2f, [this] { MainEntryEffect(); });
    after(1, [this] { EnabledKeyBack(); });
    every(0.5f, [this] { showWhatIsNew(); });
}

void MainScreen::showWhatIsNew() {
    // The button holds the texture that it was made with. If the same name now leads to another
    // one, the artwork has changed since.
    const bool isNew = LanguageID != language_ || getSpriteFrame(playPicture).texture != playButton_->picture().texture;
    // A change found while the menu is busy is not lost, because the check runs again every half
    // second.
    const bool busy = background_->moving() || Window::frontmost() || stage().scene()->child(popup::loading);
    if (isNew && !busy) stage().show(createScene());
}

void MainScreen::addScenery() {
    for (const auto& [picture, at, z, anchor] : scenery) createTPSprite(this, picture, at, z)->setAnchor(anchor);
    for (const Vec2 at : speakers) {
        createTPSprite(this, "MainBackSpeaker.png", at, 2)->run(forever(seq(pulse(1.02f), wait(0.2f))));
    }
    createTPSprite(this, "MainCharacter1.png", {332, 156}, 5);

    // Kept by index because two stoves carry something: the third the noodles, the first the fire.
    MSSprite* stove[std::size(stoves)];
    for (std::size_t i = 0; i < std::size(stoves); ++i) {
        stove[i] = createTPSprite(this, formatted("MainStove%zu.png", i + 1), stoves[i], 10);
    }
    createTPSprite(stove[2], "MainNoodles1.png", {166, 99}, 1);
    stove[0]->add(std::make_unique<Particles>("MainFireBottom1.plist"), 1)->setPosition(360, 179);
}

void MainScreen::addVersion() {
    if (CurrentVersion.empty()) return;
    Text* const version =
        writeText(this, "v." + CurrentVersion, {100 - WidthAdjust, 567 + HeightAdjust / 2},
                  {.font = fonts::light, .size = 35, .box = {90, 40}, .colour = {255, 255, 255}, .bold = true});
    version->setAnchor({1, 1});
}

void MainScreen::addPlayButton() {
    playButton_ = createTPSprite(this, playPicture, playPlace, 30);
    // Invisible until MainEntryEffect() fades it in.
    playButton_->setOpacity(0);
    ring_ = add(std::make_unique<Progress>(Progress::Kind::Radial, getSpriteFrame("MainPlayBTN2.png")), 30);
    ring_->setPosition(playPlace);
    // Mirrored, so the ring fills the other way round.
    ring_->setScale(-1, 1);
}

void MainScreen::addCornerButtons() {
    constexpr int aboveTheMenu = 40;
    settingsButton_ =
        createTPSprite(this, "N1_PTMainSetting.png", {45 - WidthAdjust, 603 + HeightAdjust / 2}, aboveTheMenu);
    supportButton_ = createTPSprite(this, "N1_PTMainSupport.png", {1039 + WidthAdjust, 70}, aboveTheMenu);
    writeText(supportButton_, "Live Support", {supportButton_->size().width / 2, -2},
              {.font = fonts::light, .size = 35, .box = {170, 26}, .colour = {255, 255, 255}, .bold = true})
        ->setAnchor({0.5f, 1});
}

void MainScreen::MainEntryEffect() {
    const Motion blink = repeat(2, seq(fadeTo(200, 0.1f), fadeTo(50, 0.1f)));
    playButton_->run(seq(wait(0.25f), blink, fadeIn(0.1f)));
    // Runs beside the motion above, which is possible because one changes the opacity and the
    // other the scale. The fade is over about 0.95 seconds after the menu was built (0.2 + 0.25 +
    // 0.4 + 0.1).
    playButton_->run(forever(seq(repeat(2, pulse(1.1f)), wait(1))));
    ring_->run(progressTo(100, 0.5f));
    ring_->run(forever(rotateBy(-25, 0.5f)));
    if (LanguageID == 0) dropMenuTitle(*this);
}

void MainScreen::EnabledKeyBack() {
    onBackKey([this] { return onKeyReleased(); });
}

Node* MainScreen::buttonAt(Vec2 onStage) const {
    for (Node* const button : std::initializer_list<Node*>{playButton_, settingsButton_, supportButton_,
                                                           account_->panel(), account_->friendButton()}) {
        // The first hit wins, so the order of the list decides where buttons overlap.
        if (isTapped(this, button, ownPoint(onStage))) return button;
    }
    return nullptr;
}

void MainScreen::press(Node& button) {
    constexpr int popupZ = 999;
    if (background_->moving()) return;
    // Must come before the test for moving(): this button pulses without end and would otherwise
    // refuse each tap.
    if (&button == playButton_) return play();
    if (button.moving()) return;
    TapEffect(&button);
    ButtonSound();
    if (&button == settingsButton_) {
        // Runs on the background and not on the button, so other presses are locked out until the
        // window opens.
        background_->run(seq(wait(0.3f), call([this] { add(std::make_unique<Setting>(), popupZ, popup::settings); })));
    } else if (&button == supportButton_) {
        add(std::make_unique<SupportScreen>(), popupZ, popup::support);
    } else if (&button == account_->panel()) {
        background_->run(wait(2));
        account_->pressPanel(*this);
    } else {
        // What is left here is the friend button, the last of the five that buttonAt() can return.
        account_->pressFriendButton(*this);
    }
}

void MainScreen::play() {
    // Ends the pulse, which may stop at any size; hence the scale is set back before the tap
    // effect.
    playButton_->stopMotions();
    playButton_->setScale(1);
    TapEffect(playButton_);
    playSound("play button.mp3", false);
    demoClass::checkUserBaseCountry();
    demoClass::loadRewardVideo();
    // The last wait is as long as the overlay lasts, so the menu takes no second press while the
    // map gets ready.
    background_->run(seq(wait(0.3f), call([] { showLoading(createFarthestMapPage, 1.5f); }), wait(1.5f)));
}

bool MainScreen::onKeyReleased() {
    constexpr int aboveAll = 1000000;
    constexpr int exitTag = 10101;
    const float now = stage().seconds();
    // A press at 10 seconds sets the limit to 12. One at 11.5 opens the question, one at 12 or
    // later counts as a first press again.
    if (now < askUntil_) {
        // Reset so that the next press starts over with the message instead of adding a second
        // window.
        askUntil_ = 0;
        add(std::make_unique<ExitGame>(), aboveAll, exitTag);
    } else {
        askUntil_ = now + 2;
        demoClass::ShowExitGameMsg();
    }
    return true;
}
