#include "leveldata/ptglv.h"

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
    const bool lasting = booster == 5002 || booster == 5003 || booster == 5008;  // no burning, instant, double coins
    return lasting && std::find(chosen_.begin(), chosen_.end(), booster) != chosen_.end();
}
