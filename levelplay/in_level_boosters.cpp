/*
 * Spends a booster on the customers who wait. useBooster checks the stock and hands over to one
 * function for each effect, and these take their customers from Counter::waiting, the most
 * impatient first. A booster is only taken from the stock once somebody was found for it. The
 * result is true only when serve found customers; a lollipop or calmAll gives false even when it
 * worked.
 */
#include "levelplay/in_level_boosters.h"

#include "events/achievements/achievements.h"
#include "events/daily_tasks/daily_tasks.h"
#include "foundation/effects/sound.h"
#include "foundation/progress/boosters.h"
#include "levelplay/counter.h"
#include "levelplay/flights.h"
#include "levelplay/pt_cust_popup.h"
#include "levelplay/pt_pa_top_panel.h"

namespace {
Vec2 startOf(const Node* button, Vec2 otherwise) { return button ? button->worldPosition() : otherwise; }

bool serve(PTPATopPanel& panel, int id, const Node* button) {
    std::vector<PTCustPopup*> customers = panel.counter().waiting();
    if (customers.empty()) return false;
    // Keeps the most impatient one. The check above makes sure that begin() + 1 is valid.
    if (id == booster::magicServe) customers.erase(customers.begin() + 1, customers.end());
    if (id == booster::instaServe) playSound("ALL CUSTOMER BOOSTER SPARKLE.mp3", false);
    for (PTCustPopup* const customer : customers) {
        customer->PauseProgress();
        // A copy, so that the loop holds even if giveDish changes the customer's own list.
        const std::vector<int> wanted = customer->getActivityList();
        for (const int dish : wanted) {
            if (id == booster::magicServe) playSound("SINGLE  CUSTOMER BOOSTER SPARKLE.mp3", false);
            if (button) AddServeParticle(panel, button->worldPosition(), customer->worldPosition());
            panel.giveDish(*customer, dish);
        }
    }
    // One piece, however many customers and dishes were served.
    decBooster(id, 1);
    if (id == booster::instaServe) addAchievementUseAllBoosters(id);
    return true;
}

void giveLollipop(PTPATopPanel& panel, const Node* button) {
    for (PTCustPopup* const customer : panel.counter().waiting()) {
        // Passes over those with 97 percent or more and those who already have a candy, and goes
        // on to the next most impatient. If nobody is left, no lollipop is spent.
        if (customer->getCustPercentage() >= 97 || customer->candyRunning()) continue;
        playSound("SINGLE  CUSTOMER BOOSTER SPARKLE.mp3", false);
        flyCandy(panel, startOf(button, panel.worldPoint({42, 604})), customer->worldPosition() + Vec2{50, -60});
        customer->candyAction();
        decBooster(booster::lollipop, 1);
        addAchievementUseAllBoosters(booster::lollipop);
        incDailyChallangeValue(task::lollipopsGiven, 1);
        return;
    }
}

void calmEverybody(PTPATopPanel& panel, const Node* button) {
    const std::vector<PTCustPopup*> customers = panel.counter().waiting();
    if (customers.empty()) return;
    float delay = 0;
    for (PTCustPopup* const customer : customers) {
        flyPatience(panel, startOf(button, panel.worldPoint({210, 611})), customer->worldPosition(), delay);
        // Waits for the sparks, whose flight takes 0.5 seconds after their delay: the third
        // customer has a delay of 0.1 and is reset at 0.6.
        customer->run(seq(wait(delay + 0.5f), call([customer] { customer->resetProgress(); })));
        delay += 0.05f;
    }
    decBooster(booster::calmAll, 1);
    addAchievementUseAllBoosters(booster::calmAll);
}
}  // namespace

bool useBooster(PTPATopPanel& panel, int id, Node* button) {
    if (getBooster(id) < 1) return false;
    if (id == booster::instaServe || id == booster::magicServe) return serve(panel, id, button);
    if (id == booster::lollipop) giveLollipop(panel, button);
    if (id == booster::calmAll) calmEverybody(panel, button);
    return false;
}
