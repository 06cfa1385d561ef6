#include "game/connect.h"

#include "cloud/data_save.h"
#include "events/event_registry.h"
#include "foundation/upward.h"
#include "frontend/connect_frontend.h"
#include "leveldata/trucks.h"
#include "levelscreen/connect_level_screen.h"
#include "results/connect_results.h"
#include "truckmap/connect_truckmap.h"
#include "trucks/all_trucks.h"

void connectGame() {
    addAllTrucks();
    upward().TruckScene = createTruckScene;
    connectLevelData();
    connectEvents();
    connectLevelScreen();
    connectTruckMap(trucksWithKitchen());
    connectResults();
    connectFrontend();
    connectCloud();
}
