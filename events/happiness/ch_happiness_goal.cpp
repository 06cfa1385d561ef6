/*
 * Builds the window with the day's goals and carries one goal from the tap to the payment. The
 * constructor lays out the fixed parts and one node, rows_, for all that depends on what is done;
 * showRows empties that node and fills it again. A tap on a ready row opens the countdown above
 * this window, and its end calls back here to pay, let a coin fly and rebuild the rows.
 */
#include "events/happiness/ch_happiness_goal.h"

#include "engine/engine.h"
#include "events/happiness/happiness_goals.h"
#include "events/happiness/happiness_timer.h"
#include "events/widgets/claim_row.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/windows/hint_targets.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/walk_through_hint.h"

namespace {

constexpr auto panelPicture = "NWHPMainPanel.png";

// If row 0 is done already, the hint is left for a later opening and the flag stays unset, because
// the hint points at that row's button and addRow gives the identity to a ready one only.
void explainOnce() {
    constexpr auto seen = "HubHintSeen_happiness";
    if (settings().getBool(seen) || todaysHappiness.done(0)) return;
    settings().setBool(seen, true);
    settings().flush();
    WalkThroughHint::CreateHintFor({{.text = "A happy chef cooks better! Take a little break, and earn coins for it."},
                                    {hint::happinessStart, "Ready"}});
}

}  // namespace

CHHappinessGoal::CHHappinessGoal() {
    frame("Sc9Pop_BG.png", {820, 565}, {568, 300});
    title("HAPPINESS GOALS", {.font = fonts::title, .size = 55, .box = {245, 55}, .colour = {}, .bold = true})
        ->parent()
        ->setPosition(587, 559);
    rows_ = root()->add(std::make_unique<Node>());
    showRows();
    closeButton({948, 557}, "NWMultiClose.png");
    countersInCorner();
}

void CHHappinessGoal::showRows() {
    rows_->removeChildren();
    for (int row = 0; row < DailyRows::count; ++row) addRow(row);
}

void CHHappinessGoal::addRow(int row) {
    const HappinessGoal& goal = happinessGoalInRow(row);
    const Claim state = claimState(true, todaysHappiness.done(row));
    const float y = getSpriteFrame(panelPicture).size.height / 2;
    const ClaimRowLook look{
        .iconAt = {77, y},
        .button = {"Sc9Pop_BlueBTN.png", "Ready", {633, y}, {{177, 77}, 65, fonts::title, Colour{0, 113, 157}}},
        .mark = {"Sc9Pop_GrayBTN.png", "Done", {633, y}, {{177, 77}, 40, fonts::title, Colour{27, 34, 35}}}};
    // The rows go down in steps of 148: 438, 290, 142.
    const Vec2 at{547, 438 - 148 * static_cast<float>(row)};
    const auto [panel, end] = createClaimRow(rows_, at, panelPicture, goal.icon, state, look);

    TextLook letters{
        .font = fonts::light, .size = 40, .box = {250, 65}, .colour = {174, 70, 13}, .across = Across::Left};
    writeText(panel, goal.text, {153, y}, letters)->setAnchor({0, 0.5f});
    Node* const coin = createTPSprite(panel, "NWHPCoinICON.png", {447, y});
    letters.size = 33;
    letters.box = {66, 33};
    writeText(panel, std::to_string(happinessCoins), {478, y}, letters)->setAnchor({0, 0.5f});

    // A finished row gets no tap, so its countdown can't be started again from here.
    if (state != Claim::Ready) return;
    if (row == 0) end->setIdentity(hint::happinessStart);
    onTap(
        end, [this, row, coin] { TimerPopupOpen(row, coin); }, atOnce);
}

void CHHappinessGoal::TimerPopupOpen(int row, Node* coin) {
    // The order counts. The goal must be marked done before showRows reads it, and the coin must
    // be used before showRows removes it together with its row.
    const auto finish = [this, row, coin] {
        finishHappinessGoal(row);
        CoinAddEffectNEW(coin, this);
        showRows();
        ignoreTaps(0.5f);
    };
    add(std::make_unique<HappinessTimer>(happinessGoalInRow(row), finish), 100);
}

void CHHappinessGoal::enter() {
    explainOnce();
    Window::enter();
}
