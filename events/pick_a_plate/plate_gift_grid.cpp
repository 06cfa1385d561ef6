/*
 * Lays out the collected gifts and makes a slot the first time a code is asked for. A new gift
 * comes in two steps: makeRoomFor sets up its slot unseen and returns the picture as the target of
 * the flight, and showTotal reveals it with the stored sum.
 */
#include "events/pick_a_plate/plate_gift_grid.h"

#include "engine/solid.h"
#include "events/gifts.h"
#include "events/pick_a_plate/plate_run.h"
#include "foundation/effects/kitchen_nodes.h"
#include "foundation/windows/labels.h"
#include "foundation/windows/ms_sprite.h"

#include <algorithm>

namespace {

constexpr std::size_t inRow = 6;
constexpr std::size_t inSight = 2 * inRow;
constexpr float rowHeight = 75;
constexpr float height = 3 * rowHeight;

Motion swell(float from) { return seq(scaleTo(from + 0.1f, 0.1f), scaleTo(from, 0.1f)); }

}  // namespace

PlateGiftGrid::PlateGiftGrid(Size window, float distance, float pictureLength)
    : ScrollView(window, {window.width, height}, Direction::Upright),
      distance_(distance),
      pictureLength_(pictureLength) {
    scrollTo({0, height});
    setEnabled(false);
    for (const int code : PPEventGlobalRewardList) slotOf(code);
}

const PlateGiftGrid::Slot& PlateGiftGrid::slotOf(int code) {
    if (slots_.contains(code)) return slots_.at(code);
    const std::size_t index = slots_.size();
    // The place of index 7, with a distance of 93, is x 40 + 93 = 133 and y 225 - 40 - 75 = 110:
    // second row, second gift.
    const Vec2 place{40 + distance_ * static_cast<float>(index % inRow),
                     height - 40 - rowHeight * static_cast<float>(index / inRow)};
    Node* const picture = createTPSprite(content(), DBGetGiftImage(code), place);
    picture->setScale(std::min(getAdjustScale1(picture, pictureLength_), 0.7f));
    Text* const total = writeText(content(), std::to_string(PPEventGetGiftCollected(code)), place + Vec2{15, -20},
                                  {fonts::button, 35, {55, 33}, {}, {30, 67, 0}, 2});
    // Two rows fit the window, so scrolling is switched on with the thirteenth gift.
    setEnabled(index >= inSight);
    return slots_[code] = {picture, total};
}

Node* PlateGiftGrid::makeRoomFor(int code) {
    // Must be asked before slotOf, which adds a missing slot and so makes every code known.
    const bool known = slots_.contains(code);
    const auto [picture, total] = slotOf(code);
    picture->setVisible(known);
    total->setVisible(known);
    // The rows lie at y 185, 110 and 35, so only the third is below 75 and calls for the lower
    // end.
    scrollTo({0, picture->position().y < rowHeight ? 0 : height});
    return picture;
}

void PlateGiftGrid::showTotal(int code) {
    const auto [picture, total] = slotOf(code);
    total->setText(std::to_string(PPEventGetGiftCollected(code)));
    total->run(seq(show(), swell(1)));
    // The picture swells around its fitted scale; around 1 it would stay too large afterwards.
    picture->run(seq(show(), swell(picture->scale())));
}

// A thin bar at the right edge tells that there is more to see.
void PlateGiftGrid::draw(Canvas& canvas) {
    if (slots_.size() <= inSight) return;
    const Rect track{{size().width - 17, 10}, {7, size().height - 20}};
    // Maps the content onto the bar. A window 200 high gives a track of 180 and a scale of 0.8, so
    // the knob is 160 long and has 20 left to move.
    const float scale = track.size.height / height;
    const Rect knob{track.origin + Vec2{0, offset().y * scale}, {track.size.width, size().height * scale}};
    fillBox(canvas, track, {174, 69, 13, 50});
    fillBox(canvas, knob.overlap(track), {174, 69, 13});
}
