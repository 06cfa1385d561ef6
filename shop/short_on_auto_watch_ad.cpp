/*
 * Gives 3 diamonds or 500 coins for a watched video. The button's watchVideo and the constructor's
 * awaitVideo share one reaction, earn, which marks the reward as taken, grants it, plays the
 * effect and removes the window.
 */
#include "shop/short_on_auto_watch_ad.h"

#include "engine/engine.h"
#include "events/gifts.h"
#include "foundation/app/host_bridge.h"
#include "foundation/windows/hub.h"
#include "shop/looks.h"

namespace {

constexpr auto videoTag = "ShortOnAutoWatchAd1";

int amountOf(int item) { return item == diamondsItem ? 3 : 500; }
// Each reward has its own flag, so earning the diamonds doesn't stop offersCoins from offering the
// coins.
const char* earnedKey(int item) { return item == diamondsItem ? "AutoVideoDiamondOnce" : "AutoVideoCoinOnce"; }

}  // namespace

bool ShortOnAutoWatchAd::offersCoins() {
    return !settings().getBool(earnedKey(coinsItem)) && demoClass::isRewardVideoAvail();
}

ShortOnAutoWatchAd::ShortOnAutoWatchAd(int item) : FreePackWindow(item, amountOf(item)) {
    writeText(reward(), std::to_string(amountOf(item)), {reward()->size().width - 30, 25},
              {fonts::button, 55, {170, 55}, {255, 240, 39}, {195, 58, 5}, 2});
    const Reaction earned = [this, item] { earn(item); };
    Text* const caption = videoButton({fonts::text, 25, {270, 56}, {}, {27, 102, 3}, 2},
                                      [this, earned] { watchVideo(videoTag, earned); }, {0.2f, 1});
    caption->setPosition(caption->position() + Vec2{0, 3});
    countersInCorner();
    awaitVideo(videoTag, earned);
}

void ShortOnAutoWatchAd::earn(int item) {
    const Gift pack{giftCodeOf(item), amountOf(item)};
    settings().setBool(earnedKey(item), true);
    grant(pack);
    // The gift is already granted here. What follows is for show: the effect starts after 0.1
    // seconds and the window goes 1.8 seconds later.
    root()->run(seq(wait(0.1f), call([this, pack] { DBAddGifts(pack.code, reward(), this); }), wait(1.8f),
                    call([this] { remove(); })));
}

float ShortOnAutoWatchAd::leave() {
    if (Hub* const map = Hub::around(*this)) onClosed([map] { map->CheckForOpenLevelScreen(true); });
    return Window::leave();
}
