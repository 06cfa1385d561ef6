/*
 * Builds the panel from one table: a row there gives a button its picture, caption, popup and
 * place. placeOf() derives the place from the row's index, two buttons to a line, and the
 * constructor uses it for the background as well as for the buttons. The taps go to the top panel,
 * which opens the popup.
 */
#include "truckmap/side_panel.h"

#include "events/lollipops/lollipop_maker.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"
#include "truckmap/ui_top_panel.h"

#include <algorithm>

namespace {

struct SideButton {
    const char* picture;
    const char* caption;
    int popup;
    int argument = 0;
    int identity = 0;
    std::string (*clock)() = nullptr;  // stands in place of the caption while it tells anything
};

// Row by row.
const SideButton buttons[] = {
    {"SideBoosters.png", "Boosters", popup::store, 1, hint::boostersButton},
    {"SideOffer.png", "Mega Offer", popup::offer},
    {"SideFreeDiamonds.png", "Free", popup::freePack},
    {"SideSpin.png", "Spin", popup::luckySpin},
    {"SideTasks.png", "Daily Task", popup::dailyTasks},
    {"SideHappiness.png", "HAPPINESS GOALS", popup::happiness},
    {"SideAchievements.png", "Rewards", popup::achievements},
    {"SideLollipop.png", "Free Lollipop", popup::lollipops, 0, hint::lollipopButton, lollipopClock},
};

constexpr Vec2 distance{84, -88};

}  // namespace

Vec2 SidePanel::placeOf(int popupId) {
    // The spin button has index 3, so it stands one column right (3 % 2) and one line down (3 / 2)
    // from the first: 84 across, -88 in height. An id that isn't in the table gets the place after
    // the last button.
    const auto place = std::ranges::find(buttons, popupId, &SideButton::popup) - buttons;
    const Vec2 first{IPAD_WIDTH - NotchPixel - 132, IPAD_HEIGHT - 128};
    return first + Vec2{distance.x * static_cast<float>(place % 2), distance.y * static_cast<float>(place / 2)};
}

SidePanel::SidePanel(UI_TopPanel& panel) {
    // The middle between the first and the last button of the table. Other buttons at its ends
    // would shift the background.
    const Vec2 middle = (placeOf(popup::store) + placeOf(popup::lollipops)) * 0.5f - Vec2{0, 7};
    SC9Sprite* const back = createSC9Sprite(this, "TRMLeagueListPanel.png", middle);
    back->setScale9PrefSize({180, 368});
    keepTaps(*back);
    for (const SideButton& one : buttons) {
        MSSprite* const button = createTPSprite(this, one.picture, placeOf(one.popup));
        button->setIdentity(one.identity);
        button->setTag(one.popup);
        const TextLook look{.size = 19, .box = {76, 30}, .colour = {}, .outline = {90, 50, 20}, .outlineWidth = 2};
        // The reference to the row stays valid because the table is static.
        writeLiveText(button, {button->size().width / 2, -9}, look, [&one] {
            const std::string time = one.clock ? one.clock() : "";
            return time.empty() ? MultiLanguage(one.caption) : time;
        });
        panel.opens(button, one.popup, one.argument);
    }
}
