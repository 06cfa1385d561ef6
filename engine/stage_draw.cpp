#include "engine/canvas.h"
#include "engine/clip.h"
#include "engine/solid.h"
#include "engine/stage_state.h"

#include <algorithm>
#include <cmath>
#include <vector>

// Draws a tree of nodes in its order.
class Stage::Painter {
public:
    explicit Painter(Canvas& canvas) : canvas_(canvas) {}

    // A node and all below it. Those with a global z come before or after the others; inside a clip they stay in it.
    void paintTree(Node& root, const Affine& place) {
        const auto paintPlain = [this](Node& node, const Affine& at) {
            if (node.globalZ() == 0) paint(node, at);
        };
        if (Node::withGlobalZ == 0) return forTree(root, place, paintPlain);

        std::vector<Lifted> lifted;
        forTree(root, place, [&](Node& node, const Affine& at) {
            if (node.globalZ() != 0) lifted.push_back({&node, at});
        });
        const auto z = [](const Lifted& one) { return one.node->globalZ(); };
        std::ranges::stable_sort(lifted, {}, z);
        const auto above = std::ranges::upper_bound(lifted, 0, {}, z);
        for (auto one = lifted.begin(); one != above; ++one) paint(*one->node, one->place);
        forTree(root, place, paintPlain);
        for (auto one = above; one != lifted.end(); ++one) paint(*one->node, one->place);
    }

private:
    struct Lifted {
        Node* node;
        Affine place;
    };

    // Calls `what` for every visible node, in drawing order. A clip inside the tree is one node with all that it shows.
    template <class What>
    static void forTree(Node& node, const Affine& place, const What& what) {
        const Clip* clip = node.asClip();
        const auto& children = node.children();
        auto child = children.begin();
        const auto pass = [&] {
            Node& next = **child++;
            if (!next.visible() || (clip && &next == clip->stencil())) return;
            const Affine at = place * next.toParent();
            if (next.asClip()) {
                what(next, at);
            } else {
                forTree(next, at, what);
            }
        };
        while (child != children.end() && (*child)->z() < 0) pass();
        if (!clip) what(node, place);
        while (child != children.end()) pass();
    }

    void paint(Node& node, const Affine& place) {
        if (Clip* clip = node.asClip()) return paintClip(*clip, place);
        canvas_.setPlace(place);
        node.draw(canvas_);
    }

    void paintClip(Clip& clip, const Affine& place) {
        canvas_.beginClip();
        if (Node* stencil = clip.stencil()) paintTree(*stencil, place * stencil->toParent());
        canvas_.clipContent(clip.alphaThreshold(), clip.inverted());
        paintTree(clip, place);
        canvas_.endClip();
    }

    Canvas& canvas_;
};

void Stage::draw(Canvas& canvas) {
    if (Scene* shown = scene(); shown && shown->visible()) Painter(canvas).paintTree(*shown, shown->toParent());
    if (!state_->fade) return;

    Colour colour = state_->fade->through;
    colour.a = static_cast<std::uint8_t>(std::lround(static_cast<float>(colour.a) * state_->fade->cover()));
    canvas.setPlace({});
    fillBox(canvas, {{0, 0}, size()}, colour);
}
