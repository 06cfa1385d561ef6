#pragma once

#include "engine/geometry.h"
#include "engine/motion.h"
#include "engine/touch.h"

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

class Canvas;
class Clip;
class Running;
class RunningList;

// Everything on the stage is a node in a tree: a screen, a station, a coin in flight. A node owns its children.
//
// Opacity and colour are a node's own and don't pass to its children; visibility, place, scale and rotation do.
class Node {
public:
    static constexpr int noTag = -1;

    Node();
    virtual ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    // Family. Children are in drawing order: by z, then by arrival.
    template <class T>
    T* add(std::unique_ptr<T> child, int z = 0, int tag = noTag) {
        T* added = child.get();
        if (tag != noTag) added->setTag(tag);
        addChild(std::move(child), z);
        return added;
    }
    // Leaves the tree at once; destroyed when the current step or touch is over, so a node may remove itself.
    void remove();
    void removeChildren();
    // Leaves the tree and stays alive in the caller's hands. Its motions and timers go on when it is added again.
    std::unique_ptr<Node> detach();
    Node* parent() const { return parent_; }
    const std::vector<std::unique_ptr<Node>>& children() const { return children_; }
    // A copy, for loops whose body may add or remove.
    std::vector<Node*> childList() const;
    Node* child(int tag) const;
    Node* child(std::string_view name) const;
    // The child with this tag or name if it is a T.
    template <class T, class Key>
    T* childAs(const Key& key) const {
        return dynamic_cast<T*>(child(key));
    }
    bool onStage() const { return stage_ != nullptr; }

    int tag() const { return tag_; }
    void setTag(int tag) { tag_ = tag; }
    const std::string& name() const { return name_; }
    void setName(std::string name) { name_ = std::move(name); }

    // Place in the parent.
    Vec2 position() const { return position_; }
    void setPosition(Vec2 position) { position_ = position; }
    void setPosition(float x, float y) { setPosition({x, y}); }
    float scaleX() const { return scaleX_; }
    float scaleY() const { return scaleY_; }
    float scale() const { return scaleX_; }
    void setScale(float scale) { setScale(scale, scale); }
    void setScale(float x, float y) {
        scaleX_ = x;
        scaleY_ = y;
    }
    float rotation() const { return rotation_; }  // degrees, clockwise
    void setRotation(float degrees) { rotation_ = degrees; }
    Vec2 skew() const { return skew_; }  // degrees
    void setSkew(Vec2 degrees) { skew_ = degrees; }
    // The point of the node, in parts of its size, that lies on its position and around which it turns and scales.
    Vec2 anchor() const { return anchor_; }
    void setAnchor(Vec2 anchor) { anchor_ = anchor; }
    // The position then means the lower left corner; turning and scaling still go around the anchor.
    bool ignoresAnchor() const { return ignoresAnchor_; }
    void setIgnoresAnchor(bool ignores) { ignoresAnchor_ = ignores; }
    Size size() const { return size_; }
    virtual void setSize(Size size) { size_ = size; }

    // Looks.
    bool visible() const { return visible_; }
    void setVisible(bool visible) { visible_ = visible; }
    int opacity() const { return opacity_; }
    void setOpacity(int opacity) { opacity_ = opacity; }
    Colour colour() const { return colour_; }
    virtual void setColour(Colour colour) { colour_ = colour; }
    int z() const { return z_; }
    void setZ(int);
    // A node with a global z is drawn after (above 0) or before (below 0) everything without one, wherever it hangs.
    float globalZ() const { return globalZ_; }
    void setGlobalZ(float);

    // Coordinates. (0, 0) of a node's own space is its lower left corner.
    Affine toParent() const;
    Affine toWorld() const;
    Vec2 worldPoint(Vec2 own) const { return toWorld().apply(own); }
    Vec2 ownPoint(Vec2 world) const { return toWorld().inverse().apply(world); }
    Vec2 worldPosition() const;  // where its position lies on the stage
    Rect box() const;            // the upright box around the node, in its parent's coordinates

    // Motions.
    void run(const Motion&);
    bool moving() const;  // runs any motion; a timer is none
    bool moving(int motionTag) const;
    void stopMotions();
    void stopMotion(int motionTag);

    // Timers. They stop with the node; the number they return cancels them.
    using Timer = unsigned;
    Timer after(float seconds, std::function<void()>);
    Timer every(float seconds, std::function<void()>, int times = -1);  // the first time after `seconds`
    void cancel(Timer);
    // Calls update() every frame.
    void updateEveryFrame(bool on = true);
    virtual void update(float /*seconds*/) {}

    // Touches and the back key. The reference stays valid as long as the node lives.
    TouchListener& listen(TouchListener);
    void stopListening();
    // The topmost listener hears of the key first; answering true ends it there.
    void onBackKey(std::function<bool()>);

    // Holds the motions, timers and touch listeners that exist in this node and below it now. What is added or started
    // later runs, even inside a held tree. Holding twice is the same as once.
    void holdTree();
    void releaseTree();

    // Draws the node itself, not its children, in its own coordinates.
    virtual void draw(Canvas&) {}

private:
    friend class Stage;
    friend class NodeRefBase;
    friend class NodesStay;
    friend class Running;

    static inline int withGlobalZ = 0;  // how many nodes have one

    struct Doings;  // what it runs and hears; most nodes do neither (engine/running.h)

    void addChild(std::unique_ptr<Node> child, int z);
    std::pair<int, unsigned> drawingOrder() const { return {z_, arrival_}; }
    void enterStage(RunningList&);
    void leaveStage();
    void setGone(bool);
    void setHeld(bool);
    Doings& doings();
    void start(std::shared_ptr<Running>);
    void stopRunning(const std::function<bool(const Running&)>& which);
    void stopAll();  // here and below
    virtual Clip* asClip() { return nullptr; }

    Node* parent_ = nullptr;
    int tag_ = noTag;
    std::string name_;
    Vec2 position_;
    float scaleX_ = 1;
    float scaleY_ = 1;
    float rotation_ = 0;
    Vec2 skew_;
    Vec2 anchor_;
    bool ignoresAnchor_ = false;
    Size size_;
    bool visible_ = true;
    int opacity_ = 255;
    Colour colour_;
    int z_ = 0;
    float globalZ_ = 0;
    unsigned arrival_ = 0;
    bool gone_ = false;  // left the tree for good
    std::vector<std::unique_ptr<Node>> children_;
    std::unique_ptr<Doings> doings_;
    RunningList* stage_ = nullptr;  // null when not on the stage
    std::shared_ptr<Node*> self_;   // what the NodeRefs share
};

// A full-screen node: as large as the stage, turning and scaling around its middle, placed by its lower left corner.
// Screens, popups and panels are layers.
class Layer : public Node {
public:
    Layer();
};

// What the stage shows: the root of a tree.
class Scene : public Layer {};

template <class Screen>
std::unique_ptr<Scene> sceneWith() {
    auto scene = std::make_unique<Scene>();
    scene->add(std::make_unique<Screen>());
    return scene;
}

// What all kinds of NodeRef share.
class NodeRefBase {
protected:
    NodeRefBase() = default;
    explicit NodeRefBase(Node*);
    Node* get() const { return alive_ ? *alive_ : nullptr; }

private:
    std::shared_ptr<Node*> alive_;
};

// Points to a node that somebody else owns, and to nothing once that node is destroyed or has left the tree for good.
// For callbacks that outlive the moment: capture a NodeRef, not a bare pointer.
template <class T = Node>
class NodeRef : NodeRefBase {
public:
    NodeRef() = default;
    NodeRef(T* node) : NodeRefBase(node) {}

    T* get() const { return static_cast<T*>(NodeRefBase::get()); }
    T* operator->() const { return get(); }
    explicit operator bool() const { return get() != nullptr; }
};
