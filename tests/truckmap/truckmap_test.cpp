#include "engine/system.h"
#include "foundation/currencies.h"
#include "foundation/globals.h"
#include "foundation/standins_ui.h"
#include "foundation/timers.h"
#include "foundation/trucks_progress.h"
#include "foundation/upward.h"
#include "foundation/window.h"
#include "engine/widgets.h"
#include "tests/support/game.h"
#include "tests/support/render.h"
#include "truckmap/connect_truckmap.h"
#include "truckmap/truck_selection.h"

#include <cstdlib>

class MapPictures : public GameTest {};

TEST_F(MapPictures, Look) {
    addSharedStandIns();
    connectTruckMap({35, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23});
    setTruckStatus(35, 1);
    INCCoin(2350);
    INCDiamond(310);
    INCHearts(3);
    SaveTimeCommon(heartRefillSlot);
    const std::string folder = getenv("MAP_PICTURES");
    const char* only = getenv("MAP_ONLY");
    const struct {
        const char* name;
        Size size;
    } screens[] = {{"16x9", {1136, 640}}, {"20x9", {1386, 640}}, {"4x3", {1136, 852}}};
    for (const auto& [name, size] : screens) {
        if (only && std::string(only) != name) continue;
        IPAD_WIDTH = size.width;
        IPAD_HEIGHT = size.height;
        WidthAdjust = (size.width - 1136) / 2;
        HeightAdjust = size.height - 640;
        stage().setSize(size);
        setTruckStatus(3, 0);
        stage().show(upward().TruckMap(35));
        pass(0.3f);
        saveStagePng(engine, folder + "/new_" + name + ".png");
        for (int level = 1; level <= 10; ++level) setNumberOfStar(35, level, 1 + level % 3);
        setReachLevel(35, 10);
        stage().show(upward().TruckMap(35));
        pass(0.3f);
        saveStagePng(engine, folder + "/earned_" + name + ".png");
        pass(1.1f);
        saveStagePng(engine, folder + "/opening_" + name + ".png");
        auto& road = *dynamic_cast<ScrollView*>(stage().scene()->children().front()->children()[1].get());
        road.scrollTo({100000, 0});
        pass(0.1f);
        saveStagePng(engine, folder + "/end_" + name + ".png");
        road.scrollTo({450, 0});
        pass(0.1f);
        tap({size.width / 2, size.height / 2});
        pass(1);
        saveStagePng(engine, folder + "/early_" + name + ".png");
        stage().show(upward().TruckMap(36));
        pass(0.3f);
        saveStagePng(engine, folder + "/page2_" + name + ".png");
        for (int level = 1; level <= 10; ++level) settings().setInt(formatted("Truck_35_Level_%d", level), 0);
    }
}
