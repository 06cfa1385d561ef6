#pragma once

#include "engine/node.h"
#include "foundation/windows/labels.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

class MSSprite;
class NEW_CDPanel;
class SC9Sprite;

// After a tap, its reaction comes `before` seconds later, and the next tap counts `after` seconds after that.
struct TapPace {
    float before = 0.2f;
    float after = 1;
};
inline constexpr TapPace atOnce{0, 0.25f};  // for switches and tabs

struct ButtonLook {
    Size size{220, 80};
    float letters = 45;
    std::string font = fonts::button;
    std::optional<Colour> outline;  // without one, what suits the picture
    TapPace pace;
};

// A framed popup, as nearly every screen is one: it jumps in over a dimmed game, keeps all touches to itself, answers
// each button once with a click and a pulse, and leaves again. A window only states its parts and what its buttons do:
//
//     ExitScreen::ExitScreen() {
//         frame("Sc9Pop_BG.png", {531, 350});
//         title("Exit");
//         text("Really want to quit?", {568, 355}, {.box = {425, 165}});
//         button("Sc9Pop_GreenBTN.png", {568, 222}, "Yes", [this] { quit(); });
//         closeButton({810, 463});
//     }
//
// Places are those of the 1136 x 640 layout, which the window puts in the middle of any screen, whatever it is added
// to. The screen then reaches WidthAdjust further to the sides, and HeightAdjust / 2 further up and down.
class Window : public Layer {
public:
    Window();

    void close();
    // Heard once the window has left by itself.
    void onClosed(std::function<void()> heard) { closed_ = std::move(heard); }

protected:
    using Reaction = std::function<void()>;

    // Parts. The window keeps them; what changes later can be kept as a pointer.
    SC9Sprite* frame(const std::string& picture, Size, Vec2 at = middle);
    Text* title(const std::string&, const TextLook& look = titleLook);  // on the upper edge of the frame
    Text* text(const std::string&, Vec2 at, const TextLook&);
    MSSprite* picture(const std::string& name, Vec2 at, int z = 0);
    SC9Sprite* panel(const std::string& picture, Vec2 at, Size);
    SC9Sprite* button(const std::string& picture, Vec2 at, const std::string& caption, Reaction,
                      const ButtonLook& = {});
    // The back key presses it too.
    MSSprite* closeButton(Vec2 at, const std::string& picture = "NWRateClose.png");
    // The player's coins and diamonds, where this window changes them.
    NEW_CDPanel* counters(Vec2 coinsAt, Vec2 diamondsAt);

    // Makes a button of anything.
    void onTap(Node*, Reaction, TapPace = {});
    // A disabled button is dimmed and deaf.
    void enable(Node* button, bool on);
    // Instead of the close button; nullptr for a window that the back key can't leave.
    void backKeyPresses(Node* button) { backButton_ = button; }
    // Answers a tap that the window doesn't see itself, like one on a button in a scrolling list.
    void answer(Node* tapped, const Reaction&, TapPace = {});
    // Taps count again after these seconds.
    void ignoreTaps(float seconds);

    // A page that a tap on `tab` opens; the first one is open at the start. `mark` shows on the tab whether it is.
    Node* page(Node* tab, std::function<void(bool open)> mark = {});

    // How the window comes and goes. leave() returns the seconds that it takes.
    virtual void enter();
    virtual float leave();
    // For an enter() that brings in one part after the other, in drawing order.
    void enterPartByPart(void (*comeIn)(Node* part, float delay));

    // Carries all parts; while it moves, taps are ignored.
    Node* root() const { return root_; }
    Node* dimmer() const { return dimmer_; }

    static constexpr Vec2 middle{568, 320};

private:
    struct Tappable {
        NodeRef<> node;
        Reaction reaction;
        TapPace pace;
        bool enabled = true;
    };
    struct Page {
        Node* content;
        std::function<void(bool)> mark;
    };

    void open();
    void openPage(int index);
    Node* buttonAt(Vec2 point) const;
    void press(const Node* button);
    bool busy() const { return !entered_ || closing_ || root_->moving(); }

    Node* dimmer_;
    Node* root_;
    Node* frame_ = nullptr;
    std::vector<Tappable> tappables_;
    std::vector<Page> pages_;
    NodeRef<> backButton_;
    std::function<void()> closed_;
    bool entered_ = false;
    bool closing_ = false;
};
