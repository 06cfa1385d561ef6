/*
 * Shows a sentence about the event above a row of columns, one for each source, that scrolls
 * sideways. addSource fills a column from its table entry: the event's icon, a Live tag if it
 * applies, a caption and the ingredients it gives. The row sits in a clip whose stencil has the
 * panel's picture and size, so columns are cut off there instead of running over the board.
 */
#include "events/signature_dish/signature_dish_info_popup.h"

#include "engine/clip.h"
#include "engine/system.h"
#include "engine/widgets.h"
#include "events/event_registry.h"
#include "events/signature_dish/dish_introduction.h"
#include "events/widgets/event_title.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/scroll_bar.h"

#include <iterator>

namespace {

struct Source {
    int id;
    const char* caption;
    std::vector<int> ingredients;
};

// The order here is the order on screen. IngredientSlot keeps the same facts by ingredient, and
// the two must agree.
const Source sources[] = {
    {event::deliveryBox, "Collect Tickets", {1, 2}},   {event::signatureDish, "Complete Special Event", {1, 2, 3, 4}},
    {event::miniGame, "Complete Minigame", {3, 4}},    {event::levels, "Complete Any Level", {1, 2, 3, 4}},
    {event::tournament, "Win Tournaments", {1, 2, 3}}, {event::iceCream, "Complete Ice Cream", {4}},
    {event::diceBoard, "Roll The Dice", {3, 4}},       {event::pickPlate, "Pick The Gift", {1, 2}},
};

void addSource(Node* row, const Source& source, float x) {
    Node* const column = createTPSprite(row, "SDE_InfoPopupMenuBox.png", {x, 135});
    const auto [width, height] = column->size();
    Node* const icon = createTPSprite(column, GetEventIconImage(source.id), {width / 2, height}, 1);
    icon->setScale(0.8f);
    // Levels get no Live tag, whatever isEventActive says of them.
    if (source.id != event::levels && isEventActive(source.id, true)) {
        Node* const tag = createTPSprite(icon, "SDE_InfoPopupLiveTag.png", {width, 20}, 1);
        writeText(tag, "Live", middleOf(tag), {fonts::button, 25, {55, 25}, {14, 123, 20}})->setScale(0.9f);
    }
    writeText(column, source.caption, {width / 2, height + 60},
              {.size = 20, .box = {80, 35}, .colour = {217, 119, 55}});
    for (const int ingredient : source.ingredients) {
        // The height follows the ingredient's number, not its place in the list: 35, 85, 135 or
        // 185. An ingredient thus lines up across the columns, with a gap where an event doesn't
        // give it.
        createTPSprite(column, formatted("SDE_InfoPopupItem1_%d.png", ingredient),
                       {29, 50 * static_cast<float>(ingredient) - 15});
    }
}

}  // namespace

SignatureDish_InfoPopup::SignatureDish_InfoPopup() {
    constexpr auto backPicture = "Sc9Pop_Common_BackIMG.png";
    constexpr Size back{400, 360};
    constexpr Size view{392, 341};
    constexpr float apart = 95;
    // Eight sources make 760, against a view of 392; another table entry lengthens the row by
    // itself.
    constexpr float length = apart * std::size(sources);

    Node* const board = frame("Sc9Pop_BG.png", {512, 520}, {568, 285});
    panel(backPicture, {563, 250}, back);
    addEventTitle(board, "Signature Dish");
    closeButton({813, 538});
    writeText(board, dishInShort, {256, 450}, {.size = 30, .box = {385, 72}, .colour = {213, 84, 18}});

    auto stencil = SC9Sprite::create(backPicture);
    // The size has to be set before the move below, which leaves stencil null.
    stencil->setScale9PrefSize(back);
    Clip* const clip = root()->add(std::make_unique<Clip>(std::move(stencil)));
    clip->setAlphaThreshold(0.7f);
    clip->setPosition(568, 250);
    ScrollView* const row =
        clip->add(std::make_unique<ScrollView>(view, Size{length, view.height}, ScrollView::Direction::Across));
    row->setPosition(-200, -170);
    // 48 is about half of 95, so each column stands in the middle of its share; the last is at
    // 713.
    for (float x = 48; const Source& source : sources) {
        addSource(row->content(), source, x);
        x += apart;
    }
    addScrollBar(*row, 2);
    // It rolls in from its far end, to show that there is more.
    row->scrollTo({length - view.width, 0});
    // The far end is at 760 - 392 = 368. After half a second there, the way back takes one second.
    row->after(0.5f, [row] { row->scrollTo({}, 1); });
}
