package com.drovemallik.vexbrane.jni;

/**
 * How an app runs the game. All of these are called from one thread, the one that draws. Before start() they do nothing.
 *
 * <p>What the game asks of the app stands in AppActivity.java. The game needs a screen that is wide, not tall: the app
 * keeps it so, however the phone is held. The phone's own processor paints every pixel, so a picture of the screen's full
 * size is too slow for most phones. Start the game about 640 pixels high, in the screen's shape; let the system scale the
 * picture up, and divide touches by the same factor:
 *
 * <pre>
 * float scale = Math.max(1, view.getHeight() / 640f);
 * GameModule.start(Math.round(view.getWidth() / scale), Math.round(view.getHeight() / scale), packageFolder, writableFolder);
 * GameModule.touch(GameModule.DOWN, finger, event.getX() / scale, event.getY() / scale);
 * </pre>
 *
 * <p>The app reports through the native methods of AndroidJNI, from any thread and at any time. It may rely on this:
 *
 * <ul>
 *   <li>The game hears reports in their order, at the start of its next step. That is so in the background too, if the
 *       app goes on calling step().
 *   <li>It may sign in whenever it likes, even before start(). The sign-in and all that the cloud reports wait until
 *       the game has got ready behind its splash.
 *   <li>It may report another account at any time, without a sign-out. The game then starts over at its menu with that
 *       account's progress, and keeps the other's for its return.
 *   <li>A purchase is on disk when InAppPurchased returns, so the app may then tell its store that it is delivered. If
 *       it can't be kept, as before start() or on a full disk, an IllegalStateException is thrown: the app tells its store
 *       nothing, and reports the purchase again at a later start. Each report that returns is paid once: a purchase that
 *       is reported twice is paid twice.
 *   <li>Every other report waits in memory, and is lost if the process ends before the next step.
 *   <li>A null in a list of names or of values leaves that pair out.
 *   <li>After enterForeground(), and when it has found no connection as it wanted to save, the game reads the player's
 *       documents again, since another device may have been in use. It writes none of them before the answer.
 *   <li>The game hands its balances to the cloud in enterBackground(), and before it calls exitgame(). An app that ends
 *       for a reason of its own calls enterBackground() first; there is nothing else to close.
 * </ul>
 */
public final class GameModule {
    /** What a finger does. */
    public static final int DOWN = 0, MOVE = 1, UP = 2, CANCEL = 3;

    /**
     * Shows the splash on a screen of this many pixels. The package folder holds the artwork; progress and downloads
     * are kept in the writable one. The size stays until the process ends. False when it makes no sense, or the game runs
     * already, as it does when the system makes the app's view anew.
     */
    public static native boolean start(int width, int height, String packageFolder, String writableFolder);

    /** Lets time pass. False when there is nothing new to draw. */
    public static native boolean step(float seconds);

    /** Fills width * height pixels, row by row from the top, as 0xAARRGGBB. False when there is no room for them. */
    public static native boolean draw(int[] pixels);

    /** In pixels from the top left. */
    public static native void touch(int what, int finger, float x, float y);

    public static native void backKey();

    /**
     * While this holds, the app shows its keyboard. As soon as it doesn't, the app puts the keyboard away. The keyboard
     * begins each word with a capital, as the player writes names, and its return key says Done.
     */
    public static native boolean wantsText();

    /**
     * What the player has typed. '\b' erases the last letter, and '\n' ends the line: the app sends it, too, when the
     * player hides the keyboard.
     */
    public static native void type(String letters);

    public static native void enterBackground();

    public static native void enterForeground();
}
