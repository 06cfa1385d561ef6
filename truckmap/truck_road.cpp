/*
 * Lays out one page of trucks on a road that scrolls sideways, with a signpost to the other page
 * at one end. The constructor computes the whole length first and then places lane, flowers,
 * stands, friend markers and signpost by it. The stands are kept in stands_, through which
 * select() and celebrate() find them again later.
 */
#include "truckmap/truck_road.h"

#include "engine/system.h"
#include "foundation/globals.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"
#include "foundation/windows/sc9_sprite.h"
#include "truckmap/friend_marker.h"
#include "truckmap/truck_stand.h"

#include <algorithm>

namespace {

constexpr float betweenTrucks = 318;

}  // namespace

TruckRoad::TruckRoad(Size screen, std::span<const int> trucks, Goes goesOn,
                     const std::function<void(int truck)>& tapped, std::function<void()> turn)
    : ScrollView(screen, screen, Direction::Across) {
    const float covered = NotchPixel + 180;  // of each end of the road, by the events' strip and the side panel
    const float end = covered + TruckStand::area.width / 2;
    constexpr float signpost = 210;  // more room where the road goes on to the other page
    const bool right = goesOn == Goes::Right;
    const float first = end + (right ? 0 : signpost);
    // Needs at least one truck. With three trucks the last stands 636 after the first, and the
    // length is 2 * end + 846 on either page, as only the side of the signpost's 210 changes.
    const float last = first + betweenTrucks * static_cast<float>(trucks.size() - 1);
    const float length = last + end + (right ? signpost : 0);
    const float middle = size().height / 2 - 36;

    setContentSize({length, size().height});
    // Puts the lane at the height of the wheels of stands that are centred on middle.
    const float lane = middle - TruckStand::area.height / 2 + TruckStand::wheels;
    addLane(length, lane);
    addFlowers(first - betweenTrucks / 2, length, lane - 130);
    for (float x = first; const int truck : trucks) {
        // Each stand gets its own copy of the callback, since the reference is only sure to hold
        // during construction.
        auto stand = std::make_unique<TruckStand>(truck, getTruckState(truck), [tapped, truck] { tapped(truck); });
        stands_.push_back(content()->add(std::move(stand), 1));
        stands_.back()->setPosition(x, middle);
        content()->add(std::make_unique<FriendMarker>(truck), 2)->setPosition(x, middle + 225);
        x += betweenTrucks;
    }
    // The middle of the extra 210 between the covered strip and the nearest stand.
    addSignpost(right ? length - covered - signpost / 2 : covered + signpost / 2, goesOn, std::move(turn));
}

void TruckRoad::addLane(float length, float height) {
    const float beyond = size().width / 2;  // the road can be pulled past its ends
    createSC9Sprite(content(), "TruckMapRoad.png", {length / 2, height})->setScale9PrefSize({length + 2 * beyond, 100});
    for (float x = -beyond; x < length + beyond; x += 180)
        createTPSprite(content(), "TruckMapRoadLine.png", {x, height});
}

// On the grass between the buttons, two and two.
void TruckRoad::addFlowers(float from, float to, float highest) {
    int number = 0;
    for (float x = from; x < to; x += betweenTrucks) {
        for (const float beside : {-38.0f, 38.0f}) {
            // Scatters the flowers without chance, so the page looks the same each time: numbers
            // 1, 2 and 3 get 37, 74 and 11 hundredths of the highest place, and pictures 4, 3 and
            // 2.
            const float height = highest * static_cast<float>(++number * 37 % 100) / 100;
            const auto flower = formatted("TruckMapFlower%d.png", number * 3 % 4 + 1);
            createTPSprite(content(), flower, {x + beside, height});
        }
    }
}

void TruckRoad::addSignpost(float x, Goes goesOn, std::function<void()> turn) {
    constexpr Size words{180, 40};
    Button* const sign = content()->add(std::make_unique<Button>(Picture{}, std::move(turn)), 1);
    MSSprite* const picture = createTPSprite(sign, "TruckMapSignpost.png", {});
    // The button covers picture and words, so both can be tapped. A picture of 130 by 120 makes it
    // 180 by 160, with the words in the lowest 40.
    const Size both{std::max(words.width, picture->size().width), words.height + picture->size().height};
    sign->setSize(both);
    sign->setPosition(x, (size().height - words.height) / 2);
    picture->setPosition(both.width / 2, both.height - picture->size().height / 2);
    picture->setFlip(goesOn == Goes::Left, false);
    writeText(sign, "More Trucks", {both.width / 2, 18},
              {.size = 30, .box = {180, 36}, .colour = {}, .outline = {90, 50, 20}, .outlineWidth = 2});
}

TruckStand* TruckRoad::standOf(int truck) const {
    const auto found = std::ranges::find(stands_, truck, &TruckStand::truck);
    return found == stands_.end() ? nullptr : *found;
}

void TruckRoad::select(int truck, float seconds) {
    const TruckStand* const selected = standOf(truck);
    // A truck of the other page leaves selection and scroll position as they are.
    if (!selected) return;
    for (TruckStand* const stand : stands_) stand->setSelected(stand == selected);
    scrollTo({selected->position().x - size().width / 2, 0}, seconds);
}

void TruckRoad::celebrate(int truck) {
    select(truck);
    // The truck must have a stand on this page, as the result is used without a check.
    standOf(truck)->celebrateOpening();
    for (TruckStand* const stand : stands_) {  // the one after it can be bought now
        if (getTruckState(stand->truck()) == TruckState::Next) stand->show(TruckState::Next);
    }
}
