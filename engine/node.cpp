/*
 * Keeps the node tree in order and works out where its nodes lie. Children stay sorted by z and
 * arrival; addChild, detach and setZ rely on that order and keep it. When a subtree joins or
 * leaves, enterStage and leaveStage pass the stage pointer down, while setGone passes down the
 * mark that cuts off NodeRefs. toParent builds a node's transform, and the other coordinate
 * methods build on it.
 */
#include "engine/node.h"

#include "engine/running.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace {

float radians(float degrees) { return degrees * std::numbers::pi_v<float> / 180; }

}  // namespace

Node::Node() = default;

Node::~Node() {
    setGlobalZ(0);
    // NodeRefs share this cell and may outlive the node, so it has to read null from here on.
    if (self_) *self_ = nullptr;
    if (!doings_) return;
    stopRunning([](const Running&) { return true; });
    for (const auto& listening : doings_->listening) listening->node = nullptr;
}

void Node::addChild(std::unique_ptr<Node> child, int z) {
    static unsigned arrivals = 0;
    child->parent_ = this;
    child->z_ = z;
    child->arrival_ = ++arrivals;
    if (gone_) child->setGone(true);
    Node& added = *child;
    // upper_bound puts a newcomer behind its equals: among z values 0, 0, 5, a new 0 goes to index
    // 2.
    const auto place = std::ranges::upper_bound(children_, z, {}, [](const auto& other) { return other->z_; });
    children_.insert(place, std::move(child));
    if (stage_) added.enterStage(*stage_);
}

void Node::remove() {
    if (parent_) NodesStay::letGo(detach());
}

void Node::removeChildren() {
    const NodesStay stay;
    while (!children_.empty()) children_.back()->remove();
}

std::unique_ptr<Node> Node::detach() {
    if (!parent_) return nullptr;
    auto& siblings = parent_->children_;
    // The binary search finds exactly this node, because siblings differ in their arrival numbers.
    const auto place =
        std::ranges::lower_bound(siblings, drawingOrder(), {}, [](const auto& one) { return one->drawingOrder(); });
    std::unique_ptr<Node> self = std::move(*place);
    siblings.erase(place);
    parent_ = nullptr;
    if (stage_) leaveStage();
    if (gone_) setGone(false);
    return self;
}

std::vector<Node*> Node::childList() const {
    std::vector<Node*> list;
    list.reserve(children_.size());
    for (const auto& one : children_) list.push_back(one.get());
    return list;
}

Node* Node::child(int tag) const {
    const auto found = std::ranges::find(children_, tag, [](const auto& one) { return one->tag_; });
    return found == children_.end() ? nullptr : found->get();
}

Node* Node::child(std::string_view name) const {
    const auto found =
        std::ranges::find(children_, name, [](const auto& one) -> std::string_view { return one->name_; });
    return found == children_.end() ? nullptr : found->get();
}

void Node::setZ(int z) {
    // exchange stores the new z even when there is no parent whose children need sorting.
    if (z == std::exchange(z_, z) || !parent_) return;
    std::ranges::sort(parent_->children_, {}, [](const auto& one) { return one->drawingOrder(); });
}

void Node::setGlobalZ(float z) {
    // Adds 1 when z goes from 0 to 2, nothing from 2 to 5, and takes 1 away from 5 to 0.
    withGlobalZ += (z != 0) - (globalZ_ != 0);
    globalZ_ = z;
}

void Node::enterStage(RunningList& stage) {
    stage_ = &stage;
    if (doings_) {
        for (const auto& running : doings_->running) stage.add(running);
    }
    for (const auto& one : children_) one->enterStage(stage);
}

void Node::leaveStage() {
    stage_ = nullptr;
    for (const auto& one : children_) one->leaveStage();
}

void Node::setGone(bool gone) {
    gone_ = gone;
    // The cell is emptied and dropped, so old NodeRefs stay null even if the node is added again
    // later.
    if (self_) *std::exchange(self_, nullptr) = nullptr;
    for (const auto& one : children_) one->setGone(gone);
}

Affine Node::toParent() const {
    const Vec2 pivot{anchor_.x * size_.width, anchor_.y * size_.height};
    const Vec2 at = ignoresAnchor_ ? position_ + pivot : position_;
    Affine turned{scaleX_, 0, 0, scaleY_, 0, 0};
    if (rotation_ != 0) {
        const float sine = std::sin(radians(rotation_));
        const float cosine = std::cos(radians(rotation_));
        turned = {cosine * scaleX_, -sine * scaleX_, sine * scaleY_, cosine * scaleY_, 0, 0};
    }
    if (skew_ != Vec2{}) turned = turned * Affine{1, std::tan(radians(skew_.y)), std::tan(radians(skew_.x)), 1, 0, 0};
    // turned has no shift yet, so this makes the pivot land on at. Size 100 x 50, anchor (0.5,
    // 0.5), scale 2 and position (200, 100) give pivot (50, 25), scaled (100, 50), so origin (100,
    // 50).
    const Vec2 origin = at - turned.apply(pivot);
    turned.tx = origin.x;
    turned.ty = origin.y;
    return turned;
}

Affine Node::toWorld() const {
    Affine world = toParent();
    // Each parent multiplies from the left, so the node's own transform applies first.
    for (const Node* above = parent_; above; above = above->parent_) world = above->toParent() * world;
    return world;
}

Vec2 Node::worldPosition() const { return parent_ ? parent_->worldPoint(position_) : position_; }

Rect Node::box() const { return toParent().box(size_); }

NodeRefBase::NodeRefBase(Node* node) {
    if (!node || node->gone_) return;
    if (!node->self_) node->self_ = std::make_shared<Node*>(node);
    alive_ = node->self_;
}
