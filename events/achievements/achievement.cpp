/*
 * Shows the running truck's achievements as rows and lets the player claim those that are reached.
 * The constructor brings the percentages up to date before it builds the rows, and fill draws each
 * row from the stored percentage and claim. A tap on a claim button stores the claim and has the
 * same row filled again. Once the window has entered, a hint may point at the first reward, and
 * leaving saves the truck's data.
 */
#include "events/achievements/achievement.h"

#include "cloud/data_save.h"
#include "engine/engine.h"
#include "engine/system.h"
#include "events/achievements/achievements.h"
#include "events/widgets/claim_row.h"
#include "events/widgets/count_bar.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/translation.h"
#include "foundation/truck_table.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/pt_walkthrough.h"
#include "foundation/windows/row_list.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/scroll_bar.h"
#include "foundation/windows/text_shadow.h"

namespace {

// The diamond stays null for a claimed row, as fill returns before it would draw one.
struct RowColours {
    const char* panel;
    const char* icon;
    const char* barBack;
    Colour letters;
    const char* diamond = nullptr;
    Colour diamondOutline;
};
constexpr RowColours untouched{"ACH_PanelBack1.png", "ACH_Icon1.png",    "ACH_ProgressBack2.png",
                               {86, 8, 181},         "ACH_Diamond1.png", {103, 110, 85}};
constexpr RowColours underWay{"ACH_PanelBack2.png", "ACH_Icon2.png",    "ACH_ProgressBack.png",
                              {0, 91, 162},         "ACH_Diamond2.png", {39, 119, 207}};
constexpr RowColours claimed{"ACH_PanelBack3.png", "ACH_Icon2.png", "ACH_ProgressBack.png", {0, 112, 29}};

const ClaimRowLook rowLook{
    .iconAt = {58, 50},
    .button = {"ACH_ClaimBTN.png", "Claim", {505, 30}, {.size = {}, .letters = 25, .outline = Colour{186, 0, 0}}},
    .mark = {"ACH_ClaimedImg.png", "Claimed", {513, 51}, {{}, 30, fonts::light, Colour{0, 104, 22}}}};

void describe(Node* panel, const AchievementGoal& goal, Colour colour) {
    TextLook look{
        .font = fonts::light, .size = 28, .box = {280, 30}, .colour = {}, .outline = colour, .outlineWidth = 2};
    look.across = Across::Left;
    writeText(panel, goal.title, {125, 80}, look)->setAnchor({0, 0.5f});
    // This replaces the whole look, so across has to be set again. With the anchor at the left
    // edge both texts begin at x 125, whatever their length.
    look = {.font = fonts::light, .size = 20, .box = {318, 30}, .colour = colour, .lineSpacing = -8};
    look.across = Across::Left;
    writeText(panel, goal.description, {125, 50}, look)->setAnchor({0, 0.5f});
}

void addBar(Node* panel, const char* back, int percent) {
    constexpr Vec2 at{281, 21};
    createTPSprite(panel, back, at);
    createCountBar(panel, "ACH_ProgressFill.png", at)->showCount(percent, 100);
    writeText(panel, formatted("%d%% ", percent), at, {fonts::title, 20, {}, {}, {0, 84, 0}, 1});
}

}  // namespace

Achievement::Achievement() {
    // Taking stock can complete achievements, so it comes before the call that notes the ready
    // ones as seen, and before the rows that show the percentages.
    takeStockOfTruck();
    takeAchievementOccasion();  // the player sees what that has brought
    frame("Sc9Pop_BG.png", {794, 575}, {568, 310});
    StringConvertToUpperCase(title(MultiLanguage(getTruckName(RunningTruck)) + " " + MultiLanguage("Rewards"),
                                   {fonts::title, 44, {240, 47}, {}, {177, 41, 15}, 2}));
    closeButton({938, 575}, "UICommonCloseBTN.png");
    list_ = root()->add(std::make_unique<RowList>(Size{638, 400}));
    // The scale makes the list's 638 by 400 cover about 766 by 480, and a row of 110 take up 132.
    list_->setScale(1.2f);
    list_->setPosition(202, 56);
    for (const int achievement : achievementsInOrder()) fill(list_->addRow(110), achievement);
    addScrollBar(*list_, 22);
    countersInCorner();
}

// Draws a row when the window is built and again after a claim, hence the clearing of its
// children. An unclaimed row takes the underWay look from 1 percent up to 100, and untouched at 0.
void Achievement::fill(Node* row, int achievement) {
    const AchievementGoal& goal = achievementGoal(achievement);
    const int percent = getAchievementPercentage(achievement);
    const Claim state = claimState(percent == 100, isClaimed(RunningTruck, achievement));
    const RowColours& colours = state == Claim::Done ? claimed : percent > 0 ? underWay : untouched;

    row->removeChildren();
    const auto [panel, end] = createClaimRow(row, {7, 50}, colours.panel, colours.icon, state, rowLook);
    panel->setAnchor({0, 0.5f});
    describe(panel, goal, colours.letters);
    addBar(panel, colours.barBack, percent);
    if (state == Claim::Done) {
        captionOf(end)->setColour({0, 255, 54});
        return addShadow(captionOf(end), {0, 0, 0, 150}, {2, -2}, 2);
    }

    // A ready row has its claim button at the same x and at y 30, so the diamond moves up to make
    // room.
    Node* const diamond = createTPSprite(panel, colours.diamond, {505, state == Claim::Ready ? 76.0f : 53.0f});
    writeText(diamond, std::to_string(goal.diamonds), middleOf(diamond),
              {fonts::title, 25, {50, 50}, {}, colours.diamondOutline, 2});
    if (state != Claim::Ready) return;
    list_->onTap(end, [this, row, achievement, diamond] { ClaimButtonPressed(row, achievement, diamond); },
                 {.before = 0.1f, .after = 0.8f, .clicks = false});
    // Rows are filled in the order of the list, so this stays with the first ready one, where
    // pointAtFirstClaim puts its mark.
    if (!firstClaim_) firstClaim_ = end;
}

void Achievement::ClaimButtonPressed(Node* row, int achievement, Node* diamond) {
    // The claim has to be stored before fill reads it, and the effect has to start from the
    // diamond before fill removes it with the rest of the row.
    claimAchievement(achievement);
    playSound("purchase tap.mp3", false);
    DiamondAddEffectNEW(diamond, this);
    fill(row, achievement);
}

// Once in the game's life. Any touch, or the back key, sends the mark away, and still counts.
void Achievement::pointAtFirstClaim() {
    constexpr auto shown = "isShowAchivementHint";
    // Without a reward to claim nothing is noted, so the hint waits for a later visit.
    if (!firstClaim_ || settings().getBool(shown)) return;
    settings().setBool(shown, true);
    settings().flush();
    PTWalkthrough* const mark = add(std::make_unique<PTWalkthrough>(), 10001, popup::tutorial);
    mark->setPosition(ownPoint({}));
    mark->ShowHint({.focus = firstClaim_->worldPosition(),
                    .circleScale = {0.85f, 0.85f},
                    .showHand = true,
                    .showPanel = true,
                    .message = "Tap Here To Claim The Reward"});
    mark->stopListening();
    // False means that the touch isn't kept, as in Button::begin, so a claim button below can
    // still hear it. Nothing captured is read after remove.
    const auto goAway = [mark] {
        mark->remove();
        return false;
    };
    mark->listen({.began = [goAway](const Touch&) { return goAway(); }});
    mark->onBackKey(goAway);
}

void Achievement::enter() {
    Window::enter();
    after(0.35f, [this] { pointAtFirstClaim(); });
    // The map is looked for here because the window has no parent yet while it is being
    // constructed.
    if (Hub* const map = Hub::around(*this)) onClosed([map] { map->CheckForOpenLevelScreen(true); });
}

float Achievement::leave() {
    DataSave::SaveTruckData(RunningTruck);
    return Window::leave();
}
