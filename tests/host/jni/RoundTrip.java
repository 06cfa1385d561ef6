import com.drovemallik.vexbrane.jni.AndroidJNI;
import com.drovemallik.vexbrane.jni.GameModule;
import java.lang.reflect.Array;
import java.lang.reflect.Method;
import java.lang.reflect.Modifier;
import java.util.Arrays;
import java.util.Map;
import java.util.TreeMap;
import java.util.function.BooleanSupplier;
import org.vexbrane.cpp.AppActivity;

/** Runs the game inside a Java app: the app reports to the game, and the game calls the app. */
public class RoundTrip {
    // The game, in round_trip.cpp.
    static native void askForLine();
    static native String line();
    static native void followLink(String address);
    static native void buy(int product);
    static native boolean flag(String key);
    static native void openPage(String link);
    static native void showVideo(String tag);
    static native String userId();
    static native int number(String key);
    static native void sync(boolean write);
    static native void joinTeam(String team);
    static native String lastFriend();
    static native String lastChatLine();
    static native String ownField(String name);
    static native String prices();
    static native String priceOf(int product);
    static native boolean lastChatLineHasItsTime();
    static native void askForRecords();

    static void expect(boolean holds, String what) {
        if (!holds) throw new AssertionError(what);
    }

    static void step() {
        GameModule.step(1 / 60f);
    }

    /** The number 0, false, or null. */
    static Object nothing(Class<?> type) {
        return Array.get(Array.newInstance(type, 1), 0);
    }

    static String[] list(String... texts) {
        return texts;
    }

    static String[][] table(String[]... rows) {
        return rows;
    }

    static void stepUntil(BooleanSupplier done, String what) throws InterruptedException {
        for (int i = 0; i < 1000 && !done.getAsBoolean(); ++i) {
            Thread.sleep(5);
            step();
        }
        expect(done.getAsBoolean(), what);
    }

    static void shareTheCloud() throws InterruptedException {
        AppActivity.friends = table(list("bert", "Bért", "", ""), null, list("cleo", "Cleo"));
        AppActivity.documents.put("anna/GlobalData", new TreeMap<>(Map.of("GameCoin", 900)));
        AppActivity.FBSignIn();
        step();
        step();
        expect(lastFriend().equals("Bért"), "the profile brings the friends");
        expect(number("GameCoin") == 900, "a document is asked for and merged");

        AppActivity.documents.get("anna/GlobalData").put("setTruckStatus_3", 1);
        AppActivity.documents.put("anna/TruckDoc_3", new TreeMap<>(Map.of("Truck_3_Level_1", 2)));
        sync(false);
        step();
        expect(number("Truck_3_Level_1") == 2 && number("setTruckStatus_3") == 1, "all documents are merged");
        AppActivity.documents.clear();
        sync(true);
        stepUntil(() -> AppActivity.documents.containsKey("anna/Truck_35_ScoreDoc"), "the app pulls everything");
        expect(AppActivity.documents.get("anna/GlobalData").get("GameCoin") == 900, "the belongings");
        expect(AppActivity.documents.get("anna/TruckDoc_3").get("Truck_3_Level_1") == 2, "and the unlocked trucks");
        expect(AppActivity.documents.get("anna/Truck_3_ScoreDoc").size() == 60, "with their scores");
        expect(!AppActivity.documents.containsKey("anna/TruckDoc_4"), "but no locked one");

        AppActivity.teams.put("bert", new TreeMap<>(Map.of("TeamID", "bert", "bert", "Bért")));
        askForRecords();
        step();
        step();
        expect("Anna".equals(AppActivity.players.get("anna").get("DisplayName")), "the player gets a record");
        joinTeam("bert");
        step();
        Map<String, String> team = AppActivity.teams.get("bert");
        expect("Anna".equals(team.get("anna")) && "2".equals(team.get("Member")), "a join reaches the app");
        expect(number("Joined") > 0, "its answer counts");
        expect(lastChatLine().equals("anna joined the team...."), "the chat comes back");
        expect(lastChatLineHasItsTime(), "with its time");

        AppActivity.players.put("nobody", null);
        askForRecords();
        AppActivity.players.remove("nobody");
        step();
        expect(userId().equals("anna"), "the game survives an app that fails");
    }

    static void leaveOutNulls() {
        AppActivity.players.get("anna").put("Country", "Peru");
        askForRecords();
        AndroidJNI.LBUserUpdateDetails(list("anna"), table(list("ID", "TeamID", "Help")), table(list(null, null, "2")));
        AndroidJNI.FBUserDetails(list("id", "country", null), list("anna", null, "nobody's"));
        AndroidJNI.LBUserUpdateDetails(list(), table(), table());
        AndroidJNI.GetSignedInAccountName(null);
        AndroidJNI.InAppPriceListCallback(list(null, "b", "c"), list("1 €", null, "3 €"));
        AndroidJNI.readDataCallbackMAP("anna", list("TruckDoc_3"), table(list(null, "Truck_3_Level_2")),
            table(list("3", "2")));
        step();
        step();
        expect(userId().equals("anna"), "a null is nobody's name");
        expect(ownField("TeamID").equals("bert") && ownField("Help").equals("2"), "a null changes no field");
        expect("Peru".equals(AppActivity.players.get("anna").get("Country")),
            "a profile without a country leaves the stored one");
        expect(prices().equals("YESc 3 €;"), "a price needs both halves");
        expect(number("Truck_3_Level_2") == 2, "a number needs a name");

        AndroidJNI.FBFriendUserDetails(table(list("dora", "Dora", "", ""), list(null, "Emil", "", "", "")));
        step();
        expect(lastFriend().equals("Dora"), "a friend needs an id");
    }

    static void tellAllPrices() {
        AndroidJNI.InAppPriceListCallback(AppActivity.products, AppActivity.products);
        step();
        int[] sold = {1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12, 13, 14, 18, 19, 30};
        String[] prices = Arrays.stream(sold).mapToObj(RoundTrip::priceOf).toArray(String[]::new);
        expect(Arrays.equals(prices, AppActivity.products), "the app knows all that the game sells");
    }

    public static void main(String[] libraries) throws Exception {
        for (String library : libraries) System.load(library);
        expect(GameModule.start(1136, 640, null, null), "the game starts without any folder");

        int reports = 0;
        for (Method report : AndroidJNI.class.getDeclaredMethods()) {
            if (!Modifier.isNative(report.getModifiers())) continue;
            report.invoke(null, Arrays.stream(report.getParameterTypes()).map(RoundTrip::nothing).toArray());
            ++reports;
        }
        AndroidJNI.ResumeView();
        for (int frame = 0; frame < 100; ++frame) step();  // to the end of the start-up
        expect(reports == 80, "every report exists and bears nulls");

        String product = "YEScom.zelvinorath.tamberlouxin1.d5000";
        buy(5);
        stepUntil(() -> flag(product), "a purchase comes back");

        String text = "Zoë 🍕";
        openPage(text);
        expect(text.equals(AppActivity.page), "texts reach the app unharmed");
        AndroidJNI.GetSignedInAccountName(text);
        step();
        expect(text.equals(userId()), "texts reach the game unharmed");
        followLink(text + "?");
        expect(AppActivity.page.equals(text + "?"), "links reach the app");
        askForLine();
        expect(GameModule.wantsText(), "the game asks for the keyboard");
        GameModule.type("Zoo\bë 🍕\ntoo late");
        expect(text.equals(line()) && !GameModule.wantsText(), "the player writes a line");

        showVideo("SpinVideo");
        step();
        expect(flag("SpinVideo"), "a watched video is rewarded");
        expect(AndroidJNI.GetAccessModifier().length() == 3, "the access modifier has three letters");
        shareTheCloud();
        leaveOutNulls();
        tellAllPrices();
        System.out.println("The app and the game understand each other.");
    }
}
