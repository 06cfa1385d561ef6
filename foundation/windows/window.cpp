/*
 * Keeps a popup's parts under root_ and takes its taps only while root_ is still, so every
 * entrance, pause or exit that runs on root_ also blocks taps. The constructor merely sets up
 * listening and leaves open() to a motion, by which time the derived constructor has added its
 * parts. A tap passes from buttonAt() through press() to answer(), which queues reaction and pause
 * on root_. close() then sets closing_ for good, and the seconds from leave() decide when those
 * who asked hear of it.
 */
#include "foundation/windows/window.h"

#include "engine/engine.h"
#include "engine/typing.h"
#include "foundation/app/host_bridge.h"
#include "foundation/effects/fly_effects.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/effects/sound.h"
#include "foundation/globals.h"
#include "foundation/progress/currencies.h"
#include "foundation/upward.h"
#include "foundation/windows/aleart_msg_common.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/new_cd_panel.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/taps.h"
#include "foundation/windows/walk_through_hint.h"

#include <algorithm>
#include <ranges>

namespace {

constexpr Size layout{1136, 640};

// What goes around white letters on a button.
Colour outlineOn(const std::string& picture) {
    if (picture == "Sc9Pop_GreenBTN.png") return {3, 96, 14};
    if (picture == "Sc9Pop_BlueBTN.png") return {0, 74, 122};
    if (picture == "Sc9Pop_RedBTN.png") return {154, 0, 0};
    return {0, 0, 0};
}

// Searches from the last child back and goes into a part before it tests the part itself, so a
// window inside another is found before its holder. The node given is not tested, which lets
// takeVideoReward() ask whether anything lies over this window.
Window* frontmostBelow(const Node& node) {
    for (const auto& part : node.children() | std::views::reverse) {
        if (!part->visible()) continue;
        if (Window* const found = frontmostBelow(*part)) return found;
        if (auto* const window = dynamic_cast<Window*>(part.get())) return window;
    }
    return nullptr;
}

}  // namespace

// The caption sits 2 above the middle and has a margin: at the default 220 x 80 it is written at
// (110, 42) in a box of 200 x 65.
SC9Sprite* createButton(Node* parent, const std::string& picture, Vec2 at, const std::string& caption,
                        const ButtonLook& look) {
    SC9Sprite* const button = createSC9Sprite(parent, picture, at);
    button->setScale9PrefSize(look.size);
    writeText(button, caption, {look.size.width / 2, look.size.height / 2 + 2},
              {.font = look.font,
               .size = look.letters,
               .box = {look.size.width - 20, look.size.height - 15},
               .colour = {255, 255, 255},
               .outline = look.outline.value_or(outlineOn(picture)),
               .outlineWidth = 2});
    return button;
}

Window::Window() : dimmer_(createBackdrop(this, "Complete_PopupBg.png")), root_(add(std::make_unique<Node>())) {
    setSize(layout);
    dimmer_->setOpacity(0);
    root_->setSize(layout);
    root_->setAnchor({0.5f, 0.5f});
    root_->setPosition(middle);
    root_->setVisible(false);
    stage().cancelTouches();
    // Claims touches that hit no button too, so that they don't reach the game below.
    listen({.began = [](const Touch&) { return true; }, .swallows = true});
    // takesFinger() is asked when the finger comes down, but answer() tests busy() again when it
    // is lifted. A finger that comes down in the pause after an answer thus counts only if it
    // stays until the pause is over.
    listen(buttonTouches([this](Vec2 onStage) { return takesFinger() ? buttonAt(ownPoint(onStage)) : nullptr; },
                         [this](const Node& button) { press(&button); }));
    // The key counts as handled even if no button is in sight, so a window without one keeps it
    // from what lies below.
    onBackKey([this] {
        if (isInSight(backButton_.get())) press(backButton_.get());
        return true;
    });
    // The parts are all there, and the place is known, once the window is on the stage.
    run(call([this] { open(); }));
}

Window* Window::around(const Node& part) {
    for (Node* above = part.parent(); above; above = above->parent()) {
        if (auto* const window = dynamic_cast<Window*>(above)) return window;
    }
    return nullptr;
}

Window* Window::frontmost() { return stage().scene() ? frontmostBelow(*stage().scene()) : nullptr; }

// A window closed before this motion came must not enter any more. The place is converted from the
// stage to the parent's own points, so it holds for a parent that is itself moved. A page that the
// constructor has opened stays open. After entered_ is set, busy() depends on the motions of root_
// that enter() starts.
void Window::open() {
    if (closing_) return;
    setPosition(parent()->ownPoint({WidthAdjust, HeightAdjust / 2}));
    stopTyping();  // in what it covers
    if (openedPage_ < 0 && !pages_.empty()) openPage(0);
    if (counters_) counters_->replaceOthers();
    root_->setVisible(true);
    entered_ = true;
    enter();
}

// Under a tutorial, whose hand is about to point into it, the window is there at once.
void Window::enter() {
    if (!WalkThroughHint::running()) return void(NEW_popupEnter(root_, dimmer_));
    PopupIn_SFX();
    dimmer_->run(seq(wait(0.1f), fadeIn(0.1f)));
}

// The parts move, not root_, so ignoreTaps() has to cover the time. With four parts the delays are
// 0.1, 0.2, 0.4 and 0.5 seconds, the third having waited two beats, and taps are ignored for 0.5.
void Window::enterPartByPart(void (*comeIn)(Node* part, float delay)) {
    constexpr float beat = 0.1f;
    constexpr int heading = 2;  // the frame and its title; a pause follows
    PopupIn_SFX();
    int beats = 0;
    for (Node* part : root_->childList()) {
        beats += beats == heading ? 2 : 1;
        comeIn(part, beat * static_cast<float>(beats));
    }
    ignoreTaps(beat * static_cast<float>(beats));
    dimmer_->run(seq(wait(beat), fadeIn(0.3f)));
}

// Gives root_ no motion, so buttons answer immediately.
void Window::enterAtOnce() { dimmer()->setOpacity(255); }

void Window::enterUnfolding() {
    constexpr float unfolding = 0.3f;
    PopupEntry(dimmer_, frame_);
    for (Node* part : root_->childList()) {
        if (part != frame_) PopupItemEntryShow(part, unfolding);
    }
    ignoreTaps(unfolding);
}

float Window::leave() { return NEW_popupExit(root_, dimmer_, this); }

// Removal is a motion because close() still reads closed_ and parent() after leave() returns.
float Window::vanish() {
    run(::remove());
    return 0;
}

// A second call does nothing, so reactions are not heard twice. The window around this one is told
// before the exit starts, not after it. The timers belong to the parent, since the window will be
// gone when they end.
void Window::close() {
    if (closing_) return;
    closing_ = true;
    if (Window* const below = around(*this)) below->uncovered();
    const float seconds = leave();
    for (const Reaction& heard : closed_) parent()->after(seconds, heard);
}

// Has to come before title() and enterUnfolding(), which both use frame_.
SC9Sprite* Window::frame(const std::string& picture, Size size, Vec2 at) {
    SC9Sprite* frame = panel(picture, at, size);
    frame_ = frame;
    return frame;
}

Text* Window::title(const std::string& text, const TextLook& look) {
    constexpr float overlap = 10;
    const Rect edge = frame_->box();
    Node* bar = createSC9Sprite(root_, "Sc9Pop_Title.png", {edge.centre().x, edge.maxY() - overlap});
    return writeText(bar, text, {bar->size().width / 2, bar->size().height / 2 + 6}, look);
}

Text* Window::text(const std::string& text, Vec2 at, const TextLook& look) { return writeText(root_, text, at, look); }

MSSprite* Window::picture(const std::string& name, Vec2 at, int z) { return createTPSprite(root_, name, at, z); }

SC9Sprite* Window::panel(const std::string& picture, Vec2 at, Size size) {
    SC9Sprite* panel = createSC9Sprite(root_, picture, at);
    panel->setScale9PrefSize(size);
    return panel;
}

SC9Sprite* Window::button(const std::string& picture, Vec2 at, const std::string& caption, Reaction reaction,
                          const ButtonLook& look) {
    SC9Sprite* const button = createButton(root_, picture, at, caption, look);
    onTap(button, std::move(reaction), look.pace);
    return button;
}

MSSprite* Window::closeButton(Vec2 at, const std::string& name) {
    MSSprite* button = picture(name, at, 1);
    onTap(button, [this] { close(); });
    backKeyPresses(button);
    return button;
}

NEW_CDPanel* Window::counters(Vec2 coinsAt, Vec2 diamondsAt) {
    NEW_CDPanel* panel = root_->add(std::make_unique<NEW_CDPanel>(), 1);
    panel->setCoinPos(coinsAt);
    panel->setDiamondPos(diamondsAt);
    counters_ = panel;
    return panel;
}

// The left edge of the screen is at -WidthAdjust in the layout, its top at 640 + HeightAdjust / 2.
// With adjustments of 50 and 40, the default gives x = 35, coins at 630 and diamonds at 570.
void Window::countersInCorner(float fromLeft) {
    const float x = fromLeft - WidthAdjust, top = 640 + HeightAdjust / 2;
    counters({x, top - 30}, {x, top - 90});
}

// Entries whose node is gone are dropped here, so the list doesn't grow in a window that keeps
// rebuilding its buttons. A node that is entered twice keeps its first reaction, as press() takes
// the first match.
void Window::onTap(Node* node, Reaction reaction, TapPace pace) {
    std::erase_if(tappables_, [](const Tappable& one) { return !one.node; });
    tappables_.push_back({node, std::move(reaction), pace});
}

// The button entered last wins where two overlap. Deaf ones are found as well: they catch the tap,
// and press() then drops it.
Node* Window::buttonAt(Vec2 point) const {
    for (const Tappable& one : tappables_ | std::views::reverse) {
        if (isInSight(one.node.get()) && isTapped(this, one.node.get(), point)) return one.node.get();
    }
    return nullptr;
}

// A null button would match an entry whose node is gone, hence the test for null.
void Window::press(const Node* button) {
    const auto found = std::ranges::find(tappables_, button, [](const Tappable& one) { return one.node.get(); });
    if (button && found != tappables_.end() && !found->deaf) answer(found->node.get(), found->reaction, found->pace);
}

void Window::answer(Node* tapped, const Reaction& reaction, TapPace pace) {
    if (busy() || !WalkThroughHint::lets(*tapped)) return;
    TapEffect(tapped);
    if (pace.clicks) ButtonSound();
    WalkThroughHint::HintCallback(identityOf(*tapped));
    // The reaction is copied, as the list that holds it may change during the wait. pauses_ is set
    // only now, so a finger that comes down before the reaction is still refused.
    const Motion react = call([this, button = NodeRef(tapped), reaction] {
        pauses_ = true;
        if (button && !closing_) reaction();
    });
    // Running on root_ keeps the window busy throughout: by default 0.2 seconds up to the reaction
    // and 1 second after it.
    root_->run(seq(wait(pace.before), react, wait(pace.after), call([this] { pauses_ = false; })));
}

// Having exactly the price is enough. Without a shortText and without an openShop entry, nothing
// opens and the answer is just false.
bool Window::canPay(int price, const Checkout& checkout) {
    constexpr int overWindow = 1000;
    if (getDiamond() >= price) return true;
    if (!checkout.shortText.empty()) {
        add(std::make_unique<AleartMsgCommon>(checkout.shortText, true, checkout.shopTab), overWindow);
    } else if (upward().openShop) {
        upward().openShop(this, overWindow, noTag, checkout.shopTab);
    }
    return false;
}

bool Window::payDiamonds(int price, Node* button, const Checkout& checkout) {
    if (!canPay(price, checkout)) return false;
    DECDiamond(price);
    const auto fly = checkout.fliesSlowly ? DiamondDeductEffect : DiamondDeductEffectNEW;
    fly(button, this, counters_ ? ownPoint(counters_->diamondBox()->worldPosition()) : Vec2{});
    return true;
}

// A flag that is already set skips the video, and the next look of the timer gives the reward.
void Window::watchVideo(const std::string& tag, Reaction reward) {
    if (!demoClass::isItemUnlock(tag)) demoClass::showVideoAd(tag);
    awaitVideo(tag, std::move(reward));
}

// A second reward for the same tag replaces the first. One timer serves all tags and is started
// only once.
void Window::awaitVideo(const std::string& tag, Reaction reward) {
    videos_[tag] = std::move(reward);
    if (videoWatch_ == 0) videoWatch_ = every(0.2f, [this] { takeVideoReward(); });
}

// Gives one reward at a time; others wait for a later tick, as do all while a window lies over
// this one. The entry is taken out before its reward runs, so the reward may await the same tag
// again.
void Window::takeVideoReward() {
    const auto watched =
        std::ranges::find_if(videos_, [](const auto& one) { return demoClass::isItemUnlock(one.first); });
    if (watched == videos_.end() || busy() || frontmostBelow(*this)) return;
    const auto video = videos_.extract(watched);
    const OneFlush together;
    settings().setBool(video.key(), false);
    settings().flush();
    video.mapped()();
}

// An idle motion makes root_ busy. Clearing pauses_ also refuses a finger that comes down during
// this time.
void Window::ignoreTaps(float seconds) {
    pauses_ = false;
    root_->run(wait(seconds));
}

void Window::setDeaf(const Node* button, bool deaf) {
    for (Tappable& one : tappables_) {
        if (one.node.get() == button) one.deaf = deaf;
    }
}

// Opacity is set on the direct children one by one, not on theirs. Switching on also ends a
// deafness that came from setDeaf().
void Window::enable(Node* button, bool on) {
    constexpr int dimmed = 150;
    setDeaf(button, !on);
    button->setOpacity(on ? 255 : dimmed);
    for (Node* part : button->childList()) part->setOpacity(on ? 255 : dimmed);
}

Node* Window::page(Node* tab, Mark mark) {
    const int index = static_cast<int>(pages_.size());
    Node* const content = root_->add(std::make_unique<Node>(), 1);
    content->setVisible(false);
    if (mark) mark(false);
    pages_.push_back({content, std::move(mark)});
    const Reaction turnTo = [this, index] { openPage(index); };
    onTap(tab, turnTo, atOnce);
    return content;
}

// Every mark is called at each turn, even if its page stays as it was, so marks must bear
// repetition.
void Window::openPage(int index) {
    openedPage_ = index;
    for (int i = 0; const Page& page : pages_) {
        const bool open = i++ == index;
        page.content->setVisible(open);
        if (page.mark) page.mark(open);
    }
}
