#pragma once

#include "engine/node.h"
#include "engine/pictures.h"

#include <functional>
#include <string>

class Text;

// A line of text that the player can write in. A tap gives it the keyboard, a tap elsewhere takes it away, and
// so does hiding it.
class EditBox : public Node {
public:
    EditBox(Size, const Picture& frame, const std::string& font, float points);
    ~EditBox() override;

    const std::string& text() const { return text_; }
    void setText(const std::string&);
    void setPlaceholder(const std::string&);
    void setMostLetters(int most) { mostLetters_ = most; }
    void onChange(std::function<void(const std::string&)> heard) { changed_ = std::move(heard); }
    void onDone(std::function<void(const std::string&)> heard) { done_ = std::move(heard); }
    void setColour(Colour) override;  // of the letters

    // The one that has the keyboard, or null.
    static EditBox* focused();
    void focus();
    void textTyped(const std::string&);
    void backspace();
    void finish();  // the player is done: the enter key, or a tap elsewhere

    void update(float seconds) override;
    void draw(Canvas&) override;

private:
    void change(const std::u32string&);
    void showText();

    std::string text_;
    std::string placeholder_;
    int mostLetters_ = 0;  // 0: as many as you like
    Text* shown_ = nullptr;
    std::function<void(const std::string&)> changed_;
    std::function<void(const std::string&)> done_;
};
