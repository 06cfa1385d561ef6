#pragma once

#include "cloud/documents.h"

// While the app writes everything, it fetches the documents one by one. If the account changes meanwhile, it is still
// the old one that it writes, and whose progress it gets. A full sync of the new one waits for that.
void appWritesAll();
void appHasWrittenAll();     // from any thread
void leaveDocumentsToApp();  // before another account's progress comes onto the device
bool appWritesOldAccount();

// How the app fetches the documents for a full sync, or whenever it likes. From any thread, and answered at once with
// what the player has now.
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
