/*
 * Lets the Android app drive the game from outside, with no loop of its own. start makes the one
 * Game; after that the app calls step with the time that passed, draw to fetch the picture, and
 * touch and the others as things happen. Those that use the Game do nothing or answer false until
 * start has made it.
 */
#include "engine/sdl/sdl_audio.h"
#include "engine/sdl/sdl_canvas.h"
#include "engine/system.h"
#include "engine/typing.h"
#include "game/connect.h"
#include "host/device.h"
#include "host/jni/java_app.h"
#include "host/jni/java_text.h"

#include <algorithm>

// The app runs the game; GameModule.java says how.
namespace {

// touch gets these as plain numbers, 0 to 3 in this order, so the order must match the Java side.
// Any other number is ignored.
enum Finger { Down, Move, Up, Cancel };

// Members are made in the order they stand in. device comes last because it takes engine,
// application and screen, and it keeps references to the first two.
struct Game {
    Game(int width, int height, const std::string& package, const std::string& writable)
        : screen{static_cast<float>(width), static_cast<float>(height)},
          pixels(width * height),
          engine({writable, {package}, SdlAudio::open()}),
          canvas(width, height) {}

    const Size screen;
    const int pixels;
    Engine engine;
    SdlCanvas canvas;
    GameApplication application;
    Device device{engine, application, screen};
};

// Never destroyed: the app ends the process from a thread of its own, maybe in the middle of a frame.
Game* game = nullptr;

// Before the game is made: the first boxes come as its settings are opened.
void leadMessagesToApp(JNIEnv* env) {
    setSystemHandlers({
        [app = JavaApp(env)](const std::string& title, const std::string& message) mutable {
            app.call(hostActivity, "showMessageBox", "(Ljava/lang/String;Ljava/lang/String;)V", {title, message});
        },
        [](const std::string& address) { callHost("openLink", "(Ljava/lang/String;)V", {address}); },
    });
}

void type(const std::string& letters) {
    for (std::size_t from = 0; from < letters.size();) {
        // Without another control letter min turns npos into the size, where a string reads as a
        // null letter, so neither check below applies and the loop ends. "ab\bc\n" types ab,
        // erases the b, types c and stops the typing.
        const std::size_t key = std::min(letters.find_first_of("\b\n", from), letters.size());
        if (key > from) typeLetters(letters.substr(from, key - from));
        if (letters[key] == '\b') eraseLastLetter();
        if (letters[key] == '\n') stopTyping();
        from = key + 1;
    }
}

}  // namespace

extern "C" {

jboolean Java_com_drovemallik_vexbrane_jni_GameModule_start(JNIEnv* env, jclass, jint width, jint height,
                                                            jstring package, jstring writable) {
    constexpr int longestSide = 16384;
    // A second start is refused, as is a size that makes no sense. At the longest sides, width
    // times height is 268435456, which still fits an int.
    if (game || std::min(width, height) < 1 || std::max(width, height) > longestSide) return false;
    leadMessagesToApp(env);
    game = new Game(width, height, text(env, package), text(env, writable));
    connectGame();
    connectHost(std::make_unique<JavaApp>(env));
    // Comes last, when the handlers, the game and the host's connection are all in place.
    game->application.applicationDidFinishLaunching(game->screen);
    return true;
}

jboolean Java_com_drovemallik_vexbrane_jni_GameModule_step(JNIEnv*, jclass, jfloat seconds) {
    return game && game->device.pass(seconds);
}

jboolean Java_com_drovemallik_vexbrane_jni_GameModule_draw(JNIEnv* env, jclass, jintArray pixels) {
    // One number for each pixel; a longer array will do as well.
    if (!game || !pixels || env->GetArrayLength(pixels) < game->pixels) return false;
    game->canvas.show(stage());
    // The picture is drawn before this, because until the release no other JNI call may be made
    // and the garbage collector may be held up. Only the copying lies in between.
    void* const frame = env->GetPrimitiveArrayCritical(pixels, nullptr);
    if (!frame) return false;
    game->canvas.copyFrame(frame);
    // With mode 0 the numbers are written back to Java's array if the runtime had handed out a
    // copy.
    env->ReleasePrimitiveArrayCritical(pixels, frame, 0);
    return true;
}

void Java_com_drovemallik_vexbrane_jni_GameModule_touch(JNIEnv*, jclass, jint what, jint finger, jfloat x, jfloat y) {
    if (!game) return;
    if (what == Down) game->device.press(finger, {x, y});
    if (what == Move) game->device.move(finger, {x, y});
    if (what == Up) game->device.lift(finger, {x, y});
    if (what == Cancel) game->device.cancel(finger);
}

void Java_com_drovemallik_vexbrane_jni_GameModule_backKey(JNIEnv*, jclass) {
    if (game) game->device.backKey();
}

jboolean Java_com_drovemallik_vexbrane_jni_GameModule_wantsText(JNIEnv*, jclass) { return typing(); }

void Java_com_drovemallik_vexbrane_jni_GameModule_type(JNIEnv* env, jclass, jstring letters) {
    type(text(env, letters));
}

void Java_com_drovemallik_vexbrane_jni_GameModule_enterBackground(JNIEnv*, jclass) {
    if (game) game->device.rest();
}

void Java_com_drovemallik_vexbrane_jni_GameModule_enterForeground(JNIEnv*, jclass) {
    if (game) game->device.goOn();
}
}
