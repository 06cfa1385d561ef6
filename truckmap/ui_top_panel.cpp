#include "truckmap/ui_top_panel.h"

#include "engine/system.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/timers.h"
#include "foundation/translation.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "foundation/windows/taps.h"
#include "leveldata/keys.h"
#include "truckmap/hub_popups.h"
#include "truckmap/truck_selection.h"

#include <algorithm>
#include <utility>

namespace {

constexpr int settingsPopup = 12322;
constexpr int shop = 12331;
constexpr int heartShop = 12356;

// Seconds that the slot goes on; ends it when its time is over.
double timeLeft(int slot, double length) {
    if (!getTimerStatus(slot)) return 0;
    const double left = length - getSavedTimeCommon(slot);
    if (left <= 0) setTimerStatus(slot, false);
    return std::max(left, 0.0);
}

double unlimitedHeartsLeft() { return std::max(timeLeft(unlimitedHeartsSlot, 1800), timeLeft(dailyHeartsSlot, 3600)); }

std::string minutesAndSeconds(double time) {
    const int seconds = static_cast<int>(time);
    return formatted("%.2d:%.2d", seconds / 60, seconds % 60);
}

std::string heartsShown() { return unlimitedHeartsLeft() > 0 ? "∞" : std::to_string(getHearts()); }

// Until the next heart, or until the unlimited ones end.
std::string heartTime() {
    const double unlimited = unlimitedHeartsLeft();
    const double left = unlimited > 0 ? unlimited : static_cast<double>(InitEnergyTimer());
    return left > 0 ? minutesAndSeconds(left) : "";
}

}  // namespace

UI_TopPanel::UI_TopPanel(TruckSelection& map) : map_(map) {
    Node* const bar = add(std::make_unique<Node>());
    bar->setPosition(WidthAdjust, HeightAdjust);

    onTap(createTPSprite(bar, "MapHome.png", {52 - WidthAdjust, 598}), [this] { map_.goHome(); });
    if (isHubPopup(settingsPopup)) {
        onTap(createTPSprite(bar, "N1_PTMainSetting.png", {1084 + WidthAdjust, 598}),
              [this] { map_.OpenPopup(settingsPopup); });
    }

    NEW_CDPanel* const money = bar->add(std::make_unique<NEW_CDPanel>());
    money->setCoinPos({297, 612});
    money->setDiamondPos({490, 612});
    onTap(money->coinBox(), [this] { openPopup(shop, "The shop opens soon. Serve customers to earn coins!"); });
    onTap(money->diamondBox(), [this] { openPopup(shop, "The shop opens soon. Then you can get diamonds there."); });

    onTap(createCounter(bar, "NWUTPHeart.png", {718, 612}, heartsShown), [this] { openHearts(); });
    Text* const time =
        writeText(bar, heartTime(), {726, 573},
                  {.size = 24, .box = {110, 28}, .colour = {}, .outline = {120, 30, 60}, .outlineWidth = 2});
    time->every(0.5f, [time] { time->setText(heartTime()); });

    const std::string keys = std::to_string(getAchiveKeysOfAllTruck());
    MSSprite* const keyBox = createCounter(bar, "MapKey.png", {920, 612}, [keys] { return keys; });
    onTap(keyBox, [this] { map_.tell("Win levels to earn keys. Keys open new trucks!"); });

    listen({.began = [this](const Touch& touch) { return tap(ownPoint(touch.at)); }, .swallows = true});
}

bool UI_TopPanel::tap(Vec2 point) {
    const auto entry =
        std::ranges::find_if(entries_, [&](const Entry& one) { return isTapped(this, one.node, point); });
    if (entry == entries_.end()) return false;
    TapEffect(entry->node);
    ButtonSound();
    entry->tapped();
    return true;
}

void UI_TopPanel::openPopup(int id, const std::string& otherwise) {
    if (isHubPopup(id)) {
        map_.OpenPopup(id);
    } else {
        map_.tell(otherwise);
    }
}

void UI_TopPanel::openHearts() {
    if (unlimitedHeartsLeft() > 0) {
        return map_.tell(MultiLanguage("You have unlimited hearts for") + " " + heartTime());
    }
    if (getHearts() == mostHearts) return map_.tell("Your Energy Is Full");
    const std::string next = MultiLanguage("Time To Next Energy") + " " + heartTime();
    if (getHearts() == 0) return openPopup(heartShop, next);
    map_.tell(next);
}
