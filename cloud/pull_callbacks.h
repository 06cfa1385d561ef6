#pragma once

#include "cloud/documents.h"

// On the game's thread, before the app is asked to read or write everything: the callbacks below answer with the
// progress as it is now.
void showDocumentsToHost();

// How the app fetches the documents for a full sync. From any thread, answered at once.
namespace callbacks {

std::string getGlobalDocumentName();
Texts getGlobalKeyName();
std::vector<int> getGlobalKeyValue();

int getTotalTrucksNum();
bool checkTruckLoadedOnce(int truck);  // it is unlocked

std::string getTruckDocumentName(int truck);
Texts getKeyName(int truck);
std::vector<int> getKeyValue(int truck);

bool checkTruckScoreLoadedOnce(int truck);
std::string getTruckScoreDocumentName(int truck);
Texts getScoreKeyName(int truck);
std::vector<int> getScoreKeyValue(int truck);

}  // namespace callbacks
