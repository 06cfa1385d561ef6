#include "levelplay/pause_screen.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/achievements.h"
#include "foundation/boosters.h"
#include "foundation/globals.h"
#include "foundation/ms_sprite.h"
#include "foundation/on_off_switch.h"
#include "foundation/sc9_sprite.h"
#include "foundation/sound.h"
#include "foundation/translation.h"
#include "foundation/trucks_progress.h"
#include "foundation/upward.h"
#include "leveldata/progress.h"
#include "leveldata/ptglv.h"
#include "levelplay/booster_shows.h"
#include "levelplay/pt_boost_top_panel.h"

#include <algorithm>

namespace {
constexpr Colour brown{127, 62, 50};
constexpr int shopTag = 12331;
constexpr int freeTab = 2;
constexpr int unlockTag = 12121;
constexpr int levelsBeforeOtherGames = 6;

bool locked(int booster) { return getReachLevelGlobal() < getBoostUnlockLevel(booster); }

// Boosters that the player took into the level, before it or in an earlier break.
bool runs(int booster) {
    const auto& chosen = PTGLV::instance().getEnableBoosters();
    return std::find(chosen.begin(), chosen.end(), booster) != chosen.end();
}
}  // namespace

PauseScreen::PauseScreen() {
    isPausePA = true;
    pauseAllEffectss();
    frame("Sc9Pop_BG.png", {495, 550});
    title(formatted("%s %d-%d", MultiLanguage("Level").c_str(), getLevelNumPref(RunningTruck) + WhichLevel,
                    WhichSubLevel));
    panel("Sc9Pop_Common_BackIMG2.png", {567, 450}, {340, 140});
    addSwitch("Sound", 484, effects, "Setting_effects", setEffectVolume);
    addSwitch("Music", 426, music, "Setting_music", setMusicVolume);
    addBoosters();
    button("Sc9Pop_RedBTN.png", {458, 130}, "Exit",
           [this] {
               if (upward().ExitScreen) add(upward().ExitScreen(), 100);
           },
           {.size = {200, 85}});
    backKeyPresses(button("Sc9Pop_GreenBTN.png", {678, 130}, "Continue", [this] { resume(); }, {.size = {200, 85}}));
    if (upward().moreGame && getReachLevel(TruckSequence.front()) >= levelsBeforeOtherGames)
        add(upward().moreGame(), 1000);
}

void PauseScreen::addSwitch(const char* caption, float y, float& volume, const char* key, void (*setVolume)(float)) {
    text(caption, {500, y}, {.size = 47, .box = {130, 40}, .colour = brown, .bold = true});
    auto* const onOff = root()->add(std::make_unique<OnOffSwitch>(volume > 0), 1);
    onOff->setPosition(627, y);
    const auto turn = [&volume, key, setVolume, onOff] {
        volume = volume > 0 ? 0 : 1;
        settings().setFloat(key, volume);
        setVolume(volume);
        onOff->set(volume > 0);
    };
    onTap(onOff, turn, atOnce);
}

void PauseScreen::addBoosters() {
    panel("Sc9Pop_Common_BackIMG2.png", {567, 255}, {340, 140});
    text("Boosters", {567, 345}, {.size = 35, .box = {140, 35}, .colour = brown, .bold = true});
    float x = 464;
    for (const int booster : {5002, 5003, 5008}) {
        addTile(booster, {x, 253});
        x += 104;
    }
}

void PauseScreen::addTile(int booster, Vec2 at) {
    const int number = static_cast<int>(tiles_.size()) + 1;
    const bool shut = locked(booster);
    MSSprite* const tile = picture(shut ? "PT_NSSLSBoostLock.png" : formatted("PT_NSSLSBoost%d_1.png", number), at, 2);
    tile->setScale(1.1f);
    MSSprite* const tick = createTPSprite(tile, "PT_NSSLSBoostTick.png", {41, 14}, 3);
    tick->setVisible(!shut && runs(booster));
    if (!shut) {
        addBoosterShow(tile, booster);
        addCount(tile, getBooster(booster));
    }
    tiles_.push_back({booster, tile, tick});
    onTap(
        tile, [this, shown = tiles_.back()] { tapBooster(shown); }, atOnce);
}

void PauseScreen::addCount(MSSprite* tile, int held) {
    MSSprite* const plate =
        createTPSprite(tile, held > 0 ? "PT_NSSLSBoostCountBG.png" : "PT_NSSLSBoostCountBGPlus.png", {14, 15}, 2);
    if (held < 1) return;
    const Size size = plate->size();
    writeText(plate, formatted("%d", held), {size.width / 2, size.height / 2},
              {.size = 35,
               .box = {size.width - 5, size.height - 5},
               .colour = {},
               .outline = {0, 0, 0},
               .outlineWidth = 2,
               .bold = true});
}

void PauseScreen::tapBooster(const Tile& tile) {
    if (locked(tile.booster)) return tellUnlockLevel(tile);
    if (runs(tile.booster)) return;
    if (!tile.tick->visible() && getBooster(tile.booster) < 1) {
        if (upward().openShop) upward().openShop(this, 1000, shopTag, freeTab);
        return;
    }
    tile.tick->setVisible(!tile.tick->visible());
}

void PauseScreen::tellUnlockLevel(const Tile& tile) {
    if (Node* const old = root()->child(unlockTag)) old->remove();
    MSSprite* const bubble =
        createTPSprite(root(), "CommonUpgradeHintPopup.png", tile.picture->position() - Vec2{0, 10}, 100);
    bubble->setTag(unlockTag);
    bubble->setAnchor({0, 0});
    const std::string level = formatted("%s %d", MultiLanguage("Boosters Will Be Unlocked At Level").c_str(),
                                        getBoostUnlockLevel(tile.booster));
    writeText(bubble, level, {bubble->size().width / 2, bubble->size().height / 2 + 3},
              {.font = fonts::light,
               .size = 25,
               .box = {bubble->size().width - 10, bubble->size().height - 10},
               .colour = {51, 95, 165}});
    bubble->setScale(0);
    bubble->run(seq(scaleTo(1.5f, 0.2f).eased(Ease::BounceOut), wait(2), scaleTo(0, 0.1f), ::remove()));
}

// What was ticked in this break is spent now.
void PauseScreen::resume() {
    isPausePA = false;
    for (const Tile& tile : tiles_) {
        if (!tile.tick->visible() || runs(tile.booster)) continue;
        PTGLV::instance().enableBooster(tile.booster);
        decBooster(tile.booster, 1);
        addAchievementUseAllBoosters(tile.booster);
    }
    onClosed([strip = NodeRef(dynamic_cast<PTBoostTopPanel*>(parent()))] {
        if (strip) strip->ResumeAll();
    });
    close();
}
