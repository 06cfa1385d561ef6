#include "foundation/effects/kitchen_nodes.h"

#include "engine/particles.h"
#include "foundation/effects/motions.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>

namespace {

constexpr int lasting = 101;
constexpr int staysShown = 1209;
constexpr int untouched = 12334;

bool canBeTaken(const MSSprite* slot) {
    return slot && slot->opacity() == 255 && !slot->getIsBusy() && slot->getIsItemReady() && !slot->getIsBurned();
}

void resetFood(MSSprite& food, bool resetPosition, bool stopActions) {
    if (food.tag() == untouched) return;
    if (food.tag() != staysShown) {
        if (stopActions) food.stopMotions();
        food.setVisible(food.tag() == lasting);
    }
    if (resetPosition) food.setPosition(0, 0);
    food.setActionStep(0);
    food.setScale(1);
}

bool staysDown(const Node& node) { return node.name() == "NoJump"; }

Motion highHop(float height) {
    return both(jump(height, 0.25f), squash({{0.8f, 1.2f, 0.125f}, {1.1f, 0.95f, 0.075f}, {1, 1, 0.05f}}));
}

}  // namespace

int getReadyItemIndex(const std::vector<MSSprite*>& slots, int preferred) {
    const int count = static_cast<int>(slots.size());
    if (preferred >= 0 && preferred < count && canBeTaken(slots[static_cast<std::size_t>(preferred)])) return preferred;
    const auto ready = std::find_if(slots.begin(), slots.end(), canBeTaken);
    return ready == slots.end() ? preferred : static_cast<int>(ready - slots.begin());
}

void resetNode(MSSprite* sprite, bool resetPosition, bool stopActions) {
    for (Node* child : sprite->childList()) {
        if (auto* food = dynamic_cast<MSSprite*>(child)) resetFood(*food, resetPosition, stopActions);
        if (auto* particles = dynamic_cast<Particles*>(child)) particles->stop();
    }
}

void JumpAllChild(Node* node, float step) {
    float delay = 0;
    for (Node* child : node->childList()) {
        if (child->moving()) continue;
        child->run(seq(wait(delay), jump(10, 0.1f)));
        delay += step;
    }
}

void JumpAllChildWithEffect(Node* node, float step, float duration, float height) {
    float delay = 0;
    for (Node* child : node->childList()) {
        if (staysDown(*child)) continue;
        child->stopMotions();
        child->setPosition(0, 0);
        child->run(seq(wait(delay), jump(height, duration)));
        delay += step;
    }
}

void JumpAllChildNew(Node* node, float step) {
    if (!node->moving() && !staysDown(*node)) node->run(highHop(20));
    float delay = 0.02f;
    for (Node* child : node->childList()) {
        if (child->moving() || staysDown(*child)) continue;
        child->run(seq(wait(delay), highHop(25)));
        if (child->name() != "ZeroDelay") delay += step;
    }
}

float getAdjustScale1(const Node* node, float length) {
    const float longer = std::max(node->size().width, node->size().height);
    return longer > 0 ? length / longer : 1;
}

void AdjustScale1(Node* node, float length) { node->setScale(getAdjustScale1(node, length)); }
