#pragma once

#include "engine/engine.h"
#include "foundation/app/application.h"
#include "foundation/app/startup.h"
#include "game/connect.h"

// The game right after its launch, without window and sound.
struct LaunchedGame {
    static constexpr float frame = 1.0f / 60;
    static constexpr int width = 1136, height = 640;

    LaunchedGame() {
        static const bool connected [[maybe_unused]] = (connectGame(), true);
        GameApplication().applicationDidFinishLaunching({width, height});
        InitDefaultConfiguration();
        LoadCommonPlists();
        engine.stage.show(std::make_unique<Scene>());  // the splash would go on to the menu
    }

    Engine engine;
};
