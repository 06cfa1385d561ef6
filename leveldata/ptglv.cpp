/*
 * Creates the single PTGLV on first use and answers from the chosen boosters whether a lasting one
 * is active and what coins are worth with it.
 */
#include "leveldata/ptglv.h"

#include "foundation/progress/boosters.h"

#include <algorithm>

PTGLV& PTGLV::instance() {
    if (!m_pInstance) m_pInstance = std::make_unique<PTGLV>();
    return *m_pInstance;
}

void PTGLV::resetAll() {
    goal_ = 0;
    comboCoin_ = 0;
    recommended_ = -1;
    chosen_.clear();
}

bool PTGLV::isBoosterEnable(int booster) const {
    // A chosen booster that isn't in lastingBoosters gives false.
    return std::ranges::count(lastingBoosters, booster) > 0 && std::ranges::count(chosen_, booster) > 0;
}

int PTGLV::paid(int coins) const { return isBoosterEnable(booster::doubleCoins) ? 2 * coins : coins; }
