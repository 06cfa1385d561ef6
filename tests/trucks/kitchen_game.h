#pragma once

#include "robot/chef.h"
#include "tests/support/game.h"
#include "trucks/kitchen/kitchen.h"
#include "trucks/kitchen/station.h"

#include <memory>
#include <optional>

// A truck's kitchen with the level running in it, and a chef who plays it by taps.
class KitchenGame : public GameTest {
protected:
    static constexpr int allUpgrades = 9;  // as an item level

    KitchenGame();

    // Nothing is explained unless `lessons` are wanted.
    void open(int truck, int level, int subLevel = 1, int itemLevel = 1, bool lessons = false);
    void open(std::unique_ptr<Scene> scene);
    // All customers want these dishes, one each.
    void everybodyWants(const std::vector<int>& dishes);
    using GameTest::tap;
    void tap(const Station& station) { tap(station.touchArea().centre()); }
    // Taps these stations one after the other, and lets so many seconds pass after each.
    void use(const std::vector<int>& stations, float seconds = 0.6f);
    // The chef works until this holds, or the seconds are over.
    bool chefWorksUntil(const std::function<bool()>& done, float seconds);

    Kitchen& kitchen() const { return *kitchen_; }
    Station& station(int id) const { return *kitchen_->station(id); }
    int served() const;

    std::optional<Chef> chef;

private:
    Kitchen* kitchen_ = nullptr;
};
