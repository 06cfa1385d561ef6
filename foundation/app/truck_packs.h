#pragma once

#include <string>
#include <vector>

// The pictures of each truck's kitchen: one sheet, which comes with the app or is downloaded as a pack.

// A pack of which only a part is there must be downloaded. Of one that isn't there at all, stand-ins serve.
bool isTruckDownloaded(int truck);
// Makes the truck ready to play. False while its pack must be downloaded.
bool loadTruckResource(int truck);
int DownloadRemainTruck();     // how many trucks are missing
float getTruckDownloadSize();  // of all of them, in MB

std::string getZipFileName(int truck);
float getZipSize(int truck);  // in MB

// In the order in which saved documents list the trucks; 36 stands in it twice.
const std::vector<int>& getRedesignTruckList();

void loadLeaderBoardTexturePack();
// Adds a sheet of pictures if there is one.
void loadSheet(const std::string& propertyList);
