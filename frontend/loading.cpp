/*
 * Covers the running scene with an overlay while the next one is built, then swaps them.
 * showLoading() and leaveLevel() both pass begin(), which refuses while an overlay is up, and then
 * cover(), which hands the overlay a function that makes the scene. The overlay builds that scene
 * a moment after its own start, keeps it in next_ and shows it when its time is over. leaveLevel()
 * may also ask for an advertisement, and then it polls a global flag in order to end the wait
 * early.
 */
#include "frontend/loading.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
#include "foundation/upward.h"
#include "foundation/windows/bar.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/rehearsal.h"
#include "frontend/loading_tips.h"

#include <algorithm>
#include <array>
#include <utility>

namespace {

constexpr int aboveAll = 100000;
constexpr float entry = 0.1f;  // until the overlay itself is on the screen

// Coins that still fly over the screen below must not show through.
void lift(Node& node) {
    constexpr float aboveFlights = 100;
    node.setGlobalZ(aboveFlights);
    // Goes down the whole tree, because global z is set here node by node. Whatever is added later
    // needs another pass.
    for (const auto& child : node.children()) lift(*child);
}

// An advertisement may come once the player has won some levels, and one at least since the last advertisement.
bool asksForAdvertisement() {
    constexpr int levelsWithout = 9;
    // With FullAdCTR at 9 nothing comes yet, at 10 it may, provided that FullAdCount has reached 1
    // again since it was zeroed below.
    if (settings().getInt("FullAdCTR") <= levelsWithout || FullAdCount < 1) return false;
    if (!demoClass::CheckInternetConnection()) return false;
    // Cleared before the request, so that a true found later belongs to this advertisement and not
    // to an earlier one.
    IsFullAdDisplayed = false;
    demoClass::ShowFullScreenAd();
    FullAdCount = 0;
    return true;
}

bool hasSeenAdvertisement() {
    // Reading the flag also clears it, so one advertisement is reported once, however often
    // leaveLevel() polls.
    if (!std::exchange(IsFullAdDisplayed, false)) return false;
    settings().setBool("isFirstTimeAdsShow", true);
    settings().flush();
    return true;
}

// False when the next screen is on its way already.
bool begin() {
    constexpr int levelsWithout = 8;
    if (stage().scene()->child(popup::loading)) return false;
    playSound("donut loading screen.mp3", false);
    setMusicVolumeZero();
    // This border is one lower than in asksForAdvertisement(): loading can begin at a count of 9,
    // showing at 10.
    if (settings().getInt("FullAdCTR") > levelsWithout && !settings().getBool("IsAdLoadReqFirstTime"))
        demoClass::loadInterstitialCPP();
    return true;
}

Loading* cover(const MakeScene& next, float seconds) {
    return stage().scene()->add(std::make_unique<Loading>(next, seconds), aboveAll, popup::loading);
}

// The heart stands in the gap between the words, wherever that is in the player's language, or behind them.
void writeWithHeart(Node* parent, const std::string& words, Vec2 at, const TextLook& look) {
    constexpr float widest = 250;
    constexpr float margin = 6;
    // Two spaces in a row mark the gap, so the single one in "Made with" does not count and the
    // gap starts at 9. Without a gap find() gives npos, which min() cuts to the length: the whole
    // text then stands before the heart and the part behind it is empty.
    const std::size_t gap = std::min(words.find("  "), words.size());
    const std::size_t next = std::min(words.find_first_not_of(' ', gap), words.size());
    Node* const line = parent->add(std::make_unique<Node>());
    const std::array<Node*, 3> parts{writeText(line, words.substr(0, gap), {}, look),
                                     createTPSprite(line, "LDHeart.png", {}),
                                     writeText(line, words.substr(next), {}, look)};
    // Starts at minus one margin so that the first part begins at 0. Parts 100, 30 and 40 wide
    // bring the width to 100, 136 and 182. That is below 250, so the scale stays 1, whereas a
    // width of 300 would be shrunk to 0.83.
    float width = -margin;
    for (Node* const part : parts) {
        part->setPosition(width + margin + part->size().width / 2, 0);
        width += margin + part->size().width;
    }
    line->setScale(std::min(1.0f, widest / width));
    line->setPosition(at - Vec2{width / 2, 0} * line->scale());
}

}  // namespace

// The tips are picked in the initializer, before the body sets LoadingTextStep to 1. They
// therefore still follow the value that the screen before has left. Setting it earlier would
// change which tips come.
Loading::Loading(MakeScene next, float seconds) : tips_(loadingTips(getLevelNumPref(RunningTruck) + WhichLevel)) {
    LoadingTextStep = 1;
    setPosition(WidthAdjust, HeightAdjust / 2);
    createBackdrop(this, "LDBG.png")->setColour({37, 3, 73});
    pan_ = createCommonLoading(*this);
    tip_ = writeText(this, "", {575, 145},
                     {.font = fonts::title,
                      .size = 40,
                      .box = {1050, 50},
                      .colour = {255, 255, 255},
                      .outline = {197, 32, 203},
                      .outlineWidth = 3});
    showTip();
    lift(*this);

    stage().cancelTouches();
    listen({.began =
                [this](const Touch&) {
                    // With one or two tips a tap changes nothing, but the touch is swallowed all
                    // the same.
                    if (tips_.size() > 2) showTip();
                    return true;
                },
            .swallows = true});
    // Takes the back key and does nothing with it, so that it cannot reach the covered screen.
    onBackKey([] { return true; });
    after(entry, [this] { LoadingAction(); });
    after(entry, [this, next = std::move(next)] { prepare(next); });
    after(seconds, [this] { finish(); });
}

void Loading::finish() {
    // Does nothing while next_ is empty, as it is until prepare() has run. A call that comes too
    // early is harmless, since the timer from the constructor calls again.
    if (next_) stage().show(std::move(next_));
}

void Loading::LoadingAction() {
    actionCommonLoading(pan_);
    addCredits();
    addBar();
    // The credits and the bar were added after the constructor's pass, so they have to be lifted
    // too.
    lift(*this);
}

void Loading::addCredits() {
    constexpr Colour pink{243, 167, 245};
    const Vec2 corner{1001 + WidthAdjust, 586 + HeightAdjust / 2};
    writeWithHeart(this, MultiLanguage("Made with         by"), corner + Vec2{0, 35},
                   {.font = fonts::light, .size = 25, .colour = pink, .bold = true});
    writeText(this, "ZelvinOrath", corner,
              {.font = fonts::light, .size = 45, .box = {200, 50}, .colour = pink, .bold = true});
}

void Loading::addBar() {
    const MSSprite* const frame = createTPSprite(this, "LDProBack.png", {568, 188});
    // The bar runs by the clock and does not measure the work. It is full 2.6 seconds after the
    // start (0.1 + 0.5 + 2), within the usual 3; a shorter overlay ends before it is full.
    createBar(this, "LDProFill.png", frame->position())->run(seq(wait(0.5f), progressTo(100, 2)));
}

// The list must not be empty, or the remainder would divide by zero; loadingTips() returns at
// least one tip on each path. The same tip may come twice in a row.
void Loading::showTip() { tip_->setText(MultiLanguage(tips_[random32() % tips_.size()])); }

void Loading::prepare(const MakeScene& next) {
    // The scene must be in next_ first, because the rehearsal gets a reference to it while next_
    // stays the owner.
    next_ = next();
    add(std::make_unique<Rehearsal>(*next_), -1)->setGlobalZ(globalZ());
}

void showLoading(const MakeScene& next, float seconds) {
    if (begin()) cover(next, seconds);
}

void leaveLevel() {
    if (!begin()) return;
    // Captures nothing: RunningTruck is read when the map is built, not here.
    const MakeScene map = [] { return upward().TruckMap(RunningTruck); };
    const bool asked = asksForAdvertisement();
    // If the advertisement was already reported during the request, the overlay is skipped and the
    // map fades in directly.
    if (asked && hasSeenAdvertisement()) return stage().fadeTo(map(), 0.1f);
    Loading* const overlay = cover(map, usualSeconds);
    if (!asked) return;
    // Some apps tell a moment later that one has come. The player has waited long enough then, too.
    overlay->every(0.1f, [overlay] {
        if (hasSeenAdvertisement()) overlay->finish();
    });
}
