/*
 * Builds the map's strip of event icons and keeps it up to date. The constructor adds a row for
 * each listed event, fits the panel to the rows and scrolls to the end. Timers, marks and taps
 * hold references to their EventRow and ask it again later, so the rows have to outlive the strip.
 * Two polls may run beside them: one waits for the tournament to be listed and then replaces the
 * whole strip, the other waits for a clear view and flies newly won items to the aquarium's icon.
 */
#include "truckmap/all_event_list_popup.h"

#include "engine/engine.h"
#include "engine/random.h"
#include "engine/system.h"
#include "events/activation.h"
#include "events/aquarium/orders.h"
#include "events/event_registry.h"
#include "foundation/globals.h"
#include "foundation/windows/countdown.h"
#include "foundation/windows/hub.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/places.h"
#include "foundation/windows/row_list.h"
#include "foundation/windows/sc9_sprite.h"
#include "foundation/windows/scroll_bar.h"
#include "foundation/windows/taps.h"
#include "foundation/windows/walk_through_hint.h"
#include "foundation/windows/window.h"
#include "tournament/group_table.h"
#include "tournament/standing.h"
#include "truckmap/event_rows.h"

#include <algorithm>
#include <utility>

namespace {

constexpr float width = 150;
constexpr float rowHeight = 130;
constexpr float iconFromTop = 360.0f / 7;

Node* addTimer(Node* icon, const EventRow& row, Node* glow) {
    constexpr int labelTag = 1515;
    Node* const plate = createTPSprite(icon, "AllEventListScrollTimer.png", {icon->size().width / 2, -10});
    plate->setName("Timer");
    const TextLook look{fonts::text, 25, {plate->size().width - 10, 25}, {255, 255, 255}, {16, 123, 21}, 2};
    const auto left = [&row] { return row.timeLeft(); };
    writeCountdown(plate, middleOf(plate), look, left, daysOrHours, "Finished")->setTag(labelTag);
    // This only ever switches the glow on, so a row that addRow() has already lit stays lit when
    // its time is up.
    if (left() > 0) glow->setVisible(true);
    return plate;
}

// The mark looks again after each of its beats; the glow turns as long as what was there at the start still is.
void addExclamation(Node* icon, const EventRow& row, Node* glow) {
    const Vec2 corner = Vec2{icon->size().width, icon->size().height} * 0.8f;
    Node* const mark = createTPSprite(icon, "AllEventListScroll_Exclamation.png", corner, 5);
    // The mark's own visibility carries the answer of callsOut() to the lines after it. Once there
    // is nothing to collect, the glow stops and is set upright again.
    const auto look = [mark, glow, &row] {
        mark->setVisible(row.callsOut());
        if (mark->visible()) return;
        glow->stopMotions();
        glow->setRotation(0);
    };
    mark->run(forever(seq(scaleTo(1.1f, 0.2f), scaleTo(1, 0.2f), wait(0.5f), call(look))));
    // The first look is taken at once. Otherwise a mark with nothing to tell would show through
    // its first beat, 0.9 seconds long.
    look();
    if (!mark->visible()) return;
    glow->setVisible(true);
    glow->run(forever(rotateBy(360, 10)));
}

// The player's place in the tournament. The group is only ranked again when something has changed.
void addRank(Node* icon) {
    const auto place = [seen = std::pair{-1, 0}, text = std::string()]() mutable {
        const std::pair now{recordsEdition, GetUserTRMRunning()};
        // exchange() stores the new pair and hands back the old one, so storing and comparing are
        // one step. While both are equal the text of last time is returned. The start value of -1
        // serves to make the first call rank the group.
        if (std::exchange(seen, now) == now) return text;
        const int rank = UserTRMRank();
        // A rank of 0 or less leaves the label empty.
        return text = rank > 0 ? std::to_string(rank) : "";
    };
    const TextLook look{.size = 15, .box = {45, 15}, .colour = {180, 73, 0}, .bold = true};
    writeLiveText(icon, {icon->size().width / 2, 14}, look, place)->setName("TRMRank");
}

void loadEventPictures() {
    constexpr auto loaded = "IsAllEventResLoad";
    if (settings().getBool(loaded)) return;
    for (const auto* sheet : {"Common_UI_AllEvent_1.plist", "Common_UI_AllEvent_2.plist"}) pictures().addSheet(sheet);
    settings().setBool(loaded, true);
    settings().flush();
}

}  // namespace

AllEventListPopup::AllEventListPopup() {
    constexpr float bottom = 23;
    constexpr float homeButton = 80;
    setName("AllEventScroll");
    // Both calls have to come before the rows are gone through, since isListed() decides there
    // which events get an icon.
    activateTournament();
    activateEvents();

    const float height = size().height - homeButton - bottom;
    list_ = add(std::make_unique<RowList>(Size{width, height}));
    list_->setPosition(NotchPixel + 68 - width / 2, bottom);
    for (const EventRow& row : eventRows()) {
        if (row.isListed()) addRow(row);
    }
    // The panel is as high as its rows, but no higher than the list: three rows make 390. Its
    // centre lies half of that below the list's top, so a short panel hangs from the top.
    const float filled = std::min(height, rowHeight * static_cast<float>(list_->rows().size()));
    SC9Sprite* const panel =
        createSC9Sprite(this, "TRMLeagueListPanel.png", {NotchPixel + 48, bottom + height - filled / 2}, -1);
    panel->setScale9PrefSize({panel->size().width, filled}, 50, 50, 50, 50);
    keepTaps(*panel, true);
    // An empty strip is only hidden, not removed, so it can go on waiting for the tournament.
    setVisible(!list_->rows().empty());
    addScrollBar(*list_, 20, {255, 255, 255, 170});
    list_->scrollToEnd();  // where the newest is
    items_ = takeCreditedAquariumItems();
    // Without an aquarium icon the items have nowhere to fly and are dropped. With one, items_
    // must hold at least one count, even a 0, because max() needs a range that isn't empty.
    if (!aquariumIcon_ || std::ranges::max(items_) == 0) items_.clear();
    if (awaitsItems()) clearView_ = every(0.1f, [this] { MEventItemCollectEffect(); });
    if (!isTournamentListed()) every(0.25f, [this] { awaitTournament(); });
}

// A sign-in, or a result in the player's record, brings its row while the map is open. A new strip has it.
void AllEventListPopup::awaitTournament() {
    // A tutorial or a flight of items puts the exchange off, since removing the strip would take
    // away the icons they rely on. The poll simply tries again a quarter of a second later.
    if (!isTournamentListed() || WalkThroughHint::running() || awaitsItems()) return;
    parent()->add(std::make_unique<AllEventListPopup>(), z());
    // This comes last, as the line before still needs the old strip's parent and order.
    remove();
}

void AllEventListPopup::addRow(const EventRow& row) {
    // Has to be read before the list gets its new row, or no row would ever count as the first.
    const bool first = list_->rows().empty();
    MSSprite* const icon =
        createTPSprite(list_->addRow(rowHeight), GetEventIconImage(row.id), {width / 2, rowHeight - iconFromTop});
    icon->setTag(rowTag(row.id));
    icon->setIdentity(row.identity);
    constexpr TapPace pace{0, 0.5f};
    const auto open = [this, &row] { EventThumbPressed(row); };
    list_->onTap(icon, open, pace);
    if (row.id == event::aquarium) aquariumIcon_ = icon;

    if (first) createTPSprite(icon, "AllEventListScroll_IconLine.png", {icon->size().width / 2, -30});
    Node* const glow = createTPSprite(icon, "AllEventListScroll_IconGlow.png", middleOf(icon, {0, -10}), -1);
    glow->setName("Glow");
    // These are the rows lit from the start; a running timer or a mark can light the others below.
    glow->setVisible(first || row.id == event::pickPlate);
    // The timer plate opens the event as the icon does. Events whose slot is 0 get no plate.
    if (eventTimerSlot(row.id) != 0) list_->onTap(addTimer(icon, row, glow), open, pace);
    addExclamation(icon, row, glow);
    if (row.id == event::tournament) addRank(icon);
}

void AllEventListPopup::EventThumbPressed(const EventRow& row) {
    loadEventPictures();
    if (Hub* const map = Hub::around(*this)) row.open(*map);
}

// Nothing flies behind a popup that was there first.
void AllEventListPopup::MEventItemCollectEffect() {
    constexpr float waiting = 0.5f, distance = 0.05f, flying = 0.8f;
    if (Window::frontmost()) return;
    // The view is clear, so the poll ends here. Otherwise the same items would set off again a
    // tenth of a second later.
    cancel(clearView_);
    // The icon sits inside the scrolling list, so its place is converted to the strip's own
    // coordinates, in which the pictures fly.
    const Vec2 target = ownPoint(aquariumIcon_->worldPosition());
    for (int picture = 0; const int count : items_) {
        const Vec2 start{WidthAdjust + randomBetween(550, 650), randomBetween(150, 200)};
        for (int i = 0; i < count; ++i) {
            // Items of one kind share a random start and leave 0.05 seconds apart. The colons in
            // ::remove() pick the motion, where the bare name would mean the strip's own member.
            createTPSprite(this, formatted("MEventOrderIcon%d.png", picture), start)
                ->run(seq(wait(waiting + distance * static_cast<float>(i)), moveTo(target, flying), wait(0.8f),
                          ::remove()));
        }
        ++picture;
    }
    const auto last = static_cast<float>(std::ranges::max(items_) - 1);
    // items_ is emptied when the last picture lands, which turns awaitsItems() false. With a
    // largest count of 5 that is after 0.5 + 0.05 * 4 + 0.8 = 1.5 seconds.
    after(waiting + distance * last + flying, [this] { items_.clear(); });
}
