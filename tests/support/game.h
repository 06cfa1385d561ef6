#pragma once

#include "engine/engine.h"

#include <gtest/gtest.h>

#include <memory>
#include <string>
#include <string_view>

// A game without window, sound card or clock, played by a test: it shows a scene, taps, and lets time pass.
// Chance is seeded, progress is kept in memory unless it is given a folder. The game's globals outlive a test: let
// ctest run them, each in a process of its own.
class GameTest : public testing::Test {
protected:
    explicit GameTest(const std::string& saveFolder = "");
    ~GameTest() override;

    // Lets game time pass in frames of 1/60 s.
    void pass(float seconds);
    void tap(Vec2 onStage);
    // Taps the middle of what the player sees of the node.
    void tap(Node& node);
    // Taps what carries this text or picture below the node, and lets the game answer.
    void press(const Node* below, std::string_view what, float waiting = 0.3f);
    // Passes time until `done` holds; false when `most` seconds were not enough.
    bool passUntil(const std::function<bool()>& done, float most);
    // An empty scene, shown, to hang things into.
    Scene& emptyScene();
    // What carries this text, or the picture of this name, anywhere below and in sight. Null when nothing does.
    static Node* find(const Node* below, std::string_view what);

    Engine engine;
};

// A folder of its own that is gone after the test.
class TemporaryFolder {
public:
    TemporaryFolder();
    ~TemporaryFolder();
    const std::string& path() const { return path_; }

private:
    std::string path_;
};
