#pragma once

#include "foundation/globals.h"
#include "tests/support/game.h"

#include <filesystem>
#include <memory>
#include <optional>

// A game that keeps its progress in a folder, so that a test can end it and launch it again.
class SavedGame : public testing::Test {
protected:
    SavedGame() { launch(); }

    void launch() {
        engine.reset();
        engine.emplace(Engine::Options{.saveFolder = folder.path()});
        LoadDefaultPlistOnce = false;
    }

    // What the next launch would find if the game were killed right now.
    std::unique_ptr<Settings> afterKill() {
        namespace fs = std::filesystem;
        const std::string copy = copies.path() + "/" + std::to_string(++kills);
        fs::copy(folder.path(), copy);
        return std::make_unique<Settings>(copy + "/settings.sqlite");
    }

    TemporaryFolder folder;
    TemporaryFolder copies;
    int kills = 0;
    std::optional<Engine> engine;
};
