#include "engine/canvas.h"
#include "engine/clip.h"
#include "engine/solid.h"
#include "engine/stage_state.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace {

// Looks whether a node covers the whole stage with a picture that hides all behind it.
class CoverSeeker : public Canvas {
public:
    CoverSeeker(Canvas& canvas, Size stage) : canvas_(canvas), stage_(stage) {}

    bool isCover(Node& node, const Affine& place) {
        found_ = false;
        setPlace(place);
        if (fills({{0, 0}, node.size()})) node.draw(*this);
        return found_;
    }

    void picture(const Picture& picture, Rect where, Colour colour, Blend blend, bool, bool) override {
        found_ |= colour.a == 255 && blend == Blend::Normal && fills(where) && canvas_.isSolid(picture);
    }
    void triangles(Texture*, std::span<const Corner>, Blend) override {}
    void beginClip() override {}
    void clipContent(float, bool) override {}
    void endClip() override {}

private:
    bool fills(const Rect& box) const {
        constexpr float rounding = 0.1f;
        if (place().b != 0 || place().c != 0) return false;
        const Vec2 one = place().apply(box.origin), other = place().apply({box.maxX(), box.maxY()});
        return std::min(one.x, other.x) < rounding && std::min(one.y, other.y) < rounding &&
               std::max(one.x, other.x) > stage_.width - rounding &&
               std::max(one.y, other.y) > stage_.height - rounding;
    }

    Canvas& canvas_;
    Size stage_;
    bool found_ = false;
};

}  // namespace

// Draws a tree of nodes in its order.
class Stage::Painter {
public:
    Painter(Canvas& canvas, Size stage) : canvas_(canvas), covers_(canvas, stage) {}

    // A node and all below it. Those with a global z come before or after the others; inside a clip they stay in it.
    void paintTree(Node& root, const Affine& place) {
        std::vector<Placed> nodes;
        forTree(root, place, [&](Node& node, const Affine& at) { nodes.push_back({&node, at}); });
        if (Node::withGlobalZ > 0) {
            std::ranges::stable_sort(nodes, {}, [](const Placed& one) { return one.node->globalZ(); });
        }
        // A screen that another one covers isn't painted. What hangs beside the cover is: the next screen's rehearsal.
        const auto isCover = [this](const Placed& one) { return covers_.isCover(*one.node, one.place); };
        const auto cover = std::find_if(nodes.rbegin(), nodes.rend(), isCover);
        const auto inSight = cover == nodes.rend() ? nodes.begin() : cover.base() - 1;
        for (auto one = nodes.begin(); one != nodes.end(); ++one) {
            if (one >= inSight || one->node->parent() == inSight->node->parent()) paint(*one->node, one->place);
        }
    }

private:
    struct Placed {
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
    CoverSeeker covers_;
};

void Stage::draw(Canvas& canvas) {
    Scene* const shown = scene();
    if (shown && shown->visible()) Painter(canvas, size()).paintTree(*shown, shown->toParent());
    if (!state_->fade) return;

    Colour colour = state_->fade->through;
    colour.a = static_cast<std::uint8_t>(std::lround(static_cast<float>(colour.a) * state_->fade->cover()));
    canvas.setPlace({});
    fillBox(canvas, {{0, 0}, size()}, colour);
}
