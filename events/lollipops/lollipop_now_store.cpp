/*
 * Builds a small window with the stock, the capacity and the room left, above a button that
 * collects. The numbers are read once, while it is built. The collecting itself is handed in by
 * the caller, and collected_ notes whether it happened, which decides how the window leaves.
 */
#include "events/lollipops/lollipop_now_store.h"

#include "events/lollipops/lollipop_storage.h"
#include "events/widgets/count_bar.h"
#include "foundation/effects/popup_effects.h"
#include "foundation/progress/boosters.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"

namespace {

constexpr auto lollipopPicture = "PT_LollipopYouhaveLollipop.png";
constexpr Colour brown{174, 69, 17}, darkBrown{165, 59, 6};

// Returns the box, so that addRoom can line up its words with the edges.
Node* addLollipopBox(Node* parent, Vec2 at, int lollipops) {
    Node* const box = createTPSprite(parent, "PT_LollipopNowBox.png", at);
    writeText(box, std::to_string(lollipops), middleOf(box, {-20, 0}), {fonts::text, 40, {60, 40}, {}, darkBrown, 2});
    createTPSprite(box, lollipopPicture, middleOf(box, {28, 0}))->setScale(0.65f);
    return box;
}

}  // namespace

LollipopNowStore::LollipopNowStore(Reaction collect) {
    frame("Sc9Pop_BG.png", {480, 450});
    title("STORE");
    addFill();
    addCapacity();
    addRoom();
    // collected_ must be set before close, because leave chooses by it.
    const Reaction takeThem = [this, collect = std::move(collect)] {
        collect();
        collected_ = true;
        close();
    };
    button("Sc9Pop_GreenBTN.png", {568, 180}, "Collect", takeThem,
           {.size = {225, 81}, .letters = 48, .pace = {0.3f, 0.4f}});
    closeButton({786, 515}, "MGS_Close.png");
}

void LollipopNowStore::addFill() {
    Node* const back = picture("PT_LollipopNowProgressBack.png", {574, 442});
    createCountBar(back, "PT_LollipopNowProgress.png", middleOf(back))
        ->showCount(getBooster(booster::lollipop), getCandyStorage());
    writeText(back, lollipopStockText(), middleOf(back), {fonts::text, 40, {210, 40}, {}, darkBrown, 2});
    createTPSprite(back, lollipopPicture, {0, back->size().height / 2})->setScale(0.77f);
}

void LollipopNowStore::addCapacity() {
    Node* const line = panel("PT_LollipopNowPanel1.png", {568, 353}, {390, 85});
    writeText(line, "You can store at a time.", middleOf(line, {-80, 0}),
              {.size = 34, .box = {173, 68}, .colour = brown, .lineSpacing = -5});
    addLollipopBox(line, middleOf(line, {105, 0}), getCandyStorage());
}

void LollipopNowStore::addRoom() {
    // The words are placed from the box's real edges, whatever its picture's width. Each has a
    // field of 98 centred 57 beyond the edge, which leaves a gap of 57 - 49 = 8, and its letters
    // are aligned towards the box.
    const Rect box = addLollipopBox(root(), {568, 265}, lollipopRoom())->box();
    TextLook look{.size = 36, .box = {98, 36}, .colour = brown, .across = Across::Right};
    text("Collect", {box.origin.x - 57, 265}, look);
    look.across = Across::Left;
    text("now", {box.maxX() + 57, 265}, look);
}

// After collecting, the window takes the popup exit; when merely closed, it leaves like any other
// window.
float LollipopNowStore::leave() { return collected_ ? PopupExit(dimmer(), this) : Window::leave(); }
