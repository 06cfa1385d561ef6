/*
 * Moves the items of an order into the trolley and the trolley to the order. A flying item is a
 * sprite of its own beside the trolley; when it lands, the hidden picture of that kind inside the
 * trolley takes over. load and driveTo each count their own seconds, so they must be called at the
 * same moment, with the trolley at home and already added to a parent.
 */
#include "events/aquarium/trolley.h"

#include "engine/system.h"
#include "events/aquarium/orders.h"
#include "foundation/windows/places.h"

#include <utility>

namespace {

constexpr Vec2 home{564, 65};
// Parts 1 and 2 lie at 6, in front of the items, which are added without a depth.
constexpr int layerDepths[] = {6, 6, 0, -1};

struct Seat {
    Vec2 place;  // from the middle
    // Such an item flies one depth below the trolley and drops in from behind.
    bool behind;
};
constexpr Seat seats[aquariumKinds] = {
    {{-40, 30}, false}, {{-40, 30}, false}, {{20, -10}, false}, {{-40, -15}, true}, {{-40, -15}, true}};

}  // namespace

// The items that it carries have their kinds as tags.
Trolley::Trolley() : MSSprite(getSpriteFrame("MEventBoxPart0.png")) {
    for (int number = 1; const int depth : layerDepths) {
        createTPSprite(this, formatted("MEventBoxPart%d.png", number++), middleOf(this), depth);
    }
    for (int kind = 1; kind <= aquariumKinds; ++kind) {
        createTPSprite(this, formatted("MEventBoxItem%d.png", kind - 1), middleOf(this))->setTag(kind);
    }
    resetTrolly();
}

void Trolley::load(int kind, Vec2 from) {
    const auto [seat, behind] = seats[kind - 1];
    const Vec2 to = home + seat;
    Node* const item =
        createTPSprite(parent(), formatted("MEventTableItem_Single%d.png", kind - 1), from, behind ? z() - 1 : z());
    item->setVisible(false);
    // The jump is half as high as it is long: kind 1 goes from {755, 220} to {524, 95}, about 263,
    // and rises about 131. It ends after 0.9 seconds, just after the picture inside appears at
    // 0.87, so there is no gap.
    item->run(seq(wait(0.1f), show(), jumpTo(to, (to - from).length() / 2, 0.8f), ::remove()));
    child(kind)->run(seq(wait(loading), show(), scaleTo(1.2f, 0.7f, 0.2f), scaleTo(1, 0.1f)));
}

void Trolley::driveTo(Vec2 order, std::function<void()> arrived) {
    // The last item has settled at 1.17 seconds, so 1.2 is just long enough. The reset comes
    // before the callback, which may therefore load again.
    run(seq(wait(1.2f), both(scaleTo(0.4f, 0.7f), moveTo(order, 0.7f)), call([this] { resetTrolly(); }),
            call(std::move(arrived))));
}

void Trolley::resetTrolly() {
    setPosition(home);
    setScale(1);
    for (int kind = 1; kind <= aquariumKinds; ++kind) child(kind)->setVisible(false);
}
