#include "game/connect.h"

#include "cloud/data_save.h"
#include "events/event_registry.h"
#include "leveldata/trucks.h"
#include "levelscreen/connect_level_screen.h"
#include "results/connect_results.h"
#include "trucks/all_trucks.h"

void connectGame() {
    addAllTrucks();
    connectLevelData();
    connectEvents();
    connectLevelScreen();
    connectResults();
    connectCloud();
}
