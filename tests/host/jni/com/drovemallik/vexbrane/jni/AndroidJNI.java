package com.drovemallik.vexbrane.jni;

/** What the app tells the game, declared as the app declares it. */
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

    // Values set from afar.
    public static native void RemoteCustomerExtraPatience(String number);
    public static native void RemoteLevelHardness(String number);
    public static native void RemoteTruckUnlockStar(String number);
    public static native void RemoteTruckUnlockDiamond(String number);
    public static native void CustomerEntryInterval(String number);
    public static native void EasyTruckUnlockStarBy(String number);
    public static native void UpdatePriceChange(String number);
    public static native void RemoteFullAdInterval(String number);

    // Downloads and files.
    public static native void downloadFIleSuccess(String pack);
    public static native void getDownloadPercentage(String percentage);
    public static native void downLoadCancelCallback();
    public static native void DownloadFinishCallback();
    public static native void getMountFilePath(String folder);
    public static native boolean isSoundFIleExist(String path);

    // Without effect.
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
