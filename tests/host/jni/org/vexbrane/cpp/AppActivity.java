package org.vexbrane.cpp;

import com.drovemallik.vexbrane.jni.AndroidJNI;

/** A tiny app around the game. */
public class AppActivity {
    public static String page;

    public static boolean isInternetConnected() {
        return true;
    }

    /** Like a real store, it answers from a thread of its own. */
    public static void OpenSubscriptionStore(String product) {
        new Thread(() -> AndroidJNI.InAppPurchased(product)).start();
    }

    public static void newFacebookIntent(String link) {
        page = link;
    }

    public static void showVideoAd() {
        throw new IllegalStateException("no video today");
    }
}
