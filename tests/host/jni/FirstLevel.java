import com.drovemallik.vexbrane.jni.AndroidJNI;
import com.drovemallik.vexbrane.jni.GameModule;
import java.awt.image.BufferedImage;
import java.io.File;
import java.io.IOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.Arrays;
import java.util.Comparator;
import java.util.stream.IntStream;
import javax.imageio.ImageIO;
import org.vexbrane.cpp.AppActivity;

/**
 * An app that has nothing but the library plays its way into the first level. Its package holds a few pictures of one
 * colour each, by which it finds them on the screen.
 */
public class FirstLevel {
    static final int WIDTH = 852, HEIGHT = 480;
    static final int ANYWHERE = HEIGHT / 4 * WIDTH + WIDTH / 2;  // where a tap ends a hint
    static final int[] screen = new int[WIDTH * HEIGHT];

    record Picture(String name, int width, int height, int colour) {}

    static final Picture MENU_PLAY = new Picture("MainPlayBTN1.png", 120, 120, 0xff01fe03);
    static final Picture TRUCK = new Picture("MapTruck35.png", 120, 120, 0xff02fd05);
    static final Picture GREEN_BUTTON = new Picture("Sc9Pop_GreenBTN.png", 90, 60, 0xff03fc07);
    static final Picture PAUSE = new Picture("PATopPauseBTN.png", 60, 60, 0xff04fb09);

    static void expect(boolean holds, String what) {
        if (!holds) throw new AssertionError(what);
    }

    static void fill(Path folder) throws IOException {
        for (Picture picture : new Picture[] {MENU_PLAY, TRUCK, GREEN_BUTTON, PAUSE}) {
            var image = new BufferedImage(picture.width, picture.height, BufferedImage.TYPE_INT_ARGB);
            for (int i = 0; i < picture.width * picture.height; ++i) {
                image.setRGB(i % picture.width, i / picture.width, picture.colour);
            }
            ImageIO.write(image, "png", folder.resolve(picture.name).toFile());
        }
    }

    static void watch(float seconds) {
        for (int frame = 0; frame < seconds * 60; ++frame) GameModule.step(1 / 60f);
        expect(GameModule.draw(screen), "the game draws");
    }

    /** The middle one of the pixels that show the picture, or -1. */
    static int find(Picture picture) {
        int[] shown = IntStream.range(0, screen.length).filter(i -> screen[i] == picture.colour).toArray();
        return shown.length == 0 ? -1 : shown[shown.length / 2];
    }

    /** Taps the first of the pictures that is in sight, again and again until the goal is. */
    static void tapUntil(Picture goal, Picture... pictures) {
        for (int tries = 0; find(goal) < 0; ++tries) {
            expect(tries < 60, "the way to " + goal.name);
            int at = Arrays.stream(pictures).mapToInt(FirstLevel::find).filter(i -> i >= 0).findFirst().orElse(ANYWHERE);
            GameModule.touch(GameModule.DOWN, 0, at % WIDTH, at / WIDTH);
            GameModule.touch(GameModule.UP, 0, at % WIDTH, at / WIDTH);
            watch(1);
        }
    }

    static boolean moves() {
        watch(0);
        int[] before = screen.clone();
        watch(2);
        return !Arrays.equals(before, screen);
    }

    static void play(Path folder) throws IOException {
        Path pack = Files.createDirectory(folder.resolve("package"));
        fill(pack);
        expect(!GameModule.step(1) && !GameModule.draw(screen), "nothing runs before the start");
        expect(GameModule.start(WIDTH, HEIGHT, pack.toString(), folder.resolve("kept").toString()), "the game starts");
        expect(AndroidJNI.isSoundFIleExist(TRUCK.name), "the package is known before the first frame");
        AndroidJNI.getMountFilePath(folder.toString());
        expect(!GameModule.draw(new int[WIDTH]), "the game draws only where there is room");

        tapUntil(MENU_PLAY);
        tapUntil(TRUCK, MENU_PLAY, GREEN_BUTTON);
        tapUntil(PAUSE, TRUCK, GREEN_BUTTON);
        expect(Arrays.stream(screen).distinct().count() > 1000, "the kitchen is in sight");

        GameModule.enterBackground();
        expect(!moves(), "the game rests in the background");
        GameModule.enterForeground();
        expect(moves(), "the game goes on in the foreground");
        GameModule.backKey();
        watch(1);
        expect(find(PAUSE) < 0, "the back key pauses the level");

        AndroidJNI.InAppPurchased("purchaseSucceed");
        watch(0.1f);
        expect("Purchased successfully!".equals(AppActivity.message), "a purchase is heard");
    }

    public static void main(String[] library) throws IOException {
        System.load(library[0]);
        Path folder = Files.createTempDirectory("first-level");
        try {
            play(folder);
        } finally {
            Files.walk(folder).sorted(Comparator.reverseOrder()).map(Path::toFile).forEach(File::delete);
        }
    }
}
