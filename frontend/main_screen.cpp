#include "frontend/main_screen.h"

#include "engine/engine.h"
#include "engine/particles.h"
#include "engine/progress.h"
#include "engine/system.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/taps.h"
#include "frontend/daily_offers.h"
#include "frontend/exit_game.h"
#include "frontend/loading.h"
#include "frontend/menu_title.h"

#include <algorithm>

namespace {

struct Part {
    const char* picture;
    Vec2 at;
    int z;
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

Motion pulse(float scale) { return seq(scaleTo(scale, 0.1f), scaleTo(1, 0.1f)); }

}  // namespace

std::unique_ptr<Scene> MainScreen::createScene() {
    auto scene = std::make_unique<Scene>();
    scene->add(std::make_unique<MainScreen>());
    return scene;
}

MainScreen::MainScreen() : background_(createBackdrop(this, "MainBG.png")) {
    settings().setBool("isOpenNewVersionPopup", false);
    settings().flush();
    renewDailyOffers();
    LoadingTextStep = 0;

    setPosition(WidthAdjust, HeightAdjust / 2);
    addScenery();
    addVersion();
    addPlayButton();
    if (LanguageID != 0) createTPSprite(this, formatted("MainMultiTitle_%d.png", LanguageID), {800, 475}, 20);
    background_->run(wait(2));
    listen({.began = [](const Touch&) { return true; },
            .ended = [this](const Touch& touch) { onTouchesEnded(touch.at); }});
    after(0.2f, [] { playMusic("mainscreen music_qv.mp3"); });
    after(0.2f, [this] { MainEntryEffect(); });
    after(1, [this] { EnabledKeyBack(); });
}

void MainScreen::addScenery() {
    for (const auto& [picture, at, z, anchor] : scenery) createTPSprite(this, picture, at, z)->setAnchor(anchor);
    for (const Vec2 at : speakers) {
        createTPSprite(this, "MainBackSpeaker.png", at, 2)->run(forever(seq(pulse(1.02f), wait(0.2f))));
    }
    createTPSprite(this, "MainCharacter1.png", {332, 156}, 5);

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
    playButton_ = createTPSprite(this, "MainPlayBTN1.png", playPlace, 30);
    playButton_->setOpacity(0);
    ring_ = add(std::make_unique<Progress>(Progress::Kind::Radial, getSpriteFrame("MainPlayBTN2.png")), 30);
    ring_->setPosition(playPlace);
    ring_->setScale(-1, 1);
}

void MainScreen::MainEntryEffect() {
    const Motion blink = repeat(2, seq(fadeTo(200, 0.1f), fadeTo(50, 0.1f)));
    playButton_->run(seq(wait(0.25f), blink, fadeIn(0.1f)));
    playButton_->run(forever(seq(repeat(2, pulse(1.1f)), wait(1))));
    ring_->run(progressTo(100, 0.5f));
    ring_->run(forever(rotateBy(-25, 0.5f)));
    if (LanguageID == 0) dropMenuTitle(*this);
}

void MainScreen::EnabledKeyBack() {
    onBackKey([this] { return onKeyReleased(); });
}

void MainScreen::onTouchesEnded(Vec2 at) {
    if (!background_->moving() && isTapped(this, playButton_, ownPoint(at))) play();
}

void MainScreen::play() {
    playButton_->stopMotions();
    playButton_->setScale(1);
    TapEffect(playButton_);
    playSound("play button.mp3", false);
    demoClass::checkUserBaseCountry();
    demoClass::loadRewardVideo();
    // The second page opens once the player has a truck there.
    const auto secondPage = std::find(TruckSequence.begin(), TruckSequence.end(), 21);
    const auto owned = std::find_if(secondPage, TruckSequence.end(), [](int id) { return getTruckStatus(id) == 1; });
    const int truck = owned == TruckSequence.end() ? TruckSequence.front() : *owned;
    background_->run(seq(wait(0.3f), call([truck] { showLoading([truck] { return upward().TruckMap(truck); }, 1.5f); }),
                         wait(1.5f)));
}

bool MainScreen::onKeyReleased() {
    constexpr int aboveAll = 1000000;
    constexpr int exitTag = 10101;
    const float now = stage().seconds();
    if (now < askUntil_) {
        askUntil_ = 0;
        add(std::make_unique<ExitGame>(), aboveAll, exitTag);
    } else {
        askUntil_ = now + 2;
        demoClass::ShowExitGameMsg();
    }
    return true;
}
