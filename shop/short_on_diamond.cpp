/*
 * Offers diamonds for a video, polls twice a second for the unlock flag and, once it is set,
 * replaces itself with a DiamondRewardPopup.
 */
#include "shop/short_on_diamond.h"

#include "foundation/app/host_bridge.h"
#include "foundation/windows/hub.h"
#include "shop/diamond_reward_popup.h"
#include "shop/looks.h"

namespace {

constexpr auto videoTag = "ShortOnDiamondVideo";

void watch() {
    // If the video is already unlocked, a tap shows no other one; the poll in the constructor
    // picks it up.
    if (!demoClass::isItemUnlock(videoTag)) demoClass::showVideoAd(videoTag);
}

}  // namespace

ShortOnDiamond::ShortOnDiamond(int amount) : FreePackWindow(diamondsItem, amount) {
    videoButton(buttonLetters(25, {270, 56}), watch, {0, 0.4f});
    every(0.5f, [this, amount] {
        if (busy() || !demoClass::isItemUnlock(videoTag)) return;
        root()->run(seq(wait(0.1f), call([this, amount] { handOver(amount); })));
    });
}

void ShortOnDiamond::handOver(int amount) {
    parent()->add(std::make_unique<DiamondRewardPopup>(diamondsItem, amount, videoTag), z(), popup::freeReward);
    remove();
}
