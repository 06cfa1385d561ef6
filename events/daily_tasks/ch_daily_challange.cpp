/*
 * Shows the three daily tasks with their progress, and the gift beside them. Each row gets its
 * button from the state of its task: claim it when ready, swap it while unfinished, or nothing
 * more once claimed. Claims and swaps change the saved tasks first and then have showRows build
 * all rows anew, so nodes of the old rows must not be used after that. The dots and the gift stand
 * outside the rows and last as long as the window.
 */
#include "events/daily_tasks/ch_daily_challange.h"

#include "cloud/data_save.h"
#include "engine/settings.h"
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/widgets/claim_row.h"
#include "events/widgets/count_bar.h"
#include "events/widgets/gift_popup.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/outlined_amount.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

namespace {

using PTGiftPopup = SignatureDish_GiftPopup;

constexpr auto panelPicture = "NWDCTaskPanel.png";
constexpr Colour black{0, 0, 0};
constexpr float buttonX = 482;
const ButtonLook buttonLook{.size = {160, 62}, .letters = 30, .font = fonts::title};

// Half the panel's height centres icon, button and mark. The button and the mark share one place,
// as a row shows one or the other.
ClaimRowLook rowLook() {
    const float y = getSpriteFrame(panelPicture).size.height / 2;
    return {.iconAt = {50, y},
            .button = {"Sc9Pop_GreenBTN.png", "Claim", {buttonX, y}, buttonLook},
            .mark = {"Sc9Pop_GreenBTN.png", "Claimed", {buttonX, y}, buttonLook, 150}};
}

void describe(Node* panel, int row) {
    const DailyTask& task = taskInRow(row);
    TextLook look{.font = fonts::light, .size = 20, .box = {261, 44}, .colour = {253, 116, 14}, .across = Across::Left};
    writeText(panel, task.description, {95, 95}, look)->setAnchor({0, 1});
    look = {.font = fonts::light, .size = 32, .box = {228, 32}, .colour = {113, 41, 66}, .bold = true};
    // The new look above resets every field it doesn't name, so the alignment has to be set again.
    look.across = Across::Left;
    writeText(panel, task.title, {95, 110}, look)->setAnchor({0, 0.5f});
    writeText(panel, std::to_string(task.coins), {357, 33}, {fonts::light, 30, {46, 30}, {}, {137, 49, 79}, 2})
        ->setAnchor({0.15f, 0.5f});

    constexpr Vec2 barAt{205, 35};
    createTPSprite(panel, "NWDCProgrBack.png", barAt);
    CountBar* const bar = createCountBar(panel, "NWDCProgrFill.png", barAt);
    bar->writeCount(panel, barAt, {fonts::light, 20, {180, 24}, {}, black, 1});
    bar->showCount(taskProgress(row), task.target);
}

}  // namespace

CHDailyChallange::CHDailyChallange() {
    frame("Sc9Pop_BG.png", {896, 529}, {568, 300});
    StringConvertToUpperCase(title("Daily Task"));
    closeButton({996, 540}, "NWDCClose.png");
    addGiftSide();
    // showRows clears and fills this node, so it must exist first.
    rows_ = root()->add(std::make_unique<Node>());
    showRows();
    countersInCorner();
}

void CHDailyChallange::addGiftSide() {
    Node* const side = picture("NWDCGift_BG.png", {854, 298});
    const float centre = side->size().width / 2;
    gift_ = createTPSprite(side, "NWDCGift_Gift.png", {114, 110});
    gift_->setAnchor({0.5f, 0});
    createTPSprite(gift_, "NWDCGift_Shadow.png", {76, 16}, -1);

    Node* const clock = createTPSprite(side, "NWDCGift_Timer.png", {115, 339});
    TextLook look{.font = fonts::light, .size = 25, .box = {200, 28}, .colour = {255, 206, 55}, .bold = true};
    writeText(clock, "Task ends In", {clock->size().width / 2, clock->size().height + 18}, look);
    look = {.font = fonts::light, .size = 35, .box = {144, 36}, .colour = {}, .bold = true};
    // Given as a function, so that the clock can read the time left again and again.
    writeLiveText(clock, middleOf(clock), look, [] { return hoursMinutesAndSeconds(secondsToNextTasks()); });
    look.size = 26;
    look.box = {210, 54};
    writeText(side, "Finish 3 task to claim this reward", {centre, 34}, look);

    Node* const bar = createTPSprite(side, "NWDCGift_Progress.png", {centre, 85});
    for (int number = 0; Node * &dot : dots_) {
        dot = createTPSprite(bar, "NWDCGift_ProgressDot.png", {16 + 92 * static_cast<float>(number), 15});
        // Counts on only after the position is set, so the dots stand at 16, 108 and 200. With two
        // tasks done, the first two show.
        dot->setVisible(++number <= todaysTasks.doneCount());
    }
}

void CHDailyChallange::showRows() {
    rows_->removeChildren();
    for (int row = 0; row < DailyRows::count; ++row) DailyChallengeSetInPopup(row);
}

void CHDailyChallange::DailyChallengeSetInPopup(int row) {
    const Claim state = claimState(isTaskReady(row), todaysTasks.done(row));
    // The rows stand at heights 436, 298 and 160.
    const Vec2 at{448, 436 - 138 * static_cast<float>(row)};
    const auto [panel, end] = createClaimRow(rows_, at, panelPicture, taskInRow(row).icon, state, rowLook());
    Node* const coin = createTPSprite(panel, "NWDCCoinicon.png", {334, 35});
    describe(panel, row);
    // The end of the row is a button to claim with only in this state, so only then does it get a
    // tap.
    if (state == Claim::Ready)
        onTap(
            end, [this, row, coin] { claim(row, coin); }, brisk);
    if (state == Claim::NotYet) addSwapButton(panel, row);
}

void CHDailyChallange::addSwapButton(Node* panel, int row) {
    // A copy, so the black outline stays off the claim buttons.
    ButtonLook look = buttonLook;
    look.outline = black;
    Node* const swap = createButton(panel, "Sc9Pop_BlueBTN.png", {buttonX, panel->size().height / 2}, "Refresh", look);
    captionOf(swap)->setBox({116, 47});
    captionOf(swap)->setPosition(middleOf(swap, {10, 2}));
    if (!isPaidSwapOffered()) {
        createTPSprite(swap, "DLCWatchAd.png", {5, 34});
        // The swap is handed to watchVideo as its callback, and the row stays as it is until that
        // runs. The return keeps the price and the payment below for the paid swap.
        const Reaction watch = [this, row] { watchVideo("DailyChallangeRefresh", [this, row] { swapTask(row); }); };
        return onTap(swap, watch, {0.3f, 0.2f});
    }
    Node* const diamond = createTPSprite(swap, "NWDCRefreshDiamond.png", {2, 32});
    writeOutlinedAmount(diamond, std::to_string(taskSwapPrice), middleOf(diamond, {10, -14}),
                        {fonts::title, 26, 28, {40, 34}, {252, 241, 81}, {195, 57, 7}, 2, 4});
    const Reaction pay = [this, row, diamond] {
        const OneFlush together;
        // When the payment fails, the task stays and no paid swap is used up.
        if (!payDiamonds(taskSwapPrice, diamond)) return;
        usePaidSwap();
        // Comes last because it removes the row, and with it the diamond that the payment was
        // given.
        swapTask(row);
    };
    onTap(swap, pay, brisk);
}

// Claims first, so that doneCount already includes this task: after the first claim it is 1 and
// dot 0 lights up. A count of 0 would make at() throw.
void CHDailyChallange::claim(int row, Node* coin) {
    const std::optional<Gift> booster = claimTask(row);
    // Before showRows, which removes the coin together with its row.
    CoinAddEffectNEW(coin, this);
    showRows();
    Node* const dot = dots_.at(static_cast<std::size_t>(todaysTasks.doneCount() - 1));
    dot->setScale(5);
    // The dot was hidden until now. It appears at five times its size and shrinks into place.
    dot->run(seq(show(), scaleTo(1, 0.3f)));
    if (!booster) return;

    // Keeps its own copy of the booster, since it runs after claim has returned.
    const auto unwrap = [this, booster] {
        add(std::make_unique<PTGiftPopup>(std::vector{*booster}), 999, popup::gift);
    };
    // Two wobbles of 0.4 seconds and a last 0.2 make one second before the gift popup opens. Taps
    // are ignored for longer than that, so the window isn't left in between.
    gift_->run(
        seq(repeat(2, seq(scaleTo(1.2f, 0.9f, 0.2f), scaleTo(0.9f, 1.2f, 0.2f))), scaleTo(1, 0.2f), call(unwrap)));
    ignoreTaps(4);
}

void CHDailyChallange::swapTask(int row) {
    // The task is replaced before the rows are rebuilt, as they read it from the saved state.
    RefreshDailyChallange(row);
    showRows();
    ignoreTaps(0.4f);
}

float CHDailyChallange::leave() {
    // Saves the global data before the window begins to leave.
    DataSave::SaveGlobalData();
    return Window::leave();
}
