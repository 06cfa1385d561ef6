#include "truckmap/connect_truckmap.h"

#include "engine/engine.h"
#include "foundation/upward.h"
#include "truckmap/pack_download.h"
#include "truckmap/standins.h"
#include "truckmap/truck_selection.h"

#include <utility>

void connectTruckMap() {
    addMapStandIns();
    upward().TruckMap = createTruckMap;
    upward().atLaunch.push_back([] { stage().everyStep(PackDownload::follow); });
    // The level that the last launch ended with isn't gone on with.
    upward().atLaunch.push_back([] { settings().setBool("isLevelAutoOpenComplete", false); });
}
