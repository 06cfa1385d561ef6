#pragma once

#include "cloud/documents.h"

// What the app reports about the player's documents; from any thread, like those of foundation/app/host_callbacks.h.
// Lists that stand beside each other lose their surplus, and of a name that comes twice the first counts.
namespace callbacks {

void LoadData();  // the app is ready to be asked

// A read ends in one of these.
void readDataCallback(const std::string& user, const std::string& document, const Texts& keys,
                      const std::vector<int>& values);
void readDataFailCallback();
void readDataFailNoDocCallback(const std::string& document);
// All documents at once. What is no number counts as 0.
void readDataCallbackMAP(const std::string& user, const Texts& documents, const std::vector<Texts>& keys,
                         const std::vector<Texts>& values);
void readDataAllDoneCallback();

void writeDataCallbackDone();
void writeDataCallbackFail();

}  // namespace callbacks
