#include "robot/eyes.h"

#include "engine/engine.h"
#include "engine/sprite.h"
#include "engine/text.h"

namespace {
constexpr float frame = 1.0f / 60;

bool onScreen(const Node& node) {
    const Size screen = stage().size();
    const Vec2 at = node.worldPoint({node.size().width / 2, node.size().height / 2});
    return Rect{{0, 0}, screen}.contains(at);
}

template <class Fits>
Node* frontmost(Node& node, const Fits& fits) {
    if (!node.visible() || node.scaleX() == 0 || node.scaleY() == 0) return nullptr;
    const std::vector<Node*> children = node.childList();
    for (auto child = children.rbegin(); child != children.rend(); ++child) {
        if (Node* const found = frontmost(**child, fits)) return found;
    }
    return node.opacity() > 0 && fits(node) && onScreen(node) ? &node : nullptr;
}
}  // namespace

Node* seeText(const std::string& text) {
    return frontmost(*stage().scene(), [&text](const Node& node) {
        const auto* const label = dynamic_cast<const Text*>(&node);
        return label && label->text() == text;
    });
}

Node* seePicture(const std::string& picture) {
    return frontmost(*stage().scene(), [&picture](const Node& node) {
        const auto* const sprite = dynamic_cast<const Sprite*>(&node);
        const auto* const frameOf = dynamic_cast<const NineSlice*>(&node);
        return (sprite && sprite->picture().name == picture) || (frameOf && frameOf->picture().name == picture);
    });
}

void tapAt(Vec2 at) {
    stage().touchBegan(0, at);
    stage().touchEnded(0, at);
}

void tapOn(const Node& node) { tapAt(node.worldPoint({node.size().width / 2, node.size().height / 2})); }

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
    for (float passed = 0; passed < most; passed += frame) {
        if (done()) return true;
        stage().step(frame);
    }
    return done();
}
