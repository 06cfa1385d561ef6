/*
 * Holds the parts of a running game and lets free functions reach them through one pointer,
 * `current`. An Engine sets it before its parts are built and puts the former one back after they
 * are gone, so nested engines must end in reverse order.
 */
#include "engine/engine.h"

#include "engine/silent_audio.h"

#include <cassert>
#include <utility>

namespace {

Engine* current = nullptr;

Engine& engine() {
    assert(current && "no Engine has been made yet");
    return *current;
}

std::string settingsFile(const std::string& saveFolder) {
    if (saveFolder.empty()) return "";
    return saveFolder + "/settings.sqlite";
}

}  // namespace

Engine::Current::Current(Engine* engine) : before(std::exchange(current, engine)) {}

Engine::Current::~Current() { current = before; }

// settings gets its path directly, because files learns the save folder only in the body.
Engine::Engine(Options options)
    : settings(settingsFile(options.saveFolder)),
      audio(options.audio ? std::move(options.audio) : std::make_unique<SilentAudio>()) {
    if (!options.saveFolder.empty()) files.setWritableFolder(options.saveFolder);
    for (const std::string& folder : options.assetFolders) files.addSearchFolder(folder);
}

Engine::~Engine() = default;

void Engine::step(float seconds) {
    stage.step(seconds);
    // Asked after the stage has moved, so a pause that begins in this step already holds the
    // sounds back.
    if (!stage.paused()) audio->step(seconds);
}

Files& files() { return engine().files; }

Settings& settings() { return engine().settings; }

Pictures& pictures() { return engine().pictures; }

Audio& audio() { return *engine().audio; }

Stage& stage() { return engine().stage; }
