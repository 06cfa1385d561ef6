package com.drovemallik.vexbrane.jni;

/** What the app tells the game. AppActivity.java shows when, and GameModule.java what the app may rely on. */
public class AndroidJNI {
    // The store.
    public static native void InAppPurchased(String result);
    public static native void InAppPriceListCallback(String[] products, String[] prices);
    public static native void IsStoreSAMSUNG(boolean is);

    // Ads.
    public static native void getReward(int code);
    public static native void videoFailCallback();
    public static native void isIntertialAdReadyToDisplay(boolean shown);
    public static native void FullAdClosedCallback();
    public static native void BannerAdShowFlag();
    public static native void BannerAdHideFlag();
    public static native void isAdLoadFirstTimeAtLevelFromService(boolean is);
    public static native void isRewardedVideoAdDisplayFromService(boolean is);
    public static native void isAdColonyAdAvailable();
    public static native void AdColonyVideoShown();

    // The player and the app.
    public static native void SigninSetupDone();
    public static native void SignInSuccessfully();
    public static native void SignOutSuccessfully();
    public static native void GetSignedInAccountName(String id);
    public static native void setUserCountry(String country);
    public static native void PauseView();
    public static native void ResumeView();
    public static native void IsUpdateCompulsory(boolean is);
    public static native void GetCurrentVersion(String version);
    public static native String GetAccessModifier();
    public static native void ScaleMyView();
    public static native void relauchApp();

    // Values set from afar. The game keeps them, and uses none of them yet.
    public static native void RemoteCustomerExtraPatience(String number);
    public static native void RemoteLevelHardness(String number);
    public static native void RemoteTruckUnlockStar(String number);
    public static native void RemoteTruckUnlockDiamond(String number);
    public static native void CustomerEntryInterval(String number);
    public static native void EasyTruckUnlockStarBy(String number);
    public static native void UpdatePriceChange(String number);

    // Downloads and files.
    public static native void downloadFIleSuccess(String pack);
    public static native void getDownloadPercentage(String percentage);
    public static native void downLoadCancelCallback();
    public static native void DownloadFinishCallback();
    public static native void getMountFilePath(String folder);  // a package was mounted: its files lie in folder/QLM
    public static native boolean isSoundFIleExist(String path);

    // Documents. The second half is what addDataToDocumentAll pulls.
    public static native void LoadData();  // after the sign-in: the cloud may be asked
    public static native String getGlobalDocumentName();
    public static native String[] getGlobalKeyName();
    public static native int[] getGlobalKeyValue();
    public static native int getTotalTrucksNum();
    public static native boolean checkTruckLoadedOnce(int truck);
    public static native String getTruckDocumentName(int truck);
    public static native String[] getKeyName(int truck);
    public static native int[] getKeyValue(int truck);
    public static native boolean checkTruckScoreLoadedOnce(int truck);
    public static native String getTruckScoreDocumentName(int truck);
    public static native String[] getScoreKeyName(int truck);
    public static native int[] getScoreKeyValue(int truck);
    public static native void readDataCallback(String user, String document, String[] keys, int[] values);
    public static native void readDataCallbackMAP(String user, String[] documents, String[][] keys, String[][] values);
    public static native void readDataFailCallback();
    public static native void readDataFailNoDocCallback(String document);
    public static native void readDataAllDoneCallback();
    public static native void writeDataCallbackDone();
    public static native void writeDataCallbackFail();

    // Friends, records and chat.
    public static native void FBUserDetails(String[] keys, String[] values);
    public static native void FBFriendUserDetails(String[][] friends);
    public static native void LBUserDetails(String[] ids, String[][] keys, String[][] values);
    public static native void LBTeamDetails(String[] ids, String[][] keys, String[][] values);
    public static native void LBUserUpdateDetails(String[] ids, String[][] keys, String[][] values);
    public static native void LBTeamUpdateDetails(String[] ids, String[][] keys, String[][] values);
    public static native void LBTeamRemoveDetails(String[] ids);
    public static native void LBChatDetails(String[] ids, String[][] keys, String[][] values);
    public static native void LBChatUpdateDetails(String[] ids, String[][] keys, String[][] values);
    public static native void LBChatReadAllHeartReqest(String[] ids, String[][] keys, String[][] values);
    public static native void LBDataUpdateSuccessCB();
    public static native void LBDataUpdateFailCB();

    // Without effect.
    public static native void RemoteFullAdInterval(String number);
    public static native void CamaraCallback();
    public static native void SingleGalleryCallback();
    public static native void CamaraCloseCallback();
    public static native void saveShareCallback();
    public static native void getMorePath();
    public static native void isMoreAppShowFromService();
    public static native void getMoreAppImgPath();
    public static native void getMoreAppBtnImgPath();
    public static native void getMoreAppExtras();
}
