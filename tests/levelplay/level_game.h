#pragma once

#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/ms_sprite.h"
#include "leveldata/goals.h"
#include "leveldata/ptglv.h"
#include "levelplay/counter.h"
#include "levelplay/level_score.h"
#include "levelplay/pt_boost_top_panel.h"
#include "levelplay/pt_cust_popup.h"
#include "levelplay/pt_pa_top_panel.h"
#include "tests/leveldata/snack_truck.h"
#include "tests/levelplay/bare_counter.h"

#include <optional>

// What a level asks for, and who comes.
struct Rules {
    std::vector<int> goals{Goal::Coins, Goal::Customers};
    std::vector<int> values{1000, 4};
    std::vector<Order> orders{{501}};  // they repeat
    float patience = 20;
    float next = 1;  // seconds between two customers
};

// A level on the bare counter. The snack truck sells eggs (5 coins, one thing in it) and egg salad (7 coins, two
// things). It is the second truck, so its customers can lose their patience.
class LevelGame : public SnackTruck {
protected:
    static constexpr int egg = 501;
    static constexpr int salad = 502;

    enum class End { None, Won, Lost };

    LevelGame() {
        addSharedStandIns();
        TruckSequence = {3, 35};
        setTruckStatus(3, 1);
        setReachLevel(35, 3);
        for (const char* const seen : {"TruckIntroHint35", "GoalHint5", "GoalHint6"}) settings().setInt(seen, 1);
        upward().LevelComplete = [this](Node& scene, int coins) {
            end = End::Won;
            paid = coins;
            scene.add(std::make_unique<Node>(), 10000, PlayScene::resultTag);
        };
        upward().CHSecondChance = [this](Node& scene) {
            end = End::Lost;
            scene.add(std::make_unique<Node>(), 10000, PlayScene::resultTag);
        };
    }

    // Shows the level from its first moment on.
    void show(const Rules& rules) {
        CMNCfgOnLevelScreen(35);
        LevelGoalType = rules.goals;
        LevelGoalValue = rules.values;
        Multiplier = 10;
        CustOrder = {};
        std::copy(rules.orders.begin(), rules.orders.end(), CustOrder.begin());
        CustWaitTime = rules.patience;
        NextCustTime = rules.next;
        FCustSpawn = 1.5f;
        end = End::None;
        stage().show(BareCounter::createScene());
    }

    // Shows it and waits until its customers may come.
    void play(const Rules& rules) {
        show(rules);
        pass(4);
    }

    // A continue is paid: so many more customers or seconds.
    void goOn(int more) {
        level().child(PlayScene::resultTag)->remove();
        end = End::None;
        LevelGoalValue.at(1) += more;
        panel().ResumeAfterExtraChance();
    }

    BareCounter& level() const { return static_cast<BareCounter&>(*stage().scene()->children().front()); }
    PTPATopPanel& panel() const { return level().panel(); }
    PTBoostTopPanel& strip() const { return *level().childAs<PTBoostTopPanel>(PlayScene::boostPanelTag); }
    PTCustPopup& customer(int place) const { return panel().counter().at(place); }
    int waiting() const { return static_cast<int>(panel().counter().waiting().size()); }

    bool passUntilWaiting(int customers) {
        return passUntil([&] { return waiting() >= customers; }, 60);
    }
    void serve(int dish) { tap(*level().plate(dish)); }
    // Serves whoever waits until the level has ended, but not more than `most` dishes.
    void serveUntilTheEnd(int most = 1000) {
        const bool over = passUntil(
            [&] {
                const auto customers = panel().counter().waiting();
                if (!customers.empty() && most-- > 0) serve(customers.front()->getActivityList().front());
                return end != End::None;
            },
            200);
        ASSERT_TRUE(over);
    }

    End end = End::None;
    int paid = 0;
};
