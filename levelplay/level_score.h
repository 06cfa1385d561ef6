#pragma once

#include "engine/node.h"
#include "levelplay/combo.h"

class GoalBar;

// What the level has brought so far. Things fly to the top bar first; they count when they arrive there.
class LevelScore : public Node {
public:
    // The goal's kind and the amount to reach; `flights` is the layer that things fly over.
    LevelScore(int kind, int goal, GoalBar&, Node& flights);

    // Points are on the stage.
    void DishCollect(Vec2 at);
    void addCombo(Vec2 at);
    void CoinCollect(Vec2 at, int coins, int tips);
    void AddLikeToTarget(Vec2 at);
    void addIngredients(int count);  // of a served dish, for a tournament

    bool goalMissed() const { return reached_ < goal_; }
    int reached() const { return reached_; }  // of the goal: coins, likes or dishes
    int earnCoin() const { return earnCoin_; }
    int earnCombo() const { return earnCombo_; }
    bool settled() const { return flying_ == 0; }  // everything has arrived
    // The tournament's points in this level have changed.
    std::function<void()> tournamentChanged;

private:
    void whenArrived(float seconds, std::function<void()> count);
    void IncreaseGoalCount(int amount, bool bounce = true);
    void addTournamentPoints(int objective, int points);

    int kind_;
    int goal_;
    GoalBar& bar_;
    Node& flights_;
    Combo combo_;
    Timer comboEnd_ = 0;
    int flying_ = 0;
    int reached_ = 0;
    int earnCoin_ = 0;
    int earnCombo_ = 0;
};
