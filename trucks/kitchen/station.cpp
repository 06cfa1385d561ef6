/*
 * Shows one station from a few pieces of state: its phase, the layers on it, its portions and
 * whether it was ever used. enter, take, setPortions and clear change that state and then have
 * showParts compare each piece with what shows() says. Fades, shaking and landing motions are laid
 * over this. dress() must run once the station has a parent, and before touchArea() is asked,
 * because it makes the pieces and measures the area.
 */
#include "trucks/kitchen/station.h"

#include "engine/standins.h"
#include "engine/trace.h"
#include "foundation/effects/motions.h"
#include "leveldata/trucks.h"
#include "trucks/kitchen/station_clock.h"
#include "trucks/kitchen/touch_area.h"
#include "trucks/standins/row_standins.h"
#include "trucks/standins/standin_particles.h"

#include <algorithm>

namespace {
// Two tags, so that ending a shake doesn't stop a jump.
constexpr int shakingTag = 1;
constexpr int hopTag = 2;
constexpr int ringZ = 110;

// A row without an item is open at every place. Otherwise the item must be owned and, if it comes
// in counts, reach this far: with 2 places, indexes 0 and 1 are usable and 2 is not.
bool placeUsable(const Row& row, int index) {
    if (row.item == ItemId::None) return true;
    const Item& item = itemDetails(row.item);
    return item.owned() && (item.count.empty() || index < item.places());
}

// The upright box around an area that lies so.
Rect boxAround(const Rect& area, const Affine& lies) {
    // box() gets only a size, so the transform is first shifted to the area's origin.
    return (lies * Affine{.tx = area.origin.x, .ty = area.origin.y}).box(area.size);
}

// Without artwork a stock shows only the places that the player owns.
std::string stockPicture(const std::string& picture, int places) {
    const std::string owned = withPlaces(picture, places);
    return !hasArtwork(picture) && standInFor(owned) ? owned : picture;
}
}  // namespace

const Item& itemDetails(ItemId item) { return CMNGetItemDetails(static_cast<int>(item)); }

const Food* fittingFood(const std::vector<Food>& foods, Layers layers) {
    const auto found = std::ranges::find_if(foods, [layers](const Food& food) {
        // All needed layers must be there, and none that the food excludes or adds itself, so
        // nothing is laid twice. On layers 011, a food that needs 001 and adds 100 fits; one that
        // adds 010 doesn't.
        return (layers & food.needs) == food.needs && !(layers & (food.without | food.adds));
    });
    return found == foods.end() ? nullptr : &*found;
}

Station::Station(const Row& row, int index) : row_(row), usable_(placeUsable(row, index)) {
    // Comes first, since home() and look() read the index.
    setIndex(index);
    const std::string picture = withLook(row.picture, look());
    setPicture(getSpriteFrame(usable_ && row.stock != Stock::Endless ? stockPicture(picture, room()) : picture));
    setIdentity(home().id);
    setAnchor(row.anchor);
    setIgnoresAnchor(row.byCorner);
    // Done by opacity because clear() sets the visibility anew.
    if (!usable_) setOpacity(0);
}

std::string Station::look() const { return lookAt(row_, static_cast<std::size_t>(getIndex())); }

void Station::dress(Node& kitchen) {
    const Mount mount{*this, kitchen, home().at, look()};
    for (const Part& part : row_.parts) {
        const bool here = part.place == Part::everyPlace || part.place == getIndex();
        // A usable station gets everything but its Locked parts, an unusable one gets only those.
        if (here && usable_ != (part.seen == Seen::Locked)) addPieces(pieces_, part, mount);
    }
    if (usable_ && home().ring) clock_ = kitchen.add(std::make_unique<StationClock>(home().ring), ringZ);
    // Brings the station home before the touch area is measured from its transform.
    clear();
    touchArea_ = boxAround(touchAreaOf(*this, pieces_), toParent());
    for (Piece& piece : pieces_) fitToStandIn(piece, *this);
}

Rect Station::touchArea() const { return boxAround(touchArea_, parent()->toWorld()); }

Node* Station::piece(const std::string& picture) const {
    const auto found = std::ranges::find(pieces_, picture, &Piece::name);
    return found == pieces_.end() ? nullptr : &found->node();
}

bool Station::shows(const Part& part) const {
    if (part.seen == Seen::Food) return part.liesWith(layers_);
    // A part for certain layers follows the first food given, which may come from the source that
    // started the station.
    if (part.layers && (gives().empty() || !(gives().front().adds & part.layers))) return false;
    // used_ is set by the first cooking and outlasts clear(), so such a part gets this treatment
    // only until then.
    if (part.atFirst && !used_) return true;

    const bool cooking = phase_ == Phase::Cooking;
    const bool shut = cooking || phase_ == Phase::Burning;
    switch (part.seen) {
        case Seen::Raw:
            return cooking;
        case Seen::Working:
            return cooking && (part.portion == 0 || part.portion == room());
        case Seen::Idle:
            return !cooking;
        case Seen::Cooked:
            // Cooked food that never fades out stays through Burnt; otherwise it is gone by then.
            return row_.fades.cookedOut == Fades::never ? phase_ != Phase::Empty : shut || phase_ == Phase::Done;
        case Seen::Steaming:
            return shut || phase_ == Phase::Done;
        case Seen::Burnt:
            return phase_ == Phase::Burning || phase_ == Phase::Burnt;
        case Seen::Smoking:
            return phase_ == Phase::Burnt;
        case Seen::Filled:
            return phase_ != Phase::Empty;
        case Seen::Empty:
            return phase_ == Phase::Empty;
        case Seen::Shut:
            return shut;
        case Seen::Open:
            return !shut;
        case Seen::Used:
            return used_;
        case Seen::Portion:
            // Portion 1 is the first to go: with room for 3 and 2 left, parts 2 and 3 are shown.
            if (part.firstGoesFirst) return part.portion > room() - portions_ && part.portion <= room();
            return portions_ >= part.portion && portions_ <= part.lastPortion;
        default:
            return part.seen != Seen::OnCue;
    }
}

void Station::showParts(float seconds, float delay) {
    for (Piece& piece : pieces_) {
        // Pieces that are already right are left alone, so their motions aren't started again.
        if (shows(piece.part()) == piece.shown()) continue;
        if (piece.shown()) {
            piece.vanish();
        } else {
            piece.appear(seconds, delay);
        }
    }
}

void Station::enter(Phase phase, float seconds) {
    const bool works = phase == Phase::Cooking;
    // Has to be worked out before phase_ changes.
    const bool turns = works != (phase_ == Phase::Cooking);
    if (phase == phase_) return;
    // In the order of Phase, whose value is the index.
    constexpr const char* phases[] = {"empty", "cooking", "ready", "ready, and will burn", "burnt"};
    trace(phases[static_cast<int>(phase)]);
    // Both fields are set before showParts, as shows() reads them.
    phase_ = phase;
    used_ = used_ || works;
    if (works && row_.kind == Kind::Cooker) setVisible(true);
    showParts(seconds);
    for (Piece& piece : pieces_) {
        if (!piece.shown()) continue;
        // When work ends, a piece that stays appears anew to get back from its working motion to
        // its usual one.
        if (turns && !piece.part().work.empty()) works ? piece.work(seconds) : piece.appear();
        fade(piece, seconds);
    }
    if (turns) shake(works, seconds);
    // The item must be marked ready before this call for the closing motion to run.
    if (turns && getIsItemReady() && !row_.whenDone.empty())
        run(together(row_.whenDone, {0, home().at, home().scale, getIndex()}));
}

// enter() returns at once for the phase it is already in, so only the fades are started again
// here.
void Station::burnAnew(float seconds) {
    for (Piece& piece : pieces_) {
        if (piece.shown()) fade(piece, seconds);
    }
}

void Station::fade(Piece& piece, float seconds) const {
    const Seen seen = piece.part().seen;
    const Fades& fades = row_.fades;
    if (phase_ == Phase::Cooking && seen == Seen::Raw) piece.fade(255, 0, fades.rawOut, seconds);
    if (phase_ == Phase::Cooking && seen == Seen::Cooked) piece.fade(0, 255, fades.cookedIn, seconds);
    if (phase_ == Phase::Burning && seen == Seen::Cooked && fades.cookedOut != Fades::never)
        piece.fade(255, 0, fades.cookedOut, seconds);
    if (phase_ == Phase::Burning && seen == Seen::Burnt) piece.fade(0, 255, fades.burntIn, seconds);
}

void Station::shake(bool working, float seconds) {
    if (row_.shakes.empty()) return;
    stopMotion(shakingTag);
    // A shake may be stopped halfway, which leaves the station off its place.
    if (!working) return goHome();
    run(together(row_.shakes, {seconds, home().at, home().scale, getIndex()}).tagged(shakingTag));
}

Node& Station::burntFood() {
    Node* first = nullptr;
    for (Piece& piece : pieces_) {
        if (piece.part().seen != Seen::Burnt || !piece.shown()) continue;
        piece.settle();
        // Only the first burnt piece stays visible, so one thing flies to the bin; without any, it
        // is the station itself.
        piece.node().setVisible(!first);
        if (!first) first = &piece.node();
    }
    return first ? *first : *this;
}

const Food* Station::fitting(const std::vector<Food>& foods) const { return fittingFood(foods, layers_); }

// A number fixed by the row goes before the places of its item.
int Station::room() const { return row_.holds ? row_.holds : itemDetails(row_.item).places(); }

bool Station::hasRoom(const std::vector<Food>& foods) const {
    return free() && (row_.kind == Kind::Topping ? portions_ < room() : fitting(foods) != nullptr);
}

void Station::take(const Station& from, float delay) {
    trace("gets food");
    // Asked before the food makes the station visible.
    const bool wasSeen = visible();
    if (row_.kind == Kind::Topping) {
        // A machine fills the whole stock, any other station adds one portion.
        setPortions(from.row().kind == Kind::Machine ? room() : portions_ + 1, delay);
    } else {
        // Call only after hasRoom() said yes to the same foods: the result of fitting() is used
        // unchecked.
        layers_ |= fitting(from.gives())->adds;
        setVisible(true);
        showParts(0, delay);
        updateRecipe();
    }

    if (from.row().landing.empty()) {
        if (!moving()) run(seq(wait(delay), plateSquash()));  // it would keep the size of that moment
        return;
    }
    // The landing starts from the home position and size, so running motions must not interfere. A
    // holder that was hidden stays at scale 0 until the delay is over, and sized() then brings it
    // up.
    stopMotions();
    goHome();
    if (!wasSeen) setScale(0);
    run(seq(wait(delay), sized(home().scale, home().scale),
            together(from.row().landing, {0, home().at, home().scale, getIndex()})));
}

void Station::updateRecipe() {
    // The layers must match a recipe exactly; anything short of it or beyond it is no dish and not
    // ready.
    const auto made = std::ranges::find(row_.recipes, layers_, &Recipe::layers);
    setReceipe(made == row_.recipes.end() ? -1 : made->dish);
    setIsItemReady(made != row_.recipes.end());
    if (getIsItemReady()) trace(getItemName(made->dish).c_str());
}

void Station::setPortions(int portions, float delay) {
    portions_ = portions;
    setVisible(portions_ > 0 || !row_.hiddenWhenEmpty);
    showParts(0, delay);
}

void Station::hop() {
    const Hop& how = row_.hop;
    // It may begin to wobble while it shines, and is larger than it should stay.
    if (how.wobbles > 0) run(seq(wobble(0.15f, how.wobbles), sized(home().scale, home().scale)));
    if (how.seconds <= 0) return;
    // A jump still in the air is not started again.
    if (how.bowl > 0 && !moving(hopTag)) run(jumpTo(home().at, how.bowl, how.seconds).tagged(hopTag));
    float delay = 0;
    for (Piece& piece : pieces_) {
        // Only numbered pieces hanging directly on the station hop, each how.step later than the
        // last: with 0.1 the third starts at 0.2. Skipped pieces take no time.
        const bool loose = piece.node().parent() == this && piece.part().isNumbered();
        if (!piece.shown() || !loose || std::ranges::count(how.stay, piece.number())) continue;
        piece.hop(how, delay);
        delay += how.step;
    }
}

void Station::goHome() {
    setPosition(home().at);
    setScale(home().scale);
    setRotation(home().degrees);
}

void Station::clear() {
    stopMotions();
    goHome();
    setVisible(!row_.hiddenWhenEmpty);
    // portions_ is not touched, so a stock changes only through setPortions.
    resetAll(false, false, false, 0, -1);
    layers_ = 0;
    enter(Phase::Empty);
    source_ = nullptr;
    // Needed although enter() shows parts too: that does nothing if the phase was already Empty,
    // and the source, which decides what gives() returns, is dropped only after it.
    showParts(0);
    for (Piece& piece : pieces_) {
        if (piece.part().seen == Seen::OnCue) piece.vanish();
    }
}

void Station::trace(const char* what) const { traceLine("%s (%d): %s", row_.picture.c_str(), home().id, what); }
