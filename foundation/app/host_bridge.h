#pragma once

#include <string>

class Node;

// What the game asks of the app around it. Each call only starts the work there; a watched video, a purchase or a
// download comes back later as a flag or a value (foundation/app/host_callbacks.h) that the waiting screen looks for,
// acts on once and clears.
class demoClass {
public:
    // Connection, messages, leaving the game.
    static bool CheckInternetConnection();
    static void ShowInternetMsg();
    static void ShowInternetMsg(Node* popupParent);
    static void ShowExitGameMsg();
    static void ExitGame();

    // Sign-in and social pages.
    static void signIn();
    static void signOut();
    static void FBrequest();
    static void openFacebook(const std::string& link);

    // Ads. A video that was watched to its end sets the flag named `tag`; isItemUnlock tells.
    static void showVideoAd(const std::string& tag);
    static void loadRewardVideo();
    static bool isRewardVideoAvail();
    static bool isItemUnlock(const std::string& tag);
    static void ShowFullScreenAd();  // right after it, IsFullAdDisplayed tells whether one came
    static void loadInterstitialCPP();

    // The store. A purchase sets the flag "YES" followed by the product's id; checkInApp tells.
    static void getInApp(int product);
    static std::string purchaseKey(int product);  // that flag; "Temp" for a number without a product
    static int getInAppQuantity();
    static bool checkInApp(const std::string& key);
    static void InAppReviewOpen();
    static void OpenEmailComposer();

    // The counter that rises with every change that the back end of teams and chat has taken over.
    static void setMapUpdateCount(const std::string& key);
    static int isMapUpdateCount(const std::string& key);

    // Truck packs and versions.
    static void DownloadFileFromURL(const std::string& packName);
    // Whether any pack is missing; unless only counting, their download starts.
    static bool downloadAllTruck(bool countOnly);
    static bool isDownloadRunning();
    static float getDownloadingPercentage();
    static bool isNewVersionOfAppInstalled();  // true when the app offers no newer one
    static bool isUpdateOffered();             // never by an app that can't tell

    // Tier 2 where the setting "userCountry" names one of a few countries, else 1. The game itself neither writes that
    // setting nor acts on the tier.
    static void checkUserBaseCountry();
    static int getUserBaseCountry();
};
