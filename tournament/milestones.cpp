#include "tournament/milestones.h"

#include "engine/engine.h"
#include "tournament/entry.h"
#include "tournament/standing.h"

std::vector<Gift> milestoneGifts(int box) {
    const int each = box + 1;
    return {{gift::extraCustomers, each}, {gift::candy, each}, {gift::noBurn, each}};
}

int openedMilestoneBoxes() { return ownEntry().boxes; }

bool isMilestoneBoxReady(int box) {
    const auto index = static_cast<std::size_t>(box);
    return box == openedMilestoneBoxes() && index < milestoneScores.size() &&
           GetTRMScore(leagueWithMilestones) >= milestoneScores[index];
}

bool isAnyMilestoneBoxReady() { return isMilestoneBoxReady(openedMilestoneBoxes()) && !IsTournamentCompleted(); }

bool openMilestoneBox(int box) {
    if (!isMilestoneBoxReady(box)) return false;
    Entry entry = ownEntry();
    ++entry.boxes;
    if (entry.state == Entry::State::In) entry.state = Entry::State::Scoring;
    {
        const OneFlush together;
        grantAll(milestoneGifts(box));
        saveEntry(entry);
    }
    sendEntry(entry);
    return true;
}
