/*
 * Runs the engine by hand for the tests: game time moves only when a frame is stepped here, and
 * touches go straight to the stage. press() ties the parts together by finding a node, tapping it
 * and letting frames pass.
 */
#include "tests/support/game.h"

#include "engine/random.h"
#include "engine/sprite.h"
#include "engine/text.h"

#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <stdexcept>

namespace {

constexpr float frame = 1.0f / 60;

}  // namespace

GameTest::GameTest(const std::string& saveFolder) : engine({.saveFolder = saveFolder}) { seedRandom(1); }

GameTest::~GameTest() = default;

void GameTest::pass(float seconds) {
    // Counts whole frames instead of adding up floats, so 0.3 s is exactly 18 steps.
    for (long frames = std::lround(seconds / frame); frames > 0; --frames) engine.step(frame);
}

void GameTest::tap(Vec2 onStage) {
    engine.stage.touchBegan(0, onStage);
    engine.stage.touchEnded(0, onStage);
}

void GameTest::tap(Node& node) {
    // Cut to the stage first: a node reaching from x = -100 to 100 is tapped at 50, where it can
    // be seen.
    const Rect seen = node.toWorld().box(node.size()).overlap({{0, 0}, engine.stage.size()});
    tap(seen.centre());
}

void GameTest::press(const Node* below, std::string_view what, float waiting) {
    Node* const button = below ? find(below, what) : nullptr;
    // A failed ASSERT leaves only this function, before the null is used; the calling test goes
    // on.
    ASSERT_TRUE(button) << what;
    tap(*button);
    pass(waiting);
}

bool GameTest::passUntil(const std::function<bool()>& done, float most) {
    // The condition is checked before the first frame and once more after the last, so one second
    // means up to 60 steps and 61 checks.
    for (long frames = std::lround(most / frame); !done(); --frames) {
        if (frames <= 0) return false;
        engine.step(frame);
    }
    return true;
}

Scene& GameTest::emptyScene() {
    auto scene = std::make_unique<Scene>();
    Scene& shown = *scene;
    engine.stage.show(std::move(scene));
    return shown;
}

Node* GameTest::find(const Node* below, std::string_view what) {
    for (const auto& part : below->children()) {
        // A hidden node hides everything below it too.
        if (!part->visible()) continue;
        const auto* text = dynamic_cast<const Text*>(part.get());
        // A text stands for the node that holds it, usually the button to tap, whereas a picture
        // is returned itself.
        if (text && text->text() == what) return part->parent();
        const auto* sprite = dynamic_cast<const Sprite*>(part.get());
        if (sprite && sprite->picture().name == what) return part.get();
        if (Node* const found = find(part.get(), what)) return found;
    }
    return nullptr;
}

TemporaryFolder::TemporaryFolder() : path_((std::filesystem::temp_directory_path() / "test-XXXXXX").string()) {
    // mkdtemp replaces the six X in place, so path_ holds the real name afterwards.
    if (!mkdtemp(path_.data())) throw std::runtime_error("no temporary folder");
}

TemporaryFolder::~TemporaryFolder() { std::filesystem::remove_all(path_); }
