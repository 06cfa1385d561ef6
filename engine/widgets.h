#pragma once

#include "engine/node.h"
#include "engine/sprite.h"

#include <functional>
#include <utility>
#include <vector>

// Shrinks a little while it is pressed, and answers when the finger leaves it inside. Not when it was dragged along
// with the ScrollView that it lies in.
class Button : public Sprite {
public:
    Button(const Picture&, std::function<void()> pressed);
    void setEnabled(bool);

private:
    bool begin(const Touch&);
    void end(const Touch&);
    void letGo();

    std::function<void()> pressed_;
    TouchListener* listener_ = nullptr;
    int fingers_ = 0;  // that rest on it
    Vec2 scaleBefore_{1, 1};
};

// A window onto something larger, moved by a finger; it glides on a little and springs back from its ends. Put the
// content into content(). What lies there still hears taps, and should not swallow them.
class ScrollView : public Node {
public:
    enum class Direction { Across, Upright, Both };

    ScrollView(Size window, Size content, Direction);

    Node* content() const { return content_; }
    void setContentSize(Size);
    // (0, 0) shows the lower left corner of the content.
    void scrollTo(Vec2 offset, float seconds = 0);
    Vec2 offset() const { return content_->position() * -1; }
    bool dragging() const { return dragging_; }
    void setEnabled(bool enabled) { listener_->enabled = enabled; }  // for fingers
    // Fingers so near its left edge are left to what lies behind.
    void setDeafEdge(float width) { deafEdge_ = width; }
    bool hears(Vec2 onStage) const;  // a finger there
    void stopDeadAtEnds() { bounces_ = false; }
    // The wheel of a mouse: upwards or to the left shows what comes before.
    void turnWheel(Vec2 notches);
    // The one under a pointer on the stage, of those that hang below the node. Null when there is none.
    static ScrollView* under(Vec2 onStage, const Node& below);

    void update(float seconds) override;

private:
    bool begin(const Touch&);
    void drag(const Touch&);
    void end();
    void shift(Vec2 way);
    Vec2 withinEnds(Vec2 offset) const;

    Node* content_ = nullptr;
    Direction direction_;
    TouchListener* listener_ = nullptr;
    float deafEdge_ = 0;
    bool bounces_ = true;
    bool touched_ = false;
    bool dragging_ = false;
    std::vector<std::pair<float, Vec2>> lately_;  // when the finger has moved, and how far: it lets go at that speed
    Vec2 speed_;
};
