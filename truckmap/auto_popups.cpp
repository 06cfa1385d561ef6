/*
 * Chooses the popup that opens by itself on the map. Both public functions go through an ordered
 * table and return the id of the first candidate whose check says yes, or nothing if none does.
 * Candidates after that one aren't asked, so they keep their occasion for a later entry.
 */
#include "truckmap/auto_popups.h"

#include "events/achievements/achievements.h"
#include "events/daily_tasks/daily_tasks.h"
#include "events/lucky_spin/lucky_spin.h"
#include "events/mystery_box/mystery_gift.h"
#include "events/welcome_reward/welcome_hearts.h"
#include "foundation/windows/hub.h"
#include "frontend/rate_us.h"
#include "shop/offer.h"
#include "teams/login_reward.h"
#include "truckmap/update_prompt.h"

#include <span>

namespace {

struct Candidate {
    int popup;
    bool (*takeOccasion)();  // whether it is due; asking mostly uses the occasion up
};

// Each in the order of their right.
constexpr Candidate urgent[] = {{popup::update, UpdatePrompt::takeOccasion}, {popup::loginGift, CheckLoginReward}};
// The check for daily tasks leaves its occasion in place, so as long as it says yes, the
// candidates after it don't get their turn.
constexpr Candidate others[] = {
    {popup::welcomeReward, takeWelcomeOccasion},   {popup::achievements, takeAchievementOccasion},
    {popup::dailyTasks, isDailyChallangeComplete}, {popup::rating, RateUS::takeOccasion},
    {popup::luckySpin, takeSpinOccasion},          {popup::offer, takeOfferOccasion},
    {popup::mysteryBox, takeMysteryOccasion},
};

std::optional<int> takeFirstOf(std::span<const Candidate> candidates) {
    for (const Candidate& one : candidates) {
        if (one.takeOccasion()) return one.popup;
    }
    return std::nullopt;
}

}  // namespace

std::optional<int> takeUrgentPopup() { return takeFirstOf(urgent); }
std::optional<int> takeDuePopup() { return takeFirstOf(others); }
