/*
 * Puts a truck's level on the stage and drives it, by single taps or through the chef. One of the
 * open calls must come first, because the stations, the customer count and the chef are all
 * reached through the kitchen it finds.
 */
#include "tests/trucks/kitchen_game.h"

#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/standins/standins_ui.h"
#include "game/connect.h"
#include "levelplay/pt_pa_top_panel.h"
#include "trucks/all_trucks.h"
#include "trucks/kitchen/station.h"

KitchenGame::KitchenGame() {
    connectGame();
    addSharedStandIns();
}

void KitchenGame::open(int truck, int level, int subLevel, int itemLevel, bool lessons) {
    settings().setInt(formatted("TruckIntroHint%d", truck), 1);
    for (const int goal : {5, 6}) settings().setInt(formatted("GoalHint%d", goal), 1);
    for (const int booster : {5000, 5004, 5009}) settings().setInt(formatted("BoostHint%d", booster), 1);
    auto scene = tryLevel(truck, level, subLevel, itemLevel);
    // Written before the scene is shown, and in both directions, so an earlier open with lessons
    // leaves nothing behind.
    for (const Tutorial& tutorial : planOf(truck)->tutorials)
        settings().setInt(formatted("Level%dHint%d", truck, tutorial.dish), lessons ? 0 : 1);
    open(std::move(scene));
    pass(5);  // the target is shown
}

void KitchenGame::open(std::unique_ptr<Scene> scene) {
    // The scene owns the kitchen, which must be its first child. The pointer is taken before the
    // scene is moved away, and a new open replaces it.
    kitchen_ = dynamic_cast<Kitchen*>(scene->children().front().get());
    chef.emplace(*kitchen_);
    stage().show(std::move(scene));
}

void KitchenGame::everybodyWants(const std::vector<int>& dishes) {
    // The dishes repeat in turn, so {501, 502} gives 501, 502, 501 and so on. The list must not be
    // empty, since its size is the divisor.
    for (std::size_t i = 0; i < CustOrder.size(); ++i) CustOrder[i] = {dishes[i % dishes.size()]};
}

void KitchenGame::use(const std::vector<int>& stations, float seconds) {
    for (const int id : stations) {
        tap(station(id));
        pass(seconds);
    }
}

bool KitchenGame::chefWorksUntil(const std::function<bool()>& done, float seconds) {
    // Steps of a quarter second: 300 seconds are at most 1200 acts. The condition is tested before
    // each act and once more after the last.
    for (float passed = 0; passed < seconds; passed += 0.25f) {
        if (done()) return true;
        chef->act();
        pass(0.25f);
    }
    return done();
}

int KitchenGame::served() const { return kitchen_->panel().customersServed(); }
