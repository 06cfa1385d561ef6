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
        step();
        expect(reports == 48, "every report exists and bears nulls");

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

        AndroidJNI.InAppPriceListCallback(new String[] {"a", null}, new String[] {"1 €", "2 €"});
        showVideo("SpinVideo");
        step();
        expect(!flag("SpinVideo"), "the game survives an app that fails");
        expect(AndroidJNI.GetAccessModifier().length() == 3, "the access modifier has three letters");
        System.out.println("The app and the game understand each other.");
    }
}
