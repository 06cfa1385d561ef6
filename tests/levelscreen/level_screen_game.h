/*
 * Gives tests a player with full hearts on level 1 of truck 35. The constructor connects what the
 * screen leans on and fills the globals; a test may still change progress, RunningTruck or
 * WhichLevel, and has to do so before it calls open().
 */
#pragma once

#include "events/connect_events.h"
#include "foundation/globals.h"
#include "foundation/progress/boosters.h"
#include "foundation/progress/currencies.h"
#include "foundation/progress/trucks_progress.h"
#include "foundation/standins/standins_ui.h"
#include "foundation/upward.h"
#include "leveldata/trucks.h"
#include "levelscreen/connect_level_screen.h"
#include "levelscreen/pt_start_screen.h"
#include "shop/connect_shop.h"
#include "tests/support/game.h"
#include "trucks/all_trucks.h"

#include <string_view>

// The level screen of a truck, over an empty map, with the eyes and the finger of a player.
class LevelScreenGame : public GameTest {
protected:
    LevelScreenGame() {
        addSharedStandIns();
        addAllTrucks();
        connectLevelData();
        connectEvents();
        connectShop();
        connectLevelScreen();
        setTruckStatus(35, 1);
        INCHearts(mostHearts);
        RunningTruck = 35;
        WhichLevel = 1;
    }

    // The scene owns the screen; half a second passes before the node is handed out.
    Node& open() {
        Node* const screen = emptyScene().add(std::make_unique<PTStartScreen>(), 999, 12317);
        pass(0.5f);
        return *screen;
    }
};
