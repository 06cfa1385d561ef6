#include "tournament/milestone_bar.h"

#include "engine/random.h"
#include "engine/system.h"
#include "events/widgets/count_bar.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "teams/widgets/looks.h"
#include "tournament/leagues.h"
#include "tournament/milestones.h"
#include "tournament/standing.h"

namespace {

constexpr int fullBar = milestoneScores.back();

}  // namespace

MilestoneBar::MilestoneBar(Window& window) : window_(window) {
    Node* const panel = createTPSprite(this, "TRMLB_CustTargetPop.png", {583, 368});
    const float height = panel->size().height;
    const Node* const icon = createTPSprite(panel, leagueIcon(leagueWithMilestones), {-10, height / 2});
    writeText(panel, leagueObjective(leagueWithMilestones) + " to improve your score!", {77, height - 15},
              {fonts::text, 25, {300, 25}, ink::rust})
        ->setAnchor({0, 0.5f});

    const float left = icon->position().x + icon->box().size.width - 25;
    Node* const bar = createTPSprite(panel, "TRMLB_CustTargetPrg1.png", {left, 20});
    bar->setAnchor({0, 0.5f});
    CountBar* const fill = createCountBar(bar, "TRMLB_CustTargetPrg2.png", middleOf(bar));
    fill->writeCount(panel, {bar->box().maxX() + 42, 20}, {fonts::text, 20, {90, 20}, ink::rust})->setAnchor({0, 0.5f});
    fill->showCount(GetTRMScore(leagueWithMilestones), fullBar);

    for (int index = 0; index < std::ssize(milestoneScores); ++index) addBox(panel, index, bar->box());
    beatIfReady();
}

void MilestoneBar::addBox(Node* panel, int index, const Rect& bar) {
    constexpr float beyondMark[] = {10, 20, 18};
    const int score = milestoneScores.at(static_cast<std::size_t>(index));
    const Vec2 at{bar.origin.x + bar.size.width * static_cast<float>(score) / fullBar + beyondMark[index],
                  bar.centre().y};
    Node* const box = createTPSprite(panel, formatted("TRMLB_CustTargetGiftbox%d.png", index + 1), at);
    if (score < fullBar) createBadge(box, std::to_string(score), {box->size().width, 5}, ink::rust);
    box->setVisible(index >= openedMilestoneBoxes());
    window_.onTap(
        box, [this, index] { tap(index); }, atOnce);
    boxes_.push_back(box);
    addContents(panel, index, at);
}

void MilestoneBar::addContents(Node* panel, int index, Vec2 at) {
    Node* const back = createTPSprite(panel, "TRMLB_CustTargetGiftListBack.png", at, 1);
    back->setAnchor({0.5f, 0});
    for (float x = 25; const Gift& one : milestoneGifts(index)) {
        createPrizePicture(back, one, {x, back->size().height / 2 + 5}, {45, 40});
        createBadge(back, amountText(one), {x, 15})->setScale(0.8f);
        x += 50;
    }
    contents_.add(back);
}

void MilestoneBar::tap(int index) {
    const bool opens = openMilestoneBox(index);
    contents_.popOut(index, opens ? 1 : 2);
    if (!opens) return;
    Node* const box = boxes_.at(static_cast<std::size_t>(index));
    for (const Gift& one : milestoneGifts(index)) DBAddGifts(one.code, box, &window_);
    box->run(seq(wait(1), hide()));
    window_.ignoreTaps(2);
    beatIfReady();
}

void MilestoneBar::beatIfReady() {
    const int next = openedMilestoneBoxes();
    if (!isMilestoneBoxReady(next)) return;
    boxes_.at(static_cast<std::size_t>(next))
        ->run(forever(seq(wait(randomBetween(1, 1.5f)), scaleTo(1.2f, 0.1f), scaleTo(1, 0.1f))));
}
