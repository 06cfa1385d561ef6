/*
 * Puts a level of truck 35 on the stage and ends it on demand, so that results can be tested
 * without playing up to them. start() sets the globals, generates the orders and then shows the
 * counter. win() and lose() halt the panel and call the results through upward(), and the overlays
 * that follow are children of the level, found by tag.
 */
#pragma once

#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "foundation/windows/ms_sprite.h"
#include "leveldata/ptglv.h"
#include "levelplay/counter.h"
#include "levelplay/pt_boost_top_panel.h"
#include "levelplay/pt_pa_top_panel.h"
#include "results/connect_results.h"
#include "tests/leveldata/snack_truck.h"
#include "tests/levelplay/bare_counter.h"

#include <string_view>

// A level of the snack truck on a bare counter, about to end.
class FinishedLevel : public SnackTruck {
protected:
    FinishedLevel() {
        addSharedStandIns();
        connectLevelData();
        connectResults();
        upward().leaveLevel = [] {  // without a map, straight to the level that the results have chosen
            stage().scene()->after(0.1f, [] {
                // One star leads to part 2; three or more stay at part 3.
                WhichSubLevel = std::min(getNumberOfStar(35, WhichLevel) + 1, 3);
                GenerateOrderAndTargetGlobal(35, WhichLevel, WhichSubLevel);
                stage().fadeTo(BareCounter::createScene(), 0.5f);
            });
        };
        settings().setInt("TruckIntroHint35", 1);
        INCHearts(mostHearts);
        start(1, 1);
    }

    void start(int level, int subLevel) {
        WhichLevel = level;
        WhichSubLevel = subLevel;
        GenerateOrderAndTargetGlobal(35, level, subLevel);
        stage().show(BareCounter::createScene());
        pass(4.5f);  // the target is shown
    }

    // The cast relies on the shown scene having the PlayScene as its first child. Ask again after
    // a level has been replaced.
    PlayScene& level() const { return static_cast<PlayScene&>(*stage().scene()->children().front()); }
    Node* result() const { return level().child(PlayScene::resultTag); }
    Node* failure() const { return level().child(PlayScene::failedTag); }

    void win(int coins) {
        level().panel().PauseAllActivity();
        upward().LevelComplete(level(), coins);
        pass(0.5f);
    }
    void lose(PTGLV::FailReason reason) {
        // The reason comes first, since the offer made by CHSecondChance depends on it.
        PTGLV::instance().setFailReason(reason);
        level().panel().PauseAllActivity();
        upward().CHSecondChance(level());
        pass(0.5f);
    }

    static constexpr auto cross = "NWRateClose.png";
};
