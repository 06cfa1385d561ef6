/*
 * Finds things on the stage by text, picture or class name and taps them as a finger would. The
 * overloads of press() narrow a search down to one node, and press(Node*) does the rest: drag,
 * tap, watch. A search that finds nothing hands on null, which becomes false.
 */
#include "robot/life/hands.h"

#include "engine/engine.h"
#include "engine/widgets.h"

#include <cxxabi.h>

#include <algorithm>
#include <cstdlib>
#include <memory>

namespace {

constexpr float watching = 1.5f;  // seconds after a tap; a video is over by then

const ScrollView* listAround(const Node& node) {
    for (const Node* above = node.parent(); above; above = above->parent()) {
        if (const auto* const list = dynamic_cast<const ScrollView*>(above)) return list;
    }
    return nullptr;
}

// The finger rests before it lifts, so that nothing glides on.
void drag(Vec2 from, Vec2 way) {
    stage().touchBegan(0, from);
    stage().touchMoved(0, from + way);
    watch(0.3f);
    stage().touchEnded(0, from + way);
    watch(0.3f);
}

void dragIntoSight(const NodeRef<>& thing) {
    // Ends the loop when a list can't scroll far enough to bring the thing within reach.
    constexpr int mostDrags = 40;
    constexpr float edge = 20;
    for (int drags = 0; drags < mostDrags && thing; ++drags) {
        const ScrollView* const list = listAround(*thing.get());
        if (!list) return;
        const Rect shown = list->toWorld().box(list->size());
        const Vec2 reach{shown.size.width / 2 - edge, shown.size.height / 2 - edge};
        const Vec2 way = shown.centre() - middleOnStage(*thing.get());
        // A list 400 wide has a reach of 180. If it follows the finger, a thing 500 off takes two
        // strokes of 180; the 140 left then need no clamping, so it is in sight and the loop ends.
        const Vec2 stroke{std::clamp(way.x, -reach.x, reach.x), std::clamp(way.y, -reach.y, reach.y)};
        if (stroke == way) return;
        drag(shown.centre(), stroke);
    }
}

}  // namespace

bool press(Node* found) {
    if (!found) return false;
    // Dragging lets the game run, which may remove the thing. The reference then tests false and
    // the tap is left out.
    const NodeRef<> thing(found);
    dragIntoSight(thing);
    if (thing) tapOn(*thing.get());
    watch(watching);
    return true;
}

bool press(Node& on, const std::string& what) {
    return press(seeOn(on, [&what](const Node& node) { return textOf(node) == what || pictureOf(node) == what; }));
}

bool pressAny(Node& on, std::initializer_list<const char*> wanted) {
    return std::ranges::any_of(wanted, [&on](const char* what) { return press(on, what); });
}

bool pressCross(Node& on) {
    return press(seeOn(on, [](const Node& node) { return pictureOf(node).find("Close") != std::string::npos; }));
}

std::string nameOf(const Node& node) {
    // The demangled name is allocated with malloc, so it has to go back through free.
    const std::unique_ptr<char, void (*)(void*)> name(
        abi::__cxa_demangle(typeid(node).name(), nullptr, nullptr, nullptr), std::free);
    return name.get();
}

Node* seeA(const std::string& name, Node& on) {
    return seeOn(on, [&name](const Node& node) { return nameOf(node) == name; });
}
