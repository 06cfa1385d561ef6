/*
 * Builds the row of daily rewards and the three video gifts, and handles their claims. A daily
 * claim is paid first and then shown on a DayClaimCard, whose callback starts the flight and marks
 * the day as done. A video gift is paid in give(), which then registers itself for the next video,
 * so the gift can be earned repeatedly.
 */
#include "shop/free_page.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/gifts.h"
#include "foundation/progress/boosters.h"
#include "foundation/translation.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/outlined_amount.h"
#include "shop/daily_reward.h"
#include "shop/day_claim_card.h"
#include "shop/looks.h"
#include "shop/shop_screen.h"

// Stands outside the unnamed namespace because the header declares it for the page's methods.
struct VideoGift {
    const char* kind;  // in the names of its pictures and of its video
    int item;
    int amount;
    float x;

    std::string tag() const { return formatted("WatchAdFree%s", kind); }
};

namespace {

// Static storage lets the handlers keep references to these entries after the constructor has
// returned.
constexpr VideoGift videoGifts[] = {
    {"Booster", booster::noBurn, 1, 281},
    {"Diamond", diamondsItem, 5, 568},
    {"Coin", coinsItem, 100, 854},
};

void showAsDone(Node* panel) {
    constexpr Colour grey{180, 180, 180};
    panel->setScale(1);
    panel->setColour(grey);
    for (Node* const part : panel->childList()) part->setColour(grey);
    // Added after the loop, so the tick keeps its own colour.
    createTPSprite(panel, "PT2_Shop_Free_Task_Tick.png", middleOf(panel));
}

}  // namespace

FreePage::FreePage(ShopScreen& store) : store_(store) {
    setSize(ShopScreen::pageSize);
    // Must come before addDay(), which reads the state of the week that this call brings up to
    // date.
    startRewardDay();
    Node* const box = createTPSprite(this, "PT2_Shop_Free_Task_Box.png", {568, 422});
    writeText(box, "Daily Reward", {box->size().width / 2, box->size().height - 32}, {.size = 53, .box = {500, 48}});
    for (int day = 0; day < std::ssize(dayRewards); ++day) addDay(box, day);
    for (const VideoGift& gift : videoGifts) addVideoGift(gift);
}

// A day gets a Claim button, a tick or neither. With two days claimed and the third open, days 0
// and 1 are ticked, day 2 has the button and days 3 to 6 stay plain. If nothing can be claimed
// today, no day gets a button.
void FreePage::addDay(Node* box, int day) {
    const DayReward& reward = dayRewards.at(static_cast<std::size_t>(day));
    Node* const panel = createTPSprite(box, formatted("PT2_Shop_Free_Task_Panel%d.png", reward.panel),
                                       {68 + 113 * static_cast<float>(day), 96});
    const auto [width, height] = panel->size();
    writeText(panel, MultiLanguage("Day") + formatted(" %d", day + 1), {width / 2, height - 22},
              {.size = 25, .box = {width - 14, 28}});
    createTPSprite(panel, formatted("PT2_Shop_Free_Task_Cap%d.png", reward.cap), middleOf(panel));
    if (!canClaimToday() || day != rewardDay()) {
        if (day < claimedDays()) showAsDone(panel);
        return;
    }
    panel->setScale(1.15f);
    // Raised so that the enlarged panel lies over its neighbours.
    panel->setZ(1);
    Node* const button = createTPSprite(panel, "PT2_Shop_Free_Task_Claim.png", {width / 2, 18});
    writeText(button, "Claim", middleOf(button) + Vec2{0, 2}, buttonLetters(33, {button->size().width - 16, 33}));
    store_.onTap(
        button, [this, panel, button] { RewardClaimBTNPressed(panel, button); }, ShopScreen::silently);
}

void FreePage::RewardClaimBTNPressed(Node* panel, Node* button) {
    // Looked up before claimToday(), which uses the day up and may change what rewardDay()
    // returns. The reference stays valid for the card and the callback because the table is
    // global.
    const DayReward& reward = dayRewards.at(static_cast<std::size_t>(rewardDay()));
    claimToday();
    const auto taken = [this, &reward, panel, button](Node* prize) {
        store_.letFly(reward.item, prize);
        // The delay belongs to the page and not to the card, which closes right after this
        // callback.
        after(0.1f, [panel, button] {
            button->setVisible(false);
            showAsDone(panel);
        });
    };
    store_.add(std::make_unique<DayClaimCard>(reward, taken), 10);
}

void FreePage::addVideoGift(const VideoGift& gift) {
    Node* const box = createTPSprite(this, formatted("PT2_Shop_Free_video_%sBox.png", gift.kind), {gift.x, 150});
    const auto [width, height] = box->size();
    Node* const picture =
        createTPSprite(box, formatted("PT2_Shop_Free_video_%s.png", gift.kind), {width / 2, height * 0.64f});
    if (gift.item == booster::noBurn) {
        Node* const fire = createTPSprite(picture, "PT_NSS_BoostFireFrm1.png", middleOf(picture));
        fire->setScale(1.1f);
        fire->run(forever(play(pictures().animation("PT_NSS_BoostFireFrm%d.png", 1, 28, 0.1f))));
    }
    writeOutlinedAmount(box, std::to_string(gift.amount), {width / 2 + 55, height * 0.46f},
                        {.size = 45, .whiteSize = 55, .box = {110, 55}, .outlineWidth = 3});

    Node* const button = createTPSprite(box, "PT2_Shop_Free_video_Button.png", {width / 2, 46});
    writeText(button, "Free", middleOf(button) + Vec2{20, 2},
              buttonLetters(38, {button->size().width - 80, 42}, {23, 85, 14}));
    addVideoMark(button, {34, button->size().height / 2});
    const Window::Reaction reward = [this, &gift, box] { give(gift, box); };
    store_.onTap(
        button, [this, &gift, reward] { store_.watchVideo(gift.tag(), reward); }, ShopScreen::silently);
    // Registered as soon as the page is built, with the same reaction that the button passes on.
    store_.awaitVideo(gift.tag(), reward);
}

void FreePage::give(const VideoGift& gift, Node* box) {
    grant({giftCodeOf(gift.item), gift.amount});
    store_.letFly(gift.item, box);
    // Taps are held back for diamonds and coins, but not for the booster.
    if (gift.item != booster::noBurn) store_.ignoreTaps(2);
    store_.awaitVideo(gift.tag(), [this, &gift, box] { give(gift, box); });
}
