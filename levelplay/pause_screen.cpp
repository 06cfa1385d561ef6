/*
 * Holds the break in a level: sound switches, boosters to add, and the choice between leaving and
 * going on. A tick on a tile becomes a running booster in resume(), which also takes it from the
 * stock. Once the window has closed, the PTBoostTopPanel that it was opened on sets the level
 * going again. Exit puts another screen on top and spends nothing here.
 */
#include "levelplay/pause_screen.h"

#include "engine/engine.h"
#include "events/achievements/achievements.h"
#include "foundation/effects/sound_switch.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/on_off_switch.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/ptglv.h"
#include "leveldata/trucks.h"
#include "levelplay/booster_tile.h"
#include "levelplay/pt_boost_top_panel.h"

namespace {
constexpr Colour brown{127, 62, 50};
constexpr int freeTab = 2;

// The player took it into the level, before it or in an earlier break.
bool runs(int booster) { return PTGLV::instance().isBoosterEnable(booster); }
}  // namespace

PauseScreen::PauseScreen() {
    isPausePA = true;
    pauseAllEffectss();
    frame("Sc9Pop_BG.png", {495, 550});
    title(getLevelTitle(WhichLevel, WhichSubLevel));
    panel("Sc9Pop_Common_BackIMG2.png", {567, 450}, {340, 140});
    addSwitch("Sound", 484, effectsSwitch);
    addSwitch("Music", 426, musicSwitch);
    addBoosters();
    button("Sc9Pop_RedBTN.png", {458, 130}, "Exit",
           [this] {
               if (upward().ExitScreen) add(upward().ExitScreen(), 100);
           },
           {.size = {200, 85}});
    backKeyPresses(button("Sc9Pop_GreenBTN.png", {678, 130}, "Continue", [this] { resume(); }, {.size = {200, 85}}));
    addMoreGame();
}

// The tap handler keeps a reference to the switch, so the SoundSwitch must outlive this screen.
void PauseScreen::addSwitch(const char* caption, float y, const SoundSwitch& sound) {
    text(caption, {500, y}, {.size = 47, .box = {130, 40}, .colour = brown, .bold = true});
    auto* const onOff = root()->add(std::make_unique<OnOffSwitch>(sound.isOn()), 1);
    onOff->setPosition(627, y);
    const auto turn = [&sound, onOff] {
        // Turned before the click, so that the new state decides: switching the effects on can be
        // heard, switching them off is silent. That is why the tap's own click is disabled below.
        sound.turn();
        if (effectsSwitch.isOn()) ButtonSound();
        onOff->set(sound.isOn());
    };
    onTap(onOff, turn, {.before = 0, .after = 0.3f, .clicks = false});
}

void PauseScreen::addBoosters() {
    panel("Sc9Pop_Common_BackIMG2.png", {567, 255}, {340, 140});
    text("Boosters", {567, 345}, {.size = 35, .box = {140, 35}, .colour = brown, .bold = true});
    // Steps of 104 give 464, 568 and 672, which centres three tiles on the panel at 567.
    float x = 464;
    for (const int booster : lastingBoosters) {
        BoosterTile* const tile = root()->add(std::make_unique<BoosterTile>(booster), 2);
        tile->setPosition(x, 253);
        tile->setScale(1.1f);
        tile->setTicked(runs(booster));
        tiles_.push_back(tile);
        onTap(
            tile, [this, tile] { tapBooster(tile); }, atOnce);
        x += 104;
    }
}

// Beside the frame there is room on any screen.
void PauseScreen::addMoreGame() {
    constexpr int firstLevel = 6;
    if (!upward().moreGame || getReachLevel(TruckSequence.front()) < firstLevel) return;
    root()->add(upward().moreGame(*this), 1000)->setPosition(976, 320);
}

void PauseScreen::tapBooster(BoosterTile* tile) {
    // A booster that already runs can't be unticked, because the first test ends the tap. For the
    // others a false from toggle() opens the offer over this screen.
    if (!runs(tile->booster()) && !tile->toggle()) BoosterTile::offerMore(*this, 1000, popup::store, freeTab);
}

void PauseScreen::uncovered() {
    for (BoosterTile* const tile : tiles_) tile->refresh();
}

// What was ticked in this break is spent now.
void PauseScreen::resume() {
    isPausePA = false;
    const OneFlush together;
    for (const BoosterTile* const tile : tiles_) {
        const int booster = tile->booster();
        // Tiles of running boosters start out ticked; without the second test they would be paid
        // for again at every break.
        if (!tile->ticked() || runs(booster)) continue;
        PTGLV::instance().enableBooster(booster);
        decBooster(booster, 1);
        setBoosterSelectedFromStartUp(booster, true);
        addAchievementUseAllBoosters(booster);
    }
    // The parent is looked up now and held by a NodeRef, since the callback runs only after
    // closing. If the parent is no such strip, or has gone by then, nothing is resumed.
    onClosed([strip = NodeRef(dynamic_cast<PTBoostTopPanel*>(parent()))] {
        if (strip) strip->ResumeAll();
    });
    close();
}
