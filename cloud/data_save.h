#pragma once

#include <string>

// The player's progress in the cloud: one document for the belongings, one or two for each truck.
class DataSave {
public:
    // The save points. They do nothing while nobody is signed in, and the first two only when something has changed.
    static void SaveGlobalData();
    static void SaveTruckData(int truck);
    static void SaveTruckScores(int truck);
    static void SaveShareInfo();
    static void SaveInAppData();
    // Counts the purchase whose flag is set; call it before the flag is cleared.
    static void updateInAppData();

    // The name of a truck's document. The flag of that name tells that it was read since the player signed in.
    static std::string getTruckDocName(int truck);
    // The flag that tells that the truck's documents were read once.
    static std::string getTruckScoreLocal(int truck);
    // So that the trucks' documents are read again.
    static void forgetWhatWasRead();
};

// Enters what the foundation needs from here.
void connectCloud();
