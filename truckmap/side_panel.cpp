#include "truckmap/side_panel.h"

#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "truckmap/ui_top_panel.h"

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
    {"SideBoosters.png", "Boosters", popup::store, 1, SidePanel::boostersButton},
    {"SideOffer.png", "Offer", popup::offer},
    {"SideFreeDiamonds.png", "Free", popup::freePack},
    {"SideSpin.png", "Spin", popup::luckySpin},
    {"SideTasks.png", "Tasks", popup::dailyTasks},
    {"SideHappiness.png", "Happiness", popup::happiness},
    {"SideAchievements.png", "Achievements", popup::achievements},
    {"SideLollipop.png", "Lollipop", popup::lollipops, 0, SidePanel::lollipopButton},
};

constexpr Vec2 distance{84, -88};

}  // namespace

SidePanel::SidePanel(UI_TopPanel& panel) {
    setPosition(IPAD_WIDTH - NotchPixel - 132, IPAD_HEIGHT - 128);
    for (int place = 0; const SideButton& one : buttons) {
        const Vec2 at{distance.x * static_cast<float>(place % 2), distance.y * static_cast<float>(place / 2)};
        MSSprite* const button = createTPSprite(this, one.picture, at);
        button->setIdentity(one.identity);
        button->setTag(one.popup);
        const TextLook look{.size = 19, .box = {82, 22}, .colour = {}, .outline = {90, 50, 20}, .outlineWidth = 2};
        writeLiveText(button, {button->size().width / 2, -4}, look, [&one] {
            const std::string time = one.clock ? one.clock() : "";
            return time.empty() ? MultiLanguage(one.caption) : time;
        });
        panel.opens(button, one.popup, one.argument);
        ++place;
    }
}
