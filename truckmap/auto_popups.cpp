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

namespace {

struct Candidate {
    int popup;
    bool (*takeOccasion)();  // whether it is due; if so, that is the last time for this reason
};

// In the order of their right: update, login reward, welcome reward, achievements, daily tasks, rating, lucky spin,
// offer, mystery box.
constexpr Candidate candidates[] = {
    {popup::update, UpdatePrompt::takeOccasion},   {popup::loginGift, CheckLoginReward},
    {popup::welcomeReward, takeWelcomeOccasion},   {popup::achievements, isShowExclamatorySignInAchievement},
    {popup::dailyTasks, isDailyChallangeComplete}, {popup::rating, RateUS::takeOccasion},
    {popup::luckySpin, takeSpinOccasion},          {popup::offer, takeOfferOccasion},
    {popup::mysteryBox, takeMysteryOccasion},
};

}  // namespace

std::optional<int> takeDuePopup() {
    for (const Candidate& one : candidates) {
        if (one.takeOccasion()) return one.popup;
    }
    return std::nullopt;
}
