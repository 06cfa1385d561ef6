package org.vexbrane.cpp;

import com.drovemallik.vexbrane.jni.AndroidJNI;
import java.util.ArrayList;
import java.util.Arrays;
import java.util.HashMap;
import java.util.List;
import java.util.Map;

/** A tiny app around the game. */
public class AppActivity {
    public static String page;
    public static String message;
    public static final Map<String, Map<String, Integer>> stored = new HashMap<>();
    public static Thread writer;
    public static String submittedTeam;
    public static final List<String> updatedFields = new ArrayList<>();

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

    public static void fetchFreinds() {
        AndroidJNI.FBFriendUserDetails(new String[][] {{"bert", "Bért", "", ""}, null, {"cleo", "Cleo"}});
    }

    public static void readDataFromDocument(String user, String document, String[] keys) {
        if (document.equals("GlobalData")) AndroidJNI.readDataCallback(user, document, keys, new int[] {900});
        else AndroidJNI.readDataFailNoDocCallback(document);
    }

    public static void readDataFromAllDocument(String user) {
        AndroidJNI.readDataCallbackMAP(user, new String[] {"GlobalData", "TruckDoc_3"},
            new String[][] {{"setTruckStatus_3"}, {null, "Truck_3_Level_1"}}, new String[][] {{"1"}, {"3", "2"}});
    }

    public static void addDataToDocument(String user, String document, String[] keys, int[] values) {
        Map<String, Integer> numbers = stored.computeIfAbsent(document, name -> new HashMap<>());
        for (int i = 0; i < keys.length; ++i) numbers.put(keys[i], values[i]);
    }

    public static void addDataToDocumentAll(String user) {
        writer = new Thread(() -> {
            addDataToDocument(user, AndroidJNI.getGlobalDocumentName(), AndroidJNI.getGlobalKeyName(),
                AndroidJNI.getGlobalKeyValue());
            for (int truck = 1; truck <= AndroidJNI.getTotalTrucksNum(); ++truck) {
                if (AndroidJNI.checkTruckLoadedOnce(truck)) {
                    addDataToDocument(user, AndroidJNI.getTruckDocumentName(truck), AndroidJNI.getKeyName(truck),
                        AndroidJNI.getKeyValue(truck));
                }
                if (AndroidJNI.checkTruckScoreLoadedOnce(truck)) {
                    addDataToDocument(user, AndroidJNI.getTruckScoreDocumentName(truck),
                        AndroidJNI.getScoreKeyName(truck), AndroidJNI.getScoreKeyValue(truck));
                }
            }
            AndroidJNI.writeDataCallbackDone();
        });
        writer.start();
    }

    public static void LBSubmitTeam(String team, String again, String[] names, String[] values) {
        submittedTeam = team + " " + Arrays.toString(names) + " " + Arrays.toString(values);
        AndroidJNI.LBDataUpdateSuccessCB();
    }

    public static void LBUpdateUser(String user, String[] names, String[] values) {
        updatedFields.addAll(Arrays.asList(names));
    }

    public static void LBChatSendMsg(String team, String poster, String[] posters, String[] texts) {
        AndroidJNI.LBChatUpdateDetails(posters, new String[][] {{"1800000000"}}, new String[][] {texts});
    }

    public static void showVideoAd() {
        throw new IllegalStateException("no video today");
    }
}
