#pragma once

#include "engine/node.h"
#include "engine/sprite.h"
#include "engine/text.h"

#include <functional>
#include <string>

// Shrinks a little while it is pressed, and answers when the finger leaves it inside.
class Button : public Sprite {
public:
    Button(const Picture&, std::function<void()> pressed);
    void setEnabled(bool);

private:
    std::function<void()> pressed_;
    bool enabled_ = true;
};

// A window onto something larger, moved by a finger. Put the content into content().
class ScrollView : public Node {
public:
    enum class Direction { Across, Upright, Both };

    ScrollView(Size window, Size content, Direction);

    Node* content() const { return content_; }
    void setContentSize(Size);
    // (0, 0) shows the lower left corner of the content.
    void scrollTo(Vec2 offset, float seconds = 0);
    Vec2 offset() const;
    bool dragging() const { return dragging_; }

private:
    Node* content_ = nullptr;
    Direction direction_;
    Size contentSize_;
    bool dragging_ = false;
};

// A line of text that the player can write in.
class EditBox : public Node {
public:
    EditBox(Size, const Picture& frame, const std::string& font, float points);

    const std::string& text() const { return text_; }
    void setText(const std::string&);
    void setPlaceholder(const std::string&);
    void setMostLetters(int);
    void onChange(std::function<void(const std::string&)>);
    void onDone(std::function<void(const std::string&)>);

private:
    std::string text_;
};

// A knob on a bar, from 0 to 1.
class Slider : public Node {
public:
    Slider(const Picture& bar, const Picture& fill, const Picture& knob, std::function<void(float)> moved);

    float value() const { return value_; }
    void setValue(float);

private:
    float value_ = 0;
    std::function<void(float)> moved_;
};
