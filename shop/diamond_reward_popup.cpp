/*
 * Shows an earned reward and pays it on Claim, with further payments of the same amount for
 * videos. Claim clears the stored flag, credits and closes; a video credits but leaves the window
 * open and the flag set. Leaving without a claim clears the flag too, through leave().
 */
#include "shop/diamond_reward_popup.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "events/gifts.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "shop/looks.h"

namespace {
constexpr auto videoTag = "DiamondRewardPopup1";
}

int DiamondRewardPopup::drawAmount() { return randomInt(2, 3); }

DiamondRewardPopup::DiamondRewardPopup(int item, int amount, std::string earnedBy)
    : item_(item), amount_(amount), earnedBy_(std::move(earnedBy)) {
    frame("Sc9Pop_BG.png", {550, 400}, {568, 280});
    StringConvertToUpperCase(title("reward", giftTitle()));
    // Whatever is not diamonds is pictured as a coin, while credit() grants by item_ itself, so
    // other items would not match their picture.
    reward_ = picture(item == diamondsItem ? "PT2_SOD_Diamond.png" : "PT2_SOD_Coin.png", {570, 358});
    writeText(reward_, std::to_string(amount), {reward_->size().width - 15, 35},
              {fonts::button, 70, {200, 70}, {255, 238, 72}, {194, 56, 20}, 2});
    text("Please collect the Reward", {568, 258}, {.size = 38, .box = {340, 38}, .colour = {173, 68, 24}});

    constexpr Size size{207, 87};
    constexpr TapPace pace{0, 0.4f};
    button("Sc9Pop_GreenBTN.png", {449, 178}, "Claim", [this] { claim(); },
           {.size = size, .letters = 41, .outline = Colour{26, 100, 0}, .pace = pace});
    Node* const more = panel("Sc9Pop_RedBTN.png", {679, 178}, size);
    addVideoMark(more, {24, 48}, "PT3_DR_AdIcon.png");
    writeText(more, "Claim & Watch", {118, 43}, buttonLetters(30, {140, 66}, {0, 60, 128}));
    onTap(
        more, [this] { watchVideo(videoTag, [this] { takeVideo(); }); }, pace);
    closeButton({817, 450}, "PT_NSS_CloseBTN.png");
    countersInCorner();
    awaitVideo(videoTag, [this] { takeVideo(); });
}

void DiamondRewardPopup::credit() {
    grant({giftCodeOf(item_), amount_});
    DBAddGifts(giftCodeOf(item_), reward_, this);
}

void DiamondRewardPopup::claim() {
    // Lives to the end of the method, so clearing the flag and granting the reward both fall
    // within it.
    const OneFlush together;
    settle();
    credit();
    root()->run(seq(wait(1.5f), call([this] { close(); })));
}

// The first reward stays due: with an amount of 3, one video and then Claim bring 6. The handler
// is registered anew for the next video.
void DiamondRewardPopup::takeVideo() {
    credit();
    ignoreTaps(0.5f);
    awaitVideo(videoTag, [this] { takeVideo(); });
}

// May be called repeatedly: the exchange empties earnedBy_, so when leave() follows claim() it
// finds nothing left to clear.
void DiamondRewardPopup::settle() {
    if (earnedBy_.empty()) return;
    settings().setBool(std::exchange(earnedBy_, ""), false);
    settings().flush();
}

float DiamondRewardPopup::leave() {
    settle();
    return Window::leave();
}
