#pragma once

#include "engine/audio.h"
#include "engine/files.h"
#include "engine/pictures.h"
#include "engine/settings.h"
#include "engine/stage.h"

#include <memory>
#include <string>
#include <vector>

// Everything a running game stands on. The program, or a test, makes one; the functions below reach its parts.
class Engine {
public:
    struct Options {
        std::string saveFolder;  // empty: nothing is kept
        std::vector<std::string> assetFolders;
        std::unique_ptr<Audio> audio;  // none: silent
    };

    explicit Engine(Options options = {});
    ~Engine();
    Engine(const Engine&) = delete;
    Engine& operator=(const Engine&) = delete;

    // Moves the game and its sounds.
    void step(float seconds);

private:
    // Comes first and goes last, so that the parts can reach each other all their life.
    struct Current {
        explicit Current(Engine*);
        ~Current();
        Engine* before;
    } current_{this};

public:
    Files files;
    Settings settings;
    Pictures pictures;
    std::unique_ptr<Audio> audio;
    Stage stage;
};

Files& files();
Settings& settings();
Pictures& pictures();
Audio& audio();
Stage& stage();
