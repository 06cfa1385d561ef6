/*
 * Lets the robot see and touch the game through the stage alone. The searches walk the scene tree
 * with a test for text, picture or identity, the taps turn a found node into a touch at its
 * middle, and the watch functions step the game, which stands still between them.
 */
#include "robot/eyes.h"

#include "engine/engine.h"
#include "engine/sprite.h"
#include "engine/text.h"
#include "foundation/windows/taps.h"
#include "trucks/kitchen/station.h"

#include <ranges>

namespace {
constexpr float frame = 1.0f / 60;

Node* seeOnScreen(const Look& fits) {
    // A node counts as on screen when its middle is, because that is where tapOn would touch it.
    const Rect screen{{0, 0}, stage().size()};
    return seeOn(*stage().scene(),
                 [&](const Node& node) { return fits(node) && screen.contains(middleOnStage(node)); });
}
}  // namespace

Node* seeOn(Node& part, const Look& fits) {
    // A hidden or flattened node hides its whole subtree, so its children aren't searched.
    if (!part.visible() || part.scaleX() == 0 || part.scaleY() == 0) return nullptr;
    // Later children are drawn on top, and children over their parent, so going backwards and
    // asking the part itself last finds the frontmost match.
    for (const auto& child : part.children() | std::views::reverse) {
        if (Node* const found = seeOn(*child, fits)) return found;
    }
    return fits(part) ? &part : nullptr;
}

std::string textOf(const Node& node) {
    const auto* const label = dynamic_cast<const Text*>(&node);
    return label && node.opacity() > 0 ? label->text() : "";
}

std::string pictureOf(const Node& node) {
    if (node.opacity() == 0) return "";
    if (const auto* const sprite = dynamic_cast<const Sprite*>(&node)) return sprite->picture().name;
    const auto* const frameOf = dynamic_cast<const NineSlice*>(&node);
    return frameOf ? frameOf->picture().name : "";
}

Node* seeText(const std::string& text) {
    return seeOnScreen([&text](const Node& node) { return textOf(node) == text; });
}

Node* seePicture(const std::string& picture) {
    return seeOnScreen([&picture](const Node& node) { return pictureOf(node) == picture; });
}

Node* seeIdentity(int identity) {
    return seeOnScreen([identity](const Node& node) { return identityOf(node) == identity; });
}

Vec2 middleOnStage(const Node& node) { return node.worldPoint({node.size().width / 2, node.size().height / 2}); }

void tapAt(Vec2 at) {
    stage().touchBegan(0, at);
    stage().touchEnded(0, at);
}

void tapOn(const Node& node) { tapAt(middleOnStage(node)); }
// A station is touched at the centre of its touch area, which needn't be the middle of its node.
void tapOn(const Station& station) { tapAt(station.touchArea().centre()); }

bool tapText(const std::string& text) {
    const Node* const found = seeText(text);
    if (found) tapOn(*found);
    return found;
}

bool tapPicture(const std::string& picture) {
    const Node* const found = seePicture(picture);
    if (found) tapOn(*found);
    return found;
}

void watch(float seconds) {
    watchUntil([] { return false; }, seconds);
}

bool watchUntil(const std::function<bool()>& done, float most) {
    // Time passes in whole frames, so 0.24 seconds take 15 steps.
    for (float passed = 0; passed < most; passed += frame) {
        if (done()) return true;
        stage().step(frame);
    }
    // Asked once more, since the last step may have brought it about; with no time at all, this is
    // the only check.
    return done();
}
