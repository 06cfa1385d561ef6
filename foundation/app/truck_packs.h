#pragma once

#include <string>
#include <vector>

// The pictures of each truck's kitchen: one sheet, which comes with the app or is downloaded as a pack.

// In an app without packs nothing is ever missing: stand-ins serve. A pack that was downloaded before the update is
// thrown away when it is first asked for, so that a fresh one comes.
bool isTruckDownloaded(int truck);
// Makes the truck ready to play, with stand-ins if its sheet can't be read. False while its pack must be downloaded.
bool loadTruckResource(int truck);
bool checkForCompulsaryZipUpdate(int truck);  // true the first time it is asked
// At launch, when no sheet is loaded yet.
void forgetLoadedPacks();
int DownloadRemainTruck();     // how many trucks are missing
float getTruckDownloadSize();  // of all of them, in MB

std::string getZipFileName(int truck);
float getZipSize(int truck);  // in MB

// The trucks that there were at the redesign, so no new one joins them. In the order in which saved documents list
// them; 36 stands in it twice.
const std::vector<int>& getRedesignTruckList();

void loadLeaderBoardTexturePack();
// Adds a sheet of pictures if there is one.
void loadSheet(const std::string& propertyList);
