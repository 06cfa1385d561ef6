package org.vexbrane.cpp;

import com.drovemallik.vexbrane.jni.AndroidJNI;

/** A tiny app around the game. */
public class AppActivity {
    public static String page;
    public static String message;

    public static void showMessageBox(String title, String text) {
        message = text;
    }

    public static void openLink(String address) {
        page = address;
    }

    /** With this method it is an app that has packs. */
    public static void downloadFilesFromURL(String pack) {}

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
