#pragma once

#include "engine/node.h"
#include "foundation/windows/labels.h"

#include <functional>
#include <map>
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
    bool clicks = true;
};
inline constexpr TapPace atOnce{0, 0.25f};   // for switches and tabs
inline constexpr TapPace brisk{0.2f, 0.3f};  // for a window that stays, and whose buttons are tapped again and again

struct ButtonLook {
    Size size{220, 80};
    float letters = 45;
    std::string font = fonts::button;
    std::optional<Colour> outline;  // without one, what suits the picture
    TapPace pace;
};

// How a window asks for diamonds.
struct Checkout {
    std::string shortText = "You do not have enough diamond.";  // without one, the shop opens at once
    int shopTab = 0;
    bool fliesSlowly = false;
};

// The look of a button, anywhere. A window or a list makes it answer.
SC9Sprite* createButton(Node* parent, const std::string& picture, Vec2 at, const std::string& caption,
                        const ButtonLook& = {});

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
    using Reaction = std::function<void()>;

    Window();

    static Window* around(const Node&);  // the one that the node is a part of, or null
    static Window* frontmost();          // of those on the stage, or null

    void close();
    // Heard once the window has left by itself, by everybody who asked, in that order. By then it is gone: a reaction
    // must not touch the window or its parts.
    void onClosed(Reaction heard) { closed_.push_back(std::move(heard)); }
    // It is coming, going or answering a tap, and takes no other.
    bool busy() const { return !entered_ || closing_ || root_->moving(); }
    // Whether a finger that comes down now may press something when it is lifted.
    bool takesFinger() const { return !busy() || pauses_; }

    // Makes a button of anything in the window. While a tutorial points at something, only that answers.
    void onTap(Node*, Reaction, TapPace = {});
    // A disabled button is dimmed and deaf.
    void enable(Node* button, bool on);
    // Only deaf, like the tab of a page that is open.
    void setDeaf(const Node* button, bool deaf);
    // Answers a tap that the window doesn't see itself, like one on a button in a scrolling list. The reaction is
    // dropped if by then the button is gone or the window closes.
    void answer(Node* tapped, const Reaction&, TapPace = {});
    // Taps count again after these seconds.
    void ignoreTaps(float seconds);

    // Whether the player has so many diamonds. If not, they are told and offered the shop.
    bool canPay(int price, const Checkout& = {});
    // The same, and takes the diamonds, which fly to the button. Keep a OneFlush around this and what is bought.
    bool payDiamonds(int price, Node* button, const Checkout& = {});
    // Shows the video whose end sets the flag `tag`, and awaits it. One that ended too late for an earlier window
    // counts instead of a new one.
    void watchVideo(const std::string& tag, Reaction reward);
    // As soon as the flag is set and the window can act, the flag is cleared and the reward given: once, in one flush.
    void awaitVideo(const std::string& tag, Reaction reward);
    void forgetVideo(const std::string& tag) { videos_.erase(tag); }
    bool awaitsVideo() const { return !videos_.empty(); }

protected:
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
    // The player's coins and diamonds, where this window changes them. They take the place of those behind it.
    NEW_CDPanel* counters(Vec2 coinsAt, Vec2 diamondsAt);
    void countersInCorner(float fromLeft = 85);  // one above the other, at the upper left of the screen

    // Instead of the close button; nullptr for a window that the back key can't leave.
    void backKeyPresses(Node* button) { backButton_ = button; }

    // A page that a tap on `tab` opens; the first one is open at the start. `mark` shows on the tab whether it is.
    using Mark = std::function<void(bool open)>;
    Node* page(Node* tab, Mark = {});
    void openPage(int index);  // in the order in which they were added
    int openedPage() const { return openedPage_; }

    // How the window comes and goes. leave() returns the seconds that it takes.
    virtual void enter();
    virtual float leave();
    // For an enter() that brings in one part after the other, in drawing order.
    void enterPartByPart(void (*comeIn)(Node* part, float delay));
    // For an enter() in which the frame unfolds upwards, and all else is there when it has.
    void enterUnfolding();
    // For an enter() without any show.
    void enterAtOnce();
    // For a leave() without any show.
    float vanish();

    // A window over this one closes, in which the player may have bought something.
    virtual void uncovered() {}

    // Carries all parts; while it moves, taps are ignored.
    Node* root() const { return root_; }
    Node* dimmer() const { return dimmer_; }

    static constexpr Vec2 middle{568, 320};

private:
    struct Tappable {
        NodeRef<> node;
        Reaction reaction;
        TapPace pace;
        bool deaf = false;
    };
    struct Page {
        Node* content;
        Mark mark;
    };

    void open();
    Node* buttonAt(Vec2 point) const;
    void press(const Node* button);
    void takeVideoReward();

    Node* dimmer_;
    Node* root_;
    Node* frame_ = nullptr;
    NodeRef<NEW_CDPanel> counters_;
    std::vector<Tappable> tappables_;
    std::vector<Page> pages_;
    int openedPage_ = -1;
    NodeRef<> backButton_;
    std::vector<Reaction> closed_;
    std::map<std::string, Reaction> videos_;  // the rewards that are awaited, by flag
    Timer videoWatch_ = 0;
    bool entered_ = false;
    bool closing_ = false;
    bool pauses_ = false;  // after an answer: a quick finger may come down by now, if it isn't lifted before the end
};
