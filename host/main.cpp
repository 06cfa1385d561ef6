/*
 * Reads the command line and then either plays in a window or runs the game without one and writes
 * a picture. Both ways set up the engine, then the host, then the application, and close through
 * finish(). The exit code is 0 after success or help, 1 after a failure and 2 for options that
 * make no sense.
 */
#include "engine/sdl/sdl_audio.h"
#include "engine/system.h"
#include "engine/trace.h"
#include "foundation/app/startup.h"
#include "foundation/app/truck_packs.h"
#include "game/connect.h"
#include "host/desktop_window.h"
#include "host/local_host.h"
#include "host/options.h"
#include "trucks/all_trucks.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <exception>

namespace {

constexpr Size layout{1136, 640};
constexpr float frame = 1.0f / 60;

// Where the real artwork and sounds lie, on machines that have them: beside the source code, from where it was built.
std::vector<std::string> assetFolders() {
    const std::unique_ptr<char, decltype(&SDL_free)> program(SDL_GetBasePath(), SDL_free);
    // SDL's base path ends with a separator, so the rest can be joined on directly. Without a base
    // path the folder is looked for where the program was started.
    return {program ? std::string(program.get()) + "../../assets" : "assets"};
}

BackEnd::Setup cloudOf(const Options& options) { return {options.cloudFile, options.player, options.saveFolder}; }

// The game saves as it does for the background, and the app that goes writes what still waits for the cloud.
void finish(GameApplication& application) {
    application.applicationDidEnterBackground();
    // The host goes last, since the save before it may still have something to hand over.
    connectHost(nullptr);
}

void start(GameApplication& application, Size screen, const Options& options) {
    application.applicationDidFinishLaunching(screen);
    if (!options.level) return;
    // A tried level is opened directly, so the configuration, lists, translations and the truck's
    // resources are loaded here, before tryLevel.
    InitDefaultConfiguration();
    LoadCommonPlists();
    loadTranslations();
    const auto [truck, level, subLevel] = *options.level;
    loadTruckResource(truck);
    stage().show(tryLevel(truck, level, subLevel, options.itemLevel));
}

int play(const Options& options) {
    const std::string title = "Tamber Louxin";
    DesktopWindow window(options.size, options.player.empty() ? title : title + ": " + options.player);
    Engine engine({options.saveFolder, assetFolders(), SdlAudio::open()});
    // The lambda refers to the local window, so the window must outlive the host; finish()
    // disconnects the host before this function returns.
    connectHost(std::make_unique<LocalHost>([&] { window.close(); }, cloudOf(options)));
    GameApplication application;
    start(application, window.size(), options);
    Device device(engine, application, window.size());
    window.run(device);
    finish(application);
    return 0;
}

// The game plays by itself, as fast as it can, up to the moment of the picture.
int takePicture(const Options& options) {
    const Size size = options.size.value_or(layout);
    Engine engine({options.saveFolder, assetFolders()});
    // Quitting does nothing here, so the game can't end the run before the picture is due.
    connectHost(std::make_unique<LocalHost>([] {}, cloudOf(options)));
    GameApplication application;
    start(application, size, options);
    // With the usual 5 seconds this makes 300 steps of 1/60 second. Rounding keeps a quotient
    // slightly below 300 from losing a frame, and the fixed step makes game time independent of
    // the computer's speed.
    for (long frames = std::lround(options.after / frame); frames > 0; --frames) engine.step(frame);
    finish(application);

    SdlCanvas canvas(static_cast<int>(size.width), static_cast<int>(size.height));
    // The stage belongs to the engine, which is still alive after finish(), so it can be drawn
    // now.
    canvas.show(engine.stage);
    if (canvas.savePng(options.picture)) return 0;
    logLine("The picture can't be written: %s.", SDL_GetError());
    return 1;
}

}  // namespace

int main(int count, char** words) {
    std::string wrong;
    const auto options = readOptions({words + 1, words + count}, wrong);
    if (!options) {
        logLine("%s\n%s", wrong.c_str(), optionsHelp().c_str());
        return 2;
    }
    if (options->help) {
        std::fputs(optionsHelp().c_str(), stdout);
        return 0;
    }
    // Traces are switched on before the game is connected, so that they cover the start as well.
    showTraces(options->trace);
    connectGame();
    try {
        return options->picture.empty() ? play(*options) : takePicture(*options);
    } catch (const std::exception& problem) {
        logLine("%s", problem.what());
        return 1;
    }
}
