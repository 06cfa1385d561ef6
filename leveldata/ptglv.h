#pragma once

#include "foundation/progress/boosters.h"

#include <memory>
#include <vector>

// What the level now played has brought, and which boosters the player took into it. The results and the continue
// offers read it.
class PTGLV {
public:
    enum FailReason { OutOfTime = 0, OutOfCustomers = 1, RestrictionBroken = 2 };

    inline static std::unique_ptr<PTGLV> m_pInstance;
    static PTGLV& instance();

    // For the next level. The coins and the reason of the last one can still be read.
    void resetAll();

    int getGoalArchieved() const { return goal_; }
    void setGoalArchieved(int amount) { goal_ = amount; }
    int getComboCoin() const { return comboCoin_; }
    void setComboCoin(int coins) { comboCoin_ = coins; }
    int getEarnCoin() const { return earnCoin_; }
    void setEarnCoin(int coins) { earnCoin_ = coins; }
    int getFailReason() const { return failReason_; }
    void setFailReason(int reason) { failReason_ = reason; }

    int getRecomBoost() const { return recommended_; }  // -1 for none: nothing recommends one yet
    void setRecomBoost(int booster) { recommended_ = booster; }
    void enableBooster(int booster) { chosen_.push_back(booster); }
    const std::vector<int>& getEnableBoosters() const { return chosen_; }  // in the order chosen
    bool isBoosterEnable(int booster) const;                               // of the lasting ones
    int paid(int coins) const;                                             // twice as much with double coins

private:
    int goal_ = 0;
    int comboCoin_ = 0;
    int earnCoin_ = 0;
    int failReason_ = OutOfTime;
    int recommended_ = -1;
    std::vector<int> chosen_;
};
