/*
 * Checks that loading the plists at launch clears the marks kept for a truck's documents.
 */
#include "cloud/data_save.h"

#include "foundation/app/startup.h"
#include "tests/support/game.h"

namespace {

class CloudSave : public GameTest {};

TEST_F(CloudSave, EveryLaunchReadsTheTrucksDocumentsAgain) {
    connectCloud();
    for (const int truck : {1, 36}) {
        engine.settings.setBool(DataSave::getTruckDocName(truck), true);
        engine.settings.setBool(DataSave::getTruckScoreLocal(truck), true);
    }
    LoadCommonPlists();
    // The default is true, so a mark that was merely removed would fail as well.
    for (const char* key : {"TruckDoc_1", "TruckDocLocalOnce_1", "TruckDoc_36", "TruckDocLocalOnce_36"}) {
        EXPECT_FALSE(engine.settings.getBool(key, true)) << key;
    }
}

}  // namespace
