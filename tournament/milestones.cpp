#include "tournament/milestones.h"

#include "engine/engine.h"
#include "tournament/standing.h"

namespace {

constexpr auto openedKey = "TRM1GiftGetCount";

void setOpened(int boxes) {
    settings().setInt(openedKey, boxes);
    settings().flush();
}

}  // namespace

std::vector<Gift> milestoneGifts(int box) {
    const int each = box + 1;
    return {{gift::extraCustomers, each}, {gift::candy, each}, {gift::noBurn, each}};
}

int openedMilestoneBoxes() { return settings().getInt(openedKey); }

bool isMilestoneBoxReady(int box) {
    const auto index = static_cast<std::size_t>(box);
    return box == openedMilestoneBoxes() && index < milestoneScores.size() &&
           GetTRMScore(leagueWithMilestones) >= milestoneScores[index];
}

bool isAnyMilestoneBoxReady() { return isMilestoneBoxReady(openedMilestoneBoxes()) && !IsTournamentCompleted(); }

bool openMilestoneBox(int box) {
    if (!isMilestoneBoxReady(box)) return false;
    const OneFlush together;
    grantAll(milestoneGifts(box));
    setOpened(box + 1);
    return true;
}

void closeMilestoneBoxes() { setOpened(0); }
