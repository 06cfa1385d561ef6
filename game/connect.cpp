#include "game/connect.h"

#include "cloud/data_save.h"
#include "events/event_registry.h"
#include "leveldata/trucks.h"
#include "trucks/all_trucks.h"
#include "trucks/t01_winter/standins.h"

void connectGame() {
    addAllTrucks();
    addWinterStandIns();
    connectLevelData();
    connectEvents();
    connectCloud();
}
