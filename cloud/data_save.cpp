#include "cloud/data_save.h"

#include "engine/engine.h"
#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/upward.h"

void DataSave::SaveGlobalData() {}
void DataSave::SaveTruckData(int) {}
void DataSave::SaveTruckScores(int) {}
void DataSave::SaveShareInfo() {}
void DataSave::SaveInAppData() {}
void DataSave::updateInAppData() {}

std::string DataSave::getTruckDocName(int truck) { return formatted("TruckDoc_%d", truck); }

std::string DataSave::getTruckScoreLocal(int truck) { return formatted("TruckDocLocalOnce_%d", truck); }

void DataSave::forgetWhatWasRead() {
    for (int truck = 1; truck <= lastTruck; ++truck) {
        settings().setBool(getTruckDocName(truck), false);
        settings().setBool(getTruckScoreLocal(truck), false);
    }
    settings().flush();
}

void connectCloud() { upward().atLaunch.push_back(DataSave::forgetWhatWasRead); }
