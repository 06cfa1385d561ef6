/*
 * Builds the strip along the top of the map and turns touches on it into actions. Each button is
 * an entry in entries_, a node with its reaction; one touch listener finds the entry through
 * buttonAt() and runs it through press(). Popups and messages are passed on to the map, which
 * decides whether they may open. Two timers run beside this, one for a reward that is waiting to
 * be shown and one for the cloud records.
 */
#include "truckmap/ui_top_panel.h"

#include "cloud/data_save.h"
#include "cloud/records.h"
#include "engine/engine.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/translation.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "foundation/windows/taps.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"
#include "leveldata/keys.h"
#include "minigame/carnival_button.h"
#include "shop/diamond_reward_popup.h"
#include "truckmap/all_event_list_popup.h"
#include "truckmap/side_panel.h"
#include "truckmap/team_buttons.h"
#include "truckmap/truck_selection.h"
#include "truckmap/unlocking.h"

#include <algorithm>
#include <utility>

namespace {

std::string heartsShown() { return hasUnlimitedHearts() ? "∞" : std::to_string(getHearts()); }

// Until the next heart, or until the unlimited ones end. Hearts grow back all the same: friends may get some.
std::string heartTime() {
    const double nextHeart = InitEnergyTimer();
    const double unlimited = unlimitedHeartsLeft();
    // Unlimited hearts come first: while they last, their remaining time is shown and not that of
    // the next heart.
    const double left = unlimited > 0 ? unlimited : nextHeart;
    return left > 0 ? minutesAndSeconds(left) : "";
}

}  // namespace

UI_TopPanel::UI_TopPanel(TruckSelection& map) : map_(map) {
    addBar();
    add(std::make_unique<SidePanel>(*this), -1);  // it only keeps the taps that no button takes
    add(std::make_unique<TeamButtons>(*this));
    add(std::make_unique<AllEventListPopup>(), 10);
    opens(add(std::make_unique<CarnivalButton>()), popup::carnival);
    // One listener serves all buttons, including those that are registered later.
    listen(buttonTouches([this](Vec2 onStage) { return buttonAt(onStage); }, [this](Node& button) { press(button); }));
    every(0.5f, [this] { takeDiamondVideo(); });
    // Tried again every 0.1 s until the global flag says that the records have been asked for.
    every(0.1f, [] {
        if (!areRecordsAskedFor) DataSave::LBSetBothListener();
    });
}

void UI_TopPanel::addBar() {
    Node* const bar = add(std::make_unique<Node>());
    bar->setPosition(WidthAdjust, HeightAdjust);

    // The bar is already shifted by WidthAdjust. Taking it off again keeps this button at 52,
    // while the settings button adds it a second time and moves outward: with 100 they stand at 52
    // and 1284.
    onTap(createTPSprite(bar, "MapHome.png", {52 - WidthAdjust, 598}), [this] { map_.goHome(); });
    opens(createTPSprite(bar, "N1_PTMainSetting.png", {1084 + WidthAdjust, 598}), popup::settings);

    NEW_CDPanel* const money = bar->add(std::make_unique<NEW_CDPanel>());
    money->setCoinPos({297, 612});
    money->setDiamondPos({490, 612});
    opens(money->coinBox(), popup::store);
    opens(money->diamondBox(), popup::store);

    // The time comes first: it ends the unlimited hearts that have run out.
    writeLiveText(bar, {726, 573},
                  {.size = 24, .box = {110, 28}, .colour = {}, .outline = {120, 30, 60}, .outlineWidth = 2}, heartTime);
    onTap(createCounter(bar, "NWUTPHeart.png", {718, 612}, heartsShown), [this] { openHearts(); });

    // Counted once and held by the label's function, so the number changes only when the map
    // builds a new panel.
    const std::string keys = std::to_string(getAchiveKeysOfAllTruck());
    MSSprite* const keyBox = createCounter(bar, "MapKey.png", {920, 612}, [keys] { return keys; });
    onTap(keyBox, [this] { map_.tell(howToGetKeys()); });
}

void UI_TopPanel::opens(Node* button, int id, int argument) {
    onTap(button, [this, id, argument] { OpenPopup(id, argument); });
}

void UI_TopPanel::OpenPopup(int id, int argument) { map_.OpenPopup(id, argument); }

Node* UI_TopPanel::buttonAt(Vec2 onStage) const {
    const auto isHit = [&](const Node* node) { return isInSight(node) && isTapped(this, node, ownPoint(onStage)); };
    // The first registered entry that is hit wins. Its direct children count as well, so a tap on
    // an icon or caption beside the button works. Entries whose node is gone are passed over.
    const auto entry = std::ranges::find_if(entries_, [&](const Entry& one) {
        return one.node && (isHit(one.node.get()) || std::ranges::any_of(one.node->childList(), isHit));
    });
    return entry == entries_.end() ? nullptr : entry->node.get();
}

void UI_TopPanel::press(Node& button) {
    // During a walk-through, buttons that it doesn't let through ignore the tap.
    if (!WalkThroughHint::lets(button)) return;
    // A copy, because the reaction may register further buttons, which can move the contents of
    // entries_. The button must come from buttonAt(), as the search result isn't checked.
    const Entry tapped = *std::ranges::find(entries_, &button, [](const Entry& one) { return one.node.get(); });
    TapEffect(&button);
    ButtonSound();
    // The walk-through hears of the tap before the reaction opens anything.
    WalkThroughHint::HintCallback(identityOf(button));
    tapped.reaction();
}

void UI_TopPanel::openHearts() {
    // This has to be asked first, since the number of hearts doesn't matter while they are
    // unlimited.
    if (hasUnlimitedHearts()) {
        return map_.tell(MultiLanguage("You have unlimited hearts for") + " " + heartTime());
    }
    if (getHearts() == mostHearts) return map_.tell("Your Energy Is Full");
    if (getHearts() == 0) return OpenPopup(popup::heartShop);
    // Some hearts are left but not all, and none are unlimited, so heartTime() gives the time to
    // the next one.
    map_.tell(MultiLanguage("Time To Next Energy") + " " + heartTime());
}

// The popup clears the flag when it is answered.
void UI_TopPanel::takeDiamondVideo() {
    // The flag stays set while something is in the way, so the timer tries again half a second
    // later. The open popup itself keeps this from opening another.
    if (!settings().getBool(DiamondRewardPopup::appsOwnVideo) || Window::frontmost() || WalkThroughHint::running())
        return;
    SetVideoTime("Video", -1, -1);
    OpenPopup(popup::freeReward);
}
