/*
 * Links a tap on the button to a video and the video to the reward. The reward adds the coins to
 * the truck's total, the daily task and the player's purse, and then calls doubled.
 */
#include "results/double_coins.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/sums.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/window.h"

namespace {

void refreshAfterWatchAd(Window& results, Node* button, int extra) {
    // The key holds the truck's number, so each truck has its own total.
    const std::string total = formatted("WatchAdCoin_%d", RunningTruck);
    settings().setInt(total, sumOf(settings().getInt(total), extra));
    incDailyChallangeValue(task::coinsEarned, extra);
    INCCoin(extra);
    CoinAddEffectNEW(button, &results);
    // Hidden once paid, so the same coins cannot be claimed again; the coins fly from it first.
    button->setVisible(false);
}

}  // namespace

void offerDoubleCoins(Window& results, Node* parent, Vec2 at, int coins, std::function<void()> doubled) {
    if (coins <= 0 || !demoClass::isRewardVideoAvail()) return;
    Node* const button = createButton(parent, "Sc9Pop_BlueBTN.png", at, "x2", {.size = {140, 66}, .letters = 38});
    addVideoButtonEffect(addIcon(captionOf(button), "NW2SCPWatchAd.png", 42));
    // Keeps a reference to the results window, which must therefore outlive the button and the
    // video.
    const Window::Reaction reward = [&results, button, coins, doubled = std::move(doubled)] {
        refreshAfterWatchAd(results, button, coins);
        doubled();
    };
    const Window::Reaction watch = [&results, reward] { results.watchVideo("DoubleCoins", reward); };
    results.onTap(button, watch, brisk);
}
