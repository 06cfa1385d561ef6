/*
 * Joins the list of levels, the goals, the boosters and the kitchen's upgrades in one window.
 * Whatever level is picked goes through choose(), which writes the globals of the level and
 * generates its goals before the card shows them. Play then checks the hearts, spends the ticked
 * boosters, saves and, after a short wait, opens the truck's scene. Buying an upgrade or coming
 * back from another window redraws the cards and the mark on the tab.
 */
#include "levelscreen/pt_start_screen.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "foundation/app/truck_packs.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/items.h"
#include "foundation/progress/timers.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/translation.h"
#include "foundation/truck_table.h"
#include "foundation/upward.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "foundation/windows/sc9_sprite.h"
#include "leveldata/progress.h"
#include "leveldata/ptglv.h"
#include "leveldata/trucks.h"
#include "levelplay/booster_tile.h"
#include "levelscreen/goal_card.h"
#include "levelscreen/level_list.h"
#include "levelscreen/level_state.h"
#include "levelscreen/upgrade_list.h"
#include "levelscreen/upgrade_price.h"
#include "shop/heart_shop.h"
#include "shop/looks.h"
#include "shop/shop_screen.h"
#include "shop/short_on_auto_watch_ad.h"
#include "teams/friends/friend_strip.h"
#include "trucks/all_trucks.h"

#include <algorithm>

namespace {

constexpr int shopZ = 99999;
constexpr Colour brown{127, 62, 50};

}  // namespace

PTStartScreen::PTStartScreen() {
    CMNCfgOnLevelScreen(RunningTruck);
    // Agrees with chosen_, which starts empty: a tick here stays local until spendBoosters records
    // it.
    resetAllBoosterSelectedFromStartUp();
    frame("Sc9Pop_BG.png", {1090, 560}, {568, 295});
    title(getTruckName(RunningTruck));
    money_ = counters({820, 604}, {980, 604});
    closeButton({1095, 560});
    onClosed([] {
        DataSave::saveProgress();
        DataSave::SaveInAppData();
    });

    addLevels(addPage("Levels", 88));
    addKitchen(addPage("Upgrade", 212));
    // The shop is a tab without a page: it opens a window on top, and the page beneath stays as it
    // was.
    onTap(
        addTab("Shop", 336),
        [this] { add(std::make_unique<ShopScreen>(ShopScreen::shopTab), shopZ, popup::storeOverWindow); }, atOnce);
}

SC9Sprite* PTStartScreen::addTab(const char* caption, float x) {
    SC9Sprite* const tab = panel("Sc9Pop_BlueBTN.png", {x, 584}, {122, 66});
    writeText(tab, caption, {61, 34},
              {.font = fonts::button,
               .size = 34,
               .box = {104, 40},
               .colour = {},
               .outline = {120, 60, 0},
               .outlineWidth = 2});
    return tab;
}

Node* PTStartScreen::addPage(const char* caption, float x) {
    SC9Sprite* const tab = addTab(caption, x);
    return page(tab, [tab](bool open) { tab->setTexture(open ? "Sc9Pop_GreenBTN.png" : "Sc9Pop_BlueBTN.png"); });
}

void PTStartScreen::addLevels(Node* page) {
    levels_ = page->add(std::make_unique<LevelList>(Size{680, 416}, [this](int level, Node* tile) {
        answer(
            tile, [this, level] { tapLevel(level); }, atOnce);
    }));
    levels_->setPosition(43, 96);
    page->add(std::make_unique<FriendStrip>(*this, 680))->setPosition(43, 32);

    createSC9Sprite(page, "Sc9Pop_Common_BackIMG2.png", {913, 385})->setScale9PrefSize({345, 250});
    goals_ = page->add(std::make_unique<GoalCard>(Size{325, 240}));
    goals_->setPosition(750, 265);
    addBoosters(page);
    SC9Sprite* const start = button("Sc9Pop_GreenBTN.png", {913, 78}, "Play", [this] { play(); }, {.size = {300, 90}});
    start->run(forever(seq(wait(1.5f), scaleTo(1.06f, 0.15f), scaleTo(1, 0.15f))));
    // The button is taken from where button() put it and hung in the page, so that it belongs to
    // the levels and not to the kitchen.
    page->add(start->detach());
    // Comes last, because choose() needs both levels_ and goals_. WhichLevel may lie outside what
    // is open: 12 becomes 9 if level 9 is the farthest reached.
    choose(std::clamp(WhichLevel, 1, getReachLevel(RunningTruck)));
}

void PTStartScreen::addBoosters(Node* page) {
    writeText(page, "Boosters", {913, 238}, {.size = 32, .box = {300, 36}, .colour = brown, .bold = true});
    float x = 803;
    for (const int booster : lastingBoosters) {
        BoosterTile* const tile = page->add(std::make_unique<BoosterTile>(booster), 2);
        tile->setPosition(x, 176);
        boosters_.push_back(tile);
        onTap(
            tile, [this, tile] { tapBooster(tile); }, atOnce);
        x += 110;
    }
}

void PTStartScreen::addKitchen(Node* page) {
    upgrades_ = page->add(std::make_unique<UpgradeList>(Size{1050, 480}, [this](int item, Node* card) {
        answer(
            card, [this, item] { UpgradeBTNAction(item); }, atOnce);
    }));
    upgrades_->setPosition(43, 32);
    // Hangs at the upper right corner of the Upgrade tab rather than in the page, so that it can
    // call the player over from the levels.
    upgradeMark_ = picture("UpgradeMark.png", {262, 613}, 1);
    showUpgradeMark();
}

// Needs both pages to be built, since it goes through boosters_ and upgrades_.
void PTStartScreen::RefreshBooster() {
    for (BoosterTile* const tile : boosters_) tile->refresh();
    upgrades_->refresh();
    showUpgradeMark();
}

void PTStartScreen::tapBooster(BoosterTile* tile) {
    // A toggle that is refused leads to an offer of more boosters and leaves chosen_ as it was.
    if (!tile->toggle()) return BoosterTile::offerMore(*this, shopZ, popup::storeOverWindow, ShopScreen::boostersTab);
    // Erased first in either case, so a booster is listed once at most. One that is unticked and
    // ticked again moves to the end.
    std::erase(chosen_, tile->booster());
    if (tile->ticked()) chosen_.push_back(tile->booster());
}

// An open level is chosen; for a locked one the message names the levels to win first. With level
// 5 reached, a tap on 6 names level 5 alone and a tap on 8 names 5 - 7, in the numbers that
// shownLevel gives.
void PTStartScreen::tapLevel(int level) {
    const int reached = getReachLevel(RunningTruck);
    if (level <= reached) return choose(level, 0.3f);
    std::string toWin = std::to_string(shownLevel(reached));
    if (level > reached + 1) toWin += formatted(" - %d", shownLevel(level - 1));
    add(std::make_unique<AleartMsgCommon>(MultiLanguage("Complete Levels") + ": " + toWin), 1000);
}

// The order matters: the stage must be known before the goals are generated, and the goals must be
// generated before the card reads them. Callers pass open levels, as no lock is checked here.
void PTStartScreen::choose(int level, float scrolling) {
    const LevelState state = levelState(level);
    WhichLevel = level;
    WhichSubLevel = state.subLevel();
    IsExtraShiftEnable = state.extraShift;
    IsHardLevelEnable = state.hard;
    GenerateOrderAndTargetGlobal(RunningTruck, level, WhichSubLevel);
    levels_->choose(level, scrolling);
    goals_->show(state);
}

void PTStartScreen::UpgradeBTNAction(int id) {
    const Item& item = CMNGetItemDetails(id);
    if (item.level != getItemLevel(RunningTruck, id)) {  // the cloud has brought an upgrade since the card was drawn
        CMNUpdateItemLevel();
        return upgrades_->refresh();
    }
    // Worked out again at the tap, so the purchase depends on what the player has now and not on
    // the look of the button.
    const UpgradePrice price = upgradePrice(item);
    if (!price.payable) return offerMoney();
    {
        const OneFlush together;
        setItemLevel(RunningTruck, id, item.level + 1);
        DECCoin(price.coins);
        DECDiamond(price.diamonds);
        // Counts coins alone; diamonds paid don't add to the task.
        incDailyChallangeValue(task::kitchenCoins, price.coins);
    }
    Node* const card = upgrades_->card(id);
    const auto placeOf = [this](const Node* counter) { return ownPoint(counter->worldPosition()); };
    if (price.coins > 0) CoinDeductEffectNEW(card, this, placeOf(money_->coinBox()));
    if (price.diamonds > 0) DiamondDeductEffectNEW(card, this, placeOf(money_->diamondBox()));
    CMNUpdateItemLevel();
    upgrades_->refresh();
    // Asked for again after the refresh, because an UpgradeCard draws its level and price in its
    // constructor and a new level needs a new card.
    PopupItemEffect(upgrades_->card(id), 0.3f);
    showUpgradeMark();
}

void PTStartScreen::offerMoney() {
    if (ShortOnAutoWatchAd::offersCoins()) {
        // The offer goes to the parent, since this window closes itself right after and would take
        // a child along. The plain message below is a child, because the window stays open.
        parent()->add(std::make_unique<ShortOnAutoWatchAd>(coinsItem), 10000, popup::freePack);
        return remove();
    }
    add(std::make_unique<AleartMsgCommon>("You do not have enough diamond.", true), 1000);
}

void PTStartScreen::showUpgradeMark() {
    upgradeMark_->setVisible(isFoodUpgradeAvailable() || isApplienceUpgradeAvailable());
}

// Without hearts the heart shop opens and nothing is spent, so the ticks are kept for the next
// try. No heart is taken here.
void PTStartScreen::play() {
    InitEnergyTimer();
    if (getHearts() == 0 && !hasUnlimitedHearts()) {
        add(std::make_unique<HeartShop>(), 10000, popup::heartShop);
        return;
    }
    isSecondChanceWatchAdDone = false;
    spendBoosters();
    // Saved after the boosters are taken off, so that the save holds the new counts.
    DataSave::saveProgress();
    // Outlasts the half second before the scene changes; a second tap on Play would spend the
    // boosters again.
    ignoreTaps(10);
    after(0.5f, [this] { redirectView(); });
}

void PTStartScreen::spendBoosters() {
    const OneFlush together;
    // Clears what an earlier level switched on, so it must come before the loop that enables the
    // chosen ones.
    PTGLV::instance().resetAll();
    for (const int booster : chosen_) {
        decBooster(booster, 1);
        setBoosterSelectedFromStartUp(booster, true);
        PTGLV::instance().enableBooster(booster);
    }
    if (settings().getInt("OfferOnce") == 0) settings().setInt("OfferOnce", 1);
    settings().flush();
}

void PTStartScreen::redirectView() {
    // Runs before the loading view is asked for; the scene itself is made by the function handed
    // over, for the truck that is running at that moment.
    loadTruckResource(RunningTruck);
    upward().showLoading([] { return createTruckScene(RunningTruck); });
}
