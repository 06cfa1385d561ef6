#pragma once

#include <string>
#include <vector>

// What the app around the game reports, under the names that the app uses. They may be called from any thread and with
// any text; what they change is changed at the start of the game's next step. A text that names a flag only counts if
// it is of the kind that belongs there, so that none of these can touch the player's progress.
namespace callbacks {

// The store. `result` is the flag that the purchase was started with, or a word about how it went. Every report of a
// flag is one purchase, and is on disk when this returns; it answers false if it can't be kept.
bool InAppPurchased(const std::string& result);
void InAppPriceListCallback(const std::vector<std::string>& products, const std::vector<std::string>& prices);
void IsStoreSAMSUNG(bool isSamsung);

// Ads.
void getReward(int code);  // a rewarded video was watched to its end
void isIntertialAdReadyToDisplay(bool shown);
void BannerAdShowFlag();
void BannerAdHideFlag();
void isAdLoadFirstTimeAtLevelFromService(bool is);
void isRewardedVideoAdDisplayFromService(bool is);
void isAdColonyAdAvailable();
void AdColonyVideoShown();

// The player's account; teams/fb_helper_static.h has the others. These wait for the start-up, as all do that come from
// the cloud.
void SignInSuccessfully();
void SignOutSuccessfully();
void setUserCountry(const std::string& country);

// The app itself.
void PauseView();
void ResumeView();
void IsUpdateCompulsory(bool is);
void GetCurrentVersion(const std::string& version);

// Values that the makers of the game can change from afar. They are stored, but the game doesn't read them yet. What is
// no number counts as 0.
void RemoteCustomerExtraPatience(const std::string& number);
void RemoteLevelHardness(const std::string& number);
void RemoteTruckUnlockStar(const std::string& number);
void RemoteTruckUnlockDiamond(const std::string& number);
void CustomerEntryInterval(const std::string& number);
void EasyTruckUnlockStarBy(const std::string& number);
void UpdatePriceChange(const std::string& number);

// Downloads and files.
void downloadFIleSuccess(const std::string& pack);
void getDownloadPercentage(const std::string& percentage);
void downLoadCancelCallback();
void DownloadFinishCallback();
void getMountFilePath(const std::string& folder);
bool isSoundFIleExist(const std::string& path);

// Only a trace in the log (engine/trace.h).
void note(const std::string& line);

}  // namespace callbacks
