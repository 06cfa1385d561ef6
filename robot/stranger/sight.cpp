/*
 * Walks the tree of nodes from a given one down and lists what shows on the stage, with the place
 * to tap. Descriptions are made from that same list.
 */
#include "robot/stranger/sight.h"

#include "foundation/windows/window.h"
#include "robot/eyes.h"

namespace {
void collect(const Node& node, const Affine& parentsPlace, std::vector<Thing>& things) {
    // Leaves out the children too. A node that merely has no size or opacity is passed over below,
    // but its children are still visited.
    if (!node.visible() || node.scaleX() == 0 || node.scaleY() == 0) return;
    const Affine place = parentsPlace * node.toParent();
    const Vec2 middle = place.apply({node.size().width / 2, node.size().height / 2});
    if (node.size().width > 0 && node.opacity() > 0 && Rect{{0, 0}, stage().size()}.contains(middle))
        things.push_back({&node, middle});
    for (const auto& child : node.children()) collect(*child, place, things);
}
}  // namespace

std::vector<Thing> thingsInSight(const Node& below) {
    std::vector<Thing> things;
    // Starts from the parent's place, because collect() applies the node's own.
    collect(below, below.parent() ? below.parent()->toWorld() : Affine{}, things);
    return things;
}

std::string lookOf(const Thing& thing) { return pictureOf(*thing.node) + textOf(*thing.node); }

const Node& whatIsInFront() {
    if (const Window* const window = Window::frontmost()) return *window;
    return *stage().scene();
}

std::string describeScreen() {
    std::string all;
    for (const Thing& thing : thingsInSight(whatIsInFront())) {
        if (!lookOf(thing).empty()) all += " | " + lookOf(thing);
    }
    return all;
}
