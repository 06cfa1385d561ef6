package org.vexbrane.cpp;

import com.drovemallik.vexbrane.jni.AndroidJNI;
import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import java.util.Locale;
import java.util.Map;
import java.util.TreeMap;
import java.util.concurrent.ConcurrentSkipListMap;

/**
 * All that the game asks of the app. This one plays every part itself, in memory: copy it, and put your store, your
 * advertisements, your sign-in and your cloud in place of what stands here. The tests run the game in it.
 *
 * <p>The game finds these methods by their names and types. It calls them while it makes a step, so each only starts its
 * work and returns at once; the answer comes through AndroidJNI, from any thread. A method that isn't there does
 * nothing, and where it should answer, it says no.
 */
public class AppActivity {
    /** What the player was shown last. */
    public static String message, page;

    // ---- The system

    /** In a box above the game, for the player to close. The game goes on meanwhile. */
    public static void showMessageBox(String title, String text) {
        message = text;
    }

    public static void openLink(String address) {
        page = address;
    }

    /** Asked before whatever needs a connection, and often. It answers from what the system knows, without trying. */
    public static boolean isInternetConnected() {
        return true;
    }

    public static void showInternetMsg() {
        message = "There is no internet connection.";
    }

    /** The player has pressed the back key on the menu. */
    public static void showexitmsg() {
        message = "Press the back key again to leave.";
    }

    /**
     * The game has handed over all that it has to keep. End the process, not only its view: a new day's tasks, offer
     * and hour of unlimited hearts come with a new process.
     */
    public static void exitgame() {}

    /** Whether the store has a newer version than this one. IsUpdateCompulsory tells whether the player may go on. */
    public static boolean CheckInstalledAppVersion() {
        return false;
    }

    public static void InAppReviewApp() {}

    public static void OpenEmailComposer() {}

    // ---- The store

    /**
     * All that the game sells: packs of diamonds, the bundles beside them, two offers and a pack of hearts. You create
     * them in your store under these ids, each to be bought as often as one likes. Until it tells its prices, the game
     * shows those of shop/till.cpp.
     */
    public static final String[] products = {
        "com.zelvinorath.tamberlouxin1.d250",
        "com.zelvinorath.tamberlouxin1.d800",
        "com.zelvinorath.tamberlouxin1.d1500",
        "com.zelvinorath.tamberlouxin1.d15000",
        "com.zelvinorath.tamberlouxin1.d5000",
        "com.zelvinorath.tamberlouxin1.d40000",
        "com.zelvinorath.tamberlouxin1.d500000",
        "com.zelvinorath.tamberlouxin1.bundleoffer1",
        "com.zelvinorath.tamberlouxin1.bundleoffer2",
        "com.zelvinorath.tamberlouxin1.bundleoffer3",
        "com.zelvinorath.tamberlouxin1.bundleoffer4",
        "com.zelvinorath.tamberlouxin1.bundleoffer5",
        "com.zelvinorath.tamberlouxin1.bundleoffer6",
        "com.zelvinorath.tamberlouxin.offer4",
        "com.zelvinorath.tamberlouxin.offer5",
        "com.zelvinorath.tamberlouxin.heartpopup1",
    };

    /**
     * Sells the product whose id stands behind "YES". The whole text goes back with InAppPurchased, or a word:
     * "purchaseFailed", "purchaseSucceed", "productRestored", "alreadyPurchased" or "productRestoreFailed".
     *
     * <p>Each report is a purchase of its own, so one that is reported twice is paid twice. A purchase may come late,
     * even at the next launch: the player gets it when they next open the game's store. Prices are told at each launch,
     * with InAppPriceListCallback and the plain ids.
     */
    public static void OpenSubscriptionStore(String product) {
        new Thread(() -> {
            try {
                AndroidJNI.InAppPurchased(product);
                // Only now may the store hear that it is delivered.
            } catch (IllegalStateException notKept) {
                // Leave it undelivered in the store, and report it again at the next launch.
            }
        }).start();
    }

    // ---- Advertisements

    /**
     * Shows a video, and calls getReward once when it was watched to its end. A reward that is reported twice is paid
     * twice. Of two videos that are asked for before the first reward, both reward what the second was shown for.
     */
    public static void showVideoAd() {
        AndroidJNI.getReward(1);
    }

    public static void loadRewardVideo() {}

    /** The game offers a video only where this says yes. */
    public static boolean isRewardVideoAvailable() {
        return true;
    }

    /** One may be shown soon. */
    public static void loadInterstitialWhenNeeded() {}

    /** If it shows one, it says so with isIntertialAdReadyToDisplay(true), at once or a moment later. */
    public static void showInterstitialAd() {}

    // ---- Packs
    //
    // An app that downloads the trucks' artwork has these methods, too. With the first of them, each truck must be
    // downloaded before it can be played. All others leave them out, as here.
    //
    //     public static void downloadFilesFromURL(String pack)
    //     public static void downloadAllFilesFromURL(String[] packs)
    //     public static boolean isDownloadAllRunning()
    //
    // The pack's sheet and its texture go straight into the writable folder. getDownloadPercentage tells how far it is,
    // downloadFIleSuccess names the pack when it is there, and DownloadFinishCallback follows. After a failure or a
    // cancellation it is downLoadCancelCallback.

    // ---- The player's account

    /** Who signs in here. */
    public static String account = "anna", name = "Anna";
    /** The others who play, each with an id, a name, the address of a picture and an empty text. */
    public static String[][] friends = {{"bert", "Bert", "", ""}};

    /**
     * The game forgets at its end who was signed in. At every launch the app therefore reports a player who still is,
     * just as here, without being asked. The same reports with another id tell that the account was changed.
     */
    public static void FBSignIn() {
        AndroidJNI.GetSignedInAccountName(account);
        AndroidJNI.SignInSuccessfully();
        // What else is known goes beside these: "first_name", "email", "photo_url", "country".
        AndroidJNI.FBUserDetails(new String[] {"id", "name"}, new String[] {account, name});
        AndroidJNI.LoadData();
    }

    public static void FBSignOut() {
        AndroidJNI.SignOutSuccessfully();
    }

    public static void fetchFreinds() {
        AndroidJNI.FBFriendUserDetails(friends);
    }

    /** Invites friends. */
    public static void FacebookRequest() {}

    public static void newFacebookIntent(String link) {
        page = link;
    }

    // ---- The player's progress: documents, each with numbers by their names

    /** By "user/document". */
    public static final Map<String, Map<String, Integer>> documents = new ConcurrentSkipListMap<>();

    /** Answers with these keys of the document, or says that there is none. If it can't tell: readDataFailCallback. */
    public static void readDataFromDocument(String user, String document, String[] keys) {
        Map<String, Integer> stored = documents.get(user + "/" + document);
        if (stored == null) {
            AndroidJNI.readDataFailNoDocCallback(document);
            return;
        }
        String[] known = Arrays.stream(keys).filter(stored::containsKey).toArray(String[]::new);
        AndroidJNI.readDataCallback(user, document, known, Arrays.stream(known).mapToInt(stored::get).toArray());
    }

    /** Answers with all of them at once, also with none. The numbers come as texts. */
    public static void readDataFromAllDocument(String user) {
        List<String> names = new ArrayList<>();
        List<String[]> keys = new ArrayList<>(), values = new ArrayList<>();
        documents.forEach((path, stored) -> {
            if (!path.startsWith(user + "/")) return;
            names.add(path.substring(user.length() + 1));
            keys.add(stored.keySet().toArray(String[]::new));
            values.add(stored.values().stream().map(String::valueOf).toArray(String[]::new));
        });
        AndroidJNI.readDataCallbackMAP(user, names.toArray(String[]::new), keys.toArray(String[][]::new),
            values.toArray(String[][]::new));
    }

    /**
     * Changes these keys and leaves the others. It isn't answered, and the game doesn't send it again: the app keeps it
     * until the cloud has it. A read that follows must already find it, or what the player has spent comes back.
     */
    public static void addDataToDocument(String user, String document, String[] keys, int[] values) {
        Map<String, Integer> stored =
            documents.computeIfAbsent(user + "/" + document, path -> new ConcurrentSkipListMap<>());
        for (int i = 0; i < keys.length; ++i) stored.put(keys[i], values[i]);
    }

    /** The player's name and address, in the document "UserData". It is never read back. */
    public static void addDataToDocument(String user, String document, String[] keys, String[] values) {}

    /** Pulls everything out of the game and writes it. The player waits for the answer. */
    public static void addDataToDocumentAll(String user) {
        new Thread(() -> {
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
            AndroidJNI.writeDataCallbackDone();  // or writeDataCallbackFail
        }).start();
    }

    // ---- Players and teams: records, each with texts by their names
    //
    // Everybody's records lie in one place, and each device hears of every change. A write is answered with
    // LBDataUpdateSuccessCB or LBDataUpdateFailCB, after the change was told. In a real cloud, players write their own
    // record, and only the "TeamID" of another's; a team is written by its members and by who joins or leaves it.

    public static final Map<String, Map<String, String>> players = new TreeMap<>(), teams = new TreeMap<>();

    private interface Report {
        void make(String[] ids, String[][] keys, String[][] values);
    }

    private static void tell(Report report, Map<String, Map<String, String>> records) {
        report.make(records.keySet().toArray(String[]::new),
            records.values().stream().map(record -> record.keySet().toArray(String[]::new)).toArray(String[][]::new),
            records.values().stream().map(record -> record.values().toArray(String[]::new)).toArray(String[][]::new));
    }

    private static void change(Map<String, Map<String, String>> records, String id, String[] names, String[] values) {
        Map<String, String> record = records.computeIfAbsent(id, unknown -> new TreeMap<>());
        for (int i = 0; i < names.length; ++i) record.put(names[i], values[i]);
        tell(records == players ? AndroidJNI::LBUserUpdateDetails : AndroidJNI::LBTeamUpdateDetails, Map.of(id, record));
        AndroidJNI.LBDataUpdateSuccessCB();
    }

    /** Tells all records now, and their changes from now on. */
    public static void LBSetBothListner() {
        tell(AndroidJNI::LBUserDetails, players);
        tell(AndroidJNI::LBTeamDetails, teams);
    }

    /** Makes the player's record, or changes these fields of it. */
    public static void LBSubmitScore(String user, String again, String[] names, String[] values) {
        change(players, user, names, values);
    }

    public static void LBUpdateUser(String user, String[] names, String[] values) {
        change(players, user, names, values);
    }

    /** Founds the team, or changes these fields of it. One that bears a player's id is a member. */
    public static void LBSubmitTeam(String team, String again, String[] names, String[] values) {
        change(teams, team, names, values);
    }

    public static void LBUpdateTeam(String team, String[] names, String[] values) {
        change(teams, team, names, values);
    }

    public static void LBRemoveMemberFromTeam(String team, String user) {
        if (teams.containsKey(team)) {
            teams.get(team).remove(user);
            tell(AndroidJNI::LBTeamUpdateDetails, Map.of(team, teams.get(team)));
        }
        AndroidJNI.LBDataUpdateSuccessCB();
    }

    /** The chat goes, too. */
    public static void LBRemoveTeam(String team) {
        teams.remove(team);
        chats.remove(team);
        AndroidJNI.LBTeamRemoveDetails(new String[] {team});
        AndroidJNI.LBDataUpdateSuccessCB();
    }

    // ---- The teams' chats: each entry has its time in seconds as its key, who posted it, and a text
    //
    // No two keys are the same, and their digits are 0 to 9 on every phone: Java writes others where it speaks Arabic.

    public static final Map<String, Map<String, String[]>> chats = new TreeMap<>();

    private static void tellChat(Report report, Map<String, String[]> entries) {
        report.make(entries.values().stream().map(entry -> entry[0]).toArray(String[]::new),
            entries.keySet().stream().map(key -> new String[] {key}).toArray(String[][]::new),
            entries.values().stream().map(entry -> new String[] {entry[1]}).toArray(String[][]::new));
    }

    private static Map<String, String[]> chatOf(String team) {
        return chats.computeIfAbsent(team, unknown -> new TreeMap<>());
    }

    /** Tells the new entries of this team's chat from now on, instead of another's. */
    public static void LBStartTeamChatListner(String team) {}

    /** Tells the whole chat. */
    public static void LBChatReadAllMsg(String team) {
        tellChat(AndroidJNI::LBChatDetails, chatOf(team));
    }

    public static void LBChatSendMsg(String team, String poster, String[] posters, String[] texts) {
        long now = System.currentTimeMillis();
        String key = String.format(Locale.ROOT, "%d.%03d%06d", now / 1000, now % 1000, chatOf(team).size());
        chatOf(team).put(key, new String[] {poster, texts[0]});
        tellChat(AndroidJNI::LBChatUpdateDetails, Map.of(key, chatOf(team).get(key)));
    }

    /** Gives these entries other texts. */
    public static void LBChatUpdateKey(String team, String poster, String[] keys, String[] texts) {
        for (int i = 0; i < keys.length; ++i) {
            if (chatOf(team).containsKey(keys[i])) chatOf(team).get(keys[i])[1] = texts[i];
        }
    }

    /** The team has a new leader, whose id it bears from now on. */
    public static void LBCopyTeamChatDoc(String from, String to) {
        chatOf(to).putAll(chatOf(from));
    }

    /** Tells the hearts that others have given to the player, whatever team they are in. */
    public static void LBChatReadAllHeartReqest(String user) {
        Map<String, String[]> gifts = new TreeMap<>();
        chats.values().forEach(chat -> chat.forEach((key, entry) -> {
            if (entry[1].startsWith("Heart Sent(" + user + "){")) gifts.put(key, entry);
        }));
        tellChat(AndroidJNI::LBChatReadAllHeartReqest, gifts);
    }
}
