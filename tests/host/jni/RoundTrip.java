import com.drovemallik.vexbrane.jni.AndroidJNI;
import com.drovemallik.vexbrane.jni.GameModule;
import java.lang.reflect.Array;
import java.lang.reflect.Method;
import java.lang.reflect.Modifier;
import java.util.Arrays;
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

    static void shareTheCloud() throws Exception {
        AndroidJNI.SignInSuccessfully();
        AndroidJNI.FBUserDetails(list("id", "name", null), list("anna", "Anna", "nobody's"));
        AndroidJNI.LoadData();
        step();
        step();
        expect(lastFriend().equals("Bért"), "the profile brings the friends");
        expect(number("GameCoin") == 900, "a document is asked for and merged");

        sync(false);
        step();
        expect(number("Truck_3_Level_1") == 2 && number("setTruckStatus_3") == 1, "all documents are merged");
        sync(true);
        AppActivity.writer.join();
        expect(AppActivity.stored.get("GlobalData").get("GameCoin") == 900, "the app pulls the belongings");
        expect(AppActivity.stored.get("TruckDoc_3").get("Truck_3_Level_1") == 2, "and the unlocked trucks");
        expect(AppActivity.stored.get("Truck_3_ScoreDoc").size() == 60, "with their scores");
        expect(!AppActivity.stored.containsKey("TruckDoc_4"), "but no locked one");

        AndroidJNI.LBUserDetails(list("anna"), table(list("ID", "DisplayName")), table(list("anna", "Anna")));
        AndroidJNI.LBTeamDetails(list("bert"), table(list("TeamID", "bert")), table(list("bert", "Bért")));
        step();
        joinTeam("bert");
        step();
        expect("bert [Member, anna] [2, Anna]".equals(AppActivity.submittedTeam), "a join reaches the app");
        expect(number("Joined") == 1, "its answer counts");
        expect(lastChatLine().equals("anna joined the team...."), "the chat comes back");
    }

    static void leaveOutNulls() {
        askForRecords();
        AndroidJNI.LBUserDetails(list("anna"), table(list("ID", "TeamID", "Country")),
            table(list("anna", "bert", "Peru")));
        AndroidJNI.LBUserUpdateDetails(list("anna"), table(list("ID", "TeamID", "Help")), table(list(null, null, "2")));
        AndroidJNI.FBUserDetails(list("id", "country"), list("anna", null));
        AndroidJNI.LBUserUpdateDetails(list(), table(), table());
        AndroidJNI.GetSignedInAccountName(null);
        AndroidJNI.InAppPriceListCallback(list(null, "b", "c"), list("1 €", null, "3 €"));
        step();
        step();
        expect(userId().equals("anna"), "a null is nobody's name");
        expect(ownField("TeamID").equals("bert") && ownField("Help").equals("2"), "a null changes no field");
        expect(!AppActivity.updatedFields.contains("Country"), "a profile without a country leaves the stored one");
        expect(prices().equals("YESc 3 €;"), "a price needs both halves");

        AndroidJNI.FBFriendUserDetails(table(list("dora", "Dora", "", ""), list(null, "Emil", "", "", "")));
        step();
        expect(lastFriend().equals("Dora"), "a friend needs an id");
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
        for (int i = 0; i < 1000 && !flag(product); ++i) {
            Thread.sleep(5);
            step();
        }
        expect(flag(product), "a purchase comes back");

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
        expect(!flag("SpinVideo"), "the game survives an app that fails");
        expect(AndroidJNI.GetAccessModifier().length() == 3, "the access modifier has three letters");
        shareTheCloud();
        leaveOutNulls();
        System.out.println("The app and the game understand each other.");
    }
}
