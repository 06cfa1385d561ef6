/*
 * Calls the set-up function of one part of the game after another, beginning with the trucks and
 * the level data and ending with the frontend; it keeps no state of its own and only fixes the
 * order.
 */
#include "game/connect.h"

#include "cloud/data_save.h"
#include "events/connect_events.h"
#include "frontend/connect_frontend.h"
#include "leveldata/trucks.h"
#include "levelscreen/connect_level_screen.h"
#include "minigame/connect_minigame.h"
#include "results/connect_results.h"
#include "shop/connect_shop.h"
#include "teams/connect_teams.h"
#include "tournament/connect_tournament.h"
#include "truckmap/connect_truckmap.h"
#include "trucks/all_trucks.h"

void connectGame() {
    addAllTrucks();
    connectLevelData();
    connectCloud();
    connectTeams();
    connectEvents();
    connectShop();
    connectTournament();
    connectMiniGame();
    connectLevelScreen();
    connectTruckMap();
    connectResults();
    connectFrontend();
}
