/*
 * Turns what happens at the counter into the level's results: progress towards the goal, money
 * earned, combo bonuses, daily tasks and tournament points. Tasks and tournament points count at
 * once, while goal progress waits in whenArrived() until the flying picture has reached the bar.
 * The totals are therefore complete only when settled() is true.
 */
#include "levelplay/level_score.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "events/daily_tasks/daily_tasks.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/sums.h"
#include "leveldata/goals.h"
#include "leveldata/ptglv.h"
#include "levelplay/flights.h"
#include "levelplay/goal_bar.h"

namespace {
// What a chef's tournament counts.
enum Objective { PaidCustomers = 1, ServedDishes = 2, Combos = 3, Ingredients = 4, AlsoPaidCustomers = 5 };
}  // namespace

LevelScore::LevelScore(int kind, int goal, GoalBar& bar, Node& flights)
    : kind_(kind), goal_(goal), bar_(bar), flights_(flights) {
    bar_.updateTargetLbl(0, goal_);
}

// Between this call and the end of the delay flying_ stays above zero, which keeps settled()
// false. It drops just before the amount is counted.
void LevelScore::whenArrived(float seconds, std::function<void()> count) {
    ++flying_;
    after(seconds, [this, count = std::move(count)] {
        --flying_;
        count();
    });
}

void LevelScore::DishCollect(Vec2 at) {
    incDailyChallangeValue(task::dishesServed, 1);
    addTournamentPoints(ServedDishes, 1);
    if (kind_ == Goal::Dishes)
        whenArrived(flyDishIcon(flights_, at, bar_.goalPosition()), [this] { IncreaseGoalCount(1); });
}

void LevelScore::AddLikeToTarget(Vec2 at) {
    flyLike(flights_, at, bar_.goalPosition());
    whenArrived(1, [this] { IncreaseGoalCount(1); });
}

void LevelScore::CoinCollect(Vec2 at, int coins, int tips) {
    incDailyChallangeValue(task::customersServed, 1);
    addTournamentPoints(PaidCustomers, 1);
    addTournamentPoints(AlsoPaidCustomers, 1);
    if (tips > 0) incDailyChallangeValue(task::tips, tips);
    const int money = coins + tips;
    // Without a coin goal nothing flies and the money is earned at once. With one, earnings and
    // goal rise together 1.7 seconds later; 20 coins and a tip of 5 add 25 either way.
    if (kind_ != Goal::Coins) {
        earnCoin_ += money;
        return;
    }
    flyCoin(flights_, at, bar_.goalPosition());
    whenArrived(1.7f, [this, money] {
        earnCoin_ += money;
        IncreaseGoalCount(money);
    });
}

void LevelScore::addCombo(Vec2 at) {
    const int dishes = combo_.add();
    bar_.showCombo(dishes);
    bar_.startComboTime(Combo::window);
    // Each dish opens a new window. Without the cancel, the timer of the dish before would end the
    // combo too early.
    cancel(comboEnd_);
    comboEnd_ = after(Combo::window, [this] {
        combo_.lapse();
        bar_.showCombo(0);
    });
    // The bonus starts with the third dish, which plays "combo 1.mp3"; the fourth plays "combo
    // 2.mp3".
    if (dishes < 3) return;

    const int bonus = PTGLV::instance().paid(getComboPrice(dishes));
    addTournamentPoints(Combos, 1);
    playSound(formatted("combo %d.mp3", dishes - 2), false);
    showCombo(flights_, dishes, at);
    earnCombo_ += bonus;
    incDailyChallangeValue(task::comboCoins, bonus);
    settings().setInt("TotalCombo", sumOf(settings().getInt("TotalCombo"), bonus));
    settings().flush();
    whenArrived(0.5f, [this, bonus] {
        // The bonus is now in earnCoin_ as well as in earnCombo_, so adding the two would count it
        // twice.
        earnCoin_ += bonus;
        if (kind_ == Goal::Coins) IncreaseGoalCount(bonus, false);
    });
}

void LevelScore::IncreaseGoalCount(int amount, bool bounce) {
    reached_ += amount;
    bar_.updateTargetLbl(reached_, goal_);
    if (!bounce) return;
    Sound_CoinAdd();
    bar_.bounceGoal();
}

void LevelScore::addIngredients(int count) { addTournamentPoints(Ingredients, count); }

void LevelScore::addTournamentPoints(int objective, int points) {
    // A paying customer is reported under two objectives, 1 and 5; at most one of them can match
    // the running tournament.
    if (WhichTournamentStarted != objective) return;
    UserTRMScoreCount += points;
    if (tournamentChanged) tournamentChanged();
}
